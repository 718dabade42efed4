namespace Lanternfall;

/// <summary>Something that a shop sells, for a currency, for money or for an ad.</summary>
public sealed partial class G_ProductData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_ProductType a_eType { get; } = (GT_ProductType)vRow.GetINT("TYPE");
    public int a_iReqProductID { get; } = vRow.GetINT("REQ_PRODUCT_ID");
    public int a_iReqMissionID { get; } = vRow.GetINT("REQ_MISSION_ID");
    public int a_iReqMissionCount { get; } = vRow.GetINT("REQ_MISSION_COUNT");
    public int a_iBuyConditiondAccountLevel { get; } = vRow.GetINT("BUY_CONDITION_ACCOUNT_LEVEL");
    public int a_iRewardID { get; } = vRow.GetINT("REWARD_ID");
    public int a_iCount { get; } = vRow.GetINT("COUNT"); // tickets that one drop of an event brings
    public int a_iMileageCount { get; } = vRow.GetINT("MILEAGE_COUNT"); // given with each purchase
    public GT_CurrencyType a_eCostCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("COST_CURRENCY_TYPE");
    public int a_iCostAmount { get; } = vRow.GetINT("COST_AMOUNT");
    public GT_ProductLimitType a_eLimitType { get; } = (GT_ProductLimitType)vRow.GetINT("LIMIT_TYPE");
    public int a_iLimitCount { get; } = vRow.GetINT("LIMIT_COUNT");
    public string a_strNameKey { get; } = vRow.Text("NAME_KEY");
    public string a_strDescKey { get; } = vRow.Text("DESC_KEY");
    public string a_strSpriteKey { get; } = vRow.Text("SPRITE_KEY");
    public DateTime a_vStartTime { get; } = vRow.GetPeriod("START_TIME", bEnd: false);
    public DateTime a_vEndTime { get; } = vRow.GetPeriod("END_TIME", bEnd: true);
    // the name that the store knows; empty when it does not sell this
    public string a_strPurchaseID { get; } = vRow.Text("PURCHASE_ID");
    public int a_iRecommendOrder { get; } = vRow.GetINT("RECOMMEND_ORDER"); // 0 for not recommended

    /// <summary>Without both times a product is always sold.</summary>
    public bool a_bOnSale => a_vStartTime == default || a_vEndTime == default
        || a_vStartTime <= Server.a_vServerTime && Server.a_vServerTime < a_vEndTime;

    public bool a_bSoldByStore => a_strPurchaseID is not ("" or "0" or "none");

    /// <summary>One with a limit that lets nobody buy is a mistake in the table.</summary>
    public bool a_bLimitValid => a_eLimitType == GT_ProductLimitType.None || a_iLimitCount > 0;

    static readonly Groups<GT_ProductType, int> m_dicProductTypeGroup = [];
    static readonly List<G_ProductData> m_vRecommendProducts = [];
    static readonly List<int> m_vNormalPackageProducts = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicProductTypeGroup.Append(a_eType, a_iID);
        if (a_iRecommendOrder > 0)
            m_vRecommendProducts.Add(this);
        if ((int)a_eType is > 600 and < 700)
            m_vNormalPackageProducts.Add(a_iID);
        base.AddData(vTable);
    }

    public static void GetProductTypeList(GT_ProductType eType, ref List<int>? vRetData) => m_dicProductTypeGroup.Find(eType, ref vRetData);

    /// <summary>A new list in the order of recommendation.</summary>
    public static void GetRecommendProducts(ref List<G_ProductData>? vRetData)
    {
        if (m_vRecommendProducts.Count > 0)
            vRetData = [.. m_vRecommendProducts.OrderBy(vProduct => vProduct.a_iRecommendOrder)];
    }

    public static void GetNormalPackageProducts(ref List<int>? vRetData)
    {
        if (m_vNormalPackageProducts.Count > 0)
            vRetData = m_vNormalPackageProducts;
    }

    public static int GetChancePackageCount() => m_dicProductTypeGroup.GetValueOrDefault(GT_ProductType.Chance)?.Count ?? 0;

    /// <param name="iIndex">From 0.</param>
    public static int GetChancePackageID(int iIndex) => (uint)iIndex < (uint)GetChancePackageCount() ? m_dicProductTypeGroup[GT_ProductType.Chance][iIndex] : 0;

    /// <summary>The promotion that the store knows by that name.</summary>
    public static void GetGooglePlayPointProduct(string strProductID, ref G_ProductData? vRetData)
    {
        foreach (int iID in m_dicProductTypeGroup.GetValueOrDefault(GT_ProductType.Google_Play_Point) ?? [])
            if (Row<G_ProductData>(iID) is { } vProduct && vProduct.a_strPurchaseID == strProductID)
            {
                vRetData = vProduct;
                return;
            }
    }

    public static void ClearStaticValues()
    {
        m_dicProductTypeGroup.Clear();
        m_vRecommendProducts.Clear();
        m_vNormalPackageProducts.Clear();
        a_vExchangeEventCurrencyData = null;
    }
}
