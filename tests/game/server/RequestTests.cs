/*
 * Puts prepared answers before the backend manager and checks the requests it makes and what it
 * concludes from the replies. Line stands in for the network: it notes each request and calls back
 * at once, so many routines are finished when StartRoutine returns, while others need the host to
 * run. The constructor hands it to the manager together with a live connection, a user id and a
 * token. PatientLine and HttpLine are tried on their own, the latter over a loopback socket.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json.Nodes;
using Xunit;
using Code = Lanternfall.G_DuvoBackendMGR.GT_DuvoServerResultCode;

namespace Lanternfall.Tests.Game;

/// <summary>What goes out and what answers mean, without a server.</summary>
public class RequestTests : PlayerTest
{
    /// <summary>
    /// Gives the same Answer to every request until a test replaces it. The reply comes inside
    /// Send, before the caller goes on.
    /// </summary>
    sealed class Line : IServerLine
    {
        public ServerAnswer Answer { get; set; } = new(200, "{}");
        public List<ServerRequest> Sent { get; } = [];

        public void Send(ServerRequest request, Action<ServerAnswer> answered)
        {
            Sent.Add(request);
            answered(Answer);
        }
    }

    readonly Line line = new();

    public RequestTests()
    {
        (Server.m_vLine, Server.m_bConnectionState, Server.m_strUserID, Server.m_strAuthToken) = (line, true, "u1", "secret");
        GameSettings.ServerAddress = "";
    }

    static string Header(ServerRequest request) => string.Join(" ", request.Headers.Select(h => $"{h.Name}={h.Value}"));

    /// <summary>
    /// The status decides first, then the body. Under 200, text that isn't JSON and an object with
    /// a repeated name are failures, though an empty body is not. Status 0 means that no answer
    /// came and shares its code with 403. For 401 and 503 the message matters too: only the expired
    /// token and the announced maintenance end the connection.
    /// </summary>
    [Theory]
    [InlineData(200, "", Code.Success, true)]
    [InlineData(204, "", Code.EmptyDownloadText, true)]
    [InlineData(302, "{}", Code.Success, true)]
    [InlineData(200, "<html>", Code.Failed, true)]
    [InlineData(200, """{"a":1,"a":2}""", Code.Failed, true)]
    [InlineData(400, "{}", Code.Error400, true)]
    [InlineData(401, """{"message":"Access denied."}""", Code.Error401, true)]
    [InlineData(401, """{"message":"Expired authentication token."}""", Code.Error401, false)]
    [InlineData(403, "", Code.HttpOrNetworkError, true)]
    [InlineData(404, "<html>", Code.Error404, true)]
    [InlineData(503, """{"message":"Back soon."}""", Code.Maintenance, true)]
    [InlineData(503, """{"message":"The service is under maintenance."}""", Code.Maintenance, false)]
    [InlineData(0, "", Code.HttpOrNetworkError, true)]
    public void Each_outcome_has_its_code_and_two_messages_end_the_connection(int status, string body, Code expected, bool connected)
    {
        line.Answer = new(status, body);
        Code? code = null;
        Server.StartRoutine(Server.SendWebRequest(G_DuvoBackendMGR.GT_WebRequsetType.GET, "/notices/EN/fetch-all", "", (c, _) => code = c));
        Assert.Equal((expected, connected), (code, Server.a_bConnectionState));
    }

    [Fact]
    public void A_broken_line_is_tried_again_with_the_same_request()
    {
        line.Answer = new(0, "");
        var statuses = new List<int>();
        var request = new ServerRequest(true, "http://127.0.0.1/coupons/consume-one", [], "{}", "key");
        new PatientLine(line).Send(request, a => statuses.Add(a.Status));
        // Two attempts fail within this second. The third, after the answer has changed, succeeds,
        // which makes three equal requests on the line but a single answer for the caller.
        Host.Run(1);
        line.Answer = new(200, "{}");
        Host.Run(10);
        Assert.Equal([200], statuses);
        Assert.Equal([request, request, request], line.Sent);
    }

    /// <summary>
    /// The first four are no complete HTTP answer: nothing at all, 4 bytes where 9 were promised, a
    /// chunked body without its end, and another protocol's greeting. They give 0. A strange
    /// charset doesn't spoil a 200, and a redirect is reported as 302 instead of being followed.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 9\r\n\r\n{\"a\"", 0)]
    [InlineData("HTTP/1.1 200 OK\r\nTransfer-Encoding: chunked\r\n\r\n4\r\n{\"a\"", 0)]
    [InlineData("SSH-2.0-OpenSSH\r\n", 0)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Type: text/html; charset=utf8\r\nContent-Length: 6\r\n\r\n<html>", 200)]
    [InlineData("HTTP/1.1 302 Found\r\nLocation: http://hotel/\r\nContent-Length: 0\r\n\r\n", 302)]
    public async Task Whatever_comes_over_the_line_is_an_answer(string raw, int status)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        ServerAnswer? answer = null;
        new HttpLine().Send(new ServerRequest(true, $"http://{listener.LocalEndpoint}/users/signin", [], "{}"), a => answer = a);
        using var client = await listener.AcceptTcpClientAsync(TestContext.Current.CancellationToken);
        // Waits until the request has arrived, so that the raw answer isn't sent ahead of it.
        Assert.NotEqual(0, await client.GetStream().ReadAsync(new byte[4096], TestContext.Current.CancellationToken));
        client.Client.Send(Encoding.UTF8.GetBytes(raw));
        // Ends the stream after the raw bytes; otherwise the cut-off bodies would leave the client
        // waiting for the rest.
        client.Client.Shutdown(SocketShutdown.Send);
        Host.Run(0.1);
        Assert.Equal(status, answer?.Status);
    }

    [Fact]
    public void Tokens_travel_only_where_they_are_needed_and_members_in_order()
    {
        Server.StartRoutine(Server.GetUserBaseData(null));
        Server.StartRoutine(Server.GetIsNewMail(_ => { }));
        // The fifth member has no partner and is left out of the content, and the collection's
        // name goes out in lower case with a hyphen.
        Server.InsertLog("REPORT CHAT", ["NAME", "x", "LEVEL", "3", "odd"]);
        Server.StartRoutine(Server.WithrowUserAccount(_ => { }));
        // Without a chosen region the server header disappears from the request that follows.
        Player.a_eServerIndex = GT_ServerIndex.None;
        Server.StartRoutine(Server.CheckNicknameExist("홍 길/동", (_, _) => { }));
        // Three strings for each request: method with address, headers, body. The base data is
        // fetched without the token, while mail, logs and deletion carry it. The name in the query
        // is escaped as UTF-8, with the space as %20 and the slash as %2F.
        Assert.Equal(
        [
            "GET /users/u1/fetch-one", "server=1", "",
            "GET /posts/u1/fetch-all", "server=1 auth-token=secret", "",
            "POST /logs/insert-one", "content-type=application/json server=1 auth-token=secret", """{"collection":"report-chat","content":"NAME : x, LEVEL : 3"}""",
            "POST /users/u1/delete-one", "content-type=application/json server=1 auth-token=secret", "{}",
            "GET /users/check-name-existence?name=%ED%99%8D%20%EA%B8%B8%2F%EB%8F%99", "", "",
        ], line.Sent.SelectMany(r => new[] { r.ToString(), Header(r), r.Body }));
    }

    /// <summary>
    /// Compared as text, 1.10.0 would come before 1.9.9; as numbers 10 beats 9, so it isn't too
    /// old. A needed version of only two parts gives no verdict.
    /// </summary>
    [Theory]
    [InlineData("1.2.3", "1.2.3", false)]
    [InlineData("1.2.3", "1.3.0", true)]
    [InlineData("1.10.0", "1.9.9", false)]
    [InlineData("1.0.0", "1.2", null)]
    public void A_version_is_compared_number_by_number(string own, string needed, bool? tooOld)
    {
        Host.Device.Version = own;
        line.Answer = new(200, $$$"""{"latestVersion":{},"latestNecessaryVersion":{"versionString":"{{{needed}}}"}}""");
        bool? answer = null;
        Server.StartRoutine(Server.GetClientVersion(a => answer = a));
        Assert.Equal(tooOld, answer);
    }

    [Fact]
    public void Only_regions_with_a_number_a_name_and_a_state_are_listed()
    {
        // Of eight entries two remain. C has state 0, D a negative number, the fifth no name, and
        // the last two aren't objects; E repeats the number of A, and the first one stays. State 2
        // is listed but not available.
        line.Answer = new(200, """
            [{"index":0,"status":1,"name":"A"},{"index":1,"status":2,"name":"B"},{"index":2,"status":0,"name":"C"},{"index":-1,"status":1,"name":"D"},
            {"index":3,"status":1,"name":""},{"index":0,"status":1,"name":"E"},7,null]
            """);
        Server.StartRoutine(Server.GetServerList(null));
        Server.GetServerList(out var regions);
        Assert.Equal([(0, "A", true), (1, "B", false)], regions.Select(r => ((int)r.Key, r.Value.a_strServerName, r.Value.a_bAvailable)));
    }

    /// <summary>
    /// Weeks begin on Sunday, and 11 January 2026 is one. A last visit at exactly that midnight
    /// still counts towards the week before, as the fourth case shows. In the last case the month
    /// has the same number but lies a year back, so it is new as well.
    /// </summary>
    [Theory]
    [InlineData("2026-01-07 23:59:59", "2026-01-07 10:00", false, false, false)]
    [InlineData("2026-01-08 00:00:00", "2026-01-07 10:00", true, false, false)]
    [InlineData("2026-01-11 00:00:10", "2026-01-10 23:59", true, true, false)]
    [InlineData("2026-01-13 12:00:00", "2026-01-11 00:00", true, true, false)]
    [InlineData("2026-02-01 00:00:10", "2026-01-31 12:00", true, true, true)]
    [InlineData("2026-03-15 12:00:00", "2025-03-15 12:00", true, true, true)]
    public void Days_weeks_and_months_begin_by_the_servers_clock(string now, string last, bool day, bool week, bool month)
    {
        Server.SetPeriods(DateTime.Parse(now), DateTime.Parse(last));
        Assert.Equal((day, week, month), (Server.m_bInitDaily, Server.m_bInitWeekly, Server.m_bInitMonthly));
        Assert.Equal(DayOfWeek.Sunday, Server.a_vWeeklyContentsInitTime.DayOfWeek);
        Assert.True(Server.a_vWeeklyContentsInitTime > DateTime.Parse(now));
    }

    [Fact]
    public void A_record_that_never_reached_the_ranking_is_sent_again()
    {
        // The device holds 500 and the server's list only 300 for the same player. Asking for the
        // ranking must end with 500 being sent, and the lower score must not overwrite the local
        // one.
        var best = Player.a_vUserRankingData.m_vTreasureHouseData_AllTime;
        (best.m_iScore, best.m_strInDate) = (500, "r1");
        line.Answer = new(200, """[{"ranking":2,"userName":"Moth","target":300,"note":"1^1^1^1^1^9"}]""");
        Server.GetAroundRankings(GT_RankingType.ZorevuRaveAllTime, 0, _ => { });
        Host.Run(0.2);
        Assert.Equal((500, 500), (best.m_iScore, JsonNode.Parse(line.Sent[^1].Body)!["score"]!.GetValue<int>()));
    }

    [Fact]
    public void A_first_score_on_a_new_device_is_not_replaced_by_the_servers_older_one()
    {
        // No record id is set here, unlike in the test above. The server's answer names r1 with
        // 300, and the device must then update that record with its own 500.
        Player.a_vUserRankingData.m_vTreasureHouseData_AllTime.m_iScore = 500;
        line.Answer = new(200, """{"_id":"r1","score":300,"bestDamage":"1^1^1^1^1^9"}""");
        Server.UpdateUserRankingData(GT_RankingType.ZorevuRaveAllTime);
        Host.Run(0.2);
        Assert.Equal(500, JsonNode.Parse(line.Sent[^1].Body)!["score"]!.GetValue<int>());
        Assert.EndsWith("update-one", line.Sent[^1].Address);
    }
}
