namespace Lanternfall.Engine;

/// <summary>Values of an object that run from one to another: the common part of tweens and clips.</summary>
internal interface IMotion
{
    (Vector3 From, Vector3 To)? Position { get; }
    (Vector3 From, Vector3 To)? Scale { get; }
    (float From, float To)? Alpha { get; }
    (Color From, Color To)? Tint { get; }
    (float From, float To)? Flash { get; }
    Ease Ease { get; }
}

internal static class Motions
{
    /// <param name="share">How much of the time has passed, 0 to 1.</param>
    public static void Show(this IMotion motion, SceneObject thing, float share)
    {
        float way = motion.Ease.At(share);
        if (motion.Position is var (fromPlace, toPlace))
            thing.LocalPosition = Vector3.Lerp(fromPlace, toPlace, way);
        if (motion.Scale is var (fromScale, toScale))
            thing.LocalScale = Vector3.Lerp(fromScale, toScale, way);
        if (motion.Alpha is var (fromAlpha, toAlpha))
            Fade(thing, Math.Clamp(float.Lerp(fromAlpha, toAlpha, way), 0, 1));
        if (motion.Tint is var (fromColor, toColor))
            Tint(thing, Color.Lerp(fromColor, toColor, way));
        if (motion.Flash is var (fromFlash, toFlash) && thing.GetComponent<Figure>() is { } figure)
            figure.Flash = Math.Clamp(float.Lerp(fromFlash, toFlash, way), 0, 1);
    }

    static void Fade(SceneObject thing, float alpha)
    {
        if (thing.GetComponent<Widget>() is { } widget)
            widget.Alpha = alpha;
        else if (thing.GetComponent<Panel>() is { } panel)
            panel.Alpha = alpha;
        else if (thing.GetComponent<Figure>() is { } figure)
            figure.Color = figure.Color with { A = alpha };
    }

    static void Tint(SceneObject thing, Color color)
    {
        if (thing.GetComponent<Widget>() is { } widget)
            widget.Color = color;
        else if (thing.GetComponent<Figure>() is { } figure)
            figure.Color = color;
    }
}
