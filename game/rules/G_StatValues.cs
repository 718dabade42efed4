namespace Lanternfall;

/// <summary>
/// One value for each stat: big integers for attack, HP, defense and recovery, floats for the rest (0.1 is
/// 10 %). What has no place here reads as 0 and takes nothing.
/// </summary>
public partial class G_StatValues
{
    internal const int m_iCount = 53;
    const int m_iFlats = 4, m_iFirstBase = 101, m_iLastBase = 138, m_iFirstWing = 201, m_iLastWing = 215, m_iWingPlace = 38;

    readonly BigInteger[] m_arrayFlats = new BigInteger[m_iFlats];
    readonly float[] m_arrayRates = new float[m_iCount];

    /// <summary>The stat's place in the arrays and in <see cref="G_StatSet"/>; -1 for none.</summary>
    internal static int Place(GT_BaseStatType eType) => (int)eType switch
    {
        >= m_iFirstBase and <= m_iLastBase => (int)eType - m_iFirstBase,
        >= m_iFirstWing and <= m_iLastWing => (int)eType - m_iFirstWing + m_iWingPlace,
        _ => -1,
    };

    internal static GT_BaseStatType TypeAt(int iPlace) =>
        (GT_BaseStatType)(iPlace < m_iWingPlace ? iPlace + m_iFirstBase : iPlace - m_iWingPlace + m_iFirstWing);

    internal static bool IsFlat(GT_BaseStatType eType) => (uint)Place(eType) < m_iFlats;

    public float this[GT_BaseStatType eType] => Place(eType) is var i && i >= m_iFlats ? m_arrayRates[i] : 0;

    public BigInteger Flat(GT_BaseStatType eType) => IsFlat(eType) ? m_arrayFlats[Place(eType)] : BigInteger.Zero;

    /// <summary>Flat stats take the whole part only.</summary>
    protected void Add(GT_BaseStatType eType, float fValue)
    {
        int i = Place(eType);
        if (i >= m_iFlats)
            m_arrayRates[i] += fValue;
        else if (i >= 0)
            m_arrayFlats[i] += Numbers.ToBig(fValue);
    }

    /// <summary>Never goes below 0.</summary>
    protected void Subtract(GT_BaseStatType eType, float fValue)
    {
        int i = Place(eType);
        if (i >= m_iFlats)
            m_arrayRates[i] = Math.Max(m_arrayRates[i] - fValue, 0);
        else if (i >= 0)
            m_arrayFlats[i] = BigInteger.Max(m_arrayFlats[i] - Numbers.ToBig(fValue), 0);
    }

    protected void Set(GT_BaseStatType eType, float fValue)
    {
        ClearTargetStatus(eType);
        Add(eType, fValue);
    }

    /// <summary>Makes one stat the sum of the same stat of all parts, in their order.</summary>
    protected void Sum(GT_BaseStatType eType, IEnumerable<G_StatValues> vParts)
    {
        int i = Place(eType);
        ClearTargetStatus(eType);
        foreach (var vPart in vParts)
            if (i >= m_iFlats)
                m_arrayRates[i] += vPart.m_arrayRates[i];
            else if (!vPart.m_arrayFlats[i].IsZero)
                m_arrayFlats[i] += vPart.m_arrayFlats[i];
    }

    public void Clear()
    {
        Array.Clear(m_arrayFlats);
        Array.Clear(m_arrayRates);
    }

    public void ClearTargetStatus(GT_BaseStatType eType)
    {
        int i = Place(eType);
        if (i >= m_iFlats)
            m_arrayRates[i] = 0;
        else if (i >= 0)
            m_arrayFlats[i] = BigInteger.Zero;
    }
}
