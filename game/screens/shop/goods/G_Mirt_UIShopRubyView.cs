/*
 * Fills the ruby tab of the shop: a banner strip if there is one, and below it the ruby products.
 * The row list belongs to the caller, who goes on to refresh it after sales.
 */
namespace Lanternfall;

/// <summary>Rubies for money, below the banners.</summary>
public class G_Mirt_UIShopRubyView : G_UIBase
{
    Action<int>? m_vOnTouchedBuy;

    protected ScrollView m_vScrollView;
    protected Table m_vTable;
    protected G_Mirt_UIAutoScrollBanner? m_vBanner;

    public void ResetCtrl(List<G_Mirt_UIShopListItemCtrl> vItems, Action<int> vOnBuy, Action<int> vOnBanner)
    {
        m_vOnTouchedBuy = vOnBuy;
        if (m_vBanner != null)
            m_vBanner.ResetCtrl(GT_BannerType.Shop_Recommend_Product, vOnBanner, 1);
        ResetList(vItems);
    }

    /// <summary>
    /// The row callback reads m_vOnTouchedBuy at the touch, not when the row is made.
    /// </summary>
    public void ResetList(List<G_Mirt_UIShopListItemCtrl> vItems) =>
        G_ProductList.Fill(vItems, m_vScrollView, m_vTable, G_ProductList.Of(GT_ProductType.Ruby), G_Constant.m_strMirtShopListItemCtrl, iID => m_vOnTouchedBuy?.Invoke(iID));
}
