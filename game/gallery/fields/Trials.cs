namespace Lanternfall.Gallery;

/// <summary>The judge, who calls for the next one by himself.</summary>
sealed class Trials() : ChallengeScene(GT_FieldSubType.Dungeon_HallOfTrials);
