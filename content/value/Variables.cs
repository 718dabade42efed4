namespace Lanternfall.Content;

/// <summary>The game's loose numbers. Rows that nothing reads keep a harmless value, so that the list stays whole.</summary>
static class Variables
{
    /// <summary>Account levels that open the six skill slots and the six talent slots: four in the first hour, the last two on the third and fifth day.</summary>
    static readonly int[] slotLevels = [1, 5, 9, 12, 66, 89];

    public static void Write(Tables tables)
    {
        var values = new Dictionary<Variable, double>
        {
            [Variable.ABILITY_RESET_COST] = 10, [Variable.ABILITY_PROB_GROUP_ID] = Draws.AbilityClasses, [Variable.ABILITY_SLOT_COUNT] = slotLevels.Length,
            [Variable.POTENTIAL_PROB_GROUP_ID] = Draws.PotentialClasses,
            [Variable.EXTRA_GEAR_START_LOAD_VALUE] = 30, [Variable.EXTRA_GEAR_INVENTORY_CAPACITY] = 200, [Variable.SUPPORT_UNIT_EQUIP_COUNT] = 3,
            [Variable.SYSTHESIS_COST_EQUIPMENT_COUNT] = 5,

            [Variable.SUMMON_AD_EQUIPMENT_COUNT] = 10, [Variable.SUMMON_RUBY_EQUIPMENT_1_COUNT] = 10, [Variable.SUMMON_RUBY_EQUIPMENT_2_COUNT] = 30,
            [Variable.SUMMON_RUBY_EQUIPMENT_1_COST] = 300, [Variable.SUMMON_RUBY_EQUIPMENT_2_COST] = 850,
            [Variable.SUMMON_AD_SKILL_COUNT] = 10, [Variable.SUMMON_RUBY_SKILL_1_COUNT] = 10, [Variable.SUMMON_RUBY_SKILL_2_COUNT] = 30,
            [Variable.SUMMON_RUBY_SKILL_1_COST] = 300, [Variable.SUMMON_RUBY_SKILL_2_COST] = 850,
            [Variable.SUMMON_AD_SUPPORT_UNIT_COUNT] = 5, [Variable.SUMMON_RUBY_SUPPORT_UNIT_1_COUNT] = 10, [Variable.SUMMON_RUBY_SUPPORT_UNIT_2_COUNT] = 30,
            [Variable.SUMMON_RUBY_SUPPORT_UNIT_1_COST] = 400, [Variable.SUMMON_RUBY_SUPPORT_UNIT_2_COST] = 1100,
            [Variable.SUMMON_AD_COOLTIME_S] = 3600, [Variable.SUMMON_AD_DAILY_LIMIT] = 24,
            [Variable.SUMMON_RUBY_ARTIFACT_1_COUNT] = 1, [Variable.SUMMON_RUBY_ARTIFACT_2_COUNT] = 10, [Variable.SUMMON_RUBY_ARTIFACT_1_COST] = 60, [Variable.SUMMON_RUBY_ARTIFACT_2_COST] = 550,
            [Variable.SUMMON_TALENT_ARTIFACT_1_COUNT] = 10, [Variable.SUMMON_TALENT_ARTIFACT_2_COUNT] = 30, [Variable.SUMMON_TALENT_ARTIFACT_3_COUNT] = 300,
            [Variable.SUMMON_TALENT_ARTIFACT_1_COST] = 300, [Variable.SUMMON_TALENT_ARTIFACT_2_COST] = 850, [Variable.SUMMON_TALENT_ARTIFACT_3_COST] = 8000,
            // "Exchange all" pays for each exchange but draws this many in all, so it must stay 1.
            [Variable.SUMMON_PIECE_ARTIFACT_COUNT] = 1, [Variable.SUMMON_PIECE_ARTIFACT_COST] = 50,
            [Variable.FINAL_GRADE_TYPE_EQUIPMENT] = (int)Grade.R, [Variable.FINAL_GRADE_TYPE_SKILL] = (int)Grade.HR, [Variable.FINAL_GRADE_TYPE_SUPPORT_UNIT] = (int)Grade.R,

            // Sleeping pays by the minute, twelve hours at most.
            [Variable.OFFLINE_REWARD_SAVE_TIME_UNIT_M] = 1, [Variable.OFFLINE_REWARD_SAVE_MAX_TIME_M] = 720,
            // No hero on foot ever gets faster than 10.2: a mount must not slow him down.
            [Variable.PET_RIDE_TIME_S] = 20, [Variable.PET_RIDE_MOVE_SPEED] = 12, [Variable.PET_POINT_MAX] = 100, [Variable.MONSTER_KILL_GET_PET_POINT] = 2,
            [Variable.DUNGEON_CEMETERY_STAGE_TIME_LIMIT_S] = 60, [Variable.DUNGEON_TEMPLE_BOSS_CRAZY_TIME_S] = 60, [Variable.ARENA_BATTLE_TIME_S] = 60,
            [Variable.CHANCE_PACKAGE_BUY_TIME_LIMIT_M] = 60, [Variable.CHANCE_PACKAGE_COOLTIME_M] = 720, [Variable.CHANCE_PACKAGE_MAX_APPEAR_COUNT] = 3,
            [Variable.CHANCE_PACKAGE_REMOVE_STAGE_ID] = Stages.Road(100), [Variable.RECOMMEND_PACKAGE_DISPLAY_MAX_COUNT] = 3,
        };
        // Two rows of levels open the talent slots, depending on who asks; they must agree.
        for (var slot = 0; slot < slotLevels.Length; slot++)
            values[Variable.SKILL_SLOT_1_OPEN_ACCOUNT_LEVEL + slot] = values[Variable.ABILITY_SLOT_1_OPEN_ACCOUNT_LEVEL + slot] = slotLevels[slot];

        foreach (var variable in Enum.GetValues<Variable>().Where(variable => variable != Variable.None))
            tables.Add(new VariableRow { ID = (int)variable, VARIABLE = variable.ToString(), VAR_VALUE = values.GetValueOrDefault(variable, 1) });
    }
}
