namespace Lanternfall;

/// <summary>Trades pieces of artifacts for artifacts: once, or as often as they allow.</summary>
public class G_Mirt_UIExchangeArtifactPieceCtrl : G_UIBase
{
    /// <summary>Costs below are written in full, from here on with a letter.</summary>
    const int m_iFirstLetterCost = 100_000;

    /// <summary>More trades at a time would stop the game for a moment.</summary>
    const int m_iMostTrades = 100_000;

    bool m_bExchangeAll;
    BigInteger m_iExchangeCost;
    int m_iExchangeCount;
    Action<int>? m_vApplyExchange;

    protected Label m_vLabel_exchange_cost;
    protected G_UIToggleButtonCtrl m_vButton_exchange_all;

    static G_UserCurrencyData Balances => Player.a_vUserCurrencyData;

    public void ResetCtrl(Action<int>? vApplyExchange)
    {
        m_vApplyExchange = vApplyExchange;
        m_vButton_exchange_all.ResetCtrl(OnTouchedExchangeAll);
        SetExchangeAll(false);
        UpdateExchangeInfo(false);
    }

    void SetExchangeAll(bool bAll)
    {
        m_bExchangeAll = bAll;
        m_vButton_exchange_all.UpdateState(bAll);
    }

    /// <param name="bUpdateToggle">Switches "all" off once it would mean no more than one trade.</param>
    public void UpdateExchangeInfo(bool bUpdateToggle)
    {
        int iPrice = (int)Variable(GT_GlobalVariable.SUMMON_PIECE_ARTIFACT_COST);
        int iTrades = 1;
        if (m_bExchangeAll && iPrice > 0)
            iTrades = (int)BigInteger.Clamp(Balances.GetCurrency(GT_CurrencyType.ArtifactPiece) / iPrice, 1, m_iMostTrades);
        m_iExchangeCost = (BigInteger)iTrades * iPrice;
        m_iExchangeCount = iTrades * (int)Variable(GT_GlobalVariable.SUMMON_PIECE_ARTIFACT_COUNT);
        m_vLabel_exchange_cost.Text = $"x {G_Calculator.GetShortAmount(m_iExchangeCost, m_iFirstLetterCost)}";
        if (bUpdateToggle && iTrades <= 1)
            SetExchangeAll(false);
    }

    public void OnTouchedExchangeAll()
    {
        m_bExchangeAll = !m_bExchangeAll;
        UpdateExchangeInfo(false);
    }

    public void OnTouchedExchange()
    {
        if (m_vApplyExchange is null || m_iExchangeCost <= 0 || G_UIArtifactSpawnView.FindPool(GT_SpawnTabType.Artifact_Exchange) is null)
            return;
        if (G_Calculator.GetShortage(GT_CurrencyType.ArtifactPiece, m_iExchangeCost) is { } strShortage)
        {
            ShowToast(strShortage, 1);
            return;
        }
        // The payment already shows what the next trade takes.
        int iCount = m_iExchangeCount;
        Balances.UpdateCurrency(GT_CurrencyType.ArtifactPiece, -m_iExchangeCost, GT_UIContentsType.All, null, true);
        m_vApplyExchange(iCount);
    }
}
