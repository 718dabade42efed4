/*
 * Finds the name, grade and picture of rewards, items, skills and currencies in their data tables.
 * A reward row leads through TargetOf to the table of its kind, and FindLook brings the differing
 * rows into one Look. Currencies skip that path and are read by their enum number. Nothing here
 * changes a record, and an unknown ID ends in null or an empty string.
 */
namespace Lanternfall;

// What an item of any kind is called and how it is pictured.
public static partial class G_Calculator
{
    readonly record struct Look(GT_Grade Grade, string NameKey, string SpriteKey, GT_Rarity Rarity = GT_Rarity.None);

    /// <summary>
    /// Skills are handled apart because FindItem knows no skill table and their columns have other
    /// names. Null means that the kind or the ID is unknown.
    /// </summary>
    static Look? FindLook(GT_ProbTargetType eType, int iID)
    {
        if (eType == GT_ProbTargetType.Skill)
            return Row<G_SkillData>(iID) is { } vSkill ? new Look(vSkill.a_eGrade, vSkill.a_strNameKey, vSkill.a_strIconSpriteKey) : null;
        // Only equipment rows carry a rarity: for the other kinds the cast gives null and the
        // rarity becomes None.
        return FindItem(eType, iID) is { } vItem
            ? new Look(vItem.a_eGrade, vItem.a_strNameTextKey, vItem.a_strSpriteKey, (vItem as G_EquipmentData)?.a_eRarity ?? GT_Rarity.None)
            : null;
    }

    /// <summary>
    /// An ID means something only together with its kind, as each kind has its own table.
    /// </summary>
    static G_ItemData? FindItem(GT_ProbTargetType eType, int iID) => eType switch
    {
        GT_ProbTargetType.Mount => Row<G_EquipmentData>(iID),
        GT_ProbTargetType.Extragear => Row<G_ExtragearData>(iID),
        GT_ProbTargetType.Wing => Row<G_WingData>(iID),
        GT_ProbTargetType.SupportUnit => Row<G_SupportUnitData>(iID),
        GT_ProbTargetType.Costume => Row<G_CostumeData>(iID),
        _ => null,
    };

    /// <summary>
    /// The first range follows the numeric order of GT_EquipmentType: whatever stands between
    /// Weapon and Neckless is looked up as equipment.
    /// </summary>
    static GT_ProbTargetType TargetOf(GT_EquipmentType eKind) => eKind switch
    {
        >= GT_EquipmentType.Weapon and <= GT_EquipmentType.Neckless => GT_ProbTargetType.Mount,
        GT_EquipmentType.Extra => GT_ProbTargetType.Extragear,
        GT_EquipmentType.Wing => GT_ProbTargetType.Wing,
        GT_EquipmentType.SupportUnit => GT_ProbTargetType.SupportUnit,
        GT_EquipmentType.Costume => GT_ProbTargetType.Costume,
        _ => GT_ProbTargetType.None,
    };

    public static string GetRewardSpriteName(int iRewardRowID)
    {
        if (Row<G_RewardData>(iRewardRowID) is not { } vRow)
            return "";
        // The type decides what a_iValue is: an item ID within the table of a_eDetailType, a skill
        // ID, or the number of a currency.
        return vRow.a_eType switch
        {
            GT_RewardType.Item => FindLook(TargetOf(vRow.a_eDetailType), vRow.a_iValue)?.SpriteKey ?? "",
            GT_RewardType.Skill => FindLook(GT_ProbTargetType.Skill, vRow.a_iValue)?.SpriteKey ?? "",
            GT_RewardType.Currency => GetCurrencySpriteIcon((GT_CurrencyType)vRow.a_iValue),
            _ => "",
        };
    }

    /// <summary>
    /// The enum number is the row ID, so renumbering GT_CurrencyType would point to other rows.
    /// </summary>
    static G_CurrencyData? Currency(GT_CurrencyType eType) => Row<G_CurrencyData>((int)eType);

    public static string GetCurrencySpriteIcon(GT_CurrencyType eType) => Currency(eType)?.a_strIconKey ?? "";
    public static string GetCurrencyNameKey(GT_CurrencyType eType) => Currency(eType)?.a_strNameKey ?? "";

    /// <summary>An amount in the form that belongs to the currency: "x 5", "+ 5" and the like.</summary>
    public static string GetCurrencyValue(GT_CurrencyType eType, BigInteger iAmount)
    {
        if (Currency(eType) is not { } vRow)
        {
            G_Object.EditorLog($"G_Calcuator :: GetCurrencyValue :: Not found Currency Base eType :{eType}", 2);
            return "";
        }
        string strAmount = GetLargeValue(iAmount);
        // Max drops the amount altogether, while None shows it without a sign.
        return vRow.a_eFormatType switch
        {
            GT_CurrencyFormatType.None => strAmount,
            GT_CurrencyFormatType.Normal or GT_CurrencyFormatType.Cross => $"x {strAmount}",
            GT_CurrencyFormatType.Plus => $"+ {strAmount}",
            GT_CurrencyFormatType.Minus => $"- {strAmount}",
            GT_CurrencyFormatType.Max => "MAX",
            _ => "",
        };
    }
}
