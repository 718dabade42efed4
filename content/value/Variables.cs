namespace Lanternfall.Content;

/// <summary>The game's loose numbers. Rows without a use keep a sensible value, so that the list stays whole.</summary>
static class Variables
{
    static readonly Dictionary<Variable, double> values = new()
    {
        [Variable.ABILITY_RESET_COST] = 10,
        [Variable.ABILITY_SLOT_COUNT] = 6,
        [Variable.EXTRA_GEAR_START_LOAD_VALUE] = 50,
        [Variable.EXTRA_GEAR_INVENTORY_CAPACITY] = 200,
        [Variable.SYSTHESIS_COST_EQUIPMENT_COUNT] = 5,
        [Variable.OFFLINE_REWARD_SAVE_TIME_UNIT_M] = 1,
        [Variable.OFFLINE_REWARD_SAVE_MAX_TIME_M] = 720,
        [Variable.PET_RIDE_TIME_S] = 20,
        [Variable.PET_RIDE_MOVE_SPEED] = 8,
        [Variable.SUMMON_PIECE_ARTIFACT_COUNT] = 1,
        [Variable.SUMMON_PIECE_ARTIFACT_COST] = 10,
    };

    /// <summary>Account levels that open the skill slots, and the ability slots.</summary>
    static readonly int[] slotLevels = [1, 5, 10, 20, 35, 50];

    public static void Write(Tables tables)
    {
        for (var slot = 0; slot < slotLevels.Length; slot++)
            values[Variable.SKILL_SLOT_1_OPEN_ACCOUNT_LEVEL + slot] = values[Variable.ABILITY_SLOT_1_OPEN_ACCOUNT_LEVEL + slot] = slotLevels[slot];
        foreach (var variable in Enum.GetValues<Variable>().Where(variable => variable != Variable.None))
            tables.Add(new VariableRow { ID = (int)variable, VARIABLE = variable.ToString(), VAR_VALUE = values.GetValueOrDefault(variable, 1) });
    }
}
