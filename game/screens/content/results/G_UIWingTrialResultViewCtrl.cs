/*
 * Shows the result of a wing trial and the wing that was won, if any. ResetCtrl picks the wing,
 * ShowWing displays or hides it, and the countdown of the base class then leads back.
 */
namespace Lanternfall;

/// <summary>How a wing trial has ended, and what it has given.</summary>
public class G_UIWingTrialResultViewCtrl : G_UIRunResultCtrl
{
    protected SceneObject m_vClearGroup;
    protected SceneObject m_vFailedGroup;
    protected SceneObject m_vRewardItemObj;
    protected Sprite m_vSprite_wing;
    protected Label m_vLabel_gain_item;

    /// <param name="vLoots">Empty when the trial was lost.</param>
    public void ResetCtrl(bool bClear, List<G_UILootInfoClass> vLoots)
    {
        Open(bClear, "dungeon_stage_result_open");
        m_vClearGroup.SetActive(bClear);
        m_vFailedGroup.SetActive(!bClear);
        // Only the first loot counts, and only if it is a wing. Otherwise, or without a row for
        // its ID, null hides the reward.
        ShowWing(bClear && vLoots is [{ a_iSubType: (int)GT_ProbTargetType.Wing } vLoot, ..] ? Row<G_WingData>(vLoot.a_iID) : null);
        StartCountdown();
    }

    void ShowWing(G_WingData? vWing)
    {
        m_vRewardItemObj.SetActive(vWing is not null);
        if (vWing is null)
            return;
        m_vSprite_wing.Picture = vWing.a_strSpriteKey;
        ResetUILabelText(m_vLabel_gain_item, "text_key_gain_wing_item", G_Text.Get(vWing.a_strNameTextKey));
    }
}
