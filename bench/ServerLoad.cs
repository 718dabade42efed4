/*
 * Puts a game server under load and checks that it keeps what it has accepted. Run starts the
 * server on an empty temporary folder, lets every Saver sign up and insert its documents, and only
 * then starts the clock. While the savers play, MeasureLeast times a bare request and disk write
 * as a yardstick. Afterwards each saver fetches its documents and compares them with what it sent
 * last, and at the end the server is killed and the folder deleted.
 */
using System.Diagnostics;
using System.Text;
using System.Text.Json.Nodes;
using Lanternfall.GameServer;

namespace Lanternfall.Bench;

/// <summary>
/// Many players save at their normal pace against one game server in a process of its own: once a minute each sends its 14
/// documents, one after the other. Takes the number of players (500) and the seconds (60).
/// </summary>
static class ServerLoad
{
    /// <summary>Collections with the usual length of their documents in characters.</summary>
    static readonly (string Collection, int Length)[] documents =
    [
        ("user-base-data", 150), ("user-account-data", 60), ("user-currency-data", 700), ("user-growth-data", 800), ("user-stat-data", 1500), ("user-contents-stage-data", 200),
        ("user-equipment-data", 8000), ("user-ability-data", 600), ("user-skill-equipped-data", 300), ("user-skill-owned-data", 800), ("user-mission", 3000), ("user-ad-data", 300),
        ("user-shop", 1500), ("user-instance-data", 60),
    ];

    public static void Run(string[] args) => Run(args.Length > 0 ? int.Parse(args[0]) : 500, args.Length > 1 ? int.Parse(args[1]) : 60).GetAwaiter().GetResult();

