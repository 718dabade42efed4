/*
 * Scenes that look at rankings as a player among others. AmongOthers joins LivelyServer in Prepare
 * and lends ClosePresents, which the scenes here run as their first step so that attendance popups
 * don't cover what they open. They differ in the way to their window: straight from the Hud,
 * through the dungeon popup, or by opening a template by its name below the Hud.
 */
namespace Lanternfall.Gallery;

/// <summary>The running game of a player who is signed in among others.</summary>
abstract class AmongOthers : RunningGame
{
    protected override void Prepare() => LivelyServer.Join();

    /// <summary>What opens by itself on a new day.</summary>
    protected static void ClosePresents()
    {
        // Several popups may be waiting, so the search repeats until it finds none alive. Removing
        // the object right after closing keeps the next round from meeting the same popup again.
        while (SceneObject.FindComponent<G_Mirt_UIPopupAttendance>() is { Alive: true } vPopup)
        {
            vPopup.OnBtnClose();
            vPopup.Object.Remove();
        }
    }
}

/// <summary>The best players of a lively server.</summary>
sealed class Rankings : AmongOthers
{
    protected override void Play()
    {
        Step("leave the presents", ClosePresents);
        Step("open the ranking", () => Hud.ShowRankingPopup());
        Pause(0.6f);
    }
}

sealed class TreasureRanking : AmongOthers
{
    protected override void Play()
    {
        Step("leave the presents", ClosePresents);
        Step("open the special dungeons", () => Hud.ShowDungeonPopup(null, GT_UIShortcutType.Challenge_Special_Dungeon));
        // Relies on the step before, which opens the popup that is forced non-null here.
        Step("go to the dragon", () => Hud.a_vUIPopupDungeonMove!.OnTouchedDungeonSelect(GT_FieldSubType.Dungeon_TreasureHouse));
        Pause(0.6f);
    }
}

sealed class SeasonRewards : AmongOthers
{
    protected override void Play()
    {
        Step("leave the presents", ClosePresents);
        Step("what does a season give?", () => Open<G_Mirt_UIPopupSeasonRewardInfo>("ui_popup_season_reward_info", Hud.Object).ResetPopup(GT_RankRewardContentsType.TreasureHouse, null));
        Pause(0.3f);
    }
}
