/*
 * Checks the tables of items: IDs across sheets, level-up costs, equipment, runes, wings,
 * artifacts and skills. Each class walks its rows in Run and reports through the inherited
 * helpers; WingChecks and SkillChecks pass single resources and levels on to a method of their
 * own. Equipment and wings are chains in which a row is compared with its neighbour, so the order
 * of rows is part of what is checked. The only field is the fixed grade list of RuneChecks.
 */
namespace Lanternfall.Tests.Game;

sealed class ItemIdChecks : TableCheck
{
    protected override void Run()
    {
        // A reward cell knows only the id and looks for it among all items.
        var dicOwner = new Dictionary<int, G_GlobalDataClass>();
        // The first row with an ID becomes its owner. A later one fails TryAdd, which proves that
        // the key exists, and then passes only if it has the same type as the owner; so a repeat
        // within one sheet is not reported here.
        foreach (var vItem in Owned().OfType<G_ItemData>())
            Expect(dicOwner.TryAdd(vItem.a_iID, vItem) || dicOwner[vItem.a_iID].GetType() == vItem.GetType(), vItem, "ID", "belongs to an item of another sheet too");
    }
}

sealed class LevelUpCostChecks : TableCheck
{
    protected override void Run()
    {
        // Costumes have one level.
        foreach (var v in Owned().Where(v => v is not G_CostumeData))
        {
            Refers<G_CurrencyData>(v, "LEVELUP_COST_TYPE", (int)v.a_eLevelupCostType);
            Expect(v.a_iLevelupCostValue > 0, v, "LEVELUP_COST_VALUE", "must be above 0");
            Expect(v.a_eLevelupCostGrowBasisType != GT_CalcValueBasisType.None, v, "LEVELUP_COST_GROW_BASIS_TYPE", "makes every level after the first free");
        }
    }
}

sealed class EquipmentChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vKind in Rows<G_EquipmentData>().GroupBy(vItem => vItem.a_eType))
        {
            // "Recommended" compares ids, and the synthesis of all runs once down the list.
            Rises(vKind, "ID", vItem => vItem.a_iID);
            // Tuples compare by their first element and by the second only on a tie, so a step
            // from (2, 4) to (3, 1) rises: grade outweighs rarity.
            Rises(vKind, "RARITY", vItem => ((int)vItem.a_eGrade, (int)vItem.a_eRarity));
            var vItems = vKind.ToArray();
            for (int i = 0; i < vItems.Length; i++)
            {
                // The items of a kind form a chain in table order, which GroupBy keeps: IDs 11, 12
                // and 13 need the values 12, 13 and 0.
                int iNext = i + 1 < vItems.Length ? vItems[i + 1].a_iID : 0;
                Expect(vItems[i].a_iSynthesisGetItemID == iNext, vItems[i], "SYNTHESIS_GET_ITEM_ID", $"must be {iNext}, the next item of its kind");
                MayRefer<G_PotentialData>(vItems[i], "POTENTIAL_ID", vItems[i].a_iPotentialID);
            }
        }
        foreach (var vCostume in Rows<G_CostumeData>())
            Refers<G_PotentialData>(vCostume, "POTENTIAL_ID", vCostume.a_iPotentialID);
    }
}

sealed class RuneChecks : TableCheck
{
    static readonly GT_Grade[] m_arrayGrade = [GT_Grade.C, GT_Grade.B, GT_Grade.A, GT_Grade.S];

    protected override void Run()
    {
        foreach (var vRune in Rows<G_ExtragearData>())
        {
            bool bCore = vRune.a_eExtragearType == GT_ExtragearType.Core;
            // An "or" with bCore works as an "if": this line binds parts only, the next one cores
            // only.
            Expect(bCore || vRune.a_fWeightValue > 0, vRune, "WEIGHT_VALUE", "must be above 0 for a part");
            Expect(!bCore || vRune.a_vEquipEffects.Count > 0, vRune, "EQUIP_EFFECT_1_TYPE", "a core must carry");
            Expect(m_arrayGrade.Contains(vRune.a_eGrade), vRune, "GRADE", "has no switch in the decomposition");
            Expect(vRune.a_iStartMaxlevel >= 1, vRune, "START_MAX_LEVEL", "must be at least 1");
            Expect(vRune.a_iRandomExpandLevelMax >= vRune.a_iRandomExpandLevelMin, vRune, "RANDOM_LEVEL_EXPAND_MAX", "must not be below the minimum");
            // The first rune sets the type for all. If it is the odd one out, the faults fall on
            // the others.
            Expect(vRune.a_eTeardownGetCurrencyType == Rows<G_ExtragearData>().First().a_eTeardownGetCurrencyType, vRune, "TEARDOWN_GET_CURRENCY_TYPE", "must be the same for all runes");
        }
    }
}

