namespace Lanternfall.Engine;

/// <summary>A line of text that the player types.</summary>
public class TextInput : Widget
{
    string value = "";

    /// <summary>Setting an equal text raises no event.</summary>
    public string Value
    {
        get => value;
        set
        {
            if (this.value == value)
                return;
            this.value = value;
            foreach (var call in OnChange.ToArray())
                call.Run();
        }
    }

    public string Placeholder { get; set; } = "";
    public int MaxLength { get; set; }
    public List<EventCall> OnChange { get; } = [];
    public List<EventCall> OnSubmit { get; } = [];
}
