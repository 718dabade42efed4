using Lanternfall.Engine;

namespace Lanternfall.Tests.Game;

/// <summary>The screen of the running game, looked at as players do: by what its widgets show.</summary>
public abstract class HudTest(GT_ServerIndex eRegion = GT_ServerIndex.Global) : PlayedGame(eRegion)
{
    protected static G_UIFieldNormalModeCtrl Hud => Scene.m_vNormalModeUI;

    protected static T Part<T>(Component vScreen, string strName) where T : Component =>
        vScreen.Object.GetComponentsBelow<T>(inactiveToo: true).First(v => v.Name == strName);

    protected static string? Text(Component vScreen, string strName) => Part<Label>(vScreen, strName).Text;

    protected static bool Seen(Component vScreen, string strName) => Part<Widget>(vScreen, strName).Object.ActiveInHierarchy;
}
