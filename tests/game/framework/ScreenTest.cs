using Lanternfall.Engine;

namespace Lanternfall.Tests.Game;

/// <summary>A screen with the game's real templates, and a new player without tables.</summary>
public abstract class ScreenTest : PlayerTest
{
    protected SceneObject Screen { get; }

    protected ScreenTest() : base(TestFolders.Resources)
    {
        // All buttons sound; the real sounds are made by the build.
        Write("Sound/button.json", "{}");
        Write("Sound/level_up.json", "{}");
        Screen = new SceneObject("Screen");
        Screen.AddComponent<ScreenRoot>();
        Screen.AddComponent<Panel>();
        G_Managers.Create();
        Said.Clear();
    }

    protected T Open<T>(string strName, SceneObject? vParent = null) where T : Component =>
        Templates.Create(Templates.Find(strName) ?? strName, vParent == null ? Screen : vParent)!.GetComponent<T>()!;

    protected T Show<T>(string strXml) where T : Component => Templates.CreateFrom(strXml, GetType().Name, Screen).GetComponent<T>()!;

    protected static Label LabelOf(Component vWidget, string strName) =>
        vWidget.Object.GetComponentsBelow<Label>(inactiveToo: true).Single(l => l.Name == strName);
}
