/*
 * Declares the row types of the Character tables, from stats and odds to gear, pets, wings and
 * artifacts. They are plain holders of public fields without methods: a writer fills one in an
 * object initializer and passes it to tables.Add, as Summons does with its own rows. A field that
 * the writer leaves out keeps the initializer given here or else the default of its type, which is
 * 0, false, null or the enum member numbered 0. Rows refer to each other by plain int IDs, so the
 * compiler can't tell a group number from an item number.
 */
namespace Lanternfall.Content;

/// <summary>
/// Shared columns of the three stat tables. The subclasses exist so that each can carry its own
/// Sheet attribute, and a field added here appears in all three.
/// </summary>
abstract class StatRowBase : Row
{
    /// <summary>
    /// TYPE is a Stat here and in ArtifactRow, but an Item in the gear rows, so the same name can't
    /// be read alike across tables.
    /// </summary>
    public Stat TYPE;
    public string? NAME_KEY;
    public string? SPRITE_KEY;
    public double STAT_VALUE;
    public double STAT_GROW_VALUE;
    public Coin COST_TYPE;
    public int COST_AMOUNT;
    /// <summary>
    /// This default holds for the stat tables alone. The gear rows further down have no initializer
    /// for their grow basis and start from the enum's zero value.
    /// </summary>
    public Basis COST_GROW_BASIS_TYPE = Basis.Initial;
    public double COST_GROW_VALUE;
    /// <summary>
    /// A stat that sets no cap has one level, not zero.
    /// </summary>
    public int MAX_LEVEL = 1;
    public Stat LOCK_TYPE;
    public int LOCK_VALUE;
    public bool UI_ON_OFF_TYPE;
    public double POWER_BASIS_VALUE;
    public double POWER_SCORE;
}

[Sheet("Character", "Stat")]
sealed class StatRow : StatRowBase;

[Sheet("Character", "Property")]
sealed class PropertyRow : StatRowBase;

[Sheet("Character", "WingStat")]
sealed class WingStatRow : StatRowBase
{
    /// <summary>
    /// A wing stat that sets neither field has a chance of 1 and a drop of 0. WingRow's own chance,
    /// GET_WING_STAT_SUCCESS_PROB, has no such default and starts at 0.
    /// </summary>
    public double SUCCESS_PROB = 1;
    public double SUCCESS_PROB_DOWN;
}

[Sheet("Character", "OverLevel")]
sealed class OverLevelRow : Row
{
    /// <summary>
    /// Equipment, costume, pet and wing rows have a column of the same name. RuneRow has none and
    /// carries its own step and cost columns instead.
    /// </summary>
    public int OVERLEVEL_GROUP_ID;
    public int NOW_OVERLEVEL_STEP;
    public int MAX_OVERLEVEL_STEP;
    public int START_LEVEL;
    public int MAX_LEVEL;
    public int OVERLEVEL_COST_VALUE;
    public int OVERLEVEL_COST_OBJECT_COUNT;
    public double LEVELUP_COST_GROW_VALUE;
}

[Sheet("Character", "Potential")]
sealed class PotentialRow : Row
{
    public Stat POTENTIAL_TYPE;
    /// <summary>
    /// Both arrays start empty and not null, so a row that sets only one of them still has a second
    /// array that can be looped over.
    /// </summary>
    [Lines(5)] public double[] POTENTIAL_MIN = [];
    [Lines(5)] public double[] POTENTIAL_MAX = [];
    public GT_PotentialConditionType POTENTIAL_OPEN_CONDITION_TYPE;
    public int POTENTIAL_OPEN_VALUE;
    public int POTENTIAL_RESET_COST_VALUE;
    public int PROB_GROUP_ID;
}

[Sheet("Character", "Probability")]
sealed class ProbabilityRow : Row
{
    public Prize TARGET_TYPE;
    public Class CLASS;
    public string? NAME_TEXT_KEY;
    public string? SPRITE_KEY;
    public Grade ITEM_GRADE;
    public Rarity ITEM_RARITY;
    /// <summary>
    /// What this number means depends on TARGET_TYPE: Summons supplies an equipment ID for
    /// Prize.Mount, but a skill or pet ID for the companion prizes.
    /// </summary>
    public int TARGET_TYPE_OR_ID;
    /// <summary>
    /// BigInteger like Gift.Count, so an amount may go beyond the range of int; it is 0 unless set.
    /// </summary>
    public BigInteger COUNT;
    public int PROB_GROUP_ID;
    /// <summary>
    /// A whole number, while Summons works out its weights as doubles, so a share such as 0.5 can't
    /// be kept here without scaling.
    /// </summary>
    public int PROB_VALUE;
}

