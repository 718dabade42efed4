/*
 * An empty test that passes once the test project builds and its runner starts.
 */
namespace Lanternfall.Tests;
public class SmokeTests { [Xunit.Fact] public void Runs() { } }
