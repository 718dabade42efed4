/*
 * Shows one banner page at a time, picked by tabs made from the banners of type Popup_Package.
 * ResetPopup adds the tabs at the first opening and touches the first; OnTouchedTabButton finds
 * the banner by the tab's place in m_vBaseIDs, and ShowContent creates its page or takes it from
 * m_vContents. A touched banner leads to its shortcut unless that is still locked. When the popup
 * came by itself, it also offers the button that turns this off for good in the saved options.
 */
namespace Lanternfall;

/// <summary>A page of its own for each special package, behind tabs with pictures. No screen opens it at present.</summary>
public class G_Mirt_UIPopupPackageSpecial : G_PopupBase
{
    /// <summary>From 1; 0 while closed.</summary>
    int m_iTabIndex;
    List<int>? m_vBaseIDs;

    /// <summary>Pages by the names of their templates.</summary>
    readonly Dictionary<string, G_Mirt_UIBanner> m_vContents = [];

    protected G_Mirt_UIImageTabGroupCtrl m_vTabGroupCtrl;
    protected SceneObject m_vContent_anchor;
    protected SceneObject m_vObject_disable_auto_popup;
    protected G_UIToggleButtonCtrl m_vButton_disable_auto_popup;

    static G_UserOptionData Option => Player.a_vUserOptionData;

    /// <param name="bAuto">It came by itself, so the player may refuse to see it again today.</param>
    public void ResetPopup(Action? vOnClose, bool bAuto)
    {
        base.ResetPopup(vOnClose);
        // Tabs outlive a closing, and adding them at each opening would double them.
        if (m_vTabGroupCtrl.GetChildCount() == 0)
        {
            m_vTabGroupCtrl.InitializeCustomAdd(OnTouchedTabButton);
            AddMenus();
        }
        m_vTabGroupCtrl.OnButtonTouched(1);
        m_vObject_disable_auto_popup.SetActive(bAuto);
        if (!bAuto)
            return;
        m_vButton_disable_auto_popup.ResetCtrl(OnTouchedDisableAutoPopup);
        // The toggle shows the refusal, so it is the opposite of the option.
        m_vButton_disable_auto_popup.UpdateState(!Option.m_bEnablePopupSpecialPackage);
    }

    void AddMenus()
    {
        G_BannerData.GetListByType(GT_BannerType.Popup_Package, ref m_vBaseIDs);
        foreach (var (i, iID) in (m_vBaseIDs ?? []).Index())
        {
            // A missing row leaves a gap and doesn't shift the others: with the second of three
            // missing, the indexes 0 and 2 are added, and tab 3 still finds its banner at
            // m_vBaseIDs[2].
            if (Row<G_BannerData>(iID) is not { } vBanner)
                continue;
            m_vTabGroupCtrl.AddTabButton(i, G_Constant.m_strMirtPackageSpecialTabItemCtrl, out var vTab);
            if (vTab != null)
                vTab.InitializeImageText(vBanner.a_strNameKey);
        }
    }

    public void OnTouchedTabButton(int iTab)
    {
        // Tabs count from 1. With no list the comparison with null is false, so it doesn't refuse
        // the tab; the lookup then asks for ID 0.
        if (iTab == m_iTabIndex || iTab < 1 || iTab > m_vBaseIDs?.Count || Row<G_BannerData>(m_vBaseIDs?[iTab - 1] ?? 0) is not { } vBanner)
            return;
        ShowContent(vBanner);
        m_iTabIndex = iTab;
    }

    void ShowContent(G_BannerData vBanner)
    {
        string strName = vBanner.a_strEngineObjectName;
        // The template's name is the key, so banners that name the same template share a page.
        // When none could be created nothing is stored, and the next showing tries again.
        if (!m_vContents.ContainsKey(strName) && CreateUI<G_Mirt_UIBanner>("Prefebs/UI/PopupPackageContent/" + strName, m_vContent_anchor) is { } vNew)
        {
            vNew.ResetCtrl(vBanner.a_iID, OnTouchedBanner);
            m_vContents.Add(strName, vNew);
        }
        foreach (var (strOther, vContent) in m_vContents)
        {
            vContent.Object.SetActive(strOther == strName);
            // Pages are reused, so a first purchase banner on the page is reset at each showing to
            // match the player's present state.
            if (strOther == strName && vContent.Object.GetComponentBelow<G_Mirt_UIFirstPurchaseBanner>() is { } vGift)
                vGift.ResetCtrl();
        }
    }

    public void OnTouchedBanner(int iBannerID)
    {
        if (Row<G_BannerData>(iBannerID) is not { } vBanner)
            return;
        string strLock = CheckContentsLock(vBanner.a_eShortcutType);
        if (strLock.Length > 0)
        {
            ShowToast(strLock);
            return;
        }
        Hud?.GotoShortCut(vBanner.a_eShortcutType, 0);
        OnBtnClose();
    }

    /// <summary>What still keeps the player from where the shortcut leads; empty when nothing does.</summary>
    static string CheckContentsLock(GT_UIShortcutType eShortcut) => G_Calculator.IsContentsLock(
        eShortcut is >= GT_UIShortcutType.Package_Shop_Limit and <= GT_UIShortcutType.Shop ? GT_UIContentsType.Shop : GT_UIContentsType.None);

    public void OnTouchedDisableAutoPopup()
    {
        // Only switches the option off, whatever the toggle shows; it is saved before the popup
        // closes.
        Option.m_bEnablePopupSpecialPackage = false;
        Player.SaveUserOptionData();
        OnBtnClose();
    }

    public override void OnBtnClose()
    {
        // Lets the touch of tab 1 at the next opening through; the pages themselves stay in
        // m_vContents.
        m_iTabIndex = 0;
        base.OnBtnClose();
    }
}
