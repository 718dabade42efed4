using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanternfall;

// How every request goes out, and what becomes of its answer.
public partial class G_DuvoBackendMGR
{
    const int m_iMostTries = 5;
    const string m_strExpired = "Expired authentication token.", m_strMaintenance = "The service is under maintenance.";

    static readonly string[] m_arrayProvenPaths = ["custom-tables", "update-one", "delete-one", "posts", "coupons", "logs", "cloud-messages", "insert-one"];

    GT_ProtocolState m_eProtocolState;
    int m_iTry; // counts all tries, so that a late answer is known for what it is

    public IServerLine m_vLine = new PatientLine(new HttpLine());

    IEnumerator Get(string strUrl, Action<GT_DuvoServerResultCode, JsonNode?> vOnResult) => SendWebRequest(GT_WebRequsetType.GET, strUrl, "", vOnResult);

    IEnumerator Post(string strUrl, string strBody, Action<GT_DuvoServerResultCode, JsonNode?>? vOnResult) =>
        SendWebRequest(GT_WebRequsetType.POST, strUrl, strBody, vOnResult);

    /// <summary>For who has nothing to ask.</summary>
    static IEnumerator Nothing()
    {
        yield break;
    }

    static JsonNode? IfRead(GT_DuvoServerResultCode eCode, JsonNode? vData) => eCode == GT_DuvoServerResultCode.Success ? vData : null;

    /// <param name="strUrl">Follows the server's address.</param>
    /// <param name="strParam">A JSON object, or empty.</param>
    /// <param name="arrayExceptErrorCode">HTTP statuses that are no news to the caller: they aren't logged.</param>
    /// <param name="strKey">Of a request that has been sent before.</param>
    public IEnumerator SendWebRequest(GT_WebRequsetType eType, string strUrl, string strParam, Action<GT_DuvoServerResultCode, JsonNode?>? vOnResult,
        int[]? arrayExceptErrorCode = null, string? strKey = null)
    {
        bool bPost = eType == GT_WebRequsetType.POST;
        if (bPost && strParam.Length == 0)
            strParam = "{}";
        ServerAnswer? vAnswer = null;
        m_vLine.Send(new ServerRequest(bPost, GameSettings.ServerAddress + strUrl, GetHeaders(strUrl, strParam.Length > 0), strParam, strKey ?? NewKey()), v => vAnswer = v);
        while (vAnswer is null)
            yield return null;
        if (vAnswer.Status is > 0 and < 400)
            TakeSuccess(vAnswer, vOnResult);
        else
            TakeFailure(vAnswer, strUrl, vOnResult, arrayExceptErrorCode);
    }

    static string NewKey() => Guid.NewGuid().ToString("N");

    List<(string, string)> GetHeaders(string strUrl, bool bBody)
    {
        var vHeaders = new List<(string, string)>();
        if (bBody)
            vHeaders.Add(("content-type", "application/json"));
        if (IsWhiteList())
            vHeaders.Add(("maintenance-bypass", "1"));
        if (Player.a_eServerIndex != GT_ServerIndex.None)
            vHeaders.Add(("server", $"{(int)Player.a_eServerIndex}"));
        if (m_arrayProvenPaths.Any(strUrl.Contains))
            vHeaders.Add(("auth-token", m_bSignedOut ? "" : m_strAuthToken));
        return vHeaders;
    }

    static void TakeSuccess(ServerAnswer vAnswer, Action<GT_DuvoServerResultCode, JsonNode?>? vOnResult)
    {
        if (vAnswer.Body.Length == 0)
        {
            if (vAnswer.Status == 200)
                vOnResult?.Invoke(GT_DuvoServerResultCode.Success, new JsonObject());
            else
                vOnResult?.Invoke(GT_DuvoServerResultCode.EmptyDownloadText, null);
        }
        else if (TryParse(vAnswer.Body, out var vBody))
            vOnResult?.Invoke(GT_DuvoServerResultCode.Success, vBody);
        else
            vOnResult?.Invoke(GT_DuvoServerResultCode.Failed, null);
    }

