/*
 * Checks what the game gives out: rewards, starting possessions, weighted draws, rank bands,
 * attendance days and missions. A reward row can name a probability group, and the rows of that
 * group name the things drawn, so RewardChecks and ProbabilityChecks follow the two halves of that
 * path down to the item tables. Rewards that share an ID form a bundle, and other tables refer to
 * it by that ID. The classes share no state and report through the inherited helpers or
 * Files.Faults.
 */
namespace Lanternfall.Tests.Game;

sealed class RewardChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vReward in Rows<G_RewardData>())
        {
            if (vReward.a_iProbGroupID != 0)
                RefersToGroup(vReward, "PROB_GROUP_ID", vReward.a_iProbGroupID, (G_ProbabilityData vDraw) => vDraw.a_iProbGroupID);
            Expect(vReward.a_iCount > 0, vReward, "COUNT", "must be above 0");
            switch (vReward.a_eType)
            {
                // Must stand first. A reward with a group and VALUE 0 names nothing itself, so the
                // 0 must not be looked up in the table of its type. With both a group and a value
                // it goes on to the case of its type. None doesn't match here and ends in the
                // default.
                case not GT_RewardType.None when vReward is { a_iProbGroupID: not 0, a_iValue: 0 }: break;
                case GT_RewardType.Currency: Refers<G_CurrencyData>(vReward, "VALUE", vReward.a_iValue); break;
                case GT_RewardType.Skill: Refers<G_SkillData>(vReward, "VALUE", vReward.a_iValue); break;
                case GT_RewardType.Item: Item(vReward, "VALUE", vReward.a_eDetailType, vReward.a_iValue); break;
                case GT_RewardType.RemoveAD: break;
                default: Expect(false, vReward, "TYPE", "gives nothing"); break;
            }
        }
        // The column with the ID depends on the type: for a currency it is DETAIL_TYPE, for skills
        // and items ITEM_ID. For an item, DETAIL_TYPE holds the equipment type instead.
        foreach (var vOwned in Rows<G_StartPossessionData>())
            switch (vOwned.a_eType)
            {
                case GT_StartPossessionType.Currency: Refers<G_CurrencyData>(vOwned, "DETAIL_TYPE", vOwned.a_iDetailType); break;
                case GT_StartPossessionType.Skill: Refers<G_SkillData>(vOwned, "ITEM_ID", vOwned.a_iItemID); break;
                case GT_StartPossessionType.Item: Item(vOwned, "ITEM_ID", (GT_EquipmentType)vOwned.a_iDetailType, vOwned.a_iItemID); break;
                default: Expect(false, vOwned, "TYPE", "gives nothing"); break;
            }
    }

    /// <summary>
    /// Used for rewards and starting possessions alike. Four types have a table of their own; the
    /// rest share G_EquipmentData, so there the ID alone isn't enough and the row found must also
    /// have the type asked for. A missing row gives null and fails the same way.
    /// </summary>
    void Item(G_GlobalDataClass vRow, string strColumn, GT_EquipmentType eType, int iID)
    {
        switch (eType)
        {
            case GT_EquipmentType.Extra: Refers<G_ExtragearData>(vRow, strColumn, iID); break;
            case GT_EquipmentType.Wing: Refers<G_WingData>(vRow, strColumn, iID); break;
            case GT_EquipmentType.SupportUnit: Refers<G_SupportUnitData>(vRow, strColumn, iID); break;
            case GT_EquipmentType.Costume: Refers<G_CostumeData>(vRow, strColumn, iID); break;
            default: Expect(Find<G_EquipmentData>(iID)?.a_eType == eType, vRow, strColumn, $"there is no {eType} {iID}"); break;
        }
    }
}

sealed class ProbabilityChecks : TableCheck
{
    protected override void Run()
    {
        // GroupBy keeps the order of the table, so First is the row that stands first there. A
        // group has at least one row, so First can't throw.
        foreach (var vGroup in Rows<G_ProbabilityData>().GroupBy(vDraw => vDraw.a_iProbGroupID))
            // A draw of 0 falls on the first row, whatever its weight.
            Expect(vGroup.First().a_iProbValue > 0, vGroup.First(), "PROB_VALUE", "must be above 0 for the first of a group");
        foreach (var vDraw in Rows<G_ProbabilityData>())
            Target(vDraw);
        SummonPools();
    }

