namespace Lanternfall;

/// <summary>How a wing trial has ended, and what it has given.</summary>
public partial class G_UIWingTrialResultViewCtrl : G_UIRunResultCtrl
{
    protected SceneObject m_vClearGroup;
    protected SceneObject m_vFailedGroup;

    /// <param name="vLoots">Empty when the trial was lost.</param>
    public void ResetCtrl(bool bClear, List<G_UILootInfoClass> vLoots)
    {
        Open(bClear, "dungeon_stage_result_open");
        m_vClearGroup.SetActive(bClear);
        m_vFailedGroup.SetActive(!bClear);
        StartCountdown();
    }
}
