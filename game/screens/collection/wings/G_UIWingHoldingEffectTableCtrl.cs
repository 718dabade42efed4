namespace Lanternfall;

public class G_UIWingHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel)
    {
        if (Row<G_WingData>(GT_DataTable.Wing, iID) is not { } vWing)
        {
            EditorLog($"G_UIWingHoldingEffectTableCtrl :: ResetCtrl :: No WingBaseData By ID : {iID}");
            return;
        }
        SetEffectData(vWing.a_vHoldingEffects, iLevel);
        base.ResetCtrl(iID, iLevel);
    }
}
