/*
 * Translates the current quest's shortcut into a main menu button and has the scene put a hand
 * there, remembering the shortcut so that repeated calls do no work. HUD and sub menu keep hands
 * of their own, which are refreshed or hidden separately. The player's option decides over both,
 * and flipping it saves the options before the hands are moved.
 */
namespace Lanternfall;

// Hands on the buttons that lead to where the quest is done.
public partial class G_Mirt_UIGuideQuestCtrl
{
    /// <summary>Where the hands of the main menu point now.</summary>
    GT_UIShortcutType m_eHelperType;

    static bool a_bShowsWay => Player.a_vUserOptionData.m_bShowQuestGuide;

    /// <summary>
    /// The first case is a range and relies on the enum's order: whatever lies between
    /// Growth_Status and Growth_Costume opens Growth. Spawn_Skill, for example, leads to Summon,
    /// not Skill.
    /// </summary>
    static GT_UIType MainButton(GT_UIShortcutType eShortcut) => eShortcut switch
    {
        >= GT_UIShortcutType.Growth_Status and <= GT_UIShortcutType.Growth_Costume => GT_UIType.Growth,
        GT_UIShortcutType.Equipment => GT_UIType.Equipment,
        GT_UIShortcutType.Skill => GT_UIType.Skill,
        GT_UIShortcutType.Pet => GT_UIType.Pet,
        GT_UIShortcutType.Spawn_Weapon or GT_UIShortcutType.Spawn_Skill or GT_UIShortcutType.Spawn_Pet => GT_UIType.Summon,
        GT_UIShortcutType.Challenge_Normal_Dungeon or GT_UIShortcutType.Challenge_Special_Dungeon => GT_UIType.Challenge,
        GT_UIShortcutType.Wing_Wing or GT_UIShortcutType.Wing_Status => GT_UIType.Wing,
        _ => GT_UIType.None,
    };

    public void UpdateMainUIHelper()
    {
        if (m_vCurrentQuest is null || m_vData is null || !a_bShowsWay || G_GuideQuest.a_bAsksForCall || G_GuideQuest.a_bAsksForRide)
        {
            HideMainUIHelper();
            return;
        }
        var eShortcut = m_vData.a_eShortcutType;
        // Hands that already stand for this shortcut are left alone. A shortcut of None also ends
        // here after a hide, since both are None then.
        if (m_eHelperType == eShortcut || Scene is not { } vScene)
            return;
        HideMainUIHelper();
        var eButton = MainButton(eShortcut);
        if (!PointAt(vScene, eButton))
            return;
        // Remembered only once a hand stands, so a button that was not found is tried again on the
        // next call.
        m_eHelperType = eShortcut;
        if (eButton == GT_UIType.Challenge)
            PointAt(vScene, GT_UIType.Dungeon);
    }

    static bool PointAt(G_UIGameSceneCtrl vScene, GT_UIType eType)
    {
        SceneObject? vButton = null;
        vScene.m_vNormalModeUI.GetMainButtonTransform(eType, ref vButton);
        if (vButton == null)
            return false;
        vScene.GetGuideQuestHelper(out var vHelper, vButton, vScene.m_vMainMenuPanel.GetComponent<Panel>());
        return vHelper != null;
    }

    public void HideMainUIHelper()
    {
        m_eHelperType = GT_UIShortcutType.None;
        Scene?.ClearUsingGuideHelper();
    }

    static void UpdateScreenHelpers()
    {
        Hud?.UpdateGuideHelper();
        Scene?.m_vSubMenuSystemUI.UpdateGuideHelper();
    }

    static void HideScreenHelpers()
    {
        Hud?.HideGuideHelper();
        Scene?.m_vSubMenuSystemUI.HideGuideHelper();
    }

    public void OnTouchedGuideQuestOption()
    {
        var vOptions = Player.a_vUserOptionData;
        vOptions.m_bShowQuestGuide = !vOptions.m_bShowQuestGuide;
        Player.SaveUserOptionData();
        G_GuideQuest.MoveHands();
    }

    public void UpdateGuideHelperByOption()
    {
        if (m_vOption_checkbox != null)
            m_vOption_checkbox.UpdateState(a_bShowsWay);
        ShowReady(m_vCurrentQuest is { State: GT_MissionStateType.Complete });
        UpdateMainUIHelper();
        // Runs with the option switched off too, unlike in UpdateInfo, so the other screens hear
        // of the change.
        if (m_vCurrentQuest is not null)
            UpdateScreenHelpers();
        else
            HideScreenHelpers();
    }
}
