/*
 * Runs stage 8 of this dungeon through FieldScene's usual course, with 4 seconds for the result
 * instead of 2.7.
 */
namespace Lanternfall.Gallery;

/// <summary>Against the clock.</summary>
sealed class Graveyard() : FieldScene(GT_FieldSubType.Dungeon_FallenAngelsCemetery, 0, 8)
{
    protected override float ResultTime => 4;
}
