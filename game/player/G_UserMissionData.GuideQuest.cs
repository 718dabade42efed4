namespace Lanternfall;

public partial class G_UserMissionData
{
    /// <summary>Counts for the running guide quest, if it asks for this.</summary>
    public void UpdateGuideQuest(GT_MissionType eType, BigInteger iAmount, int iCondition, bool bAdd)
    {
        G_MissionProgressData? vEntry = null;
        GetCurrentProcessGuideQuest(ref vEntry);
        if (vEntry is null || Row<G_MissionData>(vEntry.m_iID) is not { } vRow || vRow.a_eType != eType)
            return;
        if (eType is GT_MissionType.WatchAd or GT_MissionType.Accumulated_Damage or GT_MissionType.Play_Arena
            or GT_MissionType.Manufacture_Skill or GT_MissionType.Manufacture_SupportUnit)
        {
            vEntry.m_iValue = vRow.a_iTargetValue;
        }
        else
        {
            if (vRow.a_iConditionValue > 0 && vRow.a_iConditionValue != iCondition)
                return;
            vEntry.Count(iAmount, bAdd);
            if (ExceptProcessGuideQuest(eType))
                vEntry.m_iValue = vRow.a_iTargetValue;
        }
        bool bReached = vEntry.m_iValue >= vRow.a_iTargetValue;
        if (bReached)
            vEntry.m_iValue = vRow.a_iTargetValue;
        vEntry.State = bReached ? GT_MissionStateType.Complete : GT_MissionStateType.Process;

        News.GuideQuestCounted(eType);
        Player.SaveAndFlagMissions();
    }

    /// <summary>The next quest of the chain runs from now on, with what the player has reached already.</summary>
    internal void BeginGuideQuest(G_MissionData vQuest)
    {
        GetOrAdd(m_dicQuestProgressData, vQuest.a_iID);
        UpdateGuideQuest(vQuest.a_eType, G_Calculator.GetQuestInitialValue(vQuest.a_eType), 0, false);
    }

    /// <summary>What a quest asks to put on may have been put on long before.</summary>
    static bool ExceptProcessGuideQuest(GT_MissionType eType)
    {
        return eType switch
        {
            GT_MissionType.Equipped_Wing =>
                Row<G_WingData>(Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Wing)) is not null,
            GT_MissionType.Equip_Leader_Pet => Player.a_vUserGrowthData.m_dicPNEIDs.GetValueOrDefault(GT_EquipmentType.SupportUnit)
                ?.Exists(v => v.m_vNEList.Exists(vPet => vPet is { m_iSlotID: 0, m_iID: > 0 })) == true,
            GT_MissionType.Equipped_Extragear => Player.a_vUserGrowthData.CheckLoadedExtra(),
            GT_MissionType.Equipped_Skill => Player.a_vUserSkillEquippedData.GetIsEquipExistSkill(),
            _ => false,
        };
    }

    // A quest that an update took out of the game can't be finished: it must not hold up those behind it.
    public void GetCurrentProcessGuideQuest(ref G_MissionProgressData? vRetData) =>
        vRetData = m_dicQuestProgressData.Values.FirstOrDefault(v => v.State != GT_MissionStateType.End && Row<G_MissionData>(v.m_iID) is not null) ?? vRetData;

    /// <summary>Claimed, or put by an update where the player has already been: that one is never asked for. Ids rise along the chain.</summary>
    internal bool IsGuideQuestPassed(int iID) => m_dicQuestProgressData.GetValueOrDefault(iID) is { State: GT_MissionStateType.End }
        || m_dicQuestProgressData.Keys.Any(iOther => iOther > iID && Row<G_MissionData>(iOther) is not null);

    public void GetGuideQuestProgressData(int iID, out G_MissionProgressData? vRetData) => m_dicQuestProgressData.TryGetValue(iID, out vRetData);

    /// <summary>Claims a guide quest; who shows the quests then begins the next. The caller saves and flags.</summary>
    public void ClearGuideQuest(int iID)
    {
        if (!m_dicQuestProgressData.TryGetValue(iID, out var vEntry))
            return;
        vEntry.State = GT_MissionStateType.End;
        News.GuideQuestClaimed();
    }
}
