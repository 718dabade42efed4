namespace Lanternfall;

/// <summary>A template by its resource path.</summary>
public sealed record Template(string Path)
{
    /// <summary>A new object as the last child of <paramref name="vParent"/>.</summary>
    public SceneObject? Create(SceneObject? vParent = null) => Templates.Create(Path, vParent);
}

/// <summary>A typeface by its resource path. The labels know their faces themselves; this only marks the choice.</summary>
public sealed record Font(string Path);
