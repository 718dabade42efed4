namespace Lanternfall.Engine;

/// <summary>Where the game keeps what belongs to the player of this machine.</summary>
public static class DataFolder
{
    /// <summary>The system's place for user data (XDG_DATA_HOME and the like), or what the player has chosen.</summary>
    public static string Of(string game, string? chosen = null) => Path.GetFullPath(chosen ??
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), game));
}
