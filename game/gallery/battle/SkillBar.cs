/*
 * Shows the skill bar with its dash and ride buttons for a hero without monsters. Level and
 * presets are set before the hero and the controls are made and reset, so that both are in place
 * by then. The steps then work the buttons directly and refresh the controls after changing the
 * hero's values.
 */
namespace Lanternfall.Gallery;

/// <summary>The skill bar with skills, an empty and a locked slot, and the buttons beside it.</summary>
sealed class SkillBar : PlayerScene
{
    protected override void Fill()
    {
        Player.a_vUserAccountData.m_iLevel = 40;
        // Each preset gets the same four skills in its first four slots.
        foreach (var vPreset in Player.a_vUserSkillEquippedData.m_dicPresetList.Values)
            (vPreset[0], vPreset[1], vPreset[2], vPreset[3]) = (1002, 1016, 1019, 1028);
        var vHero = Templates.Create(G_Constant.m_strCharacterBase)!.GetComponent<G_CharacterUnit>()!;
        G_GameFieldMGR.a_instance.m_vCharUnit = vHero;
        vHero.ResetUnit();
        vHero.Init(GT_TeamType.Alliance, null);

        Show("""<Sprite picture="popup_sky" squeeze="true" margin="0"/>""");
        var vBar = Open<G_UISkillSystemCtrl>("Prefebs/UI/HUD/skill_bar");
        var vDash = Open<G_UIDashButtonCtrl>("Prefebs/UI/HUD/dash_button");
        var vRide = Open<G_UIRideButtonCtrl>("Prefebs/UI/HUD/ride_button");
        vDash.Object.LocalPosition = new Vector3(285, -20, 0);
        vRide.Object.LocalPosition = new Vector3(359, -20, 0);
        vBar.InitCtrl();
        vBar.ResetCtrl();
        vRide.ResetCtrl();
        var vSlots = vBar.Object.GetComponentsBelow<G_UISkillSlotCtrl>();
        Pause(1.1f);
        Check("skills are ready", () => vHero.m_vSkillUseList.Count == 0);
        Step("dash", vDash.Initialize);
        Step("a second to wait", () => vBar.UpdateUserSkills(true));
        Pause(1.5f);
        Step("half of the ride gauge", () =>
        {
            (vHero.m_fRidePoint, vHero.m_fRideMaxPoint) = (50, 100);
            // The gauge was set on the hero directly, so the button is told to update itself.
            vRide.UpdateCtrl();
        });
        Step("other skills", () => vBar.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched(2));
        Pause(6);
        Step("full ride gauge", () =>
        {
            vHero.m_fRidePoint = 100;
            vRide.UpdateCtrl();
        });
        Step("automatic", () => vBar.Object.GetComponentBelow<G_UIAutoButtonCtrl>()!.SetState(true));
        // The pattern doesn't match null, so a fourth slot without a skill control fails here, as
        // does one with a cool time of 10 or less.
        Check("big skills still cool down", () => vSlots[3].a_vSkillUseCtrl is { m_fCoolTime: > 10 });
    }
}
