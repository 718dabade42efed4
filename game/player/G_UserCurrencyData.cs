namespace Lanternfall;

public class G_UserCurrencyData
{
    readonly Dictionary<GT_CurrencyType, BigInteger> m_dicCurrencys = [];

    public void SetCurrency(GT_CurrencyType eType, BigInteger iValue) => m_dicCurrencys[eType] = iValue;

    public BigInteger GetCurrency(GT_CurrencyType eType) => m_dicCurrencys.GetValueOrDefault(eType);
}
