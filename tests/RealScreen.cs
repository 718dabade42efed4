using Xunit;

namespace Lanternfall.Tests;

static class RealScreen
{
    /// <summary>Skips the test where no window can be opened.</summary>
    public static void Need()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null or "" && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null or "")
            Assert.Skip("There is no screen here; ./check brings one.");
    }
}
