namespace Lanternfall.Engine;

/// <summary>Plays together all tweens of one group that stand on an object and below it.</summary>
public class TweenPlayer : Component
{
    // Kept, because monsters play theirs at every hit.
    readonly List<Tween> tweens = [];

    /// <summary>Its own object when null.</summary>
    public SceneObject? Of { get; set; }
    public int Group { get; set; }

    /// <summary>Each play begins at the start; otherwise they go on from where they stand.</summary>
    public bool ResetOnPlay { get; set; } = true;

    /// <summary>Shows the first values again when the object is switched off.</summary>
    public bool ResetWhenDisabled { get; set; }

    public void Play() => Play(forward: true);

    public void Play(bool forward)
    {
        foreach (var tween in FindTweens())
            if (!forward)
                tween.PlayReverse();
            else if (ResetOnPlay)
                tween.Restart();
            else
                tween.PlayForward();
    }

    protected override void OnDisabled()
    {
        if (!ResetWhenDisabled)
            return;
        foreach (var tween in FindTweens())
        {
            tween.Stop();
            tween.ResetToStart();
        }
    }

    List<Tween> FindTweens()
    {
        (Of == null ? Object : Of).GetComponentsBelow(tweens, inactiveToo: true);
        tweens.RemoveAll(t => t.Group != Group);
        return tweens;
    }
}
