namespace Lanternfall.GameServer;

/// <summary>What the host decides before the server starts.</summary>
public sealed class ServerOptions
{
    /// <summary>Holds the database, the event logs and the operator's files. Only its owner can read it.</summary>
    public required string DataFolder { get; init; }

    /// <summary>0 takes any free port.</summary>
    public int Port { get; init; }

    /// <summary>Tells the players' days, ends seasons and expires mail.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>In force until the operator's server.json says otherwise.</summary>
    public ServerSettings Settings { get; init; } = new();

    /// <summary>How many runes a player can hold. "Receive all" leaves the mails whose runes find no room.</summary>
    public int RuneCapacity { get; init; } = 200;

    /// <summary>What a place in a region's weekly ranking earns; without it the operator's season.json decides.</summary>
    public SeasonReward? SeasonReward { get; init; }

    /// <summary>
    /// Set when this device has played before. A missing database is then a loss and not a beginning: the server stays
    /// closed, because a client that finds its account unknown would start anew and wipe the player's device.
    /// </summary>
    public bool ExpectData { get; init; }

    /// <summary>All together: a player needs one, and a machine that makes them by the hundred fills the disk.</summary>
    public int SignUpsPerMinute { get; init; } = 30;

    /// <summary>How often the players' data is copied while the server runs. A single player's server copies when it stops.</summary>
    public TimeSpan? CopyEvery { get; init; }

    /// <summary>How often the operator's files are looked at, so that he hears of a slip at once. A single player has no operator.</summary>
    public TimeSpan? LookEvery { get; init; }

    /// <summary>Accepts "test:NAME" in place of an identity token.</summary>
    public bool TestIdentities { get; init; }

    /// <summary>Receives what an operator should know. Never holds a token.</summary>
    public Action<string> Log { get; init; } = _ => { };
}

public delegate IReadOnlyList<Attachment> SeasonReward(int region, int place);
