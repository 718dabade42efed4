namespace Lanternfall;

/// <summary>
/// All sound of the game, by id. Music plays on one voice a channel, so a new track replaces the old one;
/// each clip of an effect takes a voice from the pool and brings it back when it has ended.
/// </summary>
public partial class G_SoundManager : G_SimpleMGR<G_SoundManager>
{
    public static float masterVolume = 1;
    const string SOUND_ASSET_PATH = "Sound/";

    /// <summary>Real seconds between two cool-timed plays of one sound: the hits of a crowd don't pile up.</summary>
    const float SOUND_COOLTIME = 0.12f;

    public float volume = 1;

    /// <summary>What music and effect voices are copied from, when a scene's own manager brings it.</summary>
    protected G_SoundSpeaker? channelSpeakerSample;
    protected G_SoundSpeaker? instanceSpeakerSample;

    readonly Dictionary<string, G_SoundAsset?> soundAssets = [];
    readonly Dictionary<G_SoundAsset, double> soundCooltimes = [];
    readonly Dictionary<int, G_SoundSpeaker> channelSpeaker = [];
    readonly List<G_SoundSpeaker> instanceSpeakerPool = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        // A manager that stands in a scene by hand is adopted and kept.
        ResetMGR();
    }

    /// <param name="_talker">Where the sound comes from; it pauses while this is inactive and ends with it.</param>
    /// <param name="_chase">Whether the voice follows the talker.</param>
    public void Play(string? _id, SceneObject? _talker = null, bool _chase = false, bool _cooltime = false, bool _smoothly = false)
    {
        if (_id is null or "" or "none")
            return;
        if (!soundAssets.TryGetValue(_id, out var vAsset) && !LoadSound(_id, out vAsset))
            return;
        Play(vAsset, _talker, _chase, _cooltime, _smoothly);
    }

    /// <summary>Loads a sound on its first use. False when one of its clips has no audio: that play is dropped.</summary>
    bool LoadSound(string strID, out G_SoundAsset? vAsset)
    {
        EditorLog($"BGM Path {SOUND_ASSET_PATH}{strID}");
        vAsset = G_SoundAsset.Load(SOUND_ASSET_PATH + strID);
        soundAssets[strID] = vAsset;
        if (vAsset is null)
        {
            EditorLog($"LOAD SOUND {strID} is NULL");
            return false;
        }
        EditorLog($"LOAD SOUND {strID} - {vAsset.sound.Count}");
        foreach (var vClip in vAsset.sound)
        {
            if (vClip.audioClip is null)
            {
                EditorLog($"Audio Source Is Null - {strID}", 2);
                return false;
            }
            EditorLog($"SOUND LIST - {vClip.audioClip.Path} {vClip.audioClip}");
        }
        return true;
    }

    public void Play(G_SoundAsset? _asset, SceneObject? _talker = null, bool _chase = false, bool _cooltime = false, bool _smoothly = false)
    {
        if (_asset is null || _cooltime && IsCoolingDown(_asset))
            return;
        var vTalker = _talker == null ? Object : _talker;
        if (_asset.bgm)
            PlayBGM(_asset, vTalker, _chase, _smoothly);
        else
            PlaySFX(_asset, vTalker, _chase);
    }

    bool IsCoolingDown(G_SoundAsset vAsset)
    {
        double fNow = Time.RealNow;
        if (soundCooltimes.TryGetValue(vAsset, out double fFree) && fNow < fFree)
            return true;
        soundCooltimes[vAsset] = fNow + SOUND_COOLTIME;
        return false;
    }

    /// <summary>Sounds of the fight: silent while the player saves battery.</summary>
    public void PlayOnGame(string strID, bool bCoolTime)
    {
        if (G_GameFieldMGR.a_bSeen)
            Play(strID, _cooltime: bCoolTime);
    }

    void PlayBGM(G_SoundAsset vAsset, SceneObject vTalker, bool bChase, bool bSmoothly)
    {
        if (muteBGM)
            return;
        var vSpeaker = GetChannelSpeaker(vAsset.channel);
        vSpeaker.SetTalker(vTalker, bChase);
        if (vSpeaker.lastAssetId == vAsset.id || vAsset.sound.Count == 0 || vAsset.sound[0].audioClip is null)
            return;
        EditorLog($"PlayBGM : {vAsset.id}");
        void StartClip()
        {
            // The player may have switched the music off while the old track faded.
            if (!muteBGM)
                vSpeaker.AddSoundClip(vAsset, vAsset.sound[0], volume * masterVolume, bSmoothly);
        }
        if (bSmoothly && vSpeaker.IsPlaying)
        {
            // From now on, so that the old track can be asked back while it fades.
            vSpeaker.lastAssetId = vAsset.id;
            vSpeaker.StopSmoothly(StartClip);
        }
        else
        {
            StartClip();
        }
        vSpeaker.SetTalker(vTalker, bChase);
    }

    G_SoundSpeaker GetChannelSpeaker(int iChannel)
    {
        if (!channelSpeaker.TryGetValue(iChannel, out var vSpeaker) || vSpeaker == null)
            channelSpeaker[iChannel] = vSpeaker = CreateSpeaker(channelSpeakerSample, Object, $"Audio_Channel_{iChannel}");
        return vSpeaker;
    }

    void PlaySFX(G_SoundAsset vAsset, SceneObject vTalker, bool bChase)
    {
        if (muteSFX)
            return;
        if (vAsset is { takes: true, sound.Count: > 1 })
            PlayClip(vAsset, vAsset.NextTake(), vTalker, bChase);
        else
            foreach (var vClip in vAsset.sound)
                PlayClip(vAsset, vClip, vTalker, bChase);
    }

    void PlayClip(G_SoundAsset vAsset, G_SoundClip vClip, SceneObject vTalker, bool bChase)
    {
        if (vClip.audioClip is null)
            return;
        var vSpeaker = PopInstanceSpeaker(vTalker);
        vSpeaker.Object.SetActive(true);
        vSpeaker.AddSoundClip(vAsset, vClip, volume * masterVolume);
        vSpeaker.SetTalker(vTalker, bChase);
    }

    G_SoundSpeaker PopInstanceSpeaker(SceneObject vTalker)
    {
        while (instanceSpeakerPool.Count > 0)
        {
            var vSpeaker = instanceSpeakerPool[0];
            instanceSpeakerPool.RemoveAt(0);
            // Voices made under a talker have gone with it.
            if (vSpeaker != null)
                return vSpeaker;
        }
        return CreateSpeaker(instanceSpeakerSample, instanceSpeakerSample == null ? Object : vTalker, "Instance_Audio");
    }

    static G_SoundSpeaker CreateSpeaker(G_SoundSpeaker? vSample, SceneObject vParent, string strName) =>
        vSample == null
            ? new SceneObject(strName, vParent).AddComponent<G_SoundSpeaker>()
            : Templates.Copy(vSample.Object, vParent).GetComponent<G_SoundSpeaker>()!;

    /// <summary>Takes back a voice that has ended; one that is back already stays there once.</summary>
    public void PushInstanceSpeaker(G_SoundSpeaker _speaker)
    {
        _speaker.Object.SetActive(false);
        if (!instanceSpeakerPool.Contains(_speaker))
            instanceSpeakerPool.Add(_speaker);
    }

    public void StopBGM()
    {
        foreach (var vSpeaker in channelSpeaker.Values)
            if (vSpeaker != null)
                vSpeaker.Stop();
    }

    public void StopBGM(int _channel, bool _smoothly = false)
    {
        if (!channelSpeaker.TryGetValue(_channel, out var vSpeaker) || vSpeaker == null)
            return;
        if (_smoothly)
            vSpeaker.StopSmoothly();
        else
            vSpeaker.Stop();
    }

    public void LoadSoundAsset(G_SoundAsset _asset) => soundAssets.TryAdd(_asset.id, _asset);
}
