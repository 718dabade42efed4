namespace Lanternfall.GameServer;

/// <summary>One request's writes. They are made or undone as a whole, whatever becomes of those committed with them.</summary>
abstract class Change
{
    protected Exception? Fault { get; private set; }

    public void Make(Database data)
    {
        data.Run($"SAVEPOINT change");
        try
        {
            Work(data);
        }
        catch (Exception fault)
        {
            Fault = fault;
            // Throws when the database has given up the whole transaction.
            data.Run($"ROLLBACK TO change");
        }
        data.Run($"RELEASE change");
    }

    /// <summary>The whole transaction was lost.</summary>
    public void Fail(Exception fault) => Fault ??= fault;

    /// <summary>Lets the request go on.</summary>
    public abstract void Tell();

    protected abstract void Work(Database data);
}

sealed class Change<T>(Func<Database, T> work) : Change
{
    readonly TaskCompletionSource<T> answer = new(TaskCreationOptions.RunContinuationsAsynchronously);
    T? result;

    public Task<T> Answer => answer.Task;

    protected override void Work(Database data) => result = work(data);

    public override void Tell()
    {
        if (Fault is null)
            answer.SetResult(result!);
        else
            answer.SetException(Fault);
    }
}
