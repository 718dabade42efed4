/*
 * Turns the playing state of a figure into artwork on a draw list, without advancing that state.
 * Draw takes one Moment from Now and hands it to the echo, the overlays and the figure's own
 * parts, so that they show the same instant. DrawParts sets a pose from that moment first and only
 * then reads bone matrices for the slots; riders go the same way with a moment of their own.
 * Freeze and LeaveEcho merely store what later draws look at.
 */
namespace Lanternfall.Engine;

// Drawing a figure. Nothing here runs unless somebody looks.
public partial class Figure : IScreenItem
{
    /// <summary>Screen units of a unit of the drawing.</summary>
    internal const float Unit = 0.45f;

    /// <summary>
    /// Its corner puts the middle of the ellipse at the origin. DrawShadow divides by the same
    /// radii, 64 and 16, so the two must change together.
    /// </summary>
    static readonly Artwork ground = new("shadow", () => """
        <svg xmlns="http://www.w3.org/2000/svg" width="128" height="32"><defs><radialGradient id="g">
        <stop offset="0" stop-color="#1a1030" stop-opacity=".42"/><stop offset=".6" stop-color="#1a1030" stop-opacity=".3"/><stop offset="1" stop-color="#1a1030" stop-opacity="0"/>
        </radialGradient></defs><ellipse cx="64" cy="16" rx="64" ry="16" fill="url(#g)"/></svg>
        """) { Whole = true, Corner = new(-64, -16) };

    /// <summary>
    /// Shared by all figures for guests without looks of their own, so nothing may be added to it.
    /// </summary>
    static readonly Dictionary<string, string> none = [];

    FigurePose? pose;
    /// <summary>
    /// Poses by place in the saddle, kept between draws so that guests can blend from one motion to
    /// the next.
    /// </summary>
    List<FigurePose>? guests;
    double clockStart = double.NaN;
    Moment frozen;
    double frozenUntil;
    FigureEcho echo;
    /// <summary>
    /// Infinitely long ago, so DrawEcho finds nothing left until LeaveEcho has been called.
    /// </summary>
    double echoStart = double.NegativeInfinity;

    public int Depth { get; set; }

    /// <summary>In a panel: drawn right after that widget.</summary>
    public Widget? DrawnAfter { get; set; }

    /// <param name="White">How much it turns white before the colour is multiplied.</param>
    readonly record struct Tint(Color Color, float White);

    /// <summary>What is shown, and since when.</summary>
    readonly record struct Moment(object? Entry, string? Motion, double Time, double Age, double Clock)
    {
        public void Pose(FigurePose pose, Motion? motion) => pose.Set(Entry, motion, Time, Age, Clock);
    }

    void IScreenItem.Draw(DrawList list)
    {
        // What another figure wears is drawn by that one.
        if (on != null || Rig is not { } rig)
            return;
        // Comes before the fade group because DrawShadow puts the fade into its own colour; inside
        // the group it would fade twice.
        if (Object.GetComponentAbove<Panel>() is not null)
            DrawShadow(list, list.Place);
        var moment = Now;
        float fade = FadeAt(rig, moment);
        if (fade <= 0)
            return;
        // Opened after the last early return, so that it is always matched by CloseFade below.
        if (fade < 1)
            list.OpenFade();
        var place = DrawingPlace(rig);
        DrawEcho(list, moment, place);
        DrawWithOverlays(list, moment, place, new Tint(Color, Flash));
        if (fade < 1)
            list.CloseFade(fade);
    }

    /// <summary>
    /// A worn figure looks up the wearer's motion by name in its own rig; without one of that name
    /// it stands in its setup pose, moved only by the motions that are always on.
    /// </summary>
    void DrawWithOverlays(DrawList list, in Moment moment, in Matrix3x2 place, Tint tint)
    {
        foreach (var worn in overlays)
            if (worn.Behind)
                worn.DrawParts(list, moment, place, tint);
        DrawParts(list, moment, place, tint);
        foreach (var worn in overlays)
            if (!worn.Behind)
                worn.DrawParts(list, moment, place, tint);
    }

