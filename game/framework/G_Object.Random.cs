namespace Lanternfall;

public abstract partial class G_Object
{
    /// <summary>
    /// <paramref name="count"/> different numbers from <paramref name="min"/> up to but without
    /// <paramref name="max"/>, in random order; null when there are not that many.
    /// </summary>
    public static List<int>? GenerateRandom(int count, int min, int max)
    {
        if (count <= 0 || min >= max || (long)max - min < count)
            return null;
        // Floyd's sampling: one draw a number, however small the share of the range.
        var vDrawn = new HashSet<int>();
        for (int iTop = max - count; iTop < max; iTop++)
            if (!vDrawn.Add(Chance.Range(min, iTop + 1)))
                vDrawn.Add(iTop);
        var vNumbers = vDrawn.ToList();
        for (int n = vNumbers.Count; n > 1;)
        {
            int k = Chance.Range(0, n--);
            (vNumbers[n], vNumbers[k]) = (vNumbers[k], vNumbers[n]);
        }
        return vNumbers;
    }

    /// <summary>A number between both, of which about the first nine digits are random and the rest zeros.</summary>
    public static BigInteger RandomWIthBigInteger(BigInteger iMin, BigInteger iMax)
    {
        int iDigits = iMin.ToString().Length;
        if (iDigits < 10)
            return Numbers.ToBig(Chance.Range((float)iMin, (float)iMax));
        var iScale = BigInteger.Pow(10, iDigits - 9);
        return Numbers.ToBig(Chance.Range((float)(iMin / iScale), (float)(iMax / iScale))) * iScale;
    }

    /// <summary>The ratio of two numbers, also of such as no double can hold.</summary>
    public static double DividiBigInteger(BigInteger iNum1, BigInteger iNum2) =>
        Math.Exp(BigInteger.Log(iNum1) - BigInteger.Log(iNum2));
}
