namespace Lanternfall;

/// <summary>The one quest at a time that leads a new player, as the widget that follows it and the screens it leads to show it.</summary>
public static class G_GuideQuest
{
    static G_UIGameSceneCtrl? a_vScene => G_GameMGR.a_vGameSceneCtrl;

    static G_Mirt_UIGuideQuestCtrl? a_vPanel =>
        a_vScene is { m_vAccountSystemUI: { Alive: true, m_vGuideQuestInfoCtrl: { Alive: true } vPanel } } ? vPanel : null;

    static G_Mirt_UIGuideQuestCtrl? a_vGuide => Player.a_vUserOptionData.m_bShowQuestGuide ? a_vPanel : null;

    /// <summary>The quest to lead to; null after the last, and when the player wants no guide.</summary>
    public static G_MissionData? a_vQuest => a_vGuide is { a_vCurrentQuest: not null } vGuide ? vGuide.a_vData : null;

    /// <summary>Whether the quest still has something to be done.</summary>
    public static bool a_bUnfinished => a_vGuide?.a_vCurrentQuest is { State: GT_MissionStateType.Process };

    /// <summary>
    /// Whether it asks for a boss that the player calls himself: the way leads over the call and not through the menu.
    /// Who was sent back a stage grows first.
    /// </summary>
    public static bool a_bAsksForCall => a_vQuest?.a_eType == GT_MissionType.Clear_FieldStage_First && !Player.a_vUserLocalData.m_bAutoSummonBoss
        && G_GameFieldMGR.a_instance.m_vFieldNormalCtrl is { Alive: true, a_vCurrentStageData: { } vStage } && vStage.a_iID == Player.a_vUserContentsStageData.a_iNormalStageID;

    /// <summary>Whether it asks for a ride on the pet that leads: the mount waits on the field, not in the menu.</summary>
    public static bool a_bAsksForRide => a_vQuest?.a_eType == GT_MissionType.Ride_SupportUnit && Player.a_vUserGrowthData.GetCurrentPresetLeaderPet() > 0;

    /// <summary>To where the way leads now, or away when the player wants no guide.</summary>
    public static void MoveHands() => a_vPanel?.UpdateGuideHelperByOption();

    /// <summary>Shows or hides a hand. It goes as soon as the quest is done: who follows it then takes off what he has just put on.</summary>
    public static void Point(SceneObject? vHand, bool bAsked)
    {
        if (vHand != null)
            vHand.SetActive(bAsked && a_bUnfinished);
    }

    /// <summary>The first quest that isn't claimed; one that hasn't begun begins here. Null after the last.</summary>
    /// <param name="vQuest">The quest to show; after the last it stays there.</param>
    public static G_MissionProgressData? Follow(List<G_MissionData>? vQuests, ref G_MissionData? vQuest)
    {
        var vMissions = Player.a_vUserMissionData;
        foreach (var vRow in vQuests ?? [])
        {
            vQuest = vRow;
            vMissions.GetGuideQuestProgressData(vRow.a_iID, out var vProgress);
            if (vProgress is null)
            {
                if (vMissions.IsGuideQuestPassed(vRow.a_iID))
                    continue;
                vMissions.GetGuideQuestProgressData(vRow.a_iReqMissionID, out var vBefore);
                if (vBefore is null or { State: GT_MissionStateType.End })
                    vMissions.BeginGuideQuest(vRow);
                vMissions.GetCurrentProcessGuideQuest(ref vProgress);
                return vProgress;
            }
            if (vProgress.State != GT_MissionStateType.End)
                return vProgress;
        }
        return null;
    }

