/*
 * Keeps a list of stage rows with one of them chosen. ResetStages ties stage ids to rows and then
 * calls OnTouchedListItem, the same way a tap goes. That moves the focus, loads the stage's data
 * and calls UpdateStageDetailInfo, which fills labels and loot and ends in the subclass's
 * SetEnterButton. Progress and ticket news renew lamps and button without changing the choice.
 */
namespace Lanternfall;

/// <summary>The stages of a place, one below the other, beside what is to be known of the chosen one.</summary>
public abstract class G_UIStageBrowserCtrl : G_UIPlaceViewCtrl
{
    const float m_fRowHeight = 130;

    /// <summary>-1 while none is chosen.</summary>
    protected int m_iSelectedStageID = -1;
    readonly Dictionary<int, G_UIStageListItemCtrl> m_dicStageItems = [];
    protected ScrollView m_vStageScrollView;
    protected Grid m_vStageListGrid;
    protected Label? m_vLabel_exp_amount_value;
    protected Label? m_vLabel_get_mount_percent_value;

    protected virtual string a_strRowTemplate => G_Constant.m_strMirtStageListItemCtrl;

    /// <summary>Fills the list, chooses one of its stages and brings it into view. Rows that stand there are used again.</summary>
    /// <param name="iChosenID">The first stage is chosen when the list doesn't hold it.</param>
    protected void ResetStages(GT_FieldSubType eSubType, int iWorldID, int iChosenID)
    {
        List<int>? vIDs = null;
        G_StageData.GetWorldStageList(eSubType, iWorldID, ref vIDs);
        // With nothing to list, the rows and the choice from before stay as they are.
        if (vIDs is not { Count: > 0 })
        {
            EditorLog($"{GetType().Name} :: ResetList :: not found {eSubType} {iWorldID} stage datas", 2);
            return;
        }
        m_dicStageItems.Clear();
        // Forgetting the choice lets OnTouchedListItem run in full even for the same stage, whose
        // row loses its focus in the ResetCtrl below.
        m_iSelectedStageID = -1;
        // Surplus rows go from the end. With 10 rows standing, 7 ids remove three; 12 ids reuse
        // all ten and create two.
        while (m_vStageListGrid.Items.Count > vIDs.Count)
            m_vStageListGrid.Items[^1].Remove();
        foreach (var (i, iID) in vIDs.Index())
        {
            var vRow = i < m_vStageListGrid.Items.Count ? m_vStageListGrid.Items[i].GetComponent<G_UIStageListItemCtrl>()
                : CreateUI<G_UIStageListItemCtrl>(a_strRowTemplate, m_vStageListGrid.Object);
            if (vRow == null)
                return;
            vRow.ResetCtrl(iID, OnTouchedListItem);
            m_dicStageItems[iID] = vRow;
        }
        // IndexOf gives -1 for an id that isn't listed, which is raised to 0, the first stage.
        int iChosen = Math.Max(vIDs.IndexOf(iChosenID), 0);
        OnTouchedListItem(vIDs[iChosen]);
        // Centring is handed over as the finish callback, so it comes after the scroll reset and
        // not before it.
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vStageScrollView, m_vStageListGrid, vOnFinish: () =>
            ResetScrollCenterOnChild(true, m_vStageScrollView, iChosen, vIDs.Count, m_fRowHeight)));
    }

    public void OnTouchedListItem(int iStageID)
    {
        if (iStageID == m_iSelectedStageID || !m_dicStageItems.TryGetValue(iStageID, out var vRow))
            return;
        // At the first choice after a fill the id is -1, which has no row, so nothing loses its
        // focus.
        if (m_dicStageItems.TryGetValue(m_iSelectedStageID, out var vBefore))
            vBefore.SetFocus(false);
        m_iSelectedStageID = iStageID;
        vRow.SetFocus(true);
        m_vSelectedStageData = Row<G_StageData>(iStageID);
        if (m_vSelectedStageData is { } vStage)
            UpdateStageDetailInfo(vStage);
    }

    protected virtual void UpdateStageDetailInfo(G_StageData vStage)
    {
        m_vLabel_stage_number.Text = $"{G_Text.Get(vStage.a_strNameKey)} - {vStage.a_iStageNumber}";
        Write(m_vLabel_exp_amount_value, GetExperienceText(G_Calculator.GetStageGainExpValue(vStage.a_iDisplayReward)));
        Write(m_vLabel_get_mount_percent_value, GetDropText($"{G_Calculator.GetStageGainMountPercent(vStage.a_iDisplayReward):N3}"));
        // Reads m_vSelectedStageData and not vStage, so OnTouchedListItem has to set that field
        // before it calls this method.
        ResetLootInfo();
        SetEnterButton(vStage);
    }

    protected virtual string GetExperienceText(BigInteger iValue) => $"{iValue}";
    protected virtual string GetDropText(string strPercent) => G_Calculator.Fill("text_key_stage_mount_drop", strPercent);

    protected abstract void SetEnterButton(G_StageData vStage);

    /// <summary>The player has come further.</summary>
    public void UpdateProgress()
    {
        foreach (var vRow in m_dicStageItems.Values)
            vRow.UpdateProgress();
        UpdateEnterButton();
    }

    /// <summary>Tickets have come or gone.</summary>
    public void UpdateEnterButton()
    {
        // A hidden view leaves its button alone, although UpdateProgress has renewed its rows by
        // then.
        if (Object.ActiveInHierarchy && m_vSelectedStageData is { } vStage)
            SetEnterButton(vStage);
    }
}
