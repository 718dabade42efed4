/*
 * Checks the geometry that the draw list, the atlas and the backdrop planes produce, with no
 * graphics device: textures are merely counted, and the tests read vertices and runs from the
 * list's window. Drawings are made in the background, so a test usually draws once to ask for
 * them, calls StartFrame until nothing is pending, starts the list anew and draws again to
 * measure. Units have their origin in the middle of the window with y upwards; vertices are in
 * pixels from the upper left corner. The runner builds the class anew for each case, so no atlas
 * is shared.
 */
using System.Numerics;
using System.Text;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Engine;

public class DrawListTests : EngineTest
{
    /// <summary>
    /// Alive is what was made less what was deleted, so it shows whether old pages are let go.
    /// Updates counts the uploads into existing textures. Numbers start at 1, which keeps them
    /// apart from 0.
    /// </summary>
    sealed class NoTextures : ITextures
    {
        uint made;
        public int Alive { get; private set; }
        public int Updates { get; private set; }

        public uint MakeTexture(int width, int height, ReadOnlySpan<byte> pixels, bool repeat)
        {
            Alive++;
            return ++made;
        }

        public void Update(uint texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels) => Updates++;
        public void Wipe(uint texture) { }
        public void DeleteTexture(uint texture) => Alive--;
    }

    readonly NoTextures textures = new();
    readonly Atlas atlas;
    readonly DrawList list;

    public DrawListTests() : base(TestFolders.Resources)
    {
        atlas = new Atlas(textures, 512, 2, ahead: 0);
        list = new DrawList(atlas, new FadeSheet(new Target(1, 1, 1024, 512)));
        list.Start(1280, 720);
    }

    /// <summary>
    /// The first drawing makes the atlas ask for the picture at its natural size. After the wait
    /// the list starts over, so that this trial adds nothing to the counts and boxes of the test.
    /// The name must exist.
    /// </summary>
    Picture Ready(string name)
    {
        var picture = Pictures.Find(name)!;
        list.Picture(picture, new Rect(0, 0, picture.Size.X, picture.Size.Y), Color.White);
        Settle();
        list.Start(1280, 720);
        return picture;
    }

    /// <summary>
    /// Gives other threads a chance to work and lets the atlas take in what is finished, until
    /// nothing is pending.
    /// </summary>
    void Settle()
    {
        while (atlas.Pending > 0)
        {
            Thread.Yield();
            atlas.StartFrame();
        }
    }

    /// <summary>Left, top, right and bottom of all that has been drawn, in pixels.</summary>
    (float, float, float, float) Box
    {
        get
        {
            // The bounds start far outside the window and inside out, so the first vertex replaces
            // both. With nothing drawn, the box stays (9999, 9999, -9999, -9999).
            var (least, most) = (new Vector2(9999), new Vector2(-9999));
            foreach (var vertex in list.Window.Vertices)
                (least, most) = (Vector2.Min(least, vertex.At), Vector2.Max(most, vertex.At));
            return (least.X, least.Y, most.X, most.Y);
        }
    }

    /// <summary>
    /// A dim without alpha is opaque, so what lies beneath can be skipped. With fe, one step short
    /// of ff, a trace shows through and the lower panel has to be drawn as well.
    /// </summary>
    [Theory]
    [InlineData("000000", 1)]
    [InlineData("000000fe", 3)]
    public void Below_a_panel_that_hides_the_screen_nothing_is_drawn(string dim, int pieces)
    {
        Write("UI/test.xml", $"<Panel><Box size=\"9 9\"/><Panel dim=\"{dim}\"><Box size=\"9 9\"/></Panel></Panel>");
        Lanternfall.Engine.Templates.Create("UI/test");
        Host.Tree.Screen.Draw(list);
        Assert.Equal(pieces, list.Window.Count);
    }

