using System.Text;

namespace Lanternfall.Engine;

/// <summary>
/// Breaks a text into lines and finds the place of each letter. Widths are kept as shares of the font size,
/// so that trying another size costs only the breaking.
/// </summary>
internal sealed class TextLayout
{
    /// <summary>The only sizes there are. A text that is too long gets the next smaller one, and none under the last.</summary>
    static readonly float[] sizes = [40, 32, 28, 24, 22, 20, 18, 16];

    const string NoLineStart = ")]}>.,!?:;%+…、。，．！？：；）］｝」』】〉》・ー～ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ々\"'”’";
    const string NoLineEnd = "([{<（［｛「『【〈《“‘$￦¥";

    /// <param name="Tint">The inline colour; null for the label's own.</param>
    record struct Sign(Rune Rune, float Advance, Color? Tint);

    record struct Line(int Start, int End, float Width);

    /// <summary>Where a line may end, and how long it is then, with and without the blanks at its end.</summary>
    record struct Stop(int At, float Length, float Inked);

    readonly List<Sign> signs = [];
    readonly List<Line> lines = [];
    readonly List<Color?> tints = [];
    Letter[] letters = [];
    bool japanese, wordCut, phraseCut, numberCut;
    int sentencesCut;

    public float FontSize { get; private set; }

    /// <summary>The letters behind the last line are gone: read the text anew before breaking it again.</summary>
    public bool EndCut { get; private set; }
    public int LineCount => lines.Count;

    /// <summary>Letters that draw something or part words; tags are none.</summary>
    public int Count => signs.Count;

    public void Read(string text, FontFace face, bool literal)
    {
        signs.Clear();
        tints.Clear();
        EndCut = japanese = false;
        Color? tint = null;
        var rest = text.AsSpan();
        while (rest.Length > 0)
        {
            if (!literal && rest[0] == '[' && ReadTag(rest, ref tint) is > 0 and var tag)
            {
                rest = rest[tag..];
                continue;
            }
            Rune.DecodeFromUtf16(rest, out var rune, out int length);
            rest = rest[length..];
            japanese |= rune.Value is >= 0x3041 and <= 0x30FA;
            if (rune.Value != '\r')
                signs.Add(new Sign(rune, rune.Value == '\n' ? 0 : Fonts.Advance(face, rune), tint));
        }
    }

    /// <summary>
    /// "[RRGGBB]" begins a colour, "[-]" goes back to the one before. "[]" begins none, but has its own "[-]".
    /// Anything else in brackets is text.
    /// </summary>
    int ReadTag(ReadOnlySpan<char> text, ref Color? tint)
    {
        if (text.StartsWith("[-]"))
        {
            tint = tints.Count > 0 ? tints[^1] : null;
            if (tints.Count > 0)
                tints.RemoveAt(tints.Count - 1);
            return 3;
        }
        if (text.StartsWith("[]"))
        {
            tints.Add(tint);
            return 2;
        }
        if (text.Length < 8 || text[7] != ']' || !uint.TryParse(text[1..7], System.Globalization.NumberStyles.AllowHexSpecifier, null, out uint rgb))
            return 0;
        tints.Add(tint);
        tint = new Color((rgb >> 16) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);
        return 8;
    }

    /// <summary>
    /// Finds the largest font size, from <paramref name="wanted"/> down, in which the text fits the room. A
    /// text of one line that is still too long in the next smaller size takes a second one if there is room.
    /// </summary>
    /// <param name="width">Infinite for any; so is <paramref name="height"/>.</param>
    /// <param name="lineHeight">As a share of the font size.</param>
    /// <param name="balance">Makes the lines equally long, where the text stands in the middle.</param>
    public void Break(float wanted, float width, float height, float lineHeight, bool wrap, bool balance)
    {
        FindSize(wanted, width, height, lineHeight, wrap);
        if (balance && lines.Count is > 1 and < 5 && !wordCut && !EndCut)
            Balance(width / FontSize);
    }

    void FindSize(float wanted, float width, float height, float lineHeight, bool wrap)
    {
        FontSize = wanted;
        for (int next = 0; ; next++)
        {
            if (!wrap)
            {
                BreakLines(float.PositiveInfinity);
                if (Width <= width + 0.5f)
                    return;
            }
            if (wrap || next > 0 && height < float.PositiveInfinity)
            {
                BreakLines(width / FontSize);
                if ((!wordCut || height == float.PositiveInfinity) && LinesHeight(lineHeight) <= height + 0.5f)
                    return;
            }
            while (next < sizes.Length && sizes[next] >= FontSize)
                next++;
            if (next == sizes.Length)
                break;
            FontSize = sizes[next];
        }
        BreakLines(width / FontSize);
        if (!wrap && wordCut)
        {
            bool isNumber = numberCut;
            BreakLines(float.PositiveInfinity);
            // Half a number would be a wrong one, and a word may stick out by a letter.
            if (isNumber || Width <= width + 1.5f * FontSize)
                return;
            BreakLines(width / FontSize);
        }
        CutBelow(height, lineHeight, width / FontSize);
    }

