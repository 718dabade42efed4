/*
 * Sells packages on six pages. ResetPopup touches the top tab, which builds the left tabs if need
 * be and touches the page that the shortcut asks for; OnTouchedLefTabButton then shows the
 * recommended view or the plain grid. Both views fill the same m_vProductItems, so UpdateList can
 * refresh whichever is open after a sale. A touched product goes through its detail popup to
 * m_vSale, and a banner turns to another page or leaves through the Hud.
 */
namespace Lanternfall;

/// <summary>Packages: the recommended ones, and a page each for those of the day, the week and so on.</summary>
public class G_Mirt_UIPopupPackageShop : G_PopupBase
{
    public enum GT_Mirt_UIPopupTab { None, Normal }

    /// <summary>Monthly products that are out of use.</summary>
    readonly int[] m_arrayExceptMonthlyProductID = [604001, 604002, 604003, 604004, 604005, 604006, 604007, 604008];
    const int m_iPages = 6;

    GT_Mirt_UIPopupTab m_eTopTab;
    GT_UIShortcutType m_eShortcutType;

    /// <summary>From 1, the recommended ones; 0 while closed.</summary>
    int m_iDetailTab;
    readonly List<G_Mirt_UIShopListItemCtrl> m_vProductItems = [];
    readonly G_ProductSale m_vSale;

    protected G_UITabGroupCtrl m_vTop_tabgroup, m_vLeft_tabgroup;
    protected ScrollView m_vScrollView;
    protected Grid m_vGrid;
    protected SceneObject m_vObject_base_view;
    protected G_Mirt_UIPackageRecommendView m_vRecommendView;
    protected Label m_vLabel_keeper;

    public G_Mirt_UIPopupPackageShop() => m_vSale = new()
    {
        a_ePayments = G_ProductSale.GT_Payment.Store | G_ProductSale.GT_Payment.Balance,
        a_bChecksPeriod = true,
        a_vOnFinish = UpdateList,
    };

    public override void ResetPopup(Action? vOnClose, GT_UIShortcutType eShortcutType = GT_UIShortcutType.None)
    {
        base.ResetPopup(vOnClose, eShortcutType);
        m_eShortcutType = eShortcutType;
        // Only the keeper's line changes when the store doesn't sell; the pages are filled as
        // usual.
        if (!Host.Current.Services.Store.Sells)
            m_vLabel_keeper.Text = G_Text.Get("text_key_package_keeper_closed");
        m_vTop_tabgroup.ResetCtrl(OnTouchedTopTabButton);
        m_vTop_tabgroup.OnButtonTouched((int)GT_Mirt_UIPopupTab.Normal);
    }

    public void OnTouchedTopTabButton(int iTab)
    {
        // m_eTopTab isn't cleared on closing, so the left tabs are built at the first opening and
        // kept for later ones.
        if (m_eTopTab != (GT_Mirt_UIPopupTab)iTab)
        {
            m_eTopTab = (GT_Mirt_UIPopupTab)iTab;
            SetLeftTabGroup();
        }
        m_vLeft_tabgroup.OnButtonTouched(PageOf(m_eShortcutType));
        // A shortcut counts once. Were it kept, the next touch of the top tab would lead to its
        // page again instead of the first.
        m_eShortcutType = GT_UIShortcutType.None;
    }

    /// <summary>
    /// Pages count from 1, and a shortcut without a page of its own leads to the recommended ones.
    /// </summary>
    static int PageOf(GT_UIShortcutType eShortcut) => eShortcut switch
    {
        GT_UIShortcutType.Package_Shop_Limit => 2,
        GT_UIShortcutType.Package_Shop_Monthly => 5,
        GT_UIShortcutType.Package_Shop_Costume => 6,
        _ => 1,
    };

    void SetLeftTabGroup()
    {
        m_iDetailTab = 0;
        m_vLeft_tabgroup.InitializeCustomAdd(OnTouchedLefTabButton);
        // AddTabButton takes the index from 0, while the title keys and the page numbers in
        // touches count from 1.
        for (int i = 0; i < m_iPages; i++)
            m_vLeft_tabgroup.AddTabButton(i, G_Constant.m_strMirtPackageShopTabItemCtrl, $"text_key_package_normal_{i + 1}");
    }

    public void OnTouchedLefTabButton(int iTab)
    {
        // The open page isn't filled again by another touch.
        if (m_iDetailTab == iTab)
            return;
        m_iDetailTab = iTab;
        m_vObject_base_view.SetActive(iTab > 1);
        m_vRecommendView.Object.SetActive(iTab == 1);
        if (iTab == 1)
            m_vRecommendView.ResetCtrl(m_vProductItems, OnTouchedBuy, OnTouchedBanner);
        else
            ResetList();
    }

    /// <summary>
    /// The product types must follow each other in the enum as the pages do: page 2 gives Limit +
    /// 0, page 5 Limit + 3 and page 6 Limit + 4. A type put in between would move the goods to
    /// other pages.
    /// </summary>
    void ResetList() => G_ProductList.Fill(m_vProductItems, m_vScrollView, m_vGrid,
        G_ProductList.Of(GT_ProductType.Limit + m_iDetailTab - 2).Where(v => v.a_bOnSale && !m_arrayExceptMonthlyProductID.Contains(v.a_iID)),
        G_Constant.m_strMirtPackageListItemCtrl, OnTouchedBuy, v => G_Calculator.GetShopProductCostValue(v.a_iID));

    public void UpdateList()
    {
        // What is bought up leaves the recommended page, so that one is filled anew; the other
        // pages keep their items and have them updated.
        if (m_iDetailTab == 1)
            m_vRecommendView.ResetList(m_vProductItems);
        else
            G_ProductList.Update(m_vProductItems);
    }

    public void OnTouchedBuy(int iProductID) => Hud?.ShowProductDetailPopup(iProductID, iCount => m_vSale.ProcessProductPayment(iProductID, iCount));

    public void OnTouchedBanner(int iBannerID)
    {
        if (Row<G_BannerData>(iBannerID) is not { } vBanner || Hud is not { } vHud)
            return;
        // Shortcuts in this stretch of the enum don't leave the popup. Stepup has no page in
        // PageOf, which would answer 1, so its banner does nothing.
        if (vBanner.a_eShortcutType is >= GT_UIShortcutType.Package_Shop_Limit and <= GT_UIShortcutType.Package_Shop_Stepup)
        {
            if (vBanner.a_eShortcutType != GT_UIShortcutType.Package_Shop_Stepup)
                m_vLeft_tabgroup.OnButtonTouched(PageOf(vBanner.a_eShortcutType));
            return;
        }
        if (vHud.a_vMirtPopupShop is { } vShop && vShop != null && vShop.Object.ActiveSelf)
            vShop.OnBtnClose();
        vHud.GotoShortCut(vBanner.a_eShortcutType, 0);
        OnBtnClose();
    }

    public override void OnBtnClose()
    {
        m_eShortcutType = GT_UIShortcutType.None;
        // With 0 the next opening gets past the test for the open page and fills it anew, even
        // when it is the same page.
        m_iDetailTab = 0;
        base.OnBtnClose();
    }
}
