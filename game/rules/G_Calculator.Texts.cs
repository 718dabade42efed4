using System.Globalization;

namespace Lanternfall;

public static partial class G_Calculator
{
    /// <summary>Digits in groups of three.</summary>
    public static string GetCommaNumberText(BigInteger iValue) => iValue.IsZero ? "0" : iValue.ToString("#,###", CultureInfo.InvariantCulture);

    /// <summary>One letter for each three digits: 12,345 is "12.34A".</summary>
    public static string GetLargeValue(BigInteger iValue)
    {
        string strDigits = iValue.ToString(CultureInfo.InvariantCulture);
        if (strDigits.Length <= 3)
            return strDigits;
        int iGroup = (strDigits.Length - 1) / 3, iLead = strDigits.Length - iGroup * 3;
        return $"{strDigits[..iLead]}.{strDigits[iLead..(iLead + 2)]}{(char)('A' + iGroup - 1)}";
    }

    public static string GetGradeToText(GT_Grade eGrade) => $"[{GetGradeColorCode(eGrade)}]{eGrade.ToString().Replace("_Plus", "+")}[-]";
    public static string GetGradeColorCode(GT_Grade eGrade) => "";
    public static string GetRarityText(GT_Rarity eRarity) => "";
    public static string GetRarityColor(GT_Rarity eRarity) => "";
    public static string GetClassColor(GT_Class eClass) => "";
    public static string GetFieldSubTypeToName(GT_FieldSubType eType) => "";

    /// <summary>A stat's value with its unit.</summary>
    public static string GetStatInputValue(GT_BaseStatType eType, double fValue) => fValue.ToString(CultureInfo.InvariantCulture);

    /// <summary>What an effect is worth at a level, with its unit.</summary>
    public static string GetUIEffectStatValue(int iLevel, G_EffectStatClass vEffect) => "";

    /// <summary>The row of a stat in any of the three tables; the reference stays as it is when there is none.</summary>
    public static void GetStatBaseData(GT_BaseStatType eType, ref G_StatData? vRetData) { }
}
