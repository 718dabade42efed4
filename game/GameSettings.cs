namespace Lanternfall;

/// <summary>Settings of the build that start options may change.</summary>
public static class GameSettings
{
    /// <summary>Where the game server answers: the path of a request follows it directly, so it ends without "/".</summary>
    public static string ServerAddress { get; set; } = "";
}