[Sheet("Character", "Ability")]
sealed class AbilityRow : Row
{
    public int PROB_GROUP_ID;
    public int PROB_CLASS_ID;
    public Stat TYPE;
    public double MIN;
    public double MAX;
}

[Sheet("Character", "StartPossession")]
sealed class StartPossessionRow : Row
{
    public GT_StartPossessionType TYPE;
    public int DETAIL_TYPE;
    public int ITEM_ID;
    public int COUNT;
}

[Sheet("Character", "Equipment")]
sealed class EquipmentRow : Row
{
    /// <summary>
    /// Has no preset, unlike the costume, pet, rune and wing rows, because one table holds several
    /// kinds of gear; the writer must set it.
    /// </summary>
    public Item TYPE;
    public Grade GRADE;
    public Rarity RARITY;
    public string? NAME_TEXT_KEY;
    public string? DESC_TEXT_ID;
    public string? SPRITE_KEY;
    public string? ATTACHMENT_NAME;
    public bool IS_ANI;
    public int ANI_FRAME;
    [Lines(2)] public Effect[] HOLDING_EFFECT = [];
    [Lines(2)] public Effect[] EQUIP_EFFECT = [];
    public Coin LEVELUP_COST_TYPE;
    public int LEVELUP_COST_VALUE;
    public Basis LEVELUP_COST_GROW_BASIS_TYPE;
    public double LEVELUP_COST_GROW_VALUE;
    public int OVERLEVEL_GROUP_ID;
    public int SYNTHESIS_GET_ITEM_ID;
    public int POTENTIAL_ID;
}

[Sheet("Character", "Costume")]
sealed class CostumeRow : Row
{
    public Item TYPE = Item.Costume;
    public Grade GRADE;
    public string? NAME_TEXT_KEY;
    public string? DESC_TEXT_ID;
    public string? SPRITE_KEY;
    public string? ATTACHMENT_NAME;
    public bool IS_ANI;
    public int ANI_FRAME;
    public Shortcut SHORT_CUT_TYPE;
    [Lines(2)] public Effect[] HOLDING_EFFECT = [];
    /// <summary>
    /// Uses FixedEffect where the holding effects use Effect, as RIDE_EFFECT does for pets, so the
    /// two arrays can't be exchanged.
    /// </summary>
    [Lines(2)] public FixedEffect[] COSTUME_EFFECT = [];
    public Coin LEVELUP_COST_TYPE;
    public int LEVELUP_COST_VALUE;
    public Basis LEVELUP_COST_GROW_BASIS_TYPE;
    public double LEVELUP_COST_GROW_VALUE;
    public int OVERLEVEL_GROUP_ID;
    public int POTENTIAL_ID;
}

/// <summary>
/// The sheet's name differs from the class name, here and for RuneRow, so renaming the class
/// doesn't rename the sheet.
/// </summary>
[Sheet("Character", "SupportUnit")]
sealed class PetRow : Row
{
    public Item TYPE = Item.SupportUnit;
    public Grade GRADE;
    public string? NAME_TEXT_KEY;
    public string? DESC_TEXT_ID;
    public string? SPRITE_KEY;
    public string? ATTACHMENT_NAME;
    public bool IS_ANI;
    public int ANI_FRAME;
    [Lines(2)] public Effect[] HOLDING_EFFECT = [];
    [Lines(2)] public Effect[] EQUIP_EFFECT = [];
    [Lines(2)] public FixedEffect[] RIDE_EFFECT = [];
    public Coin LEVELUP_COST_TYPE;
    public int LEVELUP_COST_VALUE;
    public Basis LEVELUP_COST_GROW_BASIS_TYPE;
    public double LEVELUP_COST_GROW_VALUE;
    public int OVERLEVEL_GROUP_ID;
    public Coin TEARDOWN_GET_CURRENCY_TYPE;
    public int TEARDOWN_GET_VALUE;
    public int POTENTIAL_ID;
}

