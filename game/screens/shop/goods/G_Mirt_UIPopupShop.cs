/*
 * Switches one popup between the tabs of the main shop. Each tab change passes through
 * OnTouchedTabButton, which shows the right view, sets the title and fills the list; the ruby tab
 * is filled by its own view, and packages open in a popup of their own. The product rows of all
 * list tabs share m_vProductItems, so one UpdateList after a sale serves whichever is shown. A
 * touched product goes to the detail popup first and comes back to m_vSale with a count.
 */
namespace Lanternfall;

/// <summary>Sells rubies for money, and products for rubies, ads and mileage.</summary>
public class G_Mirt_UIPopupShop : G_PopupBase
{
    /// <summary>
    /// Cast to and from the button index of the tab group, so the order here must agree with the
    /// order of the buttons.
    /// </summary>
    public enum GT_Mirt_UIPopupTab { None, Package, Ruby, Normal, AD, Mileage }

    /// <summary>
    /// The tab on view, and None while closed, so that the first tab of the next opening counts as
    /// a change.
    /// </summary>
    GT_Mirt_UIPopupTab m_eTab;

    /// <summary>The page of the package shop that a banner wants.</summary>
    GT_UIShortcutType m_eBannerShortcut;
    /// <summary>
    /// Lent to the ruby view, which fills it in the same way as ResetList does here.
    /// </summary>
    readonly List<G_Mirt_UIShopListItemCtrl> m_vProductItems = [];
    readonly G_ProductSale m_vSale;

    protected G_UITabGroupCtrl m_vTabGroupCtrl;
    protected ScrollView m_vScrollView;
    protected Grid m_vGrid;
    protected Label m_vLabel_menu_title;
    protected Sprite m_vSprite_menu_icon;
    protected SceneObject m_vObject_base_view;
    protected G_Mirt_UIShopRubyView m_vRubyView;

    public G_Mirt_UIPopupShop() => m_vSale = new()
    {
        a_eMileage = G_ProductSale.GT_MileageTime.Always,
        a_bReportsAds = true,
        a_bLogsCount = true,
        a_strLogTicketKey = "Event Currency 01",
        a_vOnFinish = UpdateList,
    };

    public override void ResetPopup(Action? vOnClose, GT_UIShortcutType eShortcutType = GT_UIShortcutType.None)
    {
        base.ResetPopup(vOnClose, eShortcutType);
        G_GameFieldMGR.a_vCharUnit?.UpdateCameraState(false);
        // The callback goes in first, because the touch simulated on the next line is meant to
        // reach OnTouchedTabButton.
        m_vTabGroupCtrl.ResetCtrl(OnTouchedTabButton);
        // Only the ad shortcut picks its own tab; any other opening starts at the rubies.
        m_vTabGroupCtrl.OnButtonTouched((int)(eShortcutType == GT_UIShortcutType.Shop_AD ? GT_Mirt_UIPopupTab.AD : GT_Mirt_UIPopupTab.Ruby));
    }

    public void OnTouchedTabButton(int iTab)
    {
        // Touching the open tab again refreshes its rows and does not build them anew.
        if (m_eTab == (GT_Mirt_UIPopupTab)iTab)
        {
            UpdateList();
            return;
        }
        m_eTab = (GT_Mirt_UIPopupTab)iTab;
        SetMenuView();
        ChangeMenuTitle();
        // Ruby has no case because SetMenuView has already filled it.
        switch (m_eTab)
        {
            case GT_Mirt_UIPopupTab.Package:
                // The callback given here leads back to the ruby tab, as this popup has nothing of
                // its own to show for packages.
                Hud?.ShowPackageShopPopup(() => m_vTabGroupCtrl.OnButtonTouched((int)GT_Mirt_UIPopupTab.Ruby), m_eBannerShortcut);
                // A banner's wish counts once; a later touch on the tab opens the package shop
                // without it.
                m_eBannerShortcut = GT_UIShortcutType.None;
                break;
            case GT_Mirt_UIPopupTab.Normal:
                ResetList(GT_ProductType.Normal);
                break;
            case GT_Mirt_UIPopupTab.AD:
                ResetList(GT_ProductType.AD);
                break;
            case GT_Mirt_UIPopupTab.Mileage:
                ResetList(GT_ProductType.Mileage);
                break;
        }
    }

    void SetMenuView()
    {
        m_vObject_base_view.SetActive(m_eTab is not (GT_Mirt_UIPopupTab.Ruby or GT_Mirt_UIPopupTab.Package));
        m_vRubyView.Object.SetActive(m_eTab == GT_Mirt_UIPopupTab.Ruby);
        if (m_eTab == GT_Mirt_UIPopupTab.Ruby)
            m_vRubyView.ResetCtrl(m_vProductItems, OnTouchedBuy, OnTouchedBanner);
    }

    void ChangeMenuTitle()
    {
        // Ruby and Package give an empty name, as the base view is hidden for them. For AD the
        // text key becomes text_key_shop_menu_ad and the icon icon_shop_menu_ad.
        string strName = m_eTab switch
        {
            GT_Mirt_UIPopupTab.Normal => "shop_menu_normal",
            GT_Mirt_UIPopupTab.AD => "shop_menu_ad",
            GT_Mirt_UIPopupTab.Mileage => "shop_menu_mileage",
            _ => "",
        };
        m_vLabel_menu_title.Text = strName.Length == 0 ? "" : G_Text.Get("text_key_" + strName);
        m_vSprite_menu_icon.Picture = strName.Length == 0 ? "" : "icon_" + strName;
    }

    void ResetList(GT_ProductType eType) =>
        G_ProductList.Fill(m_vProductItems, m_vScrollView, m_vGrid, G_ProductList.Of(eType), G_Constant.m_strMirtShopListItemCtrl, OnTouchedBuy);

    public void UpdateList() => G_ProductList.Update(m_vProductItems);

    public void OnTouchedBuy(int iProductID) =>
        Hud?.ShowProductDetailPopup(iProductID, iCount => m_vSale.ProcessProductPayment(iProductID, iCount));

    public void OnTouchedBanner(int iBannerID)
    {
        if (Row<G_BannerData>(iBannerID) is not { } vBanner)
            return;
        switch (vBanner.a_eShortcutType)
        {
            // Compares enum values, so whatever is declared between these two counts as a page of
            // the package shop. A new shortcut placed there would be caught too.
            case >= GT_UIShortcutType.Package_Shop_Limit and <= GT_UIShortcutType.Package_Shop_Stepup:
                // Must be set before the tab changes, because the Package case reads and clears
                // it.
                m_eBannerShortcut = vBanner.a_eShortcutType;
                OnTouchedTabButton((int)GT_Mirt_UIPopupTab.Package);
                break;
            case GT_UIShortcutType.Shop_AD:
                OnTouchedTabButton((int)GT_Mirt_UIPopupTab.AD);
                break;
            case GT_UIShortcutType.Shop:
                OnTouchedTabButton((int)GT_Mirt_UIPopupTab.Ruby);
                break;
            default:
                // Closing brings the fight back, which the next screen may cover.
                OnBtnClose();
                Hud?.GotoShortCut(vBanner.a_eShortcutType, 0);
                break;
        }
    }

    public override void OnBtnClose()
    {
        // Without this, reopening at the same tab would only refresh the old rows and not fill the
        // list.
        m_eTab = GT_Mirt_UIPopupTab.None;
        m_eBannerShortcut = GT_UIShortcutType.None;
        base.OnBtnClose();
    }
}
