/*
 * Shows the end of a normal stage with one animation for both outcomes; the active group and the
 * sound tell them apart. It has no countdown, so whoever opens it must also call HideCtrl.
 */
namespace Lanternfall;

/// <summary>How a normal stage has ended.</summary>
public class G_UIStageResultViewCtrl : G_UIBase
{
    protected Animator m_vAnimator;
    protected SceneObject m_vClearResultView;
    protected SceneObject m_vFailedResultView;
    protected Label m_vLabel_world_info;
    protected Label m_vLabel_stage_info;

    public void ResetCtrl(bool bClear, G_StageData? vStage)
    {
        EnableObject();
        m_vClearResultView.SetActive(bClear);
        m_vFailedResultView.SetActive(!bClear);
        m_vAnimator.Play("normal_stage_result_open");
        // Without a stage both labels keep their former text.
        if (vStage is not null)
        {
            ResetUILabelText(m_vLabel_world_info, "text_key_world_format", vStage.a_iGroup);
            ResetUILabelText(m_vLabel_stage_info, "text_key_stage_format", vStage.a_iStageNumber);
        }
        G_SoundManager.a_instance.PlayOnGame(bClear ? "stage_success" : "stage_fail", false);
    }

    public void HideCtrl() => DisableObject();
}
