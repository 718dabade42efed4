namespace Lanternfall;

/// <summary>The guide quest that the player follows: what it asks, how far it is, and its reward to take.</summary>
public class G_UIMissionInfoCtrl : G_UIBase
{
    /// <summary>Above the other panels of the HUD while there is something to take.</summary>
    const int m_iReadyDepth = 2500;

    bool m_bOpenState = true;
    List<G_MissionData>? m_vMissionList;
    List<G_UIRewardInfoClass>? m_vRewardList = [];
    G_MissionData? m_vData;
    G_MissionProgressData? m_vCurrentQuest;

    protected Panel? m_vPanel_mainmenu;
    protected Panel? m_vPanel;
    protected SceneObject m_vOpenGruop;
    protected SceneObject m_vCloseGroup;
    protected Label m_vNameLabel;
    protected Label m_vInfoLabel;
    protected Sprite[] m_arrayRewardItem = [];
    protected Label m_vLabel_reward_count;
    protected SceneObject[] m_arrayRewardNotice = [];
    protected SceneObject m_vCompleteFocus;
    protected SceneObject? m_vCloseRewardVFX;

    public G_MissionData? a_vData => m_vData;

    static G_UserMissionData Missions => G_UserDataMGR.a_instance.a_vUserMissionData;

    public static string GetMissionConditionText(G_MissionData? vData) => G_Calculator.GetMissionConditionText(vData);

    public void ResetCtrl()
    {
        FindQuest();
        if (m_vCurrentQuest is null || m_vCurrentQuest.State == GT_MissionStateType.End)
        {
            ShowAllDone();
            return;
        }
        UpdateClearMissionState();
        ShowGroups();
        ShowReward();
        UpdateInfo(m_vData!.a_eType);
    }

    /// <summary>Walks the quests to the first that isn't rewarded; one that hasn't begun begins here.</summary>
    void FindQuest()
    {
        m_vCurrentQuest = null;
        G_MissionData.GetMissionListByCategory(GT_MissionCategory.Quest, ref m_vMissionList);
        foreach (var vRow in m_vMissionList ?? [])
        {
            m_vData = vRow;
            Missions.GetGuideQuestProgressData(vRow.a_iID, out m_vCurrentQuest);
            if (m_vCurrentQuest is null)
            {
                Missions.GetGuideQuestProgressData(vRow.a_iReqMissionID, out var vBefore);
                if (vBefore is null || vBefore.State == GT_MissionStateType.End)
                    Missions.UpdateGuideQuest(vRow.a_eType, G_Calculator.GetQuestInitialValue(vRow.a_eType), 0, false);
                Missions.GetCurrentProcessGuideQuest(ref m_vCurrentQuest);
                return;
            }
            if (m_vCurrentQuest.State != GT_MissionStateType.End)
                return;
        }
    }

    void ShowAllDone()
    {
        m_vOpenGruop.SetActive(false);
        m_vCloseGroup.SetActive(false);
        m_vInfoLabel.Text = G_Text.Get("text_key_complete");
        foreach (var vIcon in m_arrayRewardItem)
            vIcon.Object.SetActive(false);
        ShowReady(false);
    }

    void ShowReward()
    {
        List<G_RewardData>? vRewards = null;
        G_RewardData.GetRewardListByRewardID(m_vData!.a_iNormalRewardID, ref vRewards);
        if (vRewards is not [var vFirst, ..])
            return;
        foreach (var vIcon in m_arrayRewardItem)
        {
            vIcon.Picture = G_Calculator.GetRewardSpriteName(vFirst.a_iID);
            vIcon.Object.SetActive(true);
        }
        m_vLabel_reward_count.Text = $"x {G_Calculator.GetCommaNumberText(vFirst.a_iCount)}";
    }

    void ShowReady(bool bReady)
    {
        m_vCompleteFocus.SetActive(bReady);
        foreach (var vNotice in m_arrayRewardNotice)
            vNotice.SetActive(bReady);
        Show(m_vCloseRewardVFX, bReady);
    }

