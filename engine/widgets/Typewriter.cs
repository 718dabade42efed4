namespace Lanternfall.Engine;

/// <summary>Shows the text of the label beside it letter by letter.</summary>
public class Typewriter : Component
{
    public float LettersPerSecond { get; set; } = 30;
    public List<EventCall> OnShown { get; } = [];

    public void Show(string text) { }

    /// <summary>Shows the rest at once.</summary>
    public void Finish() { }
}
