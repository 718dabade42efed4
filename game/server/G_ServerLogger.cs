/*
 * Reports events of the game to the server as a log type and a flat array in which names and
 * values alternate. The public methods reach Server.InsertLog only through Insert, to which they
 * pass a function that gathers the pairs, not the finished array. Insert runs that function inside
 * its own try, so a failure while reading Player's data costs the log and not the caller's work.
 * Where one value has to hold several entries, they are joined with '^'. The class keeps no
 * changing state; what is sent is Player's data at the moment of the call.
 */
namespace Lanternfall;

/// <summary>Event logs for the game server.</summary>
public static class G_ServerLogger
{
    /// <summary>
    /// Has to stay a constant, because it is the default of an optional parameter. Another name
    /// changes only the label: the amount beside it is that of EventShopTicket1 either way.
    /// </summary>
    internal const string m_strEventTicket = "Event_Ticket_01";

    // The server's reports know them by the names that they have here.
    static readonly GT_CurrencyType[] arrayBalances =
    [
        GT_CurrencyType.Gold, GT_CurrencyType.Ruby, GT_CurrencyType.Aether, GT_CurrencyType.Circuit_Equipment, GT_CurrencyType.Circuit_Skill,
        GT_CurrencyType.Circuit_Ability, GT_CurrencyType.Circuit_OverLevel, GT_CurrencyType.Feather, GT_CurrencyType.Kit_Extra,
        GT_CurrencyType.Kit_Potential, GT_CurrencyType.Mileage, GT_CurrencyType.Circuit_Enchant, GT_CurrencyType.Ticket_Arsenal,
        GT_CurrencyType.Ticket_Sages, GT_CurrencyType.Ticket_FallenAngel, GT_CurrencyType.Ticket_TreasureHouse, GT_CurrencyType.Ticket_Destiny,
    ];

    /// <summary>Sends what the player holds after a larger change, with what the change was.</summary>
    /// <param name="strTicketName">The event's ticket has names of its own in the reports.</param>
    public static void InsertBalances(string strKey, string strValue, string strTicketName = m_strEventTicket) => Insert("Mirt-last-user-currency", () =>
    [
        .. arrayBalances.SelectMany(e => new[] { $"{e}", $"{Player.a_vUserCurrencyData.GetCurrency(e)}" }),
        strTicketName, $"{Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.EventShopTicket1)}",
        strKey, strValue, "STORE", "GOOGLE",
    ]);

    /// <summary>A log must never disturb the game.</summary>
    internal static void Insert(string strType, Func<string[]> vGetPairs)
    {
        try
        {
            // The pairs are gathered here, before the method returns, so later changes to the
            // player's data don't reach them. An array built by the caller would be evaluated
            // outside the try.
            Server.InsertLog(strType, vGetPairs());
        }
        catch (Exception vFault)
        {
            // The exception ends here and the caller isn't told that the log was lost.
            G_Object.EditorLog($"Log Exception : {strType} : {vFault.Message}", 2);
        }
    }

