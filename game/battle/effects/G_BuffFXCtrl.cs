namespace Lanternfall;

/// <summary>Shows an effect for each kind of buff that a unit has.</summary>
public class G_BuffFXCtrl : G_Object
{
    /// <summary>By kind of buff, from the first; some have none.</summary>
    protected G_PlayParticle?[] m_arrayVFXList = [];

    public void UpdateVFX(int iType, bool bState) => m_arrayVFXList.Switch(iType, bState);
    public void ResetCtrl() => m_arrayVFXList.StopAll();
}
