using System.Reflection;

namespace Lanternfall.Engine;

/// <summary>
/// A template made ready for quick building: what to make in which slot, then what to set. All fields of the
/// tree are filled before its first created hook.
/// </summary>
internal sealed class TemplatePlan
{
    public readonly record struct ObjectStep(
        int Slot, int Parent, string Name, string Template, int Layer, bool Active, Vector3 At, Vector3 Turn, Vector3 Scale, PartStep[] Parts);

    /// <param name="Filled">Fields that the template sets: copies of a live object take them along.</param>
    public readonly record struct PartStep(int Slot, ConstructorInvoker Make, HashSet<FieldInfo> Filled);

    public readonly record struct RecordStep(int Slot, ConstructorInvoker Make);

    /// <param name="Adds">Adds to the list that is there instead of replacing it.</param>
    public readonly record struct Setting(int Slot, Member Member, TemplateValue Value, bool Adds);

    public const int NoSlot = -1;

    public required ObjectStep[] Objects { get; init; }
    public required RecordStep[] Records { get; init; }
    public required Setting[] Settings { get; init; }
    public required int Slots { get; init; }
    public required int[] Roots { get; init; }

    /// <summary>The root; of a scene with several the last, null when it is empty.</summary>
    public SceneObject? Build(SceneObject? parent)
    {
        var made = new object[Slots];
        foreach (ref readonly var step in Objects.AsSpan())
            made[step.Slot] = Make(step, step.Parent == NoSlot ? parent : (SceneObject)made[step.Parent], made);
        foreach (var step in Records)
            made[step.Slot] = step.Make.Invoke();
        foreach (ref readonly var setting in Settings.AsSpan())
            Apply(setting, made);
        var roots = Array.ConvertAll(Roots, r => (SceneObject)made[r]);
        SceneObject.Refresh(roots);
        return roots.LastOrDefault();
    }

    static SceneObject Make(in ObjectStep step, SceneObject? parent, object[] made)
    {
        var thing = new SceneObject(step.Name, parent, quiet: true) { Template = step.Template };
        if (step.Layer >= 0)
            thing.Layer = step.Layer;
        if (!step.Active)
            thing.SetActive(false);
        thing.LocalPosition = step.At;
        thing.LocalEuler = step.Turn;
        thing.LocalScale = step.Scale;
        foreach (var part in step.Parts)
        {
            var component = (Component)part.Make.Invoke()!;
            component.Filled = part.Filled;
            thing.Adopt(component);
            made[part.Slot] = component;
        }
        return thing;
    }

    static void Apply(in Setting setting, object[] made)
    {
        var target = made[setting.Slot];
        var value = setting.Value.For(made);
        if (!setting.Adds)
        {
            setting.Member.Set(target, value);
            return;
        }
        var list = (IList)setting.Member.Get(target)!;
        foreach (var entry in (IEnumerable)value!)
            list.Add(entry);
    }
}
