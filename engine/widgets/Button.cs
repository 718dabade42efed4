namespace Lanternfall.Engine;

/// <summary>A touch area that gives way under the finger, with everything on it.</summary>
public class Button : TouchArea, IShifting
{
    const float Sink = 3, Smaller = 0.97f, Rebound = 1.03f, DownTime = 0.06f, UpTime = 0.12f;

    double changed = double.NegativeInfinity;

    /// <summary>Multiplied with the button's own picture while it is held.</summary>
    public Color PressedColor { get; set; } = Color.White;

    internal Color Tint => Color.Lerp(Color.White, PressedColor, IsPressed ? Share(DownTime) : 1 - Share(UpTime));

    internal override void Press()
    {
        changed = Object.Tree.Clock.RealNow;
        base.Press();
    }

    internal override void Release()
    {
        changed = Object.Tree.Clock.RealNow;
        base.Release();
    }

    void IShifting.Shift(ref Matrix3x2 shift, ref float alpha)
    {
        float share = Share(IsPressed ? DownTime : UpTime);
        if (!IsPressed && share == 1)
            return;
        float sink = Sink * (IsPressed ? share : 1 - share);
        float scale = IsPressed ? float.Lerp(1, Smaller, share)
            : share < 0.6f ? float.Lerp(Smaller, Rebound, share / 0.6f)
            : float.Lerp(Rebound, 1, (share - 0.6f) / 0.4f);
        var place = ScreenSpace.PlaceOf(Object);
        shift = Matrix3x2.CreateScale(scale, Vector2.Transform(Box.Center, place)) * Matrix3x2.CreateTranslation(0, -sink * place.M22) * shift;
    }

    /// <summary>0 to 1: how much of the movement has passed.</summary>
    float Share(float length) => MathF.Min(1, (float)(Object.Tree.Clock.RealNow - changed) / length);
}
