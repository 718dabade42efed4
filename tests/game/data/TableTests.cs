/*
 * Checks how tables get into G_GlobalDataMGR and how they are read back. Rows puts a single table
 * in directly, while WriteRegion writes a set of files that LoadClientData then reads over several
 * frames of Host. Such a load ends either with a_bLoadComplete or with a text in a_strLoadFailure,
 * so the tests run frames until one of them is set. The region, the language and the tables are
 * shared state, which each test sets for itself before it loads or asks.
 */
using Xunit;

namespace Lanternfall.Tests.Game;

public class TableTests : GameTest
{
    static G_GlobalDataMGR Tables => G_GlobalDataMGR.a_instance;

    /// <summary>
    /// Writes one region's files, with strPrefix in front of each name. strRewards is pasted in as
    /// a JSON array. An empty object counts as a file without sheets and loads without a fault;
    /// null for strMissionFile leaves that file out.
    /// </summary>
    void WriteRegion(string strPrefix, string strRewards, string? strMissionFile = "{}")
    {
        foreach (var strFile in new[] { "Skill", "Unit", "Field", "Exp", "Attendance", "Value", "Character", "Shop", "GlobalVariable" })
            Write($"TableDatas/{strPrefix}{strFile}.json", "{}");
        // With the byte order mark that some editors put in front.
        Write($"TableDatas/{strPrefix}Reward.json", "\uFEFF" + $$"""{"Reward":{{strRewards}}}""");
        if (strMissionFile is not null)
            Write($"TableDatas/{strPrefix}Mission.json", strMissionFile);
    }

    [Fact]
    public void A_repeated_id_keeps_the_place_of_the_first_row_and_the_values_of_the_last()
    {
        // Mission 3 comes first and last: it stays at index 0 but takes ORDER 3 from its second
        // row.
        Rows(GT_DataTable.Mission, """[{"ID":3,"ORDER":1},{"ID":1,"ORDER":2},{"ID":3,"ORDER":3}]""");
        Assert.Equal(2, Tables.GetTableDataCount(GT_DataTable.Mission));
        Assert.Equal(3, Tables.GetDataByIndex<G_MissionData>(GT_DataTable.Mission, 0)!.a_iOrder);
        Assert.Equal(1, Tables.GetDataByIndex<G_MissionData>(GT_DataTable.Mission, 1)!.a_iID);
        Assert.Null(Tables.GetDataByIndex<G_MissionData>(GT_DataTable.Mission, 2));
        // Row 3 exists but is no costume, so asking for the wrong class gives null.
        Assert.Null(Tables.GetData<G_CostumeData>(GT_DataTable.Mission, 3));
    }

    [Fact]
    public void Each_region_has_its_rules_and_a_reload_doubles_nothing()
    {
        WriteRegion("", """[{"ID":1,"REWARD_ID":7},{"ID":2,"REWARD_ID":7}]""");
        WriteRegion("GB_", """[{"ID":9,"REWARD_ID":7}]""");
        // Global reads the files with GB_, KR and US those without. US comes after Global so that
        // the single reward of Global must give way to two again.
        foreach (var (eRegion, iRewards) in new[] { (GT_ServerIndex.KR, 2), (GT_ServerIndex.Global, 1), (GT_ServerIndex.US, 2) })
        {
            G_UserDataMGR.a_instance.a_eServerIndex = eRegion;
            Tables.LoadClientData();
            // The flag is still set from the region before and has to drop at once, or the wait
            // below would end on the old tables.
            Assert.False(Tables.a_bLoadComplete);
            // A title that starts its sequence again must not fill the indexes twice.
            Host.Frame();
            Tables.LoadClientData();
            Assert.True(Host.RunUntil(() => Tables.a_bLoadComplete, 10));
            List<G_RewardData>? vBundle = null;
            G_RewardData.GetRewardListByRewardID(7, ref vBundle);
            // The index by REWARD_ID and the table itself are filled separately, so both are
            // counted.
            Assert.Equal(iRewards, vBundle!.Count);
            Assert.Equal(iRewards, Tables.GetTableDataCount(GT_DataTable.Reward));
        }
    }

    [Fact]
    public void A_title_that_begins_anew_never_reports_half_the_rules_as_loaded()
    {
        WriteRegion("", "[]");
        G_UserDataMGR.a_instance.a_eServerIndex = GT_ServerIndex.KR;
        Tables.LoadClientData();
        // One frame gets the load under way but not to its end; Init then has to stop it. The
        // frames that follow give a leftover load time to set the flag wrongly.
        Host.Frame();
        Tables.Init();
        Host.Run(5);
        Assert.False(Tables.a_bLoadComplete);
    }

    /// <summary>
    /// The four cases are no file, JSON that breaks off, a sheet that is a number and a root that
    /// is a list.
    /// </summary>
    [Theory]
    [InlineData(null, "Mission: missing or damaged")]
    [InlineData("""{"Mission": [""", "Mission: missing or damaged")]
    [InlineData("""{"Mission": 5}""", "Mission: the sheet Mission holds no rows")]
    [InlineData("[]", "Mission: the sheet Mission holds no rows")]
    public void A_missing_or_damaged_file_ends_the_load_with_its_name(string? strMissionFile, string strFailure)
    {
        WriteRegion("", "[]", strMissionFile);
        G_UserDataMGR.a_instance.a_eServerIndex = GT_ServerIndex.KR;
        Tables.LoadClientData();
        Assert.True(Host.RunUntil(() => Tables.a_strLoadFailure is not null, 10));
        // Runs on after the failure, because the load must not go on with other files and report
        // itself complete.
        Host.Run(1);
        Assert.False(Tables.a_bLoadComplete);
        Assert.StartsWith(strFailure, Tables.a_strLoadFailure);
    }

    [Fact]
    public void A_text_shows_in_the_chosen_language_and_an_unknown_key_as_itself()
    {
        Rows(GT_DataTable.Text, """[{"ID":1,"TEXT":"text_key_exit_game","KR":"끝","EN":"Quit"},{"ID":0,"TEXT":"text_key_no_id","EN":"-"}]""");
        // The same text is loaded again with other words, and the later ones must show.
        Rows(GT_DataTable.Text, """[{"ID":1,"TEXT":"text_key_exit_game","KR":"나가기","EN":"Leave","TW":"離開"}]""");
        Host.Device.Language = "ko-KR";
        // Unknown follows the device, Korean at this point. Japanese is missing from the row and
        // gives an empty text, not the key.
        foreach (var (eLanguage, strText) in new[]
        {
            (SystemLanguage.ChineseTraditional, "離開"), (SystemLanguage.Unknown, "나가기"), (SystemLanguage.Japanese, ""), (SystemLanguage.English, "Leave"),
        })
        {
            G_UserDataMGR.a_instance.a_eSystemLanguage = eLanguage;
            Assert.Equal(strText, G_Text.Get("text_key_exit_game"));
        }
        // A device language that the game lacks falls back to English.
        Host.Device.Language = "de-DE";
        G_UserDataMGR.a_instance.a_eSystemLanguage = SystemLanguage.Unknown;
        Assert.Equal("Leave", G_Text.Get("text_key_exit_game"));
        // The row with ID 0 was not taken in, so its key comes back as itself.
        Assert.Equal("text_key_no_id", G_Text.Get("text_key_no_id"));
        Assert.Equal("", G_Text.Get(null));
    }
}
