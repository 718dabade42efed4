/*
 * Summons weapons through the summon screen and checks the price, what is owned and the progress
 * of the summon level. A summon costs 300 rubies, brings ten weapons and adds 10 experience. Open
 * prepares the player and shows the screen, OnTouchedSpawn_1 pays, and about a second later the
 * result popup stands under it. From there the tests go on by hand, automatically or for free.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game.Screens;

public class SummonTests : PlayedGame
{
    static G_Mirt_UIPopupSummon Summon => Scene.m_vNormalModeUI.a_vMirtPopupSummon!;
    /// <summary>
    /// Null while no result is shown. Each new summon brings a new popup, so a test that wants the
    /// old one keeps it in a local.
    /// </summary>
    static G_UIPopupSpawnReward? Result => Summon.Object.GetComponentBelow<G_UIPopupSpawnReward>();
    static BigInteger Ruby => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby);
    /// <summary>
    /// Counts pieces and not kinds, so ten equal weapons are ten as well.
    /// </summary>
    static int Weapons => Player.a_vUserEquipmentData.m_dicMounts.Where(v => Row<G_EquipmentData>(v.Key)!.a_eType == GT_EquipmentType.Weapon).Sum(v => v.Value.m_iCount);
    /// <summary>
    /// Looked up at each use, because tests replace the entry and Player.Init loads the player
    /// again.
    /// </summary>
    static G_UserSpawnData Level => Player.a_vUserShopData.m_dicSpawnData[GT_SpawnTabType.Weapon];

    void Open(int iRuby)
    {
        Player.a_vUserAccountData.m_iLevel = 200;
        Player.a_vUserContentsStageData.m_iNormalStageID += 1000;
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Ruby, iRuby);
        Scene.m_vNormalModeUI.ShowSummonPopup(GT_UIShortcutType.None);
        Host.Run(0.3);
    }

    [Fact]
    public void All_that_will_be_shown_is_owned_before_the_lantern_flares()
    {
        Open(1000);
        int iBefore = Weapons;
        Summon.OnTouchedSpawn_1(false);
        // No frame runs between the two touches, so the second has to be refused at once and not
        // when the screen next updates.
        Summon.OnTouchedSpawn_1(false);
        Assert.Equal((700, 10, 10), (Ruby, Weapons - iBefore, Level.m_iExp));

        // The game is killed now.
        Player.Init();
        // The same numbers after loading again show that price, weapons and experience had been
        // saved before anything was shown.
        Assert.Equal((700, 10, 10), (Ruby, Weapons - iBefore, Level.m_iExp));
    }

    [Fact]
    public void Who_is_beyond_the_levels_that_an_update_left_summons_on_at_the_last()
    {
        // Set before Open, so the screen is built for a level that the tables don't reach.
        Player.a_vUserShopData.m_dicSpawnData[GT_SpawnTabType.Weapon] = new G_UserSpawnData(GT_SpawnTabType.Weapon, 99, 0, 99);
        Open(300);
        Summon.OnTouchedSpawn_1(false);
        Host.Run(1.1);
        Assert.Equal((0, 10), (Ruby, Level.m_iExp));
    }

    [Fact]
    public void High_levels_promise_no_grade_that_they_have_left_behind()
    {
        Player.a_vUserShopData.m_dicSpawnData[GT_SpawnTabType.Weapon] = new G_UserSpawnData(GT_SpawnTabType.Weapon, 99, 0, 99);
        Open(0);
        string? strGrades = Summon.Object.GetComponentsBelow<Label>().Single(v => v.Name == "m_vGradeInfoLabel").Text;
        Assert.Contains(G_Calculator.GetGradeToText(GT_Grade.LR_Plus), strGrades);
        Assert.DoesNotContain(G_Calculator.GetGradeToText(GT_Grade.C), strGrades);
    }

    [Fact]
    public void Cards_can_be_skipped_and_dealt_again_until_the_money_ends()
    {
        Open(700);
        Summon.OnTouchedSpawn_1(false);
        Host.Run(1.1);
        var vFirst = Result!;
        Assert.Equal(10, vFirst.Object.GetComponentsBelow<G_UISpawnRewardItemCtrl>().Count);
        vFirst.OnBtnClose();
        // Closing while the cards are still being dealt does not end the popup.
        Assert.True(vFirst.Alive);
        Host.Run(1);
        vFirst.TouchedSpawn();
        Host.Run(0.1);
        // Two summons took 600 of the 700 rubies. The old popup is gone and a new one has taken
        // its place.
        Assert.Equal((100, false), (Ruby, vFirst.Alive));

        Result!.OnSkip();
        Host.Run(1);
        Result!.TouchedSpawn();
        Host.Run(0.1);
        // Twenty summons fill the first level.
        Assert.Equal((100, 2, 0), (Ruby, Level.m_iLevel, Level.m_iExp));
        // The 100 rubies left don't pay for a third summon, so the popup closes and no other
        // follows.
        Assert.Null(Result);
    }

    [Fact]
    public void Summons_go_on_by_themselves_and_end_with_the_money()
    {
        Open(1300);
        Summon.OnTouchedSpawn_1(false);
        Host.Run(1.1);
        Result!.TouchedAuto();
        Host.Run(30);
        // Four summons cost 1200 of 1300 rubies. Of their 40 experience, 20 fill the first level
        // and 20 count for the second, and the automatic summoning has switched itself off.
        Assert.Equal((100, false, 2, 20), (Ruby, Player.a_vUserLocalData.m_bAutoSummonState, Level.m_iLevel, Level.m_iExp));
    }

    [Fact]
    public void The_next_summon_waits_for_a_finger_that_may_want_to_stop_it()
    {
        Open(1300);
        Summon.OnTouchedSpawn_1(false);
        Host.Run(1.1);
        Result!.TouchedAuto();
        Result.OnSkip();
        // A finger stays down for longer than the pause between summons, and nothing may be paid
        // meanwhile.
        Host.Input.Pressed = true;
        Host.Run(2);
        Assert.Equal(1000, Ruby);
        Host.Input.Pressed = false;
        Host.Run(0.1);
        Assert.Equal(700, Ruby);
    }

    [Fact]
    public void Who_wants_to_leave_pays_for_no_further_summon()
    {
        Open(1300);
        Summon.OnTouchedSpawn_1(false);
        Host.Run(1.1);
        Result!.TouchedAuto();
        Result.OnBtnClose();
        Host.Run(5);
        // Only the first 300 are gone: closing also stops the automatic summoning that was just
        // switched on.
        Assert.Equal(1000, Ruby);
    }

    [Fact]
    public void Without_ads_a_free_summon_comes_at_once_and_then_rests()
    {
        Open(0);
        Player.a_vUserLocalData.m_bRemoveAdState = true;
        Summon.OnTouchedSpawn_AD();
        // Ten summons without a ruby in the purse and without letting any time pass.
        Assert.Equal(10, Level.m_iExp);
        Host.Run(0.5);
        Summon.OnBtnClose();
        Host.Run(0.6);
        Summon.OnTouchedSpawn_AD();
        Host.Run(1.5);
        // The second free summon is refused, as experience has not moved.
        Assert.Equal(10, Level.m_iExp);
    }
}
