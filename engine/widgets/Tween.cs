namespace Lanternfall.Engine;

/// <summary>
/// Leads the place, scale, opacity or colour of its object from one value to another. Stands still while
/// its object is inactive and goes on afterwards.
/// </summary>
public class Tween : Component
{
    public (Vector3 From, Vector3 To)? Position { get; set; }
    public (Vector3 From, Vector3 To)? Scale { get; set; }
    public (float From, float To)? Alpha { get; set; }
    public (Color From, Color To)? Tint { get; set; }

    /// <summary>Seconds.</summary>
    public float Duration { get; set; } = 1;
    public float Delay { get; set; }
    public Ease Ease { get; set; }

    /// <summary>Tweens of one object that are played together.</summary>
    public int Group { get; set; }
    public List<EventCall> OnFinish { get; } = [];
    public bool Playing { get; private set; }

    /// <summary>Goes on from where it stands toward the end.</summary>
    public void PlayForward() { }

    /// <summary>Goes on from where it stands toward the start.</summary>
    public void PlayReverse() { }

    /// <summary>Shows the first value; plays on only if it was playing.</summary>
    public void ResetToStart() { }

    /// <summary>Plays forward from the start, also when it had finished.</summary>
    public void Restart() { }

    public void Stop() { }
}
