/*
 * Plays one clip at a time on a SoundSource of its own object. The manager calls AddSoundClip to
 * set up and start the source, and SetTalker to enable the component, whose OnFrame then watches
 * the talker. Clips that loop as a whole are left to the source; the PlayClip routine times the
 * others and ends in Stop. Stop clears the state and returns an effect voice to the manager's
 * pool, while a music voice stays with its channel.
 */
namespace Lanternfall;

/// <summary>
/// A voice. It sounds from its talker: pauses while that is inactive, ends with it, and follows it when told to.
/// Its routines run on the manager, so that they outlive a voice that is switched off.
/// </summary>
public class G_SoundSpeaker : Component
{
    const float m_fFadeTime = 0.2f;

    public SceneObject? talker;
    public bool chase;

    /// <summary>What it plays or is about to play; empty when it is stopped.</summary>
    public string lastAssetId = "";

    SoundSource? speaker;
    bool instanceSpeaker;
    bool paused;
    Routine? playCoroutine;
    Routine? volumeCoroutine;

    public bool IsPlaying => speaker != null && speaker.Playing;

    public void AddSoundClip(G_SoundAsset _asset, G_SoundClip _sound, float _masterVolume, bool _playSmoothly = false)
    {
        instanceSpeaker = !_asset.bgm;
        lastAssetId = _asset.id;
        // A voice from the pool may have been stopped while paused.
        paused = false;
        if (speaker == null)
            speaker = GetComponent<SoundSource>();
        if (speaker == null)
            speaker = Object.AddComponent<SoundSource>();
        speaker.Clip = _sound.audioClip;
        speaker.Pitch = _sound.pitch;
        speaker.Volume = _sound.volume * _masterVolume;
        // Only a clip that repeats as a whole can leave its loop to the device, without a gap.
        bool bLoop = _asset.bgm || _sound is { loop: true, delay: 0, front: 0 } && _sound.duration == _sound.audioClip!.Length;
        speaker.Loop = bLoop;
        speaker.Stop();
        speaker.SpatialBlend = _asset.enabled3DSound ? _asset.spatialBlend : 0;
        if (_asset.enabled3DSound)
            speaker.MaxDistance = _asset.distance;
        // The routine of an earlier clip would otherwise go on to seek, restart or stop the new
        // one.
        playCoroutine?.Stop();
        // Music takes this branch too, so its delay and duration play no part.
        if (bLoop)
        {
            speaker.Play();
            speaker.Position = _sound.front;
        }
        else
        {
            playCoroutine = G_SoundManager.a_instance.StartRoutine(PlayClip(_sound.delay, _sound.front, _sound.duration, _sound.loop));
        }
        volumeCoroutine?.Stop();
        if (_playSmoothly)
            volumeCoroutine = G_SoundManager.a_instance.StartRoutine(ILerpVolume(1));
    }

    IEnumerator PlayClip(float fDelay, float fFront, float fDuration, bool bLoop)
    {
        do
        {
            if (fDelay != 0)
                yield return Wait.Seconds(fDelay);
            if (speaker == null)
                yield break;
            speaker.Position = fFront;
            speaker.Play();
            yield return null;
            // With a delay of 0.5 and a duration of 2, a clip that doesn't loop ends about 2.5
            // seconds after its call.
            if (fDuration != 0)
                yield return Wait.Seconds(fDuration);
        }
        while (bLoop || fDuration == 0);
        // The routine runs on the manager, so the voice may be gone by now.
        if (this != null)
            Stop();
    }

    /// <param name="_updown">1 fades in, -1 out.</param>
    IEnumerator ILerpVolume(int _updown, Action? _callback = null, float _duration = m_fFadeTime)
    {
        // The current volume is the full level of the fade: from 0.8, a fade out stands at 0.4
        // after 0.1 of its 0.2 seconds.
        float fVolume = speaker!.Volume, fFrom = _updown > 0 ? 0 : 1, fTime = 0;
        speaker.Volume = fVolume * fFrom;
        while (fTime < _duration)
        {
            yield return null;
            if (speaker == null)
                yield break;
            fTime += Time.Delta;
            speaker.Volume = fVolume * float.Lerp(fFrom, 1 - fFrom, Math.Clamp(fTime / _duration, 0, 1));
        }
        _callback?.Invoke();
    }

    public void SetTalker(SceneObject? _talker, bool _chase)
    {
        talker = _talker;
        chase = _chase;
        if (_talker != null)
            Object.Position = _talker.Position;
        Enabled = _talker != null;
    }

    protected override void OnFrame()
    {
        if (talker == null)
        {
            Stop();
            return;
        }
        // The two are equal only when the state is out of step: paused with an active talker, or
        // sounding with an inactive one.
        if (speaker != null && paused == talker.ActiveInHierarchy)
        {
            paused = !paused;
            if (paused)
                speaker.Pause();
            else
                speaker.Resume();
        }
        if (chase)
            Object.Position = talker.Position;
    }

    public void Stop()
    {
        playCoroutine?.Stop();
        // PlayBGM skips a track whose id is still here, so clearing it lets the same track start
        // again.
        lastAssetId = "";
        talker = null;
        chase = false;
        Enabled = false;
        if (speaker != null)
            speaker.Stop();
        if (instanceSpeaker)
            G_SoundManager.a_instance.PushInstanceSpeaker(this);
    }

    public void StopSmoothly(Action? _callback = null)
    {
        Enabled = false;
        volumeCoroutine?.Stop();
        volumeCoroutine = G_SoundManager.a_instance.StartRoutine(ILerpVolume(-1, () =>
        {
            // Stop comes first because it clears the id and halts the source, which the callback
            // may set anew for the next track.
            Stop();
            _callback?.Invoke();
        }));
    }
}
