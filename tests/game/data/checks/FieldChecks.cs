/*
 * Checks the tables behind a fight: stages, dungeons, monsters and loot. StageChecks first looks
 * at the order of stages within their content, then at each stage alone through Stage, which hands
 * the entry item of a conquest to EntryItem. StageMarkChecks compares stage ids with the fixed
 * marks of the region. The other classes check dungeons, monsters with their status, and drops
 * with the draw groups they point to. All of them read rows and report through the helpers of
 * TableCheck, so a fault does not keep the rows after it from being checked.
 */
namespace Lanternfall.Tests.Game;

sealed class StageChecks : TableCheck
{
    // Fields have at least as many places where monsters appear.
    const int m_iFewestPlaces = 4;

    protected override void Run()
    {
        foreach (var vContent in Rows<G_StageData>().GroupBy(vStage => vStage.a_eSubType))
        {
            // Worlds count from 1, the groups of other content from 0. G_StageData finds no final
            // stage for worlds that start elsewhere.
            bool bWorlds = vContent.Key is GT_FieldSubType.Stage_Normal or GT_FieldSubType.Stage_Conquest;
            // Progress is compared by id, so ids rise along the road of play.
            Rises(vContent, "ID", vStage => vStage.a_iID);
            // DistinctBy leaves one stage for each group, so this counts the groups; the loop
            // below counts the stages inside each of them.
            Counts(vContent.DistinctBy(vStage => vStage.a_iGroup), "GROUP", vStage => vStage.a_iGroup, bWorlds ? 1 : 0);
            foreach (var vGroup in vContent.GroupBy(vStage => vStage.a_iGroup))
                Counts(vGroup, "STAGE_NUMBER", vStage => vStage.a_iStageNumber);
        }
        foreach (var vStage in Rows<G_StageData>())
            Stage(vStage);
    }

