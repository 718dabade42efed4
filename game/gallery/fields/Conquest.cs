namespace Lanternfall.Gallery;

/// <summary>A place by night: its banner fills until its lord comes.</summary>
sealed class Conquest() : FieldScene(GT_FieldSubType.Stage_Conquest, 5, 6)
{
    protected override bool HasBoss => true;
}
