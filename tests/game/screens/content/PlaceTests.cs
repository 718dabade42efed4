/*
 * Opens the lists of stages and dungeons and checks which entries let the player in, what entering
 * or sweeping costs and where he finds himself afterwards. The tests write progress, tickets or
 * equipment straight into the player's data, open the popup, choose an entry in one of its views
 * and press its button. The outcome shows in that button, the ticket balance or the stage that the
 * field is running. A change of stage takes time, so most checks on it follow a Host.Run.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The lists from which players go to stages and dungeons.</summary>
public class PlaceTests : HudTest
{
    /// <summary>
    /// The first stage must be loaded, since the tests compare against it and the popups move away
    /// from it.
    /// </summary>
    public PlaceTests() => Assert.True(Host.RunUntil(() => Field.m_vFieldNormalCtrl is { a_vCurrentStageData: not null }, 10));

    /// <summary>
    /// Takes the number as players see it, from 1, while GetStageID counts from 0: stage 4 is
    /// passed on as 3.
    /// </summary>
    static int Stage(GT_FieldSubType eType, int iWorld, int iNumber) => G_StageData.GetStageID(eType, iWorld, iNumber - 1);

    static void HoldTickets(GT_CurrencyType eType, int iCount) => Player.a_vUserCurrencyData.SetCurrency(eType, iCount);

    static bool Rests(G_UIBase vView, string strButton) => Part<G_UIButtonDisableCtrl>(vView, strButton).a_bDisable;

    [Fact]
    public void A_reached_stage_is_a_touch_away_but_not_twice_in_twenty_seconds()
    {
        // Nobody leaves a boss.
        Player.a_vUserLocalData.m_bAutoSummonBoss = false;
        Player.a_vUserContentsStageData.m_iNormalStageID = Stage(GT_FieldSubType.Stage_Normal, 1, 3);
        Hud.ShowMainmenuStagePopup();
        var vView = Part<G_UIStageMoveViewCtrl>(Hud, "m_vMoveViewCtrl");
        // One beyond the stage reached. The button rests, and pressing it all the same must change
        // nothing.
        vView.OnTouchedListItem(Stage(GT_FieldSubType.Stage_Normal, 1, 4));
        Assert.True(Rests(vView, "m_vButtonEnter"));
        vView.OnTouchedEnterStage();
        Assert.Equal(1, Mode.a_vCurrentStageData!.a_iStageNumber);

        vView.OnTouchedListItem(Stage(GT_FieldSubType.Stage_Normal, 1, 3));
        vView.OnTouchedEnterStage();
        Host.Run(3);
        Assert.Equal(3, Mode.a_vCurrentStageData!.a_iStageNumber);
        Assert.False(Hud.a_vUIPopupStageMove!.Object.ActiveSelf);

        Hud.ShowMainmenuStagePopup();
        // Three seconds after the last move: refused, and the hero stays in stage 3.
        vView.OnTouchedListItem(Stage(GT_FieldSubType.Stage_Normal, 1, 1));
        vView.OnTouchedEnterStage();
        Host.Run(3);
        Assert.Equal(3, Mode.a_vCurrentStageData!.a_iStageNumber);
        Host.Run(17);
        // Now 23 seconds after the move. The choice is still standing, so pressing again is
        // enough.
        vView.OnTouchedEnterStage();
        Host.Run(3);
        Assert.Equal(1, Mode.a_vCurrentStageData!.a_iStageNumber);
    }

    [Theory]
    [InlineData(1, 1, true, true)] // the next one, dressed for it
    [InlineData(1, 1, false, false)]
    [InlineData(2, 1, true, false)] // conquered already
    [InlineData(0, 1, true, false)] // all are conquered
    public void Only_the_next_stage_is_conquered_and_only_by_who_wears_its_key(int iReached, int iChosen, bool bWorn, bool bOpen)
    {
        int iStage = Stage(GT_FieldSubType.Stage_Conquest, 1, iChosen);
        // Holds the stage to be conquered next, so a 2 means that stage 1 is done. Once all are
        // conquered a constant takes its place, for which the cases write 0.
        Player.a_vUserContentsStageData.a_iConquestStageID = iReached == 0 ? G_Constant.m_iAllClearConquestStageID : Stage(GT_FieldSubType.Stage_Conquest, 1, iReached);
        var vStage = Row<G_StageData>(iStage)!;
        // The stage itself names the slot and the item that open it. A 0 leaves that slot empty.
        Player.a_vUserGrowthData.SetSEID(vStage.a_eEnterConditionEquipItemType, bWorn ? vStage.a_iEnterConditionEquipItemID : 0);
        Hud.ShowMainmenuStagePopup();
        Part<G_UITabGroupCtrl>(Hud.a_vUIPopupStageMove!, "m_vTabGroupCtrl").OnButtonTouched(2);
        var vView = Part<G_UIConquestViewCtrl>(Hud, "m_vConquestViewCtrl");
        vView.OnTouchedListItem(iStage);
        Assert.Equal(bOpen, !Rests(vView, "m_vButtonEnter"));
    }

    [Fact]
    public void Midnight_opens_a_dungeon_that_had_no_tickets_left()
    {
        HoldTickets(GT_CurrencyType.Ticket_Arsenal, 0);
        Hud.ShowDungeonPopup(null, GT_UIShortcutType.None);
        Hud.a_vUIPopupDungeonMove!.OnTouchedDungeonSelect(GT_FieldSubType.Dungeon_KingsArsenal);
        var vView = Part<G_UINormalDungeonViewCtrl>(Hud, "m_vNormalViewCtrl");
        Assert.True(Rests(vView, "m_vButtonEnter"));
        G_DuvoBackendMGR.a_instance.m_bInitDaily = true;
        G_Calculator.ResetCurrency();
        // The view has been open all the time and nothing was chosen again, so the reset itself
        // must wake the button.
        Assert.False(Rests(vView, "m_vButtonEnter"));
    }

    [Fact]
    public void A_sweep_pays_its_tickets_and_gives_what_the_runs_would()
    {
        int iLevel = Stage(GT_FieldSubType.Dungeon_KingsArsenal, 0, 2);
        // The level after the chosen one is the one reached, which makes level 2 a cleared one.
        Player.a_vUserContentsStageData.m_iKingsArsenalStageID = iLevel + 1;
        HoldTickets(GT_CurrencyType.Ticket_Arsenal, 5);
        Hud.ShowDungeonPopup(null, GT_UIShortcutType.None);
        Hud.a_vUIPopupDungeonMove!.OnTouchedDungeonSelect(GT_FieldSubType.Dungeon_KingsArsenal);
        var vView = Part<G_UINormalDungeonViewCtrl>(Hud, "m_vNormalViewCtrl");
        vView.OnTouchedSweep();
        var vPicker = Hud.a_vMirtPopupSettingCount!;
        var vInput = vPicker.Object.GetComponentBelow<TextInput>()!;

        // What isn't cleared can't be swept.
        vPicker.OnTouchedConfirm();
        Assert.Equal(5, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ticket_Arsenal));

        vView.OnTouchedListItem(iLevel);
        vView.OnTouchedSweep();
        // The number is kept between 1 and the 5 tickets held, and an empty input counts as 1. The
        // 3 comes last because it is what the sweep then uses: 5 - 3 leaves 2.
        foreach (var (strTyped, strKept) in new[] { ("999", "5"), ("0", "1"), ("", "1"), ("3", "3") })
        {
            vInput.Value = strTyped;
            vPicker.ReceiveChangeCount();
            Assert.Equal(strKept, vInput.Value);
        }
        var iBefore = Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Circuit_Equipment);
        vPicker.OnTouchedConfirm();
        SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnConfirm();
        Assert.Equal(2, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ticket_Arsenal));
        Assert.True(Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Circuit_Equipment) > iBefore);
    }

    /// <summary>
    /// With 12 tickets, 10 can be typed but 15 can't, and the 3 after it begins a new number. An
    /// input that was emptied leaves nothing in front either: "7&lt;3" gives 3, not 13.
    /// </summary>
    [Theory]
    [InlineData("5", "5")]
    [InlineData("10", "10")]
    [InlineData("<5", "5")] // < deletes
    [InlineData("7<3", "3")]
    [InlineData("153", "3")] // 15 are too many
    public void The_number_of_runs_can_be_typed(string strKeys, string strCount)
    {
        HoldTickets(GT_CurrencyType.Ticket_Arsenal, 12);
        Hud.ShowSettingCount(GT_CountPopupType.Dungeon_Arsenal_Sweep, _ => { });
        var vInput = Hud.a_vMirtPopupSettingCount!.Object.GetComponentBelow<TextInput>()!;
        // The window needs a moment to open before the pointer can hit its input.
        Host.Run(0.5);
        (Host.Input.Pointer, Host.Input.Pressed) = (new Vector2(vInput.Object.Position.X, vInput.Object.Position.Y) * ScreenSpace.UnitsPerWorld, true);
        Host.Run(0.1);
        // Press and release in different frames make a touch, which gives the input the keys that
        // follow.
        Host.Input.Pressed = false;
        // One frame for each key: Typed holds only what was set last, so two in one frame would
        // lose the first.
        foreach (char cKey in strKeys)
        {
            if (cKey == '<')
                Host.Input.Keys.Add(EditKey.Backspace);
            else
                Host.Input.Typed = cKey.ToString();
            Host.Frame();
        }
        Assert.Equal(strCount, vInput.Value);
    }

    [Fact]
    public void Who_leaves_a_dungeon_finds_its_view_and_behind_it_the_doors()
    {
        HoldTickets(GT_CurrencyType.Ticket_Sages, 1);
        Hud.ShowDungeonPopup(null, GT_UIShortcutType.None);
        var vPopup = Hud.a_vUIPopupDungeonMove!;
        vPopup.OnTouchedDungeonSelect(GT_FieldSubType.Dungeon_SagesForest);
        Part<G_UINormalDungeonViewCtrl>(Hud, "m_vNormalViewCtrl").OnTouchedEnterStage();
        Host.Run(3);
        Assert.Equal(GT_FieldSubType.Dungeon_SagesForest, Field.a_eSubType);
        Assert.False(vPopup.Object.ActiveSelf);

        // Leads back to the normal stage without touching the popup, which has to return by itself
        // with the view of the dungeon.
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, 1, 1);
        Host.Run(3);
        Assert.True(Seen(vPopup, "m_vSprite_dungeon_preview"));
        // The first close only steps back to the list of doors. It takes a second one to shut the
        // popup.
        vPopup.OnBtnClose();
        Assert.True(vPopup.Object.ActiveSelf);
        Assert.True(Part<G_UIDungeonListViewCtrl>(vPopup, "m_vDungeonListViewCtrl").Object.ActiveSelf);
        vPopup.OnBtnClose();
        Assert.False(vPopup.Object.ActiveSelf);
    }

    /// <summary>
    /// The closed time includes 00:10:00 and ends with the next second. A minute before midnight on
    /// Saturday it hasn't begun.
    /// </summary>
    [Theory]
    [InlineData("2026-01-11 00:10:00", false)] // a Sunday
    [InlineData("2026-01-11 00:10:01", true)]
    [InlineData("2026-01-10 23:59:00", true)]
    public void The_dragon_sleeps_while_the_seasons_letters_are_written(string strTime, bool bOpen)
    {
        HoldTickets(GT_CurrencyType.Ticket_TreasureHouse, 1);
        Hud.ShowDungeonPopup(null, GT_UIShortcutType.Challenge_Special_Dungeon);
        Hud.a_vUIPopupDungeonMove!.OnTouchedDungeonSelect(GT_FieldSubType.Dungeon_TreasureHouse);
        // Set last, with no frame before the button is pressed, so the clock can't run past the
        // second that is tested.
        G_DuvoBackendMGR.a_instance.a_vServerTime = DateTime.Parse(strTime, System.Globalization.CultureInfo.InvariantCulture);
        Part<G_UISpecialColosseumViewCtrl>(Hud, "m_vTreasureHouseView").OnTouchedEnterStage();
        Assert.Equal(bOpen, Field.a_eSubType == GT_FieldSubType.Dungeon_TreasureHouse);
    }
}
