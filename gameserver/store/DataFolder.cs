using Microsoft.Data.Sqlite;

namespace Lanternfall.GameServer;

/// <summary>
/// The server's folder. Whoever holds its lock runs the server; who comes later reads the address of the one that runs.
/// </summary>
sealed class DataFolder : IDisposable
{
    readonly FileStream? held;

    public string Path { get; }

    /// <summary>False when another server is running on this folder.</summary>
    public bool IsOurs => held is not null;

    string Current => At("game.db");
    string Previous => At("game.previous.db");
    string AddressFile => At("server.address");

    public DataFolder(string path)
    {
        Path = path;
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
        {
            const UnixFileMode ownerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
            Directory.CreateDirectory(path, ownerOnly);
            File.SetUnixFileMode(path, ownerOnly);
        }
        try
        {
            held = new FileStream(At("server.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            File.Delete(AddressFile);
        }
        catch (IOException) when (held is null)
        {
        }
    }

    public string At(string name) => System.IO.Path.Combine(Path, name);

    public void Announce(Uri address)
    {
        try
        {
            File.WriteAllText(AddressFile + ".new", address.ToString());
            File.Move(AddressFile + ".new", AddressFile, overwrite: true);
        }
        catch (IOException)
        {
            // The disk is full. Only a second server would look for it; the player must get so far that the game can tell him.
        }
    }

    /// <summary>The running server's address. It may still be starting.</summary>
    public async Task<Uri> FindRunning()
    {
        for (var tries = 0; tries < 100 && !File.Exists(AddressFile); tries++)
            await Task.Delay(50);
        return new Uri(await File.ReadAllTextAsync(AddressFile));
    }

    /// <summary>Opens the database, or the generation before it when it is damaged or gone.</summary>
    /// <exception cref="StoreLostException">There should be one, and none can be read.</exception>
    public SqliteStore OpenStore(ServerOptions options)
    {
        try
        {
            if (HoldsData(Current))
                try
                {
                    return new SqliteStore(Current);
                }
                catch (SqliteException fault) when (IsDamage(fault) && HoldsData(Previous))
                {
                }
            if (HoldsData(Previous))
                TakeBackPrevious(options);
            else if (options.ExpectData)
                throw new StoreLostException($"The players' data is missing from {Path}. Put game.db back, or start without the device's records.");
            else
                Seed.Write(Path);
            return new SqliteStore(Current);
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            throw new StoreLostException($"The players' data in {Path} can't be read: {fault.Message}");
        }
    }

    void TakeBackPrevious(ServerOptions options)
    {
        // The log belongs to the lost file and would be applied to the copy. Kept together, much of both can be saved by hand.
        foreach (var part in new[] { "", "-wal" })
            if (File.Exists(Current + part))
                File.Move(Current + part, At("game.damaged.db") + part, overwrite: true);
        File.Delete(Current + "-shm");
        // A copy older than the device's account would make the client start anew and wipe the device.
        if (options.ExpectData && !HoldsPlayers(Previous))
            throw new StoreLostException($"game.db in {Path} was damaged or missing, and its last copy is older than the player's account. Put a sound game.db back.");
        options.Log($"game.db was damaged or missing; the copy of {File.GetLastWriteTime(Previous):yyyy-MM-dd HH:mm} takes its place.");
        // What a full disk leaves half done must not be taken for the database.
        File.Copy(Previous, Current + ".new", overwrite: true);
        File.Move(Current + ".new", Current);
    }

    /// <summary>SQLite takes an empty file for a new database, and a full disk can leave one behind.</summary>
    static bool HoldsData(string file) => new FileInfo(file) is { Exists: true, Length: > 0 };

    static bool HoldsPlayers(string file)
    {
        using var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Mode = SqliteOpenMode.ReadOnly, Pooling = false }.ToString());
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = "SELECT EXISTS (SELECT * FROM users)";
        return (long)command.ExecuteScalar()! == 1;
    }

    static bool IsDamage(SqliteException fault) => fault.SqliteErrorCode is SQLitePCL.raw.SQLITE_CORRUPT or SQLitePCL.raw.SQLITE_NOTADB;

    /// <param name="last">The store ends with it.</param>
    public async Task KeepGeneration(SqliteStore store, bool last, Action<string> log)
    {
        try
        {
            if (last)
                await store.Finish(Previous);
            else
                store.Copy(Previous);
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            log($"No copy of the players' data was made: {fault.Message}");
        }
    }

    public void Dispose()
    {
        // The whole folder may have been moved away.
        if (IsOurs && File.Exists(AddressFile))
            File.Delete(AddressFile);
        held?.Dispose();
    }
}

sealed class StoreLostException(string message) : Exception(message);