sealed class WingChecks : TableCheck
{
    protected override void Run()
    {
        Rises(Rows<G_WingData>(), "ID", vWing => vWing.a_iID);
        Rises(Rows<G_WingData>(), "GET_CONDITION_WING_STAT_LEVEL", vWing => vWing.a_iGetConditionWingStatLevel);
        // The wing of the row before, null for the first row. There REQ_WING_ID must be 0 and the
        // stat level asked for may be at most 1.
        G_WingData? vBefore = null;
        foreach (var vWing in Rows<G_WingData>())
        {
            Expect(vWing.a_iReqWingID == (vBefore?.a_iID ?? 0), vWing, "REQ_WING_ID", "must be the wing of the row before");
            Expect(vWing.a_iGetConditionWingStatLevel <= (vBefore?.a_iWingStatMaxLevel ?? 1), vWing, "GET_CONDITION_WING_STAT_LEVEL", "can't be reached with the wing before");
            Expect(vWing.a_fGetWingStatSuccessProb is > 0 and <= 1, vWing, "GET_WING_STAT_SUCCESS_PROB", "must lie above 0 and up to 1");
            // An unknown stage gives null, which equals no field type, so a missing stage and one
            // of another type get the same fault.
            Expect(Find<G_StageData>(vWing.a_iGetConditionClearStageID)?.a_eType == GT_FieldType.Wing_Trial, vWing, "GET_CONDITION_CLEAR_STAGE_ID", "is no stage of the wing trial");
            RefersToGroup(vWing, "PROB_GROUP_ID", vWing.a_iProbGroupID, (G_ProbabilityData vDraw) => vDraw.a_iProbGroupID);
            Refers<G_CurrencyData>(vWing, "WAKE_UP_CURRENCY_TYPE", (int)vWing.a_eWakeupCurrencyType);
            foreach (var vResource in vWing.a_vWakeupResources)
                Resource(vWing, vResource);
            // Must come last, as the checks above still need the row before.
            vBefore = vWing;
        }
    }

    void Resource(G_WingData vWing, G_WingWakeupResourceData vResource)
    {
        Expect(vResource.a_iResourceCount > 0, vWing, "WAKE_UP_RESOURCE_COUNT", "must be above 0");
        // Support units and skills have tables of their own. The other types are matched by
        // distance: a resource type two places after its Weapon needs equipment two places after
        // GT_EquipmentType.Weapon. So both enums must number these kinds in the same order. An
        // unknown ID gives null and fails.
        if (vResource.a_eResourceType == GT_WingWakeupResourceType.SupportUnit)
            Refers<G_SupportUnitData>(vWing, "WAKE_UP_RESOURCE_ID", vResource.a_iResourceID);
        else if (vResource.a_eResourceType == GT_WingWakeupResourceType.Skill)
            Refers<G_SkillData>(vWing, "WAKE_UP_RESOURCE_ID", vResource.a_iResourceID);
        else
            Expect(Find<G_EquipmentData>(vResource.a_iResourceID)?.a_eType == GT_EquipmentType.Weapon + (vResource.a_eResourceType - GT_WingWakeupResourceType.Weapon),
                vWing, "WAKE_UP_RESOURCE_ID", "is no such equipment");
    }
}

sealed class ArtifactChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vArtifact in Rows<G_ArtifactData>())
        {
            bool bNormal = vArtifact.a_eArtifactType == GT_ArtifactType.Normal;
            // Normal artifacts take 131 to 144, the others 145 to 150. So 140 passes for Normal
            // alone and 147 for the others alone; 160 on one that isn't Normal gets through the
            // first half and is stopped by the second.
            Expect((int)vArtifact.a_eCostType is >= 131 and <= 144 == bNormal && (int)vArtifact.a_eCostType is >= 131 and <= 150, vArtifact, "COST_TYPE", "must be a currency of its kind");
            Expect(Rows<G_ArtifactData>().Count(vOther => vOther.a_eCostType == vArtifact.a_eCostType) == 1, vArtifact, "COST_TYPE", "belongs to another artifact too");
            Expect(vArtifact.a_eClass != GT_Class.None, vArtifact, "CLASS", "is missing");
            Expect(vArtifact.a_iMaxLevel > 0, vArtifact, "MAX_LEVEL", "must be above 0");
            Refers<G_CurrencyData>(vArtifact, "SELL_CURRENCY", (int)vArtifact.a_eSellCurrency);
        }
    }
}

