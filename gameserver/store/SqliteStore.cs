using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;

namespace Lanternfall.GameServer;

/// <summary>One SQLite file: one writer at a time, and readers that nobody holds up.</summary>
sealed class SqliteStore : IStore
{
    readonly string file;
    readonly SemaphoreSlim writing = new(1);
    readonly Database writer;
    readonly ConcurrentBag<Database> readers = [];

    /// <exception cref="SqliteException">The file can't be read, or is damaged.</exception>
    public SqliteStore(string file)
    {
        this.file = file;
        writer = Connect();
        try
        {
            if (writer.First($"PRAGMA quick_check(1)", row => row.GetString(0)) is var state && state != "ok")
                throw new SqliteException(state, SQLitePCL.raw.SQLITE_CORRUPT);
            writer.Run($"PRAGMA journal_mode = WAL");
            if (writer.First($"PRAGMA user_version", row => row.GetInt32(0)) == 0)
                Create();
        }
        catch
        {
            writer.Dispose();
            throw;
        }
    }

    void Create()
    {
        using var connection = Open();
        using var command = connection.CreateCommand();
        command.CommandText = $"BEGIN; {Schema.Tables} PRAGMA user_version = {Schema.Version}; COMMIT;";
        command.ExecuteNonQuery();
    }

    SqliteConnection Open()
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, ForeignKeys = true }.ToString());
        connection.Open();
        return connection;
    }

    Database Connect()
    {
        var data = new Database(Open());
        // FULL flushes the log at every commit: what has been answered is on the disk.
        data.Run($"PRAGMA synchronous = FULL");
        return data;
    }

    public async Task<T> Write<T>(Func<Database, T> work)
    {
        await writing.WaitAsync();
        try
        {
            return Enclose(writer, $"BEGIN IMMEDIATE", work);
        }
        finally
        {
            writing.Release();
        }
    }

    public Task<T> Read<T>(Func<Database, T> work)
    {
        if (!readers.TryTake(out var reader))
            reader = Connect();
        try
        {
            return Task.FromResult(Enclose(reader, $"BEGIN", work));
        }
        finally
        {
            readers.Add(reader);
        }
    }

    static T Enclose<T>(Database data, FormattableString begin, Func<Database, T> work)
    {
        data.Run(begin);
        try
        {
            var result = work(data);
            data.Run($"COMMIT");
            return result;
        }
        catch
        {
            // After some faults, a full disk for one, the database has rolled back by itself.
            try { data.Run($"ROLLBACK"); } catch (SqliteException) { }
            throw;
        }
    }

    /// <summary>Writes a compact copy beside the file and puts it in the place of an earlier one.</summary>
    public void Copy(string target)
    {
        var unfinished = target + ".new";
        File.Delete(unfinished);
        writer.Run($"VACUUM INTO {unfinished}");
        File.Move(unfinished, target, overwrite: true);
    }

    public async ValueTask DisposeAsync()
    {
        await writing.WaitAsync();
        foreach (var reader in readers)
            reader.Dispose();
        writer.Dispose();
    }
}
