namespace Lanternfall.Engine;

/// <summary>Hears the back key while nothing above it does. The key is used up then: the game's own question stays away.</summary>
public class BackKey : Component
{
    public List<EventCall> OnBack { get; } = [];
}
