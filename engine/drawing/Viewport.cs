namespace Lanternfall.Engine;

/// <summary>The part of the window that shows the game, in pixels. It is as wide as the window.</summary>
/// <param name="Y">Rows of the window below it, and as many above.</param>
internal readonly record struct Viewport(int Y, int Width, int Height);