    public float Width
    {
        get
        {
            float width = 0;
            foreach (var line in lines)
                width = MathF.Max(width, line.Width);
            return width * FontSize;
        }
    }

    public float LinesHeight(float lineHeight) => lines.Count * lineHeight * FontSize;

    /// <param name="keepSentences">A sentence that doesn't fit into the rest of the line begins the next one.</param>
    void BreakLines(float width, bool keepSentences = false)
    {
        // Chinese may end a line anywhere: for the sake of a comma it takes no further one.
        if (!BreakLines(width, keepSentences, inPhrases: true) || japanese)
            return;
        int count = lines.Count;
        BreakLines(width, keepSentences, inPhrases: false);
        if (lines.Count == count)
            BreakLines(width, keepSentences, inPhrases: true);
    }

    /// <returns>Whether a line ended earlier than it had to, so that a phrase stayed whole.</returns>
    bool BreakLines(float width, bool keepSentences, bool inPhrases)
    {
        bool early = false;
        lines.Clear();
        wordCut = phraseCut = numberCut = false;
        sentencesCut = 0;
        int start = 0;
        float length = 0, inked = 0;
        Stop any = default, phrase = default;
        for (int i = 0; i < signs.Count; i++)
        {
            var sign = signs[i];
            if (sign.Rune.Value == '\n')
            {
                lines.Add(new Line(start, i, inked));
                start = i + 1;
                length = inked = 0;
                continue;
            }
            if (i > start && MayBreakBefore(i))
            {
                any = new Stop(i, length, inked);
                if (!BreaksPhrase(signs[i - 1].Rune, sign.Rune))
                    phrase = any;
                if (keepSentences && BeginsSentence(i) && length + SentenceLength(i) > width)
                {
                    lines.Add(new Line(start, i, inked));
                    start = i;
                    length = inked = 0;
                }
            }
            length += sign.Advance;
            if (Rune.IsWhiteSpace(sign.Rune))
                continue;
            while (length > width && i > start)
            {
                var stop = inPhrases && phrase.At > start && (japanese || phrase.Length > width / 2) ? phrase : any;
                phraseCut |= stop != phrase;
                early |= stop.At < any.At;
                if (stop.At <= start)
                {
                    wordCut = true;
                    numberCut |= signs.FindIndex(start, i - start, s => Rune.IsDigit(s.Rune)) >= 0;
                    stop = new Stop(i, length - sign.Advance, inked);
                }
                lines.Add(new Line(start, stop.At, stop.Inked));
                sentencesCut++;
                start = stop.At;
                length -= stop.Length;
                inked -= stop.Length;
                any = any with { Length = any.Length - stop.Length, Inked = any.Inked - stop.Length };
            }
            inked = length;
        }
        lines.Add(new Line(start, signs.Count, inked));
        return early;
    }

    /// <summary>The narrowest column that needs no further line. Sentences have lines of their own if there are enough.</summary>
    void Balance(float width)
    {
        int count = lines.Count;
        BreakLines(width, keepSentences: true);
        // One that is cut all the same must not leave a word alone.
        bool keepSentences = !(lines.Count > count || wordCut || sentencesCut > 0 && lines.Exists(line => line.Width < width / 2));
        if (!keepSentences)
            BreakLines(width);
        bool inPhrases = !phraseCut;
        int mostCut = keepSentences ? sentencesCut : count;
        float tooNarrow = width / 2;
        for (int i = 0; i < 6; i++)
        {
            float middle = (tooNarrow + width) / 2;
            BreakLines(middle, keepSentences);
            if (lines.Count > count || wordCut || inPhrases && phraseCut || sentencesCut > mostCut)
                tooNarrow = middle;
            else
                width = middle;
        }
        BreakLines(width, keepSentences);
    }

