namespace Lanternfall;

/// <summary>
/// A source made of parts, one for each kind of item. Its own values are the sums over the parts, kept up to
/// date part by part.
/// </summary>
public abstract class G_SumStatus : G_StatValues
{
    protected abstract IEnumerable<G_StatValues> Parts { get; }

    /// <summary>A part, and the stats that it gave when it was last filled.</summary>
    protected sealed class Part : G_BaseObjectStatus
    {
        public G_StatSet Given;
    }

    public virtual void ResetStatus()
    {
        foreach (var vPart in Parts)
            vPart.Clear();
        Clear();
    }

    /// <summary>
    /// Fills a part anew. What it gave before is handed on too: else taking off the only item with an effect
    /// would leave the effect with the character.
    /// </summary>
    protected void Rebuild(Part vPart, Func<Part, G_StatSet> vFill)
    {
        vPart.Clear();
        var vChanged = vPart.Given;
        vPart.Given = vFill(vPart);
        vChanged.Add(vPart.Given);
        foreach (var eType in vChanged)
            Sum(eType, Parts);
        vChanged.Push(bSpeeds: true);
    }

    protected static G_StatSet AddEffects(G_BaseObjectStatus vPart, int iLevel, List<G_EffectStatClass>? vEffects)
    {
        var vChanged = new G_StatSet();
        foreach (var vEffect in vEffects ?? [])
            if (vEffect is not null)
            {
                vPart.AddEffectStatus(iLevel, vEffect);
                vChanged.Add(vEffect.a_eStatType);
            }
        return vChanged;
    }
}
