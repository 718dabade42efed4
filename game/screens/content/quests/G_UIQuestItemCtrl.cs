namespace Lanternfall;

/// <summary>A quest. Its button pays out, or leads to where the quest goes on.</summary>
public class G_UIQuestItemCtrl : G_UIMissionRowCtrl
{
    protected SceneObject m_vButton_shortcut;
    protected Label m_vLabel_shortcut_button;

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
        UpdateUserData();
    }

    void FollowShortcut()
    {
        if (a_vData is not { } vMission || G_GameMGR.a_vGameSceneCtrl is not { } vScene)
            return;
        if (G_GameMGR.a_instance.a_eGameMode == GT_FieldType.Stage)
            vScene.m_vNormalModeUI.GotoShortCut(vMission.a_eShortcutType, 0);
        else
            vScene.OnShowToastMessgae(G_Text.Get("text_key_cannot_now"), 1.5f);
    }
}
