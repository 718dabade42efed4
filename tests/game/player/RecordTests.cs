/*
 * Tests the player's records against small tables: what a new player gets, how levels, presets,
 * currencies, passes and rankings change, and how records travel to the device and the server. The
 * constructor loads the shared rows, and a test that needs other rules calls Rows again before it
 * acts. Many checks compare the compact server texts, in which ^ or * separates entries and _ or *
 * separates an entry's fields. Fill, Documents and Text serve the round trip, which writes the
 * records, restarts, and then reads them back from both sides.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Xunit;

namespace Lanternfall.Tests.Game;

public class RecordTests : PlayerTest
{
    public RecordTests()
    {
        Rows(GT_DataTable.Stage, """
            [{"ID":1010101,"TYPE":101,"SUB_TYPE":101,"GROUP":1,"STAGE_NUMBER":1},{"ID":1010102,"TYPE":101,"SUB_TYPE":101,"GROUP":1,"STAGE_NUMBER":2},
             {"ID":2010001,"TYPE":201,"SUB_TYPE":201,"GROUP":0,"STAGE_NUMBER":1}]
            """);
        Rows(GT_DataTable.BaseStat, """[{"ID":1,"TYPE":101,"STAT_VALUE":10},{"ID":2,"TYPE":102,"STAT_VALUE":10}]""");
        Rows(GT_DataTable.Artifact, """[{"ID":7,"TYPE":105}]""");
        // 1001 and 1002 differ in rarity alone. 1003 has the highest grade and is the one with a
        // potential, which the potential tests rely on.
        Rows(GT_DataTable.Equipment, """
            [{"ID":1001,"TYPE":101,"GRADE":1,"RARITY":1},{"ID":1002,"TYPE":101,"GRADE":1,"RARITY":2},{"ID":1003,"TYPE":101,"GRADE":3,"RARITY":1,"POTENTIAL_ID":1}]
            """);
        Rows(GT_DataTable.ExtraGear, """[{"ID":2001,"EXTRA_GEAR_TYPE":2,"START_MAX_LEVEL":10}]""");
        Rows(GT_DataTable.Wing, """[{"ID":301,"GRADE":3,"ENCHANT_SLOT_COUNT":3}]""");
        Rows(GT_DataTable.SupportUnit, """[{"ID":7,"GRADE":3},{"ID":9,"GRADE":3}]""");
        Rows(GT_DataTable.Skill, """[{"ID":1001,"GRADE":7},{"ID":1002,"GRADE":6}]""");
        // Opens at level 30. A later test puts a condition on stage progress under the same ID.
        Rows(GT_DataTable.Potential, """[{"ID":1,"POTENTIAL_TYPE":105,"POTENTIAL_OPEN_CONDITION_TYPE":2,"POTENTIAL_OPEN_VALUE":30,"POTENTIAL_MAX_5":0.5}]""");
        // The inventory capacity of 3 is the limit that the rune test runs into.
        Rows(GT_DataTable.GlobalVariable, $$"""
            [{"ID":{{(int)GT_GlobalVariable.ABILITY_SLOT_COUNT}},"VARIABLE":"ABILITY_SLOT_COUNT","VAR_VALUE":4},
             {"ID":{{(int)GT_GlobalVariable.EXTRA_GEAR_INVENTORY_CAPACITY}},"VARIABLE":"EXTRA_GEAR_INVENTORY_CAPACITY","VAR_VALUE":3}]
            """);
        // These rows explain the new player's state: type 2 gives 500 of currency 101, type 1
        // gives equipment 1001 and 1002, and type 3 gives skill 1001.
        Rows(GT_DataTable.StartPossession, """
            [{"ID":1,"TYPE":2,"DETAIL_TYPE":101,"COUNT":500},{"ID":2,"TYPE":1,"DETAIL_TYPE":101,"ITEM_ID":1001,"COUNT":1},
             {"ID":3,"TYPE":1,"DETAIL_TYPE":101,"ITEM_ID":1002,"COUNT":1},{"ID":4,"TYPE":3,"ITEM_ID":1001,"COUNT":1}]
            """);
    }

    [Fact]
    public void A_new_player_owns_and_wears_what_the_tables_give()
    {
        // The one before him, in another region.
        Player.a_vUserGrowthData.m_iSUPresetID = 3;
        Player.CreateNewUserData("Ember", "Guest", "device");
        // The currency text is cut to 13 characters, exactly the first two entries. Of the two
        // weapons given, 1001 is worn. Both stats start at 1, the artifact at 0.
        Assert.Equal(
            ("101*500^102*0", "Weapon_1001^Helmet_0^Armor_0^Ring_0^Neckless_0^Wing_0^Costume_0", "1001_1_0_1_0^1002_1_0_1_0", "101*1^102*1", "7*0", "1001_1_0_1"),
            (Player.a_vUserCurrencyData.GetSendServerData()[..13], Player.a_vUserGrowthData.GetServerSendEquipmentData(), Player.a_vUserEquipmentData.GetSendServerData_Mount(),
                Player.a_vUserStatData.GetServerSendData_BaseStat(), Player.a_vUserStatData.GetServerSendData_ArtifactStat(), Player.a_vUserSkillOwnedData.GetSendServerData()));
        // Stage progress starts at the first row of its kind. The table has no wing test stage, so
        // that one stays 0.
        Assert.Equal((1010101, 2010001, 0), (Player.a_vUserContentsStageData.a_iNormalStageID, Player.a_vUserContentsStageData.m_iKingsArsenalStageID, Player.a_vUserContentsStageData.a_iWingTestStageID));
        // The preset of 3 left by the previous player is back to 0, and there is an entry for all
        // but one member of the currency enumeration.
        Assert.Equal((1, "0", 0, 0, Enum.GetValues<GT_CurrencyType>().Length - 1), (Player.a_vUserAccountData.a_iLevel, Player.a_vUserAccountData.a_strExp, Player.a_vUserGrowthData.m_iSUPresetID,
            Player.a_vUserEquipmentData.GetExtraListCount(), Player.a_vUserCurrencyData.m_dicCurrencys.Count));
    }

    [Fact]
    public void Stats_and_artifacts_that_are_newer_than_the_record_can_be_levelled()
    {
        Player.CreateNewUserData("Ember", "Guest", "device");
        // Saved before the new rows exist, so the copy on the device knows neither stat 113 nor
        // artifact 8.
        Player.a_vUserStatData.SetBaseStatValue(GT_BaseStatType.Base_Attack, 40);
        Player.SaveUserStatData();
        Rows(GT_DataTable.BaseStat, """[{"ID":3,"TYPE":113}]""");
        Rows(GT_DataTable.Artifact, """[{"ID":8,"TYPE":105}]""");
        Restart();
        var vLevels = Player.a_vUserStatData;
        vLevels.SetBaseStatValue(GT_BaseStatType.Base_CriticalRate, 2);
        vLevels.SetArtifactStatValue(8, 1);
        // Setting a level adds the missing entry, and the old ones keep theirs: 40 for attack, 1
        // for stat 102 and 0 for artifact 7.
        Assert.Equal(("101*40^102*1^113*2", "7*0^8*1"), (vLevels.GetServerSendData_BaseStat(), vLevels.GetServerSendData_ArtifactStat()));
    }

    [Fact]
    public void Boosts_take_the_experience_that_the_tables_ask_for_now()
    {
        Rows(GT_DataTable.AdBuff, """[{"ID":1,"TYPE":105,"EXP":600,"MAX_LEVEL":5}]""");
        Player.a_vUserADData.SetAdBuffData(1, 3, 7, 0);
        Player.SaveUserADData();
        Rows(GT_DataTable.AdBuff, """[{"ID":1,"TYPE":105,"EXP":250,"MAX_LEVEL":5}]""");
        Restart();
        Player.a_vUserADData.GetAdBuffData(1, out var vBuff);
        // The gathered 7 points stay as saved. The limit of 1250 is 5 * 250, so it follows the row
        // in force after the restart and not the 600 from the time of saving.
        Assert.Equal((7, 1250), ((int)vBuff.a_iCurrentExp, (int)vBuff.a_iMaxExp));
    }

    /// <summary>Something in every field that travels.</summary>
    static void Fill()
    {
        Player.CreateNewUserData("Ember", "Guest", "device");
        // Too large for any built-in integer type, and the odd 7 at the end would vanish if the
        // number passed through a double.
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, BigInteger.Pow(10, 40) + 7);
        Player.a_vUserAccountData.m_iLevel = 12;
        // Beyond the range of a signed 64-bit integer, so the text must not be squeezed through
        // one.
        Player.a_vUserAccountData.m_strExp = "12345678901234567890";
        Player.a_vUserAccountData.m_vLastAccessTime = new DateTime(2026, 3, 4, 5, 6, 7, DateTimeKind.Utc);
        var vOwned = Player.a_vUserEquipmentData;
        // Fractions here and below show whether a culture with a decimal comma changes what is
        // written or read.
        vOwned.UpdateMountData(1003, 5, 1, 4, 0.0375f);
        // The rune is created before it is locked and placed, as later calls refer to it by this
        // key. The core slot and the parts slot both use it.
        vOwned.CreateRune("k-1", 2001);
        vOwned.UpdateRuneLockState("k-1", true);
        vOwned.UpdateWingData(301, 7, 1, true, 2);
        vOwned.UpdateEnchantData_Wing(301, 0, 70001, 0.125f);
        vOwned.UpdateEnchantData_Wing(301, 1, 70005, 0.3f);
        vOwned.UpdateEnchantLockState_Wing(301, 1, true);
        vOwned.UpdateCostumeData(5001, 2, 0, 1, 0.5f);
        vOwned.UpdateSupportUnitData(7, 3, 0, 2);
        var vGrowth = Player.a_vUserGrowthData;
        vGrowth.UpdateCoreRune(0, "k-1");
        vGrowth.InsertPartsRune(2, "k-1");
        // Two pets in the first preset and one in the second, so that preset and slot can't be
        // mixed up without a difference.
        vGrowth.UpdateNEID(GT_EquipmentType.SupportUnit, 0, 0, 7);
        vGrowth.UpdateNEID(GT_EquipmentType.SupportUnit, 0, 1, 9);
        vGrowth.UpdateNEID(GT_EquipmentType.SupportUnit, 1, 0, 9);
        vGrowth.m_iSUPresetID = 1;
        Player.a_vUserStatData.SetBaseStatValue(GT_BaseStatType.Base_Attack, 12);
        Player.a_vUserSkillEquippedData.SetPreset(0, 2, 1001);
        Player.a_vUserAbilityData.UpdateAbilityData(1, 0, 301, 0.125f);
        Player.a_vUserAbilityData.UpdateAbilityData(1, 1, 305, 12);
        Player.a_vUserAbilityData.UpdateAbilityLockState(1, 0, true);
        // Slashes and colons in a date are replaced by a culture's own separators if it is
        // formatted without care; German dates use dots.
        Player.a_vUserAttendanceData.SetAttendanceData("1_7_03/14/2026 09:05:11");
        Player.a_vUserShopData.SetSpawnData("Weapon_3_120_2^Skill_1_0_1");
        Player.a_vUserShopData.SetPurchaseData("601003_1^100001_4");
        Player.a_vUserADData.SetAdBuffData(1, 2, 35, 599.5f);
        Player.a_vUserADData.SetSpawnADTime(GT_SpawnTabType.Skill, new DateTime(2026, 3, 4, 5, 6, 7, DateTimeKind.Utc));
        Player.a_vUserLocalData.m_iPlayTime = 77;
    }

    /// <summary>
    /// Builds a new array from the player's properties at each call, so a call after a restart or a
    /// clearing gives the records of that moment. The fixed order lets two calls be paired by
    /// index.
    /// </summary>
    static IServerDocument[] Documents() =>
    [
        Player.a_vUserBaseData, Player.a_vUserAccountData, Player.a_vUserCurrencyData, Player.a_vUserGrowthData, Player.a_vUserStatData, Player.a_vUserEquipmentData,
        Player.a_vUserAbilityData, Player.a_vUserContentsStageData, Player.a_vUserAttendanceData, Player.a_vUserLocalData, Player.a_vUserSkillEquippedData,
        Player.a_vUserSkillOwnedData, Player.a_vUserMissionData, Player.a_vUserADData, Player.a_vUserShopData,
    ];

    static string Text(IServerDocument vRecord)
    {
        // Sorted by ordinal key, the text doesn't depend on the order in which a record writes its
        // fields or on the culture.
        var vRow = new SortedDictionary<string, object>(StringComparer.Ordinal);
        vRecord.WriteDocument(vRow);
        return System.Text.Json.JsonSerializer.Serialize(vRow);
    }

    /// <summary>
    /// German writes decimal commas, and Turkish changes the case of the letter i in its own way,
    /// so both expose formatting or parsing that follows the culture.
    /// </summary>
    [Theory]
    [InlineData("de-DE")]
    [InlineData("ko-KR")]
    [InlineData("tr-TR")]
    public void Records_come_back_from_the_device_and_from_the_server_as_they_were(string strCulture)
    {
        In(strCulture, () =>
        {
            Fill();
            // Turned into an array at once: a lazy query would read the records after the restart
            // and compare them with themselves.
            var arrayWritten = Documents().Select(Text).ToArray();
            foreach (var vRecord in Documents())
                vRecord.Save();
            Restart();
            Assert.Equal(arrayWritten, Documents().Select(Text));
            // A time read back with another kind would shift when converted, though its digits are
            // the same.
            Assert.Equal(DateTimeKind.Utc, Player.a_vUserAccountData.m_vLastAccessTime.Kind);

            // A fresh device gets the same from the server's rows.
            Player.ClearAllData(true);
            Player.a_vUserStatData.CheckAndCreateFirstData();
            // Fetched after the clearing, so the rows go into the current records. Row i belongs
            // to record i because Documents keeps its order.
            var arrayRecords = Documents();
            for (int i = 0; i < arrayRecords.Length; i++)
                arrayRecords[i].ReadDocument(JsonNode.Parse(arrayWritten[i])!);
            Assert.Equal(arrayWritten, Documents().Select(Text));
            // The value has no meaning; the helper In takes a function that returns something.
            return 0;
        });
    }

    /// <summary>
    /// Each row mixes good entries with broken ones. A broken entry must be dropped alone, without
    /// an exception and without taking its neighbours along.
    /// </summary>
    [Fact]
    public void Server_texts_are_read_leniently()
    {
        void Read(IServerDocument vRecord, string strRow) => vRecord.ReadDocument(JsonNode.Parse(strRow)!);

        // Gold 5 and Ruby 7 are read around the piece "abc", the negative amount becomes 0, and
        // 999 is no currency.
        Read(Player.a_vUserCurrencyData, """{"currencyData":"101*5^abc^102*7^103*-4^999*1"}""");
        Assert.Equal((5, 7, 0), ((int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold), (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby),
            (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Aether)));
        // A decimal comma from a device of another country.
        Read(Player.a_vUserEquipmentData, """{"mountData":"1001_5_0_1_0,125^1002_x_0_1_0^1002_1"}""");
        // The comma in 0,125 is read as a decimal point. The entry with "x" for a level and the
        // one with too few fields are gone.
        Assert.Equal("1001_5_0_1_0.125", Player.a_vUserEquipmentData.GetSendServerData_Mount());
        // An exponent is not accepted as a number of points, so the experience falls back to 0
        // while the level is still read.
        Read(Player.a_vUserAccountData, """{"level":3,"exp":"1e9"}""");
        Assert.Equal((3, "0"), (Player.a_vUserAccountData.a_iLevel, Player.a_vUserAccountData.a_strExp));
        // Runes from before they had keys ask for their conversion.
        Read(Player.a_vUserEquipmentData, """{"extraData":"2001_4_1_3_10_1"}""");
        // The leading underscore is an empty key in front of the old fields. The fourth old field
        // comes back as 1 instead of 3, and the flag asks for the conversion.
        Assert.Equal(("_2001_4_1_1_10_1", true), (Player.a_vUserEquipmentData.GetSendServerData_Extra(), G_GameMGR.a_instance.a_bUpdateRuneInfo));
        Read(Player.a_vUserGrowthData, """{"coreExtraData":"0_k1^1_0_2001","equippedData":"Weapon_1001^Unknown_5","extraData":"0_0_2001"}""");
        // Core slot 1 still refers to a rune by its ID 2001, so it isn't sent yet. The unknown
        // equipment kind is skipped.
        Assert.Equal(("0_k1", 1001), (Player.a_vUserGrowthData.GetServerSendCoreExtraData(), Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Weapon)));
        // Needs the runes and the slots read above: it gives the rune a key and puts that key
        // where the slots held the old ID.
        G_Calculator.UpdateOldRuneDatas();
        string strKey = Player.a_vUserEquipmentData.m_vExtras[0].m_strPK;
        // 36 characters is the length of a GUID written with hyphens. The core slot and the parts
        // slot must name the same new key.
        Assert.Equal((36, $"0_k1^1_{strKey}", $"0_{strKey}"), (strKey.Length, Player.a_vUserGrowthData.GetServerSendCoreExtraData(), Player.a_vUserGrowthData.GetServerSendExtraData()));
        // No value is checked for this row; it is enough that the unknown stat and the malformed
        // piece raise no exception.
        Read(Player.a_vUserStatData, """{"baseStatData":"101*12^999*4^bad"}""");
        Read(Player.a_vUserADData, """{"baseAdInfo":"1_5^2_5","adBuffInfo":"1_3_100_60^1_3"}""");
        // The second buff entry has two fields instead of four and is dropped.
        Assert.Equal("1_3_100_60", Player.a_vUserADData.GetSendServerData_AdBuffInfo());
        Read(Player.a_vUserSkillEquippedData, """{"presetInfo":"0_1_2_3_4_5_6^1_7"}""");
        // A preset is its index and six slots, so the short second entry doesn't count.
        Assert.Equal("0_1_2_3_4_5_6", Player.a_vUserSkillEquippedData.GetSendServerData());
    }

    /// <summary>
    /// Mount entries read ID_level_overlevel_count_value, in the order of the arguments of
    /// UpdateMountData.
    /// </summary>
    [Fact]
    public void Levels_only_rise_through_merges_and_counts_are_replaced()
    {
        var vOwned = Player.a_vUserEquipmentData;
        vOwned.UpdateMountData(1001, 5, 0, 4, 0.3f);
        vOwned.UpdateMountData(1001, 3, 1, 2, 0.2f);
        vOwned.UpdateMountData(99, 1, 0, 1, 0);
        // The second update has the lower level and value, so 5 and 0.3 stay. The overlevel rises
        // to 1, and the count becomes 2, neither the sum nor the larger one. ID 99 has no row and
        // leaves no entry.
        Assert.Equal("1001_5_1_2_0.3", vOwned.GetSendServerData_Mount());
        // The first question creates the missing entry and answers true; the second finds it and
        // answers false. A caller that merely looks therefore changes the record.
        Assert.True(vOwned.GetMountData(1002, out _));
        Assert.False(vOwned.GetMountData(1002, out _));
        // 1003 has a higher grade in the table, but the player has no entry for it.
        Assert.Equal(1001, vOwned.GetBestGradeMountID(GT_EquipmentType.Weapon));
        vOwned.AddMountCount(1001, int.MaxValue);
        // 2 + int.MaxValue would wrap to a negative count, so the sum is held at the maximum.
        Assert.Equal(int.MaxValue, vOwned.m_dicMounts[1001].m_iCount);
        for (int i = 0; i < 5; i++)
            vOwned.CreateRune($"r{i}", 2001);
        // Five runes are asked for, and the capacity of 3 from the table stops the last two.
        Assert.Equal(3, vOwned.GetExtraListCount());
    }

    [Fact]
    public void Overlevels_add_up_by_kind_as_far_as_numbers_go_and_looking_adds_no_pet()
    {
        var (vOwned, vTotals) = (Player.a_vUserEquipmentData, new G_OverlevelEffectData());
        vOwned.UpdateMountData(1001, 1, 3, 1, 0);
        vOwned.UpdateMountData(1002, 1, 4, 1, 0);
        vTotals.UpdateWeaponInfo();
        vTotals.UpdateHelmetInfo();
        vTotals.UpdatePetInfo();
        // 3 + 4 = 7 for the two weapons. Pets are counted without making entries, so their server
        // text stays empty.
        Assert.Equal((7, 0, 0, ""), (vTotals.m_iOverlevelWeapon, vTotals.m_iOverlevelHelmet, vTotals.m_iOverlevelPet, vOwned.GetSendServerData_SupportUnit()));
        vOwned.UpdateMountOverlevel(1002, int.MaxValue);
        vTotals.UpdateWeaponInfo();
        // With the 3 of weapon 1001 the sum would overflow, so the total stops at the maximum too.
        Assert.Equal(int.MaxValue, vTotals.m_iOverlevelWeapon);
    }

    [Fact]
    public void Asking_again_with_the_last_answer_takes_nothing_from_the_player()
    {
        var (vGrowth, vAbilities) = (Player.a_vUserGrowthData, Player.a_vUserAbilityData);
        vGrowth.AddNEID(GT_EquipmentType.SupportUnit, 0, 0, 7);
        vAbilities.UpdateAbilityData(1, 0, 301, 0.125f);
        List<G_NEData>? vPets = null;
        List<G_ConfirmedAbilityData>? vLines = null;
        // The second round hands back the lists from the first. If a record gave out its own list,
        // emptying that list to fill it anew would delete the player's pets or abilities.
        for (int i = 0; i < 2; i++)
        {
            vGrowth.GetNEList(GT_EquipmentType.SupportUnit, 0, ref vPets);
            vAbilities.GetCurrentPresetAbilityDataList(ref vLines);
        }
        // A preset without anything then answers with an empty list.
        vAbilities.a_iSelectedPreset = 2;
        vGrowth.GetNEList(GT_EquipmentType.SupportUnit, 1, ref vPets);
        vAbilities.GetCurrentPresetAbilityDataList(ref vLines);
        Assert.Equal((0, 0), (vPets?.Count, vLines?.Count));
        // Both records still hold their entries after the empty answers, so clearing the caller's
        // lists didn't reach them.
        Assert.Equal(("0_0_7", "1_301_0.125_0"), (vGrowth.GetServerSendSupportUnitData(), vAbilities.GetServerSendData()));
    }

    /// <summary>
    /// The row asks for level 30. At 29 the potential is locked unless a value has already been
    /// rolled, as with 0.01.
    /// </summary>
    [Theory]
    [InlineData(29, 0, true)]
    [InlineData(30, 0, false)]
    [InlineData(29, 0.01f, false)]
    public void A_potential_opens_with_the_level_and_stays_open_once_rolled(int iLevel, float fValue, bool bLocked)
    {
        Player.a_vUserEquipmentData.UpdateMountData(1003, iLevel, 0, 1, fValue);
        var vPotential = new G_ConfirmedPotentialData();
        Player.a_vUserEquipmentData.GetMountPotentialData(1003, ref vPotential!);
        Assert.Equal(bLocked, vPotential.a_bIsLocked);
    }

    /// <summary>
    /// Progress names the stage still to be beaten, so standing at 2010001 doesn't open a condition
    /// on 2010001. That is the last stage in the table, so beating it shows as a higher mark that
    /// depends on the region: 2010041 opens it for KR but not for Global, where 2010100 does.
    /// </summary>
    [Theory]
    [InlineData(GT_ServerIndex.KR, 2010001, true)]
    [InlineData(GT_ServerIndex.KR, 2010041, false)]
    [InlineData(GT_ServerIndex.Global, 2010041, true)]
    [InlineData(GT_ServerIndex.Global, 2010100, false)]
    public void Behind_the_last_stage_progress_has_a_mark_of_its_own(GT_ServerIndex eRegion, int iProgress, bool bLocked)
    {
        Rows(GT_DataTable.Potential, """[{"ID":1,"POTENTIAL_OPEN_CONDITION_TYPE":1,"POTENTIAL_OPEN_VALUE":2010001}]""");
        Player.a_eServerIndex = eRegion;
        Player.a_vUserContentsStageData.m_iKingsArsenalStageID = iProgress;
        Player.a_vUserEquipmentData.UpdateMountData(1003, 1, 0, 1, 0);
        var vPotential = new G_ConfirmedPotentialData();
        Player.a_vUserEquipmentData.GetMountPotentialData(1003, ref vPotential!);
        Assert.Equal(bLocked, vPotential.a_bIsLocked);
    }

    [Fact]
    public void Spending_too_much_leaves_nothing_and_rubies_are_counted_up_to_a_mark()
    {
        var (vCurrency, vLocal) = (Player.a_vUserCurrencyData, Player.a_vUserLocalData);
        vCurrency.SetCurrency(GT_CurrencyType.Ruby, 50);
        vLocal.m_iUsedRuby = 1_999_999_999;
        vCurrency.UpdateCurrency(GT_CurrencyType.Ruby, -300, GT_UIContentsType.None, null, false);
        vCurrency.UpdateCurrency(GT_CurrencyType.Ruby, -300, GT_UIContentsType.None, null, false);
        vCurrency.UpdateCurrency(GT_CurrencyType.Ruby, 7, GT_UIContentsType.None, null, false);
        // 50 - 300 leaves 0 instead of a debt, so adding 7 gives 7. The first spending counts in
        // full, 1,999,999,999 + 300, and the second adds nothing because the counter has passed
        // 2,000,000,000. With false as last argument the currency flag stays down, yet the counter
        // raises its own.
        Assert.Equal((7, 2_000_000_299, true, false), ((int)vCurrency.GetCurrency(GT_CurrencyType.Ruby), vLocal.m_iUsedRuby, Server.FLAG_UPDATE_USER_INSTANCE_DATA_DB, Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB));
    }

    // Levels 1 and 2 at 10 and 20 points; the free reward of level 1 is taken.
    [Theory]
    [InlineData(GT_PassType.Growth, 15, 0, false)]
    [InlineData(GT_PassType.Growth, 15, 1, true)]
    [InlineData(GT_PassType.Growth, 20, 0, true)]
    [InlineData(GT_PassType.Stage, 20, 0, false)]
    [InlineData(GT_PassType.Stage, 21, 0, true)]
    public void A_pass_calls_when_a_reward_waits(GT_PassType eType, int iProgress, int iBought, bool bExpected)
    {
        Rows(GT_DataTable.Pass, $$"""[{"ID":1,"TYPE":{{(int)eType}},"PRODUCT_ID":5,"PRODUCT_GROUP_ID":1,"MISSION_ID":1,"START_TIME":"0","END_TIME":"0"}]""");
        Rows(GT_DataTable.PassProduct, """[{"ID":1,"GROUP_ID":1,"LEVEL":1,"TARGET_VALUE":10},{"ID":2,"GROUP_ID":1,"LEVEL":2,"TARGET_VALUE":20}]""");
        Rows(GT_DataTable.Mission, """[{"ID":1,"CATEGORY":5,"TARGET_VALUE":99}]""");
        // The same number serves as mission count for the growth pass and as stage for the stage
        // pass; the pass type decides which one matters.
        Player.a_vUserMissionData.SetMissionData($"1_0_{iProgress}");
        Player.a_vUserContentsStageData.m_iNormalStageID = iProgress;
        // Without pass data there is no notice, whatever the progress.
        Assert.False(Player.a_vUserShopData.GetPassNoticeState());
        Player.a_vUserShopData.SetPassData("1_1_0");
        Player.a_vUserShopData.SetPurchaseData($"5_{iBought}");
        // At 15 points level 1 is reached and its free reward taken, so a notice needs the
        // purchase. At 20 the free reward of level 2 waits. The stage pass needs 21, because being
        // at stage 20 doesn't mean it is beaten.
        Assert.Equal((bExpected, bExpected), (Player.a_vUserShopData.GetPassNoticeState(), Player.a_vUserShopData.GetPassNoticeState(1)));
    }

    [Fact]
    public void Ranking_rows_tell_how_the_player_looks_and_take_back_what_the_server_has()
    {
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Weapon, 1001);
        // Worn but not owned.
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, 301);
        void Set(string strRow)
        {
            var vRow = JsonNode.Parse(strRow);
            Player.a_vUserRankingData.SetRankingData(GT_RankingType.ZorevuRaveWeekly, ref vRow);
        }
        Set("""{"_id":"r1","score":12345,"bestDamage":"0^0^0^0^0^12.34A"}""");
        // This row lacks the ID, and its score comes under another name and as text. The ID from
        // the first row must stay.
        Set("""{"ranking":9,"target":"12346","note":"0^0^0^0^0"}""");
        var vSent = new SortedDictionary<string, object>();
        Player.a_vUserRankingData.GetSendServerData_Update(GT_RankingType.ZorevuRaveWeekly, ref vSent);
        // The weapon 1001 is written into the second field, the wing is left at 0, and the damage
        // at the end survives. The score is the 12346 from the later row.
        Assert.Equal("[_id, r1] [bestDamage, 0^1001^0^0^0^12.34A] [score, 12346]", string.Join(' ', vSent));
        // The score is the base-10 logarithm times 1000, cut to a whole number: log10(12345) is
        // about 4.0915, which gives 4091. Zero has no logarithm and gives 0, and huge powers still
        // fit an int.
        Assert.Equal([0, 0, 2999, 4091, 400_301], new[] { 0, 1, 999, 12345, BigInteger.Pow(10, 400) * 2 }.Select(G_UserRanking_BattlePower.GetScore));
    }

    [Fact]
    public void Presets_refuse_what_does_not_fit()
    {
        var vGrowth = Player.a_vUserGrowthData;
        foreach (var (iSlot, iPet) in new[] { (0, 7), (1, 9), (2, 9), (2, 11), (1, 13) })
            vGrowth.AddNEID(GT_EquipmentType.SupportUnit, 0, iSlot, iPet);
        // Pet 9 is refused in slot 2 because it already sits in slot 1, and pet 13 because slot 1
        // is taken.
        Assert.Equal("0_0_7*0_1_9*0_2_11", vGrowth.GetServerSendSupportUnitData());
        Player.a_vUserSkillOwnedData.UpdateSkillData(1001, 1, 0, 1);
        var vSkills = Player.a_vUserSkillEquippedData;
        // In turn: accepted, already there, slot 6 past the last index of 5, skill 1002 not owned,
        // and no preset 9.
        Assert.Equal([true, false, false, false, false],
            new[] { vSkills.SetPreset(0, 2, 1001), vSkills.SetPreset(0, 2, 1001), vSkills.SetPreset(0, 6, 1001), vSkills.SetPreset(0, 1, 1002), vSkills.SetPreset(9, 1, 1001) });
        Assert.Equal("1001_1_0_1", Player.a_vUserSkillOwnedData.GetSummonLog());
        vSkills.m_dicPresetList[1][0] = 77; // no longer in the game
        // A slot holding an ID without a row counts as free, or the player could not fill it
        // again. The skill's place in preset 0 doesn't stand in the way.
        Assert.True(vSkills.SetPreset(1, 0, 1001));
    }
}
