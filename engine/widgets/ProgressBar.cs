namespace Lanternfall.Engine;

/// <summary>Shows a share from 0 to 1 by a filling in a groove.</summary>
public class ProgressBar : Widget
{
    /// <summary>Groove that stays free around the filling, for a bar of the groove's own height.</summary>
    const float Rim = 3;

    /// <summary>Seconds that the filling takes to follow.</summary>
    const float FollowTime = 0.3f;

    float value;
    float shownValue = float.NaN;
    double shownAt;

    /// <summary>Kept between 0 and 1; what is no number counts as 0.</summary>
    public float Value
    {
        get => value;
        set => this.value = float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);
    }

    public string Picture { get; set; } = "track";
    public string Filling { get; set; } = "fill_gauge";

    protected override Vector2 Fit(float? width, float? height) => new(200, 24);

    protected override void OnDisabled() => shownValue = float.NaN;

    protected override void Draw(DrawList list)
    {
        var area = Area;
        var color = PictureColor;
        float rim = 0;
        if (Pictures.Find(Picture, this) is { } track)
        {
            list.Picture(track, area, color);
            rim = Rim * area.Height / track.Size.Y;
        }
        Follow();
        if (Pictures.Find(Filling, this) is not { } filling || shownValue <= 0)
            return;
        float width = (area.Width - 2 * rim) * shownValue, height = area.Height - 2 * rim;
        // Narrower than its two round ends, the filling shrinks as a whole.
        float narrow = MathF.Min(1, width / height);
        list.Picture(filling, new Rect(area.X + rim, area.Center.Y - height * narrow / 2, width, height * narrow), color);
    }

    /// <summary>Only the picture is late; <see cref="Value"/> is not.</summary>
    void Follow()
    {
        double now = Object.Tree.Clock.RealNow;
        float passed = (float)(now - shownAt);
        shownAt = now;
        shownValue = float.IsNaN(shownValue) || MathF.Abs(value - shownValue) < 0.001f ? value
            : value + (shownValue - value) * MathF.Exp(-passed * 4 / FollowTime);
    }
}
