/*
 * Shows the guide quest on the HUD and lets the player act on it. ResetCtrl gets the quest and its
 * progress from G_GuideQuest and keeps them in two fields that the texts, the ready effects and
 * the reward button read; if either is null, the panel shows that all is done. OnBtnReward pays a
 * complete quest or leads to the place of one in progress. After a payment the reward popup
 * receives FollowNext, which runs ResetCtrl again for the next quest.
 */
namespace Lanternfall;

/// <summary>The guide quest that the player follows: what it asks, how far it is, and its reward to take.</summary>
public class G_UIMissionInfoCtrl : G_UIBase
{
    /// <summary>Above the other panels of the HUD while there is something to take.</summary>
    const int m_iReadyDepth = 2500;

    /// <summary>
    /// ResetCtrl doesn't touch this, so a folded panel stays folded when the next quest arrives.
    /// </summary>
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

    public static string GetMissionConditionText(G_MissionData? vData) => G_Calculator.GetMissionConditionText(vData);

    public void ResetCtrl()
    {
        G_MissionData.GetMissionListByCategory(GT_MissionCategory.Quest, ref m_vMissionList);
        // The quest comes back through the reference, its progress as the result; the two belong
        // together and are checked together.
        m_vCurrentQuest = G_GuideQuest.Follow(m_vMissionList, ref m_vData);
        if (m_vCurrentQuest is null || m_vData is null)
        {
            ShowAllDone();
            return;
        }
        UpdateClearMissionState();
        ShowGroups();
        ShowReward(m_vData);
        // The quest's own type gets past the type check in UpdateInfo, so this call refreshes the
        // texts.
        UpdateInfo(m_vData.a_eType);
    }

    /// <summary>
    /// Hides both groups whatever m_bOpenState says; the flag itself is kept for the next
    /// ShowGroups.
    /// </summary>
    void ShowAllDone()
    {
        m_vOpenGruop.SetActive(false);
        m_vCloseGroup.SetActive(false);
        m_vInfoLabel.Text = G_Text.Get("text_key_complete");
        foreach (var vIcon in m_arrayRewardItem)
            vIcon.Object.SetActive(false);
        ShowReady(false);
    }

    void ShowReward(G_MissionData vQuest)
    {
        // Only the first reward is shown, the same on each icon. The pattern fails on null as well
        // as on an empty list.
        if (G_Calculator.FindRewards(vQuest.a_iNormalRewardID) is not [var vFirst, ..])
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

    public void UpdateClearMissionState() => G_GuideQuest.CountDone(m_vData);

    /// <summary>
    /// Progress of another mission type is ignored, so a caller may report a type without knowing
    /// which quest is followed.
    /// </summary>
    public void UpdateInfo(GT_MissionType eType)
    {
        if (m_vData is null || m_vCurrentQuest is null || m_vData.a_eType != eType)
            return;
        m_vInfoLabel.Text = G_GuideQuest.GetState(m_vData, m_vCurrentQuest);
        m_vNameLabel.Text = G_GuideQuest.GetTitle(m_vData);
        bool bReady = m_vCurrentQuest.State == GT_MissionStateType.Complete;
        ShowReady(bReady);
        // Only raises the panel; FollowNext lowers it once the reward has been shown.
        if (bReady && m_vPanel != null)
            m_vPanel.Depth = m_iReadyDepth;
    }

    /// <summary>
    /// A quest in any state other than Complete or Process leaves the touch without effect.
    /// </summary>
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
        Player.a_vUserMissionData.ClearGuideQuest(vQuest.a_iID);
        Player.SaveAndFlagMissions();
        var vRewards = G_Calculator.FindRewards(vQuest.a_iNormalRewardID);
        // A fresh list keeps the rewards of an earlier quest out of this popup.
        m_vRewardList = [];
        var eResult = Player.OnGiveReward(ref vRewards, ref m_vRewardList, 1);
        if (eResult == GT_GlobalResultCode.SUCCESS)
            G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(FollowNext, m_vRewardList, "");
        else
            G_GameMGR.a_vGameSceneCtrl?.OnShowGlobalResultMessage(eResult);
    }

    void FollowNext()
    {
        ResetCtrl();
        // Puts the panel right below the main menu: with the menu at depth 100 it gets 99.
        if (m_vPanel != null && m_vPanel_mainmenu != null)
            m_vPanel.Depth = m_vPanel_mainmenu.Depth - 1;
    }

    static void GoThere(G_MissionData vQuest)
    {
        // Shortcuts work only from a normal stage; in other fields the player gets a toast
        // instead.
        if (G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
            Hud?.GotoShortCut(vQuest.a_eShortcutType, 0);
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
