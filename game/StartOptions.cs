/*
 * Reads the command line into one object that can't be changed from outside. Parse puts the words
 * in a queue, and Take removes one option at a time together with the value it needs, so a value
 * is never read again as an option. Options may come in any order, and a repeated one overwrites
 * its earlier value. An unknown word or a value that doesn't fit throws a FormatException, whose
 * message the program prints above the help.
 */
using System.Globalization;

namespace Lanternfall;

/// <summary>What may stand behind <c>./play</c>.</summary>
public sealed record StartOptions
{
    /// <summary>
    /// A new option needs a line here and a case in Take. The word --help has no case there, since
    /// the program answers it before parsing.
    /// </summary>
    public const string Help = """
        Further words for the game:
          --data DIR        keep the player's data there
          --server URL      play on another game server instead of the game's own
          --language CODE   speak that language: en-US, ko-KR, ja-JP, zh-CN ...
          --size WxH        size of the window in pixels
          --test-shop       let ads and purchases play through as tests
          --log             print all that the game says, not only what is wrong
          --gallery [NAME]  open the gallery, or one scene of it
          --check-texts     name all texts of the gallery that are larger than their room, without a window
          --with WORDS      what that scene should show, if it asks
          --shot FILE       save a picture there and quit
          --after SECONDS   when to take it
          --series NxS      take N pictures, one every S seconds
        """;

    public string? Data { get; private set; }
    public string? Server { get; private set; }
    public string? Language { get; private set; }

    /// <summary>Null for the window of the last time.</summary>
    public (int Width, int Height)? Size { get; private set; }
    public bool TestShop { get; private set; }
    public bool Log { get; private set; }
    public bool Gallery { get; private set; }
    public string? GalleryScene { get; private set; }
    public bool CheckTexts { get; private set; }
    public string With { get; private set; } = "";
    public string? Shot { get; private set; }

    /// <summary>Null takes the picture when there is something to see.</summary>
    public double? After { get; private set; }
    /// <summary>
    /// One picture without a series, so the interval of 0 doesn't matter.
    /// </summary>
    public (int Count, double Every) Series { get; private set; } = (1, 0);

    /// <exception cref="FormatException">Says what is wrong with which word.</exception>
    public static StartOptions Parse(string[] words)
    {
        var options = new StartOptions();
        var left = new Queue<string>(words);
        while (left.TryDequeue(out string? word))
            options.Take(word, left);
        return options;
    }

    void Take(string word, Queue<string> left)
    {
        // Takes the next word whatever it looks like, even one that begins with "--"; only an
        // empty queue throws.
        string Value() => left.TryDequeue(out string? value) ? value : throw new FormatException($"{word} needs a value.");
        switch (word)
        {
            case "--data": Data = Value(); break;
            case "--server": Server = ServerOf(Value()); break;
            case "--language": Language = Value(); break;
            case "--size": Size = SizeOf(Value()); break;
            case "--test-shop": TestShop = true; break;
            case "--log": Log = true; break;
            case "--check-texts": CheckTexts = true; break;
            case "--shot": Shot = Value(); break;
            // The invariant culture keeps the point as decimal sign on every machine: "2.5" is two
            // and a half seconds, also where people write a comma.
            case "--after": After = double.TryParse(Value(), CultureInfo.InvariantCulture, out double seconds) ? seconds : throw new FormatException("--after needs a number of seconds."); break;
            case "--series": Series = SeriesOf(Value()); break;
            case "--with": With = Value(); break;
            case "--gallery":
                Gallery = true;
                // The name is optional, so the next word is only looked at first. In "--gallery
                // --log" it stays in the queue as an option of its own, and GalleryScene remains
                // null.
                if (left.TryPeek(out string? next) && !next.StartsWith("--", StringComparison.Ordinal))
                    GalleryScene = left.Dequeue();
                break;
            default: throw new FormatException($"The game does not know \"{word}\".");
        }
    }

    static string ServerOf(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback)
            ? text.TrimEnd('/')
            : throw new FormatException("--server needs an https address; http is for this machine only.");

    /// <summary>
    /// The pattern wants exactly two parts around a small x: "1280x720" gives (1280, 720), while
    /// "1280" and "1x2x3" throw. A size below the window's least width or height throws the same
    /// message.
    /// </summary>
    static (int, int) SizeOf(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, out int w) && int.TryParse(height, out int h) && w >= DesktopOptions.LeastWidth && h >= DesktopOptions.LeastHeight
            ? (w, h)
            : throw new FormatException("--size needs something like 1280x720.");

    /// <summary>
    /// "12x0.1" gives twelve pictures, a tenth of a second apart. The count must be a whole number
    /// of at least 1.
    /// </summary>
    static (int, double) SeriesOf(string text) =>
        text.Split('x') is [var count, var every] && int.TryParse(count, out int n) && n > 0
            && double.TryParse(every, CultureInfo.InvariantCulture, out double seconds)
            ? (n, seconds)
            : throw new FormatException("--series needs something like 12x0.1.");
}
