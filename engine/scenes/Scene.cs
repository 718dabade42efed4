namespace Lanternfall.Engine;

/// <summary>A set of root objects that come and go together.</summary>
public sealed class Scene
{
    readonly List<SceneObject> roots = [];

    internal Scene(string name) => Name = name;

    public string Name { get; }
    public IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>True while a scene loaded in the background waits for its activation: nothing in it runs or is found.</summary>
    internal bool Held { get; set; }

    public SceneObject? FindRoot(string name) => roots.Find(r => r.Name == name);

    internal void Add(SceneObject root)
    {
        root.scene = this;
        roots.Add(root);
    }

    internal void Take(SceneObject root) => roots.Remove(root);
}
