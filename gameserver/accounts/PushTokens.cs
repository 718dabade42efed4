/*
 * Stores push tokens for the signed-in player, one row for each player and platform. Registering
 * overwrites that row, and unregistering removes it.
 */
namespace Lanternfall.GameServer;

/// <summary>Where to reach a player's device with push messages: the newest token of each platform.</summary>
sealed class PushTokens(IStore store) : ISubject
{
    public void Map(Api api)
    {
        api.Post("/cloud-messages/register-token", Register);
        api.Post("/cloud-messages/unregister-token", Unregister);
    }

    async Task<JsonNode> Register(Call call)
    {
        var (player, platform, token) = (call.Player, call.Number("cloudMessagePlatform"), call.Text("token"));
        // Only platforms 1 and 2 are stored, with tokens of 1 to 4096 characters.
        if (platform is not (1 or 2) || token.Length is 0 or > 4096)
            throw new Refusal("The token can't be read.");
        await store.Write(data => data.Run($"""
            INSERT INTO push_tokens (player, platform, token) VALUES ({player.Id}, {platform}, {token})
            ON CONFLICT (player, platform) DO UPDATE SET token = excluded.token
            """));
        return new JsonObject();
    }

    async Task<JsonNode> Unregister(Call call)
    {
        var (player, platform, token) = (call.Player, call.Number("cloudMessagePlatform"), call.Text("token"));
        // The token is part of the condition, so a late call with an old token leaves its
        // replacement in place. Deleting nothing counts as success.
        await store.Write(data => data.Run($"DELETE FROM push_tokens WHERE player = {player.Id} AND platform = {platform} AND token = {token}"));
        return new JsonObject();
    }
}
