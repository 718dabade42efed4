/*
 * Adds up the bonuses of the player's artifacts, one sum per stat. The parameterless UpdateStatus
 * builds the sums anew from the saved levels, while the overload with a row swaps one artifact's
 * bonus after its level has changed. Both get the amount from ValueAt and then push the touched
 * stats, speeds included.
 */
namespace Lanternfall;

/// <summary>The artifacts. Each counts from the beginning: level 0 gives the row's value already.</summary>
public class G_ArtifactStatus : G_StatValues
{
    /// <summary>
    /// The ranges follow the order of the enum: a member inserted between two bounds is accepted
    /// too, without a change here.
    /// </summary>
    static bool Takes(GT_BaseStatType eType) => eType is >= GT_BaseStatType.Base_Increase_Attack and <= GT_BaseStatType.Base_Increase_Recovery
        or GT_BaseStatType.Base_AttackSpeed or GT_BaseStatType.Base_MoveSpeed or GT_BaseStatType.Base_Increase_SkillDamage
        or GT_BaseStatType.Base_CriticalDamage
        or >= GT_BaseStatType.Base_SuperCriticalDamage and <= GT_BaseStatType.Base_Decrease_Hit_BossMonsterDamage
        or >= GT_BaseStatType.Base_Decrease_BaseMonster_HP and <= GT_BaseStatType.Base_Decrease_SkillCooltime;

    public void ResetStatus() => Clear();

    /// <summary>
    /// A stat outside Takes is dropped silently, although UpdateStatus still marks it as changed
    /// and so has it computed again.
    /// </summary>
    public void AddStatus(GT_BaseStatType eType, float fValue)
    {
        if (Takes(eType))
            Add(eType, fValue);
    }

    public void SubStatus(GT_BaseStatType eType, float fValue)
    {
        if (Takes(eType))
            Subtract(eType, fValue);
    }

    public void UpdateStatus()
    {
        // Without this a second run would add each bonus on top of itself.
        Clear();
        var vChanged = new G_StatSet();
        foreach (var (iID, iLevel) in Player.a_vUserStatData.m_dicArtifactStatData)
            if (Row<G_ArtifactData>(iID) is { } vRow)
            {
                AddStatus(vRow.a_eType, ValueAt(vRow, iLevel));
                vChanged.Add(vRow.a_eType);
            }
        vChanged.Push(bSpeeds: true);
    }

    /// <summary>Replaces the bonus of the level before by that of the present one.</summary>
    public void UpdateStatus(G_ArtifactData? vRow)
    {
        if (vRow is null)
            return;
        // The level must already be raised, by one step per call: at level 3 the bonus of level 2
        // comes off and that of level 3 goes on. At level 0 there is nothing to take off.
        int iLevel = Player.a_vUserStatData.GetArtifactStatValue(vRow.a_iID);
        if (iLevel > 0)
            SubStatus(vRow.a_eType, ValueAt(vRow, iLevel - 1));
        AddStatus(vRow.a_eType, ValueAt(vRow, iLevel));
        G_StatSet.Of(vRow.a_eType).Push(bSpeeds: true);
    }

    static float ValueAt(G_ArtifactData vRow, int iLevel) =>
        G_Calculator.GetArtifactStatValueToFloat(vRow.a_eType, iLevel, vRow.a_fStatValue, vRow.a_fStatGrowValue);
}
