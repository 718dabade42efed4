namespace Lanternfall;

/// <summary>One level of a summon tab.</summary>
public sealed class G_SummonData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_SpawnTabType a_eTabType { get; } = (GT_SpawnTabType)vRow.GetINT("TAB_TYPE");
    public int a_iLevel { get; } = vRow.GetINT("LEVEL");
    public int a_iExp { get; } = vRow.GetINT("EXP"); // summons that the level takes
    public int a_iLvUpRewardID { get; } = vRow.GetINT("LV_UP_REWARD_ID");
    // How the reward is shown: gear by grade and rarity, vouchers for skills and pets by number and grade.
    public int a_iLvUpRewardValue { get; } = vRow.GetINT("LV_UP_REWARD_VALUE");
    public GT_Rarity a_eLvUpRewardRarity { get; } = (GT_Rarity)vRow.GetINT("LV_UP_REWARD_RARITY");
    public int a_iRewardID { get; } = vRow.GetINT("REWARD_ID"); // the reward whose group each summon draws from

    static readonly Groups<GT_SpawnTabType, int> m_dicSpawnTabGroup = [];

    public override void AddData(G_GlobalDataTable vTable)
    {
        m_dicSpawnTabGroup.Append(a_eTabType, a_iID);
        base.AddData(vTable);
    }

    public static void GetSpawnTabGroupList(GT_SpawnTabType eTabType, ref List<int>? vRetList) => m_dicSpawnTabGroup.Find(eTabType, ref vRetList);

    public static void ClearStaticValues() => m_dicSpawnTabGroup.Clear();
}
