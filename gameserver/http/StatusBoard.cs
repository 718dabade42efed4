namespace Lanternfall.GameServer;

/// <summary>What a client asks before anybody signs in: regions, state, time and versions.</summary>
sealed class StatusBoard(OperatorFiles files, ServerOptions options, ServerClock clock) : ISubject
{
    readonly OperatorFile<ServerSettings> settings = files.Open("server.json", options.Settings, text => Read(text, options.Settings));

    public ServerSettings Settings => settings.Value;

    /// <summary>Set when the players' data can't be read. Then nobody is let in, so that no client takes it for an empty server.</summary>
    public bool Closed { get; set; }

    public void Map(Api api)
    {
        api.Get("/server-list", _ => Answer(new JsonArray([.. Settings.Regions.Select(region =>
            new JsonObject { ["index"] = region.Index, ["name"] = region.Name, ["status"] = region.Status })])));
        api.Get("/status", call => Answer(new JsonObject { ["status"] = Closed ? 2 : StatusOf(call.Region) }));
        api.Get("/server-time", _ => Answer(new JsonObject { ["timestamp"] = clock.Now }));
        api.Get("/fetch-latest-client-version/{client}", _ => Answer(new JsonObject
        {
            ["latestVersion"] = new JsonObject { ["versionString"] = Settings.LatestVersion },
            ["latestNecessaryVersion"] = new JsonObject { ["versionString"] = Settings.NecessaryVersion },
        }));
        api.Get("/", _ => Answer(new JsonObject { ["versionString"] = "1.0.0", ["versionNumber"] = 1 }));
    }

    int StatusOf(int index) => Settings.Status == 1 ? Settings.Regions.First(region => region.Index == index).Status : Settings.Status;

    static Task<JsonNode> Answer(JsonNode answer) => Task.FromResult(answer);

    public void RefuseInMaintenance(HttpRequest request)
    {
        if (request.Path == "/server-list" || (Closed && request.Path == "/status"))
            return;
        var now = Settings;
        if (!Closed && (!now.Maintenance || (now.MaintenanceBypass && request.Headers["maintenance-bypass"] == "1")))
            return;
        var details = new JsonObject();
        if (now.UrgentMessage is not null)
            // Clients show what is here, even an empty text; for a language that is missing they have a message of their own.
            details["urgentMessage"] = new JsonObject(Letter.Languages.Where(language => Letter.In(now.UrgentMessage, language) != "")
                .Select(language => KeyValuePair.Create(language, (JsonNode?)Letter.In(now.UrgentMessage, language))));
        throw new Refusal(details.Count > 0 || Refusal.IsShown(request) ? "The service is under maintenance." : "Closed for now.", 503, details);
    }

    /// <summary>The file's members count; what it leaves out stays as the host has set it.</summary>
    static ServerSettings Read(string text, ServerSettings host)
    {
        var merged = JsonSerializer.SerializeToNode(host, OperatorJson.Default.ServerSettings)!.AsObject();
        foreach (var (name, value) in OperatorJson.Parse(text).AsObject())
            merged[name] = value?.DeepClone();
        var settings = merged.Deserialize(OperatorJson.Default.ServerSettings)!;
        foreach (var version in new[] { settings.LatestVersion, settings.NecessaryVersion })
            if (version.Split('.') is not { Length: 3 } parts || !parts.All(part => int.TryParse(part, out _)))
                throw new FormatException($"\"{version}\" is no version of three whole numbers.");
        return settings.Regions.Count > 0 ? settings : throw new FormatException("Without a region nobody can play.");
    }
}
