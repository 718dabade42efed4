/*
 * Checks what the engine asks of the device and of the outer services: the language, web pages, an
 * id that lasts, and sign-in, push, ads and purchases. Plain values are compared directly. For the
 * services the test hands in callbacks or a listener, runs frames of the headless host and then
 * looks at what arrived.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class DeviceTests : EngineTest
{
    /// <summary>
    /// The first value wins unless it is null or empty; then the second counts. Whatever follows
    /// the dot is dropped and the underscore becomes a hyphen. "C" names no language and gives
    /// en-US, even with ko_KR beside it, while nothing at all gives null.
    /// </summary>
    [Theory]
    [InlineData("ko_KR.UTF-8", null, "ko-KR")]
    [InlineData(null, "ja_JP.eucJP@x", "ja-JP")]
    [InlineData("zh_TW", "en_US", "zh-TW")]
    [InlineData("", "id_ID.UTF-8", "id-ID")]
    [InlineData("C.UTF-8", "ko_KR", "en-US")]
    [InlineData(null, "", null)]
    public void The_language_comes_from_the_locale(string? all, string? language, string? expected) =>
        Assert.Equal(expected, DeviceLanguage.Of(all, language));

    /// <summary>
    /// Overrides the last step, so an address that passes the check of OpenWebPage lands in a list
    /// and no browser starts.
    /// </summary>
    sealed class Browser : Device
    {
        public List<string> Opened { get; } = [];
        protected override void Open(Uri address) => Opened.Add(address.AbsoluteUri);
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("http://example.org/", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("--help", false)]
    [InlineData("", false)]
    public void Only_web_pages_are_opened(string address, bool opened)
    {
        var browser = new Browser();
        browser.OpenWebPage(address);
        Assert.Equal(opened ? [address] : [], browser.Opened);
    }

    [Fact]
    public void The_machine_keeps_its_id()
    {
        string folder = Directory.CreateTempSubdirectory("lanternfall-id").FullName;
        string id = new DesktopDevice(folder).UniqueId;
        // 36 is the length of a GUID written with hyphens. The second device shares nothing with
        // the first but the folder, so the same id must have been kept there.
        Assert.Equal((36, id), (id.Length, new DesktopDevice(folder).UniqueId));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Stand_ins_answer_every_question()
    {
        var services = Host.Services;
        var answers = new List<string?>();
        // Notes whether the sender is the very object that the services hand out.
        services.Identity!.IdTokenChanged += (sender, _) => answers.Add(sender == services.Identity ? "identity" : "?");
        services.Google.SignIn(answers.Add);
        services.Push.CheckAvailable(answers.Add);
        services.Ads.Start();
        Assert.False(services.Ads.IsReady("unit"));
        // The answers are compared after a frame, in the order in which they came: the identity, a
        // null from the sign-in, then the refusal of push.
        Host.Frame();
        Assert.Equal(["identity", null, "not available on this machine"], answers);
    }

    [Fact]
    public void A_test_purchase_says_so_over_the_whole_window()
    {
        Host.Services.UseTestAdsAndPurchases();
        var shop = new Customer();
        Host.Services.Store.Initialize([new StoreProduct("lamp", "lamp", "$1", 1, "USD")], shop);
        Host.Frame();
        shop.Controller!.Buy(shop.Controller.Find("lamp")!);
        Host.Frame();
        Assert.Equal("Test purchase", SceneObject.FindComponent<Label>()!.Text);
        // Going back while the notice is up must neither finish the purchase nor reach anything
        // behind it: the press is used up and nothing is bought yet.
        Host.Input.BackNow = true;
        Host.Input.Touches.Run(Host.Input, Host.Tree);
        Assert.Equal((null, false), (shop.Bought, Host.Input.BackNow));
        // Once this time has run, the purchase goes through and the notice is gone.
        Host.Run(3);
        Assert.Equal(("lamp", true), (shop.Bought, SceneObject.FindComponent<Label>() == null));
    }

    sealed class Customer : IStoreListener
    {
        public IStoreController? Controller { get; private set; }
        public string? Bought { get; private set; }

        public void OnInitialized(IStoreController controller) => Controller = controller;
        public void OnInitializeFailed(string reason) { }
        public void ProcessPurchase(StoreProduct product, string token) => Bought = product.Id;
        public void OnPurchaseFailed(StoreProduct product, string reason) { }
    }
}