    /// <summary>
    /// Holds the rules for a single row: first those for all stages, then those for one type, and
    /// last those for one sub type.
    /// </summary>
    void Stage(G_StageData vStage)
    {
        // Whole division keeps the hundreds: SUB_TYPE 101 gives 1 and can't stand under a TYPE of
        // 200, which gives 2.
        Expect((int)vStage.a_eSubType / 100 == (int)vStage.a_eType / 100, vStage, "TYPE", "does not fit SUB_TYPE");
        // SUB_TYPE 101, GROUP 2 and STAGE_NUMBER 3 make 1010203. Group and number have two digits
        // each; a number of 100 would run into the next group. StageMarkChecks relies on this form
        // to get the sub type back from an id.
        Expect(vStage.a_iID == (int)vStage.a_eSubType * 10000 + vStage.a_iGroup * 100 + vStage.a_iStageNumber, vStage, "ID", "must be SUB_TYPE, GROUP and STAGE_NUMBER in one");
        List<int>? vMonsters = null;
        vStage.GetSpawnMonsterIDs(ref vMonsters);
        for (int i = 0; i < vMonsters!.Count; i++)
            Refers<G_MonsterData>(vStage, $"MONSTER_ID_{i + 1}", vMonsters[i]);
        // 0 means no loot of that kind. Which of them may not be 0 depends on the sub type and is
        // settled in the switch below.
        foreach (var (strColumn, iLoot) in new[] { ("DISPLAY_REWARD", vStage.a_iDisplayReward), ("NORMAL_REWARD", vStage.a_iNormalReward), ("CLEAR_REWARD", vStage.a_iClearReward) })
            if (iLoot != 0)
                RefersToGroup(vStage, strColumn, iLoot, (G_LootData vLoot) => vLoot.a_iGroup);
        // These three dungeons are won without a boss. For all others an id without a monster
        // gives null and is reported too.
        if (vStage.a_eSubType is not (GT_FieldSubType.Dungeon_KingsArsenal or GT_FieldSubType.Dungeon_SagesForest or GT_FieldSubType.Dungeon_FallenAngelsCemetery))
            Expect(Find<G_MonsterData>(vStage.a_iBossID)?.a_eType == GT_MonsterType.Boss, vStage, "BOSS_ID", "is no boss");
        Expect(vStage.a_fTimeLimit >= 20, vStage, "TIME_LIMIT", "also runs while the boss enters: at least 20");
        // Gauge, pool and spawn delay matter only for stages of this type, so other types may
        // leave them at 0.
        if (vStage.a_eType == GT_FieldType.Stage)
        {
            Expect(vStage.a_iBossSummonGaugeMaxValue > 0 && vStage.a_iBossSummonGaugeGetValue > 0, vStage, "BOSS_SUMMON_GAUGE_MAX_VALUE", "the boss can never be called");
            Expect(vStage.a_iMaxSpawnCount <= G_Constant.m_iMonsterPoolInitialSize, vStage, "MAX_SPAWN_COUNT", "is more than the pool holds ready");
            Expect(vStage.a_fSpawnDelay > 0.5f, vStage, "SPAWN_DELAY", "must be above 0.5");
        }
        // A sub type without a case has no further rules.
        switch (vStage.a_eSubType)
        {
            case GT_FieldSubType.Stage_Normal:
                Expect(vStage.a_iPetPointMax > 0 && vStage.a_iMonsterKillGetPetPoint > 0, vStage, "PET_POINT_MAX", "no pet can be ridden");
                Expect(vStage.a_iDisplayReward != 0 && vStage.a_iNormalReward != 0, vStage, "NORMAL_REWARD", "is missing");
                // Asked without a test for 0, unlike the loot above: a normal stage can't do
                // without an offline reward.
                RefersToGroup(vStage, "OFFLINE_REWARD", vStage.a_iOfflineReward, (G_OfflineRewardData vReward) => vReward.a_iGroupID);
                break;
            case GT_FieldSubType.Stage_Conquest:
                EntryItem(vStage);
                Expect(vStage.a_iClearReward != 0, vStage, "CLEAR_REWARD", "is missing");
                break;
            case GT_FieldSubType.Wing_Trial:
                Expect(vStage.a_iClearReward != 0, vStage, "CLEAR_REWARD", "is missing");
                break;
            case >= GT_FieldSubType.Dungeon_KingsArsenal and <= GT_FieldSubType.Dungeon_FallenAngelsCemetery or GT_FieldSubType.Dungeon_TempleDestiny:
                // With one point a kill, GOAL_POINT is also the number of monsters to beat, on
                // which the comparison with the spawn count below rests.
                Expect(vStage.a_iKillPoint == 1, vStage, "KILL_POINT", "must be 1: a sweep rolls the loot once a point");
                Expect(vStage.a_iGoalPoint > 0, vStage, "GOAL_POINT", "must be above 0");
                // Each of the places brings SPAWN_COUNT monsters, so 5 with 4 places allow a goal
                // of 20, and 21 could not be reached.
                Expect(vStage.a_iGoalPoint <= vStage.a_iSpawnCount * m_iFewestPlaces, vStage, "GOAL_POINT", "is more than there are monsters");
                break;
        }
    }

    /// <summary>
    /// The type of the entry item decides in which table its id is looked up.
    /// </summary>
    void EntryItem(G_StageData vStage)
    {
        const string strColumn = "ENTER_CONDITION_EQUIP_ITEM_ID";
        int iItem = vStage.a_iEnterConditionEquipItemID;
        switch (vStage.a_eEnterConditionEquipItemType)
        {
            // The range takes the types that are rows of the equipment table. eKind holds the one
            // that matched, so a ring can't stand in for a weapon.
            case >= GT_EquipmentType.Weapon and <= GT_EquipmentType.Neckless and var eKind:
                Expect(Find<G_EquipmentData>(iItem)?.a_eType == eKind, vStage, strColumn, "is no item of that type");
                break;
            case GT_EquipmentType.Wing: Refers<G_WingData>(vStage, strColumn, iItem); break;
            case GT_EquipmentType.SupportUnit: Refers<G_SupportUnitData>(vStage, strColumn, iItem); break;
            case GT_EquipmentType.Costume: Refers<G_CostumeData>(vStage, strColumn, iItem); break;
            // A type that is not set ends here as well, so each conquest stage has to name an
            // item.
            default: Expect(false, vStage, "ENTER_CONDITION_EQUIP_ITEM_TYPE", "lets nobody enter"); break;
        }
    }
}

