/*
 * Defines how the game asks for rewarded ads and gives two services that answer without a network.
 * NoAds is what Services starts with: it drops its subscribers and never has an ad ready. TestAds
 * replaces it through UseTestAdsAndPurchases and plays every step through to the reward, using
 * TestNotice as the ad. Handlers belong to the instance they were added to, so subscribe after
 * that swap.
 */
namespace Lanternfall.Engine;

/// <summary>Advertisements that reward who watches them.</summary>
public interface IAdService
{
    string SdkKey { get; set; }
    string UserId { get; set; }

    /// <summary>False where there will never be one.</summary>
    bool Offered => true;

    /// <summary>
    /// No event names its unit, so a listener can't tell from the call which unit it concerns.
    /// </summary>
    event Action? Initialized;
    event Action? Loaded;
    event Action? LoadFailed;
    event Action? Displayed;
    event Action? DisplayFailed;
    event Action? Clicked;
    event Action? Hidden;
    event Action? RewardReceived;
    event Action? RevenuePaid;

    void Start();
    void Load(string unit);
    bool IsReady(string unit);
    void Show(string unit);
}

/// <summary>Has never an ad ready.</summary>
internal sealed class NoAds : IAdService
{
    public string SdkKey { get; set; } = "";
    public string UserId { get; set; } = "";
    public bool Offered => false;

    /// <summary>
    /// Start raises nothing here either: whoever waits for Initialized waits forever, so ask
    /// Offered first.
    /// </summary>
    public event Action? Initialized { add { } remove { } }
    public event Action? Loaded { add { } remove { } }
    public event Action? LoadFailed { add { } remove { } }
    public event Action? Displayed { add { } remove { } }
    public event Action? DisplayFailed { add { } remove { } }
    public event Action? Clicked { add { } remove { } }
    public event Action? Hidden { add { } remove { } }
    public event Action? RewardReceived { add { } remove { } }
    public event Action? RevenuePaid { add { } remove { } }

    public void Start() => Services.SaysItStandsIn("Rewarded ads");
    public void Load(string unit) { }
    public bool IsReady(string unit) => false;
    public void Show(string unit) { }
}

/// <summary>Covers the window for some seconds with the words that this is a test, then rewards.</summary>
public sealed class TestAds : IAdService
{
    /// <summary>
    /// Real seconds, as TestNotice counts them.
    /// </summary>
    const float Length = 3;

    public string SdkKey { get; set; } = "";
    public string UserId { get; set; } = "";

    public event Action? Initialized;
    public event Action? Loaded;
    public event Action? LoadFailed { add { } remove { } }
    public event Action? Displayed;
    public event Action? DisplayFailed { add { } remove { } }
    public event Action? Clicked { add { } remove { } }
    public event Action? Hidden;
    public event Action? RewardReceived;
    public event Action? RevenuePaid;

    public void Start()
    {
        Log.Warning("Rewarded ads: tests stand in for them");
        Host.Current.OnMainThread(() => Initialized?.Invoke());
    }

    public void Load(string unit) => Host.Current.OnMainThread(() => Loaded?.Invoke());
    /// <summary>
    /// True even before Load, and for any unit.
    /// </summary>
    public bool IsReady(string unit) => true;

    public void Show(string unit)
    {
        // Raised within the call to Show, before the notice is built.
        Displayed?.Invoke();
        TestNotice.Show("Test ad", "No advertisement is shown. The reward comes in a moment.", Length, () =>
        {
            // Hidden comes last, so its handlers can rely on the reward having been reported.
            RevenuePaid?.Invoke();
            RewardReceived?.Invoke();
            Hidden?.Invoke();
        });
    }
}
