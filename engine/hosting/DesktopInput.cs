using System.Text;
using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>Hands mouse, touch and keyboard of the window to the game.</summary>
internal static class DesktopInput
{
    /// <summary>The button went down since the last frame, were it only for a moment. The library tells only of one that is still held.</summary>
    public static bool Tapped { private get; set; }

    public static void Read(Input input, Viewport view)
    {
        var mouse = Raylib.GetMousePosition();
        // There it comes in window points, of which some screens have fewer than pixels.
        if (OperatingSystem.IsMacOS())
            mouse *= Raylib.GetRenderHeight() / (float)Math.Max(1, Raylib.GetScreenHeight());
        float unit = view.Height / ScreenSpace.Height;
        input.Pointer = new Vector2((mouse.X - view.Width / 2f) / unit, (view.Y + view.Height / 2f - mouse.Y) / unit);
        input.Pressed = Tapped || Raylib.IsMouseButtonDown(MouseButton.Left);
        Tapped = false;
        input.Wheel = Raylib.GetMouseWheelMove();
        ReadText(input);
        ReadKeys();
        // A window that loses the keyboard reports all keys as released.
        input.BackNow = Raylib.IsWindowFocused()
            && (Raylib.IsKeyReleased(KeyboardKey.Escape) || hit.Contains(KeyboardKey.Escape) && !Raylib.IsKeyDown(KeyboardKey.Escape));
        bool shift = IsHeld(KeyboardKey.LeftShift) || IsHeld(KeyboardKey.RightShift);
        bool command = IsHeld(KeyboardKey.LeftControl) || IsHeld(KeyboardKey.RightControl) || IsHeld(KeyboardKey.LeftSuper) || IsHeld(KeyboardKey.RightSuper);
        foreach (var struck in hit)
        {
            foreach (var (key, plain, shifted) in moves)
                if (key == struck)
                    input.Keys.Add(shift ? shifted : plain);
            if (command)
                foreach (var (key, edit) in commands)
                    if (key == struck)
                        input.Keys.Add(edit);
        }
    }

    static readonly (KeyboardKey Key, EditKey Plain, EditKey Shifted)[] moves =
    [
        (KeyboardKey.Left, EditKey.Left, EditKey.SelectLeft),
        (KeyboardKey.Right, EditKey.Right, EditKey.SelectRight),
        (KeyboardKey.Home, EditKey.Home, EditKey.SelectHome),
        (KeyboardKey.End, EditKey.End, EditKey.SelectEnd),
        (KeyboardKey.Backspace, EditKey.Backspace, EditKey.Backspace),
        (KeyboardKey.Delete, EditKey.Delete, EditKey.Delete),
        (KeyboardKey.Enter, EditKey.Enter, EditKey.Enter),
        (KeyboardKey.KpEnter, EditKey.Enter, EditKey.Enter),
    ];

    static readonly (KeyboardKey Key, EditKey Edit)[] commands =
        [(KeyboardKey.A, EditKey.SelectAll), (KeyboardKey.C, EditKey.Copy), (KeyboardKey.X, EditKey.Cut), (KeyboardKey.V, EditKey.Paste)];

    /// <summary>Keys struck since the last frame, in their order; slow machines show few frames.</summary>
    static readonly List<KeyboardKey> hit = [];

    static void ReadKeys()
    {
        hit.Clear();
        for (int key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            hit.Add((KeyboardKey)key);
        foreach (var (key, _, _) in moves)
            if (Raylib.IsKeyPressedRepeat(key))
                hit.Add(key);
        foreach (var (key, _) in commands)
            if (Raylib.IsKeyPressedRepeat(key))
                hit.Add(key);
    }

    /// <summary>Whether the key went down since the last frame.</summary>
    public static bool WasHit(KeyboardKey key) => hit.Contains(key);

    /// <summary>At any moment since the last frame.</summary>
    static bool IsHeld(KeyboardKey key) => Raylib.IsKeyDown(key) || Raylib.IsKeyReleased(key) || WasHit(key);

    /// <summary>Composed letters arrive whole, whatever keys made them.</summary>
    static void ReadText(Input input)
    {
        StringBuilder? typed = null;
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            if (Rune.IsValid(letter))
                (typed ??= new()).Append(new Rune(letter));
        if (typed is not null)
            input.Typed = typed.ToString();
    }
}
