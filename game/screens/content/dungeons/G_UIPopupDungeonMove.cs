/*
 * Switches between the list of doors and the view of a single dungeon, on one tab for normal and
 * one for special dungeons. ResetPopup chooses the tab and touches it through the tab group;
 * OnTouchedTabButton then shows the list, and OnTouchedDungeonSelect replaces it with the view
 * that fits m_eTab. OnBtnClose reads m_bIsEnterStage and the list's visibility to choose between
 * leaving and touching the tab again. Currency and lock changes are passed down to the views.
 */
namespace Lanternfall;

/// <summary>
/// The doors of all dungeons, normal and special. Behind a touched one lies its view, and its close button leads back to
/// the doors.
/// </summary>
public class G_UIPopupDungeonMove : G_PopupBase
{
    /// <summary>
    /// The values double as the numbers that the tab group is touched with, Normal being 1 and
    /// Special 2.
    /// </summary>
    enum GT_UIDungeonTab { None, Normal, Special }

    /// <summary>The player has gone in: closing leads out at once.</summary>
    bool m_bIsEnterStage;
    GT_UIDungeonTab m_eTab;

    /// <summary>The quest for which a hand was hung on a tab already.</summary>
    GT_UIShortcutType m_eGuideShortcut;
    protected Panel m_vMainPanel;
    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected Label m_vLabel_popup_title;
    protected G_UIDungeonListViewCtrl m_vDungeonListViewCtrl;
    protected G_UINormalDungeonViewCtrl m_vNormalViewCtrl;
    protected G_UISpecialDungeonView m_vSpecialViewCtrl;

    /// <summary>
    /// Holds by enum order: what lies from Dungeon_TreasureHouse to Dungeon_HallOfTrials counts as
    /// special, so a new special dungeon belongs between them.
    /// </summary>
    static bool IsSpecial(GT_FieldSubType eType) => eType is >= GT_FieldSubType.Dungeon_TreasureHouse and <= GT_FieldSubType.Dungeon_HallOfTrials;

    public override void ResetPopup(Action? vOnClose, GT_UIShortcutType eShortcutType = GT_UIShortcutType.None)
    {
        base.ResetPopup(vOnClose, eShortcutType);
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        m_bIsEnterStage = false;
        bool bSpecial = eShortcutType == GT_UIShortcutType.Challenge_Special_Dungeon || IsSpecial(G_GameMGR.a_instance.a_ePrevSubType);
        // The handler is handed over before the touch below, which has to reach
        // OnTouchedTabButton.
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        m_vTabGroupCtrl.OnButtonTouched((int)(bSpecial ? GT_UIDungeonTab.Special : GT_UIDungeonTab.Normal));
        // Forgets the quest that was pointed at before, so that the call below may hang the hand
        // again on this opening.
        HideMenuButtonHelper();
        UpdateMenuButtonHelper();
    }

    public void OnTouchedTabButton(int iTab)
    {
        m_eTab = (GT_UIDungeonTab)iTab;
        ShowCurrencies(false);
        m_vLabel_popup_title.Text = G_Text.Get("text_key_dungeon");
        m_vNormalViewCtrl.DisableObject();
        m_vSpecialViewCtrl.CloseMenu();
        m_vDungeonListViewCtrl.EnableObject();
        m_vDungeonListViewCtrl.ResetCtrl(m_eTab == GT_UIDungeonTab.Special ? GT_FieldType.Dungeon_Special : GT_FieldType.Dungeon_Normal, OnTouchedDungeonSelect);
        // Who comes back out of a dungeon finds its view.
        if (G_GameMGR.a_instance is { a_ePrevSubType: not GT_FieldSubType.None, a_ePrevGameMode: GT_FieldType.Dungeon_Normal or GT_FieldType.Dungeon_Special } vGame
            && IsSpecial(vGame.a_ePrevSubType) == (m_eTab == GT_UIDungeonTab.Special))
            OnTouchedDungeonSelect(vGame.a_ePrevSubType);
    }

