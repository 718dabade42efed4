using System.Runtime.InteropServices;
using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>
/// Hears taps on the touch screens of Windows. The library asks for the button once a frame, and Windows tells of a tap when it
/// is over: press and release in one.
/// </summary>
internal static unsafe partial class WindowsTouch
{
    static nint library;

    public static void Listen()
    {
        const int procedure = -4;
        library = SetWindowLongPtr((nint)Raylib.GetWindowHandle(), procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Hear);
    }

    [UnmanagedCallersOnly]
    static nint Hear(nint window, uint message, nint first, nint second)
    {
        const uint buttonDown = 0x201, whichGestures = 0x2CC;
        // A finger that rests would become the right button, and until then nothing would be heard of it.
        const nint noHolding = 1;
        if (message == whichGestures)
            return noHolding;
        if (message == buttonDown)
        {
            DesktopInput.Tapped = true;
            EndWord(window);
        }
        return CallWindowProc(library, window, message, first, second);
    }

    /// <summary>A Korean word goes on until something else is done. Its last syllable would be missing from what a button sends.</summary>
    static void EndWord(nint window)
    {
        const uint composition = 0x15, complete = 1;
        nint input = ImmGetContext(window);
        if (input == 0)
            return;
        ImmNotifyIME(input, composition, complete, 0);
        ImmReleaseContext(window, input);
    }

    [LibraryImport("imm32")]
    private static partial nint ImmGetContext(nint window);

    [LibraryImport("imm32")]
    private static partial int ImmNotifyIME(nint input, uint what, uint how, uint value);

    [LibraryImport("imm32")]
    private static partial int ImmReleaseContext(nint window, nint input);

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int what, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);
}
