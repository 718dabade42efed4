/*
 * Plays simulated journeys with a fixed seed and checks that the hero gets on. Each test owns a
 * Journey and moves its time on with Play, in seconds. The outcome is then read from static state:
 * Diary for the road, the game's managers for a mine.
 */
using Lanternfall.Bench;
using Xunit;

namespace Lanternfall.Tests.Content;

public class FirstMinutesTests
{
    [Theory, InlineData(GT_ServerIndex.Global), InlineData(GT_ServerIndex.KR)]
    public void A_new_player_beats_a_boss_in_the_first_minute_and_never_hangs_on_a_stage(GT_ServerIndex region)
    {
        using var journey = new Journey(region, seed: 1);
        journey.Play(60);
        Assert.InRange(Diary.Stages, 1, int.MaxValue);
        // Each further window of 120 seconds must raise the count; the last may begin just before
        // 600 and run past it.
        while (journey.Seconds < 600)
        {
            int before = Diary.Stages;
            journey.Play(120);
            Assert.True(Diary.Stages > before, $"no way on from {Diary.Place} after {journey.Seconds / 60} minutes");
        }
    }

    /// <summary>Where monsters hurt, the mines have no clock: they must end for the weak, too.</summary>
    [Theory, InlineData(1, true), InlineData(8, false)]
    public void Where_monsters_hurt_a_mine_is_won_or_fells_the_hero_within_a_minute(int stair, bool won)
    {
        using var journey = new Journey(GT_ServerIndex.KR, seed: 1);
        journey.Play(420);
        G_GameMGR.a_instance.StartGameMode(GT_FieldType.Dungeon_Normal, GT_FieldSubType.Dungeon_KingsArsenal, 0, stair);
        // The dungeon's controller must exist after these seconds: the loop reads it unchecked.
        journey.Play(5);
        var field = G_GameFieldMGR.a_instance;
        for (int second = 0; second < 60 && !field.m_vFieldDungeonCtrl!.a_bStageEnd; second++)
            journey.Play(1);
        Assert.True(field.m_vFieldDungeonCtrl!.a_bStageEnd);
        Assert.Equal(won, field.m_vCharUnit!.m_bAlive);
    }
}
