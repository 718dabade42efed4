namespace Lanternfall;

/// <summary>A plain behaviour of which there is one: <c>class AdManager : G_Manager&lt;AdManager&gt;</c>.</summary>
public abstract class G_Manager<T> : Component where T : Component
{
    static readonly G_Singleton<T> mInstance = new();

    public static T Instance => mInstance.Instance;
}

/// <summary>Finds or makes the one object, without a line in the log.</summary>
public sealed class G_Singleton<T> where T : Component
{
    T? mInstance;

    public T Instance
    {
        get
        {
            if (mInstance == null)
                mInstance = SceneObject.FindComponent<T>();
            if (mInstance == null)
            {
                mInstance = new SceneObject(typeof(T).Name).AddComponent<T>();
                Scenes.Keep(mInstance.Object);
            }
            return mInstance;
        }
    }
}
