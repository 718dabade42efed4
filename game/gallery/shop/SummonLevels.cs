/*
 * Opens the summons and their level rewards and, with "taken", receives one.
 */
namespace Lanternfall.Gallery;

/// <summary>The rewards of summon levels, one of them just taken.</summary>
sealed class SummonLevels : SummonScene
{
    protected override void Play()
    {
        OpenSummon();
        Step("look at the rewards", () => Summon.OnTouchedLevelReward());
        Pause(0.4f);
        // SummonScene.Prepare sets this 3 as the record's last argument, so merely looking has not
        // moved it.
        Check("some wait", () => Player.a_vUserShopData.m_dicSpawnData[GT_SpawnTabType.Weapon].m_iRewardLevel == 3);
        if (With != "taken")
            return;
        Step("take one", () => Summon.Object.GetComponentBelow<G_UIPopupSpawnRewardInfo>()!.TouchedReceive());
        Pause(0.5f);
    }
}