/// <summary>Ids that code compares with.</summary>
sealed class StageMarkChecks : TableCheck
{
    protected override void Run()
    {
        bool bGlobal = Files.Region == GT_ServerIndex.Global;
        // Picks the marks of the region being checked; conquest has one for all regions. An id
        // divided by 10000 gives its SUB_TYPE, so a mark is compared only with stages of its own
        // content, and those must all stay below it.
        foreach (int iMark in new[]
        {
            G_Constant.m_iAllClearConquestStageID,
            bGlobal ? G_Constant.m_iAllClearKingsArsenalID_Global : G_Constant.m_iAllClearKingsArsenalID_KR,
            bGlobal ? G_Constant.m_iAllClearSagesForestID_Global : G_Constant.m_iAllClearSagesForestID_KR,
            bGlobal ? G_Constant.m_iAllClearFallenAngelsCemetery_Global : G_Constant.m_iAllClearFallenAngelsCemetery_KR,
        })
            foreach (var vStage in Rows<G_StageData>().Where(vStage => vStage.a_iID >= iMark && vStage.a_iID / 10000 == iMark / 10000))
                Expect(false, vStage, "ID", $"{iMark} means that all stages are cleared");
        // Worlds keep the order of their first rows, so the first entry is the first world in the
        // table. Without conquest stages the loop doesn't run and the empty array is never read.
        var vConquest = Rows<G_StageData>().Where(vStage => vStage.a_eSubType == GT_FieldSubType.Stage_Conquest).GroupBy(vStage => vStage.a_iGroup).ToArray();
        foreach (var vWorld in vConquest)
            Expect(vWorld.Count() == vConquest[0].Count(), vWorld.First(), "GROUP", "must have as many stages as the first world");
    }
}

sealed class DungeonChecks : TableCheck
{
    protected override void Run()
    {
        // Pages go from one sub type to the next.
        foreach (var vFamily in Rows<G_DungeonData>().GroupBy(vDungeon => vDungeon.a_eType))
            Counts(vFamily, "SUB_TYPE", vDungeon => (int)vDungeon.a_eSubType, (int)vFamily.Key);
        foreach (var vDungeon in Rows<G_DungeonData>())
        {
            // Turns the sub type into a place among the tickets: 201 gives 0 and so
            // Ticket_Arsenal. Special dungeons start 3 places further on, so the tickets must keep
            // their order in the enum.
            int iPlace = (int)vDungeon.a_eSubType % 100 - 1 + (vDungeon.a_eType == GT_FieldType.Dungeon_Special ? 3 : 0);
            Expect(vDungeon.a_eEnterCurrencyType == GT_CurrencyType.Ticket_Arsenal + iPlace, vDungeon, "ENTER_CURRENCY_TYPE", $"must be {GT_CurrencyType.Ticket_Arsenal + iPlace}");
            Expect(Rows<G_StageData>().Any(vStage => vStage.a_eSubType == vDungeon.a_eSubType), vDungeon, "SUB_TYPE", "has no stage");
        }
    }
}