    void Target(G_ProbabilityData vDraw)
    {
        const string strColumn = "TARGET_TYPE_OR_ID";
        int iID = vDraw.a_iTargetTypeOrID;
        switch (vDraw.a_eTargetType)
        {
            case GT_ProbTargetType.Currency: Refers<G_CurrencyData>(vDraw, strColumn, iID); break;
            case GT_ProbTargetType.Extragear: Refers<G_ExtragearData>(vDraw, strColumn, iID); break;
            case GT_ProbTargetType.Wing: Refers<G_WingData>(vDraw, strColumn, iID); break;
            case GT_ProbTargetType.SupportUnit: Refers<G_SupportUnitData>(vDraw, strColumn, iID); break;
            case GT_ProbTargetType.Costume: Refers<G_CostumeData>(vDraw, strColumn, iID); break;
            case GT_ProbTargetType.Skill: Refers<G_SkillData>(vDraw, strColumn, iID); break;
            case GT_ProbTargetType.Artifact: Refers<G_ArtifactData>(vDraw, strColumn, iID); break;
            // A missing item is left to Refers; the comparison runs only for one that was found,
            // so it adds no second fault.
            case GT_ProbTargetType.Mount:
                Refers<G_EquipmentData>(vDraw, strColumn, iID);
                if (Find<G_EquipmentData>(iID) is { } vItem)
                    Expect((vItem.a_eGrade, vItem.a_eRarity) == (vDraw.a_eItemGrade, vDraw.a_eItemRarity), vDraw, "ITEM_GRADE", "grade and rarity must be those of the item");
                break;
        }
    }

    /// <summary>The odds that players see are the weights as parts of a million.</summary>
    void SummonPools()
    {
        var vDraws = Rows<G_ProbabilityData>().ToLookup(vDraw => vDraw.a_iProbGroupID);
        var vBundles = Rows<G_RewardData>().ToLookup(vReward => vReward.a_iRewardID);
        foreach (var vSummon in Rows<G_SummonData>())
        {
            Expect(vBundles[vSummon.a_iRewardID].Count() == 1, vSummon, "REWARD_ID", "must name a reward of one row: each row is drawn");
            // A reward with an unknown group sums to 0 and is reported. Weights of 700000 and
            // 300000 pass; 700000 and 299999 don't. An unknown REWARD_ID makes this loop empty, so
            // only the check above reports it.
            foreach (var vReward in vBundles[vSummon.a_iRewardID])
                Expect(vDraws[vReward.a_iProbGroupID].Sum(vDraw => vDraw.a_iProbValue) == G_Constant.m_iMaxProbValue, vReward, "PROB_GROUP_ID", "the weights of the group must make a million");
        }
    }
}

sealed class RankChecks : TableCheck
{
    protected override void Run()
    {
        // The last band is the one that stands last in the table, not the one with the highest
        // rank.
        foreach (var vContents in Rows<G_RankRewardData>().GroupBy(vBand => vBand.a_eContentsType))
            Expect(vContents.Last() is { a_iBeginRank: 0, a_iEndRank: 0 }, vContents.Last(), "BEGIN_RANK", "the last band must be 0 to 0, for everybody else");
        foreach (var vBand in Rows<G_RankRewardData>())
            RefersToGroup(vBand, "REWARD_ID", vBand.a_iRewardID, (G_RewardData vReward) => vReward.a_iRewardID);
        Scores(Rows<G_TreasureHouseRankReward>());
        Scores(Rows<G_TestHallRankRewardData>());
    }

    /// <summary>
    /// Serves both score tables through their generic base class, so a rule added here holds for
    /// both.
    /// </summary>
    void Scores<T>(IEnumerable<T> vBands) where T : G_ScoreRewardData<T>
    {
        Counts(vBands, "ID", vBand => vBand.a_iID);
        Rises(vBands, "SCORE", vBand => vBand.a_iScore);
        foreach (var vBand in vBands)
        {
            // Only the band with ID 1 is free of this, so it can begin at a score of 0.
            Expect(vBand.a_iScore > 0 || vBand.a_iID == 1, vBand, "SCORE", "must be above 0");
            Refers<G_CurrencyData>(vBand, "CURRENCY_TYPE", (int)vBand.a_eCurrencyType);
        }
    }
}

