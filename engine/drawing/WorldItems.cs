namespace Lanternfall.Engine;

/// <summary>
/// What the world shows: everything that lies in no panel. Units and loose effects are ordered from the
/// farthest to the nearest, then by age; within one, the order of the tree holds. Who is <see cref="InFront"/> comes last.
/// </summary>
internal sealed class WorldItems
{
    internal record struct Item(IScreenItem Thing, float Depth, long Age, int Place, float Alpha);

    /// <summary>Nearer than anything can be.</summary>
    const float Nearest = -1e6f;

    Item[] items = new Item[128];

    public int Count { get; private set; }
    public ReadOnlySpan<Item> All => items.AsSpan(0, Count);
    public List<Camera> Cameras { get; } = [];
    public List<Backdrop> Backdrops { get; } = [];

    public void Collect(SceneTree tree)
    {
        Clear();
        for (int i = 0; i < tree.Loaded.Count; i++)
            for (int j = 0; j < tree.Loaded[i].Roots.Count; j++)
                Visit(tree.Loaded[i].Roots[j], null, 1, false);
        items.AsSpan(0, Count).Sort(static (a, b) =>
            a.Depth != b.Depth ? b.Depth.CompareTo(a.Depth) : a.Age != b.Age ? a.Age.CompareTo(b.Age) : a.Place.CompareTo(b.Place));
    }

    /// <summary>Lets go of everything, so that nothing destroyed is kept.</summary>
    public void Clear()
    {
        Array.Clear(items, 0, Count);
        Count = 0;
        Cameras.Clear();
        Backdrops.Clear();
    }

    /// <param name="unit">The component whose object is the unit that all this belongs to.</param>
    void Visit(SceneObject thing, Component? unit, float alpha, bool front)
    {
        if (!thing.ActiveSelf)
            return;
        var components = thing.Components;
        for (int i = 0; i < components.Count; i++)
        {
            var component = components[i];
            // Units are what can be hit; what stands alone is a unit of its own.
            if (component is BoxCollider && unit is null)
                unit = component;
            if (!component.Enabled)
                continue;
            switch (component)
            {
                case Panel:
                    return;
                case InFront:
                    front = true;
                    break;
                case Camera camera:
                    Cameras.Add(camera);
                    break;
                case Backdrop backdrop:
                    Backdrops.Add(backdrop);
                    break;
                case IScreenItem item:
                    unit ??= component;
                    alpha *= component is Widget widget ? widget.Alpha : 1;
                    Add(new Item(item, front ? Nearest : unit.Object.DrawnPosition.Z, unit.Age, Count, alpha));
                    break;
            }
        }
        for (int i = 0; i < thing.ChildCount; i++)
            Visit(thing.Child(i), unit, alpha, front);
    }

    void Add(in Item item)
    {
        if (Count == items.Length)
            Array.Resize(ref items, Count * 2);
        items[Count++] = item;
    }
}
