/*
 * Adds a shortcut to the common mission row, so that one touch handler serves both buttons. While
 * the mission is in progress TouchedReward leads to the place where it is done; otherwise it tries
 * to claim, and a successful claim refreshes the quest notices.
 */
namespace Lanternfall;

/// <summary>A quest. Its button pays out, or leads to where the quest goes on.</summary>
public class G_UIQuestItemCtrl : G_UIMissionRowCtrl
{
    protected SceneObject m_vButton_shortcut;
    protected Label m_vLabel_shortcut_button;

    /// <summary>
    /// Only one of the two buttons shows: the shortcut in progress, the reward button when
    /// complete. At the end the base row hides their common parent.
    /// </summary>
    protected override void ShowButtons(GT_MissionStateType eState)
    {
        base.ShowButtons(eState);
        m_vLabel_shortcut_button.Text = G_Text.Get("text_key_goto_shortcut");
        m_vButton_reward.Object.SetActive(eState != GT_MissionStateType.Process);
        m_vButton_shortcut.SetActive(eState == GT_MissionStateType.Process);
    }

    public void TouchedReward()
    {
        if (a_eState == GT_MissionStateType.Process)
            FollowShortcut();
        else if (ClaimAndShow() && G_GameMGR.a_vGameSceneCtrl is { } vScene)
        {
            vScene.m_vNormalModeUI.UpdateQuestNotice();
            if (vScene.m_vSideMenuSystemUI is { } vMenu)
                vMenu.UpdateQuestNotice();
        }
        // Read anew in each case, since a claim may have changed the progress and the state.
        UpdateUserData();
    }

    void FollowShortcut()
    {
        if (a_vData is not { } vMission)
            return;
        // Shortcuts work only in Stage mode. There the lock check supplies the obstacle's text,
        // and an empty text means that the way is free; in other modes the toast says that it
        // can't be done now.
        string strObstacle = G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Stage ? G_Calculator.IsContentsLock(GetContents(vMission.a_eShortcutType)) : "text_key_cannot_now";
        if (strObstacle.Length == 0)
            Hud?.GotoShortCut(vMission.a_eShortcutType, 0);
        else
            ShowToast(strObstacle);
    }

    /// <summary>What the main menu or a tab may still lock. Summons and dungeons say so themselves.</summary>
    static GT_UIContentsType GetContents(GT_UIShortcutType eShortcut) => eShortcut switch
    {
        GT_UIShortcutType.Growth_Property => GT_UIContentsType.Growth_Property,
        GT_UIShortcutType.Growth_Ability => GT_UIContentsType.Growth_Ability,
        GT_UIShortcutType.Growth_Rune => GT_UIContentsType.Growth_Rune,
        GT_UIShortcutType.Growth_Costume => GT_UIContentsType.Growth_Costume,
        GT_UIShortcutType.Equipment => GT_UIContentsType.Equipment,
        GT_UIShortcutType.Skill => GT_UIContentsType.Skill,
        GT_UIShortcutType.Pet => GT_UIContentsType.SupportUnit,
        GT_UIShortcutType.Wing_Wing or GT_UIShortcutType.Wing_Status => GT_UIContentsType.Wing,
        _ => GT_UIContentsType.None,
    };
}
