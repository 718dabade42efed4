namespace Lanternfall.Engine;

/// <summary>A timeline of an <see cref="Animator"/>: what moves and what is called when. Times are seconds.</summary>
public sealed class Clip
{
    float length;

    public string Name { get; set; } = "";

    /// <summary>Unless set, the end of the last thing that happens.</summary>
    public float Length
    {
        get => length > 0 ? length : Tweens.Select(t => t.At + t.Time).Concat(Calls.Select(c => c.At)).DefaultIfEmpty().Max();
        set => length = value;
    }

    public bool Loop { get; set; }
    public List<ClipTween> Tweens { get; } = [];
    public List<ClipCall> Calls { get; } = [];
}

/// <summary>Leads values of an object from one to another during a part of the clip.</summary>
public sealed class ClipTween : IMotion
{
    /// <summary>The animator's own object when null.</summary>
    public SceneObject? Of { get; set; }
    public float At { get; set; }
    public float Time { get; set; }
    public Ease Ease { get; set; }
    public (Vector3 From, Vector3 To)? Position { get; set; }
    public (Vector3 From, Vector3 To)? Scale { get; set; }
    public (float From, float To)? Alpha { get; set; }
    public (Color From, Color To)? Tint { get; set; }

    /// <summary>Of a figure: 1 shows it white.</summary>
    public (float From, float To)? Flash { get; set; }
}

public sealed class ClipCall
{
    public float At { get; set; }
    public List<EventCall> Do { get; } = [];
}
