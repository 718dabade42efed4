namespace Lanternfall;

public abstract partial class G_Object
{
    static readonly Dictionary<string, object?> m_vLoadedResources = [];
    static Resources? m_vLoadedFrom;

    /// <summary>
    /// The resource at a path, loaded once. A path that holds nothing, or nothing of the type first asked
    /// for, gives null from then on.
    /// </summary>
    public static T? LoadResource<T>(string strName) where T : class
    {
        var dicLoaded = Loaded();
        if (!dicLoaded.TryGetValue(strName, out var vLoaded))
            dicLoaded[strName] = vLoaded = Load(strName) as T;
        return vLoaded as T;
    }

    /// <summary>The data of a figure, to be given to <see cref="Figure.Data"/>.</summary>
    public static string? LoadSkeletonResource(string strName)
    {
        var dicLoaded = Loaded();
        if (!dicLoaded.TryGetValue(strName, out var vLoaded))
            dicLoaded[strName] = vLoaded = strName.EndsWith("_SkeletonData", StringComparison.Ordinal) ? strName : Load(strName);
        return vLoaded as string;
    }

    /// <summary>Another host brings other resources: tests start several in one process.</summary>
    static Dictionary<string, object?> Loaded()
    {
        if (m_vLoadedFrom != Host.Current.Resources)
        {
            m_vLoadedFrom = Host.Current.Resources;
            m_vLoadedResources.Clear();
        }
        return m_vLoadedResources;
    }

    static object? Load(string strName)
    {
        if (Templates.Exists(strName))
            return new Template(strName);
        if (strName.StartsWith("Shader/", StringComparison.Ordinal))
            return new Material(strName);
        if (strName.StartsWith("Font/", StringComparison.Ordinal))
            return new Font(strName);
        return null;
    }
}
