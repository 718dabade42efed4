using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>Where the graphics can't do what the window needs, the library would go on without one and take the process down.</summary>
internal static unsafe class MissingGraphics
{
    /// <summary>While the window opens.</summary>
    public static void Watch(bool opening) => Raylib.SetTraceLogCallback(opening ? &Hear : null);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        string line = Logging.GetLogMessage((nint)text, (nint)values);
        Log.Warning(line);
        if (!line.StartsWith("GLFW: Error", StringComparison.Ordinal) || !line.Contains("OpenGL", StringComparison.Ordinal) && !line.Contains("GLX", StringComparison.Ordinal))
            return;
        Terminal.Complain("The game needs OpenGL 3.3, which this computer's graphics don't offer. A newer driver from the maker of the graphics card may bring it.");
        Environment.Exit(1);
    }
}
