/*
 * Opens the list of final values from the battle power display and checks that exactly 24 rows
 * appear, for a player as far on as the command line asks.
 */
namespace Lanternfall.Gallery;

/// <summary>The sign with all final values, beside the fight.</summary>
sealed class Strength : RunningGame
{
    protected override void Prepare() => GrownPlayer.GrowOrBegin(GrownPlayer.Asked);

    protected override void Play()
    {
        Step("touch the battle power", () => Scene.m_vAccountSystemUI.OnBtnCharacterDetailInfo());
        Check("a row for each value that this region shows", () => Scene.m_vAccountSystemUI.Object.GetComponentsBelow<G_Mirt_UIStatusInfoItemCtrl>().Count == 24);
        Pause(0.3f);
    }
}
