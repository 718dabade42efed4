/*
 * Hear appends to one static list shared by all listeners, and Take returns its entries joined by
 * spaces and empties it.
 */
using Lanternfall.Engine;

namespace Lanternfall.Tests.Engine;

/// <summary>Writes down what it is called with.</summary>
public class Listener : Component
{
    public static List<string> Heard { get; } = [];

    public void Hear(string what) => Heard.Add(what);

    public static string Take()
    {
        string heard = string.Join(' ', Heard);
        Heard.Clear();
        return heard;
    }
}
