/*
 * Checks when the battery saver sleeps and wakes, how it counts its time, and what it shows of the
 * loot. State gathers the four signs that must change together: the scene's flag, the cover, the
 * account panel and the frame rate. The tests either let the idle time run out or switch the mode
 * directly, and read private widgets through Part.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class BatterySaveTests : HudTest
{
    static G_UIBatterySaveSystemCtrl Sleep => Scene.m_vBatterySaveModeSystem;

    (bool Asleep, bool Covered, bool Player, int FrameRate) State =>
        (Scene.a_bBatterySaveModeState, Part<Panel>(Sleep, "m_vSaveUI").Object.ActiveInHierarchy, Scene.m_vAccountSystemUI.Object.ActiveInHierarchy, Host.Device.FrameRate);

    [Fact]
    public void Two_minutes_without_a_touch_put_the_screen_to_sleep_and_its_button_wakes_it()
    {
        Player.a_vUserLocalData.m_bAutoSummonBoss = false;
        Host.Run(100);
        // Typing counts as a touch: without it the two stretches of 100 seconds would pass the
        // limit of 120.
        Host.Input.Typed = "hello";
        Host.Run(100);
        (Host.Input.Pointer, Host.Input.Pressed) = (new(0, 0), true);
        Host.Run(0.1);
        Host.Input.Pressed = false;
        // Measured from the release this makes 119 seconds, still awake; the 1.5 after it make
        // 120.5, asleep.
        Host.Run(119);
        Assert.Equal((false, false, true, 60), State);
        Host.Run(1.5);
        Assert.Equal((true, true, false, 15), State);

        // Kept for the end: a boss is called during the sleep, and waking must not move the hero
        // to another stage.
        int iStage = Mode.a_vCurrentStageData!.a_iID;
        Hud.OnTouchedSummonBoss();
        Assert.True(Host.RunUntil(() => Mode.m_vBossUnit != null, 12), "no boss without its entrance");
        Sleep.OnBtnTouchSmith();
        Host.Run(0.1);
        Assert.Equal((false, false, true, 60), State);
        Assert.Equal(iStage, Mode.a_vCurrentStageData.a_iID);
    }

    [Fact]
    public void A_game_that_was_closed_amid_summons_sleeps_by_itself_again()
    {
        (Player.a_vUserLocalData.m_bAutoSummonState, Player.a_vUserLocalData.m_bAutoSummonBoss) = (true, false);
        // Sets the scene up again with the flags above, as a new start would, so no button has to
        // be pressed before the sleep can come.
        Scene.InitCtrl();
        Host.Run(121);
        Assert.True(Scene.a_bBatterySaveModeState);
    }

    [Fact]
    public void The_hour_that_autumn_gives_back_does_not_shorten_the_sleep()
    {
        Host.Run(3);
        Sleep.ChangeBatterySaveModeState(true);
        // Only the local time goes back, by 3600 seconds. A count by local time would be far below
        // zero after 5.5 seconds, but the label must say 5.
        Host.AheadOfUtc -= TimeSpan.FromHours(1);
        Host.Run(5.5);
        Assert.Equal(G_Calculator.Fill("text_key_time_info", 0, 0, 5), Part<Label>(Sleep, "m_vLabel_battery_save_mode_time").Text);
    }

    [Fact]
    public void A_clock_that_is_set_back_counts_the_sleep_from_there()
    {
        Host.Run(3);
        Sleep.ChangeBatterySaveModeState(true);
        Host.Run(1);
        // The second slept before the change is dropped: 1 + 5.5 would show 6, while a count that
        // starts from the new time shows 5.
        Host.Leave(TimeSpan.FromHours(-8));
        Host.Run(5.5);
        Assert.Equal(G_Calculator.Fill("text_key_time_info", 0, 0, 5), Part<Label>(Sleep, "m_vLabel_battery_save_mode_time").Text);
    }

    [Fact]
    public void Drops_of_a_kind_share_a_cell()
    {
        Host.Run(3);
        Sleep.ChangeBatterySaveModeState(true);
        // The two items differ in their ID but share type and subtype, so they meet in one cell
        // with an amount of 2. Experience gets no cell.
        G_UILootInfoClass Item(int iID) => new() { a_eType = GT_FieldLootType.Item, a_iSubType = (int)GT_ProbTargetType.Mount, a_iID = iID, a_iAmount = 1 };
        foreach (var vLoot in new[] { Item(1010101), Item(1010201), new() { a_eType = GT_FieldLootType.Exp, a_iAmount = 5 } })
            Scene.m_vFieldPublicUI.ShowDropInfo(vLoot, null);
        var vCells = Sleep.Object.GetComponentsBelow<G_UILootItemCtrl>();
        Assert.Equal(2, Assert.Single(vCells, v => v.a_vLootInfo!.a_eType == GT_FieldLootType.Item).a_vLootInfo!.a_iAmount);
        Assert.DoesNotContain(vCells, v => v.a_vLootInfo!.a_eType == GT_FieldLootType.Exp);
    }

    [Fact]
    public void The_black_screen_covers_what_has_dropped_and_goes_with_a_touch()
    {
        Host.Run(3);
        Sleep.ChangeBatterySaveModeState(true);
        // Gives the sleep screen a cell, whose place the touch below needs.
        Sleep.ShowDropInfo(new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = 101, a_iAmount = 5 });
        Sleep.OnBtnBurnInDefense();
        Host.Frame();
        // The finger goes exactly where the loot lies, so the test fails if the cell takes the
        // touch instead of the black screen above it.
        var vPlace = Sleep.Object.GetComponentBelow<G_UILootItemCtrl>()!.Object.Position;
        (Host.Input.Pointer, Host.Input.Pressed) = (new System.Numerics.Vector2(vPlace.X, vPlace.Y) * ScreenSpace.UnitsPerWorld, true);
        Host.Frame();
        Host.Input.Pressed = false;
        Host.Frame();
        Assert.False(Part<Panel>(Sleep, "m_vBurnInDefObj").Object.ActiveSelf);
    }

    [Fact]
    public void A_popup_that_covered_the_field_still_covers_it_after_the_sleep()
    {
        Host.Run(3);
        // Covers the field before the sleep. Waking must bring back that state and not simply show
        // everything, so the third value stays false while the others are those of a waking
        // screen.
        Hero.UpdateCameraState(false);
        Sleep.ChangeBatterySaveModeState(true);
        Sleep.ChangeBatterySaveModeState(false);
        Host.Run(0.1);
        Assert.Equal((false, false, false, 60), State);
    }
}
