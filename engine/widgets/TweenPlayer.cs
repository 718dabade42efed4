namespace Lanternfall.Engine;

/// <summary>Plays together all tweens of one group that stand on an object and below it.</summary>
public class TweenPlayer : Component
{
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
        foreach (var tween in Tweens)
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
        foreach (var tween in Tweens)
        {
            tween.Stop();
            tween.ResetToStart();
        }
    }

    IEnumerable<Tween> Tweens => (Of == null ? Object : Of).GetComponentsBelow<Tween>(inactiveToo: true).Where(t => t.Group == Group);
}
