/*
 * Checks how frames of any length are cut into fixed steps of game time, and where moved objects
 * are drawn between steps. The tests set Host.FrameTime and Time.Scale, run frames, and count the
 * steps a Recorder has noted or compare positions.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class ClockTests : EngineTest
{
    /// <summary>
    /// The steps are frames * frame length * scale / 0.02, such as 50 * 0.02 * 0.4 / 0.02 = 20. A
    /// single frame of 5 s gives 12 steps instead of 250, so one long frame can't set off a flood
    /// of them.
    /// </summary>
    [Theory]
    // Frame length, time scale, frames, steps.
    [InlineData(0.02, 1, 50, 50)]
    [InlineData(1 / 60.0, 1, 60, 50)]
    [InlineData(1 / 144.0, 1, 144, 50)]
    [InlineData(0.1, 1, 10, 50)]
    [InlineData(0.02, 0.4f, 50, 20)]
    [InlineData(0.02, 0, 50, 0)]
    [InlineData(5, 1, 1, 12)]
    public void Steps_follow_scaled_time_whatever_the_frame_rate(double frame, float scale, int frames, int steps)
    {
        // Empties the log that all Recorders share.
        Recorder.Take();
        new SceneObject("a").AddComponent<Recorder>();
        Host.FrameTime = frame;
        Time.Scale = scale;
        for (int i = 0; i < frames; i++)
            Host.Frame();
        Assert.Equal(steps, Recorder.Take().Count(h => h == "a step"));
    }

    [Fact]
    public void Fifty_steps_add_up_to_a_second_in_single_precision()
    {
        float sum = 0;
        int steps = 0;
        while (sum < 1)
        {
            sum += Time.FixedStep;
            steps++;
        }
        // Rounding that left the sum just below 1 after 50 additions would show here as a 51st
        // step.
        Assert.Equal(50, steps);
    }

    [Fact]
    public void What_steps_have_moved_is_drawn_between_its_last_two_places_unless_it_jumped()
    {
        var mover = new SceneObject("mover").AddComponent<Recorder>();
        var rider = new SceneObject("rider", mover.Object);
        mover.On["step"] = () => mover.Object.LocalPosition += new System.Numerics.Vector3(1, 0, 0);
        Host.FrameTime = 0.03;
        Host.Frame();
        // 0.03 s hold one step and half of the next, so the rider is drawn halfway between 0 and
        // 1, following its parent.
        Assert.Equal((1f, 0.5f), (rider.Position.X, rider.DrawnPosition.X), Near);
        mover.On["step"] = () => mover.Object.LocalPosition += new System.Numerics.Vector3(5, 0, 0);
        Host.Frame();
        Host.FrameTime = 0.01;
        Host.Frame();
        // The remaining 0.01 s and the new 0.03 s give two steps, 1 + 5 + 5 = 11. Half a step
        // later a smooth move would be drawn at 8.5, but steps of 5 count as jumps and show the
        // last place.
        Assert.Equal((11f, 11f), (rider.Position.X, rider.DrawnPosition.X), Near);

        static bool Near((float, float) a, (float, float) b) => Math.Abs(a.Item1 - b.Item1) + Math.Abs(a.Item2 - b.Item2) < 1e-4;
    }
}
