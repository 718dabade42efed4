/*
 * Shows normal worlds and dungeon types as pages of one list. The pair m_eSubType and m_iWorldID
 * names the page on view; Show refills list, title and arrows when that pair changes. For normal
 * stages the arrows move the world, for dungeons they move the type while the world stays 0.
 * OnTouchedEnterStage starts the chosen stage, after the progress and ticket checks if it is a
 * dungeon.
 */
namespace Lanternfall;

/// <summary>The older view: normal worlds, or the normal dungeons one after the other as if they were worlds.</summary>
public class G_UIStageMoveViewCtrl_1 : G_UIStageBrowserCtrl
{
    GT_FieldSubType m_eSubType;

    /// <summary>0 in dungeons.</summary>
    int m_iWorldID;
    protected G_UIButtonDisableCtrl[] m_vSelectWorldDirects;
    protected Label m_vLabel_world_name;

    bool a_bDungeon => m_eSubType != GT_FieldSubType.Stage_Normal;
    protected override string a_strRowTemplate => G_Constant.m_strUIStageListItemCtrl;

    protected override string GetLootTitle(int iPage, int iPages) => iPages > 1 ? $"({iPage}/{iPages})" : "";

    public void ResetCtrl(Action vOnEnter)
    {
        m_vOnTouchedEnterStage ??= vOnEnter;
        // Opens the world of the last stage played, or world 1 when that stage has no data.
        Show(GT_FieldSubType.Stage_Normal, Row<G_StageData>(Player.a_vUserLocalData.m_iLastStageContentsID)?.a_iGroup ?? 1);
    }

    public void ResetCtrlDungeon(Action vOnEnter)
    {
        m_vOnTouchedEnterStage ??= vOnEnter;
        Show(G_DungeonEntry.GetRange(GT_FieldType.Dungeon_Normal).First, 0);
    }

    public void ClearListItem()
    {
        // The reset of the page below belongs to the emptied grid: if the old pair stayed, Show
        // could take the page for already shown and leave the list empty.
        DeleteAllChildInGrid(m_vStageListGrid);
        (m_eSubType, m_iWorldID, m_iSelectedStageID) = (GT_FieldSubType.None, 0, -1);
    }

    void Show(GT_FieldSubType eSubType, int iWorldID)
    {
        if ((eSubType, iWorldID) == (m_eSubType, m_iWorldID))
            return;
        (m_eSubType, m_iWorldID) = (eSubType, iWorldID);
        // The new pair has to be stored before this call, because GetLastPlayed reads m_eSubType.
        ResetStages(eSubType, iWorldID, GetLastPlayed());
        if (Row<G_StageData>(G_StageData.GetFirstStageID(eSubType, iWorldID)) is { } vFirst)
            m_vLabel_world_name.Text = G_Text.Get(vFirst.a_strNameKey);
        var (eFirst, eLast) = G_DungeonEntry.GetRange(GT_FieldType.Dungeon_Normal);
        // Dungeon types are compared by their enum values, so the first and last of the range
        // close the arrows as the first and last world do.
        SetDirects(m_vSelectWorldDirects, a_bDungeon ? eSubType > eFirst : iWorldID > 1,
            a_bDungeon ? eSubType < eLast : iWorldID < G_StageData.GetMaxWorldCount(eSubType, iWorldID));
    }

    int GetLastPlayed()
    {
        var vLocal = Player.a_vUserLocalData;
        int iLevel = m_eSubType switch
        {
            GT_FieldSubType.Dungeon_KingsArsenal => vLocal.m_iLastKingsArsenalLevel,
            GT_FieldSubType.Dungeon_SagesForest => vLocal.m_iLastSagesForestLevel,
            GT_FieldSubType.Dungeon_FallenAngelsCemetery => vLocal.m_iLastArchangelsTempleLevel,
            _ => 0,
        };
        // Dungeon levels are stored one higher than what GetStageID takes, so level 5 asks for 4.
        // An id that the list doesn't hold ends in the first stage being chosen.
        return a_bDungeon ? G_StageData.GetStageID(m_eSubType, 0, iLevel - 1) : vLocal.m_iLastStageContentsID;
    }

    public void OnTouchedWorldPageLeft() => Turn(-1);
    public void OnTouchedWorldPageRight() => Turn(1);

    void Turn(int iStep)
    {
        // The state of the arrow is the check of the bounds here. The step is added to the enum
        // value itself, so the dungeon types of the range must follow one another without gaps.
        if (!m_vSelectWorldDirects[iStep < 0 ? 0 : 1].a_bDisable)
            Show(a_bDungeon ? m_eSubType + iStep : m_eSubType, a_bDungeon ? 0 : m_iWorldID + iStep);
    }

    /// <summary>Any stage may be tried; it says no by itself.</summary>
    protected override void SetEnterButton(G_StageData vStage) { }

    public void OnTouchedEnterStage()
    {
        if (m_vSelectedStageData is not { } vStage)
            return;
        if (a_bDungeon)
        {
            var eTicket = G_Calculator.GetEnterTicketType(vStage.a_eSubType);
            if (!G_Calculator.AvailableEnterDungeon(vStage.a_iID))
            {
                ShowToast("text_key_stage_clear_first");
                return;
            }
            if (!G_Calculator.CheckDungeonTicket(vStage.a_eSubType))
            {
                ShowToast("text_key_not_enough_ticket", 1);
                return;
            }
            // Taken after both checks have passed, so a refusal costs no ticket.
            Player.a_vUserCurrencyData.UpdateCurrency(eTicket, -1, GT_UIContentsType.All, null, true);
        }
        EnterStage();
    }
}
