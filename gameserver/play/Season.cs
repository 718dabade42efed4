namespace Lanternfall.GameServer;

/// <summary>Sent to everybody whom a season has placed. "{0}" in the content stands for the place.</summary>
sealed record SeasonLetter(Dictionary<string, string> Title, Dictionary<string, string> Content, SeasonBand[] Rewards);

/// <summary>What the places from First to Last earn; 0 to 0 is everybody else.</summary>
sealed record SeasonBand(int First, int Last, Attachment[] Items);

/// <summary>
/// The weekly ranking's season ends each Sunday at 00:05 UTC: rewards go out by mail and everybody starts from nothing.
/// A server that was off settles when it is back, several missed weeks as one.
/// </summary>
sealed class Season(IStore store, ServerClock clock, OperatorFiles files, ServerOptions options)
{
    static readonly long week = (long)TimeSpan.FromDays(7).TotalMilliseconds;
    static readonly long firstEnd = new DateTimeOffset(1970, 1, 4, 0, 5, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();

    readonly OperatorFile<SeasonLetter?> file = files.Open<SeasonLetter?>("season.json", null, text => OperatorJson.Read(text, OperatorJson.Default.SeasonLetter));
    long settled;

    public async Task Settle()
    {
        var now = clock.Now;
        var ended = now - (now - firstEnd) % week;
        if (ended == settled)
            return;
        var letter = file.Value;
        // The season waits for its prizes.
        if (options.SeasonReward is null && !file.IsKnown)
            return;
        await store.Write(data =>
        {
            // A clock that was once years ahead must not keep the seasons from ending.
            var last = data.First($"SELECT max(ended) FROM seasons WHERE ended <= {now}", row => row.IsDBNull(0) ? (long?)null : row.GetInt64(0));
            if (last >= ended)
                return;
            data.Run($"INSERT INTO seasons (ended) VALUES ({ended})");
            if (last is null)
                return;
            SendRewards(data, letter, ended);
            Reset(data);
        });
        settled = ended;
    }

    void SendRewards(Database data, SeasonLetter? letter, long ended)
    {
        var ranked = data.All($"""
            SELECT player, region, language FROM ranked WHERE board = {Board.Weekly.Name} ORDER BY region, value DESC, reached, player
            """, row => (User: row.GetString(0), Region: row.GetInt32(1), Language: row.GetString(2)));
        foreach (var region in ranked.GroupBy(row => row.Region))
            foreach (var (place, row) in region.Index())
            {
                var items = options.SeasonReward?.Invoke(region.Key, place + 1) ?? Reward(letter, place + 1);
                if (items.Count > 0)
                    Mail.Send(data, row.User, $"season {ended}", clock.Now, Letter.InAny(letter?.Title, row.Language),
                        Letter.InAny(letter?.Content, row.Language).Replace("{0}", $"{place + 1}"), items);
            }
    }

    static IReadOnlyList<Attachment> Reward(SeasonLetter? letter, int place) =>
        letter?.Rewards.FirstOrDefault(band => band is { First: 0, Last: 0 } || (band.First <= place && place <= band.Last))?.Items ?? [];

    static void Reset(Database data)
    {
        var scored = data.All($"""
            SELECT documents.player, documents.members FROM documents JOIN scores ON scores.player = documents.player AND scores.board = {Board.Weekly.Name}
            WHERE documents.collection = {Board.Weekly.Collection} AND scores.value > 0
            """, row => (User: row.GetString(0), Members: row.GetString(1)));
        foreach (var (user, text) in scored)
        {
            var members = JsonNode.Parse(text)!.AsObject();
            members[Board.Weekly.Value] = 0;
            // The sixth part of the note is the best damage.
            var note = (members[Board.Weekly.Note]?.ToString() ?? "").Split('^');
            if (note.Length == 6)
                note[5] = "0";
            members[Board.Weekly.Note] = string.Join('^', note);
            data.Run($"UPDATE documents SET members = {Api.Write(members)} WHERE player = {user} AND collection = {Board.Weekly.Collection}");
            data.Run($"UPDATE scores SET value = 0, settled = 1, note = {string.Join('^', note)} WHERE player = {user} AND board = {Board.Weekly.Name}");
        }
    }
}
