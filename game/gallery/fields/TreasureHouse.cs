namespace Lanternfall.Gallery;

/// <summary>The dragon, and the best of all scores.</summary>
sealed class TreasureHouse() : ChallengeScene(GT_FieldSubType.Dungeon_TreasureHouse);
