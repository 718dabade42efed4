namespace Lanternfall;

/// <summary>
/// A set of stats. A source collects here what one operation changes, so that each final value is computed
/// once, however many items gave to it.
/// </summary>
public struct G_StatSet
{
    ulong m_iStats;

    public readonly bool Empty => m_iStats == 0;

    public static G_StatSet Of(GT_BaseStatType eType)
    {
        var vSet = new G_StatSet();
        vSet.Add(eType);
        return vSet;
    }

    public void Add(GT_BaseStatType eType)
    {
        if (G_StatValues.Place(eType) is var iPlace && iPlace >= 0)
            m_iStats |= 1ul << iPlace;
    }

    public void Add(G_StatSet vOther) => m_iStats |= vOther.m_iStats;

    public readonly bool Has(GT_BaseStatType eType) => G_StatValues.Place(eType) is var iPlace && iPlace >= 0 && (m_iStats >> iPlace & 1) != 0;

    public readonly Enumerator GetEnumerator() => new(m_iStats);

    public struct Enumerator(ulong iStats)
    {
        ulong m_iLeft = iStats;
        int m_iPlace = -1;

        public readonly GT_BaseStatType Current => G_StatValues.TypeAt(m_iPlace);

        public bool MoveNext()
        {
            if (m_iLeft == 0)
                return false;
            m_iPlace = BitOperations.TrailingZeroCount(m_iLeft);
            m_iLeft &= m_iLeft - 1;
            return true;
        }
    }

    /// <summary>
    /// Hands the changes on to the character in the field; nothing happens while there is none.
    /// </summary>
    /// <param name="bSpeeds">The character takes over its new speeds at once.</param>
    public readonly void Push(bool bSpeeds)
    {
        if (!Empty && G_GameFieldMGR.a_vCharStatus is { } vStatus)
            vStatus.Push(this, bSpeeds);
    }
}