    /// <summary>The one soft shadow under everything: it follows on the ground and gets smaller under what rises.</summary>
    internal void DrawShadow(DrawList list, Matrix3x2 place)
    {
        if (!CastsShadow || on != null || Rig is not { Shadow: { } shadow } rig)
            return;
        var moment = Now;
        var pose = PoseOf(rig);
        moment.Pose(pose, MotionOf(rig, moment));
        Vector2 rest = rig.Bones[shadow.Bone].Joint, now = pose.Joint(shadow.Bone);
        // The drawing's y points down, so rising makes the difference positive: 130 up gives half
        // the size, 143 or more stays at 0.45, and sinking below rest never enlarges it.
        float size = MathF.Max(0.45f, 1 - MathF.Max(0, rest.Y - now.Y) / 260);
        list.Place = Matrix3x2.CreateScale(shadow.Radii / new Vector2(64, 16) * size) * Matrix3x2.CreateTranslation(now.X - rest.X, 0)
            * Matrix3x2.CreateScale(Unit, -Unit) * place;
        list.Artwork(ground, Matrix3x2.Identity, 1, Color.White with { A = FadeAt(rig, moment) });
        list.Place = place;
    }

    /// <summary>
    /// Puts the ground point at the origin and turns y upward: a point 100 above the ground in the
    /// drawing lands at 45 screen units.
    /// </summary>
    static Matrix3x2 DrawingPlace(Rig rig) => Matrix3x2.CreateTranslation(-rig.Ground) * Matrix3x2.CreateScale(Unit, -Unit);

    void DrawParts(DrawList list, in Moment moment, in Matrix3x2 place, Tint tint)
    {
        if (Rig is not { } rig)
            return;
        var pose = PoseOf(rig);
        var motion = MotionOf(rig, moment);
        moment.Pose(pose, motion);
        DrawParts(list, rig, pose, motion, moment, looks, place, tint);
    }

    void DrawParts(DrawList list, Rig rig, FigurePose pose, Motion? motion, in Moment moment, Dictionary<string, string> worn, in Matrix3x2 place, Tint tint)
    {
        float scale = list.ScaleOfParts;
        foreach (var slot in rig.Drawing.Slots)
        {
            if (slot.Guests is not null)
            {
                DrawGuests(list, slot.Guests, rig, pose, moment, place, tint);
                continue;
            }
            // A look that was put on goes before the rig's own. Motions may still replace it
            // below, the playing one last.
            string? look = worn.TryGetValue(slot.Name, out var own) ? own : rig.Looks.TryGetValue(slot.Name, out var first) ? first : "";
            float alpha = 1;
            foreach (var always in rig.Always)
                Apply(always, slot.Name, moment.Clock, ref look, ref alpha);
            if (motion is not null)
                Apply(motion, slot.Name, moment.Time, ref look, ref alpha);
            if (look is null || alpha <= 0.003f || !slot.Looks.TryGetValue(look, out var art))
                continue;
            // While the wanted artwork can't be drawn yet, the last one shown takes its place, in
            // the present pose and tint.
            if (list.Artwork(art, pose[slot.Bone] * place, scale, tint.Color.Faded(alpha), tint.White))
                slot.Shown = art;
            else if (slot.Shown is { } before)
                list.Artwork(before, pose[slot.Bone] * place, scale, tint.Color.Faded(alpha), tint.White);
        }
    }

    static void Apply(Motion motion, string slot, double time, ref string? look, ref float alpha)
    {
        if (!motion.Slots.TryGetValue(slot, out var tracks))
            return;
        float at = motion.Wrap(time);
        if (tracks.Show is not null)
            look = tracks.LookAt(at, motion.Loop);
        // Replaces the opacity instead of multiplying it: 0.5 from a motion that is always on and
        // 0.8 from the playing one give 0.8.
        if (tracks.Opacity is not null)
            alpha = tracks.Opacity.At(at).X;
    }

    /// <summary>Other figures in the saddle, in the motion that goes with ours, stretched to its length.</summary>
    void DrawGuests(DrawList list, Guests seat, Rig rig, FigurePose host, in Moment moment, in Matrix3x2 place, Tint tint)
    {
        if (moment.Motion is null || !seat.Motions.TryGetValue(moment.Motion, out var ride))
            return;
        int saddle = rig.BoneNumber(seat.Bone), count = Rider.Length > 0 ? Rider.Length : seat.Figures.Length;
        for (int i = 0; i < count; i++)
        {
            // The name is compared with the cached pose first, which spares a search for the rig
            // at each draw.
            var guest = Rider.Length > 0 ? Rider[i].Rig
                : guests?.Count > i && guests[i].Rig.Name == seat.Figures[i] ? guests[i].Rig
                : Engine.Rig.Find(seat.Figures[i], Host.Current.Resources);
            if (guest?.Motions.GetValueOrDefault(ride) is not { } motion)
                continue;
            guests ??= [];
            // Guests skipped above leave gaps, which are filled with poses of this rig; the check
            // below swaps them once another guest takes that place.
            while (guests.Count <= i)
                guests.Add(new FigurePose(guest));
            if (guests[i].Rig != guest)
                guests[i] = new FigurePose(guest);
            // With a ride of 2 seconds on a motion of 1, our 0.25 becomes 0.5, so both are a
            // quarter through. The clock isn't stretched.
            double stretch = motion.Length / rig.Motions[moment.Motion].Length;
            var own = moment with { Motion = ride, Time = moment.Time * stretch, Age = moment.Age * stretch };
            own.Pose(guests[i], motion);
            // Lays the guest's joint at rest on the saddle's joint at rest, then lets the posed
            // saddle carry it; the guest's own motion can still lift it off.
            var seated = Matrix3x2.CreateTranslation(rig.Bones[saddle].Joint - guest.Bones[guest.BoneNumber(seat.Joint)].Joint) * host[saddle] * place;
            DrawParts(list, guest, guests[i], motion, own, Rider.Length > 0 ? Rider[i].looks : none, seated, tint);
        }
    }

