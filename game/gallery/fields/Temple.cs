namespace Lanternfall.Gallery;

/// <summary>First the lanterns, then the keeper.</summary>
sealed class Temple() : FieldScene(GT_FieldSubType.Dungeon_TempleDestiny, 0, 23)
{
    protected override bool HasBoss => true;
    protected override float ResultTime => 4;
}
