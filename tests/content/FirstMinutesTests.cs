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
        while (journey.Seconds < 600)
        {
            int before = Diary.Stages;
            journey.Play(120);
            Assert.True(Diary.Stages > before, $"no way on from {Diary.Place} after {journey.Seconds / 60} minutes");
        }
    }
}
