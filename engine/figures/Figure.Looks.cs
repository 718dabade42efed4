namespace Lanternfall.Engine;

// What a figure wears and how it is tinted.
public partial class Figure
{
    readonly Dictionary<string, string> looks = new(StringComparer.OrdinalIgnoreCase);
    readonly List<Figure> overlays = [];
    Figure? on;

    /// <summary>What is worn now.</summary>
    internal IReadOnlyList<Figure> Overlays => overlays;

    public Color Color { get; set; } = Color.White;

    /// <summary>0 to 1: how much the figure turns white.</summary>
    public float Flash { get; set; }

    /// <summary>
    /// Worn by that figure: drawn with its place, pose, time and fade. Its own are only its looks, extra bones
    /// and slots, its events, and whether it is active.
    /// </summary>
    public Figure? On
    {
        get => on;
        set
        {
            if (on is not null)
                on.overlays.Remove(this);
            on = value;
            if (on is not null && Running)
                on.overlays.Add(this);
        }
    }

    /// <summary>What flies high has none.</summary>
    public bool CastsShadow { get; set; } = true;

    /// <summary>Drawn behind the figure that wears it.</summary>
    public bool Behind { get; set; }

    /// <summary>Sit in the saddle as they are dressed, while they themselves are hidden.</summary>
    public Figure[] Rider { get; set; } = [];

    /// <summary>Puts a look into a slot; an unknown one keeps the old look.</summary>
    public void SetLook(string slot, string look)
    {
        if (Rig is not { } rig)
            return;
        if (rig.Drawing.Find(slot)?.Looks.ContainsKey(look) == true)
            looks[slot] = look;
        else
            Log.Once(LogLevel.Warning, $"Figure {rig.Name} has no look \"{look}\" for {slot}, asked by {this}");
    }

    protected override void OnEnabled()
    {
        if (on is not null && !on.overlays.Contains(this))
            on.overlays.Add(this);
    }

    protected override void OnDisabled()
    {
        if (on is not null)
            on.overlays.Remove(this);
    }
}
