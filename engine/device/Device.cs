namespace Lanternfall.Engine;

/// <summary>What the game asks of the machine it runs on. This one answers for a machine without any.</summary>
public class Device
{
    /// <summary>System language as an ISO code with region, "en-US".</summary>
    public virtual string Language { get; set; } = "en-US";

    /// <summary>Of the game: three numbers of one digit each. Their digits count as one number, so who has played 1.0.10 would be too new for 1.1.0.</summary>
    public virtual string Version { get; set; } = "1.0.0";

    /// <summary>A stable text that tells this machine and user from others.</summary>
    public virtual string UniqueId { get; set; } = "headless-device";

    /// <summary>0 to 1; -1 for a machine without one.</summary>
    public virtual float Battery => 1;
    public virtual NetworkKind Network { get; set; } = NetworkKind.Wifi;
    public virtual string Clipboard { get; set; } = "";

    /// <summary>Width over height of the picture.</summary>
    public virtual float Aspect => 16f / 9;

    /// <summary>Frames a second; 0 for as many as there can be.</summary>
    public virtual int FrameRate { get; set; } = 60;

    /// <summary>The screen stays on while the game is to be seen.</summary>
    public virtual bool KeepAwake { get; set; }

    /// <summary>Whether the player lets the game show notifications.</summary>
    public virtual bool MayNotify { get; set; } = true;

    /// <summary>Lets the system ask the player; the answer shows in <see cref="MayNotify"/>.</summary>
    public virtual void AskToNotify() { }

    /// <summary>Only http and https addresses are opened; nothing happens for an empty one.</summary>
    public void OpenWebPage(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && (page.Scheme == Uri.UriSchemeHttp || page.Scheme == Uri.UriSchemeHttps))
            Open(page);
        else
            Log.Warning($"No web page: \"{address}\"");
    }

    protected virtual void Open(Uri address) => Log.Info($"Web page: {address}");
}

public enum NetworkKind { None, Mobile, Wifi }
