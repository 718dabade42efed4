namespace Lanternfall;

/// <summary>What cells and tooltips show of a thing that the player can own. Null when its row is missing.</summary>
public sealed record G_ItemLook(string? a_strIcon, GT_Grade a_eGrade = GT_Grade.None, GT_Rarity a_eRarity = GT_Rarity.None)
{
    /// <summary>Empty when the thing has no tooltip.</summary>
    public string a_strTitleKey { get; private init; } = "";
    public string a_strDescKey { get; private init; } = "";

    /// <summary>Pets and costumes keep their grade to the cell.</summary>
    public bool a_bGradeInTooltip { get; init; }

    /// <summary>"0" in the place of the description stands for "no tooltip".</summary>
    G_ItemLook Told(string? strTitleKey, string? strDescKey, bool bGrade = false) =>
        strDescKey == "0" ? this : this with { a_strTitleKey = strTitleKey ?? "", a_strDescKey = strDescKey ?? "", a_bGradeInTooltip = bGrade };

    public static G_ItemLook? OfItem(GT_EquipmentType eType, int iID) => eType switch
    {
        GT_EquipmentType.Extra => OfRune(iID),
        GT_EquipmentType.Wing => OfWing(iID),
        GT_EquipmentType.SupportUnit => OfPet(iID),
        GT_EquipmentType.Costume => OfCostume(iID),
        GT_EquipmentType.None => null,
        _ => OfEquipment(iID),
    };

    public static G_ItemLook? OfEquipment(int iID) =>
        Row<G_EquipmentData>(iID) is { } vRow ? OfEquipment(vRow) : null;

    public static G_ItemLook OfEquipment(G_EquipmentData vRow) =>
        new G_ItemLook(vRow.a_strSpriteKey, vRow.a_eGrade, vRow.a_eRarity).Told(vRow.a_strNameTextKey, vRow.a_strDescTextKey, bGrade: true);

    public static G_ItemLook? OfRune(int iID) =>
        Row<G_ExtragearData>(iID) is { } vRow
            ? new G_ItemLook(vRow.a_strSpriteKey, vRow.a_eGrade).Told(vRow.a_strNameTextKey, vRow.a_strDescTextKey, bGrade: true)
            : null;

    public static G_ItemLook? OfPet(int iID) =>
        Row<G_SupportUnitData>(iID) is { } vRow
            ? new G_ItemLook(vRow.a_strSpriteKey, vRow.a_eGrade).Told(vRow.a_strNameTextKey, vRow.a_strDescTextKey)
            : null;

    public static G_ItemLook? OfCostume(int iID) =>
        Row<G_CostumeData>(iID) is { } vRow
            ? new G_ItemLook(vRow.GetSlotIconName(), vRow.a_eGrade).Told(vRow.a_strNameTextKey, vRow.a_strDescTextKey)
            : null;

    public static G_ItemLook? OfWing(int iID) =>
        Row<G_WingData>(iID) is { } vRow ? new G_ItemLook(vRow.a_strSpriteKey, vRow.a_eGrade) : null;

    public static G_ItemLook? OfSkill(int iID) =>
        Row<G_SkillData>(iID) is { } vRow ? new G_ItemLook(vRow.a_strIconSpriteKey, vRow.a_eGrade) : null;

    /// <summary>A skill as material of a wing, where it is explained.</summary>
    public static G_ItemLook? OfSkillMaterial(int iID) =>
        Row<G_SkillData>(iID) is { } vRow
            ? new G_ItemLook(vRow.a_strIconSpriteKey, vRow.a_eGrade).Told(vRow.a_strNameKey, "text_key_desc_tooltip_skill_active")
            : null;

    public static G_ItemLook? OfCurrency(GT_CurrencyType eType) =>
        Row<G_CurrencyData>((int)eType) is { } vRow
            ? new G_ItemLook(vRow.a_strIconKey).Told(vRow.a_strNameKey, vRow.a_strDescKey)
            : null;

    public static G_ItemLook OfExperience() => new G_ItemLook("EXP").Told("text_key_exp", "text_key_desc_exp");

    /// <summary>A target of the draw tables; null for those that have no picture of their own.</summary>
    public static G_ItemLook? OfTarget(GT_ProbTargetType eType, int iID) => eType switch
    {
        GT_ProbTargetType.Currency => OfCurrency((GT_CurrencyType)iID),
        GT_ProbTargetType.Mount => OfEquipment(iID),
        GT_ProbTargetType.Extragear => OfRune(iID),
        GT_ProbTargetType.SupportUnit => OfPet(iID),
        GT_ProbTargetType.Costume => OfCostume(iID),
        GT_ProbTargetType.Skill => OfSkill(iID),
        _ => null,
    };
}
