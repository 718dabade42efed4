namespace Lanternfall;

public class G_UISupportUnitHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel)
    {
        if (Row<G_SupportUnitData>(GT_DataTable.SupportUnit, iID) is not { } vPet)
        {
            EditorLog($"G_UISupportUnitHoldingEffectTableCtrl :: ResetCtrl :: No SupportUnitBaseData By ID : {iID}");
            return;
        }
        SetEffectData(vPet.a_vHoldingEffects, iLevel);
        base.ResetCtrl(iID, iLevel);
    }
}
