/*
 * Works out whether the parts runes of a preset fit into the frame, and looks after rune keys and
 * the stat lists of presets. FindRune joins an owned rune with its table row, and nearly all sums
 * go through it, so keys that lead nowhere add nothing. Capacity is a global start value plus the
 * payload effects of the core runes; load is the sum of the weights of a preset's parts runes. The
 * overweight checks swap one rune's weight for that of its next level and compare both sides
 * through IsTooHeavy. UpdateOldRuneDatas turns slots that point to an inventory place into slots
 * that hold a key.
 */
namespace Lanternfall;

// What runes weigh, what the character can carry, and the keys of owned runes.
public static partial class G_Calculator
{
    /// <summary>An owned rune with its row.</summary>
    internal static (G_EquipmentExtra Rune, G_ExtragearData Row)? FindRune(string strPK)
    {
        G_EquipmentExtra? vRune = null;
        Player.a_vUserEquipmentData.GetExtraData(strPK, ref vRune);
        // Both halves must exist: an owned rune whose ID has no row counts as not found.
        return vRune is not null && Row<G_ExtragearData>(vRune.m_iID) is { } vRow ? (vRune, vRow) : null;
    }

    /// <summary>
    /// Grows in a straight line from level 1: a weight of 2 with a growth of 0.5 makes 3 at level
    /// 3.
    /// </summary>
    static float WeightAt(G_ExtragearData vRow, int iLevel) => GetEffectStatValue(iLevel, vRow.a_fWeightValue, vRow.a_fWeightGrowthValue);

    /// <summary>
    /// Several payload effects on one rune add up, and a rune without any gives 0.
    /// </summary>
    static float PayloadOf(G_EquipmentExtra vRune, G_ExtragearData vRow) =>
        vRow.a_vEquipEffects.Where(v => v.a_eStatType == GT_BaseStatType.Base_ExtraGear_Payload).Sum(v => GetEffectStatValue(vRune.m_iLevel, v));

    /// <summary>How much the parts runes may weigh. A core slot that holds another kind of rune breaks the whole frame.</summary>
    public static float GetMaxCoreRuneWeight()
    {
        float fWeight = Variable(GT_GlobalVariable.EXTRA_GEAR_START_LOAD_VALUE);
        foreach (string strPK in Player.a_vUserGrowthData.m_dicCoreRunes.Values)
            if (FindRune(strPK) is var (vRune, vRow))
            {
                // Gives 0 and not the sum so far, so the start value is lost too and any load that
                // rounds above zero becomes too heavy.
                if (vRow.a_eExtragearType != GT_ExtragearType.Core)
                    return 0;
                fWeight += PayloadOf(vRune, vRow);
            }
        return fWeight;
    }

    /// <summary>Compares as weights are written, with three decimals: the same load must not be full in one sum and too heavy in the next.</summary>
    public static bool IsTooHeavy(float fLoad, float fCapacity) => MathF.Round(fLoad, 3) > MathF.Round(fCapacity, 3);

    public static float GetCurrentLoadPartsWeight() => GetTargetPresetLoadPartsWeight(Player.a_vUserGrowthData.m_iExtraPresetID);

    public static float GetTargetPresetLoadPartsWeight(int iPreset)
    {
        float fWeight = 0;
        // A preset that was never filled has no entry and weighs 0.
        foreach (string strPK in Player.a_vUserGrowthData.m_dicPartsRunes.GetValueOrDefault(iPreset) ?? [])
            if (FindRune(strPK) is var (vRune, vRow))
                fWeight += WeightAt(vRow, vRune.m_iLevel);
        return fWeight;
    }

    public static float GetCoreRuneWeight(int iCoreSlot) => GetCoreRuneWeight(Player.a_vUserGrowthData.GetCoreRunePK(iCoreSlot));

    /// <summary>
    /// Despite the name this is what the core rune adds to the capacity, not what it weighs. Parts
    /// runes and unknown keys give 0.
    /// </summary>
    public static float GetCoreRuneWeight(string strPK) =>
        FindRune(strPK) is var (vRune, vRow) && vRow.a_eExtragearType == GT_ExtragearType.Core ? PayloadOf(vRune, vRow) : 0;

