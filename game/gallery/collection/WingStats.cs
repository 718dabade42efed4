namespace Lanternfall.Gallery;

/// <summary>The stats that the trials ask for.</summary>
sealed class WingStats : WingScene
{
    protected override GT_UIShortcutType Shortcut => GT_UIShortcutType.Wing_Status;
}
