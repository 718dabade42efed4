/*
 * Drives the artifact popup of a running game through its own controls and compares the player's
 * balances and levels before and after. The constructor waits for hero and scene, opens the popup
 * and keeps it; xUnit builds a new instance for each test. Copies of an artifact are a currency of
 * their own, named by the row's cost type, so Give and Have serve copies, shards and rubies alike.
 * Tests write the balances straight into the player's data, touch a control and read the data
 * back.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game;

public class ArtifactTests : HudTest
{
    readonly G_Mirt_UIPopupArtifact m_vPopup;

    public ArtifactTests()
    {
        // The popup is opened only once a hero and a scene exist; a start that takes too long
        // fails here and not later on a null.
        Assert.True(Host.RunUntil(() => Field.m_vCharUnit is not null && Scene != null, 10));
        Hud.ShowArtifactPopup(null, GT_UIShortcutType.None);
        m_vPopup = Hud.a_vMirtPopupArtifact!;
    }

    static G_ArtifactData Row(int iIndex) => G_GlobalDataMGR.a_instance.GetDataByIndex<G_ArtifactData>(GT_DataTable.Artifact, iIndex)!;

    static BigInteger Have(GT_CurrencyType eType) => Player.a_vUserCurrencyData.GetCurrency(eType);
    /// <summary>
    /// Replaces the balance and adds nothing to it, so Give(type, 0) empties it.
    /// </summary>
    static void Give(GT_CurrencyType eType, int iAmount) => Player.a_vUserCurrencyData.SetCurrency(eType, iAmount);
    static int Level(G_ArtifactData vRow) => Player.a_vUserStatData.GetArtifactStatValue(vRow.a_iID);

    /// <summary>The row of the list that shows it.</summary>
    G_Mirt_UIArtifactGrowthItem Item(int iIndex)
    {
        // Balances and levels are written behind the popup's back, so the list is refreshed before
        // a row is handed out. Tests pair Item(0) with Row(0), which needs the list to begin with
        // the table's first row.
        m_vPopup.UpdateList();
        return m_vPopup.Object.GetComponentsBelow<G_Mirt_UIArtifactGrowthItem>()[iIndex];
    }

    [Fact]
    public void Each_try_takes_a_copy_and_each_success_strengthens_the_hero_at_once()
    {
        var vRow = Row(0);
        Give(vRow.a_eCostType, 3);
        var vButton = Part<G_UIHoldBtnCtrl>(Item(0), "m_vButton_enchant");
        double dBefore = Hero.m_vStatus.a_dAttack;
        // The first try can't fail.
        vButton.OnBtnInvoke(false);
        // One of the 3 copies is used up and the level goes from 0 to 1.
        Assert.Equal((1, 2), (Level(vRow), (int)Have(vRow.a_eCostType)));
        Assert.True(Hero.m_vStatus.a_dAttack > dBefore);

        // One level short of the top, a single success is enough to end the hold.
        Player.a_vUserStatData.SetArtifactStatValue(vRow.a_iID, vRow.a_iMaxLevel - 1);
        Give(vRow.a_eCostType, 500);
        vButton = Part<G_UIHoldBtnCtrl>(Item(0), "m_vButton_enchant");
        vButton.OnBtnPress();
        Assert.True(Host.RunUntil(() => Level(vRow) == vRow.a_iMaxLevel, 60));
        Host.Run(1);
        // The chance is 20.8 % there. The top level ends the hold, with the rest of the copies left to sell.
        Assert.InRange((int)Have(vRow.a_eCostType), 400, 499);
        Assert.True(Seen(Item(0), "m_vButton_sale"));
    }

    [Fact]
    public void Only_what_the_highest_level_leaves_over_is_sold()
    {
        // The first artifact is at its top level and the second is not, so only the first one's 7
        // copies may go.
        var (vDone, vOther) = (Row(0), Row(1));
        Player.a_vUserStatData.SetArtifactStatValue(vDone.a_iID, vDone.a_iMaxLevel);
        Give(vDone.a_eCostType, 7);
        Give(vOther.a_eCostType, 5);
        Give(vDone.a_eSellCurrency, 0);
        m_vPopup.OnTouchedSaleAll();
        // The second sale and the single one after it find nothing left; the sum below would show
        // it if copies were paid for twice.
        m_vPopup.OnTouchedSaleAll();
        Item(0).OnTouchedSale();
        Assert.Equal((0, 5, 7 * vDone.a_iSellPrice), ((int)Have(vDone.a_eCostType), (int)Have(vOther.a_eCostType), (int)Have(vDone.a_eSellCurrency)));
    }

    /// <summary>One trade takes 50 shards for one artifact.</summary>
    [Theory]
    [InlineData(57, false, 7, 1, false)]
    [InlineData(257, true, 7, 5, false)]
    [InlineData(49, false, 49, 0, false)]
    public void Shards_are_traded_once_or_as_often_as_they_last(int iShards, bool bAll, int iLeft, int iArtifacts, bool bAllAfter)
    {
        // 57 shards pay for one trade and leave 7; 257 pay for five (250) and leave 7; 49 are
        // below the price and stay.
        Give(GT_CurrencyType.ArtifactPiece, iShards);
        Part<G_UITabGroupCtrl>(m_vPopup, "m_vTabGroupCtrl").OnButtonTouched(2);
        var vAll = Part<G_UIToggleButtonCtrl>(m_vPopup, "m_vButton_exchange_all");
        if (bAll)
            vAll.OnTouched();
        Part<G_Mirt_UIExchangeArtifactPieceCtrl>(m_vPopup, "m_vExchangeCtrl").OnTouchedExchange();
        // The kind of artifact isn't foreseen, so copies of all rows are added up. This counts on
        // a player who starts with none.
        int iGot = G_GlobalDataMGR.a_instance.GetTableData(GT_DataTable.Artifact)!.GetTable().Values.OfType<G_ArtifactData>().Sum(v => (int)Have(v.a_eCostType));
        // The switch for all is expected to be off after the trade, even where it was turned on
        // before it.
        Assert.Equal((iLeft, iArtifacts, bAllAfter), ((int)Have(GT_CurrencyType.ArtifactPiece), iGot, vAll.GetState()));
    }

    [Fact]
    public void All_shards_are_also_those_that_a_sale_has_just_brought()
    {
        var vDone = Rows<G_ArtifactData>().First(v => v.a_eArtifactType == GT_ArtifactType.Advanced);
        Player.a_vUserStatData.SetArtifactStatValue(vDone.a_iID, vDone.a_iMaxLevel);
        Give(vDone.a_eCostType, 100);
        Give(GT_CurrencyType.ArtifactPiece, 60);
        Part<G_UITabGroupCtrl>(m_vPopup, "m_vTabGroupCtrl").OnButtonTouched(2);
        Part<G_UIToggleButtonCtrl>(m_vPopup, "m_vButton_exchange_all").OnTouched();
        // The sale comes after the switch, so the number of trades must follow the balance at the
        // moment of the exchange. At a price of 1, the sale makes 160 of the 60 shards: three
        // trades leave 10, while the single trade that 60 allowed would leave 110.
        m_vPopup.OnTouchedSaleAll();
        Part<G_Mirt_UIExchangeArtifactPieceCtrl>(m_vPopup, "m_vExchangeCtrl").OnTouchedExchange();
        Assert.InRange((int)Have(GT_CurrencyType.ArtifactPiece), 0, 49);
    }

    [Fact]
    public void A_trunk_gives_what_is_paid_for_and_ten_times_that_on_request()
    {
        // 660 rubies are 11 times 60: the first touch takes 60 for one artifact, the second 600
        // for ten, and the third finds nothing to pay with.
        Give(GT_CurrencyType.Ruby, 660);
        var vView = Part<G_Mirt_UIArtifactNormalSpawnView>(m_vPopup, "m_vNormalView");
        // The rubies were set directly in the data, so the view has to look at the balance again
        // before it is touched.
        vView.UpdateSpawnButtonState();
        vView.OnTouchedSummon_1();
        Part<G_UIToggleButtonCtrl>(m_vPopup, "m_vButton_buy_x10").OnTouched();
        vView.OnTouchedSummon_1();
        vView.OnTouchedSummon_1();
        int iGot = G_GlobalDataMGR.a_instance.GetTableData(GT_DataTable.Artifact)!.GetTable().Values.OfType<G_ArtifactData>().Sum(v => (int)Have(v.a_eCostType));
        Assert.Equal((0, 11), ((int)Have(GT_CurrencyType.Ruby), iGot));
    }
}
