namespace Lanternfall.Gallery;

/// <summary>The main menu of a new player with where the hero may go.</summary>
sealed class HudMenus : RunningGame
{
    protected override void Play()
    {
        Step("where the hero may go", () => Hud.OnTouchedChallenge());
        Pause(0.5f);
    }
}

/// <summary>What is needed now and then.</summary>
sealed class HudMore : RunningGame
{
    protected override void Play()
    {
        Step("open it", () => Hud.OnBtnMenuOpen());
        Pause(0.5f);
    }
}

/// <summary>The first quest is done, and its reward waits.</summary>
sealed class HudQuestDone : RunningGame
{
    protected override void Play()
    {
        Step("do it", () =>
        {
            var vQuest = Scene.m_vAccountSystemUI.m_vGuideQuestInfoCtrl!.a_vData!;
            Player.a_vUserMissionData.UpdateGuideQuest(vQuest.a_eType, vQuest.a_iTargetValue, vQuest.a_iConditionValue, false);
        });
        Pause(0.5f);
    }
}
