namespace Lanternfall.Engine;

/// <summary>Shows a share from 0 to 1 by filling or stretching its foreground.</summary>
public class ProgressBar : Component
{
    float value;

    /// <summary>Kept between 0 and 1; what is no number counts as 0.</summary>
    public float Value
    {
        get => value;
        set => this.value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    }
}
