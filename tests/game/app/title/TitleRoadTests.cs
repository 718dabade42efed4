/*
 * Walks through the title as a player does: each test opens the game, touches labels by the text
 * they show and reads the outcome from labels, player data or the device store. Open closes the
 * running game and starts a new host and server on the same server folder, so a second Open with
 * the same Store is a restart by a known player. SignUp follows the choice of a server and ends at
 * the title that waits for a touch. HeldLine is inserted after Open where a test wants answers
 * lost, replaced or delayed.
 */
using Lanternfall.Engine;
using Lanternfall.GameServer;
using Xunit;

namespace Lanternfall.Tests.Game;

public class TitleRoadTests : TitleTest
{
    /// <summary>
    /// Six cases rely on the defaults and play in the Global region under different languages; the
    /// last touches the Korean entry and must end in KR.
    /// </summary>
    [Theory]
    [InlineData("en-US"), InlineData("ja-JP"), InlineData("zh-CN"), InlineData("zh-TW"), InlineData("id-ID")]
    [InlineData("ko-KR"), InlineData("ko-KR", "한국", GT_ServerIndex.KR)]
    public void A_stranger_touches_his_way_into_the_first_fight(string strLanguage, string strServer = "Global", GT_ServerIndex eRegion = GT_ServerIndex.Global)
    {
        Open(strLanguage);
        Touch(strServer);
        SignUp("Moth");
        Assert.Empty(Said);
        Touch(Text("loading_touch_to_start"));
        // An enemy in the field is the sign that the fight has begun; loading has 20 seconds for
        // it.
        Assert.True(Host.RunUntil(() => G_GameFieldMGR.a_instance.m_vEnemyList.Count > 0, 20));
        Assert.Equal((eRegion, "Moth"), (Player.a_eServerIndex, Player.a_vUserBaseData.a_strNickname));
        // A label that still holds a raw key has no text in the chosen language.
        Assert.DoesNotContain(Labels, v => v.Text?.Contains("text_key_") == true);
    }

