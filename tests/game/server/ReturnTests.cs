/*
 * Plays from the title into the game by touching its labels, leaves, and returns, to see what a
 * player finds again: progress, night pay, the day's stamp, rewards and paid goods. Open starts a
 * run; given Host.Store it keeps the device's memory, given a new Store it has forgotten
 * everything. Time is skipped with Host.Leave, HeldLine loses or replaces the server's answers,
 * FullDisk refuses to store, and Shop notes which purchases the game completes.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class ReturnTests : TitleTest
{
    [Fact]
    public void A_guest_whose_device_has_forgotten_everything_finds_it_on_the_server()
    {
        Open();
        Touch("Global");
        SignUp("Moth");
        Touch(Text("loading_touch_to_start"));
        Assert.True(Host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 10));
        Host.Run(120);
        Player.a_vUserAccountData.AddEXP(5000);
        int iHelmet = G_Table.Rows<G_EquipmentData>().First(v => v.a_eType == GT_EquipmentType.Helmet).a_iID;
        Player.a_vUserEquipmentData.UpdateMountData(iHelmet, 7, 0, 3, 0);
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Ruby, 1234, GT_UIContentsType.None, null, true);
        // Asks the game to close and then gives it 11 seconds to finish. The values to compare are
        // read only after it has quit, since monsters may bring more until then.
        Assert.True(Host.Closing!());
        Assert.True(Host.RunUntil(() => Host.Quitting, 11));
        var (iLevel, iRuby, iGold) = (Player.a_vUserAccountData.m_iLevel, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby), Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold));

        // The empty store knows no guest, so he has to use the guest button and confirm, and all
        // his records must come from the server.
        Open(vStore: new Store());
        Touch("Global");
        Touch(Text("sign_in_guest"));
        Touch(Text("confirm"));
        Touch(Text("loading_touch_to_start"));
        Assert.Equal((iLevel, iRuby, 7), (Player.a_vUserAccountData.m_iLevel, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby), Player.a_vUserEquipmentData.m_dicMounts[iHelmet].m_iLevel));
        // The last monsters may have fallen while the savings were on their way.
        Assert.InRange(Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), iGold * 9 / 10, iGold);
        // Keeps the comparison above from passing with a player who never rose beyond the first
        // level.
        Assert.True(iLevel > 1);
    }

    [Fact]
    public void A_night_before_the_title_pays_who_has_played_before()
    {
        Open();
        Touch("Global");
        SignUp("Moth");
        // He has signed up but not yet entered the game, so eight hours at the title bring no
        // reward. That call also takes him in, which is why the second start pays.
        Assert.False(IsPaidAfter(hours: 8));
        Open(vStore: Host.Store);
        See(Text("loading_touch_to_start"));
        Assert.True(IsPaidAfter(hours: 16));

        bool IsPaidAfter(int hours)
        {
            Host.Pause(true);
            Host.Leave(TimeSpan.FromHours(hours));
            Host.Pause(false);
            Touch(Text("loading_touch_to_start"));
            Assert.True(Host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 10));
            Host.Run(1);
            return SceneObject.FindComponent<G_UIPopupOfflineReward>() != null;
        }
    }

    [Fact]
    public void Who_enters_right_after_midnight_is_told_of_the_new_stamp()
    {
        Open();
        Touch("Global");
        SignUp("Moth");
        // Jumps to 70 seconds before midnight UTC. The 65 seconds of running leave 5, and the
        // later leap of 10 ends about 5 seconds into the new day, still at the title.
        Host.Leave(Host.UtcNow.Date.AddDays(1).AddSeconds(-70) - Host.UtcNow);
        Host.Run(65);
        // Marks every book as visited on the old day, so that only the passing of midnight can
        // bring the notice.
        foreach (var vBook in Player.a_vUserAttendanceData.m_dicAttendanceDetails.Values)
            vBook.m_vLastAccessTime = G_DuvoBackendMGR.a_instance.a_vServerTime;
        Host.Leave(TimeSpan.FromSeconds(10));
        Touch(Text("loading_touch_to_start"));
        Assert.True(Host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 10));
        Host.Run(2);
        Assert.Contains(G_GameMGR.a_vGameSceneCtrl!.m_vSubMenuSystemUI.Object.GetComponentsBelow<Widget>(), v => v.Name == "m_vAttendanceNotice");
    }

    [Fact]
    public void A_letter_and_a_coupon_whose_answers_were_lost_are_there_at_the_next_start()
    {
        Open();
        Touch("Global");
        SignUp("Moth");
        Play();
        var iRubies = Rubies();
        // Only the answers on these addresses are lost. The callbacks still run, and the test
        // waits for both before it starts anew.
        HeldLine.Insert().Lost = v => v.Address.Contains("/posts/") || v.Address.Contains("/coupons/");
        var vServer = G_DuvoBackendMGR.a_instance;
        int iUnanswered = 0;
        vServer.StartRoutine(vServer.ReceiveAllMail("", (_, _) => iUnanswered++));
        vServer.StartRoutine(vServer.UseCoupon("LANTERN", (_, _) => iUnanswered++));
        Assert.True(Host.RunUntil(() => iUnanswered == 2, 5));
        // The first start shows that the rewards arrived after all, the second that they aren't
        // given again.
        foreach (int _ in new[] { 1, 2 })
        {
            Open(vStore: Host.Store);
            Play();
            // A product of the welcome letter brings as many as the coupon.
            Assert.Equal(iRubies + 500 + 1000 + 1000, Rubies());
        }

        static BigInteger Rubies() => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby);

        void Play()
        {
            Touch(Text("loading_touch_to_start"));
            Assert.True(Host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 10));
            Host.Run(2);
        }
    }

    sealed class FullDisk : Store
    {
        public bool Full { get; set; } = true;
        public override int Refused => Full ? 3 : 0;
    }

    /// <summary>
    /// Tokens are strung together, so a purchase completed twice would read "paidpaid" and fail the
    /// test.
    /// </summary>
    sealed class Shop : IStoreController
    {
        public string Completed { get; private set; } = "";
        public StoreProduct? Find(string id) => null;
        public void Buy(StoreProduct product) { }
        public void Complete(string token) => Completed += token;
        public void Restore(Action<bool> done) => done(true);
    }

    [Fact]
    public void A_full_disk_is_told_once_and_the_shop_keeps_what_was_paid_until_it_has_room()
    {
        var vDisk = new FullDisk();
        Open(vStore: vDisk);
        See(Text("device_refuses"));
        Touch(Text("ok"));
        Touch("Global");
        SignUp("Moth");
        Touch(Text("loading_touch_to_start"));
        Assert.True(Host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 10));
        // It lies on the same disk.
        HeldLine.Insert().Instead = v => v.Address.Contains("update-one") ? new ServerAnswer(400, "") : null;
        G_DuvoBackendMGR.a_instance.SaveEverything(bAtOnce: true);
        var vShop = new Shop();
        IStoreListener vListener = G_PluginMGR.a_instance;
        vListener.OnInitialized(vShop);
        var vProduct = G_Table.Rows<G_ProductData>().First(v => v.a_eCostCurrencyType == GT_CurrencyType.Cash);
        vListener.ProcessPurchase(new StoreProduct(vProduct.a_strPurchaseID, vProduct.a_strPurchaseID, "$1", 1, "USD"), "paid");
        Host.Run(10);
        Assert.DoesNotContain(Labels, v => v.Text == Text("device_refuses") || v.Text == Text("server_error_server_status_fail"));
        // Nothing is stored yet, so the shop must not be told that the purchase is complete, and
        // the goods must not be counted. Once the disk has room, a second is enough for both to
        // happen once.
        Assert.Equal(("", 0), (vShop.Completed, Player.a_vUserShopData.CountBought(vProduct.a_iID)));
        vDisk.Full = false;
        Host.Run(1);
        Assert.Equal(("paid", 1), (vShop.Completed, Player.a_vUserShopData.CountBought(vProduct.a_iID)));
    }
}
