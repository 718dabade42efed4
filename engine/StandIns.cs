namespace Lanternfall.Engine;

/// <summary>
/// What serves for a file or picture that isn't drawn or written yet: lines of a name, a tab and the name to take
/// instead. A * stands for anything, and for the same thing on the right. The first line that fits counts, and what it
/// names may have a stand-in of its own.
/// </summary>
public sealed class StandIns(IEnumerable<string> lines)
{
    readonly (string[] Name, string Instead)[] entries =
    [
        .. lines.Select(line => line.Split('\t')).Where(parts => parts is [var name, _] && !name.StartsWith('#')).Select(parts => (parts[0].Split('*'), parts[1])),
    ];

    /// <summary>The names to try, one after the other, beginning with the name itself.</summary>
    public IEnumerable<string> Follow(string name)
    {
        // A chain that is longer than the list runs in a circle.
        for (var steps = 0; steps <= entries.Length; steps++)
        {
            yield return name;
            if (Next(name) is not { } next)
                yield break;
            name = next;
        }
    }

    string? Next(string name)
    {
        foreach (var (parts, instead) in entries)
            if (parts is [var whole])
            {
                if (whole.Equals(name, StringComparison.OrdinalIgnoreCase))
                    return instead;
            }
            else if (name.Length >= parts[0].Length + parts[1].Length
                && name.StartsWith(parts[0], StringComparison.OrdinalIgnoreCase) && name.EndsWith(parts[1], StringComparison.OrdinalIgnoreCase))
                return instead.Replace("*", name[parts[0].Length..^parts[1].Length]);
        return null;
    }
}