    /// <summary>A target level of 0 means the rune's own.</summary>
    public static float GetRuneWeight(string strPK, int iRuneID, int iTargetLevel)
    {
        // The row comes from the rune's ID and not from the key, so a weight at a chosen level can
        // be shown for a rune that nobody owns.
        if (Row<G_ExtragearData>(iRuneID) is not { } vRow)
            return 0;
        if (iTargetLevel > 0)
            return WeightAt(vRow, iTargetLevel);
        // Only here does the key matter, as the level has to come from the owned rune; without one
        // the weight is 0.
        return FindRune(strPK) is var (vRune, _) ? WeightAt(vRow, vRune.m_iLevel) : 0;
    }

    /// <summary>The current preset couldn't carry the rune a level higher.</summary>
    public static bool IsOverweightNextLevel(string strPK)
    {
        // Unknown keys and core runes count as overweight, so a caller that asks before raising a
        // level gets a refusal.
        if (FindRune(strPK) is not var (vRune, vRow) || vRow.a_eExtragearType != GT_ExtragearType.Parts)
            return true;
        float fNow = WeightAt(vRow, vRune.m_iLevel), fNext = WeightAt(vRow, vRune.m_iLevel + 1);
        // The load holds the rune at its present level, so that share is taken out before the next
        // one goes in: a load of 10 with a rune going from 2 to 2.5 is tested as 10.5. A weight of
        // zero or less, at either level, also counts as overweight.
        return fNow <= 0 || fNext <= 0 || IsTooHeavy(GetCurrentLoadPartsWeight() - fNow + fNext, GetMaxCoreRuneWeight());
    }

    /// <summary>All presets that couldn't carry the rune a level higher.</summary>
    public static void IsOverweightNextLevelAllPreset(string strPK, List<int>? vPresets)
    {
        // Emptied before the checks, so a key that isn't a parts rune leaves an empty list and not
        // the answer to an earlier question.
        vPresets?.Clear();
        if (vPresets is null || FindRune(strPK) is not var (vRune, vRow) || vRow.a_eExtragearType != GT_ExtragearType.Parts)
            return;
        // The core runes are shared by all presets, so the capacity is worked out once, before the
        // loop.
        float fMost = GetMaxCoreRuneWeight(), fNow = WeightAt(vRow, vRune.m_iLevel), fNext = WeightAt(vRow, vRune.m_iLevel + 1);
        // Presets without the rune are passed over, since its level doesn't change their load. If
        // the next level has no positive weight, each preset that holds the rune is listed.
        foreach (var (iPreset, vKeys) in Player.a_vUserGrowthData.m_dicPartsRunes)
            if (vKeys.Contains(strPK)
                && (fNext <= 0 || IsTooHeavy(GetTargetPresetLoadPartsWeight(iPreset) - Math.Max(fNow, 0) + fNext, fMost)))
                vPresets.Add(iPreset);
    }

    /// <summary>Gives runes from before they had keys their keys, and loads them again where they were.</summary>
    public static void UpdateOldRuneDatas()
    {
        var (vOwned, vGrowth) = (Player.a_vUserEquipmentData, Player.a_vUserGrowthData);
        if (vOwned is null)
            return;
        // Has to run before the slots are read, because KeyOf hands out the keys that it gives.
        vOwned.GiveAllRunePK();
        Player.SaveAndFlagEquipment();

        // The cast turns a negative index into a huge number, so -1 fails the same comparison as
        // an index past the end. The IDs must agree too, or a slot would take over whichever rune
        // now lies at that place. An ID of 0 is an empty slot.
        string? KeyOf(G_IEData vOld) => vOld.m_iID != 0 && (uint)vOld.m_iInventoryIndex < vOwned.m_vExtras.Count
            && vOwned.m_vExtras[vOld.m_iInventoryIndex] is var vRune && vRune.m_iID == vOld.m_iID ? vRune.m_strPK : null;

        foreach (var (iSlot, vOld) in vGrowth.m_dicCoreExtraIDs)
            if (KeyOf(vOld) is { } strPK)
                vGrowth.UpdateCoreRune(iSlot, strPK);
        List<G_PIEData>? vPresets = null;
        vGrowth.GetAllPIEData(ref vPresets);
        // The position in the list serves as the preset's number, so the order of the list
        // matters.
        for (int i = 0; i < (vPresets?.Count ?? 0); i++)
            foreach (var vOld in vPresets![i].m_vIEList)
                if (KeyOf(vOld) is { } strPK)
                    vGrowth.InsertPartsRune(i, strPK);
        Player.SaveAndFlagGrowth();
    }

