/*
 * Two walks through mission screens of the running game. Quests opens the quest menu, passes from
 * the weekly to the daily tab, and only then reports progress and clears a mission while the view
 * is open. EventMissions goes the other way round: it prepares the mission data first and opens
 * the event window afterwards.
 */
namespace Lanternfall.Gallery;

/// <summary>Quests in all their states.</summary>
sealed class Quests : AmongOthers
{
    /// <summary>
    /// Both links are forced to be non-null, so steps read this only after ShowQuestMenu has run.
    /// </summary>
    static G_UIQuestViewCtrl View => Scene.m_vSideMenuSystemUI!.a_vQuestViewCtrl!;

    protected override void Play()
    {
        Step("leave the presents", ClosePresents);
        Step("open the quests", () => Hud.ShowQuestMenu());
        Pause(0.5f);
        Step("those of the week", () => View.OnTouchedTabButton((int)G_UIQuestViewCtrl.GT_UIQuestViewTab.Weekly));
        Pause(0.3f);
        Step("those of the day", () => View.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched((int)G_UIQuestViewCtrl.GT_UIQuestViewTab.Daily));
        Step("a busy day", () =>
        {
            Player.a_vUserMissionData.Report(GT_MissionType.Kill_Monster, 312);
            Player.a_vUserMissionData.Report(GT_MissionType.Spawn, 50);
            Player.a_vUserMissionData.Report(GT_MissionType.Playtime, 30);
            Player.a_vUserMissionData.ClearMission(21_100_200);
            // The data has just changed under a view that is already open, so the row of the
            // cleared mission is refreshed by its id.
            View.UpdateQuestElement(21_100_200);
        });
        Pause(0.5f);
    }
}

/// <summary>The event that rewards stages, with one reward waiting and one claimed.</summary>
sealed class EventMissions : RunningGame
{
    protected override void Play()
    {
        Step("reach the end of two worlds", () =>
        {
            // The first two stage-clear missions in table order are taken, and each report carries
            // that row's own condition value, so the scene follows the table when its numbers
            // change.
            foreach (var vMission in Rows<G_MissionData>().Where(v => v.a_eSubCategory == GT_MissionSubCategory.Sub_Event_StageClear).Take(2))
                Player.a_vUserMissionData.Report(vMission.a_eType, 1, vMission.a_iConditionValue);
            Player.a_vUserMissionData.ClearMission(31_100_100);
        });
        Step("open the event", () => Hud.ShowEventStageClear(303));
        Pause(0.6f);
    }
}
