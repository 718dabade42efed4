using System.Net.Http.Headers;
using System.Text;

namespace Lanternfall;

/// <summary>One request as it goes out. The headers keep their order.</summary>
/// <param name="Key">The same when it is sent again, so that the server does only once what it asks for.</param>
public sealed record ServerRequest(bool Post, string Address, IReadOnlyList<(string Name, string Value)> Headers, string Body, string Key = "")
{
    // Tokens must reach no log.
    public override string ToString() => $"{(Post ? "POST" : "GET")} {Address}";
}

/// <summary>Status 0 when nobody has answered; then the error says why.</summary>
public sealed record ServerAnswer(int Status, string Body, string Error = "");

/// <summary>Carries requests to the game server. Tests put their own between: one that is slow, or silent.</summary>
public interface IServerLine
{
    /// <param name="vAnswered">Called on the main thread.</param>
    void Send(ServerRequest vRequest, Action<ServerAnswer> vAnswered);
}

/// <summary>Asks again when nobody has answered: lines break more often than servers, and a break ends the game.</summary>
sealed class PatientLine(IServerLine vLine) : IServerLine
{
    /// <summary>Seconds before the second try, the third and the last.</summary>
    static readonly float[] m_arrayPauses = [0.5f, 1.5f, 4];

    public void Send(ServerRequest vRequest, Action<ServerAnswer> vAnswered)
    {
        Try(0);

        void Try(int iBefore) => vLine.Send(vRequest, vAnswer =>
        {
            // Without a server only the path is left, and nobody to wait for.
            if (vAnswer.Status > 0 || iBefore == m_arrayPauses.Length || vRequest.Address.StartsWith('/'))
                vAnswered(vAnswer);
            else
                G_DuvoBackendMGR.a_instance.StartRoutine(TryAgain(iBefore));
        });

        IEnumerator TryAgain(int iBefore)
        {
            yield return Wait.RealSeconds(m_arrayPauses[iBefore]);
            Try(iBefore + 1);
        }
    }
}

sealed class HttpLine : IServerLine
{
    /// <summary>A line may fall silent without breaking, and whoever waits on it would wait for ever.</summary>
    static readonly TimeSpan m_vLongestSilence = TimeSpan.FromSeconds(10);

    static readonly HttpClient m_vNear = Client(bNear: true);
    static readonly HttpClient m_vFar = Client(bNear: false);

    /// <summary>A redirect could lead a token to whatever address it names, and a proxy can't reach this machine's own server.</summary>
    static HttpClient Client(bool bNear) =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false, UseProxy = !bNear }) { Timeout = m_vLongestSilence };

    public void Send(ServerRequest vRequest, Action<ServerAnswer> vAnswered) =>
        Host.Current.WhenDone(Task.Run(() => Ask(vRequest)), vTask => vAnswered(vTask.Result));

    static async Task<ServerAnswer> Ask(ServerRequest vRequest)
    {
        try
        {
            // Without a server only the path is left, which names a file on some systems.
            if (!Uri.TryCreate(vRequest.Address, UriKind.Absolute, out var vAddress) || vAddress.IsFile)
                return new ServerAnswer(0, "", "There is no game server.");
            using var vMessage = new HttpRequestMessage(vRequest.Post ? HttpMethod.Post : HttpMethod.Get, vAddress);
            if (vRequest.Body.Length > 0)
                vMessage.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(vRequest.Body));
            foreach (var (strName, strValue) in vRequest.Headers)
                if (strName == "content-type")
                    vMessage.Content!.Headers.ContentType = new MediaTypeHeaderValue(strValue);
                else
                    vMessage.Headers.TryAddWithoutValidation(strName, strValue);
            if (vRequest.Post)
                vMessage.Headers.TryAddWithoutValidation("idempotency-key", vRequest.Key);
            using var vAnswer = await (vAddress.IsLoopback ? m_vNear : m_vFar).SendAsync(vMessage);
            // Not as a text: what a hotel's network answers may name letters that nobody knows.
            string strBody = Encoding.UTF8.GetString(await vAnswer.Content.ReadAsByteArrayAsync());
            return new ServerAnswer((int)vAnswer.StatusCode, strBody, $"{(int)vAnswer.StatusCode} {vAnswer.ReasonPhrase}");
        }
        catch (Exception vFault) when (vFault is HttpRequestException or IOException or OperationCanceledException)
        {
            return new ServerAnswer(0, "", vFault.Message);
        }
    }
}
