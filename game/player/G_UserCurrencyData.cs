using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>Every balance of the player. All gains and spends go through <see cref="UpdateCurrency"/>; none falls below 0.</summary>
public class G_UserCurrencyData : IServerDocument
{
    static readonly GT_CurrencyType[] m_arrayAll = Enum.GetValues<GT_CurrencyType>().Where(e => e != GT_CurrencyType.None).ToArray();

    /// <summary>Decimal digits by currency.</summary>
    public Dictionary<GT_CurrencyType, string> m_dicCurrencys = [];
    public string m_strInDate = "";

    public G_UserCurrencyData() => Clear();

    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    public void Clear()
    {
        m_strInDate = "";
        m_dicCurrencys.Clear();
        foreach (var eType in m_arrayAll)
            m_dicCurrencys.Add(eType, "0");
    }

    public void SetStartPossession()
    {
        List<G_StartPossessionData>? vRows = null;
        G_StartPossessionData.GetStartPossesionGroupData(GT_StartPossessionType.Currency, ref vRows);
        foreach (var vRow in vRows ?? [])
            SetCurrency((GT_CurrencyType)vRow.a_iDetailType, vRow.a_iCount);
    }

    public void SetCurrency(GT_CurrencyType eType, BigInteger iValue)
    {
        if (Has(eType, nameof(SetCurrency)))
            m_dicCurrencys[eType] = BigInteger.Max(iValue, 0).ToString();
    }

    /// <summary>True when the record lacked the currency and has it now, at 0.</summary>
    public bool AddNewCurrency(GT_CurrencyType eType) => m_dicCurrencys.TryAdd(eType, "0");

    public bool IsEnoughCurrency(GT_CurrencyType eType, BigInteger iTargetValue) =>
        Has(eType, nameof(IsEnoughCurrency)) && Balance(eType) >= iTargetValue;

    public BigInteger GetCurrency(GT_CurrencyType eType) => Has(eType, nameof(GetCurrency)) ? Balance(eType) : 0;

    /// <summary>
    /// Adds the signed amount; a spend beyond the balance leaves 0, so ask <see cref="IsEnoughCurrency"/> first.
    /// <paramref name="eUpdateContentsType"/> names the screens whose currency bars show the new value.
    /// </summary>
    public void UpdateCurrency(GT_CurrencyType eType, BigInteger iAmount, GT_UIContentsType eUpdateContentsType, G_UICurrencyCtrl? vUpdateTarget, bool bSave)
    {
        if (!Has(eType, nameof(UpdateCurrency)))
            return;
        m_dicCurrencys[eType] = BigInteger.Max(Balance(eType) + iAmount, 0).ToString();

        News.CurrencyChanged(eUpdateContentsType, eType);
        if (vUpdateTarget != null)
            vUpdateTarget.UpdateCurrency();

        // The whole asked amount counts as spent, also when the balance did not cover it.
        if (eType == GT_CurrencyType.Ruby && iAmount < 0
            && Player.a_vUserLocalData.AddUsedRuby(Numbers.ToInt(-iAmount)))
        {
            Player.SaveUserLocalData();
            Server.FLAG_UPDATE_USER_INSTANCE_DATA_DB = true;
        }
        if (bSave)
            Player.SaveAndFlagCurrency();
    }

    BigInteger Balance(GT_CurrencyType eType) => BigInteger.Parse(m_dicCurrencys[eType]);

    bool Has(GT_CurrencyType eType, string strOperation)
    {
        if (m_dicCurrencys.ContainsKey(eType))
            return true;
        G_Object.EditorLog($"{strOperation} :: Not found currency by type : {eType}", 2);
        return false;
    }

    public string GetSendServerData() => G_ServerText.Join(m_dicCurrencys.Select(v => $"{(int)v.Key}*{v.Value}"));

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserCurrencyData;
    void IServerDocument.Save() => Player.SaveUserCurrencyData();

    public void WriteDocument(IDictionary<string, object> vRow) => vRow[G_Constant.m_strColumn_UserCurrencyData] = GetSendServerData();

    public void ReadDocument(JsonNode vRow)
    {
        foreach (var arrayPair in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_UserCurrencyData), 2, '*'))
            if (G_ServerText.TryInt(arrayPair[0], out int iType) && BigInteger.TryParse(arrayPair[1], out var iAmount))
                SetCurrency((GT_CurrencyType)iType, iAmount);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
