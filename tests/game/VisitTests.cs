/*
 * Lets a seeded journey play, sends its visitor on one walk, and then judges the errors logged
 * meanwhile and the windows he has seen. Error lines that contain "URL :" are let through.
 */
using Lanternfall.Bench;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The beginning of what <c>bench -- visit</c> plays for a month.</summary>
public class VisitTests
{
    [Fact]
    public void A_curious_newcomer_finds_his_way_through_every_open_door_and_back()
    {
        var vErrors = new List<string>();
        void Listen(LogLevel eLevel, string strLine)
        {
            // The lock keeps the list whole if lines are logged from several threads.
            if (eLevel >= LogLevel.Error)
                lock (vErrors)
                    vErrors.Add(strLine);
        }
        using var vJourney = new Journey(GT_ServerIndex.Global, seed: 1);
        // Listening begins only now, so errors logged while the journey is being built don't
        // count.
        Log.Written += Listen;
        try
        {
            vJourney.Play(300);
            vJourney.Visitor.Walk("first");
        }
        finally
        {
            // The event outlives the test, so the listener must go even when the play throws.
            Log.Written -= Listen;
        }
        // This player plays alone.
        Assert.DoesNotContain(vErrors, v => !v.Contains("URL :", StringComparison.Ordinal));
        // What remains are the names not seen, so a failure shows which windows were missed.
        string[] arrayMissing = [.. new[]
        {
            nameof(G_Mirt_UIPopupGrowth), nameof(G_Mirt_UIPopupSkill), nameof(G_Mirt_UIPopupEquipment), nameof(G_Mirt_UIPopupSummon),
            nameof(G_Mirt_UIPopupPackageShop), nameof(G_UIPopupStageMove), nameof(G_Mirt_UIPopupRanking), nameof(G_Mirt_UIPopupOption),
        }.Except(vJourney.Visitor.Seen.Keys)];
        Assert.Empty(arrayMissing);
    }
}
