namespace Lanternfall.Gallery;

/// <summary>Twenty suits of armour, and lanterns that count them.</summary>
sealed class Arsenal() : FieldScene(GT_FieldSubType.Dungeon_KingsArsenal, 0, 23)
{
    protected override float ResultTime => 4;
}
