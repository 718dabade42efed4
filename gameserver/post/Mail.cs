namespace Lanternfall.GameServer;

/// <summary>The players' mail boxes. What a mail holds is given once, however often the same request comes.</summary>
sealed class Mail(IStore store, ServerClock clock, DataFolder folder, OperatorFiles files, ServerOptions options) : ISubject
{
    static readonly long lifetime = (long)TimeSpan.FromDays(30).TotalMilliseconds;

    readonly OperatorFile<Letter?> welcome = files.Open<Letter?>("welcome.json", null, ReadLetter);
    readonly string inbox = Directory.CreateDirectory(folder.At("mail-inbox")).FullName;
    readonly string delivered = Directory.CreateDirectory(folder.At("mail-delivered")).FullName;
    readonly SemaphoreSlim delivering = new(1);

    static Letter ReadLetter(string text) => OperatorJson.Read(text, OperatorJson.Default.Letter);

    public void Map(Api api)
    {
        api.Get("/posts/{user}/fetch-all", List);
        api.Post("/posts/{user}/{letter}/consume-one", TakeOne);
        api.Post("/posts/{user}/consume-all", TakeAll);
    }

    /// <summary>Answers 0 when the player has it already.</summary>
    public static int Send(Database data, string user, string source, long now, string title, string content, IEnumerable<Attachment> items) => data.Run($"""
        INSERT INTO letters (id, player, source, title, content, items, sent, expires)
        VALUES ({Secret.NewId()}, {user}, {source}, {title}, {content}, {Api.Write(Attachment.ToJson(items))}, {now}, {now + lifetime})
        ON CONFLICT (player, source) DO NOTHING
        """);

    int Send(Database data, string user, string language, string source, Letter letter) =>
        Send(data, user, source, clock.Now, Letter.InAny(letter.Title, language), Letter.InAny(letter.Content, language), letter.Items);

    /// <summary>The letter that waits for everybody who has just taken a name.</summary>
    public void Welcome(Database data, string user, string language)
    {
        if (welcome.Value is { } letter)
            Send(data, user, language, "welcome", letter);
    }

    async Task<JsonNode> List(Call call)
    {
        var player = call.Player;
        await Deliver();
        var letters = await store.Read(data => data.All($"""
            SELECT id, title, content, items, expires FROM letters WHERE player = {player.Id} AND taken = 0 AND expires > {clock.Now}
            ORDER BY sent DESC, id
            """, row => new JsonObject
        {
            ["_id"] = row.GetString(0), ["title"] = row.GetString(1), ["content"] = row.GetString(2),
            ["items"] = JsonNode.Parse(row.GetString(3)), ["expiredAt"] = row.GetInt64(4),
        }));
        return new JsonArray([.. letters]);
    }

    Task<JsonNode> TakeOne(Call call)
    {
        var (player, id) = (call.Player, call.Path("letter"));
        return store.Once(call, clock.Now, data =>
        {
            var (items, expires) = data.First($"SELECT items, expires FROM letters WHERE id = {id} AND player = {player.Id} AND taken = 0",
                row => ((string, long)?)(row.GetString(0), row.GetInt64(1))) ?? throw new Refusal("The post does not exist.");
            if (expires <= clock.Now)
                throw new Refusal("The post is dismissed.");
            data.Run($"UPDATE letters SET taken = 1 WHERE id = {id}");
            return JsonNode.Parse(items)!;
        });
    }

    Task<JsonNode> TakeAll(Call call)
    {
        var player = call.Player;
        return store.Once(call, clock.Now, data =>
        {
            var letters = data.All($"""
                SELECT id, items FROM letters WHERE player = {player.Id} AND taken = 0 AND expires > {clock.Now} ORDER BY sent DESC, id
                """, row => (Id: row.GetString(0), Items: JsonNode.Parse(row.GetString(1))!.AsArray()));
            var room = Math.Max(options.RuneCapacity - CountRunes(data, player.Id), 0);
            var taken = new JsonArray();
            foreach (var (id, items) in letters)
            {
                // The client could not keep runes beyond its capacity: they would be lost.
                var runes = items.Where(IsRune).Sum(item => (long)item!["amount"]!.GetValue<int>());
                if (runes > room)
                    continue;
                room -= (int)runes;
                data.Run($"UPDATE letters SET taken = 1 WHERE id = {id}");
                taken.Add(items);
            }
            return taken;
        });
    }

    static bool IsRune(JsonNode? item) => item!["CHART_TYPE"]!.GetValue<int>() == 2 && item["TYPE"]!.GetValue<int>() == 200;

    static int CountRunes(Database data, string user)
    {
        var members = data.First($"SELECT members FROM documents WHERE player = {user} AND collection = {Documents.Equipment}", row => row.GetString(0));
        var runes = members is null ? "" : JsonNode.Parse(members)!["extraData"]?.ToString() ?? "";
        return runes is "" or "0" ? 0 : runes.Split('^').Length;
    }

    /// <summary>Sends what the operator has put into the inbox and moves it away. Faulty letters stay, with another ending.</summary>
    async Task Deliver()
    {
        if (!Directory.EnumerateFiles(inbox, "*.json").Any())
            return;
        await delivering.WaitAsync();
        try
        {
            foreach (var file in Directory.GetFiles(inbox, "*.json").Order(StringComparer.Ordinal))
                try
                {
                    await Deliver(file);
                }
                catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
                {
                    // Whoever still writes on it, or holds it, is done by the next time.
                    options.Log($"{file} waits: {fault.Message}");
                }
        }
        finally
        {
            delivering.Release();
        }
    }

    async Task Deliver(string file)
    {
        try
        {
            var letter = ReadLetter(OperatorJson.TextOf(file));
            var source = $"{Path.GetFileName(file)} {File.GetLastWriteTimeUtc(file).Ticks}";
            if (await store.Write(data => Deliver(data, letter, source)) == 0)
                options.Log($"{file} was delivered before, and nobody gets a letter twice. To send it again, save it anew.");
            // A crash before the move delivers again, and then everybody already has it.
            File.Move(file, Path.Combine(delivered, Path.GetFileName(file)), overwrite: true);
        }
        catch (Exception fault) when (fault is JsonException or FormatException or UnauthorizedAccessException)
        {
            options.Log($"{file} was not delivered: {fault.Message}");
            File.Move(file, file + ".refused", overwrite: true);
        }
    }

    int Deliver(Database data, Letter letter, string source)
    {
        var name = letter.To is null ? null : Names.Fold(letter.To);
        var readers = data.All($"SELECT id, language FROM users WHERE region = {letter.Region} AND ({name} IS NULL OR folded = {name})",
            row => (User: row.GetString(0), Language: row.GetString(1)));
        if (readers.Count == 0)
            throw new FormatException($"there is {(letter.To is null ? "nobody" : "no " + letter.To)} in region {letter.Region}.");
        return readers.Sum(reader => Send(data, reader.User, reader.Language, source, letter));
    }
}
