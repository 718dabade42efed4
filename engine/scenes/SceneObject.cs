namespace Lanternfall.Engine;

/// <summary>
/// A thing in a scene: a name, a place in the tree, a transform, a layer and components.
/// Left-handed, y up, the camera looks along +z.
/// </summary>
public sealed partial class SceneObject : EngineObject
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    internal readonly SceneTree Tree;
    bool activeSelf = true;
    string name;

    public SceneObject(string name = "", SceneObject? parent = null) : this(name, parent, quiet: false) { }

    /// <param name="quiet">Stays inactive until <see cref="RefreshActive"/>: templates fill a whole tree before its first hook.</param>
    internal SceneObject(string name, SceneObject? parent, bool quiet)
    {
        this.name = name;
        Tree = Host.Current.Tree;
        Layer = parent == null ? 0 : parent.Layer;
        if (parent == null)
            Tree.ActiveScene.Add(this);
        else
            Attach(parent);
        ActiveInHierarchy = !quiet && ShouldBeActive;
    }

    public override string Name
    {
        get => name;
        set => name = value;
    }

    public SceneObject? Parent { get; private set; }

    /// <summary>The scene this object lives in; that of its root.</summary>
    public Scene Scene => Parent is null ? scene! : Parent.Scene;
    internal Scene? scene;

    /// <summary>A number from 0 to 31, see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>The path of the template this object was made from, if any.</summary>
    public string? Template { get; internal set; }

    public IReadOnlyList<SceneObject> Children => children;
    public int ChildCount => children.Count;
    public SceneObject Child(int index) => children[index];
    public IReadOnlyList<Component> Components => components;

    /// <summary>Place among the siblings, inactive ones included.</summary>
    public int SiblingIndex
    {
        get => Parent is null ? 0 : Parent.children.IndexOf(this);
        set
        {
            if (Parent is null)
                return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.ChildrenChanged();
        }
    }

    /// <summary>The object's own switch.</summary>
    public bool ActiveSelf => Alive && activeSelf;

    /// <summary>Active, and so is everything above it.</summary>
    public bool ActiveInHierarchy { get; private set; }

    /// <summary>
    /// Switching off ends at once all routines on the object and below it; animators, tweens and figures
    /// go on where they were when it is switched on again.
    /// </summary>
    public void SetActive(bool active)
    {
        if (Gone(nameof(SetActive)) || activeSelf == active)
            return;
        activeSelf = active;
        RefreshActive();
        Parent?.ChildrenChanged();
    }

    /// <summary>Makes this object the last child of <paramref name="parent"/>, or a root of the active scene.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = false)
    {
        if (Gone(nameof(SetParent)))
            return;
        for (var above = parent; above is not null; above = above.Parent)
            if (ReferenceEquals(above, this))
                throw new ArgumentException($"{Path} cannot hang below itself.", nameof(parent));
        var (position, rotation) = (Position, Rotation);
        Detach();
        if (parent == null)
            Tree.ActiveScene.Add(this);
        else
            Attach(parent);
        MoveChanged();
        if (keepWorldPlace)
            (Position, Rotation) = (position, rotation);
        RefreshActive();
    }

    public T AddComponent<T>() where T : Component => (T)AddComponent(typeof(T));

    /// <summary>The component can be found before its created hook runs.</summary>
    public Component AddComponent(Type type)
    {
        var component = Adopt((Component)Activator.CreateInstance(type, nonPublic: true)!);
        if (ActiveInHierarchy)
        {
            component.Create();
            component.UpdateRunning();
        }
        return component;
    }

    /// <summary>Adds a component without running its hooks: templates fill the fields of a whole tree first.</summary>
    internal Component Adopt(Component component)
    {
        component.Object = this;
        components.Add(component);
        return component;
    }

    public T? GetComponent<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && component.Alive)
                return found;
        return null;
    }

    /// <summary>The first on this object or above it.</summary>
    public T? GetComponentAbove<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.GetComponent<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first on this object or below it, in the order of the tree.</summary>
    public T? GetComponentBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveInHierarchy)
            return null;
        if (GetComponent<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.GetComponentBelow<T>(inactiveToo) is { } found)
                return found;
        return null;
    }

    /// <summary>All on this object and below it, in the order of the tree.</summary>
    public List<T> GetComponentsBelow<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        Collect(found, inactiveToo);
        return found;
    }

    /// <summary>The same, into a list that the caller keeps.</summary>
    public void GetComponentsBelow<T>(List<T> found, bool inactiveToo = false) where T : class
    {
        found.Clear();
        Collect(found, inactiveToo);
    }

    void Collect<T>(List<T> found, bool inactiveToo) where T : class
    {
        if (!inactiveToo && !ActiveInHierarchy)
            return;
        foreach (var component in components)
            if (component is T match && component.Alive)
                found.Add(match);
        foreach (var child in children)
            child.Collect(found, inactiveToo);
    }

    /// <summary>The first active object of that name in any loaded scene.</summary>
    public static SceneObject? Find(string name) => Host.Current.Tree.Find(name);

    /// <summary>The first component of that type on an active object in any loaded scene.</summary>
    public static T? FindComponent<T>() where T : class => Host.Current.Tree.FindComponent<T>();

    /// <summary>A child by name, or by a path of names parted by "/".</summary>
    public SceneObject? FindChild(string path)
    {
        var at = this;
        foreach (var part in path.Split('/'))
        {
            at = at.children.Find(c => c.name == part);
            if (at is null)
                return null;
        }
        return at;
    }

    public override void Destroy()
    {
        if (Gone(nameof(Destroy)))
            return;
        EndRoutines();
        Tree.DestroyLater(this);
    }

    /// <summary>Destroys, but deactivates and detaches at once: for the children of grids, tables and lists.</summary>
    public void Remove()
    {
        if (Gone(nameof(Remove)))
            return;
        SetActive(false);
        EndRoutines();
        Detach();
        Tree.DestroyLater(this);
    }

    /// <summary>Names from the root down, for log lines and error messages.</summary>
    public string Path => (Parent is null ? "" : Parent.Path + "/") + (name.Length == 0 ? "(unnamed)" : name);

    public override string ToString() => Template is null ? Path : $"{Path} in {Template}.xml";

    void Attach(SceneObject parent)
    {
        Parent = parent;
        parent.children.Add(this);
        parent.ChildrenChanged();
        Widget.AroundChanged(this);
    }

    void Detach()
    {
        if (Parent is { } above)
        {
            above.children.Remove(this);
            Parent = null;
            above.ChildrenChanged();
        }
        else
        {
            scene?.Take(this);
        }
        scene = null;
    }

    /// <summary>A child came, went, moved in order or was switched.</summary>
    void ChildrenChanged() => Widget.ContentChanged(this);

    /// <summary>Brings the whole tree below to its active state; new components get their created hook here.</summary>
    internal void RefreshActive()
    {
        if (ShouldBeActive != ActiveInHierarchy)
            Refresh([this]);
    }

    /// <summary>All objects change first, then their hooks run: a hook finds everything that became active with it.</summary>
    internal static void Refresh(ReadOnlySpan<SceneObject> tops)
    {
        var changed = new List<SceneObject>();
        foreach (var top in tops)
            top.Change(changed);
        foreach (var thing in changed)
            // A hook may add components, or switch off what is still to come.
            for (int i = 0; i < thing.components.Count; i++)
            {
                if (thing.ActiveInHierarchy)
                    thing.components[i].Create();
                thing.components[i].UpdateRunning();
            }
    }

    void Change(List<SceneObject> changed)
    {
        if (ShouldBeActive == ActiveInHierarchy)
            return;
        ActiveInHierarchy = !ActiveInHierarchy;
        changed.Add(this);
        if (!ActiveInHierarchy)
            EndOwnRoutines();
        foreach (var child in children)
            child.Change(changed);
    }

    bool ShouldBeActive => Alive && !Ending && activeSelf && (Parent is null ? scene is not { Held: true } : Parent.ActiveInHierarchy);

    internal List<Routine>? Routines;

    internal void EndRoutines()
    {
        EndOwnRoutines();
        foreach (var child in children)
            child.EndRoutines();
    }

    void EndOwnRoutines()
    {
        while (Routines is { Count: > 0 } own)
            own[^1].Stop();
    }

    internal void Drop(Component component)
    {
        component.End();
        components.Remove(component);
    }

    /// <summary>The end of the object and all below it.</summary>
    internal void End()
    {
        if (!Alive || Ending)
            return;
        Ending = true;
        EndRoutines();
        activeSelf = false;
        ActiveInHierarchy = false;
        // Last hooks may take children away, or bring some.
        while (children.FindLast(c => !c.Ending) is { } child)
            child.End();
        for (int i = 0; i < components.Count; i++)
            components[i].End();
        Detach();
        Alive = false;
    }
}
