/*
 * Shows the result view of a wing trial over a still picture, either won with the eighth wing as
 * loot or lost with none.
 */
namespace Lanternfall.Gallery;

/// <summary>How a wing trial ends; <c>--with lost</c> shows the other way.</summary>
sealed class WingTrialResult : PlayerScene
{
    protected override void Fill()
    {
        Show("""<Sprite picture="isles" margin="0" squeeze="true"/>""");
        var vWing = Rows<G_WingData>().ElementAt(7);
        var vResult = Open<G_UIWingTrialResultViewCtrl>("Prefebs/UI/Companions/wing_trial_result");
        bool bWon = With != "lost";
        Step("end the trial", () => vResult.ResetCtrl(bWon, bWon ? [new G_UILootInfoClass { a_iSubType = (int)GT_ProbTargetType.Wing, a_iID = vWing.a_iID }] : []));
        Pause(0.5f);
        // A lost trial passes at once, since it has no new pair to name.
        Check("the new pair is named", () => !bWon || Text(vResult, "m_vLabel_gain_item")!.Contains(G_Text.Get(vWing.a_strNameTextKey)));
    }
}
