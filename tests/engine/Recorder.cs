/*
 * Lets a test see in which order components get their hooks: each override passes a short name to
 * Hear, which adds a line to the list and then runs the action stored under that name. The list is
 * static, so all recorders share it, and Take empties it between checks.
 */
using Lanternfall.Engine;

namespace Lanternfall.Tests.Engine;

/// <summary>Writes down its hooks as "NAME hook".</summary>
public class Recorder : Component
{
    public static List<string> Heard { get; } = [];

    /// <summary>Done inside the hook of that name.</summary>
    public Dictionary<string, Action> On { get; } = [];

    public static string[] Take()
    {
        string[] heard = [.. Heard];
        Heard.Clear();
        return heard;
    }

    void Hear(string hook)
    {
        // Written down before the action runs, so hooks that the action sets off are listed after
        // this one.
        Heard.Add($"{Object.Name} {hook}");
        if (On.TryGetValue(hook, out var action))
            action();
    }

    protected override void OnCreated() => Hear("created");
    protected override void OnEnabled() => Hear("enabled");
    protected override void OnStarted() => Hear("started");
    protected override void OnFixedStep() => Hear("step");
    protected override void OnFrame() => Hear("frame");
    protected override void OnDisabled() => Hear("disabled");
    protected override void OnDestroyed() => Hear("destroyed");
}
