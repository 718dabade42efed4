using System.Collections.Concurrent;
using System.Threading.Channels;
using Microsoft.Data.Sqlite;

namespace Lanternfall.GameServer;

/// <summary>
/// One SQLite file. What arrives while the disk is busy is committed together: many changes reach the disk as fast as one,
/// so players don't queue for a slow disk. Nobody holds readers up.
/// </summary>
sealed class SqliteStore : IStore
{
    readonly string file;
    readonly Channel<Change> changes = Channel.CreateUnbounded<Change>(new() { SingleReader = true });
    readonly Database writer;
    readonly Task writing;
    readonly ConcurrentBag<Database> readers = [];

    /// <exception cref="SqliteException">The file can't be read, or is damaged.</exception>
    public SqliteStore(string file)
    {
        this.file = file;
        writer = Connect(SqliteOpenMode.ReadWriteCreate);
        try
        {
            if (writer.First($"PRAGMA quick_check(1)", row => row.GetString(0)) is var state && state != "ok")
                throw new SqliteException(state, SQLitePCL.raw.SQLITE_CORRUPT);
            writer.Run($"PRAGMA journal_mode = WAL");
            BringUpToDate(writer.First($"PRAGMA user_version", row => row.GetInt32(0)));
            writing = Task.Run(CommitChanges);
        }
        catch
        {
            writer.Dispose();
            throw;
        }
    }

    void BringUpToDate(int version)
    {
        if (version >= Schema.Steps.Length)
            return;
        using var connection = Open(file);
        using var command = connection.CreateCommand();
        command.CommandText = $"BEGIN; {string.Concat(Schema.Steps.Skip(version))} PRAGMA user_version = {Schema.Steps.Length}; COMMIT;";
        command.ExecuteNonQuery();
    }

    /// <summary>Only the first connection may create the file: in the place of a lost one, others would find an empty one.</summary>
    static SqliteConnection Open(string file, SqliteOpenMode mode = SqliteOpenMode.ReadWrite)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Mode = mode, Pooling = false, ForeignKeys = true }.ToString());
        connection.Open();
        return connection;
    }

    Database Connect(SqliteOpenMode mode = SqliteOpenMode.ReadWrite)
    {
        var data = new Database(Open(file, mode));
        try
        {
            // FULL flushes the log at every commit: what has been answered is on the disk.
            data.Run($"PRAGMA synchronous = FULL");
            return data;
        }
        catch
        {
            // Windows moves no damaged file away that somebody holds.
            data.Dispose();
            throw;
        }
    }

    public Task<T> Write<T>(Func<Database, T> work)
    {
        var change = new Change<T>(work);
        if (!changes.Writer.TryWrite(change))
            throw new ObjectDisposedException(nameof(SqliteStore));
        return change.Answer;
    }

    async Task CommitChanges()
    {
        var together = new List<Change>();
        while (await changes.Reader.WaitToReadAsync())
        {
            while (changes.Reader.TryRead(out var change))
                together.Add(change);
            Commit(together);
            together.Clear();
        }
    }

    void Commit(List<Change> together)
    {
        try
        {
            writer.Run($"BEGIN IMMEDIATE");
            foreach (var change in together)
                change.Make(writer);
            writer.Run($"COMMIT");
        }
        catch (Exception fault)
        {
            RollBack(writer);
            foreach (var change in together)
                change.Fail(fault);
        }
        foreach (var change in together)
            change.Tell();
    }

    static void RollBack(Database data)
    {
        // After some faults, a full disk for one, the database has rolled back by itself.
        try { data.Run($"ROLLBACK"); } catch (SqliteException) { }
    }

    public Task<T> Read<T>(Func<Database, T> work)
    {
        if (!readers.TryTake(out var reader))
            reader = Connect();
        try
        {
            reader.Run($"BEGIN");
            return Task.FromResult(work(reader));
        }
        finally
        {
            // There is nothing to commit.
            RollBack(reader);
            readers.Add(reader);
        }
    }

    /// <summary>
    /// Takes no more changes and puts a compact copy in the place of an earlier one. The writer makes it, because it still
    /// holds everything when somebody has deleted its file.
    /// </summary>
    public async Task Finish(string copy)
    {
        await EndWriting();
        Copy(writer, copy);
    }

    /// <summary>Puts a compact copy of this moment in the place of an earlier one, while everything goes on.</summary>
    public void Copy(string copy)
    {
        using var data = Connect();
        Copy(data, copy);
    }

    static void Copy(Database data, string copy)
    {
        var unfinished = copy + ".new";
        File.Delete(unfinished);
        data.Run($"VACUUM INTO {unfinished}");
        // Games that go on are ahead of a copy: should it be put back, they have to sign in anew, which sends all that they have.
        using (var made = new Database(Open(unfinished)))
            made.Run($"UPDATE users SET session = NULL");
        File.Move(unfinished, copy, overwrite: true);
    }

    Task EndWriting()
    {
        changes.Writer.TryComplete();
        return writing;
    }

    public async ValueTask DisposeAsync()
    {
        await EndWriting();
        foreach (var reader in readers)
            reader.Dispose();
        writer.Dispose();
    }
}
