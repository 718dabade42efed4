/*
 * Drives the wing popup beside a running fight and checks what its buttons do to the hero, the
 * purse and the cells of the list. The constructor brings each test to the same start: no wings
 * worn, the first two pairs owned at level 1 and the popup open. The tests then set levels and
 * balances with Give and Earn, open a pair's details through Touch, press what these offer and
 * read the outcome from the player's data, the hero's figure or Cell. Wake-up costs and materials
 * come from the wing table through Row.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class WingTests : HudTest
{
    /// <summary>
    /// The IDs run from 3000001 to 3000012. Give, Touch and Cell take an index from 0, so index 3
    /// means 3000004.
    /// </summary>
    static readonly int[] m_arrayIDs = [.. Enumerable.Range(3000001, 12)];

    readonly G_Mirt_UIPopupWing m_vPopup;

    public WingTests()
    {
        // The tests read the hero's attack and speed, so his unit must stand in the field before
        // anything else happens.
        Assert.True(Host.RunUntil(() => Field.m_vCharUnit is not null && Scene != null, 10));
        Items.m_dicWings.Clear();
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, 0);
        Give(0, 1, 0);
        Give(1, 1, 0);
        // Opened only after the wings are set, so that the popup starts from this data and not
        // from what the game began with.
        Hud.ShowWingPopup(null, GT_UIShortcutType.None);
        m_vPopup = Hud.a_vMirtPopupWing!;
    }

    static G_UserEquipmentData Items => Player.a_vUserEquipmentData;
    /// <summary>
    /// Takes a position in the table, not an ID. The tests use Row(0) for the pair of Give(0), so
    /// the table must begin with the first ID above.
    /// </summary>
    static G_WingData Row(int iIndex) => G_GlobalDataMGR.a_instance.GetDataByIndex<G_WingData>(GT_DataTable.Wing, iIndex)!;
    static BigInteger Feathers => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Feather);

    static void Give(int iIndex, int iLevel, int iOverlevel) => Items.UpdateWingData(m_arrayIDs[iIndex], iLevel, iOverlevel, false, 1);

    /// <summary>
    /// Sets the balance and adds nothing: after Earn with cost + 5, exactly 5 must be left once the
    /// cost is paid.
    /// </summary>
    static void Earn(GT_CurrencyType eType, int iAmount) => Player.a_vUserCurrencyData.SetCurrency(eType, iAmount);

    /// <summary>
    /// The popup has one detail view, which shows the pair touched last. A view kept from an
    /// earlier call therefore turns to the new pair as well.
    /// </summary>
    G_Mirt_UIWingDetailView Touch(int iIndex)
    {
        m_vPopup.OnTouchedListItem(m_arrayIDs[iIndex]);
        return Part<G_Mirt_UIWingDetailView>(m_vPopup, "m_vDetailInfoView");
    }

    /// <summary>
    /// Counts by place in the grid, so it matches Touch only while the grid lists the wings in the
    /// order of their IDs.
    /// </summary>
    G_Mirt_UIWingItem Cell(int iIndex) => Part<Grid>(m_vPopup, "m_vGrid").Items[iIndex].GetComponent<G_Mirt_UIWingItem>()!;

    [Fact]
    public void Wings_carry_the_hero_of_the_running_fight_as_soon_as_he_wears_them()
    {
        var (dAttack, fSpeed) = (Hero.m_vStatus.a_dAttack, Hero.a_fAttackSpeed);
        Touch(0).OnTouchedEquip();
        var (dWorn, fWorn) = (Hero.m_vStatus.a_dAttack, Hero.a_fAttackSpeed);
        Assert.True(dWorn > dAttack && fWorn > fSpeed);
        Assert.Equal("wings", WingsOfHero);

        // The first pair is not taken off before. The icons below show that the second replaces it
        // rather than joining it.
        Touch(1).OnTouchedEquip();
        Assert.True(Hero.m_vStatus.a_dAttack > dWorn);
        Assert.Equal((false, true), (Seen(Cell(0), "m_vEquippedIcon"), Seen(Cell(1), "m_vEquippedIcon")));
        Assert.Equal("wings_fairy_leaf", WingsOfHero);
        // A chosen look is drawn instead, until it is taken back.
        var vDetail = Touch(0);
        vDetail.OnTouchedApplySkin();
        Assert.Equal("wings", WingsOfHero);
        vDetail.OnTouchedApplySkin();
        Assert.Equal("wings_fairy_leaf", WingsOfHero);
    }

    /// <summary>
    /// Reads the wings from the figure that is drawn, not from the player's data. It keeps the end
    /// of the path without its suffix: "x/wings_SkeletonData" gives "wings". First throws if the
    /// hero shows none.
    /// </summary>
    static string WingsOfHero => Hero.Object.GetComponentsBelow<Figure>().First(v => v.Data.Contains("wings")).Data.Split('/')[^1].Replace("_SkeletonData", "");

    [Fact]
    public void The_eye_of_wings_that_are_tried_on_stays_open_while_the_player_looks_at_the_stats()
    {
        var vEye = Part<G_UIToggleButtonCtrl>(Cell(4), "m_vButton_preview");
        vEye.OnTouched();
        var vTabs = Part<G_UITabGroupCtrl>(m_vPopup, "m_vTabGroupCtrl");
        // Away to another tab and back again: the return must not reset the toggle.
        vTabs.OnButtonTouched(2);
        vTabs.OnButtonTouched(1);
        Assert.True(vEye.GetState());
    }

    /// <summary>He stands where the details were.</summary>
    [Fact]
    public void The_hero_comes_back_into_view_with_the_levels_that_his_wings_have_gained()
    {
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, m_arrayIDs[0]);
        Earn(GT_CurrencyType.Feather, 1000);
        var vDetail = Touch(0);
        // One single step of the button, not a hold, so level 1 becomes exactly 2.
        Part<G_UIHoldBtnCtrl>(vDetail, "m_vButton_enhance").OnBtnInvoke(false);
        vDetail.OnTouchedClose();
        Assert.Equal("Lv.2", Text(Part<G_Mirt_UIEquipInfoSlot>(m_vPopup, "m_vEquipSlot"), "m_vLabel_level"));
    }

    [Fact]
    public void Held_levels_stop_at_each_cap_and_for_good_where_the_wings_wake_up()
    {
        // Two levels below the cap of 30, with far more feathers than needed, so that only the cap
        // can end the hold.
        Give(0, 28, 0);
        Earn(GT_CurrencyType.Feather, 100_000_000);
        Earn(GT_CurrencyType.Circuit_OverLevel, 100);
        var vDetail = Touch(0);
        // Fetched once and read again after the second Give, which works only as long as
        // UpdateWingData changes this entry instead of putting a new one in its place.
        var vWing = Items.m_dicWings[m_arrayIDs[0]];
        // Presses without letting go and lets two seconds pass, in which the button repeats by
        // itself.
        void Hold()
        {
            Part<G_UIHoldBtnCtrl>(vDetail, "m_vButton_enhance").OnBtnPress();
            Host.Run(2);
        }
        Hold();
        Assert.Equal(30, vWing.m_iLevel);
        vDetail.OnTouchedOverlevel();
        // Going over the level costs all 100 circuits but no copy of the wings: the count stays 1.
        Assert.Equal((1, 1, 0), (vWing.m_iOverLevel, vWing.m_iCount, (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Circuit_OverLevel)));

        Give(0, 98, 4);
        // Give changes the data behind the open view, which has to be told before the next hold.
        vDetail.UpdateWingDetailInfo();
        Hold();
        Assert.Equal((100, true, false), (vWing.m_iLevel, Seen(vDetail, "m_vButton_wakeup"), Seen(vDetail, "m_vButton_enhance")));
    }

    [Fact]
    public void Wings_wake_up_for_spare_copies_only()
    {
        Give(0, 100, 4);
        var vRow = Row(0);
        // The 5 feathers too many show at the end that exactly the cost was taken.
        Earn(GT_CurrencyType.Feather, vRow.a_iWakeupCost + 5);
        foreach (var vNeed in vRow.a_vWakeupResources)
            Items.UpdateMountData(vNeed.a_iResourceID, 1, 0, vNeed.a_iResourceCount, 0);
        // Goes the player's way, from the details to the question and its button, and so passes
        // the checks of both.
        void Wake()
        {
            Touch(0).OnTouchedWakeup();
            Hud.a_vMirtPopupWingWakeup!.OnTouchedWakeup();
        }
        // The last copy is in use.
        Wake();
        Assert.False(Items.m_dicWings[vRow.a_iID].m_bIsWakeup);

        // One more of each is enough. If 3 are needed, holding 3 fails, while 4 succeeds and
        // leaves 1.
        foreach (var vNeed in vRow.a_vWakeupResources)
            Items.AddMountCount(vNeed.a_iResourceID, 1);
        double dBefore = Hero.m_vStatus.a_dAttack;
        Wake();
        // The test never puts these wings on, yet the hero's attack has to rise.
        Assert.True(Items.m_dicWings[vRow.a_iID].m_bIsWakeup && Hero.m_vStatus.a_dAttack > dBefore);
        Assert.Equal(5, Feathers);
        Assert.All(vRow.a_vWakeupResources, v => Assert.Equal(1, Items.m_dicMounts[v.a_iResourceID].m_iCount));
        Assert.Equal("Awakened Goose Wings", Text(Cell(0), "m_vLabel_name"));
    }

    [Fact]
    public void The_last_feathers_may_fall_while_the_player_waits_to_wake_his_wings()
    {
        Give(0, 100, 4);
        var vRow = Row(0);
        foreach (var vNeed in vRow.a_vWakeupResources)
            Items.UpdateMountData(vNeed.a_iResourceID, 1, 0, vNeed.a_iResourceCount + 1, 0);
        // One feather short, while the materials suffice, so the button can only be waiting for
        // the feather.
        Earn(GT_CurrencyType.Feather, vRow.a_iWakeupCost - 1);
        Touch(0).OnTouchedWakeup();
        var vQuestion = Hud.a_vMirtPopupWingWakeup!;
        Assert.True(Part<G_UIButtonDisableCtrl>(vQuestion, "m_vButton_wakeup").a_bDisable);
        // The question stays open meanwhile and must notice the new balance by itself.
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Feather, 1, GT_UIContentsType.All, null, true);
        Assert.False(Part<G_UIButtonDisableCtrl>(vQuestion, "m_vButton_wakeup").a_bDisable);
    }

    /// <summary>The third pair asks for stats of level 20, ten more than the one before it.</summary>
    [Theory]
    [InlineData(20, 20, true)]
    [InlineData(24, 18, true)]
    [InlineData(20, 18, false)]
    public void Only_strong_wing_stats_lead_into_the_next_trial(int iFirst, int iOthers, bool bEnter)
    {
        // Half of the stats get the first level and the rest the other. The cases fit an average
        // of at least 20: with an even number of stats, 24 and 18 make 21 and may enter although
        // half lie below 20, while 20 and 18 make 19.
        var vStats = G_GlobalDataMGR.a_instance.GetTableData(GT_DataTable.WingStat)!.GetTable().Values.OfType<G_WingStatData>().Where(v => v.a_bUIOnoffType).ToList();
        for (int i = 0; i < vStats.Count; i++)
            Player.a_vUserStatData.SetWingStatValue(vStats[i].a_eType, i < vStats.Count / 2 ? iFirst : iOthers);
        // The stats were written straight into the data, so the popup must look at them again.
        m_vPopup.UpdateChallegeInfo();
        // Never another one than the next.
        m_vPopup.ChallengeTestWing(m_arrayIDs[3]);
        Assert.Equal(GT_FieldSubType.Stage_Normal, G_GameMGR.a_instance.a_eSubType);

        Part<G_UIWingChallengeConditionView>(m_vPopup, "m_vChallengeInfoView").OnTouchedChallenge();
        // The box is confirmed only if one appears, so the same steps serve the cases that are
        // turned away.
        if (SceneObject.FindComponent<G_UIMessageBoxCtrl>() is { } vBox)
            vBox.OnBtnConfirm();
        Host.Run(1);
        Assert.Equal((bEnter ? GT_FieldSubType.Wing_Trial : GT_FieldSubType.Stage_Normal, !bEnter), (G_GameMGR.a_instance.a_eSubType, m_vPopup.Object.ActiveSelf));
    }
}
