namespace Lanternfall;

public class G_DestroyOverTime : G_Object
{
    /// <summary>Seconds of game time that the object lives.</summary>
    public float m_fTime;

    protected override void OnCreated() => StartRoutine(DestroyDelay(m_fTime));
}