    public void OnTouchedDungeonSelect(GT_FieldSubType eSubType)
    {
        m_vDungeonListViewCtrl.DisableObject();
        if (m_eTab == GT_UIDungeonTab.Special)
        {
            m_vSpecialViewCtrl.EnableObject();
            m_vSpecialViewCtrl.ResetCtrl(eSubType, OnTouchedEnterStage);
            return;
        }
        m_vNormalViewCtrl.EnableObject();
        m_vNormalViewCtrl.ResetCtrl(eSubType, OnTouchedEnterStage);
    }

    void ShowCurrencies(bool bState)
    {
        Show(m_vCurrencyGroupCtrl, bState);
    }

    /// <summary>The tickets of the dungeon that is shown.</summary>
    public void SetCurrencyGroup(GT_FieldSubType eSubType)
    {
        ShowCurrencies(true);
        // A dungeon whose contents type is None falls back to Base_Dungeon_1.
        ResetCurrencyGroup(G_DungeonEntry.GetContents(eSubType) is not GT_UIContentsType.None and var eContents ? eContents : GT_UIContentsType.Base_Dungeon_1);
    }

    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        m_vNormalViewCtrl.UpdateEnterButton();
        m_vSpecialViewCtrl.UpdateEnterButton();
    }

    public void SetPopupTitle(GT_FieldSubType eSubType)
    {
        G_DungeonData? vData = null;
        G_DungeonData.GetDungeonDataBySubtype(eSubType, ref vData);
        if (vData is not null)
            m_vLabel_popup_title.Text = G_Text.Get(vData.a_strNameKey);
    }

    void OnTouchedEnterStage()
    {
        // Set before the routine starts, because the list is hidden behind a view at this point
        // and OnBtnClose would otherwise touch the tab instead of leaving.
        m_bIsEnterStage = true;
        G_GameMGR.a_instance.StartRoutine(ClosePopupEnterStage());
    }

    public override void OnBtnClose()
    {
        if (m_bIsEnterStage || m_vDungeonListViewCtrl.Object.ActiveSelf)
        {
            m_eTab = GT_UIDungeonTab.None;
            m_bIsEnterStage = false;
            base.OnBtnClose();
            return;
        }
        m_vTabGroupCtrl.OnButtonTouched((int)m_eTab);
    }

    public void UpdateContentsLock()
    {
        // A hidden view can be skipped, as its ResetCtrl brings the lock up to date when it is
        // shown.
        if (m_vDungeonListViewCtrl.Object.ActiveInHierarchy)
            m_vDungeonListViewCtrl.UpdateContentsLock();
        if (m_vNormalViewCtrl.Object.ActiveInHierarchy)
            m_vNormalViewCtrl.UpdateContentsLock();
        if (m_vSpecialViewCtrl.Object.ActiveInHierarchy)
            m_vSpecialViewCtrl.UpdateContentsLock();
    }

    // The guide's hands

    public void UpdateMenuButtonHelper()
    {
        if (G_GuideQuest.a_vQuest is not { } vQuest)
        {
            HideGuideHelper();
            return;
        }
        // Counted from 0 here, unlike GT_UIDungeonTab, whose tabs begin at 1; -1 is a quest that
        // points at neither.
        int iTab = vQuest.a_eShortcutType switch
        {
            GT_UIShortcutType.Challenge_Normal_Dungeon => 0,
            GT_UIShortcutType.Challenge_Special_Dungeon => 1,
            _ => -1,
        };
        // The shortcut is remembered when PointAtTab reports success, so a failed attempt is
        // repeated at the next call and a successful one isn't.
        if (iTab >= 0 && vQuest.a_eShortcutType != m_eGuideShortcut && G_GuideQuest.PointAtTab(m_vTabGroupCtrl, iTab, m_vMainPanel))
            m_eGuideShortcut = vQuest.a_eShortcutType;
        m_vDungeonListViewCtrl.UpdateUserData();
    }

    public void HideGuideHelper()
    {
        HideMenuButtonHelper();
        m_vDungeonListViewCtrl.UpdateUserData();
    }

    public void HideMenuButtonHelper() => m_eGuideShortcut = GT_UIShortcutType.None;
}
