/*
 * Opens the lists of stages and dungeons over the running game, for a player grown to the same
 * point in each scene. PlaceScene sets progress and tickets in Prepare; the scenes below it only
 * queue steps that open a popup through Hud, touch something in it and, in some, check what it
 * shows.
 */
namespace Lanternfall.Gallery;

/// <summary>The lists of places over the running game of a player on the way.</summary>
abstract class PlaceScene : RunningGame
{
    protected override void Prepare()
    {
        GrownPlayer.Grow(0.4f);
        Player.a_vUserContentsStageData.m_iKingsArsenalStageID = G_StageData.GetStageID(GT_FieldSubType.Dungeon_KingsArsenal, 0, 23);
        Player.a_vUserContentsStageData.m_iTempleDestinyStageID = G_StageData.GetStageID(GT_FieldSubType.Dungeon_TempleDestiny, 0, 4);
        // Walks the enum values from Arsenal to Destiny, both included, so the order of the enum
        // decides which tickets are given.
        for (var eTicket = GT_CurrencyType.Ticket_Arsenal; eTicket <= GT_CurrencyType.Ticket_Destiny; eTicket++)
            Player.a_vUserCurrencyData.SetCurrency(eTicket, 12);
    }

    /// <summary>
    /// The result is taken as not null, so call this only in a step or check after the one that
    /// opens T.
    /// </summary>
    protected static T Shown<T>() where T : Component => Hud.Object.GetComponentBelow<T>()!;
}

sealed class PlaceStages : PlaceScene
{
    protected override void Play()
    {
        Step("open the stages", () => Hud.ShowMainmenuStagePopup());
        Pause(0.4f);
        Check("the last stage is chosen", () => Shown<G_UIStageMoveViewCtrl>().Object.GetComponentsBelow<G_UIStageListItemCtrl>().Count > 1);
    }
}

sealed class PlaceConquest : PlaceScene
{
    protected override void Play()
    {
        Step("open the stages", () => Hud.ShowMainmenuStagePopup());
        Step("by night", () => Hud.a_vUIPopupStageMove!.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched(2));
        Pause(0.4f);
    }
}

sealed class PlaceDungeons : PlaceScene
{
    protected override void Play()
    {
        Step("open the dungeons", () => Hud.ShowDungeonPopup(null, GT_UIShortcutType.None));
        Pause(0.4f);
        Check("three doors and one to come", () => Hud.a_vUIPopupDungeonMove!.Object.GetComponentsBelow<G_UIDungeonKindItemCtrl>().Count == 4);
    }
}

/// <summary><c>--with</c> names the dungeon: 201 to 203, 301 to 303.</summary>
sealed class PlaceDungeon : PlaceScene
{
    protected override void Play()
    {
        // When With is no number, TryParse leaves iDungeon at 0, which chooses the King's Arsenal
        // and, being under 300, no shortcut; 301 goes in by the special shortcut.
        var eDungeon = int.TryParse(With, out int iDungeon) ? (GT_FieldSubType)iDungeon : GT_FieldSubType.Dungeon_KingsArsenal;
        Step("open the dungeons", () => Hud.ShowDungeonPopup(null, iDungeon > 300 ? GT_UIShortcutType.Challenge_Special_Dungeon : GT_UIShortcutType.None));
        Step("go through a door", () => Hud.a_vUIPopupDungeonMove!.OnTouchedDungeonSelect(eDungeon));
        Pause(0.4f);
    }
}

sealed class PlaceSpecialDungeons : PlaceScene
{
    protected override void Play()
    {
        Step("open the special ones", () => Hud.ShowDungeonPopup(null, GT_UIShortcutType.Challenge_Special_Dungeon));
        for (var eDungeon = GT_FieldSubType.Dungeon_TreasureHouse; eDungeon <= GT_FieldSubType.Dungeon_HallOfTrials; eDungeon++)
        {
            // The steps run after the loop and would all share eDungeon, which by then is past the
            // last value, so each needs its own copy.
            var eNow = eDungeon;
            Step($"look at {eNow}", () => Hud.a_vUIPopupDungeonMove!.OnTouchedDungeonSelect(eNow));
            Pause(0.3f);
        }
    }
}

sealed class PlaceSweep : PlaceScene
{
    protected override void Play()
    {
        Step("how often?", () => Hud.ShowSettingCount(GT_CountPopupType.Dungeon_Arsenal_Sweep, _ => { }));
        Step("as often as can be", () => Hud.a_vMirtPopupSettingCount!.OnTouchedMax());
        // The 12 is the number of tickets given in Prepare, so both must change together.
        Check("twelve times", () => Hud.a_vMirtPopupSettingCount!.Object.GetComponentBelow<TextInput>()!.Value == "12");
    }
}
