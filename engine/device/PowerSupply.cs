namespace Lanternfall.Engine;

internal static class PowerSupply
{
    /// <summary>0 to 1; -1 where no battery is known.</summary>
    public static float Charge
    {
        get
        {
            const string supplies = "/sys/class/power_supply";
            if (Directory.Exists(supplies))
                foreach (string supply in Directory.GetDirectories(supplies, "BAT*"))
                    if (Path.Combine(supply, "capacity") is var file && File.Exists(file) && int.TryParse(File.ReadAllText(file), out int percent))
                        return percent / 100f;
            return -1;
        }
    }
}
