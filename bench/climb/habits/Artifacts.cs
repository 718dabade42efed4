/*
 * Spends rubies, talents and shards on artifact draws, then the copies on enhancing, and last
 * sells the copies that a complete artifact no longer needs. The draws come first so that what
 * they bring can be used in the same visit.
 */
namespace Lanternfall.Bench;

/// <summary>Draws artifacts with a share of the rubies, with talents and with shards, enhances them and sells what is complete.</summary>
sealed class Artifacts : Habit
{
    const double ShareOfRubies = 0.25;
    const int Touches = 20;

    BigInteger rubies;

    public override bool Visit()
    {
        if (!Book.IsOpen(GT_UIContentsType.Artifact))
            return false;
        bool any = false;
        int cost = Book.Number(GT_GlobalVariable.SUMMON_RUBY_ARTIFACT_2_COST);
        // Keeps this habit's rubies under a quarter of the ruby total in Book.Spent. With a cost
        // of 300 and no draw so far, that total has to be above 1200; with nothing spent there is
        // no draw.
        if ((double)(rubies + cost) < ShareOfRubies * (double)Book.Spent.GetValueOrDefault(GT_CurrencyType.Ruby)
            && Draw(GT_SpawnTabType.Artifact_Normal, GT_CurrencyType.Ruby, cost, Book.Number(GT_GlobalVariable.SUMMON_RUBY_ARTIFACT_2_COUNT)))
        {
            rubies += cost;
            any = true;
        }
        any |= Draw(GT_SpawnTabType.Artifact_Advanced, GT_CurrencyType.Talent, Book.Number(GT_GlobalVariable.SUMMON_TALENT_ARTIFACT_1_COST), Book.Number(GT_GlobalVariable.SUMMON_TALENT_ARTIFACT_1_COUNT));
        any |= Draw(GT_SpawnTabType.Artifact_Exchange, GT_CurrencyType.ArtifactPiece, Book.Number(GT_GlobalVariable.SUMMON_PIECE_ARTIFACT_COST), Book.Number(GT_GlobalVariable.SUMMON_PIECE_ARTIFACT_COUNT));
        int touches = 0;
        // The offers are built anew for each touch, as the last one may have changed a level. A
        // paid attempt that fails counts as a touch, too.
        while (touches < Touches && Offer.BuyBest(Rows<G_ArtifactData>().Select(Next).OfType<Offer>()))
            touches++;
        return Sell() || any || touches > 0;
    }

    static bool Draw(GT_SpawnTabType tab, GT_CurrencyType coin, int cost, int count)
    {
        G_SummonData? row = null;
        G_Calculator.GetSpawnDataByLevel(tab, 1, ref row);
        if (row is null || !Book.Pay(coin, cost))
            return false;
        List<int>? drawn = [];
        for (int i = 0; i < count; i++)
            G_Calculator.GetProbabilityGachaResult(row.a_iRewardID, ref drawn);
        Book.User.OnGiveRewardByProbability(ref drawn!);
        return true;
    }

    /// <summary>
    /// One copy buys one attempt, and the chance falls with the level: with a_fDownProb at 0.02 it
    /// is 0.4 at level 30, and from level 50 on it stays at 0.01. A failure costs the copy but no
    /// level.
    /// </summary>
    static Offer? Next(G_ArtifactData row)
    {
        int level = Book.Levels.GetArtifactStatValue(row.a_iID);
        return level >= row.a_iMaxLevel ? null : new Offer(row.a_eCostType, 1, up =>
        {
            Book.Levels.SetArtifactStatValue(row.a_iID, up ? level + 1 : level);
            Book.Status.m_vArtifactStatus.UpdateStatus();
        }, () => { }, Math.Max(1 - row.a_fDownProb * level, 0.01));
    }

    /// <summary>
    /// Next makes no offer at the top level, so the whole balance goes: 7 copies at a price of 3
    /// bring 21.
    /// </summary>
    static bool Sell()
    {
        bool any = false;
        foreach (var row in Rows<G_ArtifactData>())
            if (Book.Levels.GetArtifactStatValue(row.a_iID) >= row.a_iMaxLevel && Book.Balance(row.a_eCostType) is var copies && copies > 0 && Book.Pay(row.a_eCostType, copies))
            {
                Book.Receive(row.a_eSellCurrency, copies * row.a_iSellPrice);
                any = true;
            }
        return any;
    }
}
