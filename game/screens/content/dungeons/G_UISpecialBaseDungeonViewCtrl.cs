/*
 * Lists the stages of a special dungeon, with the reached one handed to ResetStages, and lets the
 * player enter the selected one. The button is set by GetRefusal, while OnTouchedEnterStage asks
 * for the lock and the free runes, logs the entry and calls EnterStage.
 */
namespace Lanternfall;

/// <summary>The temple: a ladder of stages whose runes need room in the bag.</summary>
public class G_UISpecialBaseDungeonViewCtrl : G_UIStageBrowserCtrl
{
    protected Sprite m_vSprite_dungeon_preview;

    public void ResetCtrl(GT_FieldSubType eSubType, Action vOnEnter)
    {
        m_vOnTouchedEnterStage ??= vOnEnter;
        ResetStages(eSubType, 0, G_Calculator.GetReachedStage(eSubType, out _)?.a_iID ?? 0);
        if (Row<G_StageData>(G_StageData.GetFirstDungeonStageID(eSubType)) is { } vFirst)
            m_vSprite_dungeon_preview.Picture = vFirst.a_strFieldName;
    }

    protected override void SetEnterButton(G_StageData vStage) => m_vButtonEnter.SetDisable(G_DungeonEntry.GetRefusal(vStage));

    public void OnTouchedEnterStage()
    {
        if (m_vSelectedStageData is not { } vStage || !G_GameMGR.a_instance.CheckEntryContents())
            return;
        // Without a ticket, the button rests.
        string? strRefusal = G_DungeonEntry.GetLock(vStage)
            ?? (vStage.a_eSubType == GT_FieldSubType.Dungeon_TempleDestiny && Player.a_vUserEquipmentData.FreeRunes <= 0 ? "text_key_cannot_enter_dungeon_by_inventory" : null);
        // The lock is named before the bag, so a locked stage with a full bag shows the lock's
        // reason. The bag counts for Dungeon_TempleDestiny alone: 0 free runes refuse, 1 is
        // enough.
        if (strRefusal is not null)
        {
            ShowToast(strRefusal);
            return;
        }
        G_DungeonEntry.SendLog(vStage.a_iID);
        EnterStage();
    }
}
