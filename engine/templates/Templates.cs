namespace Lanternfall.Engine;

/// <summary>
/// Makes scene objects from XML files below the resources: "Prefebs/UI/x" is the file Prefebs/UI/x.xml.
/// </summary>
public static class Templates
{
    public static bool Exists(string path) => Host.Current.Resources.FindFile(path + ".xml") is not null;

    /// <summary>
    /// A new object as the last child of <paramref name="parent"/>, named after its file; null, with a line
    /// in the log, when there is no such template.
    /// </summary>
    public static SceneObject? Create(string path, SceneObject? parent = null) => null;

    /// <summary>A copy of a live object with everything below it; references inside the tree point into the copy.</summary>
    public static SceneObject Copy(SceneObject source, SceneObject? parent = null) => throw new NotImplementedException();

    /// <summary>Builds the roots of "Scenes/NAME" in the active scene.</summary>
    internal static void BuildScene(string name) { }
}
