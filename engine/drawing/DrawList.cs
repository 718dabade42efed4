namespace Lanternfall.Engine;

/// <summary>
/// The picture of one frame, from back to front. Who draws sets <see cref="Place"/> and gives rectangles in
/// its own units; the list turns them into quads and hands them to the graphics card in few calls.
/// </summary>
public sealed partial class DrawList
{
    /// <summary>Pixels from which on a piece is worth a call of its own that takes less work.</summary>
    const float LargePiece = 64 * 64;

    /// <summary>Pixels of a drawing to one that is shown from which on one sample of it is too little.</summary>
    const float Smaller = 1.25f;

    readonly Atlas atlas;
    readonly QuadBuffer window = new();
    readonly FadeSheet? sheet;
    QuadBuffer into;
    Matrix3x2 place = Matrix3x2.Identity, toPixels = Matrix3x2.Identity, unitsToPixels = Matrix3x2.Identity;
    Vector2 pixels;
    Scissor clip;
    Rect? clipArea;

    internal DrawList(Atlas atlas, FadeSheet? sheet = null)
    {
        this.atlas = atlas;
        this.sheet = sheet;
        into = window;
    }

    /// <summary>Takes the coordinates of all calls that follow to the screen, see <see cref="ScreenSpace"/>.</summary>
    public Matrix3x2 Place
    {
        get => place;
        set
        {
            place = value;
            toPixels = value * unitsToPixels;
        }
    }

    /// <summary>Opacity of all calls that follow.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Cuts off what the calls that follow draw outside this part of the screen; null ends it.</summary>
    public Rect? Clip
    {
        get => clipArea;
        set
        {
            clipArea = value;
            clip = default;
            if (value is not { } area)
                return;
            var upperLeft = Vector2.Transform(new Vector2(area.X, area.Top), unitsToPixels);
            var lowerRight = Vector2.Transform(new Vector2(area.Right, area.Y), unitsToPixels);
            int x = (int)MathF.Round(Math.Clamp(upperLeft.X, 0, pixels.X)), y = (int)MathF.Round(Math.Clamp(upperLeft.Y, 0, pixels.Y));
            int right = (int)MathF.Round(Math.Clamp(lowerRight.X, x, pixels.X)), bottom = (int)MathF.Round(Math.Clamp(lowerRight.Y, y, pixels.Y));
            clip = right > x && bottom > y ? new Scissor(x, y, right - x, bottom - y) : Scissor.Nothing;
        }
    }

    /// <summary>Device pixels a screen unit.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Device pixels a screen unit for which pictures are drawn; the same, unless the window is being resized.</summary>
    internal float Sharpness { get; set; }

    /// <summary>The colour of dust where the picture is taken.</summary>
    internal Color Dust { get; set; } = Color.White;

    /// <summary>How many particles the frame has.</summary>
    internal int Particles { get; set; }

    internal QuadBuffer Window => window;

    /// <summary>Of the picture in device pixels.</summary>
    internal Vector2 Size => pixels;

    /// <summary>What shows where nothing is drawn; null when nobody has said so.</summary>
    internal Color? Ground { get; private set; }

    /// <inheritdoc cref="QuadBuffer.StartBatch"/>
    internal void StartBatch() => window.StartBatch();

    /// <summary>Forgets all that was drawn, and fills the whole picture.</summary>
    internal void StartAnew(Color ground)
    {
        window.Clear();
        Ground = ground;
    }

    /// <summary>A point of the screen in the coordinates of <see cref="Place"/>, but with y down.</summary>
    internal Vector2 InPlace(Vector2 screen) =>
        Matrix3x2.Invert(place, out var inverse) ? Vector2.Transform(screen, inverse) * new Vector2(1, -1) : default;

    /// <param name="width">Of the picture in device pixels; it shows 720 units from bottom to top.</param>
    internal void Start(int width, int height)
    {
        window.Clear();
        Ground = null;
        Particles = 0;
        sheet?.Start();
        into = window;
        pixels = new Vector2(width, height);
        PixelsPerUnit = height / ScreenSpace.Height;
        if (Sharpness == 0)
            Sharpness = PixelsPerUnit;
        unitsToPixels = new Matrix3x2(PixelsPerUnit, 0, 0, -PixelsPerUnit, width / 2f, height / 2f);
        (Place, Alpha, Clip) = (Matrix3x2.Identity, 1, null);
        atlas.StartFrame();
    }

    /// <summary>Moves the picture of all that follows by so many screen units.</summary>
    internal void Move(Vector2 shift)
    {
        unitsToPixels = Matrix3x2.CreateTranslation(shift) * unitsToPixels;
        Place = Matrix3x2.Identity;
    }

    /// <summary>A plain rectangle.</summary>
    public void Box(Rect area, Color color)
    {
        var (from, to) = (new Vector2(area.X, area.Top), new Vector2(area.Right, area.Y));
        if (IsUpright)
            (from, to) = (Snap(from), Snap(to));
        Piece(atlas.White, from, to, atlas.White.Center, atlas.White.Center, Pack(color), 0);
    }

