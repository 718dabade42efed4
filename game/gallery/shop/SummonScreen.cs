namespace Lanternfall.Gallery;

/// <summary>The keeper and his lantern; <c>--with pets</c> opens another tab.</summary>
sealed class SummonScreen : SummonScene
{
    protected override void Play() => OpenSummon(With == "pets" ? GT_UIShortcutType.Spawn_Pet : GT_UIShortcutType.None);
}
