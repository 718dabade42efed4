/*
 * Keeps the server informed of the device's push token, according to the player's option. Switched
 * on, the push service's events are hooked up, and each token that arrives is remembered and
 * registered. Switched off, the remembered token is unregistered. Outcomes are only logged.
 */
namespace Lanternfall;

// Messages that reach the device while the game is closed.
public partial class G_DuvoBackendMGR
{
    /// <summary>The last one that the push service has handed out in this run.</summary>
    string m_strPushNofiticationToken = "";

    /// <summary>Follows the player's option.</summary>
    public void PushNotificationInit()
    {
        if (Player.a_vUserOptionData.m_bEventPushNotiState)
            InitPushMessaging();
        else
            StartRoutine(UnregisterPushToken());
    }

    public void InitPushMessaging()
    {
        // Removing a handler that isn't attached does nothing, so the first call works like later
        // ones.
        var vPush = Host.Current.Services.Push;
        // Once, however often the player switches messages on.
        vPush.TokenReceived -= OnTokenReceived;
        vPush.MessageReceived -= OnMessageReceived;
        vPush.TokenReceived += OnTokenReceived;
        vPush.MessageReceived += OnMessageReceived;
        vPush.CheckAvailable(static strWhyNot =>
        {
            if (strWhyNot is not null)
                EditorLog($"G_DuvoBackendMGR :: push messages :: {strWhyNot}");
        });
    }

    public void OnTokenReceived(object vSender, string strToken)
    {
        // Remembered before it is sent, because UnregisterPushToken has no other source for it.
        // Until a token arrives in this run, unregistering sends nothing.
        m_strPushNofiticationToken = strToken;
        StartRoutine(RegisterPushToken(strToken));
    }

    public void OnMessageReceived(object vSender, string strFrom) => EditorLog($"G_DuvoBackendMGR :: a push message from {strFrom}");

    public IEnumerator RegisterPushToken(string strToken) => SendPushToken("register", strToken);

    public IEnumerator UnregisterPushToken() => SendPushToken("unregister", m_strPushNofiticationToken);

    IEnumerator SendPushToken(string strDeed, string strToken)
    {
        const int iOtherThanAndroid = 2;
        // The deed becomes part of the path: "register" posts to /cloud-messages/register-token.
        return !m_bConnectionState || strToken.Length == 0 ? Nothing()
            : Post($"/cloud-messages/{strDeed}-token", Body(("cloudMessagePlatform", iOtherThanAndroid), ("token", strToken)),
                (eCode, _) => EditorLog($"G_DuvoBackendMGR :: {strDeed} push token :: {eCode}"));
    }
}
