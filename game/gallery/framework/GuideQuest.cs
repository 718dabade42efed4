/*
 * Puts the guide quest widget through its states by rewriting the player's stored quest record and
 * making the widget read it again. Fill loads the quest list and opens the widget, and its local
 * Follow does each rewrite. The checks read the label as the last call of Follow left it, so their
 * order matters.
 */
namespace Lanternfall.Gallery;

/// <summary>The guide quest while it runs, when its reward waits, folded, and after the last.</summary>
sealed class GuideQuest : PlayerScene
{
    protected override void Fill()
    {
        List<G_MissionData>? vQuests = null;
        G_MissionData.GetMissionListByCategory(GT_MissionCategory.Quest, ref vQuests);
        var vRecord = Player.a_vUserMissionData;
        var vWidget = Open<G_UIMissionInfoCtrl>("guide_quest");

        // Builds one "id_state_value" entry per quest, joined by '^'. Quests before vQuest are
        // written with state 2 and their full target; with the third quest at 3 that gives two
        // such entries, then "id_state_3".
        void Follow(G_MissionData vQuest, int iValue, GT_MissionStateType eState)
        {
            vRecord.Clear();
            vRecord.SetGuideQuestData(string.Join('^', vQuests!.TakeWhile(q => q != vQuest).Select(q => $"{q.a_iID}_2_{q.a_iTargetValue}").Append($"{vQuest.a_iID}_{(int)eState}_{iValue}")));
            vWidget.ResetCtrl();
        }

        var vLong = vQuests!.First(q => q.a_iTargetValue > 5);
        Follow(vLong, 3, GT_MissionStateType.Process);
        Check("it tells how far it is", () => Text(vWidget, "m_vInfoLabel")!.EndsWith($"(3 / {vLong.a_iTargetValue:n0})"));
        Step("fold it", vWidget.OnBtnClose);
        Step("and open it", vWidget.OnBtnOpen);
        Step("after the last", () => Follow(vQuests![^1], 1, GT_MissionStateType.End));
        Check("it is done", () => Text(vWidget, "m_vInfoLabel") == G_Text.Get("text_key_complete"));
        Step("a reward waits", () => Follow(vLong, vLong.a_iTargetValue, GT_MissionStateType.Complete));
    }
}
