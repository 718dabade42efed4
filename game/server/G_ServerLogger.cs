namespace Lanternfall;

/// <summary>Event logs for the game server.</summary>
public static class G_ServerLogger
{
    // Names as the server's reports know them; one differs from the currency's own.
    static readonly (string Name, GT_CurrencyType Type)[] arrayBalances =
    [
        .. new[]
        {
            GT_CurrencyType.Gold, GT_CurrencyType.Ruby, GT_CurrencyType.Aether, GT_CurrencyType.Circuit_Equipment, GT_CurrencyType.Circuit_Skill,
            GT_CurrencyType.Circuit_Ability, GT_CurrencyType.Circuit_OverLevel, GT_CurrencyType.Feather, GT_CurrencyType.Kit_Extra,
            GT_CurrencyType.Kit_Potential, GT_CurrencyType.Mileage, GT_CurrencyType.Circuit_Enchant, GT_CurrencyType.Ticket_Arsenal,
            GT_CurrencyType.Ticket_Sages, GT_CurrencyType.Ticket_FallenAngel, GT_CurrencyType.Ticket_TreasureHouse, GT_CurrencyType.Ticket_Destiny,
        }.Select(e => (e.ToString(), e)),
        ("Event_Ticket_01", GT_CurrencyType.EventShopTicket1),
    ];

    /// <summary>Sends what the player holds after a larger change, with what the change was.</summary>
    public static void InsertBalances(string strKey, string strValue) => Insert("Mirt-last-user-currency", () =>
    [
        .. arrayBalances.SelectMany(v => new[] { v.Name, G_UserDataMGR.a_instance.a_vUserCurrencyData.GetCurrency(v.Type).ToString() }),
        strKey, strValue, "STORE", "GOOGLE",
    ]);

    /// <summary>A log must never disturb the game.</summary>
    internal static void Insert(string strType, Func<string[]> vGetPairs)
    {
        try
        {
            G_DuvoBackendMGR.a_instance.InsertLog(strType, vGetPairs());
        }
        catch (Exception vFault)
        {
            G_Object.EditorLog($"Log Exception : {vFault.Message}", 2);
        }
    }

    public static void Insert_Mirt_StageClear(int iStageID) { }
    public static void InsertAdBuffLog() { }
    public static void InsertEnterSummon() { }
    public static void InsertExitSummon() { }
}
