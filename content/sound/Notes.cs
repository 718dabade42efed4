namespace Lanternfall.Content;

/// <summary>
/// Music as numbers, the steps of a scale: "5 3' - . 67 [135] | 1 - - -" is the fifth; the third an octave higher, held for two
/// beats; a rest; two notes in one beat; three at once. A comma after a number is an octave lower, # and b are half a
/// step up and down. Bars are for the eye, and checked.
/// </summary>
static class Notes
{
    /// <param name="Step">Counted from 0, through all octaves.</param>
    /// <param name="At">In beats, as is the length.</param>
    public readonly record struct Note(int Step, int Sharp, double At, double Length);

    public static List<Note> Read(string text, int beatsInBar)
    {
        var notes = new List<Note>();
        var beat = 0;
        foreach (var bar in text.Split('|'))
        {
            var words = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length != beatsInBar)
                throw new ContentFault($"\"{bar}\" has {words.Length} beats, not {beatsInBar}");
            foreach (var word in words)
                ReadBeat(word, beat++, notes);
        }
        return notes;
    }

    static void ReadBeat(string word, int beat, List<Note> notes)
    {
        if (word == "-")
        {
            // Whatever began last goes on, all of it if it was a chord.
            var last = notes[^1].At;
            for (var i = notes.Count - 1; i >= 0 && notes[i].At == last; i--)
                notes[i] = notes[i] with { Length = notes[i].Length + 1 };
            return;
        }
        if (word == ".")
            return;
        var together = word[0] == '[';
        var count = together ? 1 : word.Count(char.IsDigit);
        var place = -1;
        foreach (var sign in word)
            if (char.IsDigit(sign))
                notes.Add(new(sign - '1', 0, beat + (together ? 0 : (double)++place / count), 1.0 / count));
            else if (sign is not ('[' or ']'))
                notes[^1] = sign switch
                {
                    '\'' => notes[^1] with { Step = notes[^1].Step + 7 },
                    ',' => notes[^1] with { Step = notes[^1].Step - 7 },
                    '#' => notes[^1] with { Sharp = 1 },
                    'b' => notes[^1] with { Sharp = -1 },
                    _ => throw new ContentFault($"\"{word}\" is no note"),
                };
    }
}
