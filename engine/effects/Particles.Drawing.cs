namespace Lanternfall.Engine;

// Drawing an effect. Every particle is worked out anew from its number and the time: nothing is kept, and
// nothing runs unless somebody looks.
public partial class Particles : IScreenItem
{
    /// <summary>Seconds between two things that fly home.</summary>
    const float HomeGap = 0.025f;

    /// <summary>Largest side at which sprites are rasterised on a screen of 720 lines, twice that on large ones; what is drawn larger is soft.</summary>
    const float MostPixels = 512;

    // When that many particles are to be seen, short effects come without their crumbs; later all effects do
    // without dust and sparkle.
    const int Crowded = 150, Full = 200;

    bool fresh;
    int crowd;
    Widget? widget;

    /// <summary>What collected things fly to; without it they leave over the upper right.</summary>
    public static Widget? Home
    {
        get => Host.Current.Tree.ParticlesHome;
        set => Host.Current.Tree.ParticlesHome = value;
    }

    public int Depth { get; set; }

    /// <summary>Who casts the effect, if that isn't the one it plays on.</summary>
    public SceneObject? Caster { get; set; }

    Widget? IScreenItem.DrawnAfter => widget;

    /// <summary>Draws right after that widget instead of in the world.</summary>
    public void DrawAfter(Widget? widget, int order = 0) => (this.widget, Depth) = (widget, order);

    /// <summary>Seconds since the start; in a loop, of the present round.</summary>
    float Elapsed
    {
        get
        {
            double age = Clock - start;
            return (float)(Loop && Length > 0 ? age % Length : age);
        }
    }

    bool Shows => !double.IsNaN(start) && Found is not null;

    void IScreenItem.Draw(DrawList list)
    {
        if (!Shows)
            return;
        if (Object.GetComponentAbove<Panel>() is not null)
        {
            if (!Alone && Found!.Dim is { } dim && DimNow(dim) is { A: > 0 } veil)
            {
                var place = list.Place;
                list.Place = Matrix3x2.Identity;
                list.Box(ScreenSpace.Area, veil);
                list.Place = place;
            }
            Draw(list, behind: true, middle: 0);
            Draw(list, behind: false, middle: 0);
        }
        else
        {
            Draw(list, behind: false, Middle);
        }
    }

    /// <summary>What lies under the figures of the world.</summary>
    internal void DrawBehind(DrawList list)
    {
        if (Shows)
            Draw(list, behind: true, Middle);
    }

    void Draw(DrawList list, bool behind, float middle)
    {
        float age = Elapsed, end = (float)(stopped - start);
        for (int kind = 0; kind < Found!.Emitters.Length; kind++)
        {
            var emitter = Found.Emitters[kind];
            if (emitter.Behind != behind || LeftOut(emitter) || Host.Current.EffectPictures.Find(emitter.Sprite, this) is not { } picture)
                continue;
            float scale = MathF.Min(emitter.Largest * list.Sharpness * list.RestingScale, MostPixels * Math.Clamp(list.Sharpness, 1, 2)) / picture.Size.X;
            for (int i = 0; i < emitter.Count; i++)
            {
                float born = emitter.Start + emitter.Over * i / Math.Max(1, emitter.Count - 1);
                if (born <= end)
                    Draw(list, emitter, picture, scale, new Draws(seed, kind, i), i, age - born, middle);
            }
        }
    }

    bool LeftOut(Emitter emitter) =>
        crowd > Crowded && Found!.Length <= 0.3f && emitter.Count > 1 || crowd > Full && emitter.Sprite is "dust" or "twinkle";

