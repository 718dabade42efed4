/*
 * Looks up the wing's row, adds its one wake-up stat to the table's data and then runs the base
 * reset on it.
 */
namespace Lanternfall;

/// <summary>Shown before the wings wake, too: it is what one levels them for.</summary>
public class G_UIWingWakeupEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel)
    {
        if (Row<G_WingData>(iID) is not { } vWing)
        {
            EditorLog($"G_UIWingWakeupEffectTableCtrl :: ResetCtrl :: No WingBaseData By ID : {iID}");
            return;
        }
        // A missing row has returned above, so the table keeps what it showed.
        SetEffectData([], iLevel);
        if (G_Calculator.FindStatRow(vWing.a_eWakeupEffectStatType) is { } vStat)
            AddMoreInformationData(1, G_Text.Get(vStat.a_strNameKey), G_Calculator.GetStatInputValue(vWing.a_eWakeupEffectStatType, vWing.a_fWakeupEffectValue));
        base.ResetCtrl(iID, iLevel);
    }
}
