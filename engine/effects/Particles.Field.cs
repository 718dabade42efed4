namespace Lanternfall.Engine;

// What an effect does to the picture around it. The fight goes on underneath.
public partial class Particles
{
    /// <summary>Figures that stand closer than this, in units of the world, take part in a hit.</summary>
    const float TakesPart = 2.2f;

    /// <summary>Called once before the first picture of each playing.</summary>
    internal void TouchFigures(ReadOnlySpan<WorldItems.Item> items)
    {
        if (!fresh || !Shows || Alone)
            return;
        fresh = false;
        if (Found!.Hold > 0)
            foreach (ref readonly var item in items)
                if (item.Thing is Figure figure && MathF.Abs(figure.Object.Position.X - Object.Position.X) < TakesPart)
                    figure.Freeze(Found.Hold);
        if (Found.Echo is { } echo)
            foreach (var figure in Unit.GetComponentsBelow<Figure>())
                figure.LeaveEcho(echo);
    }

    /// <summary>The colour over what is behind the figures.</summary>
    internal Color Veil => Shows && !Alone && Found!.Dim is { } dim ? DimNow(dim) : Color.Clear;

    Color DimNow(FieldDim dim)
    {
        float age = (float)(Clock - start);
        return dim.Color with { A = dim.Alpha * Math.Clamp(MathF.Min(age / 0.1f, (dim.Length - age) / 0.25f), 0, 1) };
    }

    /// <summary>How far the picture is shaken now, in screen units.</summary>
    internal Vector2 Shaking
    {
        get
        {
            if (!Shows || Alone || Found!.Shake is not { } shake)
                return default;
            float age = (float)(Clock - start) - shake.Start;
            if (age < 0 || age >= shake.Length)
                return default;
            float reach = shake.Reach * (1 - age / shake.Length);
            return new Vector2(MathF.Sin(age * 97), MathF.Cos(age * 131)) * reach;
        }
    }
}
