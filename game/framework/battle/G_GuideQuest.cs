namespace Lanternfall;

/// <summary>What screens that the guide quest leads to say and show of it.</summary>
public static class G_GuideQuest
{
    static G_UIGameSceneCtrl? a_vScene => G_GameMGR.a_vGameSceneCtrl;

    /// <summary>The quest to lead to; null after the last, and when the player wants no guide.</summary>
    public static G_MissionData? a_vQuest =>
        G_UserDataMGR.a_instance.a_vUserOptionData.m_bShowQuestGuide && a_vScene?.m_vAccountSystemUI is { } vAccount && vAccount != null
            && vAccount.m_vGuideQuestInfoCtrl is { } vGuide && vGuide != null ? vGuide.m_vData : null;

    /// <summary>What is to be done, and how far it is.</summary>
    /// <param name="bLeadsHere">Whether the quest asks for something on this screen.</param>
    public static void ShowLine(SceneObject? vLine, Label? vLabel, bool bLeadsHere)
    {
        if (vLine == null || vLabel == null)
            return;
        G_MissionProgressData? vProgress = null;
        var vQuest = bLeadsHere ? a_vQuest : null;
        if (vQuest is not null)
            G_UserDataMGR.a_instance.a_vUserMissionData.GetCurrentProcessGuideQuest(ref vProgress);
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