    /// <summary>
    /// Counts what the player has long done: a stage that he has passed, and all that counts from the start. An update may have
    /// put the quest in the place of another one, whose number it then finds.
    /// </summary>
    public static void CountDone(G_MissionData? vQuest)
    {
        var vMissions = Player.a_vUserMissionData;
        G_MissionProgressData? vProgress = null;
        if (vQuest is not null)
            vMissions.GetGuideQuestProgressData(vQuest.a_iID, out vProgress);
        // Done stays done, also where the new quest asks for more.
        if (vProgress is { State: GT_MissionStateType.Complete })
            vProgress.m_iValue = vQuest!.a_iTargetValue;
        if (vProgress is not { State: GT_MissionStateType.Process })
            return;
        var (eType, iStage) = (vQuest!.a_eType, vQuest.a_iConditionValue);
        int iStart = G_Calculator.GetQuestInitialValue(eType);
        if (Row<G_StageData>(iStage) is { } vStage && vStage.a_iID < GetReachedID(eType))
            vMissions.UpdateGuideQuest(eType, 1, iStage, true);
        else if (iStart > 0 || vProgress.m_iValue == 0)
            vMissions.UpdateGuideQuest(eType, iStart, 0, false);
        else if (vProgress.m_iValue >= vQuest.a_iTargetValue)
            vMissions.UpdateGuideQuest(eType, 0, iStage, true);
    }

    static int? GetReachedID(GT_MissionType eType) => eType switch
    {
        GT_MissionType.Clear_FieldStage or GT_MissionType.Clear_FieldStage_First => Player.a_vUserContentsStageData.a_iNormalStageID,
        GT_MissionType.Clear_Dungeon_Wing_First => Player.a_vUserContentsStageData.a_iWingTestStageID,
        _ => G_Calculator.GetProgress(G_UserMissionData.GetDungeon(eType)),
    };

    public static string GetTitle(G_MissionData vQuest) => $"{G_Text.Get(vQuest.a_strNameKey)} {vQuest.a_iOrder:D3}";

    /// <summary>What is to be done, and how far it is.</summary>
    public static string GetState(G_MissionData vQuest, G_MissionProgressData vProgress) =>
        $"{G_Calculator.GetMissionConditionText(vQuest)} ({Math.Min(vProgress.a_iValue, vQuest.a_iTargetValue):n0} / {vQuest.a_iTargetValue:n0})";

    /// <summary>The state of the quest on a screen that it leads to.</summary>
    /// <param name="bLeadsHere">Whether the quest asks for something on this screen.</param>
    public static void ShowLine(SceneObject? vLine, Label? vLabel, bool bLeadsHere)
    {
        if (vLine == null || vLabel == null)
            return;
        G_MissionProgressData? vProgress = null;
        var vQuest = bLeadsHere ? a_vQuest : null;
        if (vQuest is not null)
            Player.a_vUserMissionData.GetCurrentProcessGuideQuest(ref vProgress);
        vLine.SetActive(vProgress is not null);
        if (vProgress is not null)
            vLabel.Text = string.Format("{0} ({1:n0}/{2:n0})", G_Calculator.GetMissionConditionText(vQuest), vProgress.m_iValue, vQuest!.a_iTargetValue);
    }

    /// <summary>
    /// Hangs a hand on the title of a tab, unless one hangs there. False when there is none to hang. Quests that lead
    /// elsewhere take it back, so screens ask for it at each opening.
    /// </summary>
    /// <param name="iTab">Counts from 0.</param>
    public static bool PointAtTab(G_UITabGroupCtrl vTabs, int iTab, Panel vPanel)
    {
        G_UITabButtonCtrl? vTab = null;
        Label? vTitle = null;
        vTabs.GetButton(iTab, ref vTab);
        if (vTab != null)
            vTab.GetTitleLabel(ref vTitle);
        if (vTitle == null || a_vScene is not { } vScene)
            return false;
        if (vTitle.Object.GetComponentBelow<G_Mirt_UIGuideHelperCtrl>(inactiveToo: true) != null)
            return true;
        vScene.GetGuideQuestHelper(out var vHelper, vTitle.Object, vPanel);
        return vHelper != null;
    }
}
