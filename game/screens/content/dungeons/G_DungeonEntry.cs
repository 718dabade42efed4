namespace Lanternfall;

/// <summary>What all dungeons share: tickets, the log of an entry, and the road from one to the next.</summary>
static class G_DungeonEntry
{
    public static void SendLog(int iStageID) => G_ServerLogger.Insert("Mirt-contents-entry-log", () =>
        ["STAGE_ID", $"{iStageID}", "ENTER_TIME", Time.LocalNow.ToString("G", Host.DeviceCulture), "SUB TICKET CNT", "1", "STORE", "GOOGLE"]);

    /// <summary>Why the player can't enter; null when he can.</summary>
    public static string? GetRefusal(G_StageData vStage) => GetLock(vStage) ?? (G_Calculator.CheckDungeonTicket(vStage.a_eSubType) ? null : "text_key_not_enough_ticket");

    /// <summary>What bars the way even with a ticket; null when nothing does.</summary>
    public static string? GetLock(G_StageData vStage) =>
        !G_Calculator.AvailableEnterDungeon(vStage.a_iID) ? "text_key_stage_clear_first"
        : G_Calculator.GetEnterTicketType(vStage.a_eSubType) == GT_CurrencyType.None ? "text_key_cannot_enter_dungeon" : null;

    public static GT_UIContentsType GetContents(GT_FieldSubType eType) => eType switch
    {
        GT_FieldSubType.Dungeon_KingsArsenal => GT_UIContentsType.Base_Dungeon_1,
        GT_FieldSubType.Dungeon_SagesForest => GT_UIContentsType.Base_Dungeon_2,
        GT_FieldSubType.Dungeon_FallenAngelsCemetery => GT_UIContentsType.Base_Dungeon_3,
        GT_FieldSubType.Dungeon_TreasureHouse => GT_UIContentsType.Special_Dungeon_1,
        GT_FieldSubType.Dungeon_TempleDestiny => GT_UIContentsType.Special_Dungeon_2,
        GT_FieldSubType.Dungeon_HallOfTrials => GT_UIContentsType.Special_Dungeon_3,
        _ => GT_UIContentsType.None,
    };

    /// <summary>The first and the last dungeon of a kind; None without any.</summary>
    public static (GT_FieldSubType First, GT_FieldSubType Last) GetRange(GT_FieldType eType) =>
        (TypeOf(G_DungeonData.GetFirstDungeonID(eType)), TypeOf(G_DungeonData.GetLastDungeonID(eType)));

    static GT_FieldSubType TypeOf(int iDungeonID) => Row<G_DungeonData>(iDungeonID)?.a_eSubType ?? GT_FieldSubType.None;

    /// <summary>Shows above the way to the next dungeon what opens it.</summary>
    public static void ShowNextLock(G_Mirt_UIContentsLockCtrl? vLock, GT_FieldType eKind, GT_FieldSubType eShown)
    {
        if (vLock == null)
            return;
        if (eShown >= GetRange(eKind).Last)
        {
            vLock.DisableObject();
            return;
        }
        vLock.SetUIContentsType(GetContents(eShown + 1));
        vLock.ResetCtrl();
    }

    /// <summary>The popup's title and its tickets follow the dungeon that is shown.</summary>
    public static void NameInPopup(GT_FieldSubType eShown)
    {
        var vPopup = Hud?.a_vUIPopupDungeonMove;
        if (vPopup == null)
            return;
        vPopup.SetCurrencyGroup(eShown);
        vPopup.SetPopupTitle(eShown);
    }
}
