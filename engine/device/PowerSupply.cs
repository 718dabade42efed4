using System.Runtime.InteropServices;

namespace Lanternfall.Engine;

internal static partial class PowerSupply
{
    /// <summary>0 to 1; -1 where no battery is known.</summary>
    public static float Charge
    {
        get
        {
            if (OperatingSystem.IsWindows())
                return GetSystemPowerStatus(out var status) != 0 && status.Percent <= 100 ? status.Percent / 100f : -1;
            const string supplies = "/sys/class/power_supply";
            if (Directory.Exists(supplies))
                foreach (string supply in Directory.GetDirectories(supplies, "BAT*"))
                    if (Path.Combine(supply, "capacity") is var file && File.Exists(file) && int.TryParse(File.ReadAllText(file), out int percent))
                        return percent / 100f;
            return -1;
        }
    }

    [LibraryImport("kernel32")]
    private static partial int GetSystemPowerStatus(out Status status);

    /// <summary>As Windows writes it. 255 stands for what it doesn't know, the charge of no battery for one.</summary>
    struct Status
    {
        public byte Plugged, Battery, Percent, Saving;
        public int Left, Full;
    }
}
