namespace Lanternfall.Engine;

/// <summary>Draws the user interface: panels by depth and age, in each its items.</summary>
internal static class ScreenView
{
    public static void Draw(SceneTree tree, DrawList list) { }
}