    /// <summary>"Mr." and "No. 3" end none.</summary>
    bool BeginsSentence(int index)
    {
        int end = index - 1;
        while (end > 0 && Rune.IsWhiteSpace(signs[end].Rune))
            end--;
        if (signs[end].Rune.Value is '!' or '?' or '…' or '。' or '！' or '？')
            return true;
        int word = end;
        while (word > 0 && Rune.IsLetter(signs[word - 1].Rune))
            word--;
        return signs[end].Rune.Value == '.' && word < end && (end - word > 3 || !Rune.IsUpper(signs[word].Rune));
    }

    /// <summary>Up to the next one, without the blanks between them.</summary>
    float SentenceLength(int start)
    {
        float length = 0, inked = 0;
        for (int i = start; i < signs.Count && signs[i].Rune.Value != '\n' && (i == start || !MayBreakBefore(i) || !BeginsSentence(i)); i++)
        {
            length += signs[i].Advance;
            if (!Rune.IsWhiteSpace(signs[i].Rune))
                inked = length;
        }
        return inked;
    }

    bool MayBreakBefore(int index)
    {
        Rune before = signs[index - 1].Rune, here = signs[index].Rune;
        if (Rune.IsWhiteSpace(here))
            return false;
        // A count like "3 / 10" stays in one piece.
        if (Rune.IsWhiteSpace(before))
            return here.Value != '/' && (index < 2 || signs[index - 2].Rune.Value != '/');
        bool counts = Rune.IsDigit(before) && Rune.IsLetter(here);
        return (StandsAlone(before) || StandsAlone(here)) && !counts && !IsIn(NoLineStart, here) && !IsIn(NoLineEnd, before);
    }

    /// <summary>Kana and Han have no blanks between words; Hangul has.</summary>
    static bool StandsAlone(Rune rune) => rune.Value is >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000;

    /// <summary>
    /// Whether a line had better not end here: in Chinese between two signs, in Japanese within a word or between it and
    /// the hiragana that follow.
    /// </summary>
    bool BreaksPhrase(Rune before, Rune here)
    {
        if (!Rune.IsLetterOrDigit(here) || !Rune.IsLetterOrDigit(before) && before.Value != '%')
            return false;
        return !japanese || !IsHiragana(before) || IsHiragana(here) || before.Value is 'お' or 'ご';
    }

    static bool IsHiragana(Rune rune) => rune.Value is >= 0x3041 and <= 0x309F;

    static bool IsIn(string set, Rune rune) => rune.IsBmp && set.Contains((char)rune.Value);

    /// <summary>What has no room left ends in three dots.</summary>
    void CutBelow(float height, float lineHeight, float width)
    {
        int most = Math.Max(1, (int)((height + 0.5f) / (lineHeight * FontSize)));
        if (lines.Count <= most)
            return;
        var last = lines[most - 1];
        var dots = new Sign(new Rune('…'), Fonts.Advance(FontFace.Words, new Rune('…')), last.End > last.Start ? signs[last.Start].Tint : null);
        int end = last.End;
        float length = 0;
        for (int i = last.Start; i < last.End; i++)
            length += signs[i].Advance;
        while (end > last.Start && (length + dots.Advance > width || Rune.IsWhiteSpace(signs[end - 1].Rune)))
            length -= signs[--end].Advance;
        EndCut = true;
        signs.RemoveRange(end, signs.Count - end);
        signs.Add(dots);
        lines.RemoveRange(most - 1, lines.Count - most + 1);
        lines.Add(new Line(last.Start, signs.Count, length + dots.Advance));
    }

    /// <summary>The letters at their places in an area.</summary>
    /// <param name="align">0 left, 0.5 middle, 1 right; y 0 bottom to 1 top.</param>
    public ReadOnlySpan<Letter> Place(Rect area, Vector2 align, float lineHeight, float capHeight, Color color, int most)
    {
        if (letters.Length < signs.Count)
            letters = new Letter[signs.Count + 8];
        float step = lineHeight * FontSize, whole = lines.Count * step;
        float y = area.Y + align.Y * area.Height + (1 - align.Y) * whole - step / 2 - capHeight * FontSize / 2;
        int count = 0;
        foreach (var line in lines)
        {
            float x = area.X + align.X * (area.Width - line.Width * FontSize);
            for (int i = line.Start; i < line.End && i < most; i++)
            {
                var sign = signs[i];
                if (!Rune.IsWhiteSpace(sign.Rune))
                    letters[count++] = new Letter(sign.Rune, new Vector2(x, y), sign.Tint is { } tint ? tint with { A = color.A } : color);
                x += sign.Advance * FontSize;
            }
            y -= step;
        }
        return letters.AsSpan(0, count);
    }
}
