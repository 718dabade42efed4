/*
 * Plays the client against a running game server and checks when changed player data is sent, sent
 * again or kept for later. A test raises flags on Server, lets the game go on with Host.Run, and
 * then looks at the flags, the message boxes or the documents the server holds. HeldLine.Insert
 * puts a line into the connection: its Delay sets how many seconds an answer takes, its Instead
 * gives another answer, or null to let the real one through. The line has to be set before the
 * requests it is meant to touch go out, so it comes before the run.
 */
using Lanternfall.Engine;
using Lanternfall.Tests.GameServer;
using Xunit;

namespace Lanternfall.Tests.Game;

public class SaveCycleTests : SignedInGame
{
    /// <summary>
    /// Boxes that were there beforehand count too. That is why the tests take the number first and
    /// compare with it, instead of expecting 0 or 1.
    /// </summary>
    static int Messages => SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<G_UIMessageBoxCtrl>().Count();

    /// <summary>
    /// Reads the first box found, and throws when there is none, so compare Messages before asking
    /// for the text.
    /// </summary>
    static string Message => SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentBelow<G_UIMessageBoxCtrl>()!.Object
        .GetComponentsBelow<Label>().First(l => l.Name == "m_vDescLabel").Text ?? "";

    /// <summary>What the server has, asked for by the player's own token.</summary>
    string Currencies => CurrenciesOf(new TestClient(GameServer.Address) { Id = Server.m_strUserID, Token = Server.m_strAuthToken });

    /// <summary>
    /// Asks over the network and blocks until the answer is there. It shows what is stored, which
    /// can differ from what the game holds in memory.
    /// </summary>
    static string CurrenciesOf(TestClient client) => Fetch(client, "user-currency-data")["currencyData"]!.ToString();

    /// <summary>
    /// Signs in with the device id of the running game, so the server takes it for the same guest.
    /// The session of the running game doesn't outlast this, which the test of two devices relies
    /// on.
    /// </summary>
    TestClient SecondDevice()
    {
        var client = new TestClient(GameServer.Address);
        Assert.Equal(200, client.SignIn(Host.Device.UniqueId).GetAwaiter().GetResult().Status);
        return client;
    }

