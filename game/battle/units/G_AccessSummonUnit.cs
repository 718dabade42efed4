namespace Lanternfall;

/// <summary>A companion that comes into view with a camera ride and strikes what the character strikes.</summary>
public class G_AccessSummonUnit : G_UnitBase
{
    public void Show() { }
    public void Hide() { }
    public void PlayStartParticle() { }
    public void PlayFinishParticle() { }
    public void SummonEnd() { }
}
