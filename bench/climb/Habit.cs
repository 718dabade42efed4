namespace Lanternfall.Bench;

/// <summary>A screen that the player comes back to.</summary>
abstract class Habit
{
    /// <summary>One visit. True when something came of it.</summary>
    public abstract bool Visit();
}

/// <summary>One step up for something. It shows what it would do before it is paid for, as the screens do.</summary>
/// <param name="Set">Sets the level to the next (true) or back (false) and brings the hero's stats up to date.</param>
/// <param name="Bought">What else happens when it is paid.</param>
sealed record Offer(GT_CurrencyType Coin, BigInteger Cost, Action<bool> Set, Action Bought, double Chance = 1)
{
    public double Worth()
    {
        double before = Strength.Worth;
        Set(true);
        double after = Strength.Worth;
        Set(false);
        return Chance * (after - before) / Math.Max((double)Cost, 1);
    }

    public static bool BuyBest(IEnumerable<Offer> offers)
    {
        if (offers.Where(offer => offer.Cost <= Book.Balance(offer.Coin)).MaxBy(offer => offer.Worth()) is not { } best || !Book.Pay(best.Coin, best.Cost))
            return false;
        if (best.Chance >= 1 || G_Calculator.IsSuccessStatEnhanceByRate((float)best.Chance))
        {
            best.Set(true);
            best.Bought();
        }
        return true;
    }
}
