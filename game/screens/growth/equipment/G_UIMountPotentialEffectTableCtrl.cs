/*
 * Adds the potential's effect data before the base class resets the table.
 */
namespace Lanternfall;

public class G_UIMountPotentialEffectTableCtrl : G_UIPotentialInfoTableCtrl
{
    public override void ResetCtrl(bool bLockState, int iID, float fValue)
    {
        AddEffectData(bLockState, iID, fValue);
        base.ResetCtrl(bLockState, iID, fValue);
    }
}