[Sheet("Character", "ExtraGear")]
sealed class RuneRow : Row
{
    public Item TYPE = Item.Extra;
    public Grade GRADE;
    public GT_ExtragearType EXTRA_GEAR_TYPE;
    public string? NAME_TEXT_KEY;
    public string? DESC_TEXT_ID;
    public string? SPRITE_KEY;
    public double WEIGHT_VALUE;
    public double WEIGHT_GROW_VALUE;
    [Lines(2)] public Effect[] EQUIP_EFFECT = [];
    public Coin LEVELUP_COST_TYPE;
    public int LEVELUP_COST_VALUE;
    public Basis LEVELUP_COST_GROW_BASIS_TYPE;
    public double LEVELUP_COST_GROW_VALUE;
    public int MAX_OVERLEVEL_STEP;
    public int START_MAX_LEVEL;
    public int RANDOM_LEVEL_EXPAND_MIN;
    public int RANDOM_LEVEL_EXPAND_MAX;
    public int OVERLEVEL_COST_VALUE;
    public Basis OVERLEVEL_COST_GROW_BASIS_TYPE;
    public double OVERLEVEL_COST_GROW_VALUE;
    public Coin TEARDOWN_GET_CURRENCY_TYPE;
    public int TEARDOWN_GET_VALUE;
    public int POTENTIAL_ID;
}

/// <summary>What waking a wing consumes: copies of an item, a pet or a skill.</summary>
readonly struct WakeUpResource(GT_WingWakeupResourceType type, int id, int count)
{
    /// <summary>
    /// The fields are set once from the constructor and can't change later. ID has a meaning only
    /// together with TYPE, as items, pets and skills are numbered apart.
    /// </summary>
    public readonly GT_WingWakeupResourceType TYPE = type;
    public readonly int ID = id;
    public readonly int COUNT = count;
}

[Sheet("Character", "Wing")]
sealed class WingRow : Row
{
    public Item TYPE = Item.Wing;
    public Grade GRADE;
    public string? NAME_TEXT_KEY;
    public string? SPRITE_KEY;
    public string? ATTACHMENT_NAME;
    public bool IS_ANI;
    public int ANI_FRAME;
    public double GET_WING_STAT_SUCCESS_PROB;
    [Lines(2)] public Effect[] HOLDING_EFFECT = [];
    [Lines(2)] public Effect[] EQUIP_EFFECT = [];
    public Coin LEVELUP_COST_TYPE;
    public int LEVELUP_COST_VALUE;
    public Basis LEVELUP_COST_GROW_BASIS_TYPE;
    public double LEVELUP_COST_GROW_VALUE;
    public int OVERLEVEL_GROUP_ID;
    public int ENCHANT_SLOT_COUNT;
    public int PROB_GROUP_ID;
    public int GET_CONDITION_CLEAR_STAGE_ID;
    public int GET_CONDITION_WING_STAT_LEVEL;
    public int WING_STAT_MAX_LEVEL;
    public int WAKE_UP_CONDITION_LEVEL;
    /// <summary>
    /// Empty unless set, so a wing without wake-up costs needs no placeholder entries.
    /// </summary>
    [Lines(4)] public WakeUpResource[] WAKE_UP_RESOURCE = [];
    public Coin WAKE_UP_CURRENCY_TYPE;
    public int WAKE_UP_COST;
    public Stat WAKE_UP_EFFECT_STAT_TYPE;
    public double WAKE_UP_EFFECT_VALUE;
    public int REQ_WING_ID;
    public string? HELP_TEXT_ID;
}

[Sheet("Character", "Artifact")]
sealed class ArtifactRow : Row
{
    public ArtifactKind ARTIFACT_TYPE;
    public Class CLASS;
    public string? CLASS_NAME_TEXT_KEY;
    public Stat TYPE;
    public string? NAME_KEY;
    public string? SPRITE_KEY;
    public double STAT_VALUE;
    public double STAT_GROW_VALUE;
    public Coin COST_TYPE;
    /// <summary>
    /// Starts at 0, not at 1 as in StatRowBase, since this row doesn't inherit from it.
    /// </summary>
    public int MAX_LEVEL;
    public double DOWN_PROB;
    public Coin SELL_CURRENCY;
    public int SELL_PRICE;
}
