namespace Lanternfall;

/// <summary>A row of effects of which some are on.</summary>
static class EffectSwitches
{
    /// <param name="iType">Counts from 1.</param>
    public static void Switch(this G_PlayParticle?[] arrayEffects, int iType, bool bState)
    {
        var vEffect = arrayEffects[iType - 1];
        if (vEffect == null)
            return;
        if (bState)
            vEffect.PlayParticle();
        else
            vEffect.StopParticle();
    }

    public static void StopAll(this G_PlayParticle?[] arrayEffects)
    {
        foreach (var vEffect in arrayEffects)
            if (vEffect != null)
                vEffect.StopParticle();
    }
}
