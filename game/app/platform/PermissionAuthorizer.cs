/*
 * Goes through the permissions not yet noted in the store, asks the device where notifications
 * aren't already allowed, and then notes them all, so that a later start finds nothing left to
 * ask.
 */
namespace Lanternfall;

/// <summary>Asks once an installation whether the game may show notifications.</summary>
public static class PermissionAuthorizer
{
    const string m_strAskedKey = "PermissionRequested";
    static readonly string[] m_arrayPermission = ["android.permission.POST_NOTIFICATIONS"];

    public static void RequestPermissions()
    {
        G_Object.EditorLog("Request permission start");
        var vHost = Host.Current;
        var arrayAsked = vHost.Store.GetText(m_strAskedKey).Split('^');
        foreach (var strPermission in m_arrayPermission.Except(arrayAsked))
        {
            if (vHost.Device.MayNotify)
            {
                G_Object.EditorLog("Request Permission not request ...");
                continue;
            }
            G_Object.EditorLog($"Request Permission ... RequestUserPermission ... : {strPermission}");
            vHost.Device.AskToNotify();
        }
        // Written without waiting for an answer, so a refusal isn't asked about again. The '^'
        // must match the Split above.
        vHost.Store.Set(m_strAskedKey, string.Join('^', m_arrayPermission));
        G_Object.EditorLog("Request permission end");
    }
}
