namespace Lanternfall;

/// <summary>Plays one aura out of a list, and again when its object comes back.</summary>
public class G_AuraFXCtrl : G_Object
{
    /// <summary>The aura played last; 0 for none.</summary>
    protected int m_iPrevID;
    protected G_AuraData[] m_arrayAuraFXList = [];

    /// <summary>The aura is drawn right above it.</summary>
    protected Widget? m_vViewBack;

    protected override void OnEnabled()
    {
        if (m_iPrevID != 0)
            ResetAura(m_iPrevID);
    }

    /// <summary>On the game manager, so that it is done even if this object is switched off again.</summary>
    public void ResetAura(int iAuraID) => G_GameMGR.a_instance.StartRoutine(ResetFX(iAuraID));

    IEnumerator ResetFX(int iAuraID)
    {
        yield return Wait.EndOfFrame;
        foreach (var vAura in m_arrayAuraFXList)
        {
            if (vAura.m_vPlayParticle == null)
                continue;
            if (vAura.m_iID != iAuraID)
            {
                vAura.m_vPlayParticle.StopParticle();
                continue;
            }
            vAura.m_vPlayParticle.ResetRenderQueue(m_vViewBack);
            m_iPrevID = iAuraID;
            vAura.m_vPlayParticle.PlayParticle();
        }
    }
}

public class G_AuraData
{
    public int m_iID;
    public G_PlayParticle? m_vPlayParticle;
}