    [Theory]
    [InlineData("button_primary", 200, 60, 9)]
    // Too low for its edges, it is drawn at half size and stretched sideways.
    [InlineData("button_primary", 200, 30, 9)]
    [InlineData("fill_hp", 200, 18, 3)]
    [InlineData("weapon_1", 40, 40, 1)]
    public void A_picture_fills_its_area_with_as_many_pieces_as_it_needs(string name, float width, float height, int pieces)
    {
        // The lower left corner (-100, -50) lies at pixel 640 - 100 = 540 and 360 + 50 = 410, and
        // the height goes up from there. A single run means that all pieces share one texture and
        // one cut.
        list.Picture(Ready(name), new Rect(-100, -50, width, height), Color.White);
        Assert.Equal((540, 410 - height, 540 + width, 410), Box);
        Assert.Equal(pieces, list.Window.Count);
        Assert.Equal(1, list.Window.Runs.Length);
    }

    /// <summary>
    /// The whole picture would span 640 to 704 and 296 to 360. A quarter is 16 pixels: horizontally
    /// it grows from the left, to 656, and vertically from the bottom, up to 344. Radially it
    /// starts at the top and turns to the left, so a quarter fills the upper left and a half the
    /// left side.
    /// </summary>
    [Theory]
    [InlineData(FillKind.Horizontal, 0.25f, 640, 296, 656, 360)]
    [InlineData(FillKind.Vertical, 0.25f, 640, 344, 704, 360)]
    [InlineData(FillKind.Radial, 0.5f, 640, 296, 672, 360)]
    [InlineData(FillKind.Radial, 0.25f, 640, 296, 672, 328)]
    public void A_share_of_a_picture_leaves_the_rest_out(FillKind kind, float share, float left, float top, float right, float bottom)
    {
        list.Filled(Ready("button_round"), new Rect(0, 0, 64, 64), kind, share, Color.White);
        var box = Box;
        Assert.Equal([left, top, right, bottom], [MathF.Round(box.Item1), MathF.Round(box.Item2), MathF.Round(box.Item3), MathF.Round(box.Item4)]);
    }

    [Fact]
    public void Only_another_texture_or_another_cut_needs_another_call()
    {
        var picture = Ready("weapon_1");
        var letters = new Letter[] { new(new Rune('A'), default, Color.White), new(new Rune('B'), new(20, 0), Color.White) };
        list.Picture(picture, new Rect(0, 0, 40, 40), Color.White);
        list.Box(new Rect(0, 0, 9, 9), Color.Black);
        list.Text(letters, new TextStyle(FontFace.Words, 20, Outline: 2, EffectColor: Color.Black));
        // One piece for the picture, one for the box and four for the two outlined letters. All of
        // them fit in one run, so box, letters and picture must come from the same texture.
        Assert.Equal((6, 1), (list.Window.Count, list.Window.Runs.Length));
        list.Clip = new Rect(-10, -10, 20, 20);
        list.Box(new Rect(0, 0, 9, 9), Color.Black);
        list.Clip = null;
        list.Box(new Rect(0, 0, 9, 9), Color.Black);
        // One run before the cut, one within it and one after. The last has the same state as the
        // first, but joining them would change the order of drawing.
        Assert.Equal(3, list.Window.Runs.Length);
        // The left edge is 640 - 10 = 630. The upper edge of the cut is at y = 10, which is pixel
        // 360 - 10 = 350.
        Assert.Equal(new Scissor(630, 350, 20, 20), list.Window.Runs[1].Clip);
    }

