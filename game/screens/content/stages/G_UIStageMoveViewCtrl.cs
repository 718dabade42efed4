/*
 * Lets the player choose among the normal stages, beginning at the last one kept in the local user
 * data. The enter button is closed for stages beyond the reached one, and OnTouchedEnterStage
 * checks this again together with the waiting time. That time is kept in this object alone and
 * starts with an entry.
 */
namespace Lanternfall;

/// <summary>Back to any normal stage that the player has reached, once in twenty seconds.</summary>
public class G_UIStageMoveViewCtrl : G_UIWorldViewCtrl
{
    static readonly TimeSpan m_vCoolTime = TimeSpan.FromSeconds(20);

    /// <summary>UTC, so that no change of the clock's hour keeps the player.</summary>
    DateTime m_vStageEnterCoolEndTime;

    protected override GT_FieldSubType a_eSubType => GT_FieldSubType.Stage_Normal;
    protected override int a_iFavouriteStageID => Player.a_vUserLocalData.m_iLastStageContentsID;

    public void ResetCtrl(Action vOnEnter)
    {
        m_vOnTouchedEnterStage ??= vOnEnter;
        // The stored id counts if it names a normal stage; otherwise the list opens at the first
        // stage of world 1.
        var vStage = Row<G_StageData>(a_iFavouriteStageID) is { a_eSubType: GT_FieldSubType.Stage_Normal } vLast ? vLast
            : Row<G_StageData>(G_StageData.GetFirstStageID(a_eSubType, 1));
        if (vStage is null)
            DisableObject();
        else
            ResetList(vStage.a_iGroup);
    }

    protected override string GetExperienceText(BigInteger iValue) => G_Calculator.GetLargeValue(iValue);
    protected override string GetDropText(string strPercent) => $"{strPercent}%";

    protected override void SetEnterButton(G_StageData vStage)
    {
        if (G_Calculator.GetReachedStage(a_eSubType, out _) is { } vReached)
            m_vButtonEnter.SetDisable(G_Calculator.CompareStages(vStage, vReached) > 0 ? "text_key_stage_clear_first" : null);
    }

    public void OnTouchedEnterStage()
    {
        if (m_vSelectedStageData is not { } vStage || !G_GameMGR.a_instance.CheckEntryContents())
            return;
        var vLeft = Time.Left(m_vStageEnterCoolEndTime, m_vCoolTime);
        if (vLeft > TimeSpan.Zero)
        {
            // The tenths are cut, not rounded: 12.38 seconds left are shown as 12.3.
            ShowToast(G_Calculator.Fill("text_key_now_stage_move_cooltime", $"{(int)vLeft.TotalSeconds}.{vLeft.Milliseconds / 100}"), 1);
            return;
        }
        if (G_Calculator.GetReachedStage(a_eSubType, out _) is not { } vReached)
            return;
        if (G_Calculator.CompareStages(vStage, vReached) > 0)
        {
            ShowToast("text_key_stage_clear_first");
            return;
        }
        // Set after the last check, so an attempt that was refused costs no waiting time.
        m_vStageEnterCoolEndTime = Time.UtcNow + m_vCoolTime;
        EnterStage();
    }
}
