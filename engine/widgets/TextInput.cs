/*
 * Keeps one editable line of text with a caret and a selection, and draws it scrolled so that the
 * caret stays in view. The touch router decides who has the keys: it calls FocusChanged on a
 * change, Edit once a frame for the focused field, and DragTo while a touch is held on it. Typing,
 * pasting and deleting all end in Replace, which goes through Change, as does the Value setter, so
 * text, caret and event stay together. Draw only reads the text, but it settles the scroll offset
 * that the next DragTo uses to find the touched letter.
 */
using System.Text;

namespace Lanternfall.Engine;

/// <summary>
/// A line of text that the player types. A touch gives it the keys; a touch elsewhere or the back key takes
/// them away. Composed letters arrive whole from the system's input method.
/// </summary>
public class TextInput : Widget, ITouchable, IDraggable
{
    /// <summary>
    /// Seconds that the caret is shown, and then hidden for as long.
    /// </summary>
    const double Blink = 0.5;

    string value = "";
    /// <summary>
    /// Places between chars, from 0 to value.Length. The selection lies between the two, whichever
    /// comes first; equal means none. Both must be set along with a new text, or the slices below
    /// would reach past its end.
    /// </summary>
    int caret, anchor;
    /// <summary>
    /// How far the text is shifted to the left, in the units of the area; kept from one Draw to the
    /// next.
    /// </summary>
    float scrolled;
    double caretMoved;
    /// <summary>
    /// Reused by each Draw, and only ever grows.
    /// </summary>
    Letter[] letters = [];

    /// <summary>Setting an equal text raises no event.</summary>
    public string Value
    {
        get => value;
        set
        {
            value ??= "";
            if (this.value == value)
                return;
            // The listeners run in here, before the selection below is made. One that sets Value
            // again ends up here once more, until the text is equal.
            Change(value, value.Length);
            // What was put right is as good as untouched.
            if (Digits && HasFocus)
                anchor = 0;
        }
    }

    /// <summary>
    /// Caret and anchor are set before the event, so a listener sees a consistent field.
    /// </summary>
    void Change(string text, int caret)
    {
        value = text;
        this.caret = anchor = caret;
        OnChange.Run(this);
    }

    /// <summary>Shown while there is no text.</summary>
    public string Placeholder { get; set; } = "";

    /// <summary>Letters; 0 for any number.</summary>
    public int MaxLength { get; set; }

    /// <summary>Takes nothing but digits. A number is typed anew, not mended: a touch selects it whole.</summary>
    public bool Digits { get; set; }

    public string Picture { get; set; } = "field";
    public FontFace Face { get; set; }
    public float FontSize { get; set; } = 20;
    public Color TextColor { get; set; } = Color.Black;

    /// <summary>Behind the letters that are selected.</summary>
    public Color MarkColor { get; set; } = Color.White;

    /// <summary>Between the edges and the text.</summary>
    public float Inset { get; set; } = 16;

    public List<EventCall> OnChange { get; } = [];

    /// <summary>The enter key.</summary>
    public List<EventCall> OnSubmit { get; } = [];

    public bool HasFocus { get; private set; }

    public string Selected => value[Math.Min(caret, anchor)..Math.Max(caret, anchor)];

    /// <summary>Takes the keys as a touch would, or gives them up.</summary>
    public void SetFocus(bool focus)
    {
        var input = Host.Current.Input;
        // A field without the keys must not give them up, or it would take them from another one.
        if (focus || HasFocus)
            input.Touches.SetFocus(focus ? this : null);
    }

    /// <summary>
    /// The router calls this after its own Focus has changed, the old field first. The selection is
    /// dropped here, so a touch has to select after it, not before.
    /// </summary>
    internal void FocusChanged(bool focus)
    {
        HasFocus = focus;
        anchor = caret;
        Moved();
    }

    internal void Edit(Input input)
    {
        // First what was typed in the same frame: it belongs to what is sent, and a Korean syllable only comes with the key that ends it.
        if (input.Typed.Length > 0)
            Insert(input.Typed);
        foreach (var key in input.Keys)
            Press(key);
        // Runs after all the other keys of the frame, so that listeners get the finished text.
        if (input.Keys.Contains(EditKey.Enter))
            OnSubmit.Run(this);
    }

