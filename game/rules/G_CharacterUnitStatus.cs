/*
 * Turns changes in the sources into final stats. A source alters its own values and sends the
 * touched stats through G_StatSet.Push to the status in the field, where Push either computes them
 * at once or, during a rebuild, lets them wait. InitializeStatus and UpdateAllStatus run many
 * sources inside Rebuild, which computes the collected stats at its end. Compute must come before
 * TakeSpeeds, because the unit reads its speeds from the final values. ResetStatus goes before a
 * full update, since it also stores the unit whose buffs and debuffs are read.
 */
namespace Lanternfall;

/// <summary>
/// The character's final stats, made of seventeen sources. A source that has changed hands on the stats it
/// touched, and only the final values that depend on them are computed again.
/// The arithmetic is in 32 or 64 bits step by step as written: whole points depend on it.
/// </summary>
public partial class G_CharacterUnitStatus : G_Object
{
    /// <summary>
    /// ResetStatus stores the unit here, and UpdateAllStatus hands it to the buff and debuff
    /// sources, which read its lists.
    /// </summary>
    G_CharacterUnit? m_vCharUnit;

    public readonly G_AccountLevelStatus m_vAccountLevelStatus = new();
    public readonly G_BaseStatus m_vBaseStatus = new();
    public readonly G_PropertyStatus m_vPropertyStatus = new();
    public readonly G_WingStatus m_vWingStatus = new();
    public readonly G_AbilityStatus m_vAbilityStatus = new();
    public readonly G_HoldingEffectStatus m_vHoldingEffectStatus = new();
    public readonly G_EquipEffectStatus m_vEquipEffectStatus = new();
    public readonly G_WakeupEffectStatus m_vWakeupEffectStatus = new();
    public readonly G_MirtEnchantStatus m_vEnchantStatus = new();
    public readonly G_PotentialStatus m_vPotentialStatus = new();
    public readonly G_BuffStatus m_vBuffStatus = new();
    public readonly G_DebuffStatus m_vDebuffStatus = new();
    public readonly G_AdBuffStatus m_vAdBuffStatus = new();
    public readonly G_RidingEffectStatus m_vRidingEffectStatus = new();
    public readonly G_CostumeEffectStatus m_vCostumeEffectStatus = new();
    public readonly G_OverlevelEffectStatus m_vOverlevelEffectStatus = new();
    public readonly G_ArtifactStatus m_vArtifactStatus = new();

    // While a rebuild runs the changes wait here, to be computed once at its end.
    int m_iRebuilds;
    /// <summary>
    /// Push puts a stat into the second set only together with the first, so each speed that is
    /// taken over has been computed before.
    /// </summary>
    G_StatSet m_vWaiting, m_vWaitingSpeeds;

    /// <summary>Empties all sources but the ad buffs, which outlive the character's restart.</summary>
    public void ResetStatus(G_CharacterUnit vUnit)
    {
        m_vCharUnit = vUnit;
        m_vAccountLevelStatus.ResetStatus();
        m_vBaseStatus.ResetStatus();
        m_vPropertyStatus.ResetStatus();
        m_vWingStatus.ResetStatus();
        m_vAbilityStatus.ResetStatus();
        m_vHoldingEffectStatus.ResetStatus();
        m_vEquipEffectStatus.ResetStatus();
        m_vWakeupEffectStatus.ResetStatus();
        m_vEnchantStatus.ResetStatus();
        m_vPotentialStatus.ResetStatus();
        m_vBuffStatus.ResetStatus();
        m_vDebuffStatus.ResetStatus();
        m_vRidingEffectStatus.ResetStatus();
        m_vCostumeEffectStatus.ResetStatus();
        m_vOverlevelEffectStatus.ResetStatus();
        m_vArtifactStatus.ResetStatus();
    }

    /// <summary>
    /// Fills four sources inside one rebuild, so a stat that several of them give is computed once,
    /// after the last has finished.
    /// </summary>
    public void InitializeStatus() => Rebuild(static v =>
    {
        v.m_vAccountLevelStatus.UpdateStatus();
        v.m_vBaseStatus.InitializeStatus();
        v.m_vPropertyStatus.InitializeStatus();
        v.m_vWingStatus.InitializeStatus();
    });

    /// <summary>
    /// The ad buffs are left out, as in ResetStatus: they keep their values and still count when a
    /// stat is computed. If equipment, pets and artifacts all give Base_Increase_Attack, it is
    /// marked three times but computed once.
    /// </summary>
    public void UpdateAllStatus() => Rebuild(static v =>
    {
        v.m_vAccountLevelStatus.UpdateStatus();
        v.m_vBaseStatus.UpdateStatus();
        v.m_vPropertyStatus.UpdateStatus();
        v.m_vWingStatus.UpdateStatus();
        v.m_vAbilityStatus.UpdateStatus();
        v.m_vHoldingEffectStatus.UpdateStatus();
        v.m_vEquipEffectStatus.UpdateStatus();
        v.m_vWakeupEffectStatus.UpdateStatus();
        v.m_vEnchantStatus.UpdateStatus();
        v.m_vPotentialStatus.UpdateStatus();
        // With no unit stored, this source and the debuffs return at once and keep what they hold.
        v.m_vBuffStatus.UpdateStatus(v.m_vCharUnit);
        v.m_vDebuffStatus.UpdateStaus(v.m_vCharUnit);
        v.m_vRidingEffectStatus.UpdateStatus();
        v.m_vCostumeEffectStatus.UpdateStatus();
        v.m_vOverlevelEffectStatus.UpdateStatus();
        v.m_vArtifactStatus.UpdateStatus();
    });

