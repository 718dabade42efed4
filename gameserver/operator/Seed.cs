using System.Reflection;

namespace Lanternfall.GameServer;

/// <summary>The operator's files that a new server starts with: notices, a coupon and the letter that welcomes new players.</summary>
static class Seed
{
    const string Prefix = "seed/";

    public static void Write(string folder)
    {
        var assembly = Assembly.GetExecutingAssembly();
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.StartsWith(Prefix, StringComparison.Ordinal)))
        {
            var target = Path.Combine(folder, name[Prefix.Length..]);
            if (File.Exists(target))
                continue;
            using var source = assembly.GetManifestResourceStream(name)!;
            using var file = File.Create(target);
            source.CopyTo(file);
        }
    }
}
