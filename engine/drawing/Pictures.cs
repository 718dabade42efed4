/*
 * Finds drawings by name and tells their size without drawing them. The static lookup passes each
 * question to the catalogue of the current host. A catalogue lists its SVG files and stretching
 * rules once, when it is made, so a file added later isn't found. A drawing is opened only when
 * its name is first asked for, and then just for its size; the answer is kept.
 */
using System.Globalization;
using System.Text.Json;
using System.Xml;

namespace Lanternfall.Engine;

/// <summary>All pictures of the game by name, without regard to case.</summary>
public static class Pictures
{
    /// <summary>Null for an empty name and "none", and, said once in the log, for one that has no picture.</summary>
    /// <param name="name">A path counts as its last part.</param>
    /// <param name="asker">Named in the log.</param>
    public static Picture? Find(string? name, Component? asker = null) => Host.Current.Pictures.Find(name, asker);
}

/// <summary>The drawings below one folder of the resources.</summary>
internal sealed class PictureCatalogue
{
    readonly Dictionary<string, string> files = new(StringComparer.OrdinalIgnoreCase);
    /// <summary>
    /// By the name as it was asked for, path included. A null value records a miss, so that it
    /// isn't looked up again.
    /// </summary>
    readonly Dictionary<string, Picture?> known = new(StringComparer.OrdinalIgnoreCase);
    readonly Dictionary<string, (Stretch Stretch, Margins Margins)> slices = new(StringComparer.OrdinalIgnoreCase);
    readonly string folder;
    readonly bool whole;
    readonly List<string> hidden = [];

    /// <param name="whole">See <see cref="Artwork.Whole"/>.</param>
    public PictureCatalogue(Resources resources, string folder, bool whole = true)
    {
        (this.folder, this.whole) = (folder, whole);
        foreach (var root in resources.Folders)
        {
            // A root may lack this folder, and listing one that doesn't exist would throw.
            if (!Directory.Exists(Path.Combine(root, folder)))
                continue;
            // The first drawing of a name stays, so earlier roots win over later ones. A duplicate
            // counts as hidden only when the one kept lies below the same root; across roots it is
            // an override.
            foreach (var file in Directory.EnumerateFiles(Path.Combine(root, folder), "*.svg", SearchOption.AllDirectories))
                if (!files.TryAdd(Path.GetFileNameWithoutExtension(file), file) && files[Path.GetFileNameWithoutExtension(file)].StartsWith(root, StringComparison.Ordinal))
                    hidden.Add(file);
            foreach (var file in Directory.EnumerateFiles(Path.Combine(root, folder), "slices.json", SearchOption.AllDirectories))
                ReadSlices(file);
        }
    }

    /// <summary>Drawings that nobody finds: another one below the same folder bears their name.</summary>
    public IReadOnlyList<string> Hidden => hidden;

    public Picture? Find(string? name, Component? asker = null)
    {
        if (string.IsNullOrEmpty(name) || name.Equals("none", StringComparison.OrdinalIgnoreCase))
            return null;
        if (known.TryGetValue(name, out var picture))
            return picture;
        // "ui/lamp" becomes "lamp"; without a slash the index is -1, and the whole name stays.
        var bare = name[(name.LastIndexOf('/') + 1)..];
        if (files.TryGetValue(bare, out var file))
            picture = Read(bare, file);
        else
            Log.Once(LogLevel.Warning, $"No picture \"{name}\" in {folder}{(asker == null ? "" : $", asked by {asker}")}");
        return known[name] = picture;
    }

    Picture Read(string name, string file)
    {
        // Without an entry the defaults apply: stretched as a whole, with margins of zero.
        var (stretch, margins) = slices.GetValueOrDefault(name);
        return new Picture { Name = name, File = file, Size = SizeOf(file), Stretch = stretch, Margins = margins, Whole = whole };
    }

    static Vector2 SizeOf(string file)
    {
        // A DOCTYPE, which SVG files may carry, would throw under the reader's default settings.
        using var reader = XmlReader.Create(file, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        if (reader.GetAttribute("width") is { } width && reader.GetAttribute("height") is { } height)
            return new Vector2(Number(width), Number(height));
        // The last two of four numbers are the size: "0 0 64 32" gives 64 by 32. With no viewBox
        // either, the size is zero.
        var view = (reader.GetAttribute("viewBox") ?? "0 0 0 0").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return new Vector2(Number(view[2]), Number(view[3]));
    }

    /// <summary>
    /// "24px" gives 24; any other unit throws. The invariant culture keeps the point a decimal sign
    /// on every machine.
    /// </summary>
    static float Number(string text) => float.Parse(text.Replace("px", ""), CultureInfo.InvariantCulture);

    /// <summary>
    /// Expects an object by bare picture name, each entry with "stretch" and four "margins": left,
    /// top, right, bottom. A missing property throws, and the catalogue isn't made.
    /// </summary>
    void ReadSlices(string file)
    {
        using var json = JsonDocument.Parse(File.ReadAllBytes(file));
        foreach (var piece in json.RootElement.EnumerateObject())
        {
            var m = piece.Value.GetProperty("margins").EnumerateArray().Select(v => v.GetSingle()).ToArray();
            slices[piece.Name] = (Enum.Parse<Stretch>(piece.Value.GetProperty("stretch").GetString()!, ignoreCase: true), new Margins(m[0], m[1], m[2], m[3]));
        }
    }
}
