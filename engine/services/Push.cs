namespace Lanternfall.Engine;

/// <summary>Messages from outside that reach the device while the game is closed.</summary>
public interface IPushService
{
    /// <summary>A token by which this device can be reached.</summary>
    event Action<object, string>? TokenReceived;

    /// <summary>Who sent a message.</summary>
    event Action<object, string>? MessageReceived;

    /// <param name="done">Gets null when the service can be used, otherwise why not.</param>
    void CheckAvailable(Action<string?> done);
}

internal sealed class NoPush : IPushService
{
    public event Action<object, string>? TokenReceived { add { } remove { } }
    public event Action<object, string>? MessageReceived { add { } remove { } }

    public void CheckAvailable(Action<string?> done)
    {
        Services.SaysItStandsIn("Push messages");
        Host.Current.OnMainThread(() => done("not available on this machine"));
    }
}
