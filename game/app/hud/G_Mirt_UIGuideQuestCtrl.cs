/*
 * Shows the current guide quest, its progress and its first reward, and pays it out when touched.
 * ResetCtrl picks the quest through G_GuideQuest and draws everything; UpdateInfo then redraws
 * texts and marks whenever something of the quest's type is counted. A touch on a complete quest
 * gives the reward and opens a popup that gets ResetCtrl as its callback, which brings up the next
 * quest. A null m_vCurrentQuest means that none is left, and all drawing branches on it.
 */
namespace Lanternfall;

/// <summary>Leads a new player through the game, one quest at a time: what it asks, where that is done, and its reward.</summary>
public partial class G_Mirt_UIGuideQuestCtrl : G_UIBase
{
    /// <summary>After it players are asked whether hands shall point the way.</summary>
    const int m_iDisplayQuestID = 10001000;

    /// <summary>After it they are asked for a review in the store.</summary>
    const int m_iReviewQuestID = 10015300;

    /// <summary>Rewards from here on are written with letters.</summary>
    const int m_iLargeCount = 10000;

    List<G_MissionData>? m_vMissionList;
    /// <summary>
    /// Filled by OnGiveReward and handed on to the reward popup.
    /// </summary>
    List<G_UIRewardInfoClass>? m_vRewardList = [];
    G_MissionProgressData? m_vCurrentQuest;

    /// <summary>The quest that is shown; after the last it stays there.</summary>
    public G_MissionData? m_vData;

    /// <summary>Points at the reward.</summary>
    protected SceneObject? m_vStaticGuideQuestObject;

    protected SceneObject? m_vOption_guidequest;
    protected G_UIToggleButtonCtrl? m_vOption_checkbox;
    protected SceneObject? m_vOpenGroup, m_vStaticOpenGroup;
    protected SceneObject? m_vCloseGroup, m_vStaticCloseGroup;

    /// <summary>In the place of both once there is no quest left.</summary>
    protected SceneObject? m_vFinishedGroup;

    /// <summary>
    /// Each list holds the same element several times over, and all its entries get the same text,
    /// picture or visibility.
    /// </summary>
    protected List<Label> m_arrayNameLabel = [];
    protected List<Label> m_arrayContentLabel = [];
    protected List<Sprite> m_arrayRewardItem = [];
    protected List<Label> m_arrayLabel_reward_count = [];
    protected List<SceneObject> m_arrayRewardNotice = [];
    protected List<SceneObject> m_arrayCompleteFocus = [];

    /// <summary>
    /// ResetCtrl doesn't touch it, so a folded panel stays folded when the next quest comes.
    /// </summary>
    bool m_bFolded;

    public G_MissionData? a_vData => m_vData;
    public G_MissionProgressData? a_vCurrentQuest => m_vCurrentQuest;

    static G_UIGameSceneCtrl? Scene => G_GameMGR.a_vGameSceneCtrl;

    public void ResetCtrl()
    {
        G_MissionData.GetMissionListByCategory(GT_MissionCategory.Quest, ref m_vMissionList);
        m_vCurrentQuest = G_GuideQuest.Follow(m_vMissionList, ref m_vData);
        // Has to follow the choice of the quest, which it reads, and precede the early return,
        // because it also brings up the finished group.
        ShowGroups();
        if (m_vCurrentQuest is null || m_vData is null)
        {
            ShowFinished();
            return;
        }
        if (m_vOption_checkbox != null)
        {
            m_vOption_checkbox.ResetCtrl(OnTouchedGuideQuestOption);
            m_vOption_checkbox.UpdateState(a_bShowsWay);
        }
        // Comes before UpdateInfo, which reads the quest's progress and state for texts and marks.
        UpdateClearMissionState();
        ShowReward(m_vData);
        // The quest's own type always passes the type check in UpdateInfo, so this draws
        // unconditionally.
        UpdateInfo(m_vData.a_eType);
        UpdateMainUIHelper();
        if (a_bShowsWay)
            UpdateScreenHelpers();
    }

    void ShowFinished()
    {
        foreach (var vLabel in m_arrayContentLabel)
            vLabel.Text = G_Text.Get("text_key_complete");
        foreach (var vIcon in m_arrayRewardItem)
            vIcon.Object.SetActive(false);
        ShowReady(false);
        HideMainUIHelper();
        HideScreenHelpers();
    }

    /// <summary>
    /// Only the first reward is shown, however many the quest gives. Without any, icon and count
    /// keep what they showed before.
    /// </summary>
    void ShowReward(G_MissionData vQuest)
    {
        if (G_Calculator.FindRewards(vQuest.a_iNormalRewardID) is not [var vFirst, ..])
            return;
        foreach (var vIcon in m_arrayRewardItem)
        {
            vIcon.Picture = G_Calculator.GetRewardSpriteName(vFirst.a_iID);
            vIcon.Object.SetActive(true);
        }
        foreach (var vLabel in m_arrayLabel_reward_count)
            vLabel.Text = $"x {G_Calculator.GetShortAmount(vFirst.a_iCount, m_iLargeCount)}";
    }

    /// <summary>
    /// The marks depend on the quest alone, while the pointer at the reward also needs the option
    /// for hands.
    /// </summary>
    void ShowReady(bool bReady)
    {
        foreach (var vObject in m_arrayCompleteFocus.Concat(m_arrayRewardNotice))
            vObject.SetActive(bReady);
        Show(m_vStaticGuideQuestObject, bReady && a_bShowsWay);
    }

