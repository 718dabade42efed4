/*
 * Summons twice and turns the cards each time, the second time from the result popup itself.
 */
namespace Lanternfall.Gallery;

/// <summary>A summon and its cards; <c>--with x10</c> counts ten times as many, <c>--with skills</c> shows thirty small ones.</summary>
sealed class SummonResult : SummonScene
{
    protected override void Play()
    {
        OpenSummon(With == "skills" ? GT_UIShortcutType.Spawn_Skill : GT_UIShortcutType.None);
        if (With == "x10")
            Step("ten times as many", () => Summon.OnTouchedCount10Time());
        Step("summon", () =>
        {
            // Skills are summoned with the other button, on the tab chosen above.
            if (With == "skills")
                Summon.OnTouchedSpawn_2(false);
            else
                Summon.OnTouchedSpawn_1(false);
        });
        // Gives the result popup time to build its cards before they are counted.
        Pause(1.4f);
        Check("cards lie there", () => Result!.Object.GetComponentsBelow<G_UISpawnRewardItemCtrl>().Count > 0);
        Step("turn all", () => Result!.OnSkip());
        Pause(1);
        // Needs the first result still open, as Result is looked up anew here.
        Step("again", () => Result!.TouchedSpawn());
        Pause(0.5f);
        Step("turn all again", () => Result!.OnSkip());
        Pause(1);
    }
}
