namespace Lanternfall.Engine;

/// <summary>
/// Services that only a shop's or a phone's platform offers. Each starts with a stand-in for a machine
/// without them; it says in the log that it is one. All answers come on the main thread.
/// </summary>
public sealed class Services
{
    public IIdentityService? Identity { get; set; } = new NoIdentity();
    public IGoogleSignIn Google { get; set; } = new NoGoogleSignIn();
    public IPushService Push { get; set; } = new NoPush();
    public IAttributionService Attribution { get; set; } = new AttributionRecorder();
    public ISocialService Social { get; set; } = new NoSocial();
    public IAdService Ads { get; set; } = new NoAds();
    public IStoreService Store { get; set; } = new ClosedStore();

    /// <summary>Ads and purchases that play through, marked on the screen as tests: to try those roads by hand.</summary>
    public void UseTestAdsAndPurchases() => (Ads, Store) = (new TestAds(), new TestStore());

    internal static void SaysItStandsIn(string service) => Log.Once(LogLevel.Information, $"{service}: a stand-in answers, this machine has none");
}
