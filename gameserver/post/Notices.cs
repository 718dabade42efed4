namespace Lanternfall.GameServer;

sealed record Notice(string Title, string Content, DateTimeOffset Published);

/// <summary>News of the operator, one file for each language.</summary>
sealed class Notices(OperatorFiles operatorFiles) : ISubject
{
    readonly Dictionary<string, OperatorFile<Notice[]>> files = Letter.Languages.ToDictionary(language => language,
        language => operatorFiles.Open<Notice[]>($"notices.{language}.json", [], text => OperatorJson.ReadList(text, OperatorJson.Default.NoticeArray, Name)));

    public void Map(Api api) => api.Get("/notices/{language}/fetch-all", call =>
    {
        var file = files.GetValueOrDefault(call.Path("language")) ?? throw Refusal.NotFound();
        return Task.FromResult<JsonNode>(new JsonArray([.. file.Value.OrderByDescending(notice => notice.Published).Select(ToJson)]));
    });

    /// <summary>A correction of the content doesn't make it new to those who have read it.</summary>
    static string Name(Notice notice) => $"{notice.Published:O} {notice.Title}";

    static JsonNode ToJson(Notice notice) => new JsonObject
    {
        ["_id"] = Secret.Hash(Name(notice)).ToLowerInvariant(),
        ["title"] = notice.Title,
        ["content"] = notice.Content,
        ["publishedAt"] = notice.Published.ToUnixTimeMilliseconds(),
    };
}