    // The stats that a preset gives: screens refresh them around a change.

    public static void GetRuneEquipStatData(string strPK, ref List<G_EffectStatClass>? vRetData) => vRetData = FindRune(strPK)?.Row.a_vEquipEffects ?? vRetData;

    /// <summary>
    /// Without a row the caller's list stays as it was; otherwise the reference points to the
    /// table's own list, which must not be changed.
    /// </summary>
    public static void GetPetEquipStatData(int iPetID, ref List<G_EffectStatClass>? vRetData) =>
        vRetData = Row<G_SupportUnitData>(iPetID)?.a_vEquipEffects ?? vRetData;

    public static void GetPresetRuneEquipStatData(int iPreset, List<GT_BaseStatType>? vRetData) => FillRuneStats(iPreset, 1, vRetData);

    public static void GetAllRuneEquipStatData(List<GT_BaseStatType>? vRetData) => FillRuneStats(0, G_Constant.m_iPresetPageCount, vRetData);

    /// <summary>
    /// Nothing is looked up yet: the query runs only when FillStats reads it, so a null target
    /// costs no search. Presets without an entry and runes without a row drop out.
    /// </summary>
    static void FillRuneStats(int iFirst, int iCount, List<GT_BaseStatType>? vRetData) =>
        FillStats(Enumerable.Range(iFirst, iCount).SelectMany(i => Player.a_vUserGrowthData.m_dicPartsRunes.GetValueOrDefault(i) ?? [])
            .Select(strPK => FindRune(strPK)?.Row.a_vEquipEffects), vRetData);

    public static void GetPresetPetStatData(int iPreset, List<GT_BaseStatType>? vRetData)
    {
        G_PNEData? vPreset = null;
        Player.a_vUserGrowthData.GetPNEData(GT_EquipmentType.SupportUnit, iPreset, ref vPreset);
        // A preset can name a pet that the player doesn't own; such a pet gives no stats.
        FillStats((vPreset?.m_vNEList ?? []).Where(v => Player.a_vUserEquipmentData.m_dicSupportUnits.ContainsKey(v.m_iID))
            .Select(v => Row<G_SupportUnitData>(v.m_iID)?.a_vEquipEffects), vRetData);
    }

    static void FillStats(IEnumerable<List<G_EffectStatClass>?> vEffects, List<GT_BaseStatType>? vRetData)
    {
        if (vRetData is null)
            return;
        vRetData.Clear();
        // Each kind of stat is listed once, however many runes or pets give it, because only the
        // kinds are wanted and not their values.
        vRetData.AddRange(vEffects.SelectMany(v => v ?? []).Where(v => v is not null).Select(v => v.a_eStatType).Distinct());
    }

    /// <summary>A key that no owned rune has.</summary>
    public static string NewGUID(GT_Guid eType)
    {
        if (eType == GT_Guid.None)
            return "";
        string strKey;
        do
        {
            var arrayBytes = new byte[16];
            Host.Current.Random.NextBytes(arrayBytes);
            // The marks of a random identifier of version 4.
            arrayBytes[7] = (byte)(arrayBytes[7] & 0x0F | 0x40);
            // Keeps the lower six bits and sets the upper two to 10, so 0xFF becomes 0xBF. The
            // version sits at index 7 because Guid reads its third group from the array with the
            // low byte first.
            arrayBytes[8] = (byte)(arrayBytes[8] & 0x3F | 0x80);
            strKey = new Guid(arrayBytes).ToString();
        } while (CheckDuplicatePK(eType, strKey));
        return strKey;
    }

    /// <summary>
    /// Only rune keys are compared with the inventory. For any other kind the answer is false,
    /// which ends the loop in NewGUID after its first draw.
    /// </summary>
    public static bool CheckDuplicatePK(GT_Guid eType, string strKey) =>
        eType == GT_Guid.Rune && strKey.Length > 0 && Player.a_vUserEquipmentData.GetExtraDataInvenIdx(strKey) >= 0;
}
