namespace Lanternfall.GameServer;

/// <summary>What the operator may change while the server runs, in server.json.</summary>
public sealed record ServerSettings
{
    /// <summary>1 is open; with any other number the title lets nobody in.</summary>
    public int Status { get; init; } = 1;

    /// <summary>Refuses everything but the list of regions.</summary>
    public bool Maintenance { get; init; }

    /// <summary>Shown to the players during maintenance, by language: CN, ID, JP, KR and EN, which also serves for those left out.</summary>
    public Dictionary<string, string>? UrgentMessage { get; init; }

    /// <summary>Lets clients pass that ask for it. Anyone can ask.</summary>
    public bool MaintenanceBypass { get; init; }

    /// <summary>Versions are three whole numbers: "1.0.0".</summary>
    public string LatestVersion { get; init; } = "1.0.0";

    /// <summary>Older clients are sent to the store.</summary>
    public string NecessaryVersion { get; init; } = "1.0.0";

    /// <summary>Clients offer the second one, and writing in its chat, to devices that speak Korean.</summary>
    public IReadOnlyList<Region> Regions { get; init; } = [new(0, "Global"), new(1, "한국")];
}

/// <summary>A world of its own: accounts, names, rankings, mail and chat don't cross its border.</summary>
/// <param name="Status">1 is open, 2 is listed but closed, 0 is hidden.</param>
public sealed record Region(int Index, string Name, int Status = 1);
