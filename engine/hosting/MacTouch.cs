/*
 * Swaps the mouseDown: method of GLFW's view class for Hear, which notes each press in
 * DesktopInput.Tapped and hands it on to the former code.
 */
using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

/// <summary>Hears taps on the touch pads of macOS, which press and release the button between two frames: the library would tell of neither.</summary>
internal static unsafe partial class MacTouch
{
    /// <summary>
    /// The code that Hear replaced; null until Listen has found the method.
    /// </summary>
    static delegate* unmanaged<nint, nint, nint, void> library;

    /// <summary>
    /// To be called once: a second call would keep Hear itself as the former code, and a press
    /// would call it without end.
    /// </summary>
    public static void Listen()
    {
        // An unknown class or method gives 0, and nothing is replaced.
        nint method = class_getInstanceMethod(objc_getClass("GLFWContentView"), sel_registerName("mouseDown:"));
        if (method != 0)
            library = method_setImplementation(method, &Hear);
    }

    /// <summary>
    /// Objective-C passes the receiver and the selector before the event itself.
    /// </summary>
    [UnmanagedCallersOnly]
    static void Hear(nint view, nint message, nint press)
    {
        DesktopInput.Tapped = true;
        library(view, message, press);
    }

    const string ObjectiveC = "/usr/lib/libobjc.dylib";

    [LibraryImport(ObjectiveC, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint objc_getClass(string name);

    [LibraryImport(ObjectiveC, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint sel_registerName(string name);

    [LibraryImport(ObjectiveC)]
    private static partial nint class_getInstanceMethod(nint kind, nint message);

    [LibraryImport(ObjectiveC)]
    private static partial delegate* unmanaged<nint, nint, nint, void> method_setImplementation(nint method, delegate* unmanaged<nint, nint, nint, void> code);
}