sealed class SkillChecks : TableCheck
{
    protected override void Run()
    {
        foreach (var vSkill in Rows<G_SkillData>())
        {
            Refers<G_CurrencyData>(vSkill, "TEARDOWN_GET_CURRENCY_TYPE", (int)vSkill.a_eTeardownGetCurrencyType);
            // The ending must be there exactly when both conditions hold, so outside the Global
            // region no key may have it.
            Expect(vSkill.a_strDescKey.EndsWith("_gb") == (Files.Region == GT_ServerIndex.Global && Protects(vSkill)), vSkill, "DESC_KEY",
                "must tell of a skill that only protects, and of no other, that no monster of this server hurts");
        }
        foreach (var vSkill in Rows<G_SkillData>().Where(v => v.a_eApplyType == GT_SkillApplyType.Active))
        {
            // Casts look by the id of the shape, lists by that of the skill.
            Expect(vSkill.a_iShapeID == vSkill.a_iID, vSkill, "SHAPE_ID", "must be the id of the skill");
            Refers<G_SkillShapeData>(vSkill, "ID", vSkill.a_iID);
            Refers<G_SkillLevelData>(vSkill, "ID", vSkill.a_iID);
            Expect(Find<G_SkillLevelData>(vSkill.a_iID)?.a_eSkillType == vSkill.a_eType, vSkill, "TYPE", "differs from the one in SkillLevel");
        }
        foreach (var vLevel in Rows<G_SkillLevelData>())
            Level(vLevel);
        foreach (var vBuff in Rows<G_BuffData>())
            Expect(vBuff.a_fTime > 0, vBuff, "TIME", "must be above 0");
        foreach (var vBuff in Rows<G_AdBuffData>())
            Expect(vBuff.a_iTime > 0 && vBuff.a_iExp > 0, vBuff, "TIME", "time and EXP must be above 0");
    }

    /// <summary>
    /// An active skill is judged by the buff under its own ID, any other by its holding effects.
    /// All is true for an empty list, so a skill without holding effects counts as one that
    /// protects.
    /// </summary>
    bool Protects(G_SkillData vSkill) => vSkill.a_eApplyType == GT_SkillApplyType.Active
        ? Find<G_BuffData>(vSkill.a_iID)?.a_eType == GT_BuffType.Increase_Defense
        : vSkill.a_vHoldingEffects.All(v => v.a_eStatType is GT_BaseStatType.Base_Increase_HP or GT_BaseStatType.Base_Increase_Defense or GT_BaseStatType.Base_Increase_Recovery);

    void Level(G_SkillLevelData vLevel)
    {
        Expect(vLevel.a_iHitCount >= 1, vLevel, "HIT_COUNT", "must be at least 1: damage is divided by it");
        Expect(vLevel.a_iDetectCount >= 1, vLevel, "DETECT_COUNT", "must be at least 1: damage is divided by it");
        MayRefer<G_BuffData>(vLevel, "BUFF_ID", vLevel.a_iBuffID);
        // Types without a case get only the checks around the switch.
        switch (vLevel.a_eSkillType)
        {
            case GT_SkillType.Shoot:
                Expect(vLevel.a_fSpeed > 0, vLevel, "SPEED", "must be above 0 for what flies");
                break;
            case GT_SkillType.Buff:
                Refers<G_BuffData>(vLevel, "BUFF_ID", vLevel.a_iBuffID);
                break;
            case GT_SkillType.Summon:
                Expect(vLevel.a_iSummonCount > 0, vLevel, "SUMMON_COUNT", "must be above 0");
                Expect(vLevel.a_fLifeTime > 0, vLevel, "LIFE_TIME", "must be above 0");
                Expect(vLevel.a_iSummonType is 1 or 2, vLevel, "SUMMON_TYPE", "must be 1 or 2");
                Refers<G_MonsterStatusData>(vLevel, "UNIT_STATUS_ID", vLevel.a_iUnitStatusID);
                break;
        }
        // The pattern also fails when no shape has the ID of the level. Buff skills are exempt.
        if (vLevel.a_eSkillType != GT_SkillType.Buff)
            Expect(Find<G_SkillShapeData>(vLevel.a_iID) is { a_strRangeDetectorID: not ("" or "none") }, vLevel, "ID", "its shape has no RANGE_DETECTOR_ID, so a cast would never end");
    }
}
