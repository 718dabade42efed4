namespace Lanternfall.Engine;

/// <summary>Hears the back key while nothing above it does. The key is used up then: the game's own question stays away.</summary>
public class BackKey : Component, IBackStop
{
    public List<EventCall> OnBack { get; } = [];
}

/// <summary>What the back key doesn't get past: its handlers, and windows.</summary>
internal interface IBackStop
{
    SceneObject Object { get; }
}