    /// <summary>Any texture over an upright area from its upper left to its lower right corner; texels are shares of its sides.</summary>
    /// <param name="solid">Nothing shows through.</param>
    internal void Texture(uint texture, Vector2 from, Vector2 to, Vector2 texelFrom, Vector2 texelTo, bool solid)
    {
        Vector2 a = Vector2.Transform(from, toPixels), c = Vector2.Transform(to, toPixels);
        Quad(texture, a, new Vector2(c.X, a.Y), c, new Vector2(a.X, c.Y), texelFrom, texelTo, Pack(Color.White), 0, solid ? Shading.Solid : Shading.Copied);
    }

    /// <summary>A figure's part or the like: a drawing that <paramref name="pose"/> takes from its own coordinates to those of <see cref="Place"/>.</summary>
    /// <param name="scale">Pixels a drawing unit to rasterise it at.</param>
    /// <param name="fine">Takes two samples a pixel where the drawing is shown clearly smaller than it was rasterised: its lines stay clear when they are turned.</param>
    /// <returns>False while it has never been rasterised: nothing is drawn.</returns>
    internal bool Artwork(Artwork art, in Matrix3x2 pose, float scale, Color color, float white = 0, bool glow = false, bool fine = true)
    {
        if (atlas.Find(art, scale) is not { } raster)
            return false;
        var m = pose * toPixels;
        Vector2 corner = Vector2.Transform(raster.Corner, m), right = new Vector2(m.M11, m.M12) * raster.Size.X, down = new Vector2(m.M21, m.M22) * raster.Size.Y;
        uint look = (uint)(Math.Clamp(white, 0, 1) * 255);
        fine &= raster.Scale > Smaller * MathF.Min(new Vector2(m.M11, m.M12).Length(), new Vector2(m.M21, m.M22).Length());
        Quad(raster, corner, corner + right, corner + right + down, corner + down, Pack(color, glow), look, !fine ? null : look == 0 ? Shading.Fine : Shading.FineToned);
        return true;
    }

    bool IsUpright => toPixels.M12 == 0 && toPixels.M21 == 0 && toPixels.M11 != 0;

    /// <summary>Moves a point by less than half a pixel so that it lies between pixels: edges stay crisp.</summary>
    Vector2 Snap(Vector2 point)
    {
        var at = Vector2.Transform(point, toPixels);
        return new Vector2((MathF.Round(at.X) - toPixels.M31) / toPixels.M11, (MathF.Round(at.Y) - toPixels.M32) / toPixels.M22);
    }

    /// <summary>From upper left to lower right in the coordinates of the caller.</summary>
    void Piece(Raster raster, Vector2 from, Vector2 to, Vector2 texelFrom, Vector2 texelTo, uint tint, uint look)
    {
        Vector2 a = Vector2.Transform(from, toPixels), c = Vector2.Transform(to, toPixels);
        Vector2 b = Vector2.Transform(new Vector2(to.X, from.Y), toPixels), d = Vector2.Transform(new Vector2(from.X, to.Y), toPixels);
        Quad(raster.Page!.Texture, a, b, c, d, texelFrom, texelTo, tint, look);
    }

    void Quad(Raster raster, Vector2 a, Vector2 b, Vector2 c, Vector2 d, uint tint, uint look, Shading? shading) =>
        Quad(raster.Page!.Texture, a, b, c, d, raster.From, raster.To, tint, look, shading);

    /// <summary>The corners in pixels, clockwise from the picture's upper left one.</summary>
    void Quad(uint texture, Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 from, Vector2 to, uint tint, uint look, Shading? shading = null)
    {
        if (tint == 0 || clip == Scissor.Nothing)
            return;
        Vector2 least = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), most = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        if (most.X <= 0 || most.Y <= 0 || least.X >= pixels.X || least.Y >= pixels.Y)
            return;
        // PERF: what keeps its colours isn't multiplied by white. Without a graphics card that halves the work of the interface.
        if (shading is null && look == 0 && tint == uint.MaxValue && (most.X - least.X) * (most.Y - least.Y) >= LargePiece)
            shading = Shading.Copied;
        var corners = into.Add(texture, clip, shading ?? ShadingFor(look));
        corners[0] = new Vertex { At = a, Texel = from, Tint = tint, Look = look };
        corners[1] = new Vertex { At = b, Texel = new Vector2(to.X, from.Y), Tint = tint, Look = look };
        corners[2] = new Vertex { At = c, Texel = to, Tint = tint, Look = look };
        corners[3] = new Vertex { At = d, Texel = new Vector2(from.X, to.Y), Tint = tint, Look = look };
    }

    static Shading ShadingFor(uint look) => look != 0 ? Shading.Toned : Shading.Tinted;

    /// <summary>Light keeps its colour but covers nothing.</summary>
    uint Pack(Color color, bool glow = false)
    {
        float alpha = Math.Clamp(color.A * Alpha, 0, 1);
        uint Byte(float share) => (uint)(Math.Clamp(share, 0, 1) * alpha * 255 + 0.5f);
        return Byte(color.R) | Byte(color.G) << 8 | Byte(color.B) << 16 | (glow ? 0 : Byte(1) << 24);
    }
}