    /// <summary>
    /// A new pose has nothing to blend from, so it is made only when the rig has changed.
    /// </summary>
    FigurePose PoseOf(Rig rig) => pose is not null && pose.Rig == rig ? pose : pose = new FigurePose(rig);

    static Motion? MotionOf(Rig rig, in Moment moment) => moment.Motion is null ? null : rig.Motions.GetValueOrDefault(moment.Motion);

    static float FadeAt(Rig rig, in Moment moment) => MotionOf(rig, moment)?.FadeAt(moment.Time) ?? 1;

    /// <summary>Of the drawing, in screen units at scale 1; the height counts from the ground up.</summary>
    public Vector2 Size => Rig is { } rig ? new Vector2(rig.Drawing.Width, rig.Ground.Y - rig.Drawing.Top) * Unit : default;

    /// <summary>Half the width and the height over the ground of what is seen at rest, in units of the world at scale 1.</summary>
    public Vector2 Extent => Rig is { } rig ? rig.Size * (Unit / FlatView.RestingUnit) : default;

    /// <summary>Screen units from the ground to the middle of the figure, scales left aside.</summary>
    internal float MiddleHeight => Size.Y * 0.38f;

    /// <summary>Holds the picture of the figure, not the figure: its time runs on.</summary>
    internal void Freeze(float seconds)
    {
        if (Rig is null)
            return;
        // During a freeze Now gives the frozen moment back, so a second hit holds the same picture
        // and only sets a new end.
        frozen = Now;
        frozenUntil = Object.Tree.Clock.Now + seconds;
    }

    internal void LeaveEcho(FigureEcho echo) => (this.echo, echoStart) = (echo, Object.Tree.Clock.Now);

    void DrawEcho(DrawList list, in Moment moment, in Matrix3x2 place)
    {
        float left = 1 - (float)(Object.Tree.Clock.Now - echoStart) / MathF.Max(echo.Length, 0.001f);
        if (left <= 0)
            return;
        // Farthest first, so nearer copies lie on top. With three, the strengths are 1/3, 2/3 and
        // 1 of what is left; full white makes them plain shapes in the echo's colour.
        for (int i = echo.Count; i > 0; i--)
            DrawWithOverlays(list, moment, place * Matrix3x2.CreateTranslation(-echo.Distance * i, 0),
                new Tint(echo.Color.Faded(echo.Alpha * left * (1 - (i - 1f) / echo.Count)), 1));
    }

    /// <summary>Between the last two steps, as places are drawn too.</summary>
    Moment Now
    {
        get
        {
            var clock = Object.Tree.Clock;
            // Showing another entry ends the freeze early. The frozen clock holds the motions that
            // are always on as well.
            if (clock.Now < frozenUntil && frozen.Entry == shown)
                return frozen;
            // A random start keeps figures of the same rig from moving in unison in their motions
            // that are always on.
            if (double.IsNaN(clockStart))
                clockStart = Host.Current.LookRandom.NextDouble() * 60;
            // Steps back by the part of the last advance not yet due: time 1.00, advance 0.02 and
            // share 0.25 give 0.985. A figure that didn't advance in this step stays at its time.
            double age = advancedInStep == Object.Tree.StepNumber ? time - lastAdvance * (1 - clock.StepShare) : time;
            // A motion not made to loop but played in one is folded here: length 2 and age 5 give
            // 1. The age stays whole, or each round would blend anew.
            double at = motion is not { Loop: false } ? age : current is { Loop: true } && motion.Length > 0 ? age % motion.Length : age;
            return new Moment(shown, motion?.Name, at, age, clock.RealNow + clockStart);
        }
    }
}
