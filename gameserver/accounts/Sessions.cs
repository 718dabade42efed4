using System.Security.Cryptography;
using System.Text;

namespace Lanternfall.GameServer;

/// <summary>
/// Who is signed in. A user has one token, the newest: signing in on a second device ends the first one's saves before
/// they overwrite newer ones. Clients never renew a token, so it holds until then, also when the server starts anew.
/// </summary>
sealed class Sessions
{
    readonly Lock turn = new();
    readonly Dictionary<string, Player> players = [];
    readonly Dictionary<string, string> keys = [];
    readonly string secret = Secret.NewId();

    /// <summary>Takes up the sessions from before a restart.</summary>
    public async Task GoOn(IStore store)
    {
        foreach (var (player, key) in await store.Read(data => data.All(
            $"SELECT id, region, session FROM users WHERE session IS NOT NULL AND standing < {(int)Standing.Blocked}",
            row => (new Player(row.GetString(0), row.GetInt32(1)), row.GetString(2)))))
            players[keys[player.Id] = key] = player;
    }

    /// <param name="request">When it comes twice, the second must not end what the first has opened.</param>
    public string Open(Player player, string request)
    {
        var token = Secret.Hash($"{secret} {player.Id} {request}");
        lock (turn)
        {
            Close(player.Id);
            players[keys[player.Id] = Secret.Hash(token)] = player;
        }
        return token;
    }

    public Player? Find(string token)
    {
        lock (turn)
            return players.GetValueOrDefault(Secret.Hash(token));
    }

    public void Close(string user)
    {
        lock (turn)
            if (keys.Remove(user, out var key))
                players.Remove(key);
    }
}

static class Secret
{
    /// <summary>Credentials are long random texts, so a plain hash can't be guessed back.</summary>
    public static string Hash(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    /// <summary>An id that can't be guessed or counted up to.</summary>
    public static string NewId() => RandomNumberGenerator.GetHexString(32, lowercase: true);
}
