/*
 * Checks that FileStore gives back what was saved, whatever happens to its files or its process.
 * Flush writes a whole snapshot, keeping the one before beside it, and Note writes changes that
 * belong to the current snapshot. The tests damage, move or block these files between two openings
 * and look which value comes back. The last one has StoreWriter start this very program as a
 * writer and kill it, over and over.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public sealed class FileStoreTests : IDisposable
{
    /// <summary>
    /// Each test gets a folder of its own. Stores in it have to be closed before Dispose deletes
    /// it.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("lanternfall-store").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_was_flushed_is_there_again_for_its_owner_alone()
    {
        using (var store = new FileStore(Path.Combine(folder, "new")))
        {
            store.Set("name", "초롱 \"ラン\" 灯\n\0 😀");
            store.Set("count", -5);
            store.Set("gone", "x");
            store.Delete("gone");
            // Set while the flush is being prepared, it must still go into that same snapshot.
            store.Flushing += () => store.Set("late", "yes");
            store.Flush(wait: true);
            // Closing the store doesn't flush, so this value is expected to be gone.
            store.Set("unflushed", 1);
        }
        using var again = new FileStore(Path.Combine(folder, "new"));
        Assert.Equal(("초롱 \"ラン\" 灯\n\0 😀", -5, false, "yes", false),
            (again.GetText("name"), again.GetNumber("count"), again.Has("gone"), again.GetText("late"), again.Has("unflushed")));
        if (!OperatingSystem.IsWindows())
            foreach (string file in Directory.GetFiles(again.Folder))
                Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        // A folder belongs to one open store at a time, even within the same process.
        Assert.Throws<StoreInUseException>(() => new FileStore(again.Folder));
    }

    [Theory]
    [InlineData("", 2)]
    [InlineData("{ \"n\": \"3\", ", 2)]
    [InlineData("\0\0\0\0\0\0", 2)]
    [InlineData("[1]", 2)]
    [InlineData(null, 2)]
    public void A_damaged_snapshot_gives_way_to_the_one_before_and_never_replaces_it(string? damage, int expected)
    {
        // Leaves 3 in store.json and 2 in the snapshot before.
        using (var store = new FileStore(folder))
            for (int n = 1; n <= 3; n++)
            {
                store.Set("n", n);
                store.Flush(wait: true);
            }
        string newest = Path.Combine(folder, "store.json");
        if (damage is null)
            File.Delete(newest);
        else
            File.WriteAllText(newest, damage);
        using (var store = new FileStore(folder))
        {
            Assert.Equal(expected, store.GetNumber("n"));
            store.Set("n", 4);
            store.Flush(wait: true);
        }
        // Without the newest file the store falls back again and must find 2. Had the flush of 4
        // moved the damaged file into the place of the one before, the good snapshot would be
        // lost.
        File.Delete(newest);
        using var last = new FileStore(folder);
        Assert.Equal(expected, last.GetNumber("n"));
    }

    [Theory]
    [InlineData(4)]
    // A power cut, or a flipped bit.
    [InlineData(3, "store.note0.json")]
    [InlineData(2, "store.note0.json", "store.note1.json")]
    [InlineData(4, "store.json")]
    [InlineData(1, "store.json", "store.note0.json", "store.note1.json")]
    public async Task Damaged_notes_give_way_to_the_one_before_and_at_last_to_what_was_flushed(int expected, params string[] damaged)
    {
        // Leaves 2 in store.json, 1 in the snapshot before, 3 in store.note1.json and 4 in
        // store.note0.json. A note counts even if store.json is damaged, and 1 is what remains
        // without all three.
        using (var store = new FileStore(folder))
            for (int n = 1; n <= 4; n++)
            {
                store.Set("n", n);
                if (n <= 2)
                    store.Flush();
                else
                    store.Note();
                // Waiting each time gives every value its own write, instead of several going into
                // one.
                await store.Written;
            }
        foreach (string name in damaged)
            File.WriteAllBytes(Path.Combine(folder, name), new byte[100]);
        using (var store = new FileStore(folder))
        {
            Assert.Equal(expected, store.GetNumber("n"));
            store.Set("n", 5);
            // Nothing waits for this note, so closing the store has to finish it, and it must win
            // over the damaged ones.
            store.Note();
        }
        using var again = new FileStore(folder);
        Assert.Equal(5, again.GetNumber("n"));
    }

    [Fact]
    public async Task A_flush_writes_what_was_only_noted_and_notes_never_outlive_their_snapshot()
    {
        string newest = Path.Combine(folder, "store.json"), kept = Path.Combine(folder, "kept");
        using (var store = new FileStore(folder))
        {
            store.Set("n", 1);
            store.Flush(wait: true);
            File.Copy(newest, kept);
            store.Set("n", 2);
            store.Note();
            // Nothing has changed since the note, but the flush must still bring the 2 into the
            // snapshot.
            store.Flush();
            await store.Written;
            Assert.Contains("\"n\": \"2\"", File.ReadAllText(newest));
            store.Set("n", 3);
            store.Note();
        }
        // Puts back the snapshot with 1, while the note with 3 was made on top of the one with 2.
        // It doesn't belong to this snapshot, so it must not be applied.
        File.Copy(kept, newest, overwrite: true);
        using var back = new FileStore(folder);
        Assert.Equal(1, back.GetNumber("n"));
    }

    [Fact]
    public void What_a_power_cut_has_left_beside_its_place_is_the_newest_all_the_same()
    {
        string newest = Path.Combine(folder, "store.json"), coming = Path.Combine(folder, "store.new.json");
        using (var store = new FileStore(folder))
            for (int n = 1; n <= 2; n++)
            {
                store.Set("n", n);
                store.Flush(wait: true);
            }
        // Leaves the newer snapshot, 2, under the name of the coming one, and 1 under that of the
        // current one.
        File.Move(newest, coming);
        File.Move(Path.Combine(folder, "store.before.json"), newest);
        using (var again = new FileStore(folder))
            Assert.Equal(2, again.GetNumber("n"));
        // The next save has only begun when the game is killed.
        File.WriteAllText(coming, "{");
        using var last = new FileStore(folder);
        // The first opening must have brought the 2 to a lasting place, as its former file now
        // holds a torn text.
        Assert.Equal(2, last.GetNumber("n"));
    }

    [Fact]
    public async Task A_disk_that_only_has_room_for_notes_refuses_until_it_takes_a_flush_and_loses_nothing()
    {
        // As good as full: nothing can be written there.
        string coming = Path.Combine(folder, "store.new.json");
        using (var store = new FileStore(folder))
        {
            await Note(store, 1);
            // A folder of that name stands in the way of the file that a flush writes first, while
            // notes go elsewhere.
            Directory.CreateDirectory(coming);
            store.Flush(wait: true);
            for (int n = 2; n <= 4; n++)
                await Note(store, n);
            // The failed flush and the three notes after it. The notes are written, but the count
            // goes on as long as no flush gets through.
            Assert.Equal(4, store.Refused);
        }
        using var again = new FileStore(folder);
        Assert.Equal(4, again.GetNumber("n"));
        // The room of the notes doesn't hide it from the next game either.
        await Note(again, 5);
        Assert.Equal(1, again.Refused);
        Directory.Delete(coming);
        await Note(again, 6);
        // With the way clear, a note is enough to bring the count back to 0.
        Assert.Equal(0, again.Refused);

        static Task Note(FileStore store, int n)
        {
            store.Set("n", n);
            store.Note();
            return store.Written;
        }
    }

    /// <summary>
    /// Aims at the moment in which the writer has put its file in place but hasn't yet returned: a
    /// flush asked for then must not be taken for part of the old one.
    /// </summary>
    [Fact]
    public void A_flush_at_the_very_end_of_the_one_before_is_written_too()
    {
        using var store = new FileStore(folder);
        string newest = Path.Combine(folder, "store.json");
        store.Flush(wait: true);
        for (int n = 1; n <= 300; n++)
        {
            long size = Size(newest);
            // One letter more each time, so that a changed size shows that this flush was written.
            store.Set("text", new string('a', n));
            store.Flush();
            // No pause between two looks: the writer has its last few instructions left when the file is there.
            for (var watch = Stopwatch.StartNew(); Size(newest) is var now && (now == size || now < 0);)
                Assert.True(watch.Elapsed.TotalSeconds < 10, $"flush {n} is lost");
        }
    }

    /// <summary>-1 in the moment in which Windows puts the new file in the place of the old one.</summary>
    static long Size(string file) => new FileInfo(file) is { Exists: true } found ? found.Length : -1;

    [Fact]
    public void Two_hundred_kills_at_any_moment_never_lose_a_complete_snapshot()
    {
        const int lanes = 8, kills = 25;
        int written = 0;
        // Each lane has its own folder, for a store can't be shared, and its own seed, which keeps
        // the delays the same from run to run.
        Parallel.For(0, lanes, new ParallelOptions { MaxDegreeOfParallelism = lanes }, lane =>
        {
            string place = Path.Combine(folder, $"{lane}");
            var random = new Random(lane);
            for (int kill = 0; kill < kills; kill++)
            {
                int told = StoreWriter.RunAndKill(place, random.NextDouble() * 12);
                using var store = new FileStore(place);
                int found = store.GetNumber("first");
                // More than was told is fine, as the process may die between writing and telling.
                Assert.True(found >= told, $"{told} was complete, {found} is there");
                // Both values go into the store together, so a last that doesn't match first means
                // that a snapshot was mixed from two.
                Assert.True(found == 0 || store.GetText("last") == StoreWriter.LastValue(found), "the snapshot is torn");
                Interlocked.Add(ref written, told > 0 ? 1 : 0);
            }
        });
        // Guards the test itself: with 200 kills, more than 100 must have come after a finished
        // write.
        Assert.True(written > lanes * kills / 2, "most kills should hit a process that writes");
    }
}

/// <summary>A process that writes one snapshot after the other until it is killed.</summary>
static class StoreWriter
{
    /// <summary>
    /// Carries the folder to the child process, and tells it by being set that it's to write.
    /// </summary>
    const string Variable = "LANTERNFALL_TEST_WRITES_STORE";

    /// <summary>
    /// The letter follows from the number, 1 giving b and 26 giving a, and the length makes a write
    /// long enough to be hit.
    /// </summary>
    public static string LastValue(int number) => new((char)('a' + number % 26), 20_000);

    /// <summary>Most are only noted, as in the game.</summary>
    const int NotesBetween = 3;

    /// <summary>Runs before the entry point of every process of this program, and ends those started to write.</summary>
    [ModuleInitializer]
    internal static void WriteIfAsked()
    {
        // In an ordinary test run the variable isn't set and the program starts as usual.
        // Otherwise the loop below doesn't end, and the tests aren't reached.
        if (Environment.GetEnvironmentVariable(Variable) is not { Length: > 0 } place)
            return;
        using var store = new FileStore(place);
        // Goes on from what the last killed process left, so the numbers in a folder keep rising.
        for (int number = store.GetNumber("first") + 1; ; number++)
        {
            store.Set("first", number);
            store.Set("last", LastValue(number));
            if (number % NotesBetween == 0)
                store.Flush();
            else
                store.Note();
            // The number may be told only when it's written, as the parent takes each line for a
            // promise.
            store.Written.Wait();
            Console.WriteLine(number);
        }
    }

    /// <summary>The last number that the process has told to be complete before its end.</summary>
    public static int RunAndKill(string place, double milliseconds)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(StoreWriter).Assembly.Location]) { RedirectStandardOutput = true };
        start.Environment[Variable] = place;
        start.Environment["DOTNET_TieredPGO"] = "0";
        // A killed process would leave the files behind by which debuggers find it.
        start.Environment["DOTNET_EnableDiagnostics"] = "0";
        using var process = Process.Start(start)!;
        // Blocks until the first write is complete, so the delay counts from there and not from
        // the slow start of the process.
        int last = int.Parse(process.StandardOutput.ReadLine()!);
        Thread.Sleep(TimeSpan.FromMilliseconds(milliseconds));
        process.Kill();
        // Reads what was still in the pipe at the kill. Only the next number in order counts:
        // after 122, a 123 cut to 12 is passed over.
        while (process.StandardOutput.ReadLine() is { } line)
            // The last line may have been cut off.
            if (int.TryParse(line, out int number) && number == last + 1)
                last = number;
        // Kill doesn't wait for the end, and the caller can open the store only when the process
        // has let go of it.
        process.WaitForExit();
        return last;
    }
}
