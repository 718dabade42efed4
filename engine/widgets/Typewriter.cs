namespace Lanternfall.Engine;

/// <summary>Shows the text of the label beside it letter by letter, in game time.</summary>
public class Typewriter : Component
{
    string? text;
    float shown;
    bool typing;

    public float LettersPerSecond { get; set; } = 30;

    /// <summary>The whole text has been shown.</summary>
    public List<EventCall> OnShown { get; } = [];

    Label Label => Object.GetComponent<Label>() ?? throw new InvalidOperationException($"{this} needs a label beside it");

    public void Show(string text)
    {
        Label.Text = text;
        this.text = Label.Text;
        Label.ShownLetters = 0;
        (shown, typing) = (0, true);
    }

    /// <summary>Shows the rest at once.</summary>
    public void Finish()
    {
        if (!typing)
            return;
        typing = false;
        Label.ShownLetters = int.MaxValue;
        OnShown.Run(this);
    }

    internal override TickPhases ExtraPhases => TickPhases.Tweens;

    internal override void Tick(TickPhases phase, float seconds)
    {
        // Who gives the label other words has interrupted: nobody waits for their end.
        typing &= Label.Text == text;
        if (!typing)
            return;
        shown += seconds * LettersPerSecond;
        Label.ShownLetters = (int)shown;
        if (shown >= Label.LetterCount)
            Finish();
    }
}
