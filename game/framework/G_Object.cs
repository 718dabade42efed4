namespace Lanternfall;

/// <summary>
/// The root of all game components: resources through one cache, log lines, and small helpers that every
/// class of the game reaches by name.
/// </summary>
public abstract partial class G_Object : Component
{
    const string m_strLogTag = "LANTERN";

    /// <summary>Writes one line: level 0 information, 1 warning, 2 error.</summary>
    public static void EditorLog(string strLog, int iLevel = 0)
    {
        switch (iLevel)
        {
            case 0: Log.Info($"{m_strLogTag} : {strLog}"); break;
            case 1: Log.Warning($"{m_strLogTag} : {strLog}"); break;
            case 2: Log.Error($"{m_strLogTag} : {strLog}"); break;
            default: Log.Error($"{m_strLogTag} LOG LEVEL OUT OF LIMIT"); break;
        }
    }

    public void EnableObject() => Object.SetActive(true);
    public void DisableObject() => Object.SetActive(false);

    /// <param name="fTime">Seconds of game time; 0 destroys now.</param>
    public void DestroySelf(float fTime = 0)
    {
        if (fTime == 0)
            Object.Destroy();
        else
            StartRoutine(DestroyDelay(fTime));
    }

    protected IEnumerator DestroyDelay(float fTime)
    {
        yield return Wait.Seconds(fTime);
        Object.Destroy();
    }

    protected static IEnumerator ExecDelegateWaitTime(EventCall? vDelegate, float fTime)
    {
        yield return Wait.Seconds(fTime);
        vDelegate?.Run();
    }

    /// <summary>Adds a fixed step to the timer; true, and from 0 again, when its time has come.</summary>
    protected static bool Due(ref float fTimer, float fTime)
    {
        fTimer += Time.FixedStep;
        if (fTimer < fTime)
            return false;
        fTimer = 0;
        return true;
    }

    /// <summary>True, with a warning, for what is missing or destroyed.</summary>
    public static bool IsNull(object? vObj)
    {
        if (vObj is not (null or EngineObject { Alive: false }))
            return false;
        EditorLog("Obj is Null ... ! Check Object Type", 1);
        return true;
    }

    /// <summary>Whether the pointer is over something of the screen that takes touches.</summary>
    public static bool IsOverUI() => Host.Current.Input.OverWidget;

    /// <summary>The object that carries the controller of the running scene.</summary>
    public static SceneObject? GetCurrentSceneUI() => SceneObject.Find(G_Constant.m_strSceneMGR);

    public static T? GetCurrentSceneCtrl<T>() where T : Component
    {
        var vScene = GetCurrentSceneUI();
        return vScene == null ? null : vScene.GetComponent<T>();
    }

    public static EventCall CreateEventDelegate(object vTarget, string strMethodName, params object?[] vParam) =>
        new(vTarget, strMethodName, vParam);

    public static void PlayParticle(Particles? vParticle)
    {
        if (vParticle == null)
            return;
        vParticle.Clear();
        vParticle.Rewind();
        vParticle.Play();
    }

    /// <summary>Waits in real time, whatever the game's speed; 0 and less don't wait at all.</summary>
    public static IEnumerator WaitForRealSeconds(float time)
    {
        yield return Wait.RealSeconds(time);
    }

    /// <summary>A mask of that one layer.</summary>
    public static int GetLayerMask(string strName) => Layers.Mask(strName);
}
