namespace Lanternfall.Engine;

/// <summary>
/// What a window shows above and below a picture that is less high than the window: two drawings as wide as it,
/// which begin at the picture's edges. They are drawn once for a width, and only copied from then on.
/// </summary>
internal sealed class Surround(GraphicsCard card, Picture above, Picture below) : IDisposable
{
    Target top, bottom;
    int askedWidth;
    Task<(Pixels Above, Pixels Below)>? coming;

    public int Pending => coming is null ? 0 : 1;

    /// <summary>Takes in what has been drawn in the background, also while nothing of it shows.</summary>
    public void StartFrame()
    {
        if (coming is not { IsCompleted: true })
            return;
        Dispose();
        (top, bottom) = (TargetOf(coming.Result.Above), TargetOf(coming.Result.Below));
        coming = null;
    }

    /// <param name="atRest">The window isn't being resized: until then the drawings are stretched.</param>
    public void Show(Viewport view, bool atRest)
    {
        if (coming is null && (atRest || top.Frame == 0) && askedWidth != view.Width)
        {
            askedWidth = view.Width;
            float scale = view.Width / above.Size.X;
            coming = Task.Run(() => (Rasteriser.DrawSafely(above.Artwork, scale), Rasteriser.DrawSafely(below.Artwork, scale)));
        }
        if (top.Frame == 0)
            return;
        int upper = top.Height * view.Width / top.Width, lower = bottom.Height * view.Width / bottom.Width;
        card.Show(top, 0, view.Y + view.Height, view.Width, upper);
        card.Show(bottom, 0, view.Y - lower, view.Width, lower);
    }

    Target TargetOf(Pixels pixels)
    {
        using var freed = pixels;
        return card.MakeTarget(pixels.Width, pixels.Height, pixels.All);
    }

    public void Dispose()
    {
        card.DeleteTarget(top);
        card.DeleteTarget(bottom);
    }
}
