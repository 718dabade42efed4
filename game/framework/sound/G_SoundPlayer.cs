namespace Lanternfall;

/// <summary>Plays sounds when something happens to its object, as its template says.</summary>
public class G_SoundPlayer : Component
{
    public enum Trigger { OnStart, OnPress, OnRelease, OnClick, OnEnable, OnDisable, OnPlay }

    public class G_SoundPlayerInfo
    {
        public Trigger trigger;
        public G_SoundAsset? asset;
        public SceneObject? talker;
        public bool chaseTalker;
    }

    public List<G_SoundPlayerInfo> triggerInfo = [];

    public void Play() => Fire(Trigger.OnPlay);

    protected override void OnCreated()
    {
        var vTouch = GetComponent<TouchArea>();
        if (vTouch == null)
            return;
        // Not through the lists: a copy of the button takes those along and would sound twice.
        vTouch.Pressed += () => Fire(Trigger.OnPress);
        vTouch.Released += () => Fire(Trigger.OnRelease);
        vTouch.Clicked += () => Fire(Trigger.OnClick);
    }

    protected override void OnEnabled()
    {
        foreach (var vInfo in triggerInfo)
            if (vInfo.asset is null)
                G_Object.EditorLog($"{Name} :: G_SoundPlayer :: a sound without a definition", 1);
        Fire(Trigger.OnEnable);
    }

    protected override void OnStarted() => Fire(Trigger.OnStart);

    protected override void OnDisabled() => Fire(Trigger.OnDisable);

    void Fire(Trigger eTrigger)
    {
        // Asking for the manager while everything ends would make a new one.
        if (Host.Current.Quitting)
            return;
        foreach (var vInfo in triggerInfo)
            if (vInfo.trigger == eTrigger)
                G_SoundManager.a_instance.Play(vInfo.asset, vInfo.talker, vInfo.chaseTalker);
    }
}
