namespace Lanternfall.Engine;

public sealed partial class DrawList
{
    // Scales at which things come to rest. In between, while something grows or shrinks, the next larger one
    // is drawn smaller, so that a movement doesn't draw every picture anew.
    static readonly float[] restingScales = [0.25f, 0.4f, 0.5f, 0.6f, 0.667f, 0.75f, 0.8f, 1, 1.25f, 1.5f, 2, 3, 4];

    /// <summary>A picture over that area: its edges keep their size if it has slices, otherwise it is stretched.</summary>
    public void Picture(Picture picture, Rect area, Color color, Look look = Look.Plain) =>
        Filled(picture, area, FillKind.Horizontal, 1, color, look);

    /// <summary>
    /// Only a share of the picture: from the left, from below, or what is left of a full turn that runs off
    /// clockwise from the top.
    /// </summary>
    public void Filled(Picture picture, Rect area, FillKind kind, float share, Color color, Look look = Look.Plain)
    {
        if (area.Width <= 0 || area.Height <= 0 || share <= 0)
            return;
        var size = picture.Size;
        var edges = picture.Margins;
        float scale = MathF.Max(area.Width / size.X, area.Height / size.Y);
        if (picture.Stretch == Stretch.Height)
            scale = area.Height / size.Y;
        else if (picture.Stretch == Stretch.Width)
            scale = area.Width / size.X;
        else if (picture.Stretch == Stretch.Nine)
            scale = ScaleOfEdges(edges, area);
        if (atlas.Find(picture.Artwork, scale * RestingScale * Sharpness) is not { } raster)
            return;

        uint tint = Pack(color, look == Look.Glow), bytes = look switch { Look.White => 0xFFu, Look.Grey => 0xFF00u, _ => 0u };
        if (kind == FillKind.Radial && share < 1)
        {
            Wedge(raster, area, share, tint, bytes);
            return;
        }
        // In the picture's own units, y down; the middle pieces stretch.
        Span<float> columns = [0, edges.Left, size.X - edges.Right, size.X], rows = [0, edges.Top, size.Y - edges.Bottom, size.Y];
        Span<float> x = [area.X, area.X + edges.Left * scale, area.Right - edges.Right * scale, area.Right];
        Span<float> y = [area.Top, area.Top - edges.Top * scale, area.Y + edges.Bottom * scale, area.Y];
        Squeeze(x);
        Squeeze(y);
        if (IsUpright)
            for (int i = 0; i < 4; i++)
            {
                var edge = Snap(new Vector2(x[i], y[i]));
                (x[i], y[i]) = (edge.X, edge.Y);
            }
        if (share < 1)
        {
            if (kind == FillKind.Horizontal)
                CutEnd(x, columns, x[0] + (x[3] - x[0]) * share);
            else
                CutStart(y, rows, y[3] + (y[0] - y[3]) * share);
        }
        var texel = (raster.To - raster.From) / size;
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row] > y[row + 1])
                    Piece(raster, new Vector2(x[column], y[row]), new Vector2(x[column + 1], y[row + 1]),
                        raster.From + new Vector2(columns[column], rows[row]) * texel,
                        raster.From + new Vector2(columns[column + 1], rows[row + 1]) * texel, tint, bytes);
    }

    /// <summary>1, or the step below at which both edges have room: corners are never crushed.</summary>
    static float ScaleOfEdges(Margins edges, Rect area)
    {
        float most = MathF.Min(area.Width / MathF.Max(edges.Left + edges.Right, 0.01f), area.Height / MathF.Max(edges.Top + edges.Bottom, 0.01f));
        return most >= 1 ? 1 : most >= 0.75f ? 0.75f : most >= 0.5f ? 0.5f : most;
    }

    /// <summary>Ends that would overlap meet instead.</summary>
    static void Squeeze(Span<float> stops)
    {
        if ((stops[2] - stops[1]) * (stops[3] - stops[0]) >= 0)
            return;
        float first = stops[1] - stops[0], last = stops[3] - stops[2];
        stops[1] = stops[2] = stops[0] + (stops[3] - stops[0]) * first / (first + last);
    }

    static void CutEnd(Span<float> stops, Span<float> texels, float end)
    {
        for (int i = 1; i < 4; i++)
            if (stops[i] > end)
            {
                float width = stops[i] - stops[i - 1];
                texels[i] = width <= 0 ? texels[i - 1] : texels[i - 1] + (texels[i] - texels[i - 1]) * MathF.Max(0, end - stops[i - 1]) / width;
                stops[i] = MathF.Max(end, stops[i - 1]);
            }
    }

    /// <summary>Cuts off the upper part; the stops go down.</summary>
    static void CutStart(Span<float> stops, Span<float> texels, float start)
    {
        for (int i = 2; i >= 0; i--)
            if (stops[i] > start)
            {
                float height = stops[i] - stops[i + 1];
                texels[i] = height <= 0 ? texels[i + 1] : texels[i + 1] - (texels[i + 1] - texels[i]) * MathF.Max(0, start - stops[i + 1]) / height;
                stops[i] = MathF.Max(start, stops[i + 1]);
            }
    }

    void Wedge(Raster raster, Rect area, float share, uint tint, uint look)
    {
        // The corners of the box as shares of a turn, and its end.
        float corner = MathF.Atan2(area.Width, area.Height) / MathF.Tau, from = 1 - share;
        foreach (float stop in (ReadOnlySpan<float>)[corner, 0.5f - corner, 0.5f + corner, 1 - corner, 1])
            if (stop > from)
            {
                Triangle(raster, area, Rim(area, from), Rim(area, stop), tint, look);
                from = stop;
            }
    }

    /// <summary>Where a hand that has turned so far, clockwise from the top, meets the rim of the box.</summary>
    static Vector2 Rim(Rect area, float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return area.Center + new Vector2(sin, cos) * MathF.Min(area.Width / 2 / MathF.Max(MathF.Abs(sin), 1e-6f), area.Height / 2 / MathF.Max(MathF.Abs(cos), 1e-6f));
    }

    /// <summary>From the middle of the picture to two points on its rim.</summary>
    void Triangle(Raster raster, Rect area, Vector2 from, Vector2 to, uint tint, uint look)
    {
        if (tint == 0 || clip == Scissor.Nothing)
            return;
        var corners = into.Add(raster.Page!.Texture, clip, ShadingFor(look));
        Span<Vector2> points = [area.Center, from, to, to];
        for (int i = 0; i < 4; i++)
        {
            var share = (points[i] - new Vector2(area.X, area.Top)) / new Vector2(area.Width, -area.Height);
            corners[i] = new Vertex { At = Vector2.Transform(points[i], toPixels), Texel = raster.From + share * (raster.To - raster.From), Tint = tint, Look = look };
        }
    }

    /// <summary>
    /// Pixels a drawing unit at which the parts of a figure are drawn here, in steps of a fifth. Half as many
    /// again as are shown: parts are turned, and lines stay as sharp as in the drawing. The fine pixels of a
    /// large screen don't need that.
    /// </summary>
    internal float ScaleOfParts
    {
        get
        {
            float scale = new Vector2(place.M11, place.M12).Length();
            return MathF.Max(Sharpness, MathF.Min(1.5f * Sharpness, 3)) * Figure.Unit * MathF.Pow(2, MathF.Ceiling(MathF.Log2(MathF.Max(scale, 0.2f)) * 4 - 0.1f) / 4);
        }
    }

    internal float RestingScale
    {
        get
        {
            float scale = new Vector2(place.M11, place.M12).Length();
            foreach (float resting in restingScales)
                if (scale <= resting * 1.02f)
                    return resting;
            return restingScales[^1];
        }
    }
}