    /// <summary>Counts a stage that the player has long passed.</summary>
    public void UpdateClearMissionState()
    {
        if (m_vData is null || GetStageID(m_vData.a_eType) is not { } iReached)
            return;
        var vStage = Row<G_StageData>(GT_DataTable.Stage, m_vData.a_iConditionValue);
        if (vStage is not null && vStage.a_iID < iReached)
            Missions.UpdateGuideQuest(m_vData.a_eType, 1, m_vData.a_iConditionValue, true);
    }

    internal static int? GetStageID(GT_MissionType eType)
    {
        var vProgress = G_UserDataMGR.a_instance.a_vUserContentsStageData;
        return eType switch
        {
            GT_MissionType.Clear_FieldStage or GT_MissionType.Clear_FieldStage_First => vProgress.a_iNormalStageID,
            GT_MissionType.Clear_NormalDungeon_1 or GT_MissionType.Clear_NormalDungeon_1_First => vProgress.a_iKingsArsenalStageID,
            GT_MissionType.Clear_NormalDungeon_2 or GT_MissionType.Clear_NormalDungeon_2_First => vProgress.a_iSagesForestStageID,
            GT_MissionType.Clear_NormalDungeon_3 or GT_MissionType.Clear_NormalDungeon_3_First => vProgress.a_iFallenAngelCemetryStageID,
            GT_MissionType.Clear_SpecialDungeon_2 or GT_MissionType.Clear_SpecialDungeon_2_First => vProgress.a_iTempleDestinyStageID,
            GT_MissionType.Clear_Dungeon_Wing_First => vProgress.a_iWingTestStageID,
            _ => null,
        };
    }

    public void UpdateInfo(GT_MissionType eType)
    {
        if (m_vData is null || m_vCurrentQuest is null || m_vData.a_eType != eType)
            return;
        int iTarget = m_vData.a_iTargetValue;
        m_vInfoLabel.Text = $"{GetMissionConditionText(m_vData)} ({Math.Min(m_vCurrentQuest.a_iValue, iTarget):n0} / {iTarget:n0})";
        m_vNameLabel.Text = $"{G_Text.Get(m_vData.a_strNameKey)} {m_vData.a_iOrder:D3}";
        bool bReady = m_vCurrentQuest.State == GT_MissionStateType.Complete;
        ShowReady(bReady);
        if (bReady && m_vPanel != null)
            m_vPanel.Depth = m_iReadyDepth;
    }

    public void OnBtnReward()
    {
        if (m_vData is null || m_vCurrentQuest is null)
            return;
        if (m_vCurrentQuest.State == GT_MissionStateType.Complete)
            TakeReward(m_vData);
        else if (m_vCurrentQuest.State == GT_MissionStateType.Process)
            GoThere(m_vData);
    }

    void TakeReward(G_MissionData vQuest)
    {
        Missions.ClearGuideQuest(vQuest.a_iID);
        G_UserDataMGR.a_instance.SaveAndFlagMissions();
        List<G_RewardData>? vRewards = null;
        G_RewardData.GetRewardListByRewardID(vQuest.a_iNormalRewardID, ref vRewards);
        m_vRewardList = [];
        var eResult = G_UserDataMGR.a_instance.OnGiveReward(ref vRewards, ref m_vRewardList, 1);
        if (eResult == GT_GlobalResultCode.SUCCESS)
            G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(FollowNext, m_vRewardList, "");
        else
            G_GameMGR.a_vGameSceneCtrl?.OnShowGlobalResultMessage(eResult);
    }

    void FollowNext()
    {
        ResetCtrl();
        if (m_vPanel != null && m_vPanel_mainmenu != null)
            m_vPanel.Depth = m_vPanel_mainmenu.Depth - 1;
    }

    static void GoThere(G_MissionData vQuest)
    {
        if (G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
            G_GameMGR.a_vGameSceneCtrl?.m_vNormalModeUI.GotoShortCut(vQuest.a_eShortcutType, 0);
        else
            ShowToast("text_key_cannot_now");
    }

    public void OnBtnOpen()
    {
        m_bOpenState = true;
        ShowGroups();
    }

    public void OnBtnClose()
    {
        m_bOpenState = false;
        ShowGroups();
    }

    void ShowGroups()
    {
        m_vOpenGruop.SetActive(m_bOpenState);
        m_vCloseGroup.SetActive(!m_bOpenState);
    }
}
