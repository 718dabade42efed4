namespace Lanternfall.Engine;

/// <summary>Counts what players do, for those who advertise the game.</summary>
public interface IAttributionService
{
    void Send(string name, IReadOnlyDictionary<string, string> values);
}

/// <summary>Sends nothing and keeps the latest events, for tests.</summary>
public sealed class AttributionRecorder : IAttributionService
{
    const int Most = 100;

    public List<(string Name, IReadOnlyDictionary<string, string> Values)> Events { get; } = [];

    public void Send(string name, IReadOnlyDictionary<string, string> values)
    {
        Services.SaysItStandsIn("Attribution");
        if (Events.Count == Most)
            Events.RemoveAt(0);
        Events.Add((name, values));
    }
}

/// <summary>A social network that is told when the game runs.</summary>
public interface ISocialService
{
    bool Initialized { get; }

    /// <param name="shown">Hears when the network covers the game (false) and uncovers it.</param>
    void Initialize(Action done, Action<bool> shown);
    void ActivateApp();
    void FetchDeferredLink(Action<string?> done);
}

internal sealed class NoSocial : ISocialService
{
    public bool Initialized => false;

    public void Initialize(Action done, Action<bool> shown)
    {
        Services.SaysItStandsIn("Social network");
        Host.Current.OnMainThread(done);
    }

    public void ActivateApp() { }
    public void FetchDeferredLink(Action<string?> done) { }
}
