/*
 * Checks that switching on the automatic summons is enough to reach the next stage, without
 * further input.
 */
using Xunit;

namespace Lanternfall.Tests.Game.App;

public class NormalStageTests : PlayedGame
{
    static G_UIFieldNormalModeCtrl Hud => G_GameMGR.a_instance.m_vGameSceneCtrl!.m_vNormalModeUI!;

    [Fact]
    public void With_the_boss_called_by_itself_the_road_goes_on_untouched()
    {
        // Gives 0 as long as no stage has been loaded.
        int Stage() => Field.m_vFieldNormalCtrl!.a_vCurrentStageData?.a_iID ?? 0;
        Host.RunUntil(() => Stage() != 0, 10);
        int iFirst = Stage();
        Hud.OnBtnAutoSummonState();
        Assert.True(Host.RunUntil(() => Stage() == iFirst + 1, 200));
    }
}