    void Press(EditKey key)
    {
        switch (key)
        {
            // With a selection, the caret only goes to its near edge: with 2 to 5 selected, left
            // gives 2 and right gives 5.
            case EditKey.Left: MoveTo(caret != anchor ? Math.Min(caret, anchor) : Before(caret)); break;
            case EditKey.Right: MoveTo(caret != anchor ? Math.Max(caret, anchor) : After(caret)); break;
            case EditKey.Home: MoveTo(0); break;
            case EditKey.End: MoveTo(value.Length); break;
            case EditKey.SelectLeft: MoveTo(Before(caret), select: true); break;
            case EditKey.SelectRight: MoveTo(After(caret), select: true); break;
            case EditKey.SelectHome: MoveTo(0, select: true); break;
            case EditKey.SelectEnd: MoveTo(value.Length, select: true); break;
            case EditKey.SelectAll: SelectAll(); break;
            case EditKey.Backspace: Remove(Before(caret)); break;
            case EditKey.Delete: Remove(After(caret)); break;
            case EditKey.Copy: Copy(); break;
            // Nothing selected means nothing copied, and nothing is cut. Otherwise Remove goes by
            // the anchor and ignores the place given.
            case EditKey.Cut when Copy(): Remove(caret); break;
            case EditKey.Paste: Insert(Host.Current.Device.Clipboard); break;
        }
    }

    void MoveTo(int place, bool select = false)
    {
        caret = place;
        if (!select)
            anchor = place;
        Moved();
    }

    void SelectAll() => (anchor, caret) = (0, value.Length);

    void Moved() => caretMoved = Object.Tree.Clock.RealNow;

    // Letters outside the basic plane take two places.
    int Before(int place) => place == 0 ? 0 : place - (place > 1 && char.IsLowSurrogate(value[place - 1]) ? 2 : 1);
    int After(int place) => place == value.Length ? place : place + (char.IsHighSurrogate(value[place]) && place + 1 < value.Length ? 2 : 1);

    bool Copy()
    {
        if (caret == anchor)
            return false;
        Host.Current.Device.Clipboard = Selected;
        return true;
    }

    /// <summary>Takes out what is selected, or else all from the caret to <paramref name="to"/>.</summary>
    void Remove(int to)
    {
        // The selection wins over the letter beside the caret.
        if (caret != anchor)
            to = anchor;
        Replace(Math.Min(caret, to), Math.Max(caret, to), "");
    }

    /// <summary>
    /// Replaces the selection with as much of the text as is allowed. If nothing of it is, the
    /// selection stays.
    /// </summary>
    void Insert(string text)
    {
        int from = Math.Min(caret, anchor), to = Math.Max(caret, anchor);
        // Counted in runes, not chars, and what is selected makes room: at a limit of 5, "abcd"
        // with "bc" selected leaves 5 - 4 + 2 = 3.
        int room = MaxLength > 0 ? MaxLength - value.EnumerateRunes().Count() + value[from..to].EnumerateRunes().Count() : int.MaxValue;
        var taken = new StringBuilder();
        foreach (var rune in text.EnumerateRunes())
            if (room > 0 && !Rune.IsControl(rune) && (!Digits || rune.Value is >= '0' and <= '9'))
            {
                taken.Append(rune);
                room--;
            }
        if (taken.Length > 0)
            Replace(from, to, taken.ToString());
    }

    void Replace(int from, int to, string text)
    {
        Moved();
        // Backspace at the start or delete at the end changes nothing and raises no event.
        if (from < to || text.Length > 0)
            Change(string.Concat(value.AsSpan(0, from), text, value.AsSpan(to)), from + text.Length);
    }

    protected override Vector2 Fit(float? width, float? height) => new(240, 52);

