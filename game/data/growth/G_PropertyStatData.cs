namespace Lanternfall;

/// <summary>Bonuses of the hero, levelled with materials.</summary>
public sealed class G_PropertyStatData(TableRow vRow) : G_StatTable<G_PropertyStatData>(vRow);