    /// <summary>
    /// The counter lets rebuilds nest: at depth 2 the inner one ends at 1 and returns, and the
    /// outer one ends at 0 and computes for both. The finally block brings the counter down even
    /// when a source throws; otherwise each later Push would wait forever. In that case the
    /// exception skips the computation, and the collected changes stay until a later rebuild
    /// completes.
    /// </summary>
    void Rebuild(Action<G_CharacterUnitStatus> vSources)
    {
        m_iRebuilds++;
        try
        {
            vSources(this);
        }
        finally
        {
            m_iRebuilds--;
        }
        if (m_iRebuilds > 0)
            return;
        // The waiting sets are copied and emptied before the computation, so the next rebuild
        // starts with none of these stats.
        var (vChanged, vSpeeds) = (m_vWaiting, m_vWaitingSpeeds);
        (m_vWaiting, m_vWaitingSpeeds) = (default, default);
        Compute(vChanged);
        TakeSpeeds(vSpeeds);
    }

    /// <summary>
    /// A source calls this through G_StatSet.Push after it has altered its values; called earlier,
    /// it would compute from the old ones. Without bSpeeds the final speeds may change, but the
    /// unit isn't told to read them.
    /// </summary>
    internal void Push(G_StatSet vChanged, bool bSpeeds)
    {
        if (m_iRebuilds > 0)
        {
            m_vWaiting.Add(vChanged);
            if (bSpeeds)
                m_vWaitingSpeeds.Add(vChanged);
            return;
        }
        Compute(vChanged);
        if (bSpeeds)
            TakeSpeeds(vChanged);
    }

    void Compute(G_StatSet vChanged)
    {
        // HP is compared around the whole set, so the unit is told at most once, however many of
        // the changed stats affect HP.
        double dHP = m_dHP;
        // The set yields its stats by rising place, not in the order they were added, so base
        // stats come before wing stats.
        foreach (var eType in vChanged)
            UpdateStatus(eType);
        if (m_dHP != dHP)
            G_GameFieldMGR.a_vCharUnit?.TakeNewHP();
    }

    /// <summary>After the final speeds have been computed: the unit reads them from here.</summary>
    static void TakeSpeeds(G_StatSet vChanged)
    {
        var vUnit = G_GameFieldMGR.a_vCharUnit;
        if (vUnit == null)
            return;
        // The base and the wing stat both lead to the same update, and one call covers a change of
        // both.
        if (vChanged.Has(GT_BaseStatType.Base_AttackSpeed) || vChanged.Has(GT_BaseStatType.Wing_Increase_AttackSpeed))
            vUnit.UpdateAttackSpeed();
        if (vChanged.Has(GT_BaseStatType.Base_MoveSpeed) || vChanged.Has(GT_BaseStatType.Wing_Increase_MoveSpeed))
            vUnit.UpdateMoveSpeed();
    }

    /// <summary>
    /// Goes straight to the computation of the row's stat, not through Push and its waiting sets.
    /// An ID without a row changes nothing.
    /// </summary>
    public void UpdateAbilityStatus(int iAbilityID)
    {
        if (Row<G_AbilityData>(iAbilityID) is { } vRow)
            UpdateStatus(vRow.a_eStatType);
    }

    /// <summary>
    /// Works like UpdateAbilityStatus, but looks the stat up in the potential table.
    /// </summary>
    public void UpdatePotentialStatus(int iPotentialID)
    {
        if (Row<G_PotentialData>(iPotentialID) is { } vRow)
            UpdateStatus(vRow.a_eStatType);
    }

    /// <summary>The bonus that a loot row names: how much more of it the character finds.</summary>
    public float GetRefStatValue(GT_BaseStatType eType) => eType switch
    {
        GT_BaseStatType.Base_Increase_Gain_EquipmentItem => m_fIncrease_Gain_EquipmentItem,
        GT_BaseStatType.Base_Increase_Gain_EquipmentEnchantItem => m_fIncrease_Gain_EquipmentEnchantItem,
        GT_BaseStatType.Base_Increase_Gain_SkillEnchantItem => m_fIncrease_Gain_SkillEnchantItem,
        GT_BaseStatType.Base_Increase_Gain_GoldAmount => m_fIncrease_Gain_GoldAmount,
        GT_BaseStatType.Base_Increase_Gain_ExpAmount => m_fIncrease_Gain_ExpAmount,
        _ => 0,
    };
}
