namespace Lanternfall.GameServer;

sealed record Notice(string Title, string Content, DateTimeOffset Published);

/// <summary>News of the operator, one file for each language.</summary>
sealed class Notices(OperatorFiles operatorFiles) : ISubject
{
    readonly Dictionary<string, OperatorFile<Notice[]>> files = Letter.Languages.ToDictionary(language => language,
        language => operatorFiles.Open<Notice[]>($"notices.{language}.json", [], text => OperatorJson.Read(text, OperatorJson.Default.NoticeArray)));

    public void Map(Api api) => api.Get("/notices/{language}/fetch-all", call =>
    {
        var file = files.GetValueOrDefault(call.Path("language")) ?? throw Refusal.NotFound();
        return Task.FromResult<JsonNode>(new JsonArray([.. file.Value.OrderByDescending(notice => notice.Published).Select(ToJson)]));
    });

    static JsonNode ToJson(Notice notice) => new JsonObject
    {
        ["_id"] = Secret.Hash($"{notice.Published:O} {notice.Title}").ToLowerInvariant(),
        ["title"] = notice.Title,
        ["content"] = notice.Content,
        ["publishedAt"] = notice.Published.ToUnixTimeMilliseconds(),
    };
}
