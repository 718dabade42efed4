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
    static readonly long remembered = (long)TimeSpan.FromDays(30).TotalMilliseconds;

    /// <summary>For what must not happen twice: a request that comes again gets the answer that it got before.</summary>
    public static Task<JsonNode> Once(this IStore store, Call call, long now, Func<Database, JsonNode> work) => store.Write(data =>
    {
        if (data.First($"SELECT answer FROM answers WHERE request = {call.Key}", row => row.GetString(0)) is { } known)
            return JsonNode.Parse(known)!;
        var answer = work(data);
        data.Run($"DELETE FROM answers WHERE given < {now - remembered}");
        data.Run($"INSERT INTO answers (request, answer, given) VALUES ({call.Key}, {Api.Write(answer)}, {now})");
        return answer;
    });

    public static Task Write(this IStore store, Action<Database> work) => store.Write(data =>
    {
        work(data);
        return true;
    });
}
