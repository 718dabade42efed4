namespace Lanternfall.Engine;

/// <summary>
/// Draws backdrops: five planes, one behind the other. Each moves with its own share of the camera and repeats itself
/// sideways without end; only the rows that it fills are kept and drawn.
/// </summary>
internal sealed partial class BackdropPlanes(ITextures textures)
{
    /// <summary>Units after which a plane repeats itself.</summary>
    const float Period = 2048;

    /// <summary>Pixels a unit at most: older cards have no wider textures than 8192.</summary>
    const float Finest = 4;

    /// <summary>Pixels a unit on a screen of 1440 lines.</summary>
    const float FinePixels = 2;

    static readonly (string Name, float Share)[] planes = [("1-sky", 0.05f), ("2-far", 0.2f), ("3-middle", 0.5f), ("4-near", 1), ("5-fore", 1.3f)];

    /// <summary>An upright piece of a plane, and which rows of the texture it shows as shares of its height.</summary>
    /// <param name="Solid">Hides all that lies behind.</param>
    readonly record struct Piece(uint Texture, float Left, float Top, float Right, float Bottom, float From, float To, bool Solid)
    {
        public bool IsWhole => Right - Left >= Period;
    }

    /// <param name="first">Number of a plane, 0 to 4, up to but without <paramref name="end"/>.</param>
    public void Draw(DrawList list, string name, int first, int end, in FlatView view)
    {
        if (name.Length == 0)
            return;
        var shown = Find(name, MathF.Min(list.Sharpness, Finest)).Planes;
        Span<float> hidden = stackalloc float[planes.Length];
        FindHidden(list, shown, view, hidden);
        list.Place = Matrix3x2.Identity;
        for (int i = first; i < end; i++)
            foreach (var piece in shown[i])
                Draw(list, piece, planes[i].Share, hidden[i], view);
    }

    /// <summary>Up to which height each plane lies behind the solid rows of nearer ones, which reach down to the rim of the picture.</summary>
    static void FindHidden(DrawList list, List<Piece>[] shown, in FlatView view, Span<float> hidden)
    {
        float top = -ScreenSpace.Height / 2;
        for (int i = planes.Length - 1; i >= 0; i--)
        {
            hidden[i] = top;
            float shake = ShakeOf(list, planes[i].Share, view);
            for (int j = shown[i].Count - 1; j >= 0; j--)
                if (shown[i][j] is { Solid: true, IsWhole: true } piece && (piece.Bottom >= ScreenSpace.Height || HeightOf(piece.Bottom, shake, view) <= top))
                    top = MathF.Max(top, HeightOf(piece.Top, shake, view));
        }
    }

    /// <summary>Zooming keeps the ground in its place.</summary>
    static float HeightOf(float row, float shake, in FlatView view) =>
        FlatView.Ground + (ScreenSpace.Height / 2 - row - FlatView.Ground) * view.Zoom - shake;

    /// <summary>A shake moves near planes more than far ones.</summary>
    static float ShakeOf(DrawList list, float share, in FlatView view) => OnPixels(list, view.Shake * view.Unit * share);

    /// <summary>
    /// PERF: pixels of a drawing that lie on those of the screen take half the work. Where they are fine, nobody sees that a plane
    /// moves by whole ones.
    /// </summary>
    static float OnPixels(DrawList list, float way) => list.PixelsPerUnit < FinePixels ? way : MathF.Round(way * list.PixelsPerUnit) / list.PixelsPerUnit;

    static void Draw(DrawList list, in Piece piece, float share, float hidden, in FlatView view)
    {
        var half = new Vector2(ScreenSpace.Width, ScreenSpace.Height) / 2;
        float zoom = view.Zoom, shake = ShakeOf(list, share, view), top = HeightOf(piece.Top, shake, view), bottom = HeightOf(piece.Bottom, shake, view);
        float from = piece.From, to = piece.To, texel = (to - from) / (top - bottom);
        // What ends at the rim of the picture goes on beyond it: shaking shows no gap.
        if (piece.Bottom >= ScreenSpace.Height && bottom > -half.Y)
        {
            to += (bottom + half.Y) * texel;
            bottom = -half.Y;
        }
        if (piece.Top <= 0 && top < half.Y)
        {
            from -= (half.Y - top) * texel;
            top = half.Y;
        }
        // One unit more is drawn, so that no gap can open between the two.
        float cut = hidden - 1 - bottom;
        if (cut >= top - bottom)
            return;
        if (cut > 0)
        {
            to -= cut * texel;
            bottom += cut;
        }
        // In the plane's own units: the drawing's left edge stands in the middle of the world's left end.
        float left = OnPixels(list, share * FlatView.RestingUnit * (view.CameraX + 10) + 640 - half.X / zoom);
        // Again and again, up to the right edge. Neighbours reckon their common edge alike, so that no gap can open there either.
        for (float start = left - MathF.Floor(left / Period) * Period; start > -2 * half.X / zoom; start -= Period)
        {
            float x = (piece.Left - start) * zoom - half.X, right = (piece.Right - start) * zoom - half.X;
            float seen = MathF.Max(x, -half.X), end = MathF.Min(right, half.X);
            if (end > seen)
                list.Texture(piece.Texture, new Vector2(seen, top), new Vector2(end, bottom),
                    new Vector2((piece.Left + (seen - x) / zoom) / Period, from), new Vector2((piece.Right - (right - end) / zoom) / Period, to), piece.Solid);
        }
    }
}
