/*
 * Prices summons, shows them on the buttons and carries out the purchase; derived views supply the
 * offers, the currency, the pool and the multiplier. UpdateCountAndCost fills m_vPrices, from
 * which UpdateSpawnButtonState and Summon read by index, so it must run first and again after
 * a_iTimes changes. Summon checks the balance and the pool, pays, and hands over to Draw, which
 * gives, stores and shows the rewards.
 */
namespace Lanternfall;

/// <summary>What summons of artifacts cost and give. Each kind of them is shown as a trunk.</summary>
public abstract class G_UIArtifactSpawnView : G_UIBase
{
    /// <summary>
    /// Lies parallel to a_arrayOffers, one entry for each offer, with a_iTimes already multiplied
    /// in.
    /// </summary>
    readonly List<(int Count, BigInteger Cost)> m_vPrices = [];
    readonly G_UploadRequest m_vUpload = new();

    /// <summary>
    /// CountOf and CostOf name the variables to look up, not the amounts themselves.
    /// </summary>
    protected readonly record struct Offer(Label Title, Label Cost, G_UIButtonDisableCtrl Button, GT_GlobalVariable CountOf, GT_GlobalVariable CostOf);

    /// <summary>From left to right.</summary>
    protected abstract Offer[] a_arrayOffers { get; }
    protected abstract GT_CurrencyType a_eCurrency { get; }
    protected abstract GT_SpawnTabType a_ePool { get; }
    protected abstract GT_ArtifactType a_eArtifactType { get; }
    protected abstract string a_strHelpKey { get; }

    /// <summary>How many times each offer is taken at once.</summary>
    protected virtual int a_iTimes => 1;

    public virtual void ResetCtrl()
    {
        UpdateCountAndCost();
        UpdateSpawnButtonState();
    }

    public void UpdateCountAndCost()
    {
        // Without clearing, new prices would be added behind the old ones, and index 0 would still
        // give the old price.
        m_vPrices.Clear();
        foreach (var vOffer in a_arrayOffers)
        {
            int iCount = (int)Variable(vOffer.CountOf) * a_iTimes;
            var iCost = Numbers.ToBig(Variable(vOffer.CostOf)) * a_iTimes;
            m_vPrices.Add((iCount, iCost));
            ResetUILabelText(vOffer.Title, "text_key_summon_count", iCount);
            vOffer.Cost.Text = $"x{G_Calculator.GetCommaNumberText(iCost)}";
        }
    }

    public void UpdateSpawnButtonState()
    {
        // Runs over the prices, so it does nothing before the first UpdateCountAndCost; a view
        // that has not been opened yet can thus be told of a currency. GetShortage gives a text
        // when the balance is too small and otherwise null.
        for (int i = 0; i < m_vPrices.Count; i++)
            a_arrayOffers[i].Button.SetDisable(G_Calculator.GetShortage(a_eCurrency, m_vPrices[i].Cost));
    }

    /// <summary>An offer may open over the trunks and bring what they cost.</summary>
    public void UpdateCurrency(GT_CurrencyType eType)
    {
        if (eType == a_eCurrency)
            UpdateSpawnButtonState();
    }

    /// <param name="iOffer">From 0.</param>
    protected void Summon(int iOffer)
    {
        var (iCount, iCost) = m_vPrices[iOffer];
        // Asked again at the touch, against the balance as it is now, whatever state the button
        // shows.
        if (G_Calculator.GetShortage(a_eCurrency, iCost) is { } strShortage)
        {
            ShowToast(strShortage, 1);
            return;
        }
        // Looked up before the payment, so that a missing pool costs nothing.
        if (FindPool(a_ePool) is not { } vPool)
            return;
        Player.a_vUserCurrencyData.UpdateCurrency(a_eCurrency, -iCost, GT_UIContentsType.All, null, true);
        Draw(vPool, iCount);
        UpdateSpawnButtonState();
        G_ServerLogger.InsertSummonArtifact(a_eArtifactType, iCount);
    }

    internal static G_SummonData? FindPool(GT_SpawnTabType eTab)
    {
        List<int>? vIDs = null;
        G_SummonData.GetSpawnTabGroupList(eTab, ref vIDs);
        // The first ID of the tab decides; a null or empty list, or an ID without a row, gives
        // null.
        return vIDs is [var iFirst, ..] ? Row<G_SummonData>(iFirst) : null;
    }

    /// <summary>Gives and shows what comes out; the price is paid.</summary>
    protected void Draw(G_SummonData vPool, int iCount)
    {
        // All draws gather in one dictionary, so that they are given and shown together and not
        // one by one.
        OrderedDictionary<int, int>? dicDrawn = [];
        for (int i = 0; i < iCount; i++)
            G_Calculator.GetProbabilityGachaResult_Stack(vPool.a_iRewardID, ref dicDrawn);
        Player.OnGiveRewardByProbability(ref dicDrawn!, true);
        // Stored before the popup opens, so the rewards are flushed by the time they are shown.
        Host.Current.Store.Flush();
        m_vUpload.Ask();
        G_GameMGR.a_vGameSceneCtrl?.ShowPublicRewardPopup(null, G_GameMGR.a_instance.a_vCommonRewardInfoList, "");
        // The draws may have brought copies for cells that are on show.
        if (Hud?.a_vMirtPopupArtifact is { } vPopup)
            vPopup.UpdateList();
    }

    public void OnTouchedHelp() => Hud?.ShowHelpPopup(G_Text.Get(a_strHelpKey));

    public void CloseMenu() => DisableObject();
}
