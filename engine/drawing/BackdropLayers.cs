namespace Lanternfall.Engine;

/// <summary>
/// Draws backdrops. Each layer moves with its own share of the camera and repeats itself sideways without
/// end; only the rows that it fills are kept and drawn.
/// </summary>
internal sealed partial class BackdropLayers(ITextures textures)
{
    /// <summary>Units after which a layer repeats itself.</summary>
    const float Period = 2048;

    /// <summary>Pixels a unit at most: older cards have no wider textures than 8192.</summary>
    const float Finest = 4;

    static readonly (string Name, float Share)[] layers = [("1-sky", 0.05f), ("2-far", 0.2f), ("3-middle", 0.5f), ("4-near", 1), ("5-fore", 1.3f)];

    /// <summary>Rows that are drawn together, and where they lie in the texture as shares of its height.</summary>
    /// <param name="Solid">Hides all that lies behind.</param>
    readonly record struct Strip(uint Texture, float Top, float Bottom, float From, float To, bool Solid);

    /// <param name="first">Number of a layer, 0 to 4, up to but without <paramref name="end"/>.</param>
    public void Draw(DrawList list, string name, int first, int end, in FlatView view)
    {
        if (name.Length == 0)
            return;
        var shown = Find(name, MathF.Min(list.Sharpness, Finest)).Layers;
        Span<float> hidden = stackalloc float[layers.Length];
        FindHidden(shown, view, hidden);
        list.Place = Matrix3x2.Identity;
        for (int i = first; i < end; i++)
            foreach (var strip in shown[i])
                Draw(list, strip, layers[i].Share, hidden[i], view);
    }

    /// <summary>Up to which height each layer lies behind the solid rows of nearer ones, which reach down to the rim of the picture.</summary>
    static void FindHidden(List<Strip>[] shown, in FlatView view, Span<float> hidden)
    {
        float top = -ScreenSpace.Height / 2;
        for (int i = layers.Length - 1; i >= 0; i--)
        {
            hidden[i] = top;
            for (int j = shown[i].Count - 1; j >= 0; j--)
                if (shown[i][j] is { Solid: true } strip && (strip.Bottom >= ScreenSpace.Height || HeightOf(strip.Bottom, layers[i].Share, view) <= top))
                    top = MathF.Max(top, HeightOf(strip.Top, layers[i].Share, view));
        }
    }

    /// <summary>Zooming keeps the ground in its place; a shake moves near layers more than far ones.</summary>
    static float HeightOf(float row, float share, in FlatView view) =>
        FlatView.Ground + (ScreenSpace.Height / 2 - row - FlatView.Ground) * view.Zoom - view.Shake * view.Unit * share;

    static void Draw(DrawList list, in Strip strip, float share, float hidden, in FlatView view)
    {
        var half = new Vector2(ScreenSpace.Width, ScreenSpace.Height) / 2;
        float zoom = view.Zoom;
        // In the layer's own units: the drawing's left edge stands in the middle of the world's left end.
        float left = share * FlatView.RestingUnit * (view.CameraX + 10) + 640 - half.X / zoom;
        float bottom = HeightOf(strip.Bottom, share, view);
        var area = new Rect(-half.X, bottom, half.X * 2, HeightOf(strip.Top, share, view) - bottom);
        float from = strip.From, to = strip.To, texel = (to - from) / area.Height;
        // What ends at the rim of the picture goes on beyond it: shaking shows no gap.
        if (strip.Bottom >= ScreenSpace.Height && area.Y > -half.Y)
        {
            to += (area.Y + half.Y) * texel;
            area = new Rect(area.X, -half.Y, area.Width, area.Top + half.Y);
        }
        if (strip.Top <= 0 && area.Top < half.Y)
        {
            from -= (half.Y - area.Top) * texel;
            area = area with { Height = half.Y - area.Y };
        }
        // One unit more is drawn, so that no gap can open between the two.
        float cut = hidden - 1 - area.Y;
        if (cut >= area.Height)
            return;
        if (cut > 0)
        {
            to -= cut * texel;
            area = area with { Y = area.Y + cut, Height = area.Height - cut };
        }
        // Piece by piece up to where the drawing repeats itself.
        for (float x = -half.X, at = left - MathF.Floor(left / Period) * Period; x < half.X; at = 0)
        {
            float width = MathF.Min(half.X - x, (Period - at) * zoom);
            list.Texture(strip.Texture, area with { X = x, Width = width }, new Vector2(at / Period, from), new Vector2((at + width / zoom) / Period, to), strip.Solid);
            x += width;
        }
    }
}
