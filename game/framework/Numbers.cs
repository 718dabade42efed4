namespace Lanternfall;

/// <summary>
/// Conversions between the game's number types. They are written once because the plain casts differ
/// between processors at the edges, where an idle game arrives sooner than one thinks.
/// </summary>
public static class Numbers
{
    static readonly BigInteger m_iLargest = new(double.MaxValue);

    /// <summary>Cuts off the fraction. No number gives 0, infinity the largest number that a double holds.</summary>
    public static BigInteger ToBig(double fValue)
    {
        if (double.IsNaN(fValue))
            return BigInteger.Zero;
        if (double.IsInfinity(fValue))
            return fValue > 0 ? m_iLargest : -m_iLargest;
        return new BigInteger(fValue);
    }

    /// <summary>Stops at the ends of the range.</summary>
    public static int ToInt(BigInteger iValue) =>
        iValue > int.MaxValue ? int.MaxValue : iValue < int.MinValue ? int.MinValue : (int)iValue;

    /// <summary>A sum that stops at the ends of the range.</summary>
    public static int Add(int iCount, int iChange) => (int)Math.Clamp((long)iCount + iChange, int.MinValue, int.MaxValue);

    /// <summary>Cuts off the fraction and stops at the ends of the range; no number gives 0.</summary>
    public static int ToInt(double fValue) =>
        double.IsNaN(fValue) ? 0 : (int)Math.Clamp(Math.Truncate(fValue), int.MinValue, int.MaxValue);

    /// <summary>A part of a whole, also where both are larger than a double holds. Nothing has no parts: 0.</summary>
    public static double Share(BigInteger iPart, BigInteger iWhole)
    {
        if (iWhole <= 0)
            return 0;
        int iExcess = (int)Math.Max(0, iWhole.GetBitLength() - 1000);
        return (double)(iPart >> iExcess) / (double)(iWhole >> iExcess);
    }

    /// <summary>
    /// 1 + a bonus, rounded to 32 bits: a bonus of 0.1 multiplies by 1.1000000238, on every processor.
    /// </summary>
    public static float Factor(float fBonus) => (float)(1f + fBonus);
}