    /// <summary>A stage and the build of who has beaten it.</summary>
    public static void Insert_Mirt_StageClear(G_StageData? vStage)
    {
        // Without this the function below would fail on the stage's ID, and a missing stage would
        // show up as a log exception.
        if (vStage is null)
            return;
        Insert("Mirt-stage-clear", () =>
        {
            // The getters fill these lists by reference. One that is still null passes through the
            // null checks and ends as an empty value, so the other pairs are still sent.
            List<GT_BaseStatType>? vShown = null;
            G_BaseStatData.GetStatviewList(ref vShown);
            List<G_StatData>? vBase = null, vProperty = null, vWing = null;
            G_BaseStatData.GetStatList(ref vBase);
            G_PropertyStatData.GetStatList(ref vProperty);
            G_WingStatData.GetStatList(ref vWing);
            var vStats = Player.a_vUserStatData;
            // STATUS gives each stat type as its number and leaves out type 0, while the three
            // level lists give the type's name.
            return
            [
                "STAGE ID", $"{vStage.a_iID}", "PLAY TIME (MIN)", $"{Player.a_vUserLocalData.m_iPlayTime}", "ACCOUNT LEVEL", $"{Player.a_vUserAccountData.m_iLevel}",
                "STATUS", Items(vShown?.Where(static e => e != 0).Select(static e => ($"{(int)e}", G_Calculator.GetStatInputValue(e, G_Calculator.GetStatValue(e))))),
                "BASE STAT LEVEL", Levels(vBase, vStats.GetBaseStatValue), "PROPERTY STAT LEVEL", Levels(vProperty, vStats.GetPropertyStatValue),
                "WING STAT LEVEL", Levels(vWing, vStats.GetWingStatValue), "USED RUBY", $"{Player.a_vUserLocalData.m_iUsedRuby}",
            ];
        });

        // Serves all three tables: the caller supplies the rows and the matching level getter, and
        // rows with a_bUIOnoffType off are left out.
        static string Levels(List<G_StatData>? vRows, Func<GT_BaseStatType, int> vGetLevel) =>
            Items(vRows?.Where(static v => v.a_bUIOnoffType).Select(v => ($"{v.a_eType}", $"{vGetLevel(v.a_eType)}")));

        // Types 3 and 5 with values 10 and 7 become "TYPE:3,VALUE:10^TYPE:5,VALUE:7"; null or no
        // items give an empty string.
        static string Items(IEnumerable<(string Type, string Value)>? vItems) => string.Join('^', (vItems ?? []).Select(static v => $"TYPE:{v.Type},VALUE:{v.Value}"));
    }

    public static void InsertEnterSummon() => InsertSummon("ENTER SUMMON");
    public static void InsertExitSummon() => InsertSummon("EXIT SUMMON");

    /// <summary>
    /// Entering and leaving send the same fields under different types, so two such logs can be
    /// compared field by field.
    /// </summary>
    static void InsertSummon(string strType) => Insert(strType, static () =>
    [
        "MOUNT", Player.a_vUserEquipmentData.GetSummonLog_Mount(), "SKILL", Player.a_vUserSkillOwnedData.GetSummonLog(),
        "PET", Player.a_vUserEquipmentData.GetSummonLog_Pet(), "RUBY", $"{Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby)}",
    ]);

    public static void InsertAdBuffLog() => Insert("AD BUFF INFO", static () => ["AD_BUFF_INFO", Player.a_vUserADData.GetSendServerData_AdBuffInfo()]);

    /// <summary>
    /// Computed anew at each read. Read it inside the function given to Insert, so that a failure
    /// is caught there.
    /// </summary>
    static string Currencies => Player.a_vUserCurrencyData.GetSendServerData();

    /// <summary>
    /// Whether the currencies already lack the price depends on whether the caller has paid before
    /// this call.
    /// </summary>
    public static void InsertSummonArtifact(GT_ArtifactType eType, int iSummonCount) => Insert("SUMMON ARTIFACT", () =>
        ["CURRENCY_INFO", Currencies, "ARTIFACT_TYPE", $"{eType}", "SUMMON_COUNT", $"{iSummonCount}"]);

    public static void InsertLevelUpArtifact(int iTargetArtifactID) => Insert("LVUP ARTIFACT", () =>
        ["TARGET_ARTIFACT", $"{iTargetArtifactID}", "ARTIFACT_STAT_INFO", Player.a_vUserStatData.GetServerSendData_ArtifactStat()]);

    public static void InsertSaleArtifact(GT_ArtifactType eType, int iTargetArtifactID, BigInteger iCount) => Insert("SALE ARTIFACT", () =>
        ["CURRENCY_INFO", Currencies, "ARTIFACT_TYPE", $"{eType}", "TARGET_ARTIFACT", $"{iTargetArtifactID}", "SALE_COUNT", $"{iCount}"]);

