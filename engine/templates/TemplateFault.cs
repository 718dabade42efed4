namespace Lanternfall.Engine;

/// <summary>Something wrong in a template: the element is left out or keeps its defaults, the rest goes on.</summary>
public sealed record TemplateFault(string File, int Line, string Element, string Message)
{
    /// <summary>A name that may find its field in the templates that use this one.</summary>
    internal bool Unbound { get; init; }

    public override string ToString() => $"{File}.xml({Line}) <{Element}> {Message}";
}
