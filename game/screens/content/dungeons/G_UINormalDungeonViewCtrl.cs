/*
 * Shows one normal dungeon at a time, with its stages, and lets the player page to its neighbours,
 * enter the selected stage or sweep it for tickets. ResetCtrl stores the callback and calls
 * ShowDungeon, which the page buttons use as well, so name, picture, lock and stage list change
 * together. Both ways of sweeping meet in AskToSweep, which checks and asks; Sweep then compares
 * the tickets again, pays and shows the result.
 */
namespace Lanternfall;

/// <summary>A dungeon with its levels: to be entered, or swept in no time where the way is cleared already.</summary>
public class G_UINormalDungeonViewCtrl : G_UIStageBrowserCtrl
{
    GT_FieldSubType m_eSelectedDungeonType;
    readonly G_UploadRequest m_vUpload = new();
    List<G_UILootInfoClass>? m_vBatchSweepItems = [];
    protected G_UIButtonDisableCtrl[] m_vSelectWorldDirects;
    protected G_UIButtonDisableCtrl m_vButton_batch_sweep;
    protected Label m_vLabel_dungeon_name;
    protected Sprite m_vSprite_dungeon_preview;
    protected G_Mirt_UIContentsLockCtrl? m_vContentsLock;

    static (GT_FieldSubType First, GT_FieldSubType Last) Range => G_DungeonEntry.GetRange(GT_FieldType.Dungeon_Normal);

    /// <param name="eSubType">None for the first.</param>
    public void ResetCtrl(GT_FieldSubType eSubType, Action vOnEnter)
    {
        // The first callback stays; one passed at a later opening is ignored.
        m_vOnTouchedEnterStage ??= vOnEnter;
        m_vUpload.Reset();
        ShowDungeon(eSubType == GT_FieldSubType.None ? Range.First : eSubType);
    }

    void ShowDungeon(GT_FieldSubType eSubType)
    {
        m_eSelectedDungeonType = eSubType;
        // Passes on the ID of the reached stage, or 0 where GetReachedStage finds none.
        ResetStages(eSubType, 0, G_Calculator.GetReachedStage(eSubType, out _)?.a_iID ?? 0);
        SetDirects(m_vSelectWorldDirects, eSubType > Range.First, eSubType < Range.Last);
        UpdateContentsLock();
        if (Row<G_StageData>(G_StageData.GetFirstDungeonStageID(eSubType)) is { } vFirst)
        {
            m_vLabel_dungeon_name.Text = G_Text.Get(vFirst.a_strNameKey);
            m_vSprite_dungeon_preview.Picture = vFirst.a_strFieldName;
        }
        G_DungeonEntry.NameInPopup(eSubType);
    }

    public void UpdateContentsLock() => G_DungeonEntry.ShowNextLock(m_vContentsLock, GT_FieldType.Dungeon_Normal, m_eSelectedDungeonType);

    public void OnTouchedWorldPageLeft()
    {
        // Neighbours are one enum value apart, so the sub types between Range.First and Range.Last
        // must follow each other without gaps.
        if (m_eSelectedDungeonType > Range.First)
            ShowDungeon(m_eSelectedDungeonType - 1);
    }

    public void OnTouchedWorldPageRight()
    {
        if (m_eSelectedDungeonType < Range.Last)
            ShowDungeon(m_eSelectedDungeonType + 1);
    }

    protected override void SetEnterButton(G_StageData vStage) => SetButtons();

    public void SetButtons()
    {
        if (m_vSelectedStageData is not { } vStage)
            return;
        // Null stands for no refusal, a text key for the reason why the button is disabled.
        m_vButtonEnter.SetDisable(G_DungeonEntry.GetRefusal(vStage));
        m_vButton_batch_sweep.SetDisable(G_Calculator.AvailableSweepDungeon(vStage.a_iID) ? null : "text_key_clear_before_sweep");
    }

    public void OnTouchedEnterStage()
    {
        if (m_vSelectedStageData is not { } vStage || !G_GameMGR.a_instance.CheckEntryContents())
            return;
        if (G_DungeonEntry.GetRefusal(vStage) is { } strRefusal)
        {
            ShowToast(strRefusal);
            return;
        }
        G_DungeonEntry.SendLog(vStage.a_iID);
        EnterStage();
        // Who comes back finds this list again.
        G_GameMGR.a_instance.a_ePrevSubType = vStage.a_eSubType;
    }

    // Sweeping

    static BigInteger Tickets(G_StageData vStage) => Player.a_vUserCurrencyData.GetCurrency(G_Calculator.GetEnterTicketType(vStage.a_eSubType));

    public void OnTouchedSweep()
    {
        if (m_vSelectedStageData is not { a_eType: GT_FieldType.Dungeon_Normal } vStage)
            return;
        // The popup type is found by distance: the sub type's offset from Dungeon_KingsArsenal is
        // added to Dungeon_Arsenal_Sweep. An offset of 1 thus picks the value after
        // Dungeon_Arsenal_Sweep, so both enums must keep the same order.
        if (Tickets(vStage) < 1)
            ShowToast("text_key_not_enough_ticket");
        else
            Hud?.ShowSettingCount(GT_CountPopupType.Dungeon_Arsenal_Sweep + (vStage.a_eSubType - GT_FieldSubType.Dungeon_KingsArsenal), iCount =>
                AskToSweep(vStage, iCount, G_Text.Get("text_key_notice"), G_Calculator.Fill("text_key_desc_dungeon_sweep", G_Calculator.GetCommaNumberText(iCount))));
    }

    /// <summary>With every ticket that is there.</summary>
    public void OnTouchedBatchSweep()
    {
        // Without tickets this asks for 0 runs, which AskToSweep turns away as less than 1.
        if (m_vSelectedStageData is { } vStage)
            AskToSweep(vStage, Tickets(vStage), G_Text.Get("text_key_title_batch_sweep"), G_Text.Get("text_key_desc_batch_sweep"));
    }

    void AskToSweep(G_StageData vStage, BigInteger iRuns, string strTitle, string strText)
    {
        if (!G_Calculator.AvailableSweepDungeon(vStage.a_iID))
            ShowToast("text_key_stage_clear_first");
        else if (iRuns < 1 || iRuns > Tickets(vStage))
            ShowToast("text_key_not_enough_ticket");
        else
            G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(false, strTitle, strText, () => Sweep(vStage, iRuns), () => { });
    }

    /// <summary>
    /// Tickets are compared first, so SweepDungeon isn't called for more runs than they cover; if
    /// either check fails, nothing is paid or reported.
    /// </summary>
    void Sweep(G_StageData vStage, BigInteger iRuns)
    {
        // A question that was left open while the tickets went elsewhere.
        if (iRuns > Tickets(vStage) || !G_Calculator.SweepDungeon(vStage.a_iID, iRuns, ref m_vBatchSweepItems))
            return;
        // Paid after SweepDungeon has succeeded, one ticket per run: 5 runs change the currency by
        // -5.
        Player.a_vUserCurrencyData.UpdateCurrency(G_Calculator.GetEnterTicketType(vStage.a_eSubType), -iRuns, GT_UIContentsType.All, null, true);
        m_vUpload.Ask();
        Player.a_vUserMissionData.ReportDungeon(vStage, iRuns);
        G_GameMGR.a_vGameSceneCtrl?.ShowBatchSweepResultPopup(() =>
        {
            // The popup was given this same list, so it is emptied in the callback and not right
            // after the call. Tickets have been spent by then, which is why the buttons are set
            // again.
            m_vBatchSweepItems!.Clear();
            SetButtons();
        }, m_vBatchSweepItems!);
    }
}
