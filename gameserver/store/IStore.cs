namespace Lanternfall.GameServer;

/// <summary>All that the server must not forget.</summary>
interface IStore : IAsyncDisposable
{
    /// <summary>
    /// Runs the work as a whole or not at all: an exception, a refusal too, undoes all of it. When the task ends, what it
    /// wrote would survive a power cut.
    /// </summary>
    Task<T> Write<T>(Func<Database, T> work);

    /// <summary>Runs the work on one unchanging picture of the store.</summary>
    Task<T> Read<T>(Func<Database, T> work);
}

static class StoreExtensions
{
    public static Task Write(this IStore store, Action<Database> work) => store.Write(data =>
    {
        work(data);
        return true;
    });
}
