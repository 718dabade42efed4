using System.Globalization;
using static Lanternfall.GT_BaseStatType;

namespace Lanternfall;

// Numbers as texts: stats with their units, and the short form of large amounts.
public static partial class G_Calculator
{
    const int m_iMostLetters = 156;

    static string Format(string strFormat, double dValue) => dValue.ToString(strFormat, CultureInfo.InvariantCulture);

    /// <summary>Rates are shown in percent, amounts without a unit.</summary>
    public static string GetStatUnit(GT_BaseStatType eType) => eType is None or Base_ExtraGear_Payload || G_StatValues.IsFlat(eType) ? "" : "%";

    /// <summary>The number alone; 0.1 of a rate reads 10.</summary>
    public static string GetStatValueToString(GT_BaseStatType eType, double dValue)
    {
        if (eType == None || G_StatValues.IsFlat(eType))
            return GetShortAmount(Numbers.ToBig(dValue), 100_000_000);
        if (eType == Base_ExtraGear_Payload)
            return Format("#.##", dValue);
        double dPercent = dValue * 100;
        return dPercent < 1 ? Format("#,##0.00", dPercent) : dPercent <= 100_000 ? Format("#,##0.##", dPercent) : GetLargeValue(Numbers.ToBig(dPercent));
    }

    /// <summary>What a stat is worth at a level, with its unit.</summary>
    public static string GetStatValueToString(GT_BaseStatType eType, int iLevel, float fInitial, float fGrow) =>
        GetStatInputValue(eType, Math.Max(GetEffectStatValue(iLevel, fInitial, fGrow), 0));

    public static float GetStatValueToFloat(GT_BaseStatType eType, int iLevel, float fInitial, float fGrow) => GetEffectStatValue(iLevel, fInitial, fGrow);

    public static string GetArtifactStatValueToString(GT_BaseStatType eType, int iLevel, float fInitial, float fGrow) =>
        GetStatInputValue(eType, GetArtifactStatValueToFloat(eType, iLevel, fInitial, fGrow));

    /// <summary>Artifacts grow from level 0 on.</summary>
    public static float GetArtifactStatValueToFloat(GT_BaseStatType eType, int iLevel, float fInitial, float fGrow) => fInitial + fGrow * iLevel;

    /// <summary>A stat's value with its unit.</summary>
    public static string GetStatInputValue(GT_BaseStatType eType, double dValue) => GetStatValueToString(eType, dValue) + GetStatUnit(eType);

    /// <summary>What an effect is worth at a level, with its unit.</summary>
    public static string GetUIEffectStatValue(int iLevel, G_EffectStatClass vEffect) => GetStatInputValue(vEffect.a_eStatType, GetEffectStatValue(iLevel, vEffect));

    /// <summary>A skill's damage in percent of the attack.</summary>
    public static float GetSkillEffectValue(int iSkillID, int iLevel) => GetSkillDamageRate(iSkillID, iLevel) * 100;

    /// <summary>The same as a share of the attack: what the fight uses.</summary>
    public static float GetSkillDamageRate(int iSkillID, int iLevel) =>
        Row<G_SkillLevelData>(iSkillID) is { } vRow ? GetEffectStatValue(iLevel, vRow.a_fDamage, vRow.a_fDamageGrowValue) : 0;

    /// <summary>One letter for each three digits: 12,345 is "12.34A", a million "1.00B", after Z comes AA.</summary>
    public static string GetLargeValue(BigInteger iValue)
    {
        string strDigits = iValue.ToString(CultureInfo.InvariantCulture);
        if (iValue < 1000)
            return strDigits;
        int iLetter = (strDigits.Length - 1) / 3;
        if (iLetter >= m_iMostLetters)
            return strDigits[..^(m_iMostLetters * 3)] + Letter(m_iMostLetters - 1);
        int iLead = strDigits.Length - iLetter * 3;
        return $"{strDigits.AsSpan(0, iLead)}.{strDigits.AsSpan(iLead, 2)}{Letter(iLetter - 1)}";
    }

    static string Letter(int iIndex) => iIndex < 26 ? ((char)('A' + iIndex)).ToString() : $"{(char)('A' + iIndex / 26 - 1)}{(char)('A' + iIndex % 26)}";

    /// <summary>An amount of a currency, as its balance is written.</summary>
    public static string GetAmountText(GT_CurrencyWriteType eType, BigInteger iValue) => eType switch
    {
        GT_CurrencyWriteType.Alphabet => GetLargeValue(iValue),
        GT_CurrencyWriteType.Normal => GetCommaNumberText(iValue),
        _ => "",
    };

    /// <summary>An amount where room is short: in full, and from that number on with a letter.</summary>
    public static string GetShortAmount(BigInteger iValue, int iFirstLetter) => iValue < iFirstLetter ? GetCommaNumberText(iValue) : GetLargeValue(iValue);

    /// <summary>Digits in groups of three.</summary>
    public static string GetCommaNumberText(BigInteger iValue) => iValue.IsZero ? "0" : iValue.ToString("#,###", CultureInfo.InvariantCulture);
}
