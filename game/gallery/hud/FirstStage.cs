namespace Lanternfall.Gallery;

/// <summary>The game as a new player has it who has learned the first steps.</summary>
sealed class FirstStage : RunningGame
{
    protected override void Prepare() => GameWithoutTitle.TeachFirstSteps();

    protected override void Play() { }
}
