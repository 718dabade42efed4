/*
 * Starts a ServerScene whose Play does nothing, then asks the backend manager for rankings, chat,
 * notices and mail and checks how many and which kinds come. Fetch runs each request through to
 * its data.
 */
using System.Text.Json.Nodes;
using Lanternfall.Gallery;
using Lanternfall.Tests.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class LivelyServerTests : EngineTest
{
    sealed class Scene : ServerScene
    {
        protected override void Play() { }
    }

    public LivelyServerTests() : base(GameFolders.Resources)
    {
        G_Managers.Create();
        new Scene().Start();
    }

    static G_DuvoBackendMGR Server => G_DuvoBackendMGR.a_instance;

    /// <summary>
    /// Drops the result code and keeps the data. The answer has to come within 0.1 second of host
    /// time; if none does, found stays null and the test ends with an exception.
    /// </summary>
    JsonArray Fetch(Func<Action<G_DuvoBackendMGR.GT_DuvoServerResultCode, JsonNode?>, System.Collections.IEnumerator> request)
    {
        JsonNode? found = null;
        Server.StartRoutine(request((_, data) => found = data));
        Host.Run(0.1);
        return found!.AsArray();
    }

    [Fact]
    public void The_player_is_one_of_twelve_and_has_news_and_letters_of_each_kind()
    {
        foreach (var board in Enum.GetValues<GT_RankingType>().Where(b => b != GT_RankingType.None))
        {
            var places = Fetch(answer => Server.GetTop10Rankers(board, answer));
            Assert.Equal(10, places.Count);
            // The player must be among the ten listed on every board, with a note of at least five
            // parts between '^' signs.
            Assert.Contains(places, place => place.Text("userName") == "Mirabel" && place.Text("note")!.Split('^').Length >= 5);
        }
        Assert.Equal(6, G_UserDataMGR.a_instance.a_vUserRankingData.m_vStageData.m_iRank);
        Assert.Equal(12, Fetch(answer => Server.GetChatMessages("", answer)).Count);
        Assert.True(Fetch(answer => Server.GetNotices(answer)).Count > 2);
        var kinds = Fetch(Server.GetMailList).SelectMany(letter => letter!["items"]!.AsArray()).Select(item => (item.Text("CHART_TYPE"), item.Text("TYPE")));
        // Each pair is a letter item's CHART_TYPE and TYPE. Further kinds may occur; only a
        // missing one fails.
        Assert.Superset(new HashSet<(string?, string?)> { ("1", "101"), ("2", "101"), ("2", "200"), ("2", "300"), ("2", "400"), ("2", "500"), ("4", "0") }, kinds.ToHashSet());
    }
}
