namespace Lanternfall;

/// <summary>Stands on animations of the screen: keeps their effects above the widget behind them and passes on their ends.</summary>
public class G_UIClipEventRelay : Component
{
    protected Widget? m_vViewBack;
    protected List<G_PlayParticle> m_vParticles = [];

    protected override void OnCreated()
    {
        foreach (var vParticle in m_vParticles)
            vParticle.ResetRenderQueue(m_vViewBack);
    }

    /// <summary>The last moment of a boss's entrance: the mode that is played waits for it.</summary>
    public void EndSpwanBossAnimation()
    {
        if (G_GameFieldMGR.a_instance.a_vBossMode is { } vMode)
            vMode.a_bBossSpawnAnimationComplete = true;
    }
}
