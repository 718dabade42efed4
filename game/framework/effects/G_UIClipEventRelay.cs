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
        var vGameMGR = G_GameMGR.a_instance;
        var vFieldMGR = G_GameFieldMGR.a_instance;
        if (vGameMGR.a_eGameMode == GT_FieldType.Wing_Trial)
        {
            if (vFieldMGR.m_vFieldWingTrialCtrl != null)
                vFieldMGR.m_vFieldWingTrialCtrl.a_bBossSpawnAnimationComplete = true;
            return;
        }
        switch (vGameMGR.a_eSubType)
        {
            case GT_FieldSubType.Stage_Normal when vFieldMGR.m_vFieldNormalCtrl != null:
                vFieldMGR.m_vFieldNormalCtrl.a_bBossSpawnAnimationComplete = true;
                break;
            case GT_FieldSubType.Stage_Conquest when vFieldMGR.m_vFieldConquestCtrl != null:
                vFieldMGR.m_vFieldConquestCtrl.a_bBossSpawnAnimationComplete = true;
                break;
            case GT_FieldSubType.Dungeon_TempleDestiny when vFieldMGR.m_vFieldDungeonCtrl != null:
                vFieldMGR.m_vFieldDungeonCtrl.a_bBossSpawnAnimationComplete = true;
                break;
        }
    }
}
