using System.Runtime.InteropServices;
using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>
/// Pixels of textures with blue first, as windows have them. The library knows only those with red first, and
/// a machine without a graphics card takes more than twice as long to draw these.
/// </summary>
internal static unsafe class OpenGL
{
    const int Texture2D = 0x0DE1, Rgba = 0x1908, Bgra = 0x80E1, UnsignedByte = 0x1401, Colors = 0x4000;

    static readonly nint library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void> texImage =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)NativeLibrary.GetExport(library, "glTexImage2D");
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void> texSubImage =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)NativeLibrary.GetExport(library, "glTexSubImage2D");

    static readonly delegate* unmanaged<int, void> clear = (delegate* unmanaged<int, void>)NativeLibrary.GetExport(library, "glClear");

    /// <summary>The library would clear the window's depth as well, which nobody reads.</summary>
    public static void ClearColors() => clear(Colors);

    static readonly delegate* unmanaged<void> flush = (delegate* unmanaged<void>)NativeLibrary.GetExport(library, "glFlush");

    /// <summary>Sends off what has been drawn so far.</summary>
    public static void Flush() => flush();

    /// <param name="pixels">Null for a texture that is filled later.</param>
    public static uint MakeTexture(int width, int height, void* pixels)
    {
        uint texture = Rlgl.LoadTexture(null, 1, 1, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.EnableTexture(texture);
        texImage(Texture2D, 0, Rgba, width, height, 0, Bgra, UnsignedByte, pixels);
        Rlgl.DisableTexture();
        return texture;
    }

    public static void Update(uint texture, int x, int y, int width, int height, void* pixels)
    {
        Rlgl.EnableTexture(texture);
        texSubImage(Texture2D, 0, x, y, width, height, Bgra, UnsignedByte, pixels);
        Rlgl.DisableTexture();
    }

    /// <summary>
    /// Copies what has been drawn over a part of the window, whose lower left corner is at x and y.
    /// PERF: a window without a graphics card lies in memory from the top down, as the frame does. To copy rows as they lie
    /// takes a seventh of the work of turning them about.
    /// </summary>
    public static void CopyToWindow(in Target picture, int x, int y, int width, int height)
    {
        const uint readFrom = 0x8CA8, drawTo = 0x8CA9;
        Rlgl.BindFramebuffer(readFrom, picture.Frame);
        Rlgl.BindFramebuffer(drawTo, 0);
        rlBlitFramebuffer(0, 0, picture.Width, picture.Height, x, y + height, x + width, y, Colors);
        Rlgl.DisableFramebuffer();
    }

    // The library's wrapper forgets what it takes.
    [DllImport("raylib")]
    static extern void rlBlitFramebuffer(int fromX, int fromY, int fromRight, int fromTop, int toX, int toY, int toRight, int toTop, int what);
}
