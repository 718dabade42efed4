namespace Lanternfall.Engine;

/// <summary>
/// Behaviour on a scene object. Order of the hooks:
/// Created (once, inside the call that makes the active object, or at its first activation), Enabled,
/// Started (before its first step or frame, after all created hooks of the scene), then FixedStep and
/// Frame while active and enabled; Disabled, Destroyed.
/// </summary>
public abstract class Component : EngineObject
{
    static long made;

    bool enabled = true;
    internal bool HasCreated, HasStarted, Running;
    internal int Queued;
    internal readonly long Age = ++made;

    /// <summary>Fields that the template has set: what a copy takes along.</summary>
    internal HashSet<System.Reflection.FieldInfo>? Filled;

    public SceneObject Object { get; internal set; } = null!;

    public override string Name
    {
        get => Object.Name;
        set => Object.Name = value;
    }

    /// <summary>The component's own switch, beside the active flag of its object.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value || Gone(nameof(Enabled)))
                return;
            enabled = value;
            if (Object is not null)
                UpdateRunning();
        }
    }

    /// <summary>Enabled, and its object is active with all above it.</summary>
    public bool IsActive => Alive && enabled && Object is not null && Object.ActiveInHierarchy;

    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStarted() { }
    protected virtual void OnFixedStep() { }
    protected virtual void OnFrame() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }
    protected virtual void OnPaused(bool paused) { }
    protected virtual void OnFocused(bool focused) { }

    /// <summary>Runs the routine up to its first wait at once; it ends with this component's object.</summary>
    public Routine StartRoutine(IEnumerator steps) => Object.Tree.Routines.Start(this, steps);

    /// <summary>Does something after that many seconds of game time, unless the object is gone or switched off by then.</summary>
    public Routine CallAfter(float seconds, Action action)
    {
        return StartRoutine(Steps());
        IEnumerator Steps()
        {
            yield return Wait.Seconds(seconds);
            action();
        }
    }

    /// <summary>Harmless for a routine that is null, ended or another's.</summary>
    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines() => Object.Tree.Routines.StopHostedBy(this);

    public T? GetComponent<T>() where T : class => Object.GetComponent<T>();

    public override void Destroy()
    {
        if (Gone(nameof(Destroy)))
            return;
        StopAllRoutines();
        Object.Tree.DestroyLater(this);
    }

    internal virtual TickPhases ExtraPhases => TickPhases.None;

    /// <summary>The engine's own work of tweens, animators, figures and layouts.</summary>
    internal virtual void Tick(TickPhases phase, float seconds) { }

    internal void Create()
    {
        if (HasCreated || !Alive)
            return;
        HasCreated = true;
        Guard(static c => c.OnCreated(), nameof(OnCreated));
    }

    internal void UpdateRunning()
    {
        bool run = IsActive && HasCreated && !Ending;
        if (run == Running)
            return;
        Running = run;
        if (run)
        {
            Object.Tree.Enlist(this);
            Guard(static c => c.OnEnabled(), nameof(OnEnabled));
        }
        else
        {
            Guard(static c => c.OnDisabled(), nameof(OnDisabled));
        }
    }

    internal void Start()
    {
        HasStarted = true;
        Guard(static c => c.OnStarted(), nameof(OnStarted));
    }

    internal void Run(TickPhases phase, float seconds)
    {
        // Switched off before it was started, and on again in the midst of a pass: its start comes before the next one.
        if (!HasStarted && phase is (TickPhases.FixedStep or TickPhases.Frame))
            return;
        try
        {
            if (phase == TickPhases.FixedStep)
                OnFixedStep();
            else if (phase == TickPhases.Frame)
                OnFrame();
            else
                Tick(phase, seconds);
        }
        catch (Exception fault)
        {
            Log.Fault(this, phase.ToString(), fault);
        }
    }

    internal void TellPaused(bool paused) => Guard(c => c.OnPaused(paused), nameof(OnPaused));
    internal void TellFocused(bool focused) => Guard(c => c.OnFocused(focused), nameof(OnFocused));

    internal void End()
    {
        if (!Alive || Ending)
            return;
        Ending = true;
        if (Running)
        {
            Running = false;
            Guard(static c => c.OnDisabled(), nameof(OnDisabled));
        }
        if (HasCreated)
            Guard(static c => c.OnDestroyed(), nameof(OnDestroyed));
        Alive = false;
    }

    void Guard(Action<Component> callback, string name)
    {
        try
        {
            callback(this);
        }
        catch (Exception fault)
        {
            Log.Fault(this, name, fault);
        }
    }

    public override string ToString() => $"{GetType().Name} on {(Object is null ? "nothing" : Object.ToString())}";
}
