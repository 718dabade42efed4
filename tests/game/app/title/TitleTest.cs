using System.Numerics;
using Lanternfall.Engine;
using Lanternfall.GameServer;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The title on an empty device, with a game server of its own. What is drawn is touched, and nothing else.</summary>
public abstract class TitleTest : IDisposable
{
    readonly string m_strFolder = Directory.CreateTempSubdirectory("lanternfall-title").FullName;
    LocalServer? m_vServer;

    protected HeadlessHost Host { get; private set; } = null!;

    /// <summary>Warnings and errors of the game.</summary>
    protected List<string> Said { get; } = [];

    protected static G_UserDataMGR Player => G_UserDataMGR.a_instance;

    protected TitleTest() => Log.Written += Listen;

    void Listen(LogLevel eLevel, string strLine)
    {
        if (eLevel > LogLevel.Information)
            lock (Said)
                Said.Add(strLine);
    }

    /// <summary>Opens the game; with a device that has played before, it goes on there.</summary>
    protected void Open(string strLanguage = "en-US", Store? vStore = null, ServerSettings? vSettings = null, string? strResources = null)
    {
        Close();
        Host = new HeadlessHost(strResources ?? GameFolders.Resources, store: vStore, device: new Device { Language = strLanguage }) { FrameTime = 0.02 };
        m_vServer = LocalServer.Start(new ServerOptions
        {
            DataFolder = m_strFolder, Clock = Host.TimeProvider,
            Settings = vSettings ?? new ServerSettings { LatestVersion = Host.Device.Version, NecessaryVersion = Host.Device.Version },
        }).GetAwaiter().GetResult();
        GameSettings.ServerAddress = m_vServer.Address.ToString().TrimEnd('/');
        G_Managers.Create();
        Scenes.Load(G_Constant.m_strLoadingSceneName);
        Host.RunUntil(() => G_GlobalDataMGR.a_instance.a_bLoadTextComplete, 5);
    }

    protected void Close()
    {
        if (m_vServer is null)
            return;
        G_GlobalDataMGR.a_instance.ClearAllData();
        Host.Dispose();
        m_vServer.Stop().GetAwaiter().GetResult();
        m_vServer = null;
        GameSettings.ServerAddress = "";
    }

    public virtual void Dispose()
    {
        Close();
        Log.Written -= Listen;
        Directory.Delete(m_strFolder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static string Text(string strKey) => G_Text.Get("text_key_" + strKey);

    /// <summary>What players read somewhere on the screen.</summary>
    protected static IEnumerable<Label> Labels => Scenes.Loaded.SelectMany(v => v.Roots).SelectMany(v => v.GetComponentsBelow<Label>());

    /// <summary>Waits until the text can be read.</summary>
    protected Label See(string strText, double dSeconds = 20)
    {
        Label? vFound = null;
        Assert.True(Host.RunUntil(() => (vFound = Labels.LastOrDefault(v => v.Text == strText)) != null, dSeconds),
            $"\"{strText}\" never appears, but: {string.Join(" | ", Labels.Select(v => v.Text))}");
        return vFound!;
    }

    /// <summary>Waits for the text and touches it.</summary>
    protected void Touch(string strText)
    {
        var vLabel = See(strText);
        // A window grows into its place first.
        Host.Run(0.4);
        Touch(vLabel);
    }

    protected void Touch(Widget vWidget)
    {
        Host.Input.Pointer = Vector2.Transform(vWidget.Area.Center, ScreenSpace.PlaceOf(vWidget.Object));
        foreach (bool bPressed in new[] { true, false })
        {
            Host.Input.Pressed = bPressed;
            Host.Frame();
        }
    }

    /// <summary>The field waits for the keys; nobody touches it first.</summary>
    protected void Type(string strText)
    {
        Host.Run(0.1);
        Host.Input.Typed = strText;
        Host.Frame();
    }

    /// <summary>From the sign-in to the title that waits for a touch.</summary>
    protected void SignUp(string strName)
    {
        Touch(Text("sign_in_guest"));
        See(Text("guest_login_warning"));
        Touch(Text("confirm"));
        Touch(Text("terms_agree"));
        Type(strName);
        Touch(Text("nickname_confirm"));
        See($"\"{strName}\"");
    }
}
