/*
 * Shows one stage as a row: its name, its mount drop and one lamp for the player's progress.
 * ResetCtrl comes first, as it stores the id that UpdateProgress and OnTouched work with, and it
 * may be called again to give the row another stage. The lamps follow from comparing the stage
 * with the reached one. Focus is apart from that and is switched by the list that owns the row.
 */
namespace Lanternfall;

/// <summary>A stage as a stop on the road: its lamp tells how far the player is.</summary>
public class G_UIStageListItemCtrl : G_UIBase
{
    int m_iStageID;
    Action<int>? m_vTouchedCallback;
    protected Label m_vLabel_stage;
    protected Label m_vLabel_gain_loot_percent_info;

    /// <summary>Stages of the conquest have one line.</summary>
    protected Label m_vLabel_stage_single;

    protected SceneObject m_vLockObj;
    protected SceneObject m_vClearObj;

    /// <summary>The furthest stage.</summary>
    protected SceneObject m_vPlayingObj;
    protected SceneObject m_vFocusObj;

    /// <summary>Conquered, and closed since.</summary>
    protected SceneObject m_vClearLockObj;

    /// <param name="vOnTouched">The first one stays.</param>
    public void ResetCtrl(int iStageID, Action<int>? vOnTouched)
    {
        if (Row<G_StageData>(iStageID) is not { } vStage)
        {
            EditorLog($"G_UIStageListItemCtrl :: ResetCtrl :: stage base data is null .. id : {iStageID}", 2);
            return;
        }
        m_iStageID = iStageID;
        m_vTouchedCallback ??= vOnTouched;
        // A reused row may still have the focus of its former stage; the list gives it to the
        // chosen row afterwards.
        SetFocus(false);
        SetStageInfo(vStage);
        SetProcessInfo(vStage);
    }

    void SetStageInfo(G_StageData vStage)
    {
        bool bConquest = vStage.a_eSubType == GT_FieldSubType.Stage_Conquest;
        string strName = G_Text.Get(vStage.a_strNameKey);
        // Both labels get the same text, and the SetActive calls below decide which of them is
        // seen.
        m_vLabel_stage.Text = m_vLabel_stage_single.Text = vStage.a_eSubType switch
        {
            GT_FieldSubType.Stage_Normal => G_Calculator.Fill("text_key_title_stage_list_item", strName, vStage.a_iStageNumber),
            GT_FieldSubType.Stage_Conquest => G_Calculator.Fill("text_key_title_conquest_list_item", strName, vStage.a_iStageNumber),
            _ => $"{strName} - {vStage.a_iStageNumber}",
        };
        m_vLabel_gain_loot_percent_info.Text = G_Calculator.Fill("text_key_stage_mount_drop", $"{G_Calculator.GetStageGainMountPercent(vStage.a_iDisplayReward):N3}");
        m_vLabel_stage.Object.SetActive(!bConquest);
        m_vLabel_gain_loot_percent_info.Object.SetActive(!bConquest);
        m_vLabel_stage_single.Object.SetActive(bConquest);
    }

    public void UpdateProgress()
    {
        if (Row<G_StageData>(m_iStageID) is { } vStage)
            SetProcessInfo(vStage);
    }

    void SetProcessInfo(G_StageData vStage)
    {
        if (G_Calculator.GetReachedStage(vStage.a_eSubType, out bool bAllCleared) is not { } vReached)
            return;
        bool bConquest = vStage.a_eSubType == GT_FieldSubType.Stage_Conquest;
        // Below 0 the stage lies before the reached one, at 0 it is the reached one, above 0 it
        // lies beyond.
        int iOrder = G_Calculator.CompareStages(vStage, vReached);
        // When the whole conquest is cleared, the reached stage counts as done as well, though its
        // order is 0.
        bool bBefore = iOrder < 0 || bConquest && bAllCleared;
        // Exactly one of the four lamps is lit. With normal stage 5 reached, stage 4 is clear, 5
        // is playing and 6 is locked. In the conquest stage 4 shows the clear lock instead, and so
        // does 5 once all is cleared.
        m_vClearObj.SetActive(bBefore && !bConquest);
        m_vClearLockObj.SetActive(bBefore && bConquest);
        m_vPlayingObj.SetActive(iOrder == 0 && !bBefore);
        m_vLockObj.SetActive(iOrder > 0 && !bBefore);
    }

    public int GetStageID() => m_iStageID;
    public void SetFocus(bool bState) => m_vFocusObj.SetActive(bState);
    public void OnTouched() => m_vTouchedCallback?.Invoke(m_iStageID);
}