    public void UpdateClearMissionState() => G_GuideQuest.CountDone(m_vData);

    /// <summary>Something was counted: shown if this quest asks for it.</summary>
    public void UpdateInfo(GT_MissionType eType)
    {
        // Callers may report any type: one that the quest doesn't ask for ends here without
        // redrawing.
        if (m_vCurrentQuest is null || m_vData is null || m_vData.a_eType != eType)
            return;
        ShowTexts(m_vData, m_vCurrentQuest);
        ShowReady(m_vCurrentQuest.State == GT_MissionStateType.Complete);
        if (a_bShowsWay)
            UpdateScreenHelpers();
    }

    void ShowTexts(G_MissionData vQuest, G_MissionProgressData vProgress)
    {
        foreach (var vLabel in m_arrayContentLabel)
            vLabel.Text = G_GuideQuest.GetState(vQuest, vProgress);
        foreach (var vLabel in m_arrayNameLabel)
            vLabel.Text = G_GuideQuest.GetTitle(vQuest);
    }

    /// <summary>
    /// Texts are set once and not looked up again by themselves, so a new language needs them
    /// written anew, also when all quests are done.
    /// </summary>
    public void OnLanguageChange()
    {
        if (m_vData is not null && m_vCurrentQuest is not null)
            ShowTexts(m_vData, m_vCurrentQuest);
        else
            ShowFinished();
    }

    /// <summary>Takes the reward, or goes where the quest is done.</summary>
    public void OnBtnReward()
    {
        // A quest in state End has nothing more to give, so further touches do nothing.
        if (m_vCurrentQuest is null || m_vData is null || m_vCurrentQuest.State == GT_MissionStateType.End)
            return;
        // A complete quest pays in any field. The way to an unfinished one is open only from the
        // normal stage; elsewhere a toast says so.
        if (m_vCurrentQuest.State == GT_MissionStateType.Complete)
            TakeReward(m_vData);
        else if (G_GameMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
            Hud?.GotoShortCut(m_vData.a_eShortcutType, 0);
        else
            ShowToast("text_key_cannot_now");
    }

    /// <summary>
    /// Works on the quest it was given, not on m_vData, which ResetCtrl may already have moved on
    /// to the next one.
    /// </summary>
    void TakeReward(G_MissionData vQuest)
    {
        var vRewards = G_Calculator.FindRewards(vQuest.a_iNormalRewardID);
        var eResult = Player.OnGiveReward(ref vRewards, ref m_vRewardList, 1, bWhole: true);
        if (eResult == GT_GlobalResultCode.SUCCESS)
        {
            // Marked as cleared only after the reward was given, and then saved. On any other
            // result the quest is left as it was, and the player sees the reason.
            Player.a_vUserMissionData.ClearGuideQuest(vQuest.a_iID);
            Player.SaveAndFlagMissions();
            HideMainUIHelper();
            HideScreenHelpers();
            // ResetCtrl goes along as a callback instead of being called here, so the panel
            // changes to the next quest through the popup.
            Scene?.ShowPublicRewardPopup(ResetCtrl, m_vRewardList, "");
        }
        else
        {
            Scene?.OnShowGlobalResultMessage(eResult);
        }
        if (vQuest.a_iID == m_iReviewQuestID)
            AskForReview();
        else if (vQuest.a_iID == m_iDisplayQuestID)
            AskForHands();
    }

    /// <summary>
    /// Agreeing flips the option, so the question depends on its present state: with hands shown it
    /// offers to remove them, otherwise to bring them back. Declining has no callback and changes
    /// nothing.
    /// </summary>
    void AskForHands()
    {
        var vBox = Scene?.CreateMessageBox(false, G_Text.Get("text_key_notice"),
            G_Text.Get(a_bShowsWay ? "text_key_popup_guide_quest_display" : "text_key_popup_guide_quest_display_again"), OnTouchedGuideQuestOption, null);
        if (vBox != null && a_bShowsWay)
            vBox.ResetButtonLabel("", G_Text.Get("text_key_button_hands_away"), G_Text.Get("text_key_button_hands_stay"));
    }

    static void AskForReview()
    {
        if (Hud is not { } vHud)
            return;
        // Outside the normal stage no popup is opened; a flag on the HUD notes that one is due.
        if (G_GameFieldMGR.a_instance.a_eSubType == GT_FieldSubType.Stage_Normal)
            vHud.ShowReviewPopup();
        else
            vHud.a_bShowReviewPopup = true;
    }

    public void OnBtnOpen()
    {
        m_bFolded = false;
        ShowGroups();
    }

    public void OnBtnClose()
    {
        m_bFolded = true;
        ShowGroups();
    }

    /// <summary>
    /// With a quest, either the open or the closed pair is visible, by m_bFolded. Without one both
    /// pairs and the option vanish, and the finished group stands alone, folded or not.
    /// </summary>
    void ShowGroups()
    {
        bool bQuest = m_vCurrentQuest is not null;
        Show(m_vOpenGroup, bQuest && !m_bFolded);
        Show(m_vStaticOpenGroup, bQuest && !m_bFolded);
        Show(m_vCloseGroup, bQuest && m_bFolded);
        Show(m_vStaticCloseGroup, bQuest && m_bFolded);
        Show(m_vOption_guidequest, bQuest);
        Show(m_vFinishedGroup, !bQuest);
    }
}
