using System.Runtime.CompilerServices;
using Lanternfall.Engine;

namespace Lanternfall.Tests;

static class Quiet
{
    /// <summary>Tests provoke complaints on purpose; those that care listen to the log themselves.</summary>
    [ModuleInitializer]
    internal static void KeepLogOffTheConsole() => Log.ConsoleLevel = LogLevel.Error + 1;
}
