/*
 * Checks what a player has right after signing in, and that a server fallen back to older data is
 * filled again from the game.
 */
using Lanternfall.Tests.GameServer;
using Xunit;

namespace Lanternfall.Tests.Game;

public class SignInTests : SignedInGame
{
    [Fact]
    public void A_new_player_begins_with_what_the_server_holds()
    {
        Assert.True(Server.a_bLoginState);
        Assert.Equal("Mirabel", Player.a_vUserBaseData.m_strNickname);
        Assert.NotEmpty(Player.a_vUserEquipmentData.m_dicMounts);
        Assert.Equal("", Host.Store.GetText("SignInUnfinished"));
    }

    [Fact]
    public async Task A_server_that_was_set_back_to_an_old_copy_gets_everything_again()
    {
        Host.Run(5);
        var client = new TestClient(GameServer.Address) { Id = Server.m_strUserID, Token = Server.m_strAuthToken };
        // These inserts play the old copy: little experience and no abilities. The game then
        // changes both documents and loads again, and must keep its own state instead of taking
        // over the server's.
        await client.Insert("user-account-data", new { exp = "1", lastAccessTime = 0, level = 1 });
        await client.Insert("user-ability-data", new { abilityData = "0", selectedPreset = 1 });
        Player.a_vUserAccountData.AddEXP(50);
        Player.SaveUserAccountData();
        Player.a_vUserAbilityData.UpdateAbilityData(1, 0, 301, 0.5f);
        Player.SaveUserAbilityData();
        Server.LoadUserBaseData(true);
        Assert.True(Host.RunUntil(() => Server.a_bFirstUserDataLoadState, 20));
        Server.a_bSaveFlag = true;
        Host.Run(3);
        // The ability set in the game has replaced the "0" inserted above.
        Assert.Equal("1_301_0.500_0", (await client.Fetch("user-ability-data")).Body["abilityData"]!.ToString());
    }
}
