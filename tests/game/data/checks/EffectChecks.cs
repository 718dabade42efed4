/*
 * Compares the stats that rows grant with the numbers that their source passes on. Run goes
 * through the tables and gives each one its allowed stats as a text; the two Effects methods take
 * lists of effects apart, and everything ends in Stat, which reads the text and reports through
 * Expect. A source that starts to pass on another stat needs its text here changed as well, or
 * valid rows are reported.
 */
namespace Lanternfall.Tests.Game;

/// <summary>Each source passes on some stats only; others would show on the screen and do nothing.</summary>
sealed class EffectChecks : TableCheck
{
    /// <summary>
    /// A piece is one number or a range with both ends included: 114-121 lets 119 pass, but not
    /// 122. Stat splits at single spaces and parses each piece, so a double space would leave an
    /// empty piece that makes int.Parse throw.
    /// </summary>
    const string m_strHolding = "101-108 112 114-121 130-134";
    const string m_strEquip = "101-112 114 116 118-128 130-135";

    protected override void Run()
    {
        foreach (var v in Rows<G_SkillData>())
            Effects(v, "HOLDING_EFFECT", v.a_vHoldingEffects, m_strHolding);
        foreach (var v in Rows<G_EquipmentData>())
            Effects(v, v.a_vHoldingEffects, v.a_vEquipEffects);
        foreach (var v in Rows<G_WingData>())
        {
            Effects(v, v.a_vHoldingEffects, v.a_vEquipEffects);
            // The awakening has one stat in a column of its own, not a list, and a narrower choice
            // than the effects of holding a wing.
            Stat(v, "WAKE_UP_EFFECT_STAT_TYPE", v.a_eWakeupEffectStatType, "105-107 110-112 114-121 130-134");
        }
        foreach (var v in Rows<G_SupportUnitData>())
        {
            Effects(v, v.a_vHoldingEffects, v.a_vEquipEffects);
            // Riding passes on two stats only, far fewer than holding or equipping.
            foreach (var vEffect in v.a_vRideEffects)
                Stat(v, "RIDE_EFFECT", vEffect.a_eStatType, "112 119");
        }
        foreach (var v in Rows<G_CostumeData>())
        {
            Effects(v, "HOLDING_EFFECT", v.a_vHoldingEffects, m_strHolding);
            Effects(v, "COSTUME_EFFECT", v.a_vCostumeEffects, "105-107");
        }
        // Core gear may carry 135 and nothing else; all other gear takes the common list for
        // equipping.
        foreach (var v in Rows<G_ExtragearData>())
            Effects(v, "EQUIP_EFFECT", v.a_vEquipEffects, v.a_eExtragearType == GT_ExtragearType.Core ? "135" : m_strEquip);
        foreach (var v in Rows<G_PropertyStatData>())
            Stat(v, "TYPE", v.a_eType, "105-121 124-128");
        // Wing stats have numbers of their own, apart from those that the other sources use.
        foreach (var v in Rows<G_WingStatData>())
            Stat(v, "TYPE", v.a_eType, "201-215");
        foreach (var v in Rows<G_AbilityData>())
            Stat(v, "TYPE", v.a_eStatType, "101-108 112 114 116 118-121 124-128 130-134");
        foreach (var v in Rows<G_PotentialData>())
            Stat(v, "POTENTIAL_TYPE", v.a_eStatType, "101-108 110-121 124-128 130-134");
        foreach (var v in Rows<G_ArtifactData>())
            Stat(v, "TYPE", v.a_eType, "105-108 110-112 114 116-123 136-138");
        foreach (var v in Rows<G_AdBuffData>())
            Stat(v, "TYPE", v.a_eType, "105 107 112 114 119");
        // Loot without a stat holds 0, which Stat would report as having no effect.
        foreach (var v in Rows<G_LootData>().Where(v => v.a_eRefStatType != 0))
            Stat(v, "APPLY_STAT_TYPE", v.a_eRefStatType, "124-128");
    }

    /// <summary>
    /// For rows that have both kinds of effect under the usual column names and with the common
    /// lists.
    /// </summary>
    void Effects(G_GlobalDataClass vRow, List<G_EffectStatClass> vHolding, List<G_EffectStatClass> vEquip)
    {
        Effects(vRow, "HOLDING_EFFECT", vHolding, m_strHolding);
        Effects(vRow, "EQUIP_EFFECT", vEquip, m_strEquip);
    }

    /// <summary>
    /// An empty list passes. The fault names the columns without a number, because effects without
    /// a type are left out of the list and a place in it no longer tells the column.
    /// </summary>
    void Effects(G_GlobalDataClass vRow, string strColumns, List<G_EffectStatClass> vEffects, string strPassedOn)
    {
        foreach (var vEffect in vEffects)
            Stat(vRow, strColumns, vEffect.a_eStatType, strPassedOn);
    }

    /// <param name="strPassedOn">Numbers and ranges of stats.</param>
    void Stat(G_GlobalDataClass vRow, string strColumn, GT_BaseStatType eStat, string strPassedOn) =>
        Expect(strPassedOn.Split(' ').Select(strRange => strRange.Split('-')).Any(arrayEnd => (int)eStat >= int.Parse(arrayEnd[0]) && (int)eStat <= int.Parse(arrayEnd[^1])),
            vRow, strColumn, $"{eStat} has no effect from here");
}
