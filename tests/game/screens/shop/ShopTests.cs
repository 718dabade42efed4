/*
 * Buys through the game's real screens and checks the purse, the goods and what the screens show
 * afterwards. Most tests set the balances, open a popup from the HUD, touch a product and then
 * confirm in the shared detail popup, where the count is chosen. Purchases for money need the test
 * services first and InitIAP after them, then some seconds of game until the goods arrive. Popups
 * are reached through the HUD's properties, which are null until the popup has been shown.
 */
using System.Numerics;
using System.Text.Json;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game.Screens;

/// <summary>Through the screens, from the shelf to the bag.</summary>
public class ShopTests : PlayedGame
{
    /// <summary>
    /// The numbers below rest on this product's row: a piece costs 500 rubies and brings 100 kits,
    /// and five may be bought.
    /// </summary>
    const int iKit = 402001;

    static G_UIFieldNormalModeCtrl Hud => Scene.m_vNormalModeUI;
    static G_Mirt_UIPopupProductDetail Detail => Hud.a_vMirtPopupProductDetail!;

    static (BigInteger Ruby, BigInteger Kits) Bag => (Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby), Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Kit_Potential));

    /// <summary>
    /// Single throws when the product is missing or hangs there twice. The shop has to be open on
    /// the tab that holds it.
    /// </summary>
    static G_Mirt_UIShopListItemCtrl Shelf(int iID) =>
        Hud.a_vMirtPopupShop!.Object.GetComponentsBelow<G_Mirt_UIShopListItemCtrl>().Single(v => v.a_iProductID == iID);

    static bool CanBuy(G_Mirt_UIShopListItemCtrl vItem) => !vItem.Object.GetComponentBelow<G_UIButtonDisableCtrl>()!.a_bDisable;

    /// <summary>
    /// Balances are set before the shop is shown. The kits start at 0, so Bag counts just those
    /// bought in the test.
    /// </summary>
    void Open(int iRuby)
    {
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, iRuby);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Kit_Potential, 0);
        Hud.ShowShopPopup(null, GT_UIShortcutType.None);
        Hud.a_vMirtPopupShop!.OnTouchedTabButton((int)G_Mirt_UIPopupShop.GT_Mirt_UIPopupTab.Normal);
    }

    [Fact]
    public void Goods_are_sold_up_to_their_limit()
    {
        Open(5000);
        Shelf(iKit).OnTouchedBuy();
        // Chooses all five, the whole limit.
        Detail.OnTouchedMax();
        Detail.OnTouchedBuy();
        Host.Run(0.2);
        // Five pieces cost 2500 of the 5000 rubies and bring 500 kits.
        Assert.Equal((2500, 500), Bag);
        Assert.False(CanBuy(Shelf(iKit)));
        Assert.False(Detail.Object.ActiveSelf);
    }

    [Fact]
    public void Who_can_pay_one_but_not_all_keeps_the_choice()
    {
        // Enough for one piece at 500, not for the five at 2500 that the greatest count asks for.
        Open(700);
        Shelf(iKit).OnTouchedBuy();
        Detail.OnTouchedMax();
        Detail.OnTouchedBuy();
        // A refused sale takes nothing and leaves the details open, so the player can lower the
        // count and try again.
        Assert.Equal(((700, 0), true), (Bag, Detail.Object.ActiveSelf));
        Detail.OnTouchedMin();
        Detail.OnTouchedBuy();
        Assert.Equal((200, 100), Bag);
        Assert.True(CanBuy(Shelf(iKit)));
    }

    [Fact]
    public void Open_details_sell_no_more_than_is_left_when_goods_come_late()
    {
        Open(5000);
        Shelf(iKit).OnTouchedBuy();
        Detail.OnTouchedMax();
        // One piece arrives from outside while the details still have five chosen, so only four
        // are left to sell.
        G_ProductSale.HandOverLate(G_GlobalDataMGR.a_instance.GetData<G_ProductData>(GT_DataTable.Product, iKit)!);
        Detail.OnTouchedBuy();
        // Four pieces are paid, 5000 less 2000. The 500 kits are 400 from this sale and 100 from
        // the late piece.
        Assert.Equal((3000, 500), Bag);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Money_buys_a_night_without_ads_where_a_store_is(bool bStore)
    {
        const int iNoAds = G_Constant.m_iAdRemovePackageProductID;
        // Without the test services there is no store to answer, and the purchase has to end in a
        // message box with nothing given.
        if (bStore)
            Host.Services.UseTestAdsAndPurchases();
        G_PluginMGR.a_instance.InitIAP();
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 0);
        Host.Run(1);
        Hud.ShowPackageShopPopup(null, GT_UIShortcutType.Package_Shop_Limit);
        Hud.a_vMirtPopupPackageShop!.OnTouchedBuy(iNoAds);
        Detail.OnTouchedBuy();
        Host.Run(3);
        // One tuple covers both cases: with a store the ads are gone and 1000 rubies and 149
        // mileage have come, without one all stays at nothing and the message box stands.
        Assert.Equal((bStore, bStore ? 1000 : 0, bStore ? 149 : 0, !bStore),
            (Player.a_vUserLocalData.m_bRemoveAdState, (int)Bag.Ruby, (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Mileage),
                SceneObject.FindComponent<G_UIMessageBoxCtrl>() != null));
        // He sees both that he has paid for.
        Assert.Equal(bStore ? 2 : null, SceneObject.FindComponent<G_UIPublicRewardPopup>()?.Object.GetComponentsBelow<G_UIRewardItemCtrl>().Count());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_leaves_before_the_goods_come_has_them_at_the_next_start(bool bChance)
    {
        Host.Services.UseTestAdsAndPurchases();
        G_PluginMGR.a_instance.InitIAP();
        Host.Run(1);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 0);
        // The next start reads the balance from the store. Saving the 0 makes sure that the rubies
        // counted later are the goods and nothing else.
        Player.SaveUserCurrencyData();
        G_Calculator.CheckShowChancePackage();
        new G_ProductSale().ProcessProductPayment(bChance ? G_ProductData.GetChancePackageID(0) : G_Constant.m_iAdRemovePackageProductID, 1);
        Host.Run(1);
        // The store's own record of the purchase, taken after payment and before the goods have
        // come. Putting it back makes the purchase look open again.
        string strPaid = Host.Store.GetText("TestPurchases");
        for (int i = 0; i < 2; i++)
        {
            // The second time the game ended with the goods, but before the shop heard that they had come.
            Host.Store.Set("TestPurchases", strPaid);
            // Has to be written out before Start, which begins the game anew from what is stored.
            Host.Store.Flush();
            Start();
            Host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 30);
            // The shop is set up only after the game has loaded the player, so the goods land in
            // loaded data.
            G_PluginMGR.a_instance.InitIAP();
            // Whoever looks away and back makes the shop repeat itself.
            Host.Frame();
            Host.Focus(true);
            Host.Run(3);
            // Both rounds expect the same numbers. In the second the goods are in the save
            // already, so a purchase reported again must not add another 1000 or 2000 rubies.
            Assert.Equal((bChance ? 2000 : 1000, !bChance, bChance ? 1 : 0), ((int)Bag.Ruby, Player.a_vUserLocalData.m_bRemoveAdState, Player.a_vUserOptionData.m_iChancePackageOrder));
        }
    }

    [Fact]
    public void An_ad_lights_its_boost()
    {
        Host.Services.UseTestAdsAndPurchases();
        G_PluginMGR.a_instance.InitPlugins();
        Host.Run(0.3);
        Scene.OnShowADBuffPopup();
        var vBoost = SceneObject.FindComponent<G_Mirt_UIAdBuffItemCtrl>()!;
        // Taken before the ad and read again after it: the boost is lit in this same object.
        Player.a_vUserADData.GetAdBuffData(vBoost.GetBuffID(), out var vProgress);
        vBoost.TouchedActive();
        // The ad takes its time, so the test waits up to 5 seconds for the boost instead of
        // looking at once.
        Assert.True(Host.RunUntil(() => vProgress.m_fRemainTime > 0, 5));
        float fLit = vProgress.m_fRemainTime;
        // A quick finger must not watch a second ad for nothing.
        vBoost.TouchedActive();
        Host.Run(4);
        Assert.True(vBoost.a_bActive);
        // After 4 seconds more than 3 must have run off. A second ad would have filled the time up
        // again.
        Assert.True(vProgress.m_fRemainTime < fLit - 3);
    }

    [Fact]
    public void The_first_purchase_brings_a_gift_once()
    {
        Hud.ShowShopPopup(null, GT_UIShortcutType.None);
        Host.Run(1);
        var vGift = Hud.a_vMirtPopupShop!.Object.GetComponentBelow<G_Mirt_UIFirstPurchaseBanner>()!;
        var iRuby = Bag.Ruby;
        vGift.OnTouchedBanner();
        // Before any purchase the banner gives nothing when touched.
        Assert.Equal(iRuby, Bag.Ruby);
        Player.a_vUserShopData.AddUserPurchaseData(G_Constant.m_iAdRemovePackageProductID, 1);
        // The purchase was entered in the data behind the screen's back, so the open banner gets a
        // moment to notice it.
        Host.Run(1.1);
        vGift.OnTouchedBanner();
        vGift.OnTouchedBanner();
        // Two touches bring 1000 rubies once.
        Assert.Equal(iRuby + 1000, Bag.Ruby);
    }

    [Theory]
    [InlineData(605001)]
    [InlineData(301001)]
    [InlineData(103001)]
    public void What_hangs_in_the_wardrobe_is_sold_no_more(int iProduct)
    {
        var vProduct = G_GlobalDataMGR.a_instance.GetData<G_ProductData>(GT_DataTable.Product, iProduct)!;
        Assert.False(G_Calculator.IsSoldOut(vProduct));
        // No purchase is recorded here. Owning the costume that the product's first reward names
        // is enough to make it sold out.
        Player.a_vUserEquipmentData.UpdateCostumeData(G_Calculator.FindRewards(vProduct.a_iRewardID)![0].a_iValue, 1, 0, 1, 0);
        Assert.True(G_Calculator.IsSoldOut(vProduct));
    }

    [Fact]
    public void An_offer_is_bought_once_and_makes_room_for_the_next()
    {
        Host.Services.UseTestAdsAndPurchases();
        G_PluginMGR.a_instance.InitIAP();
        Host.Run(1);
        var vOption = Player.a_vUserOptionData;
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 0);
        // True means that an offer has begun. The purchase below needs one that is running.
        Assert.True(G_Calculator.CheckShowChancePackage());
        Hud.CheckChancePackage(true);
        Assert.Equal(0, vOption.m_iChancePackageOrder);
        Hud.a_vMirtPopupChancePackage!.OnTouchedBuy();
        Host.Run(3);
        // The purchase moves the order on to 1 and clears the count and the end time, so nothing
        // of the old offer is left for the next one.
        Assert.Equal((2000, 1, 0, default, false),
            (Bag.Ruby, vOption.m_iChancePackageOrder, vOption.m_iChancePackageCount, vOption.m_vChancePackageEndTime, Hud.a_vMirtPopupChancePackage!.Object.ActiveSelf));
        // The next offer does not begin in the same moment.
        Assert.False(G_Calculator.CheckShowChancePackage());
    }

    [Fact]
    public void An_offer_runs_out_while_the_hero_is_in_a_dungeon()
    {
        G_Calculator.CheckShowChancePackage();
        Hud.CheckChancePackage(false);
        // With the HUD switched off, the end of the offer passes without it seeing the moment.
        Hud.DisableObject();
        // Moves the server's clock to the very end of the offer instead of waiting for it.
        G_DuvoBackendMGR.a_instance.a_vServerTime = Player.a_vUserOptionData.m_vChancePackageEndTime;
        Host.Run(1.1);
        Hud.EnableObject();
        // The button need not be gone at once when the HUD comes back, but within about a second.
        Host.Run(1.1);
        Assert.False(Hud.a_vButton_chance_package!.Object.ActiveSelf);
    }

    [Fact]
    public void The_festival_trades_for_its_tickets()
    {
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.EventShopTicket1, 350);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 0);
        // The event is found by what its banner leads to, so the test does not depend on the
        // banner's number.
        Hud.ShowEventExchangePopup(G_Table.Rows<G_BannerData>().First(v => v.a_eShortcutType == GT_UIShortcutType.Event_Exchange_Shop).a_iID);
        // 500 rubies for 100 tickets.
        Hud.a_vMirtPopupEventExchange!.OnTouchedBuy(103003);
        Detail.OnTouchedMax();
        Detail.OnTouchedBuy();
        // The greatest count costs more than the 350 tickets, so nothing is traded and the details
        // stay open.
        Assert.Equal((0, true), ((int)Bag.Ruby, Detail.Object.ActiveSelf));
        Detail.OnTouchedMin();
        Detail.OnTouchedBuy();
        // One trade costs 100 of the 350 tickets.
        Assert.Equal((500, 250), (Bag.Ruby, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.EventShopTicket1)));
    }

    [Fact]
    public void A_banner_leads_from_the_shop_to_its_screen()
    {
        Hud.ShowShopPopup(null, GT_UIShortcutType.None);
        int iPass = G_Table.Rows<G_BannerData>().First(v => v.a_eShortcutType == GT_UIShortcutType.Pass).a_iID;
        Hud.a_vMirtPopupShop!.OnTouchedBanner(iPass);
        // Which covers the fight.
        Assert.Equal((false, true, false), (Hud.a_vMirtPopupShop.Object.ActiveSelf, Hud.a_vUIPopupPass!.Object.ActiveSelf, Hero.a_bCameraState));
    }

    [Fact]
    public void What_finds_no_room_says_so_and_can_still_be_bought()
    {
        int iRune = G_Table.Rows<G_ExtragearData>().First().a_iID;
        // Reward 999999 is one piece of the rune above, and each costs a single ruby, so 10,000
        // rubies never stand in the way of filling the bag.
        Load(GT_DataTable.Product, $$"""[{"ID":9,"REWARD_ID":999999,"COST_CURRENCY_TYPE":102,"COST_AMOUNT":1,"START_TIME":"0","END_TIME":"0"}]""");
        Load(GT_DataTable.Reward, $$"""[{"ID":999999,"REWARD_ID":999999,"TYPE":1,"DETAIL_TYPE":200,"VALUE":{{iRune}},"COUNT":1}]""");
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, 10_000);
        var vSale = new G_ProductSale();
        // Buys exactly as many runes as there is room for, so the single one after it is the first
        // that finds none.
        vSale.ProcessProductPayment(9, Player.a_vUserEquipmentData.FreeRunes);
        vSale.ProcessProductPayment(9, 1);
        Host.Run(0.2);
        Assert.Contains(SceneObject.FindComponent<G_UIToastMessgeCtrl>()!.Object.GetComponentsBelow<Label>(),
            v => v.Text == G_Text.Get("text_key_error_cant_reward_full_extragear_inven"));
        // The dictionary has one entry for each product bought, not for each piece, so product 9
        // alone makes 1.
        Assert.Equal((0, 1), (Player.a_vUserEquipmentData.FreeRunes, Player.a_vUserShopData.m_dicPurchaseData.Count));

        static void Load(GT_DataTable eTable, string strRows)
        {
            // The rows are read from the document's own memory, which is released at the end of
            // this method, so Load has to finish before that.
            using var vDocument = JsonDocument.Parse(strRows);
            G_GlobalDataMGR.a_instance.GetTableData(eTable)!.Load(vDocument.RootElement, eTable);
        }
    }
}