    protected override void Draw(DrawList list)
    {
        var area = Area;
        if (Pictures.Find(Picture, this) is { } picture)
            list.Picture(picture, area, PictureColor);
        var text = new Rect(area.X + Inset, area.Y, MathF.Max(0, area.Width - 2 * Inset), area.Height);
        // A word in the making stands where it is going to be.
        string word = HasFocus ? Host.Current.Input.Composed : "", shown = value.Insert(caret, word);
        float wordAt = WidthTo(caret), caretAt = wordAt + WidthOf(word);
        // Shifts just far enough to show the caret: with 208 units of room and the caret at 300,
        // an offset of 0 becomes 92.
        scrolled = Math.Clamp(scrolled, caretAt - text.Width, caretAt);
        // After letters are deleted, this pulls the text back so that no gap stays at its right
        // end.
        scrolled = Math.Clamp(scrolled, 0, MathF.Max(0, WidthOf(shown) - text.Width));

        var clip = list.Clip;
        // Three units more on both sides, or the caret, which is two wide, would be cut at the
        // edges.
        var inside = (text with { X = text.X - 3, Width = text.Width + 6 }).Through(list.Place);
        list.Clip = clip is { } outer ? outer.Cut(inside) : inside;
        float left = text.X - scrolled, height = FontSize * 1.3f;
        if (HasFocus && caret != anchor)
        {
            float from = WidthTo(Math.Min(caret, anchor)), to = WidthTo(Math.Max(caret, anchor));
            list.Box(new Rect(left + from, text.Center.Y - height / 2, to - from, height), MarkColor.Faded(0.6f));
        }
        bool empty = shown.Length == 0;
        DrawLetters(list, empty ? Placeholder : shown, new Vector2(left, text.Center.Y - Fonts.CapHeight(Face) * FontSize / 2), empty ? TextColor.Faded(0.5f) : TextColor);
        list.Box(new Rect(left + wordAt, text.Center.Y - height / 2, caretAt - wordAt, 1), TextColor);
        var mark = new Rect(left + caretAt - 1, text.Center.Y - height / 2, 2, height);
        // Counted from the last move, so the caret is visible at once: moved at 10.0, it shows at
        // 10.3, not at 10.7, and again at 11.2.
        if (HasFocus && (Object.Tree.Clock.RealNow - caretMoved) % (2 * Blink) < Blink)
            list.Box(mark, TextColor);
        // Passed on even while the blinking hides the caret.
        if (HasFocus)
            Host.Current.Input.Caret = mark.Through(list.Place);
        list.Clip = clip;
    }

    void DrawLetters(DrawList list, string text, Vector2 at, Color color)
    {
        // A text never has more runes than chars, so its length is enough.
        if (letters.Length < text.Length)
            letters = new Letter[text.Length + 16];
        int count = 0;
        foreach (var rune in text.EnumerateRunes())
        {
            letters[count++] = new Letter(rune, at, color);
            at.X += Fonts.Advance(Face, rune) * FontSize;
        }
        list.Text(letters.AsSpan(0, count), new TextStyle(Face, FontSize));
    }

    float WidthTo(int place) => WidthOf(value.AsSpan(0, place));

    float WidthOf(ReadOnlySpan<char> text)
    {
        float width = 0;
        foreach (var rune in text.EnumerateRunes())
            width += Fonts.Advance(Face, rune);
        return width * FontSize;
    }

    int ITouchable.TouchDepth => Depth;

    /// <summary>
    /// A near miss doesn't count, whatever is asked.
    /// </summary>
    bool ITouchable.Covers(Vector2 point, bool exactly) =>
        ScreenSpace.InSpaceOf(Object, point) is { } own && Area.Contains(own);

    void IDraggable.DragTo(Vector2 point, bool first)
    {
        if (Digits)
        {
            SelectAll();
            return;
        }
        if (ScreenSpace.InSpaceOf(Object, point) is not { } own)
            return;
        float x = own.X - Area.X - Inset + scrolled;
        int place = 0;
        // Goes on while the middle of the next letter lies left of the touch. With letters 10 wide
        // and x at 14, 5 is passed and 15 is not, so the place is 1.
        while (place < value.Length && (WidthTo(place) + WidthTo(After(place))) / 2 < x)
            place = After(place);
        // The first touch sets both ends, later ones move only the caret. A finger that rests
        // doesn't restart the blinking.
        if (first || place != caret)
            MoveTo(place, select: !first);
    }
}
