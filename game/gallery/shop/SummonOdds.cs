/*
 * Opens the summons through SummonScene's helper and asks for the odds from there.
 */
namespace Lanternfall.Gallery;

/// <summary>What comes how often.</summary>
sealed class SummonOdds : SummonScene
{
    protected override void Play()
    {
        OpenSummon();
        Step("ask for the odds", () => Summon.OnTouchedSpawnPercetInfo());
        Pause(0.4f);
    }
}