    public static void InsertAllSaleArtifact(GT_ArtifactType eType, IReadOnlyDictionary<int, BigInteger>? vList)
    {
        // Nothing sold, nothing sent. Otherwise each entry is ID*count: 3 of artifact 12 and 1 of
        // artifact 15 give "12*3^15*1".
        if (vList is { Count: > 0 })
            Insert("ALL SALE ARTIFACT", () =>
                ["CURRENCY_INFO", Currencies, "ARTIFACT_TYPE", $"{eType}", "SALE_INFO", string.Join('^', vList.Select(static v => $"{v.Key}*{v.Value}"))]);
    }

    public static void InsertExchangeArtifact(int iExchangeCount, List<G_UIRewardInfoClass>? vGainList)
    {
        // Null entries are skipped only while joining, so a list of nothing but nulls still sends
        // a log, with an empty EXCHANGE_INFO.
        if (vGainList is { Count: > 0 })
            Insert("EXCHANGE ARTIFACT", () =>
            [
                "CURRENCY_INFO", Currencies, "EXCHANGE_COUNT", $"{iExchangeCount}",
                "EXCHANGE_INFO", string.Join('^', vGainList.Where(static v => v is not null).Select(static v => $"{v.a_iValue}*{v.a_iAmount}")),
            ]);
    }

    public static void InsertReportCheatUser(string strServer, string strReporterNick, string strTargetNick, string strTargetUserId) => Insert("REPORT CHEAT", () =>
        ["SERVER", strServer, "REPORTER", strReporterNick, "TARGET NICK", strTargetNick, "TARGET USERID", strTargetUserId]);

    public static void InsertReportChatUser(string strServer, string strReporterNick, string strTargetNick, string strTargetUserId, string strChatMessage) =>
        Insert("REPORT CHAT", () =>
            ["SERVER", strServer, "REPORTER", strReporterNick, "TARGET NICK", strTargetNick, "TARGET USERID", strTargetUserId, "CHAT MESSAGE", strChatMessage]);

    /// <summary>
    /// ACCOUNT LEVEL comes from the growth data here, but from the account data in
    /// Insert_Mirt_StageClear.
    /// </summary>
    public static void InsertStageClear(G_StageData vStage) => Insert(G_Constant.LOG_TITLE_STAGE_CLEAR, () =>
    {
        int iWeapon = Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Weapon);
        // A weapon ID without an entry in m_dicMounts is reported with level 0 instead of failing
        // the whole log.
        int iLevel = Player.a_vUserEquipmentData.m_dicMounts.GetValueOrDefault(iWeapon)?.m_iLevel ?? 0;
        return
        [
            "WORLD LEVEL", $"{vStage.a_iGroup}", "STAGE LEVEL", $"{vStage.a_iStageNumber}", "ACCOUNT LEVEL", $"{Player.a_vUserGrowthData.m_iLevel}",
            "EQUIP WEAPON", $"ID: {iWeapon}, Lv: {iLevel}",
        ];
    });

    /// <summary>
    /// The play time is sent as stored; nothing here converts it to the minutes that the label
    /// names.
    /// </summary>
    public static void InsertStageClearRecord(G_StageData vStage) => Insert(G_Constant.LOG_TITLE_STAGE_CLEAR_RECORD, () =>
        ["WORLD LEVEL", $"{vStage.a_iGroup}", "STAGE LEVEL", $"{vStage.a_iStageNumber}", "TIME(MIN)", $"{Player.a_vUserLocalData.m_iPlayTime}"]);

    public static void InsertStageClearUsedRuby(G_StageData vStage) => Insert(G_Constant.LOG_TITLE_STAGE_CLEAR_USED_RUBY, () =>
        ["WORLD LEVEL", $"{vStage.a_iGroup}", "STAGE LEVEL", $"{vStage.a_iStageNumber}", "USED RUBY", $"{Player.a_vUserLocalData.m_iUsedRuby}"]);
}
