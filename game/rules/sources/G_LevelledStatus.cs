/*
 * Keeps the values of one tab of stats in step with the levels in the player's data.
 * InitializeStatus takes the start values from the table, UpdateStatus without arguments goes
 * through Levels, and the overload with a row refreshes one stat by GetLevel. Both updates work a
 * value out in SetLevel and then push the changed stats. The subclasses only name the table and
 * the place of the levels.
 */
namespace Lanternfall;

/// <summary>A tab of stats that the player levels one by one: the row's value, and its growth for each further level.</summary>
public abstract class G_LevelledStatus(GT_DataTable eTable) : G_BaseObjectStatus
{
    protected abstract Dictionary<GT_BaseStatType, int> Levels { get; }
    protected abstract int GetLevel(GT_BaseStatType eType);

    /// <summary>Every stat of the tab at level 1.</summary>
    public override void InitializeStatus()
    {
        var vChanged = new G_StatSet();
        foreach (var vRow in Rows<G_StatData>(eTable))
        {
            AddBaseStatus(vRow.a_eType, vRow.a_fStatValue);
            vChanged.Add(vRow.a_eType);
        }
        vChanged.Push(bSpeeds: false);
    }

    public override void UpdateStatus()
    {
        var vChanged = new G_StatSet();
        // Only stats that have both a level and a row in this table are set and pushed; the others
        // keep the value they had.
        foreach (var (eType, iLevel) in Levels)
            if (G_Calculator.FindStatRow(eTable, eType) is { } vRow)
            {
                SetLevel(vRow, iLevel);
                vChanged.Add(eType);
            }
        vChanged.Push(bSpeeds: true);
    }

    /// <summary>
    /// Refreshes a single stat. The level is read from the player's data, so it must be raised
    /// there before this call. Without a row nothing happens.
    /// </summary>
    public void UpdateStatus(G_StatData? vRow)
    {
        if (vRow is null)
            return;
        SetLevel(vRow, GetLevel(vRow.a_eType));
        G_StatSet.Of(vRow.a_eType).Push(bSpeeds: true);
    }

    /// <summary>
    /// Works the value out from the whole level, not from the last value, so a repeated call gives
    /// the same result.
    /// </summary>
    void SetLevel(G_StatData vRow, int iLevel) =>
        Set(vRow.a_eType, G_Calculator.GetEffectStatValue(iLevel, vRow.a_fStatValue, vRow.a_fStatGrowValue));
}

public class G_BaseStatus() : G_LevelledStatus(GT_DataTable.BaseStat)
{
    protected override Dictionary<GT_BaseStatType, int> Levels => Player.a_vUserStatData.m_dicBaseStatData;
    protected override int GetLevel(GT_BaseStatType eType) => Player.a_vUserStatData.GetBaseStatValue(eType);
}

public class G_PropertyStatus() : G_LevelledStatus(GT_DataTable.PropertyStat)
{
    protected override Dictionary<GT_BaseStatType, int> Levels => Player.a_vUserStatData.m_dicPropertyStatData;
    protected override int GetLevel(GT_BaseStatType eType) => Player.a_vUserStatData.GetPropertyStatValue(eType);
}

public class G_WingStatus() : G_LevelledStatus(GT_DataTable.WingStat)
{
    protected override Dictionary<GT_BaseStatType, int> Levels => Player.a_vUserStatData.m_dicWingStatData;
    protected override int GetLevel(GT_BaseStatType eType) => Player.a_vUserStatData.GetWingStatValue(eType);
}
