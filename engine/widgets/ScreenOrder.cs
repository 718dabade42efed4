namespace Lanternfall.Engine;

/// <summary>
/// Everything of one kind that lies in panels, from the lowest to the topmost: by the depth and age of the
/// panel, then by its own depth, then by place in the tree. Drawing and touching go by the same order.
/// </summary>
internal sealed class ScreenOrder<T>(Func<T, int> depthOf, bool visibleOnly) where T : class
{
    /// <param name="Panel">Number of the panel that it lies in.</param>
    internal record struct Entry(T Thing, int Panel, float Alpha, Matrix3x2 Shift);

    record struct PanelPlace(Panel Panel, int Depth, Rect? Clip, Panel? Window, Panel Group, int GroupDepth);

    readonly List<PanelPlace> panels = [];
    int[] order = [], rank = [];
    Entry[] items = new Entry[64];
    ulong[] keys = new ulong[64];

    public int Count { get; private set; }
    public ref readonly Entry this[int index] => ref items[index];

    /// <summary>The part of the screen that the item's panel and those around it leave free; null for all of it.</summary>
    public Rect? ClipOf(in Entry item) => panels[item.Panel].Clip;

    /// <summary>The nearest panel around the item that comes and goes with a movement.</summary>
    public Panel? WindowOf(in Entry item) => panels[item.Panel].Window;

    public void Collect(SceneTree tree)
    {
        Clear();
        for (int i = 0; i < tree.Loaded.Count; i++)
            for (int j = 0; j < tree.Loaded[i].Roots.Count; j++)
                Visit(tree.Loaded[i].Roots[j], -1, 1, Matrix3x2.Identity);
        RankPanels();
        // The lowest bits leave room for what is tied to an item.
        for (int i = 0; i < Count; i++)
            keys[i] = (ulong)rank[items[i].Panel] << 48 | (ulong)(depthOf(items[i].Thing) - short.MinValue) << 32 | (uint)i << 8;
        for (int i = 0, tied = 0; i < Count; i++)
            if (items[i].Thing is IScreenItem { DrawnAfter: { } widget })
                Tie(i, widget, tied++);
        Array.Sort(keys, items, 0, Count);
    }

    /// <summary>Puts an item right after a widget; several go by their own depth, then by the order in which they came.</summary>
    void Tie(int index, Widget widget, int tied)
    {
        int place = 1 + Math.Clamp(depthOf(items[index].Thing), 0, 6) * 32 + Math.Min(tied, 31);
        for (int i = 0; i < Count; i++)
            if (ReferenceEquals(items[i].Thing, widget))
            {
                keys[index] = keys[i] + (uint)place;
                items[index].Panel = items[i].Panel;
                return;
            }
    }

    /// <summary>Lets go of everything, so that nothing destroyed is kept.</summary>
    public void Clear()
    {
        Array.Clear(items, 0, Count);
        panels.Clear();
        Count = 0;
    }

    void Visit(SceneObject thing, int around, float alpha, Matrix3x2 shift)
    {
        if (!thing.ActiveSelf)
            return;
        var components = thing.Components;
        bool any = false, list = false;
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] is not { Enabled: true } component)
                continue;
            if (component is Panel panel)
            {
                panels.Add(PlaceOf(panel, around < 0 ? default : panels[around]));
                around = panels.Count - 1;
                alpha *= panel.Alpha;
            }
            else if (component is Widget widget)
                alpha *= widget.Alpha;
            if (component is IShifting shifting)
                shifting.Shift(ref shift, ref alpha);
            any |= component is T;
            list |= component is Layout;
        }
        if (visibleOnly && alpha <= 0)
            return;
        if (any && around >= 0)
            for (int i = 0; i < components.Count; i++)
                if (components[i] is T and Component { Enabled: true })
                    Add(new Entry((T)(object)components[i], around, alpha, shift));
        // Of a long list only what may be seen is asked.
        var window = list && around >= 0 && panels[around].Clip is { } clip ? WindowOn(thing, clip) : null;
        for (int i = 0; i < thing.ChildCount; i++)
            if (window is not { } seen || Meet(seen, Widget.BoxOf(thing.Child(i))))
                Visit(thing.Child(i), around, alpha, shift);
    }

    /// <summary>The part of a list that its clip leaves free, and room around it for what items show outside their boxes.</summary>
    static Rect? WindowOn(SceneObject list, Rect clip)
    {
        const float room = 200;
        return Matrix3x2.Invert(ScreenSpace.PlaceOf(list), out var back)
            ? new Rect(clip.X - room, clip.Y - room, clip.Width + 2 * room, clip.Height + 2 * room).Through(back) : null;
    }

    static bool Meet(Rect a, Rect b) => a.X < b.Right && b.X < a.Right && a.Y < b.Top && b.Y < a.Top;

    void Add(in Entry item)
    {
        if (Count == items.Length)
        {
            Array.Resize(ref items, Count * 2);
            Array.Resize(ref keys, Count * 2);
        }
        items[Count++] = item;
    }

    static PanelPlace PlaceOf(Panel panel, in PanelPlace around)
    {
        int depth = panel.Depth;
        // All that a window holds lies in it, whatever its depth.
        var (group, groupDepth) = !panel.Modal && around.Group is { Modal: true } ? (around.Group, around.GroupDepth) : (panel, depth);
        return new PanelPlace(panel, depth, ClipOf(panel, around.Clip), panel.Motion != PanelMotion.None ? panel : around.Window, group, groupDepth);
    }

    static Rect? ClipOf(Panel panel, Rect? outer)
    {
        var view = panel.View;
        if (view.Width == 0 && view.Height == 0)
            return outer;
        var cut = view.Through(ScreenSpace.PlaceOf(panel.Object));
        // A side of 0 cuts nothing in that direction.
        if (view.Width == 0)
            cut = cut with { X = -10000, Width = 20000 };
        if (view.Height == 0)
            cut = cut with { Y = -10000, Height = 20000 };
        return outer is { } first ? first.Cut(cut) : cut;
    }

    void RankPanels()
    {
        if (rank.Length < panels.Count)
            (order, rank) = (new int[panels.Count * 2], new int[panels.Count * 2]);
        // Few, and nearly in order: each moves back past those that lie above it.
        for (int i = 0; i < panels.Count; i++)
        {
            int at = i;
            for (; at > 0 && Above(panels[order[at - 1]], panels[i]); at--)
                order[at] = order[at - 1];
            order[at] = i;
        }
        for (int i = 0; i < panels.Count; i++)
            rank[order[i]] = i;
    }

    static bool Above(in PanelPlace a, in PanelPlace b) => a.Group != b.Group
        ? a.GroupDepth > b.GroupDepth || a.GroupDepth == b.GroupDepth && a.Group.Since > b.Group.Since
        : a.Depth > b.Depth || a.Depth == b.Depth && a.Panel.Age > b.Panel.Age;
}

/// <summary>Moves what is drawn on its object and below, without moving the objects: the give of a pressed button.</summary>
internal interface IShifting
{
    /// <param name="shift">From the screen to the screen.</param>
    void Shift(ref Matrix3x2 shift, ref float alpha);
}
