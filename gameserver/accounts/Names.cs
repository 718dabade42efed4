using System.Text;

namespace Lanternfall.GameServer;

static class Names
{
    // EUC-KR holds exactly the 2350 syllables that names may use.
    static readonly Encoding korean =
        CodePagesEncodingProvider.Instance.GetEncoding(51949, EncoderFallback.ReplacementFallback, DecoderFallback.ReplacementFallback)!;

    /// <summary>2 to 8 digits, Latin letters and Korean syllables.</summary>
    public static bool IsAllowed(string name) => name.Length is >= 2 and <= 8 && name.All(letter => char.IsAsciiLetterOrDigit(letter) || IsSyllable(letter));

    static bool IsSyllable(char letter) => letter is >= '가' and <= '힣' && korean.GetByteCount([letter]) == 2;

    /// <summary>Names that differ in case only are the same name.</summary>
    public static string Fold(string name) => name.ToUpperInvariant();
}