    void Draw(DrawList list, Emitter emitter, Picture picture, float scale, Draws draws, int index, float age, float middle)
    {
        float life = emitter.Life.At(draws.Next());
        if (age < 0 || age >= life)
            return;
        list.Particles++;
        float part = age / life, share = emitter.ShareOf(index);
        float size = emitter.Size.At(draws.Next()) * Along(emitter.Scale, part), speed = emitter.Speed.At(draws.Next());
        float turn = emitter.Turn.At(draws.Next()) + emitter.Spin.At(draws.Next()) * age;
        var (sin, cos) = MathF.SinCos(emitter.Arc.At(share) * (MathF.PI / 180));
        float drag = emitter.Drag, slowed = MathF.Exp(-drag * age);
        float way = emitter.Out.At(draws.Next()) + speed * (drag > 0 ? (1 - slowed) / drag : age);

        // Screen units from the ground below the effect, y down.
        var anchor = Anchor(emitter.At, middle, list);
        var at = anchor + emitter.Shift + emitter.Box * new Vector2(share - 0.5f, draws.Next() - 0.5f) + new Vector2(way * cos, way * sin * emitter.OutFlat);
        if (emitter.Bounce >= 0)
            at.Y = Bounced(at.Y - way * sin * emitter.OutFlat, speed * sin, emitter.Gravity, emitter.Bounce, age);
        else
            at.Y += emitter.Gravity * age * age / 2;
        if (emitter.Row != default)
        {
            at.X += emitter.Row.At(share);
            turn += emitter.Fan * (2 * share - 1);
            size *= 1 - 0.35f * MathF.Abs(2 * share - 1);
        }
        if (emitter.Along)
            turn = MathF.Atan2(sin * speed * slowed + emitter.Gravity * age, cos * speed * slowed) * (180 / MathF.PI);
        if (emitter.Home.Y > 0 && age > emitter.Home.X + index * HomeGap)
        {
            float flown = MathF.Min(1, (age - emitter.Home.X - index * HomeGap) / emitter.Home.Y);
            at = Vector2.Lerp(at, HomeIn(list), flown * flown);
        }

        float width = size, flip = emitter.Flip == default ? 1 : MathF.Max(0.12f, MathF.Abs(MathF.Cos(MathF.Tau * emitter.Flip.At(draws.Next()) * age)));
        float height = emitter.Hangs ? size * 4 : size * picture.Size.Y / picture.Size.X;
        float foot = emitter.Rises || emitter.Hangs ? picture.Size.Y : picture.Size.Y / 2;
        var place = Matrix3x2.CreateRotation(turn * (MathF.PI / 180)) * Matrix3x2.CreateScale(1, emitter.Flat) * Matrix3x2.CreateTranslation(at) * Matrix3x2.CreateScale(1, -1);
        float alpha = Along(emitter.Alpha, part);

        void Show(float partSize, Color color)
        {
            var shape = Matrix3x2.CreateTranslation(-picture.Size.X / 2, -foot)
                * Matrix3x2.CreateScale(width * partSize * flip / picture.Size.X, height * (emitter.Hangs ? 1 : partSize) / picture.Size.Y);
            list.Artwork(picture.Artwork, shape * place, scale, color.Faded(alpha), 0, emitter.Glows, fine: size < 256);
        }

        if (emitter.Stack.Length > 0)
            foreach (var (partSize, color) in emitter.Stack)
                Show(partSize, color ?? list.Dust);
        else
            Show(1, ColorAt(emitter.Colors, part, list.Dust));
    }

    /// <summary>Where emitters stand: the middle of the target, the ground below it, or at the caster.</summary>
    Vector2 Anchor(string name, float middle, DrawList list)
    {
        var caster = Caster == null ? default : list.InPlace(CasterOnScreen);
        return name switch
        {
            "body" => new Vector2(0, -middle),
            "self" => caster,
            "reach" => caster + new Vector2(52, -62),
            _ => default,
        };
    }

    /// <summary>Set by the view of the world, which knows where things stand in the picture.</summary>
    internal Vector2 CasterOnScreen { get; set; }

    static Vector2 HomeIn(DrawList list) =>
        list.InPlace(Home == null ? new Vector2(ScreenSpace.Width / 2, ScreenSpace.Height / 2) : ScreenSpace.PlaceOf(Home.Object).Translation);

    /// <summary>How far the middle of the target lies above the ground: that of its figure.</summary>
    float Middle
    {
        get
        {
            var unit = Unit;
            float own = Object.Position.Y - unit.Position.Y;
            // An object that is held up stands at the middle itself.
            return own > 0.1f ? 0 : middleKnown ??= unit.GetComponentBelow<Figure>() is { } figure ? figure.MiddleHeight : 45;
        }
    }

    float? middleKnown;

    SceneObject Unit
    {
        get
        {
            var unit = Object;
            for (var at = Object; at is not null; at = at.Parent)
                if (at.GetComponent<BoxCollider>() is not null)
                    unit = at;
            return unit;
        }
    }

    static float Bounced(float from, float speed, float gravity, float kept, float time)
    {
        float at = from;
        for (int bounce = 0; bounce < 4; bounce++)
        {
            // When it reaches the ground at 0.
            float landing = (-speed + MathF.Sqrt(MathF.Max(0, speed * speed - 2 * gravity * at))) / gravity;
            if (time < landing || gravity <= 0)
                return at + speed * time + gravity * time * time / 2;
            time -= landing;
            speed = -(speed + gravity * landing) * kept;
            at = 0;
        }
        return 0;
    }

    /// <summary>Straight lines between points of share and value.</summary>
    static float Along(Vector2[] points, float share)
    {
        for (int i = 1; i < points.Length; i++)
            if (share <= points[i].X)
                return float.Lerp(points[i - 1].Y, points[i].Y, Math.Max(0, share - points[i - 1].X) / MathF.Max(points[i].X - points[i - 1].X, 1e-6f));
        return points[^1].Y;
    }

    static Color ColorAt(Color?[] steps, float share, Color dust)
    {
        if (steps.Length == 0)
            return Color.White;
        float at = share * (steps.Length - 1);
        int step = Math.Min((int)at, steps.Length - 1), next = Math.Min(step + 1, steps.Length - 1);
        return Color.Lerp(steps[step] ?? dust, steps[next] ?? dust, at - step);
    }

    /// <summary>The numbers that a particle has drawn for itself: always the same ones for the same particle.</summary>
    struct Draws(uint seed, int kind, int index)
    {
        uint state = seed ^ (uint)(kind * 73856093) ^ (uint)(index * 19349663);

        public float Next()
        {
            state = state * 747796405 + 2891336453;
            uint word = (state >> (int)(state >> 28) + 4 ^ state) * 277803737;
            return (word >> 22 ^ word) / (float)uint.MaxValue;
        }
    }
}
