namespace Lanternfall;

public class G_UserCurrencyData
{
    readonly Dictionary<GT_CurrencyType, BigInteger> m_dicCurrencys = [];

    public void SetCurrency(GT_CurrencyType eType, BigInteger iValue) => m_dicCurrencys[eType] = iValue;

    public BigInteger GetCurrency(GT_CurrencyType eType) => m_dicCurrencys.GetValueOrDefault(eType);

    /// <summary>Adds a signed amount; a balance never falls below 0.</summary>
    public void UpdateCurrency(GT_CurrencyType eType, BigInteger iAmount, GT_UIContentsType eUpdateContentsType, G_UICurrencyCtrl? vUpdateTarget, bool bSave) =>
        m_dicCurrencys[eType] = BigInteger.Max(0, GetCurrency(eType) + iAmount);
}