    [Fact]
    public void Who_comes_back_only_touches_to_start()
    {
        var vDevice = new Store();
        Open(vStore: vDevice);
        Touch("Global");
        SignUp("Moth");
        // Open clears the player data in memory first, so the name checked below can only come
        // back through the device store and the server's folder.
        Open(vStore: vDevice);
        Touch(Text("loading_touch_to_start"));
        Assert.True(Host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 10));
        Assert.Equal("Moth", Player.a_vUserBaseData.a_strNickname);
    }

    [Fact]
    public void Runes_from_before_they_had_keys_stay_loaded()
    {
        var vDevice = new Store();
        Open(vStore: vDevice);
        Touch("Global");
        SignUp("Moth");
        int iRune = G_Table.Rows<G_ExtragearData>().First().a_iID;
        Player.a_vUserEquipmentData.UpdateExtraData(0, iRune, 1, 0, 10, 1, false);
        Player.a_vUserGrowthData.AddPIEID(GT_EquipmentType.Extra, 0, 0, iRune);
        // Imitates a save without this dictionary. Both documents must be saved before the
        // restart, because the equipment holds the rune and the growth data holds the place where
        // it is worn.
        Player.a_vUserGrowthData.a_dicPartsRunes = null!;
        Player.SaveUserEquipmentData();
        Player.SaveUserGrowthData();
        Open(vStore: vDevice);
        See(Text("loading_touch_to_start"));
        Assert.True(Player.a_vUserGrowthData.CheckLoadedExtraTarget(iRune));
    }

    [Fact]
    public void A_name_that_is_too_short_strange_rude_or_taken_is_refused_and_the_window_stays()
    {
        Open();
        Touch("Global");
        Touch(Text("sign_in_guest"));
        Touch(Text("confirm"));
        Touch(Text("terms_read"));
        See(Text("terms_text"));
        Host.Input.BackNow = true;
        Host.Frame();
        Touch(Text("terms_agree"));
        var vInput = SceneObject.FindComponent<TextInput>()!;
        // The second value is what the field holds after the refusal: "a b" leaves it empty, the
        // other three names stay as typed. That is why the field is emptied by hand before each
        // try.
        foreach (var (strName, strLeft) in new[] { ("M", "M"), ("a b", ""), ("ひかり", "ひかり"), ("xShitx", "xShitx") })
        {
            vInput.Value = "";
            Type(strName);
            Touch(Text("nickname_confirm"));
            See(Text("undefined_parameter_exception"));
            Assert.Equal(strLeft, vInput.Value);
            Touch(Text("ok"));
        }
        vInput.Value = "";
        // Hangul passes in the same English game that has just refused Hiragana.
        Type("힘찬");
        Touch(Text("nickname_confirm"));
        See("\"힘찬\"");
    }

    [Fact]
    public void A_name_whose_answer_was_lost_is_still_the_players_own()
    {
        Open();
        Touch("Global");
        Touch(Text("sign_in_guest"));
        Touch(Text("confirm"));
        Touch(Text("terms_agree"));
        Type("Moth");
        int iLost = 1;
        // The counter is touched only when the address matches, so just the first such request is
        // hit: 1 > 0 holds, then 0 > 0 fails. The second touch sends the same name again and must
        // not find it taken.
        HeldLine.Insert().Lost = v => v.Address.EndsWith("/update-one") && iLost-- > 0;
        Touch(Text("nickname_confirm"));
        Host.Run(1);
        Touch(Text("nickname_confirm"));
        See("\"Moth\"");
    }

    [Fact]
    public void A_closed_server_is_told_and_the_title_stays()
    {
        var vDevice = new Store();
        // With a region stored, the title connects by itself and no server has to be touched.
        vDevice.Set("GameServerIndex", 0);
        Open(vStore: vDevice, vSettings: new ServerSettings { Status = 2 });
        See(Text("loading_failed_connecting_server"));
    }

    [Fact]
    public void A_game_that_is_too_old_is_sent_to_the_store_and_ends()
    {
        var vDevice = new Store();
        vDevice.Set("GameServerIndex", 0);
        // Open otherwise takes both versions from the device, so that no update is asked for.
        Open(vStore: vDevice, vSettings: new ServerSettings { LatestVersion = "9.0.0", NecessaryVersion = "9.0.0" });
        See(Text("update_available"));
        Touch(Text("ok"));
        Assert.True(Host.Quitting);
    }

    [Fact]
    public void The_region_is_changed_with_a_backup_and_a_name_of_its_own()
    {
        Open("ko-KR");
        Touch("한국");
        SignUp("Moth");
        Touch(Text("select_server"));
        Touch("Global");
        // The question names the region that is being left, not the one that was touched.
        See(string.Format(Text("server_change_backup_data"), "KR"));
        Touch(Text("confirm"));
        // The terms are settled already.
        See(Text("nickname_title"));
        // SignUp does not fit here, as neither sign-in nor terms come again; the window still
        // needs its time to open before the keys are typed.
        Host.Run(0.4);
        Type("Ember");
        Touch(Text("nickname_confirm"));
        See("\"Ember\"");
        // The store must hold the new region too, or the next start would go back to the old one.
        Assert.Equal((0, GT_ServerIndex.Global), (Host.Store.GetNumber("GameServerIndex", -1), Player.a_eServerIndex));
    }

    /// <summary>
    /// The game ends at the name window, at once or after 70 seconds, or at the error that follows
    /// an unanswered sign-in. The default "?" is there to match no address, so nothing is held back
    /// in the first two cases.
    /// </summary>
    [Theory]
    [InlineData("nickname_title", 0)]
    [InlineData("nickname_title", 70)]
    [InlineData("server_error_title", 0, "/users/signin")]
    public void Whose_game_ends_on_the_way_to_another_region_finds_his_own_again(string strEnd, double dSeconds, string strUnanswered = "?")
    {
        var vDevice = new Store();
        Open("ko-KR", vDevice);
        Touch("한국");
        SignUp("Moth");
        HeldLine.Insert().Instead = vRequest => vRequest.Address.EndsWith(strUnanswered) ? new ServerAnswer(0, "") : null;
        Touch(Text("select_server"));
        Touch("Global");
        Touch(Text("confirm"));
        See(Text(strEnd));
        Host.Run(dSeconds);
        // This Open cuts the change of region short. No server is touched afterwards: the device
        // must lead back to KR by itself.
        Open("ko-KR", vDevice);
        See("\"Moth\"");
        Assert.Equal(GT_ServerIndex.KR, Player.a_eServerIndex);
        Assert.NotEmpty(Player.a_vUserEquipmentData.m_dicMounts);
    }

    [Theory]
    [InlineData(true)]
    // The second upload of a document waits for the answer to the first.
    [InlineData(false)]
    public void What_is_under_way_does_not_reach_the_account_of_another_region(bool bSave)
    {
        Open("ko-KR");
        Touch("한국");
        SignUp("Moth");
        // Both regions get an account first, so that the last change finds Ember without asking
        // for a name.
        Change("Global", "confirm");
        See(Text("nickname_title"));
        Host.Run(0.4);
        Type("Ember");
        Touch(Text("nickname_confirm"));
        See("\"Ember\"");
        Change("한국", "confirm");
        See("\"Moth\"");
        // Then it is the turn of the gear, and nobody is signed in.
        HeldLine.Insert().Delay = vRequest => vRequest.Address.Contains("user-contents-stage") ? 1.7 : 0;
        if (bSave)
            G_DuvoBackendMGR.a_instance.SaveEverything();
        else
            for (int i = 0; i < 2; i++)
                G_DuvoBackendMGR.a_instance.UpdateUserContentsStageData();
        Change("Global", "server_change_no_backup");
        See("\"Ember\"");
        // Had the late upload of a cleared player reached Ember's account, her gear would be
        // empty.
        Assert.NotEmpty(Player.a_vUserEquipmentData.m_dicMounts);

        void Change(string strRegion, string strBackup)
        {
            Touch(Text("select_server"));
            Touch(strRegion);
            Touch(Text(strBackup));
        }
    }

    [Fact]
    public void A_region_whose_server_does_not_take_everything_is_not_left()
    {
        Open("ko-KR");
        Touch("한국");
        SignUp("Moth");
        // One refused document is enough to call off the whole change, and the player must then
        // still have his name, region and gear.
        HeldLine.Insert().Instead = vRequest => vRequest.Address.Contains("user-shop") ? new ServerAnswer(400, "{}") : null;
        Touch(Text("select_server"));
        Touch("Global");
        Touch(Text("confirm"));
        See(Text("loading_failed_connecting_server"));
        Assert.Equal(("Moth", GT_ServerIndex.KR, true), (Player.a_vUserBaseData.m_strNickname, Player.a_eServerIndex, Player.a_vUserEquipmentData.m_dicMounts.Count > 0));
    }

    [Fact]
    public void The_title_speaks_the_language_that_is_chosen_there()
    {
        Open();
        Touch("Global");
        SignUp("Moth");
        Touch(Text("select_language"));
        Touch("日本語");
        Assert.Equal(SystemLanguage.Japanese, Player.a_eSystemLanguage);
        // Written out instead of fetched with Text, which would draw on the same texts as the
        // labels and could not show a wrong language.
        See("タッチしてスタート");
        See("言語");
    }

    [Theory]
    [InlineData("Google", "gpgs_login_fail")]
    [InlineData("Apple", "apple_login_error")]
    public void A_sign_in_that_this_machine_has_not_leaves_the_others(string strButton, string strMessage)
    {
        Open();
        Touch("Global");
        Touch(strButton);
        See(Text(strMessage));
        Touch(Text("ok"));
        // The full sign-up only works if the refused button has left the sign-in window usable.
        SignUp("Moth");
    }

    [Fact]
    public void The_list_of_servers_closes_by_the_back_key_only_for_those_who_have_one()
    {
        Open();
        See("Global");
        Back();
        // This touch finds the entry only if the list has stayed open, as no region was chosen
        // yet.
        Touch("Global");
        SignUp("Moth");
        Touch(Text("select_server"));
        See(Text("server_list_title"));
        Back();
        Assert.DoesNotContain(Labels, v => v.Text == Text("server_list_title"));

        // The key is down for one frame, and the second frame lets the window go before labels are
        // read.
        void Back()
        {
            Host.Input.BackNow = true;
            Host.Frame();
            Host.Frame();
        }
    }
}
