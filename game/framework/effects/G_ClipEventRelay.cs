/*
 * Adds two calls to each clip of the animator on creation, one at time 0 and one at the clip's
 * full length. These reach the handlers, which pass the relay's own object to the listeners of the
 * matching hook. Without an animator nothing is added.
 */
namespace Lanternfall;

/// <summary>Tells when the clips of the animator beside it start and end.</summary>
public class G_ClipEventRelay : Component
{
    public ClipEventHook m_vOnAnimationStart = new();
    public ClipEventHook m_vOnAnimationComplete = new();

    protected override void OnCreated()
    {
        var vAnimator = GetComponent<Animator>();
        if (vAnimator == null)
            return;
        foreach (var strClip in vAnimator.Clips)
        {
            // The handler is found by name and gets Object as its argument, so it must keep its
            // single SceneObject parameter.
            vAnimator.AddCall(strClip, 0, new EventCall(this, nameof(AnimationStartHandler), Object));
            vAnimator.AddCall(strClip, vAnimator.LengthOf(strClip), new EventCall(this, nameof(AnimationCompleteHandler), Object));
        }
    }

    public void AnimationStartHandler(SceneObject obj) => m_vOnAnimationStart.Invoke(obj);
    public void AnimationCompleteHandler(SceneObject obj) => m_vOnAnimationComplete.Invoke(obj);
}

/// <summary>Hands one object to all who listen.</summary>
public sealed class ClipEventHook
{
    public event Action<SceneObject>? Happened;

    public void Invoke(SceneObject obj) => Happened?.Invoke(obj);
}
