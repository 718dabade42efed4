using System.Text;
using SDL;
using static SDL.SDL3;

namespace Lanternfall.Engine;

// What the player and the system do to the window.
public sealed unsafe partial class DesktopHost
{
    bool movedToScreen, escaping;

    /// <summary>What the game has ended. Some input methods hand it over once more.</summary>
    string endedWord = "";

    /// <summary>
    /// All that has happened since the last frame, but no more than one press or release: a tap may be over before a slow machine
    /// shows its next picture.
    /// </summary>
    void ReadEvents()
    {
        bool writing = Input.Touches.Focus != null;
        if (!writing)
            Input.Composed = "";
        window.Write(writing, CaretInWindow());
        for (SDL_Event next; SDL_PollEvent(&next);)
        {
            Read(next);
            if (next.Type is SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP)
                break;
        }
    }

    void Read(in SDL_Event next)
    {
        switch (next.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                CloseWindow();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Focus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                TakeWord();
                Focus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                window.KeepTitleBar();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED or SDL_EventType.SDL_EVENT_DISPLAY_DESKTOP_MODE_CHANGED or SDL_EventType.SDL_EVENT_DISPLAY_USABLE_BOUNDS_CHANGED:
                movedToScreen = true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.Pointer = OnScreen(next.motion.x, next.motion.y);
                // Not while the window is still being moved, nor when nobody is there: screens that sleep may change their size.
                if (movedToScreen && next.motion.state == 0)
                    window.FitScreen();
                movedToScreen &= next.motion.state != 0;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when next.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Pointer = OnScreen(next.button.x, next.button.y);
                Input.Pressed = next.button.down;
                if (Input.Pressed)
                    EndWord();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Wheel += MathF.Abs(next.wheel.x) > MathF.Abs(next.wheel.y) ? -next.wheel.x : next.wheel.y;
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.Composed = next.edit.GetText() ?? "";
                if (Input.Composed.Length > 0)
                    endedWord = "";
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                string? typed = next.text.GetText();
                if (typed != endedWord)
                    Input.Typed += typed;
                Input.Composed = endedWord = "";
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(next.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when next.key.key == SDL_Keycode.SDLK_ESCAPE:
                // A window that loses the keyboard reports all keys as released.
                Input.BackNow |= escaping && window.HasKeyboard;
                escaping = false;
                break;
        }
    }

    /// <summary>Korean is written without a key that ends a word: its last syllable would be missing from what a button sends.</summary>
    void EndWord()
    {
        if (window.EndWord())
            AwaitWord();
        TakeWord();
    }

    /// <summary>The letters may come before or after the key that the input method gives back.</summary>
    void AwaitWord()
    {
        const int patience = 100;
        bool answered = false;
        for (long end = Environment.TickCount64 + patience; !answered && Environment.TickCount64 < end; SDL_Delay(1))
        {
            SDL_PumpEvents();
            for (SDL_Event next; SDL_PeepEvents(&next, 1, SDL_EventAction.SDL_GETEVENT, (uint)SDL_EventType.SDL_EVENT_KEY_DOWN, (uint)SDL_EventType.SDL_EVENT_TEXT_INPUT) > 0;)
            {
                Read(next);
                answered |= next.Type == SDL_EventType.SDL_EVENT_KEY_DOWN && next.key.scancode == SDL_Scancode.SDL_SCANCODE_SCROLLLOCK;
            }
        }
    }

    void TakeWord()
    {
        if (Input.Composed.Length == 0)
            return;
        Input.Typed += endedWord = Input.Composed;
        Input.Composed = "";
        window.ForgetWord();
    }

    void Press(in SDL_KeyboardEvent key)
    {
        endedWord = "";
        // Windows tells of AltGr as of Ctrl and Alt: a Polish ą is no command.
        const SDL_Keymod altGr = SDL_Keymod.SDL_KMOD_ALT | SDL_Keymod.SDL_KMOD_MODE;
        bool shift = (key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, command = (key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 && (key.mod & altGr) == 0;
        EditKey? edit = key.key switch
        {
            SDL_Keycode.SDLK_LEFT => shift ? EditKey.SelectLeft : EditKey.Left,
            SDL_Keycode.SDLK_RIGHT => shift ? EditKey.SelectRight : EditKey.Right,
            SDL_Keycode.SDLK_HOME => shift ? EditKey.SelectHome : EditKey.Home,
            SDL_Keycode.SDLK_END => shift ? EditKey.SelectEnd : EditKey.End,
            SDL_Keycode.SDLK_BACKSPACE => EditKey.Backspace,
            SDL_Keycode.SDLK_DELETE => EditKey.Delete,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER when !key.repeat => EditKey.Enter,
            SDL_Keycode.SDLK_A when command => EditKey.SelectAll,
            SDL_Keycode.SDLK_C when command => EditKey.Copy,
            SDL_Keycode.SDLK_X when command => EditKey.Cut,
            SDL_Keycode.SDLK_V when command => EditKey.Paste,
            _ => null,
        };
        if (edit is { } meant)
            Input.Keys.Add(meant);
        // Without the input method, letters are what their keys say.
        else if (X11.MethodEnded && !command && (int)SDL_GetKeyFromScancode(key.scancode, key.mod, false) is var letter && Rune.IsValid(letter))
            Input.Typed += new Rune(letter);
        escaping |= key.key == SDL_Keycode.SDLK_ESCAPE;
        if (key.key == SDL_Keycode.SDLK_F11 && !key.repeat)
            window.ToggleFullScreen();
    }

    /// <summary>From a place in the window, as the system tells it, to screen units.</summary>
    Vector2 OnScreen(float x, float y) =>
        new Vector2(x * window.Density - view.Width / 2f, view.Y + view.Height / 2f - y * window.Density) * ScreenSpace.Height / view.Height;

    /// <summary>Where the list of words goes that an input method offers.</summary>
    SDL_Rect CaretInWindow()
    {
        float unit = view.Height / ScreenSpace.Height / window.Density;
        var caret = Input.Caret;
        return new SDL_Rect
        {
            x = (int)(caret.X * unit + view.Width / 2f / window.Density),
            y = (int)((view.Y + view.Height / 2f) / window.Density - caret.Top * unit),
            w = (int)(caret.Width * unit),
            h = (int)(caret.Height * unit),
        };
    }
}
