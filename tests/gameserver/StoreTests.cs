/*
 * Runs SqliteStore against a real database file in a temporary folder that is deleted after each
 * test. One test queues several writes behind a blocked one and checks which rows survive when one
 * of them throws; the other opens a file built by hand from the first schema step. Both read the
 * result back through Rows, as ended values joined in ascending order.
 */
using Lanternfall.GameServer;
using Microsoft.Data.Sqlite;
using Xunit;

namespace Lanternfall.Tests.GameServer;

public sealed class StoreTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("lanternfall-store").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(false, "1 3")]
    [InlineData(true, "")]
    public async Task Changes_committed_together_fail_alone_unless_the_database_gives_up_all(bool givesUp, string kept)
    {
        await using var store = new SqliteStore(Path.Combine(folder, "game.db"));
        using var begun = new ManualResetEventSlim();
        using var gate = new ManualResetEventSlim();
        // While the first one holds the database, the others gather.
        var first = store.Write(_ =>
        {
            begun.Set();
            gate.Wait();
        });
        // Waits until the first write is running, so the three below queue up behind it instead of
        // starting at once.
        begun.Wait();
        Task[] changes =
        [
            store.Write(data => Add(data, 1)),
            store.Write(data =>
            {
                Add(data, 2);
                // ROLLBACK ends the whole shared transaction, so row 1 is lost too and nothing is
                // kept; without it only row 2 is undone, leaving "1 3".
                if (givesUp)
                    data.Run($"ROLLBACK");
                throw new Refusal("No.");
            }),
            store.Write(data => Add(data, 3)),
        ];
        gate.Set();
        await first;

        await Assert.ThrowsAsync<Refusal>(() => changes[1]);
        foreach (var other in new[] { changes[0], changes[2] })
            Assert.Equal(givesUp, await Record.ExceptionAsync(() => other) is not null);
        Assert.Equal(kept, await Rows(store));

        await store.Write(data => Add(data, 4));
        // Trim covers the empty case, where " 4" must become "4".
        Assert.Equal($"{kept} 4".Trim(), await Rows(store));
    }

    [Fact]
    public async Task A_file_of_an_older_version_keeps_its_rows_and_gets_the_tables_of_today()
    {
        string file = Path.Combine(folder, "game.db");
        // Without pooling, disposing the connection really closes the file before the store opens
        // it.
        using (var connection = new SqliteConnection($"Data Source={file};Pooling=False"))
        {
            connection.Open();
            using var command = connection.CreateCommand();
            command.CommandText = $"{Schema.Steps[0]} INSERT INTO seasons VALUES (7); PRAGMA user_version = 1";
            command.ExecuteNonQuery();
        }
        // The second pass reopens a file the first has already upgraded.
        for (var starts = 0; starts < 2; starts++)
        {
            await using var store = new SqliteStore(file);
            Assert.Equal("7", await Rows(store));
            Assert.Equal(0, await store.Read(data => data.First($"SELECT count(*) FROM answers", row => row.GetInt32(0))));
        }
    }

    static void Add(Database data, int row) => data.Run($"INSERT INTO seasons (ended) VALUES ({row})");

    static Task<string> Rows(SqliteStore store) =>
        store.Read(data => string.Join(' ', data.All($"SELECT ended FROM seasons ORDER BY ended", row => row.GetInt32(0))));
}
