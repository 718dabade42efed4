using System.Text.Json.Serialization;

namespace Lanternfall.GameServer;

/// <summary>How an account stands with the operator. Its number is stored; from Kicked on it can't sign in and is not ranked.</summary>
[JsonConverter(typeof(StandingByName))]
enum Standing
{
    Good,
    /// <summary>Plays on, but can't write in the chat.</summary>
    Muted,
    /// <summary>Told so within a minute; until then it can still save.</summary>
    Kicked,
    /// <summary>Signed out at once.</summary>
    Blocked,
    Deleted,
}

/// <summary>Any number would do otherwise, and from Kicked on it locks the player out.</summary>
sealed class StandingByName() : JsonStringEnumConverter<Standing>(allowIntegerValues: false);

sealed record Sanction(string Name, Standing Standing, int Region = 0);

/// <summary>Brings the accounts in line with the operator's users.json. Who is no longer in it is in good standing again.</summary>
sealed class Sanctions(IStore store, Sessions sessions, OperatorFiles files, Action<string> log)
{
    readonly OperatorFile<Sanction[]> file = files.Open<Sanction[]>("users.json", [],
        text => OperatorJson.ReadList(text, OperatorJson.Default.SanctionArray, sanction => $"{Names.Fold(sanction.Name)} of region {sanction.Region}"));
    Sanction[]? applied;

    public async Task Apply()
    {
        var sanctions = file.Value;
        // A slip just before a restart must not forgive everybody.
        if (sanctions == applied || !file.IsKnown)
            return;
        await store.Write(data =>
        {
            data.Run($"UPDATE users SET standing = {(int)Standing.Good} WHERE standing <> {(int)Standing.Good}");
            foreach (var sanction in sanctions)
                if (Accounts.FindName(data, sanction.Region, sanction.Name) is { } user)
                {
                    data.Run($"UPDATE users SET standing = {(int)sanction.Standing} WHERE id = {user}");
                    if (sanction.Standing >= Standing.Blocked)
                        sessions.Close(user);
                }
                else
                    log($"users.json names {sanction.Name}, who is not in region {sanction.Region}.");
        });
        applied = sanctions;
    }
}
