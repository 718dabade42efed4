/*
 * Keeps passes, purchase counts and summon tabs in three dictionaries and turns each into a text
 * column of a server row and back. The GetUser methods add a missing record and say whether it is
 * new; the GetExist methods only look, and leave the caller's variable alone when they find
 * nothing. The Set methods replace a whole dictionary with the entries of the text that can be
 * read. Loading the purchases can also switch on the ad-removal state in the local data.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>What was bought and claimed, and the levels of the summon tabs. Callers save and flag after a change.</summary>
public partial class G_UserShopData : IServerDocument
{
    public Dictionary<int, G_UserPassData> m_dicPassData = [];
    public Dictionary<int, G_UserPurchaseData> m_dicPurchaseData = [];
    public Dictionary<GT_SpawnTabType, G_UserSpawnData> m_dicSpawnData = [];
    public string m_strInDate = "";

    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    public void Clear()
    {
        m_strInDate = "";
        m_dicPassData.Clear();
        m_dicPurchaseData.Clear();
        m_dicSpawnData.Clear();
    }

    /// <summary>Hands out the pass's record, new if need be; true when it is new.</summary>
    public bool GetUserPassData(int iPassID, ref G_UserPassData? vRetData)
    {
        // False also comes back for a pass without a table row, and vRetData is then left
        // untouched. Callers can't take false to mean that a record was handed out.
        if (Row<G_PassData>(iPassID) is null)
            return false;
        bool bNew = !m_dicPassData.ContainsKey(iPassID);
        if (bNew)
            m_dicPassData.Add(iPassID, new G_UserPassData { m_iID = iPassID });
        vRetData = m_dicPassData[iPassID];
        return bNew;
    }

    public void GetExistUserPassData(int iPassID, ref G_UserPassData? vRetData) => vRetData = m_dicPassData.GetValueOrDefault(iPassID) ?? vRetData;

    public void GetExistUserPurchaseData(int iID, ref G_UserPurchaseData? vRetData) => vRetData = m_dicPurchaseData.GetValueOrDefault(iID) ?? vRetData;

    /// <summary>Since its limit was last renewed.</summary>
    public int CountBought(int iProductID) => m_dicPurchaseData.GetValueOrDefault(iProductID)?.m_iBuyCount ?? 0;

    /// <summary>
    /// Goes by the count and not by the record: a product whose count was reset is no longer bought
    /// here, though its record remains.
    /// </summary>
    internal bool IsBought(int iProductID) => CountBought(iProductID) > 0;

    /// <summary>
    /// Doesn't check the product table; the callers do so first, so that no record is made for an
    /// unknown product.
    /// </summary>
    G_UserPurchaseData GetOrAddPurchase(int iID)
    {
        if (!m_dicPurchaseData.TryGetValue(iID, out var vPurchase))
            m_dicPurchaseData.Add(iID, vPurchase = new G_UserPurchaseData { m_iProductID = iID });
        return vPurchase;
    }

    /// <summary>
    /// True means that the purchase was counted, not that the record is new. An unknown product
    /// changes nothing.
    /// </summary>
    public bool AddUserPurchaseData(int iID, int iCount)
    {
        if (Row<G_ProductData>(iID) is null)
            return false;
        var vPurchase = GetOrAddPurchase(iID);
        vPurchase.m_iBuyCount = Numbers.Add(vPurchase.m_iBuyCount, iCount);
        return true;
    }

    /// <summary>Sets the count to 0; true when the product had no record yet.</summary>
    public bool InitUserPurchaseData(int iID)
    {
        if (Row<G_ProductData>(iID) is null)
            return false;
        // Asked before GetOrAddPurchase, which would create the record and make the answer false
        // every time.
        bool bNew = !m_dicPurchaseData.ContainsKey(iID);
        GetOrAddPurchase(iID).m_iBuyCount = 0;
        return bNew;
    }

    /// <summary>
    /// Unlike InitUserPurchaseData it makes no record: it resets an existing one and returns true,
    /// or returns false.
    /// </summary>
    public bool InitializeUserPurchaseData(int iID)
    {
        if (!m_dicPurchaseData.TryGetValue(iID, out var vPurchase))
            return false;
        // The record stays with a count of 0, since SetPurchaseData goes by the mere presence of
        // the ad-removal package.
        vPurchase.m_iBuyCount = 0;
        return true;
    }

    /// <summary>Something was bought with real money.</summary>
    public bool GetIsPurchaseCashProduct() =>
        m_dicPurchaseData.Values.Any(v => v.m_iBuyCount > 0 && Row<G_ProductData>(v.m_iProductID)?.a_eCostCurrencyType == GT_CurrencyType.Cash);

    public bool GetUserSpawnData(GT_SpawnTabType eTabType, ref G_UserSpawnData? vRetData)
    {
        bool bNew = !m_dicSpawnData.ContainsKey(eTabType);
        // A new tab starts at level 1 with no experience and the reward of level 1 next. There is
        // no table check, so vRetData is filled in every case.
        if (bNew)
            m_dicSpawnData.Add(eTabType, new G_UserSpawnData(eTabType, 1, 0, 1));
        vRetData = m_dicSpawnData[eTabType];
        return bNew;
    }

    public void GetExistUserSpawnData(GT_SpawnTabType eTabType, ref G_UserSpawnData? vRetData) =>
        vRetData = m_dicSpawnData.GetValueOrDefault(eTabType) ?? vRetData;

    /// <summary>
    /// Pass 7 with free level 3 and paid level 0 becomes "7_3_0". SetPassData reads the fields by
    /// position, so the order has to be changed in both.
    /// </summary>
    public string GetSendServerData_Pass() =>
        G_ServerText.Join(m_dicPassData.Values.Select(v => $"{v.m_iID}_{v.m_iNormalRewardLevel}_{v.m_iSpecialRewardLevel}"), G_ServerText.Empty);

    public string GetSendServerData_Purchase() =>
        G_ServerText.Join(m_dicPurchaseData.Values.Select(v => $"{v.m_iProductID}_{v.m_iBuyCount}"), G_ServerText.Empty);

    /// <summary>
    /// The tab is written by its enum name, so renaming a member of GT_SpawnTabType changes the
    /// stored text.
    /// </summary>
    public string GetSendServerData_Spawn() =>
        G_ServerText.Join(m_dicSpawnData.Values.Select(v => $"{v.m_eTabType}_{v.m_iLevel}_{v.m_iExp}_{v.m_iRewardLevel}"), G_ServerText.Empty);

    public void SetPassData(string strData)
    {
        // Emptied first, so passes that the text doesn't name are gone afterwards. Assigning by
        // key lets the last of two entries with the same ID win, where Add would throw.
        m_dicPassData.Clear();
        foreach (var arrayFields in G_ServerText.Entries(strData, 3))
            if (G_ServerText.TryInts(arrayFields, out var v))
                m_dicPassData[v[0]] = new G_UserPassData { m_iID = v[0], m_iNormalRewardLevel = v[1], m_iSpecialRewardLevel = v[2] };
    }

    public void SetPurchaseData(string strData)
    {
        m_dicPurchaseData.Clear();
        foreach (var arrayFields in G_ServerText.Entries(strData, 2))
            if (G_ServerText.TryInts(arrayFields, out var v))
                m_dicPurchaseData[v[0]] = new G_UserPurchaseData { m_iProductID = v[0], m_iBuyCount = v[1] };
        // Whoever has a record of this product has bought it once, also when its count was reset.
        var vLocal = Player.a_vUserLocalData;
        // The state is only ever switched on here, and the local data is saved only when it
        // changes, not on each load.
        if (m_dicPurchaseData.ContainsKey(G_Constant.m_iAdRemovePackageProductID) && !vLocal.a_bRemoveAdState)
        {
            vLocal.a_bRemoveAdState = true;
            Player.SaveUserLocalData();
        }
    }

    public void SetSpawnData(string strData)
    {
        m_dicSpawnData.Clear();
        // Field 0 is the tab's name, so the numbers are read from field 1 on: for a text ending in
        // "_5_20_3", v holds 5, 20 and 3 as level, experience and next reward.
        foreach (var arrayFields in G_ServerText.Entries(strData, 4))
            if (G_ServerText.TryEnum(arrayFields[0], out GT_SpawnTabType eTab) && G_ServerText.TryInts(arrayFields, out var v, 1))
                m_dicSpawnData[eTab] = new G_UserSpawnData(eTab, v[0], v[1], v[2]);
    }

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserShopData;
    void IServerDocument.Save() => Player.SaveUserShopData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumn_PassInfo] = GetSendServerData_Pass();
        vRow[G_Constant.m_strColumn_PurchaseInfo] = GetSendServerData_Purchase();
        vRow[G_Constant.m_strColumn_SummonInfo] = GetSendServerData_Spawn();
    }

    public void ReadDocument(JsonNode vRow)
    {
        // An absent column leaves its dictionary as it is, whereas an empty text would clear it.
        if (vRow.Text(G_Constant.m_strColumn_SummonInfo) is { } strSpawn)
            SetSpawnData(strSpawn);
        if (vRow.Text(G_Constant.m_strColumn_PurchaseInfo) is { } strPurchase)
            SetPurchaseData(strPurchase);
        if (vRow.Text(G_Constant.m_strColumn_PassInfo) is { } strPass)
            SetPassData(strPass);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}

public class G_UserPassData
{
    /// <summary>
    /// Has to equal the key in m_dicPassData, because the text for the server takes the ID from the
    /// record and not from the key.
    /// </summary>
    public int m_iID;
    /// <summary>Highest level of the free track whose reward was taken.</summary>
    public int m_iNormalRewardLevel;
    /// <summary>The same of the paid track.</summary>
    public int m_iSpecialRewardLevel;

    public int a_iID { get => m_iID; set => m_iID = value; }
    public int a_iNormalRewardLevel { get => m_iNormalRewardLevel; set => m_iNormalRewardLevel = value; }
    public int a_iSpecialRewardLevel { get => m_iSpecialRewardLevel; set => m_iSpecialRewardLevel = value; }

    public void Clear() => m_iID = m_iNormalRewardLevel = m_iSpecialRewardLevel = 0;
}

public class G_UserPurchaseData
{
    public int m_iProductID;
    /// <summary>Since the last reset of the product.</summary>
    public int m_iBuyCount;

    public int a_iProductID { get => m_iProductID; set => m_iProductID = value; }
    public int a_iBuyCount { get => m_iBuyCount; set => m_iBuyCount = value; }

    public void Clear() => m_iProductID = m_iBuyCount = 0;
}

public class G_UserSpawnData
{
    public GT_SpawnTabType m_eTabType;
    public int m_iLevel = 1;
    public int m_iExp;
    /// <summary>The next level reward to take.</summary>
    public int m_iRewardLevel = 1;

    public G_UserSpawnData() { }

    /// <summary>
    /// A level or reward level of 0 is raised to 1, as both count from 1: a stored 0, 30, 0 gives
    /// level 1, experience 30 and reward level 1.
    /// </summary>
    public G_UserSpawnData(GT_SpawnTabType eTabType, int iLevel, int iExp, int iRewardLevel) =>
        (m_eTabType, m_iLevel, m_iExp, m_iRewardLevel) = (eTabType, iLevel == 0 ? 1 : iLevel, iExp, iRewardLevel == 0 ? 1 : iRewardLevel);

    public GT_SpawnTabType a_eTabType { get => m_eTabType; set => m_eTabType = value; }
    public int a_iLevel { get => m_iLevel; set => m_iLevel = value; }
    public int a_iExp { get => m_iExp; set => m_iExp = value; }
    public int a_iRewardLevel { get => m_iRewardLevel; set => m_iRewardLevel = value; }

    /// <summary>
    /// Writes the start values itself, as the constructor's correction of 0 doesn't apply here;
    /// they match those GetUserSpawnData gives a new tab.
    /// </summary>
    public void Clear() => (m_eTabType, m_iLevel, m_iExp, m_iRewardLevel) = (GT_SpawnTabType.None, 1, 0, 1);
}
