/*
 * Reads a pair of wings: the conditions for winning it, its stat levels, and the cost and effect
 * of waking it. The constructor gathers the numbered resource columns into one list through
 * ReadWakeupResources. AddData keeps the highest wing id in a static property, which is complete
 * only once all rows have been added.
 */
namespace Lanternfall;

/// <summary>A pair of wings. Each is won after the one before it, and wakes up at last.</summary>
public sealed class G_WingData(TableRow vRow) : G_ItemData(vRow)
{
    public string a_strAttachmentName { get; } = vRow.Text("ATTACHMENT_NAME");
    public bool a_bIsAni { get; } = vRow.GetBOOL("IS_ANI");
    public int a_iAniFrame { get; } = vRow.GetINT("ANI_FRAME");
    public float a_fGetWingStatSuccessProb { get; } = vRow.GetFLOAT("GET_WING_STAT_SUCCESS_PROB"); // 0 to 1
    public List<G_EffectStatClass> a_vHoldingEffects { get; } = EffectColumns.Holding.Read(vRow);
    public List<G_EffectStatClass> a_vEquipEffects { get; } = EffectColumns.Equip.Read(vRow);
    public override int a_iOverlevelGroupID { get; } = vRow.GetINT("OVERLEVEL_GROUP_ID");
    public int a_iEnchantSlotCount { get; } = vRow.GetINT("ENCHANT_SLOT_COUNT");
    public int a_iProbGroupID { get; } = vRow.GetINT("PROB_GROUP_ID");
    // a stage of the wing trial
    public int a_iGetConditionClearStageID { get; } = vRow.GetINT("GET_CONDITION_CLEAR_STAGE_ID");
    public int a_iGetConditionWingStatLevel { get; } = vRow.GetINT("GET_CONDITION_WING_STAT_LEVEL");
    public int a_iWingStatMaxLevel { get; } = vRow.GetINT("WING_STAT_MAX_LEVEL");
    public int a_iWakeupConditionLevel { get; } = vRow.GetINT("WAKE_UP_CONDITION_LEVEL");
    public GT_CurrencyType a_eWakeupCurrencyType { get; } = (GT_CurrencyType)vRow.GetINT("WAKE_UP_CURRENCY_TYPE");
    public int a_iWakeupCost { get; } = vRow.GetINT("WAKE_UP_COST");
    public GT_BaseStatType a_eWakeupEffectStatType { get; } = (GT_BaseStatType)vRow.GetINT("WAKE_UP_EFFECT_STAT_TYPE");
    public float a_fWakeupEffectValue { get; } = vRow.GetFLOAT("WAKE_UP_EFFECT_VALUE");
    public int a_iReqWingID { get; } = vRow.GetINT("REQ_WING_ID"); // 0 for the first
    public string a_strHelpTextID { get; } = vRow.Text("HELP_TEXT_ID");

    /// <summary>
    /// Static, so the twelve column names are built once and not for each row, and they are ready
    /// before a row's initialisers use them. The second entry, for instance, starts with
    /// WAKE_UP_RESOURCE_2_TYPE.
    /// </summary>
    static readonly (string Type, string ID, string Count)[] m_arrayWakeupColumn =
        [.. Enumerable.Range(1, 4).Select(i => ($"WAKE_UP_RESOURCE_{i}_TYPE", $"WAKE_UP_RESOURCE_{i}_ID", $"WAKE_UP_RESOURCE_{i}_COUNT"))];

    public List<G_WingWakeupResourceData> a_vWakeupResources { get; } = ReadWakeupResources(vRow);

    /// <summary>The highest id of all wings: the last one to be won.</summary>
    public static int a_iLastWingID { get; private set; }

    public override void AddData(G_GlobalDataTable vTable)
    {
        // Taking the maximum makes the order of the rows irrelevant: ids 3, 1, 2 still give 3.
        a_iLastWingID = Math.Max(a_iLastWingID, a_iID);
        base.AddData(vTable);
    }

    /// <summary>
    /// Returns only the slots in use, so a position in the list is not a slot number: with slots 1
    /// and 3 filled, slot 3 stands at index 1. With none filled the list is empty, not null.
    /// </summary>
    static List<G_WingWakeupResourceData> ReadWakeupResources(TableRow vRow)
    {
        var vResources = new List<G_WingWakeupResourceData>();
        foreach (var (strType, strID, strCount) in m_arrayWakeupColumn)
        {
            var vResource = new G_WingWakeupResourceData((GT_WingWakeupResourceType)vRow.GetINT(strType), vRow.GetINT(strID), vRow.GetINT(strCount));
            // Only the type decides; a typed slot stays even if its count is 0.
            if (vResource.a_eResourceType > GT_WingWakeupResourceType.None)
                vResources.Add(vResource);
        }
        return vResources;
    }

    /// <summary>
    /// Without the reset, an id from earlier rows would remain if the new ones end lower.
    /// </summary>
    public static void ClearStaticValues() => a_iLastWingID = 0;
}
