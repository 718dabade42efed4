namespace Lanternfall.Engine;

/// <summary>Where the bones of one figure are at a moment: matrices that take its drawing to the posed one, y down.</summary>
internal sealed class FigurePose
{
    /// <summary>Seconds of a motion in which it takes over from what was shown before.</summary>
    public const float BlendTime = 0.08f;

    const float MostDrag = 50 * MathF.PI / 180;

    record struct Local(float Turn, Vector2 Move, Vector2 Scale);

    /// <summary>The bones that dragged ones depend on, posed as they were that long ago and without any drag.</summary>
    sealed record Past(float Seconds, int[] Order, Local[] Locals, Matrix3x2[] Matrices);

    readonly Rig rig;
    readonly Local[] shown, before;
    readonly Matrix3x2[] matrices;
    readonly Past[] pasts;
    readonly Past now;

    /// <summary>By bone; null for those that drag nothing.</summary>
    readonly Past?[] pastOf;
    object? playing;
    (double Time, double Clock) set = (double.NaN, 0);
    bool blends;

    public FigurePose(Rig rig)
    {
        this.rig = rig;
        int count = rig.Bones.Length;
        (shown, before, matrices) = (new Local[count], new Local[count], new Matrix3x2[count]);
        Past MakePast(float seconds, Func<Bone, bool> follows) => new(seconds, Needed(follows), new Local[count], new Matrix3x2[count]);
        now = MakePast(0, b => b.Drag is not null);
        pasts = [.. rig.Bones.Where(b => b.Drag is not null).Select(b => b.Drag!.Seconds).Distinct()
            .Select(seconds => MakePast(seconds, b => b.Drag?.Seconds == seconds))];
        pastOf = [.. rig.Bones.Select(b => b.Drag is null ? null : Array.Find(pasts, p => p.Seconds == b.Drag.Seconds))];
    }

    int[] Needed(Func<Bone, bool> wanted)
    {
        var needed = new HashSet<int>();
        void Add(int bone)
        {
            if (bone < 0 || !needed.Add(bone))
                return;
            Add(rig.Bones[bone].Parent);
            Add(rig.Bones[bone].Aim);
        }
        for (int i = 0; i < rig.Bones.Length; i++)
            if (wanted(rig.Bones[i]))
                Add(i);
        return [.. rig.Order.Where(needed.Contains)];
    }

    public Rig Rig => rig;

    public ref readonly Matrix3x2 this[int bone] => ref matrices[bone];

    /// <summary>Where a joint of the drawing is now.</summary>
    public Vector2 Joint(int bone) => Vector2.Transform(rig.Bones[bone].Joint, matrices[bone]);

    /// <param name="entry">Another one than the last time starts a blend from what was shown then.</param>
    /// <param name="motion">Null for the setup pose.</param>
    /// <param name="time">Within the motion.</param>
    /// <param name="age">Since the motion began, also when it has been repeated.</param>
    /// <param name="clock">Of the motions that are always on.</param>
    public void Set(object? entry, Motion? motion, double time, double age, double clock)
    {
        if (ReferenceEquals(entry, playing) && (time, clock) == set)
            return;
        set = (time, clock);
        if (!ReferenceEquals(entry, playing))
        {
            blends = playing is not null;
            shown.CopyTo(before, 0);
            playing = entry;
        }
        if (now.Order.Length > 0)
        {
            Read(now.Order, now.Locals, motion, time, age, clock);
            Chain(now.Order, now.Locals, now.Matrices, dragged: false);
            foreach (var past in pasts)
            {
                Read(past.Order, past.Locals, motion, time - past.Seconds, age - past.Seconds, clock - past.Seconds);
                Chain(past.Order, past.Locals, past.Matrices, dragged: false);
            }
        }
        Read(rig.Order, shown, motion, time, age, clock);
        Chain(rig.Order, shown, matrices, dragged: true);
    }

    void Read(int[] order, Local[] into, Motion? motion, double time, double age, double clock)
    {
        float at = motion?.Wrap(time) ?? 0;
        float share = blends && age < BlendTime ? (float)(Math.Max(age, 0) / BlendTime) : 1;
        share = share * share * (3 - 2 * share);
        foreach (int bone in order)
        {
            var local = new Local(0, default, Vector2.One);
            if (motion?.ByBone[bone] is { } tracks)
                Add(ref local, tracks, at);
            foreach (var always in rig.Always)
                if (always.ByBone[bone] is { } more)
                    Add(ref local, more, always.Wrap(clock));
            if (share < 1)
            {
                ref readonly var old = ref before[bone];
                local.Turn = old.Turn + ShortWay(local.Turn - old.Turn) * share;
                local.Move = Vector2.Lerp(old.Move, local.Move, share);
                local.Scale = Vector2.Lerp(old.Scale, local.Scale, share);
            }
            into[bone] = local;
        }
    }

    static void Add(ref Local local, BoneTracks tracks, float time)
    {
        if (tracks.Rotate is not null)
            local.Turn += tracks.Rotate.At(time).X * (MathF.PI / 180);
        if (tracks.Move is not null)
            local.Move += tracks.Move.At(time);
        if (tracks.Scale is not null)
            local.Scale *= tracks.Scale.At(time);
    }

    void Chain(int[] order, Local[] locals, Matrix3x2[] into, bool dragged)
    {
        foreach (int i in order)
        {
            var bone = rig.Bones[i];
            ref readonly var local = ref locals[i];
            var m = Matrix3x2.CreateTranslation(bone.Joint + local.Move);
            if (bone.Parent >= 0)
                m *= into[bone.Parent];
            if (bone.Rigid)
                m = Matrix3x2.CreateRotation(MathF.Atan2(m.M12, m.M11)) * Matrix3x2.CreateTranslation(m.Translation);
            if (bone.Aim >= 0 && Matrix3x2.Invert(m, out var inverse))
            {
                var target = rig.Bones[bone.Aim].Joint;
                var rest = target - bone.Joint;
                var goal = Vector2.Transform(Vector2.Transform(target, into[bone.Aim]), inverse);
                m = Matrix3x2.CreateRotation(-Angle(rest)) * Matrix3x2.CreateScale(goal.Length() / rest.Length(), 1) * Matrix3x2.CreateRotation(Angle(goal)) * m;
            }
            float turn = local.Turn + (dragged && bone.Drag is not null ? Dragged(i, bone.Drag) : 0);
            into[i] = Matrix3x2.CreateTranslation(-bone.Joint) * Matrix3x2.CreateScale(local.Scale) * Matrix3x2.CreateRotation(turn) * m;
        }
    }

    /// <summary>How far the tip lags behind, from keys alone: dragged bones don't drag each other.</summary>
    float Dragged(int bone, Drag drag)
    {
        var joint = Vector2.Transform(rig.Bones[bone].Joint, now.Matrices[bone]);
        float angle = Angle(Vector2.Transform(drag.Tip, pastOf[bone]!.Matrices[bone]) - joint) - Angle(Vector2.Transform(drag.Tip, now.Matrices[bone]) - joint);
        return Math.Clamp(ShortWay(angle), -MostDrag, MostDrag);
    }

    static float Angle(Vector2 v) => MathF.Atan2(v.Y, v.X);

    static float ShortWay(float angle) => MathF.IEEERemainder(angle, MathF.Tau);
}
