namespace Lanternfall.Engine;

/// <summary>Covers the whole window, so that nobody takes a test for the real thing.</summary>
internal static class TestNotice
{
    public static void Show(string title, string text, float seconds, Action done)
    {
        var screen = new SceneObject("TestNotice");
        screen.AddComponent<ScreenRoot>();
        var panel = screen.AddComponent<Panel>();
        panel.Depth = 30000;
        panel.Modal = true;
        panel.Dim = Color.Parse("1a1030f0");
        // Nothing below is asked whether to leave.
        screen.AddComponent<BackKey>();
        Write(screen, title, 40, 30);
        Write(screen, text, 20, -30);
        panel.StartRoutine(End(screen, seconds, done));
    }

    static void Write(SceneObject screen, string text, float size, float y)
    {
        var label = new SceneObject("Label", screen) { LocalPosition = new(0, y, 0) }.AddComponent<Label>();
        label.Text = text;
        label.FontSize = size;
    }

    static IEnumerator End(SceneObject screen, float seconds, Action done)
    {
        yield return Wait.RealSeconds(seconds);
        screen.Destroy();
        done();
    }
}