sealed class MonsterChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vMonster in Rows<G_MonsterData>())
        {
            // Speeds and range are in the status row, which several monsters can share; it is
            // checked once in the second loop.
            Refers<G_MonsterStatusData>(vMonster, "STATUS_ID", vMonster.a_iStatusID);
            Expect(vMonster.a_eType is GT_MonsterType.Normal or GT_MonsterType.Boss, vMonster, "TYPE", "must be 1 or 2");
            Expect(vMonster.a_fHP > 0, vMonster, "HP", "must be above 0");
            Expect(vMonster.a_eType != GT_MonsterType.Boss || vMonster.a_bIsAggressive, vMonster, "AGGRESSIVE", "a boss must not roam");
            // One fault covers all three values and stands under UNIT_SIZE, whichever of them is
            // wrong. The status rows below do the same under ATTACK_SPEED.
            Expect(vMonster.a_fUnitSize > 0 && vMonster.a_fFXSize > 0 && vMonster.a_fAniAccel > 0, vMonster, "UNIT_SIZE", "size, effect size and speed must be above 0");
        }
        foreach (var vStatus in Rows<G_MonsterStatusData>())
            Expect(vStatus.a_fAttackSpeed > 0 && vStatus.a_fMoveSpeed > 0 && vStatus.a_fAttackRange > 0, vStatus, "ATTACK_SPEED", "speeds and range must be above 0");
    }
}

sealed class LootChecks : TableCheck
{
    protected override void Run()
    {
        // Gathered once for all loot rows. A group that doesn't exist gives an empty sequence
        // here, not an error.
        var vDraws = Rows<G_ProbabilityData>().ToLookup(vDraw => vDraw.a_iProbGroupID);
        foreach (var vLoot in Rows<G_LootData>())
        {
            // Each draw of the group must fit the loot's TYPE: currency and experience have one
            // each, while mounts, extra gear and wings all drop as items. Other targets never fit.
            Expect(vDraws[vLoot.a_iProbGroupID].All(vDraw => vDraw.a_eTargetType switch
            {
                GT_ProbTargetType.Currency => vLoot.a_eFieldRewardType == GT_FieldLootType.Currency,
                GT_ProbTargetType.Exp => vLoot.a_eFieldRewardType == GT_FieldLootType.Exp,
                GT_ProbTargetType.Mount or GT_ProbTargetType.Extragear or GT_ProbTargetType.Wing => vLoot.a_eFieldRewardType == GT_FieldLootType.Item,
                _ => false,
            }), vLoot, "PROB_GROUP_ID", "holds what monsters can't drop, or not as this TYPE");
            Expect(vDraws[vLoot.a_iProbGroupID].All(vDraw => vDraw.a_iCount > 0), vLoot, "PROB_GROUP_ID", "holds what comes 0 times");
            Expect(vLoot.a_iDropProb is > 0 and <= G_Constant.m_iMaxProbValue, vLoot, "DROP_PROB", "must lie between 1 and a million");
            // Needed besides the two checks of draws above, because All is true for an empty group
            // and would let a wrong id pass.
            RefersToGroup(vLoot, "PROB_GROUP_ID", vLoot.a_iProbGroupID, (G_ProbabilityData vDraw) => vDraw.a_iProbGroupID);
        }
        foreach (var vReward in Rows<G_OfflineRewardData>())
        {
            Expect(vReward.a_iCount > 0 && vReward.a_fDropProb > 0 && vReward.a_iRewardModulus > 0, vReward, "COUNT", "count, rate and modulus must be above 0");
            // VALUE is an id whose table depends on the reward's type. For an item, the equipment
            // must also be of the detail type that the row names.
            if (vReward.a_eOfflineRewardType == GT_OfflineRewardType.Currency)
                Refers<G_CurrencyData>(vReward, "VALUE", vReward.a_iValue);
            else if (vReward.a_eOfflineRewardType == GT_OfflineRewardType.Item)
                Expect(Find<G_EquipmentData>(vReward.a_iValue)?.a_eType == vReward.a_eDetailType, vReward, "VALUE", "is no equipment of that type");
        }
    }
}