    void TakeFailure(ServerAnswer vAnswer, string strUrl, Action<GT_DuvoServerResultCode, JsonNode?>? vOnResult, int[]? arrayExceptErrorCode)
    {
        TryParse(vAnswer.Body, out var vBody);
        string? strMessage = vBody.Text("message");
        if (arrayExceptErrorCode?.Contains(vAnswer.Status) != true)
        {
            EditorLog($"{vAnswer.Error} URL : {strUrl}", 2);
            if (strMessage is not null)
                EditorLog(strMessage, 2);
        }
        var eCode = vAnswer.Status switch
        {
            400 => GT_DuvoServerResultCode.Error400,
            401 => GT_DuvoServerResultCode.Error401,
            404 => GT_DuvoServerResultCode.Error404,
            503 => GT_DuvoServerResultCode.Maintenance,
            _ => GT_DuvoServerResultCode.HttpOrNetworkError,
        };
        bool bLost = (vAnswer.Status, strMessage) is (401, m_strExpired) or (503, m_strMaintenance);
        if (bLost)
            m_bConnectionState = false;
        if (eCode == GT_DuvoServerResultCode.Maintenance && bLost && GetData(vBody, "urgentMessage").Text(GetCurrentISOCode()) is { } strUrgent)
        {
            // The next start asks for a region again.
            EndGame("text_key_notice", strUrgent, () => Player.SaveUserServerIndexData(GT_ServerIndex.None));
            return;
        }
        vOnResult?.Invoke(eCode, vBody);
        // Nothing is saved from here on. Whoever asked, the player must hear of it.
        if (bLost)
            OnCommonErrorProcess(eCode);
    }

    static bool TryParse(string strBody, out JsonNode? vBody)
    {
        vBody = null;
        try
        {
            if (strBody.Length > 0)
                vBody = JsonNode.Parse(strBody, null, new JsonDocumentOptions { AllowDuplicateProperties = false });
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    /// <summary>Members in the order of their code units, whatever the order in which they were added.</summary>
    static string Body(params IEnumerable<(string Key, object Value)> vMembers) =>
        Body(new SortedDictionary<string, object>(vMembers.ToDictionary(v => v.Key, v => v.Value), StringComparer.Ordinal));

    static string Body(SortedDictionary<string, object> vMembers) => JsonSerializer.Serialize(vMembers);

    static string Escape(string strValue) => Uri.EscapeDataString(strValue);

    /// <summary>
    /// Runs one request up to five times. Only one such routine may run at a time; its outcome is
    /// <see cref="m_eProtocolState"/>.
    /// </summary>
    /// <param name="vUpdate">Sends the request and hands what it gets on to the answer.</param>
    IEnumerator WaitForRequest(Action<Action<GT_DuvoServerResultCode>> vUpdate)
    {
        m_eProtocolState = GT_ProtocolState.None;
        for (int iFailed = 0; iFailed < m_iMostTries; iFailed++)
        {
            int iTry = ++m_iTry;
            // Before the request: it may answer at once.
            m_eProtocolState = GT_ProtocolState.Wait;
            if (m_bConnectionState)
                vUpdate(eCode =>
                {
                    if (iTry == m_iTry)
                        m_eProtocolState = eCode == GT_DuvoServerResultCode.Success ? GT_ProtocolState.Success : GT_ProtocolState.Fail;
                });
            while (m_eProtocolState == GT_ProtocolState.Wait && m_bConnectionState)
                yield return null;
            if (m_eProtocolState == GT_ProtocolState.Success)
                yield break;
            if (!m_bConnectionState)
            {
                m_iTry++;
                m_eProtocolState = GT_ProtocolState.Fail;
                yield break;
            }
            yield return Wait.Seconds(0.5f);
        }
        // A full disk keeps the game's own server from saving, too. The player has heard of it, and would lose what he has.
        if (G_GameMGR.a_instance.a_bInitComplete && Host.Current.Store.Refused == 0)
            EndGame("text_key_notice", G_Text.Get("text_key_server_error_server_status_fail"));
    }
}