sealed class AttendanceChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vCalendar in Rows<G_AttendanceData>().GroupBy(vDay => vDay.a_eType))
            Counts(vCalendar, "DAY", vDay => vDay.a_iDay);
        var vBundles = Rows<G_RewardData>().ToLookup(vReward => vReward.a_iRewardID);
        foreach (var vDay in Rows<G_AttendanceData>())
        {
            RefersToGroup(vDay, "REWARD_ID", vDay.a_iRewardID, (G_RewardData vReward) => vReward.a_iRewardID);
            // Looks at the first row of the bundle alone, and only for Normal calendars. A bundle
            // that doesn't exist gives null and fails too.
            Expect(vDay.a_eType != GT_AttendanceType.Normal || vBundles[vDay.a_iRewardID].FirstOrDefault()?.a_eType == GT_RewardType.Currency, vDay, "REWARD_ID", "must begin with a currency: nothing else has a picture there");
        }
        // Without either the calendar opens at every start and can't be closed.
        if (!Rows<G_AttendanceData>().Any(vDay => vDay.a_eType == GT_AttendanceType.Normal))
            Files.Faults.Add("Attendance: there are no days of the type Normal");
        if (!Rows<G_PassData>().Any(vPass => vPass.a_eType == GT_PassType.Attendence))
            Files.Faults.Add("Shop Pass: there is none of the type Attendence");
    }
}

sealed class MissionChecks : TableCheck
{
    // Nothing in the game reports these.
    static readonly int[] m_arraySilent = [4, 5, 21, 65, 91, 92, 93];

    // Never counted or shown; the last three only in the Global region.
    static readonly int[] m_arrayHidden =
    [
        G_Constant.m_iRepeatQuest_ResetAbility, G_Constant.m_iRepeatQuest_Summon,
        G_Constant.m_iRepeatQuest_Reset_Weapon_Potential, G_Constant.m_iRepeatQuest_Reset_Costume_Potential, G_Constant.m_iRepeatQuest_Reset_Wing_Enchant,
    ];

    protected override void Run()
    {
        // Takes entries from the front, so the order of m_arrayHidden matters: one for all regions
        // must stand before the three for Global, and both counts must grow with it.
        var vHidden = m_arrayHidden.Take(Files.Region == GT_ServerIndex.Global ? 5 : 2).ToArray();
        var vQuests = Rows<G_MissionData>().Where(vMission => vMission.a_eCategory == GT_MissionCategory.Quest);
        Rises(vQuests, "ID", vQuest => vQuest.a_iID);
        // A quest with ORDER 12 needs the ID 10001200. Since the IDs must rise, the ORDER must
        // rise with them.
        foreach (var vQuest in vQuests)
            Expect(vQuest.a_iID == 10000000 + vQuest.a_iOrder * 100, vQuest, "ID", "must hold the ORDER");
        foreach (var vMission in Rows<G_MissionData>())
        {
            Expect(!m_arraySilent.Contains((int)vMission.a_eType), vMission, "TYPE", $"{vMission.a_eType} is reported by nothing");
            Expect(!vHidden.Contains(vMission.a_iID), vMission, "ID", "is never counted");
            Expect(vMission.a_iTargetValue >= 1, vMission, "TARGET_VALUE", "must be at least 1");
            MayRefer<G_MissionData>(vMission, "REQ_MISSION_ID", vMission.a_iReqMissionID);
            MayRefer<G_PassData>(vMission, "LINK_PASS_ID", vMission.a_iLinkPassID);
            // Missions of a pass need no reward of their own; the levels in G_PassProductData
            // carry the rewards.
            if (vMission.a_eCategory != GT_MissionCategory.PassMission)
                RefersToGroup(vMission, "NORMAL_REWARD_ID", vMission.a_iNormalRewardID, (G_RewardData vReward) => vReward.a_iRewardID);
            MayRefer<G_StageData>(vMission, "CONDITION_VALUE", vMission.a_iConditionValue);
            Expect(vMission.a_eType != GT_MissionType.Clear_FieldStage_First || vMission.a_iConditionValue != 0, vMission, "CONDITION_VALUE", "must name the stage");
        }
    }
}
