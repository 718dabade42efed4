/*
 * Runs a real DesktopHost and feeds it made-up SDL events, to see that quick taps and unfinished
 * input arrive. Tap and Compose push events into the SDL queue, and Player carries out one planned
 * action in each frame until its queue is empty and it quits. That ends window.Run, after which
 * the test compares the text of the field and what the Listener heard.
 */
using System.Runtime.InteropServices;
using Lanternfall.Engine;
using SDL;
using Xunit;
using static SDL.SDL3;

namespace Lanternfall.Tests.Engine;

/// <summary>What the system tells a real window.</summary>
public sealed unsafe class WindowTests : EngineTest
{
    /// <summary>Does one thing in each frame, and quits after the last one.</summary>
    sealed class Player : Component
    {
        /// <summary>
        /// Must be filled before the window runs, since the first frame that finds it empty quits.
        /// </summary>
        public readonly Queue<Action> Plan = [];

        protected override void OnFrame()
        {
            if (Plan.TryDequeue(out var next))
                next();
            else
                Lanternfall.Engine.Host.Current.Quit();
        }
    }

    [Fact]
    public void A_tap_shorter_than_a_frame_is_a_click_and_ends_a_word_in_the_making()
    {
        RealScreen.Need();
        // On slow machines several frames would go by between two looks at what has happened.
        using var window = new DesktopHost(new DesktopOptions { Width = 640, Height = 360 }, device: new Device { FrameRate = 0 });
        var screen = new SceneObject("Screen");
        screen.AddComponent<ScreenRoot>();
        screen.AddComponent<Panel>();
        var field = new SceneObject("field", screen).AddComponent<TextInput>();
        var button = new SceneObject("button", screen) { LocalPosition = new(400, 0, 0) }.AddComponent<TouchArea>();
        button.Size = new(100, 100);
        button.OnClick.Add(new EventCall(button.Object.AddComponent<Listener>(), "Hear", "click"));
        // Heard is static and may still hold what earlier tests left in it.
        Listener.Heard.Clear();
        // The event carries just the pointer, so this memory must live until Run has returned.
        nint syllable = Marshal.StringToCoTaskMemUTF8("글");
        var player = screen.AddComponent<Player>();
        // The first tap, in the middle of the 640 wide window, gives the field the input; the
        // second falls on the button while the syllable is still being composed. The waits give
        // the host frames in which to handle what was pushed.
        foreach (var next in (Action[])[() => Tap(320), Wait, Wait, () => Compose(syllable), Wait, () => Tap(520), Wait, Wait, Wait])
            player.Plan.Enqueue(next);
        window.Run();
        Marshal.FreeCoTaskMem(syllable);
        // No event ever commits the syllable, so it's in Value because the tap elsewhere ended the
        // composition.
        Assert.Equal(("글", "click"), (field.Value, string.Join(' ', Listener.Heard)));
    }

    static void Wait() { }

    static void Tap(float x)
    {
        // Both events are pushed in one call and so wait in the queue together, which makes the
        // tap shorter than a frame.
        foreach (bool down in new[] { true, false })
        {
            var tap = new SDL_Event { button = new() { type = down ? SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN : SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, button = 1, down = down, x = x, y = 180 } };
            SDL_PushEvent(&tap);
        }
    }

    static void Compose(nint text)
    {
        var word = new SDL_Event { edit = new() { type = SDL_EventType.SDL_EVENT_TEXT_EDITING, text = (byte*)text } };
        SDL_PushEvent(&word);
    }
}
