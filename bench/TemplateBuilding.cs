/*
 * Times the first building of a template, then three passes of 2000 more that are each removed at
 * once.
 */
using System.Diagnostics;
using Lanternfall.Engine;

namespace Lanternfall.Bench;

/// <summary>How long a template takes the first time, and each further instance.</summary>
static class TemplateBuilding
{
    public static void Run(string[] words)
    {
        string path = words.FirstOrDefault() ?? "Gallery/messageBox";
        using var host = new HeadlessHost(GameFolders.Resources);
        var parent = new SceneObject("Screen");
        parent.AddComponent<ScreenRoot>();
        var watch = Stopwatch.StartNew();
        var first = Templates.Create(path, parent)!;
        Console.WriteLine($"{path}, {first.GetComponentsBelow<Component>(inactiveToo: true).Count} components: first {watch.Elapsed.TotalMilliseconds:N1} ms");
        const int rounds = 2000;
        // Several passes show whether the time still falls as the code warms up.
        for (int pass = 0; pass < 3; pass++)
        {
            watch.Restart();
            for (int i = 0; i < rounds; i++)
                Templates.Create(path, parent)!.Remove();
            // This frame is inside the measured time, so its cost is spread over all instances of
            // the pass.
            host.Frame();
            Console.WriteLine($"each further one {watch.Elapsed.TotalMicroseconds / rounds:N1} µs");
        }
    }
}
