namespace Lanternfall.Engine;

/// <summary>A random text made at the first start and kept from then on.</summary>
internal static class DeviceId
{
    /// <param name="last">What other places remember of a lost one.</param>
    public static string Of(string folder, string? last = null)
    {
        string file = Path.Combine(folder, "device-id");
        if (File.Exists(file) && File.ReadAllText(file).Trim() is var known && Guid.TryParse(known, out _))
            return known;
        string made = Guid.TryParse(last, out _) ? last : Guid.NewGuid().ToString();
        Directory.CreateDirectory(folder);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        // Whoever knows it can sign in as this player's guest.
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        // Whole on the disk before it gets its name: with another id the player's guest account is out of reach.
        string coming = file + ".new";
        using (var stream = new FileStream(coming, options))
        {
            stream.Write(System.Text.Encoding.ASCII.GetBytes(made));
            stream.Flush(flushToDisk: true);
        }
        File.Move(coming, file, overwrite: true);
        return made;
    }
}
