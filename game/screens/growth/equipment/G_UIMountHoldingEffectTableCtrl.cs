namespace Lanternfall;

public class G_UIMountHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel)
    {
        if (Row<G_EquipmentData>(GT_DataTable.Equipment, iID) is not { } vRow)
        {
            EditorLog($"G_UIMountHoldingEffectTableCtrl :: ResetCtrl :: No EquipmentBaseData By ID : {iID}");
            return;
        }
        SetEffectData(vRow.a_vHoldingEffects, iLevel, G_Calculator.GetMountEndLevel(iID));
        base.ResetCtrl(iID, iLevel);
    }
}
