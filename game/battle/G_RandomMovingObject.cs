namespace Lanternfall;

/// <summary>Drifts between random points of a box and rests in between.</summary>
public class G_RandomMovingObject : G_Object
{
    public void Initialize() { }
}