    [Fact]
    public void Scenery_behind_solid_ground_is_left_out()
    {
        // From that row on each plane is solid; the fourth one ends before the rim.
        foreach (var (plane, top, bottom) in new[] { ("1-sky", 0, 720), ("2-far", 300, 720), ("3-middle", 400, 720), ("4-near", 500, 640), ("5-fore", 600, 720) })
            Write($"backdrops/hills-{plane}.svg", $"""<svg xmlns="http://www.w3.org/2000/svg" width="2048" height="720"><rect y="{top}" width="2048" height="{bottom - top}"/></svg>""");
        var scenery = new BackdropPlanes(textures);
        var view = new FlatView(0, 0, FlatView.RestingUnit);
        // Asks for the planes; the same call after the wait is the one that is measured.
        scenery.Draw(list, "hills", 0, 5, view);
        for (; scenery.Pending > 0; Thread.Yield())
            scenery.StartFrame();
        list.Start(1280, 720);
        scenery.Draw(list, "hills", 0, 5, view);
        var rows = new int[720];
        // A piece has four vertices, the first at its upper left and the third at its lower right.
        // Pieces that begin at x = 0 are counted, so this samples the left edge of the window, row
        // by row.
        for (int i = 0; i < list.Window.Count; i++)
            if (list.Window.Vertices[i * 4].At.X == 0)
                for (float row = list.Window.Vertices[i * 4].At.Y; row < list.Window.Vertices[i * 4 + 2].At.Y; row++)
                    rows[(int)row]++;
        // Neighbours overlap by one.
        Assert.Equal([1, 2, 1, 2, 1, 2, 1, 2, 1], [rows[299], rows[300], rows[301], rows[400], rows[450], rows[500], rows[550], rows[600], rows[719]]);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3.777f, 1)]
    [InlineData(-31.3f, 1.17f)]
    public void Of_scenery_only_the_air_is_left_out_and_nothing_is_drawn_twice(float camera, float zoom)
    {
        const int left = 1000, top = 200, side = 400;
        Write("backdrops/tower-4-near.svg", $"<svg xmlns='http://www.w3.org/2000/svg' width='2048' height='720'><rect x='{left}' y='{top}' width='{side}' height='{side}'/></svg>");
        var scenery = new BackdropPlanes(textures);
        var view = new FlatView(camera, 0, FlatView.RestingUnit * zoom);
        scenery.Draw(list, "tower", 0, 5, view);
        for (; scenery.Pending > 0; Thread.Yield())
            scenery.StartFrame();
        list.Start(1280, 720);
        scenery.Draw(list, "tower", 0, 5, view);
        // Parts without any transparency are drawn with the Solid shading; there must be some, in
        // at most four pieces.
        Assert.InRange(list.Window.Runs.ToArray().Where(r => r.Shading == Shading.Solid).Sum(r => r.Count), 1, 4);

        // Counts how often each pixel is painted. Edges are rounded by pixel middles, so
        // neighbours that share an edge do not both claim a pixel. A piece that reached beyond the
        // window would fail here with an index out of range.
        var drawn = new int[1280, 720];
        foreach (var corners in list.Window.Vertices.ToArray().Chunk(4))
            for (int x = Pixel(corners[0].At.X); x < Pixel(corners[2].At.X); x++)
                for (int y = Pixel(corners[0].At.Y); y < Pixel(corners[2].At.Y); y++)
                    drawn[x, y]++;
        Assert.DoesNotContain(drawn.Cast<int>(), times => times > 1);
        // The column of the drawing at the left edge of the window. Zoom works around column 640
        // and the ground row 482: at x = 640 the term 640 / zoom cancels out, so that column stays
        // where it is.
        float start = FlatView.RestingUnit * (camera + 10) + 640 - 640 / zoom, ground = 482;
        for (int x = 0; x < 1280; x++)
            for (int y = 0; y < 720; y++)
            {
                // Takes the middle of a pixel back into the drawing. The remainder keeps the sign
                // of its left side, and a camera at -31.3 gives negative columns, hence the 2048
                // added below before wrapping once more.
                float column = ((x + 0.5f) / zoom + start) % 2048, row = (y + 0.5f - ground) / zoom + ground;
                if ((column + 2048) % 2048 is > left and < left + side && row is > top and < top + side)
                    Assert.Equal(1, drawn[x, y]);
            }
        // Allows 64 pixels of air on each side of the square, scaled by the zoom. At zoom 1 that
        // is 528 x 528, less than a third of the window.
        Assert.InRange(drawn.Cast<int>().Sum(), 1, (side + 128) * (side + 128) * zoom * zoom);

        // The first whose middle lies beyond the edge.
        static int Pixel(float edge) => (int)MathF.Ceiling(edge - 0.5f);
    }

    [Fact]
    public void A_shake_shows_nothing_below_the_ground()
    {
        Write("backdrops/plain-4-near.svg", "<svg xmlns='http://www.w3.org/2000/svg' width='2048' height='720'><rect y='500' width='2048' height='220'/></svg>");
        var scenery = new BackdropPlanes(textures);
        // Many laptops have this size; 768 / (768 / 720f) is less than 720.
        list.Start(1366, 768);
        list.Sharpness = list.PixelsPerUnit;
        var view = new FlatView(0, Shake: -0.2f, FlatView.RestingUnit);
        scenery.Draw(list, "plain", 0, 5, view);
        for (; scenery.Pending > 0; Thread.Yield())
            scenery.StartFrame();
        scenery.Draw(list, "plain", 0, 5, view);
        // Although the shake moves the scenery, its lowest vertex has to stay on the lower edge of
        // the window: higher would leave a gap.
        Assert.Equal(768, list.Window.Vertices.ToArray().Max(v => v.At.Y), 0.01);
    }

    [Fact]
    public void Scenery_in_another_size_is_seen_as_it_was_until_all_of_it_is_there()
    {
        foreach (var plane in (ReadOnlySpan<string>)["1-sky", "4-near"])
            Write($"backdrops/hills-{plane}.svg", """<svg xmlns="http://www.w3.org/2000/svg" width="2048" height="720"><rect y="700" width="2048" height="20" opacity=".5"/></svg>""");
        int before = textures.Alive;
        var scenery = new BackdropPlanes(textures);
        // One whole frame at the given sharpness; returns how many pieces were drawn.
        int Pieces(float sharpness)
        {
            list.Start(1280, 720);
            list.Sharpness = sharpness;
            scenery.StartFrame();
            scenery.Draw(list, "hills", 0, 5, new FlatView(0, 0, FlatView.RestingUnit));
            return list.Window.Count;
        }
        // Waits up to nine seconds for both planes in the first size. Their number of pieces is
        // then the measure for all later frames.
        Assert.True(SpinWait.SpinUntil(() => Pieces(1) > 0 && scenery.Pending == 0, 9000));
        int whole = Pieces(1);
        // It gets yet another size before those are there.
        Assert.Equal(whole, Pieces(1.25f));
        // Each frame on the way must show the scenery complete. At the end two textures remain,
        // one for each plane, so those of 1 and 1.25 have been deleted.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Assert.Equal(whole, Pieces(1.5f));
            return textures.Alive == before + 2 && scenery.Pending == 0;
        }, 9000));
    }

    [Fact]
    public void What_nobody_sees_is_left_out()
    {
        // Three reasons to skip a box: its left edge at 640 + 700 = 1340 lies beyond the window of
        // 1280, its colour is fully transparent, or the cut is empty.
        list.Box(new Rect(700, 0, 50, 50), Color.White);
        list.Box(new Rect(0, 0, 50, 50), Color.Clear);
        list.Clip = new Rect(0, 0, 0, 0);
        list.Box(new Rect(0, 0, 50, 50), Color.White);
        Assert.Equal(0, list.Window.Count);
    }

    [Fact]
    public void A_picture_that_grows_is_made_anew_when_it_has_come_to_rest()
    {
        var picture = Ready("weapon_1");
        int before = textures.Updates;
        // The size changes from frame to frame up to 100, and the second 100 is the first to
        // repeat the one before. Until then no upload may happen, since each would be outdated a
        // frame later; afterwards there is exactly one.
        foreach (int side in (ReadOnlySpan<int>)[70, 80, 90, 100, 100])
        {
            Assert.Equal(before, textures.Updates);
            list.Picture(picture, new Rect(0, 0, side, side), Color.White);
            list.Start(1280, 720);
        }
        Settle();
        Assert.Equal(before + 1, textures.Updates);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_drawing_that_is_larger_than_a_page_is_shown_all_the_same(bool whole)
    {
        var art = new Artwork("wide", () => """<svg xmlns="http://www.w3.org/2000/svg" width="400" height="100"><path d="M0 0H400V100H0Z"/></svg>""") { Whole = whole };
        // At scale 3 the drawing is 1200 pixels wide, more than the 512 of a page. It still has to
        // appear at its full width of 400.
        atlas.Find(art, 3);
        Settle();
        list.Start(1280, 720);
        Assert.True(list.Artwork(art, System.Numerics.Matrix3x2.Identity, 3, Color.White));
        // The drawing and an empty line around it.
        var (left, _, right, _) = Box;
        Assert.InRange(right - left, 399, 410);
    }

    [Fact]
    public void A_window_of_another_size_shows_the_old_pictures_until_the_new_ones_are_there()
    {
        var artwork = Ready("weapon_1").Artwork;
        // The new atlas gets the old one to borrow from, so Find has an answer before its own
        // drawing is ready. HandOver passes such pictures on once more when the size changes again
        // in between.
        var next = new Atlas(textures, 512, 2, ahead: 0, atlas);
        next.StartFrame();
        Assert.NotNull(next.Find(artwork, 1.5f));
        // It gets yet another size before those are there.
        next = new Atlas(textures, 512, 2, ahead: 0, next.HandOver());
        next.StartFrame();
        Assert.NotNull(next.Find(artwork, 2));
        while (next.Pending > 0)
            next.StartFrame();
        // One more frame after the last drawing has arrived. By then the picture has the new
        // scale, and a single texture is left of three atlases.
        next.StartFrame();
        Assert.Equal(2, next.Find(artwork, 2)!.Scale);
        Assert.Equal(1, textures.Alive);
    }

    [Fact]
    public void A_figure_fades_as_one_picture()
    {
        list.OpenFade();
        list.Box(new Rect(0, 0, 50, 50), Color.White);
        list.Box(new Rect(20, 0, 50, 50), Color.Black);
        list.CloseFade(0.5f);
        Assert.Equal(1, list.Window.Count);
        // Half of 255 rounds to 128, or 80 in hex. The colour channels are scaled along with the
        // alpha, as premultiplied blending needs.
        Assert.Equal(0x80808080, list.Window.Vertices[0].Tint);
        // The boxes reach from 0 to 70 together and overlap between 20 and 50, where separate
        // fading would let one show through the other. The joint piece has one pixel more to the
        // right and below.
        Assert.Equal((640, 310, 711, 361), Box);
    }

    [Fact]
    public void A_full_atlas_clears_the_page_that_was_out_of_sight_for_longest()
    {
        // Each frame needs one large letter that was not used before. Forty of about 180 x 180
        // pixels take some 1.3 million, while two pages of 512 have 524,288, so room must be made
        // again and again. The letter has to be there in the same frame.
        for (int i = 0; i < 40; i++)
        {
            list.Start(1280, 720);
            list.Text([new(new Rune('가' + i), default, Color.White)], new TextStyle(FontFace.Words, 180));
            Assert.Equal(1, list.Window.Count);
        }
        list.Start(1280, 720);
        Assert.Equal(2, textures.Alive);
    }

    [Fact]
    public void What_is_in_sight_is_never_missing_from_a_full_atlas()
    {
        var artwork = Ready("weapon_1").Artwork;
        for (int i = 0; i < 60; i++)
        {
            list.Start(1280, 720);
            // Asking for the artwork in each frame keeps it in sight, so its place must not be
            // given to letters. The 24 letters of a frame alone need more than two pages.
            Assert.NotNull(atlas.Find(artwork, 1));
            // Far more than there is room for.
            for (int letter = i; letter < i + 24; letter++)
                list.Text([new(new Rune('가' + letter), default, Color.White)], new TextStyle(FontFace.Words, 180));
        }
        Settle();
        // The number of pages is checked after a few frames without letters, when it must be back
        // at two.
        for (int i = 0; i < 3; i++)
            list.Start(1280, 720);
        Assert.Equal(2, textures.Alive);
    }
}
