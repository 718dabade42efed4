namespace Lanternfall;

// The main menu: what is open, what opens above it, and where the guide points.
public partial class G_UIFieldNormalModeCtrl
{
    protected List<G_Mirt_UIContentsLockCtrl?> m_arrayContentsLocks = [];
    protected SceneObject? m_vOpenMenuGroup;
    protected SceneObject? m_vCloseMenuGroup;
    protected SceneObject? m_vMiniMenu_challenge;
    protected SceneObject? m_vMainButton_growth, m_vMainButton_equipment, m_vMainButton_wing, m_vMainButton_skill;
    protected SceneObject? m_vMainButton_pet, m_vMainButton_challenge, m_vMainButton_dungeon, m_vMainButton_summon;

    /// <summary>Null when none is open.</summary>
    SceneObject? m_vCurrentMiniMenu;

    public void OnBtnMenuOpen()
    {
        if (m_vOpenMenuGroup == null)
            return;
        m_vOpenMenuGroup.SetActive(!m_vOpenMenuGroup.ActiveSelf);
        if (!m_vOpenMenuGroup.ActiveSelf)
            return;
        UpdateMenuNotice();
        UpdatePassNotice();
    }

    public void OnBtnCloseMenu()
    {
        Show(m_vOpenMenuGroup, false);
        Show(m_vCloseMenuGroup, true);
        UpdatePassNotice();
    }

    public void OnTouchedChallenge()
    {
        if (m_vMiniMenu_challenge == null || HideMiniMenu() == m_vMiniMenu_challenge)
            return;
        m_vMiniMenu_challenge.SetActive(true);
        m_vCurrentMiniMenu = m_vMiniMenu_challenge;
    }

    /// <returns>The one that was open.</returns>
    SceneObject? HideMiniMenu()
    {
        var vOpen = m_vCurrentMiniMenu;
        Show(vOpen, false);
        m_vCurrentMiniMenu = null;
        return vOpen;
    }

    public void OnBtnAttendance() => G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.OnBtnAttendance();
    public void OnBtnFirstAttendance() => G_GameMGR.a_vGameSceneCtrl?.m_vSubMenuSystemUI.OnBtnFirstAttendance();

    /// <summary>What is open by now. Open screens have locks of their own.</summary>
    public void UpdateContentsLock()
    {
        foreach (var vLock in m_arrayContentsLocks)
            if (vLock != null)
                vLock.ResetCtrl();
        ForShown(m_vMirtPopupGrowth, v => v.UpdateContentsLock());
        ForShown(m_vMirtPopupSummon, v => v.UpdateContentsLock());
        ForShown(m_vUIPopupDungeonMove, v => v.UpdateContentsLock());
    }

    /// <summary>Null where the menu has no such button; other types leave the object as it is.</summary>
    public void GetMainButtonTransform(GT_UIType eType, ref SceneObject? vButton) => vButton = eType switch
    {
        GT_UIType.Growth => m_vMainButton_growth,
        GT_UIType.Equipment => m_vMainButton_equipment,
        GT_UIType.Wing => m_vMainButton_wing,
        GT_UIType.Skill => m_vMainButton_skill,
        GT_UIType.Pet => m_vMainButton_pet,
        GT_UIType.Dungeon => m_vMainButton_dungeon,
        GT_UIType.Challenge => m_vMainButton_challenge,
        GT_UIType.Summon => m_vMainButton_summon,
        _ => vButton,
    };
}