    /// <summary>
    /// Two flags are needed: the first marks the currency document as changed, the second asks for
    /// a save to begin. Each call adds 7, so a test that calls it twice looks for 14.
    /// </summary>
    static void Earn()
    {
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Mileage, 7, GT_UIContentsType.None, null, true);
        Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
        Server.a_bSaveFlag = true;
    }

    /// <summary>
    /// Entries are divided by '^' and read type*amount. Whole entries are compared, so an amount of
    /// 7 isn't found in one of 70 or 14.
    /// </summary>
    static bool HoldsMileage(string currencies, int amount) => currencies.Split('^').Contains($"{(int)GT_CurrencyType.Mileage}*{amount}");

    [Fact]
    public void Who_asks_for_a_save_waits_until_it_is_there()
    {
        Host.Run(2);
        // With 0.2 seconds for each answer the save is still under way half a second after the
        // button, and the waiting sign can be caught on screen.
        HeldLine.Insert().Delay = _ => 0.2;
        var scene = SceneObject.FindComponent<G_UIGameSceneCtrl>()!;
        var wait = SceneObject.FindComponent<ScreenRoot>()!.Object.FindChild("m_vSaveWatingObj")!;
        scene.m_vNormalModeUI.OnBtnForceSave();
        Host.Run(0.5);
        Assert.True(wait.ActiveInHierarchy);
        Host.Run(10);
        Assert.False(wait.ActiveSelf);
    }

    [Fact]
    public void What_changes_while_it_is_sent_is_sent_again()
    {
        Host.Run(2);
        var line = HeldLine.Insert();
        // The currency document alone is held for a second. At 0.5 seconds the first 7 is on its
        // way but not answered, so the second 7 falls right between sending and answer.
        line.Delay = request => request.Address.Contains("user-currency-data") ? 1 : 0;
        Earn();
        Host.Run(0.5);
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Mileage, 7, GT_UIContentsType.None, null, true);
        Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB = true;
        Host.Run(2);
        // The answer to the first request must not clear the flag, because the second 7 was not in
        // that request. Otherwise the change would be forgotten until the next one.
        Assert.True(Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB);
        // The mark alone has not led to a save so far. Asking for one sends the sum, 7 + 7 = 14.
        Server.a_bSaveFlag = true;
        Host.Run(2);
        Assert.True(HoldsMileage(Currencies, 14));
    }

    [Fact]
    public void A_clock_that_is_set_back_does_not_end_the_saving()
    {
        Server.a_bSaveFlag = true;
        Host.Run(2);
        // The save above comes first on purpose: a time remembered from it now lies an hour ahead.
        // A pause reckoned from that time would last an hour, and the two seconds below would not
        // be enough.
        Host.Leave(TimeSpan.FromHours(-1));
        Earn();
        Host.Run(2);
        Assert.True(HoldsMileage(Currencies, 7));
    }

    [Fact]
    public void A_server_that_is_gone_brings_one_message_and_costs_nothing()
    {
        Host.Run(2);
        var line = HeldLine.Insert();
        // From here on each request ends with status 0 and an empty body, until Instead returns
        // null again further down.
        line.Instead = _ => new ServerAnswer(0, "", "gone");
        int before = Messages;
        Earn();
        Server.DoActiveAllFLAG();
        Host.Run(70);
        Assert.Equal(before + 1, Messages);
        Assert.StartsWith("Wrong Http Request", Message);
        // The flag outlives the failed tries. Nothing is earned after this point, so the 7 found
        // at the end can come from this mark alone.
        Assert.True(Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB);
        // It comes back: the next save brings everything.
        line.Instead = _ => null;
        Host.Run(70);
        Assert.True(HoldsMileage(Currencies, 7));
        Assert.Equal(before + 1, Messages);
    }

    /// <summary>
    /// Four seconds without a server pass unnoticed and eight bring one message, so the client's
    /// patience ends somewhere between. One Earn falls into the gap and one after it: 14 shows that
    /// neither was lost.
    /// </summary>
    [Theory]
    [InlineData(4, 0)]
    [InlineData(8, 1)]
    public void A_server_that_starts_anew_costs_nothing_and_brings_one_message_if_it_takes_long(double seconds, int messages)
    {
        Host.Run(2);
        int before = Messages;
        StopServer();
        Earn();
        Host.Run(seconds);
        StartServer();
        Earn();
        Host.Run(130);
        Assert.Equal(before + messages, Messages);
        Assert.True(HoldsMileage(Currencies, 14));
    }

    [Fact]
    public void A_lost_device_id_comes_back_with_the_guest_who_signed_in_with_it()
    {
        string folder = Directory.CreateTempSubdirectory("lanternfall-device").FullName;
        string id = Guid.NewGuid().ToString();
        var store = new Store();
        store.Set("DuvoBackendPlatformCode", 1);
        store.Set("DuvoBackendPlatformAuthToken", id);
        // The new folder is empty, so the id has to come from the token in the store. The second
        // device gets no token, and finds the same id because the first one wrote it down.
        Assert.Equal(id, new DesktopDevice(folder, "en-US", G_DuvoBackendMGR.FindGuestToken(store)).UniqueId);
        // From then on the folder has it again.
        Assert.Equal(id, new DesktopDevice(folder, "en-US").UniqueId);
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Who_asks_for_a_save_hears_of_it_only_when_all_is_saved()
    {
        Host.Run(2);
        var line = HeldLine.Insert();
        // One collection is refused while the others go through. A save that is almost complete
        // must still not be reported as done.
        line.Instead = request => request.Address.Contains("user-shop") ? new ServerAnswer(400, """{"message":"The server could not do this."}""") : null;
        Assert.False(Told());
        line.Instead = _ => null;
        Assert.True(Told());

        // Starts a save and waits up to 20 seconds for a visible label with the saved text. The
        // first call is expected to use up that time and return false.
        bool Told()
        {
            Server.SaveForPlayer();
            return Host.RunUntil(() => SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<Label>()
                .Any(l => l.Text == G_Text.Get("text_key_save_data") && l.Object.ActiveInHierarchy), 20);
        }
    }

    [Fact]
    public void Who_presses_escape_again_and_again_does_not_begin_a_slow_save_anew()
    {
        Host.Run(2);
        int begun = 0;
        HeldLine.Insert().Delay = request =>
        {
            // A save that began anew would ask for user-base again, so these requests are counted.
            // Ten presses half a second apart cover five seconds, and the count must stay at 1.
            begun += request.Address.Contains("user-base") ? 1 : 0;
            return 0.5;
        };
        for (int i = 0; i < 10; i++)
        {
            Host.Input.BackNow = true;
            Host.Run(0.5);
        }
        Assert.Equal(1, begun);
    }

    [Fact]
    public void A_silent_server_keeps_nobody_from_leaving()
    {
        Host.Run(2);
        // No answer comes at all, so the save can't end by itself. Nine seconds later the game
        // still waits, after eleven it quits: the limit lies between. The flag stays up because
        // nothing confirmed the save.
        HeldLine.Insert().Delay = _ => double.PositiveInfinity;
        Assert.True(Host.Closing!());
        Host.Run(9);
        Assert.False(Host.Quitting);
        Host.Run(2);
        Assert.True(Host.Quitting);
        Assert.True(Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB);
    }

    [Fact]
    public void Closing_the_window_saves_first_and_the_second_time_ends_at_once()
    {
        Host.Run(2);
        // Neither flag is raised here, unlike in Earn. Closing has to see to it by itself that the
        // sum is sent.
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Mileage, 7, GT_UIContentsType.None, null, true);
        // True holds the window open for the save, false lets it close. The first save still runs
        // on after the second call and ends in Quitting.
        Assert.True(Host.Closing!());
        Assert.False(Host.Closing());
        Host.Run(5);
        Assert.True(Host.Quitting);
        Assert.True(HoldsMileage(Currencies, 7));
    }

    [Fact]
    public void A_second_device_ends_the_saving_of_the_first_with_one_message()
    {
        Earn();
        Host.Run(3);
        int before = Messages;
        var second = SecondDevice();
        // Earned after the other device has signed in, so it must not reach the server: the stored
        // amount stays at 7 instead of 14, and a_bUnsaved tells that something is left over.
        Earn();
        Host.Run(130);
        Assert.Equal(before + 1, Messages);
        Assert.Equal(G_Text.Get("text_key_server_error_server_info_access_denine"), Message);
        Assert.True(HoldsMileage(CurrenciesOf(second), 7));
        Assert.True(Server.a_bUnsaved);
    }

    [Fact]
    public void A_server_with_moods_has_everything_in_the_end()
    {
        var line = HeldLine.Insert();
        // The fixed seed gives the same row of draws in each run. About one request in three is up
        // to four seconds late, and one in eight is answered with 400.
        var moods = new Random(1);
        // Answers late, refuses, or does what it was asked and forgets to say so.
        line.Delay = _ => moods.Next(3) == 0 ? moods.NextDouble() * 4 : 0;
        line.Instead = _ => moods.Next(8) == 0 ? new ServerAnswer(400, """{"message":"The server could not do this."}""") : null;
        for (int minute = 0; minute < Minutes; minute++)
        {
            Earn();
            Host.Run(60);
        }
        (line.Delay, line.Instead) = (_ => 0, _ => null);
        Host.Run(5);
        // Loot would go on changing what is compared below.
        Time.Scale = 0;
        bool saved = false;
        Server.StartRoutine(Server.ForceSave(() => saved = true));
        Assert.True(Host.RunUntil(() => saved, 30));
        var client = new TestClient(GameServer.Address) { Id = Server.m_strUserID, Token = Server.m_strAuthToken };
        foreach (var record in new IServerDocument[]
        {
            Player.a_vUserCurrencyData, Player.a_vUserStatData, Player.a_vUserEquipmentData, Player.a_vUserContentsStageData, Player.a_vUserSkillOwnedData,
            Player.a_vUserGrowthData, Player.a_vUserShopData,
        })
        {
            var own = new SortedDictionary<string, object>(StringComparer.Ordinal);
            record.WriteDocument(own);
            var theirs = Fetch(client, record.Collection);
            // Members are compared in order, name and value. The game's side is sorted by ordinal
            // name to match, and "_id" is left out because the document the game writes doesn't
            // have it.
            Assert.Equal(own.Select(m => $"{m.Key} {m.Value}"), theirs.AsObject().Where(m => m.Key != "_id").Select(m => $"{m.Key} {m.Value}"));
        }
        Assert.True(HoldsMileage(Currencies, 7 * Minutes));
    }

    /// <summary>
    /// The environment variable makes the run longer or shorter. Without it, or with text that is
    /// no number, five minutes are played, which makes 7 * 5 = 35 to be found.
    /// </summary>
    static int Minutes => int.TryParse(Environment.GetEnvironmentVariable("LANTERNFALL_MOODS"), out int minutes) ? minutes : 5;

    static System.Text.Json.Nodes.JsonNode Fetch(TestClient client, string collection) => client.Fetch(collection).GetAwaiter().GetResult().Body;

    [Fact]
    public void A_logout_that_can_not_save_keeps_the_player()
    {
        Host.Run(2);
        var line = HeldLine.Insert();
        // While everything is refused, the logout must neither call back nor empty the player's
        // data, since that data exists nowhere else yet. The second try finds the line open and
        // may do both.
        line.Instead = _ => new ServerAnswer(400, """{"message":"The server could not do this."}""");
        bool done = false;
        int before = Messages;
        Server.Logout(() => done = true);
        Host.Run(60);
        Assert.False(done);
        Assert.Equal(before + 1, Messages);
        Assert.NotEmpty(Player.a_vUserEquipmentData.m_dicMounts);
        line.Instead = _ => null;
        Server.Logout(() => done = true);
        Host.Run(5);
        Assert.True(done);
        Assert.Equal("", Player.a_vUserBaseData.m_strNickname);
        Assert.False(Server.a_bLoginState);
    }

    [Fact]
    public void Who_plays_on_after_a_logout_does_not_overwrite_the_account()
    {
        Host.Run(2);
        int product = G_Table.Rows<G_ProductData>().First().a_iID;
        Player.a_vUserShopData.AddUserPurchaseData(product, 3);
        bool done = false;
        Server.Logout(() => done = true);
        Assert.True(Host.RunUntil(() => done, 10));
        // As screens do after a summoning, and in the mailbox.
        Server.UpdateUserShopData();
        int letters = 0;
        Server.StartRoutine(Server.ReceiveAllMail("", (_, mail) => letters += (mail as System.Text.Json.Nodes.JsonArray)?.Count ?? 0));
        Host.Run(1);
        var client = new TestClient(GameServer.Address) { Id = Server.m_strUserID, Token = Server.m_strAuthToken };
        Assert.Contains($"{product}_3", Fetch(client, "user-shop")["purchaseInfo"]!.ToString());
        Assert.Equal(0, letters);
    }

    [Fact]
    public void What_comes_in_during_a_logout_waits_for_the_players_return()
    {
        Host.Run(2);
        HeldLine.Insert().Delay = _ => 0.2;
        int letters = 0;
        // Asked before the logout, and answered 0.2 seconds later in the midst of it. Neither
        // these letters nor the purchase below may be given to a player who is leaving, so both
        // are expected to leave no trace.
        Server.StartRoutine(Server.ReceiveAllMail("", (_, mail) => letters += (mail as System.Text.Json.Nodes.JsonArray)?.Count ?? 0));
        bool done = false;
        Server.Logout(() => done = true);
        string product = G_Table.Rows<G_ProductData>().First(p => p.a_eCostCurrencyType == GT_CurrencyType.Cash).a_strPurchaseID;
        ((IStoreListener)G_PluginMGR.a_instance).ProcessPurchase(new StoreProduct(product, product, "$1", 1, "USD"), "paid");
        Assert.True(Host.RunUntil(() => done, 20));
        Host.Run(1);
        Assert.Equal((0, ""), (letters, Host.Store.GetText("GivenPurchases")));
    }

    [Fact]
    public void A_farewell_for_good_is_the_last_message()
    {
        Host.Run(2);
        int before = Messages;
        HeldLine.Insert().Delay = _ => 0.1;
        // In the middle of a save.
        Server.DoActiveAllFLAG();
        Server.a_bSaveFlag = true;
        // The account goes while requests of the save are still held for 0.1 seconds. Their
        // answers find no player any more, and must not bring up a message.
        Server.StartRoutine(Server.WithrowUserAccount(_ => Player.ClearAllDataLogout(true)));
        Host.Run(60);
        Assert.Equal(before, Messages);
    }
}
