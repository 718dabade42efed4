using System.Diagnostics;
using System.Net.NetworkInformation;
using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>The machine that the window is on.</summary>
public class DesktopDevice : Device
{
    /// <summary>So many looks without a network, three seconds apart: who wakes the computer or changes his network has none for a while.</summary>
    const int Offline = 4;

    float aspect = 16f / 9;
    NetworkKind network;
    long networkAsked = long.MinValue;
    int networkMissed;

    /// <param name="folder">Where this machine's id is kept, apart from the player's keys: clearing those must not make a stranger of him.</param>
    /// <param name="lastId">Used when the folder has lost the id.</param>
    public DesktopDevice(string? folder = null, string? language = null, string? lastId = null)
    {
        Language = language ?? DeviceLanguage.Current;
        if (folder is not null)
            UniqueId = DeviceId.Of(folder, lastId);
    }

    public override float Aspect => aspect;
    internal void SetAspect(float value) => aspect = value;

    public override string Clipboard
    {
        // Null when it holds something else than a text, or nothing.
        get => Raylib.GetClipboardText_() ?? "";
        set => Raylib.SetClipboardText(value);
    }

    public override float Battery => PowerSupply.Charge;

    /// <summary>The game's server runs on this machine, so it is reached whatever the network does.</summary>
    public bool ServerIsHere { get; set; }

    public override NetworkKind Network
    {
        get
        {
            // Asking the system takes a while, and the game asks in every frame.
            if (Environment.TickCount64 >= networkAsked + 3000)
            {
                networkMissed = ServerIsHere || NetworkInterface.GetIsNetworkAvailable() ? 0 : networkMissed + 1;
                network = networkMissed < Offline ? NetworkKind.Wifi : NetworkKind.None;
                networkAsked = Environment.TickCount64;
            }
            return network;
        }
        set => (network, networkAsked) = (value, long.MaxValue - 3000);
    }

    protected override void Open(Uri address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception fault) when (fault is System.ComponentModel.Win32Exception or InvalidOperationException)
        {
            Log.Warning($"No browser opens {address.AbsoluteUri}: {fault.Message}");
        }
    }
}
