namespace Lanternfall;

/// <summary>Shows an effect for each kind of debuff that a unit suffers.</summary>
public class G_DebuffFXCtrl : G_Object
{
    /// <summary>By kind of debuff, from the first; some have none.</summary>
    protected G_PlayParticle?[] m_arrayVFXList = [];

    public void UpdateVFX(int iType, bool bState) => m_arrayVFXList.Switch(iType, bState);
    public void ResetCtrl() => m_arrayVFXList.StopAll();
}
