namespace Lanternfall;

/// <summary>The recommended packages below the banners, without those that are bought up.</summary>
public class G_Mirt_UIPackageRecommendView : G_UIBase
{
    /// <summary>Goods on one shelf, and how much larger two of them are shown: they take the room of three.</summary>
    const int m_iPerShelf = 3;
    const float m_fLargeScale = 1.5f;

    Action<int>? m_vOnTouchedBuy;

    protected ScrollView m_vScrollView;
    protected Table m_vTable;
    protected G_Mirt_UIAutoScrollBanner? m_vBanner;

    /// <summary>For who has bought them all: until midnight.</summary>
    protected SceneObject m_vObject_empty_list;

    public void ResetCtrl(List<G_Mirt_UIShopListItemCtrl> vItems, Action<int> vOnBuy, Action<int> vOnBanner)
    {
        m_vOnTouchedBuy = vOnBuy;
        if (m_vBanner != null)
            m_vBanner.ResetCtrl(GT_BannerType.Shop_Recommend_Product, vOnBanner, 0.83f);
        ResetList(vItems);
    }

    public void ResetList(List<G_Mirt_UIShopListItemCtrl> vItems)
    {
        List<G_ProductData>? vProducts = null;
        G_ProductData.GetRecommendProducts(ref vProducts);
        G_ProductList.Fill(vItems, m_vScrollView, m_vTable,
            // A broken limit isn't sold out: the list reports it.
            (vProducts ?? []).Where(v => v.a_bOnSale && !(v.a_bLimitValid && G_Calculator.IsSoldOut(v))), G_Constant.m_strMirtShopListItemCtrl, iID => m_vOnTouchedBuy?.Invoke(iID));
        m_vObject_empty_list.SetActive(vItems.Count == 0);
        if (vItems.Count < m_iPerShelf)
            foreach (var vItem in vItems)
                vItem.Object.LocalScale = new Vector3(m_fLargeScale);
    }
}
