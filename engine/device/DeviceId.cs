namespace Lanternfall.Engine;

/// <summary>A random text made at the first start and kept from then on.</summary>
internal static class DeviceId
{
    public static string Of(string folder)
    {
        string file = Path.Combine(folder, "device-id");
        if (File.Exists(file) && File.ReadAllText(file).Trim() is { Length: > 0 } known)
            return known;
        string made = Guid.NewGuid().ToString();
        Directory.CreateDirectory(folder);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        // Whoever knows it can sign in as this player's guest.
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var writer = new StreamWriter(file, options);
        writer.Write(made);
        return made;
    }
}
