/*
 * Checks how player records survive on the device: damaged copies, copies in older shapes, a
 * missing record, clearing, and saves that are still waiting. Tests put text into the host's store
 * or change records, restart the player, and then look at the records, the server flags and the
 * store. A readable copy is JSON in Base64, which the helper Copy makes. Store contents are
 * checked after a flush where a save has just been asked for.
 */
using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class DeviceCopyTests : PlayerTest
{
    [Fact]
    public void A_copy_that_cannot_be_read_is_kept_aside_and_the_server_asked()
    {
        Host.Store.Set("UserCurrencyData", "no record at all");
        Restart();
        // Gold is changed after the failed read, so the second start finds new play. The kept text
        // and the request to load must outlast it.
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Gold, 5, GT_UIContentsType.None, null, true);
        Restart();
        Assert.Equal(("no record at all", "load"), (Host.Store.GetText("UserCurrencyData.unreadable"), Host.Store.GetText(G_UserDataMGR.m_strSignInUnfinished)));
        // The complaint names the record but must not spill its content.
        Assert.Contains(Said, strLine => strLine.Contains("UserCurrencyData") && !strLine.Contains("no record at all"));
        Host.Store.Set("UserCurrencyData", "another");
        Restart();
        // A second damaged copy gets a numbered key, so it doesn't overwrite the first one kept.
        Assert.Equal(("no record at all", "another"), (Host.Store.GetText("UserCurrencyData.unreadable"), Host.Store.GetText("UserCurrencyData.unreadable2")));
    }

    [Fact]
    public void After_damaged_flags_everything_is_sent_again()
    {
        Host.Store.Set("UserBackendFlagData", "no record at all");
        Restart();
        // Lost flags can't tell what was still unsent, so they come back raised. The second
        // restart shows through another flag that the raised state was itself stored.
        Assert.True(Server.FLAG_UPDATE_USER_SHOP_DATA_DB);
        Restart();
        Assert.True(Server.FLAG_UPDATE_USER_STAT_DATA_DB);
    }

    static string Copy(string strJson) => Convert.ToBase64String(System.Text.Encoding.UTF8.GetBytes(strJson));

    /// <summary>
    /// Both copies are valid JSON with a value of the wrong kind, and both are kept aside. The ad
    /// record leads to a request to the server, the options don't.
    /// </summary>
    [Theory]
    [InlineData("UserAD", """{"m_dicAdBuffs":{"1":{"m_iCurrentExp":null}}}""", true)]
    [InlineData("UserOptionData", """{"m_iDamageType":"big"}""", false)]
    public void The_server_is_asked_only_for_what_it_has(string strKey, string strJson, bool bAsked)
    {
        Host.Store.Set(strKey, Copy(strJson));
        Restart();
        Assert.Equal((Copy(strJson), bAsked), (Host.Store.GetText($"{strKey}.unreadable"), Host.Store.Has(G_UserDataMGR.m_strSignInUnfinished)));
    }

    /// <summary>Who renames a field, or a member of an enumeration that maps go by, takes from players what it held.</summary>
    [Fact]
    public void A_save_of_a_released_version_loses_nothing()
    {
        var vSave = JsonNode.Parse(File.ReadAllText(Path.Combine(TestFolders.Root, "tests", "game", "player", "released-save.json")))!.AsObject();
        Host.Store.Flush();
        foreach (var (strKey, vCopy) in vSave)
            Host.Store.Set(strKey, Copy(vCopy!.ToJsonString()));
        Player.Init();
        // Zip pairs these with the keys of the saved file by position, so the order here must
        // follow the file. A record added past the file's last key would go unchecked, while a
        // filled key without a record is reported as lost.
        object[] arrayRecords =
        [
            Player.a_vUserBaseData, Player.a_vUserStatData, Player.a_vUserCurrencyData, Player.a_vUserEquipmentData, Player.a_vUserGrowthData, Player.a_vUserSkillEquippedData,
            Player.a_vUserLocalData, Player.a_vUserBackendFlagData, Player.a_vUserMissionData, Player.a_vUserShopData, Player.a_vUserOptionData, Player.a_vUserAccountData,
            Player.a_vUserRankingData, Player.a_vUserContentsStageData, Player.a_vUserSkillOwnedData, Player.a_vUserAbilityData, Player.a_vUserADData, Player.a_vUserAttendanceData,
        ];
        var vNow = new JsonObject(vSave.Zip(arrayRecords, static (vOld, vRecord) =>
            KeyValuePair.Create(vOld.Key, JsonNode.Parse(Convert.FromBase64String(G_RecordCopy.Write(vRecord))))));
        // Objects are compared member by member, so {"a":1} against {"a":1,"b":2} loses nothing.
        // Arrays of different length count as different as a whole: [1,2] against [1,2,3] gives
        // one line.
        Assert.Empty(FindLost(vSave, vNow));
        // What has come since then can be earned.
        Assert.Empty(new G_UserCurrencyData().m_dicCurrencys.Keys.Except(Player.a_vUserCurrencyData.m_dicCurrencys.Keys));
    }

    /// <summary>What the new one lacks or has otherwise; it may have more.</summary>
    static IEnumerable<string> FindLost(JsonNode? vOld, JsonNode? vNew) => (vOld, vNew) switch
    {
        (JsonObject v, JsonObject vOther) => v.SelectMany(vMember => FindLost(vMember.Value, vOther[vMember.Key])),
        (JsonArray v, JsonArray vOther) when v.Count == vOther.Count => v.Zip(vOther, FindLost).SelectMany(static vLost => vLost),
        _ => JsonNode.DeepEquals(vOld, vNew) ? [] : [$"{vOld?.GetPath()}: {vOld} is {vNew}"],
    };

    [Fact]
    public void Copies_from_before_later_fields_are_brought_up_to_date()
    {
        Rows(GT_DataTable.Artifact, """[{"ID":7,"TYPE":105}]""");
        // This copy has one currency and a member that no record knows. The unknown member must
        // not make the copy unreadable.
        Host.Store.Set("UserCurrencyData", Copy("""{"m_dicCurrencys":{"Gold":"5"},"m_strNobody":"x"}"""));
        Host.Store.Set("UserStatData", Copy("{}"));
        Host.Store.Set("UserGrowthData", Copy("{}"));
        Host.Store.Set("UserOptionData", Copy("""{"m_iStopRarityAbility":0,"m_iWeaponSkinID":3}"""));
        Restart();
        // Gold keeps its 5, and Talent, absent from the copy, is filled in with 0.
        Assert.Equal(("5", "0"), (Player.a_vUserCurrencyData.m_dicCurrencys[GT_CurrencyType.Gold], Player.a_vUserCurrencyData.m_dicCurrencys[GT_CurrencyType.Talent]));
        // The filled-in records raise their flags so that the server gets them too. A stored
        // a_iStopRarityAbility of 0 becomes 4, while the skin's 3 passes unchanged.
        Assert.Equal((true, true, true, 4, 3), (Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB, Server.FLAG_UPDATE_USER_STAT_DATA_DB, G_GameMGR.a_instance.a_bUpdateRuneInfo,
            Player.a_vUserOptionData.a_iStopRarityAbility, Player.a_vUserOptionData.a_iWeaponSkinID));
        // The empty stat copy receives an entry for the artifact that the table lists.
        Assert.Equal([7], Player.a_vUserStatData.m_dicArtifactStatData.Keys);
    }

    [Fact]
    public void Saving_without_a_record_stops_all_saving_and_keeps_what_was_saved()
    {
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, 5);
        Player.SaveUserCurrencyData();
        Host.Store.Flush();
        string strCopy = Host.Store.GetText("UserCurrencyData");
        Player.a_vUserLocalData.a_iPlayTime = 9;
        Player.SaveUserLocalData();
        // Dropping the static field simulates a record lost in memory. The save that follows must
        // notice it instead of writing nothing over the good copy.
        G_UserDataMGR.m_vUserCurrencyData = null;
        Player.SaveUserCurrencyData();
        // Reading through the property still gives the 5 gold saved before, and a time scale of 0
        // halts the game.
        Assert.Equal((true, 5, 0), (G_UserDataMGR.a_bNullReferenceExceptionOccurred, (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), Time.Scale));
        // An ordinary change after the fault must not reach the store either: the currency text
        // stays the one taken before, and the play time stays 9.
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, 0);
        Player.SaveUserCurrencyData();
        Host.Store.Flush();
        Assert.Equal((strCopy, 9), (Host.Store.GetText("UserCurrencyData"), Player.LoadUserLocalData().a_iPlayTime));
    }

    [Fact]
    public void A_rising_flag_is_saved_and_a_cleared_player_keeps_language_and_region()
    {
        // Setting the flag is enough: no save call follows before the restart.
        Server.FLAG_UPDATE_USER_SHOP_DATA_DB = true;
        Player.SaveUserLanguageData(SystemLanguage.Japanese);
        Player.SaveUserServerIndexData(GT_ServerIndex.KR);
        Restart();
        Assert.True(Server.FLAG_UPDATE_USER_SHOP_DATA_DB);
        Player.ClearAllData(true);
        Assert.Equal((false, false, true, true), (Server.FLAG_UPDATE_USER_SHOP_DATA_DB, Host.Store.Has("UserMissionData"), Host.Store.Has("GameLanguage"), Host.Store.Has("GameServerIndex")));
        // Logging out goes further than clearing: language and region go as well, and the region
        // reads as None.
        Player.ClearAllDataLogout(true);
        Assert.Equal((false, false, GT_ServerIndex.None), (Host.Store.Has("GameLanguage"), Host.Store.Has("GameServerIndex"), Player.a_eServerIndex));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_waits_for_the_deferred_save_is_written_on_pause_and_at_the_end(bool bEnd)
    {
        // Taken before the host may be disposed, so both cases read the same store afterwards.
        var vStore = Host.Store;
        // No save is asked for here. The 7 points reach the store only if pausing or ending writes
        // what is still waiting.
        Player.a_vUserAccountData.AddEXP(7);
        if (bEnd)
            Host.Dispose();
        else
            Host.Pause(true);
        vStore.Flush();
        Assert.Equal("7", G_RecordCopy.Read<G_UserAccountData>(vStore.GetText("UserAccountData")).a_strExp);
    }
}
