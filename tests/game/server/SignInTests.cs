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
}
