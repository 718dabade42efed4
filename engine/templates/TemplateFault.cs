namespace Lanternfall.Engine;

/// <summary>Something wrong in a template: the element is left out or keeps its defaults, the rest goes on.</summary>
/// <param name="Element">Empty when the file as a whole can't be read.</param>
public sealed record TemplateFault(string File, int Line, string Element, string Message)
{
    /// <summary>Something that the templates that use this one may still put right: a name without a field, a field without a value.</summary>
    internal bool Unbound { get; init; }

    public override string ToString() => $"{File}.xml({Line}) {(Element.Length == 0 ? "" : $"<{Element}> ")}{Message}";
}
