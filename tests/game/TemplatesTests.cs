/*
 * Runs the engine's check over the templates with the real resources; a failure lists the faults,
 * one per line.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class TemplatesTests
{
    [Fact]
    public void Every_template_loads_finds_its_names_and_methods_and_fills_what_is_needed()
    {
        using var host = new HeadlessHost(GameFolders.Resources);
        var faults = Templates.CheckAll();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
