namespace Lanternfall.Engine;

/// <summary>Copies a live tree.</summary>
internal static class LiveCopy
{
    public static SceneObject Of(SceneObject source, SceneObject? parent) => throw new NotImplementedException();
}
