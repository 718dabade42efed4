using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>The machine that the window is on.</summary>
public class DesktopDevice : Device
{
    float aspect = 16f / 9;

    public override float Aspect => aspect;
    internal void SetAspect(float value) => aspect = value;

    public override string Clipboard
    {
        get => Raylib.GetClipboardText_();
        set => Raylib.SetClipboardText(value);
    }
}
