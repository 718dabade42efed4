using System.Net.NetworkInformation;
using static SDL.SDL3;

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
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public override unsafe float Battery
    {
        get
        {
            int percent;
            SDL_GetPowerInfo(null, &percent);
            return percent < 0 ? -1 : percent / 100f;
        }
    }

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
        if (!SDL_OpenURL(address.AbsoluteUri))
            Log.Warning($"No browser opens {address.AbsoluteUri}: {SDL_GetError()}");
    }
}