    static async Task Run(int players, int seconds)
    {
        // Also holds the file of MeasureLeast, so that both write to the same disk.
        var folder = Directory.CreateTempSubdirectory("lanternfall-load").FullName;
        // Port 0 lets the system choose a free one, which is why the output is redirected: the
        // address has to be read from it.
        using var server = Process.Start(new ProcessStartInfo("dotnet", [typeof(LocalServer).Assembly.Location, "--data", folder, "--port", "0", "--sign-ups", $"{players}"]) { RedirectStandardOutput = true })!;
        try
        {
            // The address is the last word of the first line that the server prints. Waiting for
            // that line also waits until the server has come that far.
            var address = new Uri((await server.StandardOutput.ReadLineAsync())!.Split(' ')[^1]);
            var all = Enumerable.Range(0, players).Select(number => new Saver(address, number)).ToArray();
            // Joining is over before the clock starts, so neither sign-ups nor inserts count as
            // saves.
            await Parallel.ForEachAsync(all, async (saver, _) => await saver.Join());

            var start = Stopwatch.GetTimestamp();
            var playing = Task.WhenAll(all.Select(saver => saver.Play(TimeSpan.FromSeconds(seconds))));
            var least = await MeasureLeast(address, folder, playing);
            // Includes the saves that were still under way when the time was up, so it can exceed
            // the seconds asked for.
            var took = Stopwatch.GetElapsedTime(start);

            var lost = 0;
            // Savers are checked in parallel, hence the interlocked sum.
            await Parallel.ForEachAsync(all, async (saver, _) => Interlocked.Add(ref lost, await saver.CountLost()));
            var times = all.SelectMany(saver => saver.Times).ToList();
            Console.WriteLine($"""
                {players} players, {took.TotalSeconds:0} s
                requests      {times.Count} ({times.Count / took.TotalSeconds:0} a second)
                errors        {all.Sum(saver => saver.Errors)}
                lost rows     {lost} of {players * documents.Length}
                saves         {Spread(times)}
                the least     {Spread(least)} for an answer about nothing and 8 KB to the disk
                """);
        }
        finally
        {
            // Runs after a failure too. The process must be gone before its folder is deleted, as
            // it may hold files there open.
            server.Kill();
            await server.WaitForExitAsync();
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>
    /// Sorts the caller's list in place and needs at least one time in it.
    /// </summary>
    static string Spread(List<double> times)
    {
        times.Sort();
        // Rounds the position down: of 8 times the median is index 3 (7 × 0.5 = 3.5) and the 99 %
        // value index 6 (6.93).
        double At(double share) => times[(int)((times.Count - 1) * share)];
        return $"median {At(0.5):0.00} ms, 99 % {At(0.99):0.00} ms ({At(0.99) / At(0.5):0.0} times the median), longest {times[^1]:0.00} ms";
    }

    /// <summary>
    /// What no answered save can do without, in milliseconds: a request and a write that reaches the disk. Measured while the
    /// players save, because a busy machine delays whoever has to wake up, and the slowest in a hundred most of all.
    /// </summary>
    static async Task<List<double>> MeasureLeast(Uri address, string folder, Task playing)
    {
        using var http = new HttpClient { BaseAddress = address };
        // A buffer of 0 sends each write straight to the system.
        using var file = new FileStream(Path.Combine(folder, "flush"), FileMode.Create, FileAccess.Write, FileShare.None, 0);
        var block = new byte[8192];
        var times = new List<double>();
        while (!playing.IsCompleted)
        {
            var start = Stopwatch.GetTimestamp();
            await http.GetByteArrayAsync("/server-time");
            // Over the same place, as the database writes its log: a growing file costs more.
            file.Position = 0;
            file.Write(block);
            // Without flushToDisk the block might stay in the system's cache, and the yardstick
            // would come out too short.
            file.Flush(flushToDisk: true);
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            // The pause lies outside the measured time and keeps the yardstick from becoming a
            // load of its own.
            await Task.Delay(20);
        }
        // Already finished here; awaiting it passes on an exception from any of the savers.
        await playing;
        return times;
    }

    /// <summary>
    /// One player with a connection and documents of its own. Join must come first, then Play, then
    /// CountLost; within a saver one request follows the other, so its fields need no lock.
    /// </summary>
    sealed class Saver(Uri address, int number)
    {
        readonly HttpClient http = new() { BaseAddress = address };
        readonly string[] ids = new string[documents.Length];
        /// <summary>
        /// How often each document was sent. The content follows from this number, so no copy of
        /// what was sent has to be kept.
        /// </summary>
        readonly int[] rounds = new int[documents.Length];
        string user = "";

        /// <summary>Milliseconds from the request to its answer.</summary>
        public List<double> Times { get; } = [];
        public int Errors { get; private set; }

        public async Task Join()
        {
            var credential = new JsonObject { ["signinPlatform"] = 1, ["signinToken"] = "device " + number };
            // The answer isn't looked at: if signing up failed, the sign-in with the same
            // credential tells.
            await Send("/users/signup", credential);
            var session = (await Send("/users/signin", credential))!;
            user = (string)session["userId"]!;
            // Goes with every later request of this client.
            http.DefaultRequestHeaders.Add("auth-token", (string)session["authToken"]!);
            for (var index = 0; index < documents.Length; index++)
                ids[index] = (string)(await Send(Path(index, "insert-one"), Members(index)))!["_id"]!;
        }

        public async Task Play(TimeSpan time)
        {
            var start = Stopwatch.GetTimestamp();
            // Nobody saves at the same moment of the minute.
            for (var next = TimeSpan.FromMinutes(new Random(number).NextDouble()); next < time; next += TimeSpan.FromMinutes(1))
            {
                // Times are fixed from the start, so slow saves don't push later rounds back; a
                // round that is already due begins at once. A player who starts at second 20 of
                // 120 saves at 20 and 80.
                if (next - Stopwatch.GetElapsedTime(start) is { Ticks: > 0 } pause)
                    await Task.Delay(pause);
                for (var index = 0; index < documents.Length; index++)
                    await Save(index);
            }
        }

        async Task Save(int index)
        {
            // Counted before the answer is known: if the last save of a document is refused, the
            // server still has the round before, and CountLost reports the row as lost.
            rounds[index]++;
            var members = Members(index);
            members["_id"] = ids[index];
            var sent = Stopwatch.GetTimestamp();
            if (await Send(Path(index, "update-one"), members) is null)
                Errors++;
            // Refused saves are timed as well, so the number of requests includes the errors.
            Times.Add(Stopwatch.GetElapsedTime(sent).TotalMilliseconds);
        }

        public async Task<int> CountLost()
        {
            var lost = 0;
            for (var index = 0; index < documents.Length; index++)
            {
                var stored = JsonNode.Parse(await http.GetStringAsync(Path(index, "fetch-one")))!.AsObject();
                // The ID is no part of Members, so it has to go before the two are compared.
                stored.Remove("_id");
                if (!JsonNode.DeepEquals(stored, Members(index)))
                    lost++;
            }
            return lost;
        }

        /// <summary>
        /// Needs the user ID, which is only known after the sign-in.
        /// </summary>
        string Path(int index, string operation) => $"/custom-tables/{documents[index].Collection}/{user}/{operation}";

        /// <summary>
        /// The letter repeats after 26 rounds (round 27 gives 'b', like round 1), but the round
        /// number still tells them apart.
        /// </summary>
        JsonObject Members(int index) => new() { ["data"] = new string((char)('a' + rounds[index] % 26), documents[index].Length), ["round"] = rounds[index] };

        async Task<JsonNode?> Send(string path, JsonObject body)
        {
            using var content = new ByteArrayContent(Encoding.UTF8.GetBytes(body.ToJsonString()));
            using var answer = await http.PostAsync(path, content);
            // Null stands for a refused request, which Save counts as an error; where an answer is
            // needed, as in Join, it ends the run.
            return answer.IsSuccessStatusCode ? JsonNode.Parse(await answer.Content.ReadAsByteArrayAsync()) : null;
        }
    }
}
