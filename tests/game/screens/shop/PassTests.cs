/*
 * Checks the pass popup: taking rewards level by level or all at once, buying a pass, receiving
 * one by mail, and showing progress made while the popup was closed. The constructor brings the
 * player just past the third level of the stage pass, opens the popup on that pass and keeps its
 * rows for the tests. Progress is set before the popup opens, and the tab of the category is
 * touched before the tab of the pass inside it.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The pass that climbs with the stages: three levels are reached.</summary>
public class PassTests : HudTest
{
    readonly G_PassData m_vPass;
    readonly List<G_UIPassItemCtrl> m_vLevels;

    public PassTests() : base(GT_ServerIndex.KR)
    {
        // The field needs a current stage before the player's stage can be changed below.
        Assert.True(Host.RunUntil(() => Field.m_vFieldNormalCtrl is { a_vCurrentStageData: not null }, 10));
        m_vPass = Rows<G_PassData>().First(v => v.a_eType == GT_PassType.Stage);
        List<int>? vLevels = null;
        G_PassProductData.GetProductIDList(m_vPass.a_iProductGroupID, GT_PassRewardType.Free, ref vLevels);
        // Index 2 is the third level. One beyond its target reaches it, while the fourth stays out
        // of reach.
        Player.a_vUserContentsStageData.m_iNormalStageID = Row<G_PassProductData>(vLevels![2])!.a_iTargetValue + 1;
        Hud.ShowPassPopup(null);
        Part<G_UITabGroupCtrl>(Hud.a_vUIPopupPass!, "m_vMainTabGroupCtrl").OnButtonTouched((int)m_vPass.a_eCategory);
        List<int>? vPasses = null;
        G_PassData.GetPassDataByCategory(m_vPass.a_eCategory, ref vPasses);
        // The tabs count from 1 and the list from 0, so the first pass of the category is tab 1.
        Part<G_UITabGroupCtrl>(Hud.a_vUIPopupPass!, "m_vDetailTabGroupCtrl").OnButtonTouched(vPasses!.IndexOf(m_vPass.a_iID) + 1);
        m_vLevels = Hud.a_vUIPopupPass!.Object.GetComponentsBelow<G_UIPassItemCtrl>();
    }

    protected override void Start()
    {
        // The test services must be in place before the game starts, and purchases are initialised
        // once it runs.
        Host.Services.UseTestAdsAndPurchases();
        base.Start();
        G_PluginMGR.a_instance.InitIAP();
    }

    (int Free, int Paid) Taken => Player.a_vUserShopData.m_dicPassData[m_vPass.a_iID] is var v ? (v.m_iNormalRewardLevel, v.m_iSpecialRewardLevel) : default;

    [Fact]
    public void Levels_are_taken_one_after_the_other_once_they_are_reached()
    {
        // The second level is reached but the first has not been taken, so nothing may be given.
        m_vLevels[1].TouchedFreeProduct();
        Assert.Equal((0, 0), Taken);
        m_vLevels[0].TouchedFreeProduct();
        // A second touch on the same level gives nothing more, and the paid side stays shut as
        // long as the pass is not bought.
        m_vLevels[0].TouchedFreeProduct();
        m_vLevels[0].TouchedPayProduct();
        Assert.Equal((1, 0), Taken);
        m_vLevels[1].TouchedFreeProduct();
        m_vLevels[2].TouchedFreeProduct();
        // The fourth level is not reached, so the count stays at 3.
        m_vLevels[3].TouchedFreeProduct();
        Assert.Equal((3, 0), Taken);
    }

    [Fact]
    public void A_bought_pass_gives_all_that_is_reached_at_one_touch_and_once()
    {
        Hud.a_vUIPopupPass!.TouchedBuy();
        // The purchase is answered later, so it needs time before its count can be read.
        Host.Run(3);
        Assert.True(Player.a_vUserShopData.m_dicPurchaseData[m_vPass.a_iProductID].m_iBuyCount == 1);
        Hud.a_vUIPopupPass.TouchedReceiveAll();
        Assert.Equal((3, 3), Taken);
        var arrayBefore = Balances;
        // Everything has been taken, so the balances must stay as they are.
        Hud.a_vUIPopupPass.TouchedReceiveAll();
        Assert.Equal(arrayBefore, Balances);
    }

    [Fact]
    public void What_happened_since_the_last_look_is_seen_at_the_next()
    {
        Hud.ShowPassPopup(null);
        var vPass = Rows<G_PassData>().First(v => v.a_eCategory == GT_PassCategory.Season);
        Hud.a_vUIPopupPass!.OnBtnClose();
        // Both changes bypass the popup while it is closed, so it can show them only by reading
        // the data again at the next opening.
        Player.a_vUserMissionData.m_dicMissionProgressData[vPass.a_iMissionID].m_iValue = 25_000;
        Player.a_vUserShopData.AddUserPurchaseData(vPass.a_iProductID, 1);
        Hud.ShowPassPopup(null);
        Assert.Contains("25,000", Text(Hud.a_vUIPopupPass, "m_vPassProgressLabel"));
        Assert.False(Seen(Hud.a_vUIPopupPass, "m_vBuyBtn"));
    }

    [Fact]
    public void A_pass_that_came_by_mail_stays_bought()
    {
        foreach (var vPass in Rows<G_PassData>())
        {
            // Purchase and progress are wiped first, so the mail alone can make the pass a bought
            // one.
            Player.a_vUserShopData.InitializeUserPurchaseData(vPass.a_iProductID);
            Player.a_vUserMissionData.m_dicMissionProgressData.Remove(vPass.a_iMissionID);
            List<G_UIRewardInfoClass>? vRewards = [];
            G_Calculator.ApplyReceiveMail(new JsonObject { ["CHART_TYPE"] = 4, ["TYPE"] = 0, ["VALUE"] = vPass.a_iProductID, ["amount"] = 1 }, ref vRewards);
        }
        Hud.a_vUIPopupPass!.OnBtnClose();
        Hud.ShowPassPopup(null);
        foreach (var eCategory in Enum.GetValues<GT_PassCategory>())
        {
            // Visits tabs 1 to 4 of each category, because looking at a pass without progress must
            // not reset its purchase.
            Hud.a_vUIPopupPass.OnTouchedMainTabButton((int)eCategory);
            for (int iTab = 1; iTab < 5; iTab++)
                Hud.a_vUIPopupPass.OnTouchedDetailTabButton(iTab);
        }
        Assert.All(Rows<G_PassData>(), v => Assert.True(Player.a_vUserShopData.IsBought(v.a_iProductID), $"pass {v.a_iID}"));
    }

    [Fact]
    public void The_pass_of_levels_knows_the_level_before_the_next_one()
    {
        var vPass = Rows<G_PassData>().First(v => v.a_eType == GT_PassType.Growth);
        Player.a_vUserAccountData.m_iLevel = 12;
        // Without stored progress the number can only come from the account level.
        Player.a_vUserMissionData.m_dicMissionProgressData.Remove(vPass.a_iMissionID);
        Hud.a_vUIPopupPass!.OnTouchedDetailTabButton(1);
        Assert.Contains("12", Text(Hud.a_vUIPopupPass, "m_vPassProgressLabel"));
    }

    /// <summary>
    /// Gold is left out. The order is that of the enum, so two readings compare currency by
    /// currency.
    /// </summary>
    static BigInteger[] Balances => [.. Enum.GetValues<GT_CurrencyType>().Where(e => e != GT_CurrencyType.Gold).Select(Player.a_vUserCurrencyData.GetCurrency)];
}
