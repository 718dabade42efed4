namespace Lanternfall;

/// <summary>
/// A service of which there is exactly one, made when it is first asked for and kept across scenes.
/// A manager that stands in a scene already is adopted. T is the manager's own class.
/// </summary>
public abstract class G_SimpleMGR<T> : G_Object where T : G_SimpleMGR<T>
{
    static T? m_vInstance;

    public static T a_instance
    {
        get
        {
            // PERF: everybody asks for managers all the time; this is the cheap half of == null.
            if (m_vInstance is { Alive: true })
                return m_vInstance;
            EditorLog("MGR Instance is null !", 1);
            ResetMGR();
            return m_vInstance!;
        }
    }

    protected virtual void Initalize() { }

    public static T ResetMGR()
    {
        var vMGR = SceneObject.FindComponent<T>();
        if (vMGR == null)
        {
            // Not through the cache of resources: managers come before everything else.
            var vObject = Templates.Create(G_Constant.m_strBaseInstance)
                ?? throw new InvalidOperationException($"The template {G_Constant.m_strBaseInstance} is missing: no manager can live without it.");
            vMGR = vObject.AddComponent<T>();
        }
        vMGR.Object.Name = typeof(T).Name;
        Scenes.Keep(vMGR.Object);
        EditorLog($"{typeof(T).Name} Manager Reset Complete");
        return m_vInstance = vMGR;
    }
}
