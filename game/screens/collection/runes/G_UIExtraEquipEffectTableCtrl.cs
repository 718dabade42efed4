/*
 * Lists a rune's equip effects from its row and, for parts, adds a weight row below them.
 */
namespace Lanternfall;

public class G_UIExtraEquipEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    public override void ResetCtrl(int iID, int iLevel) =>
        ShowEffects(iID, iLevel, "vBaseData", Row<G_ExtragearData>(iID)?.a_vEquipEffects);

    /// <summary>Cores carry, so only parts have a weight.</summary>
    public void AddWeightData(string strPK, int iID)
    {
        // The weight takes the number after the effects: with three effects it is row 4. It is
        // written with three decimals.
        if (Row<G_ExtragearData>(iID) is { a_eExtragearType: GT_ExtragearType.Parts } vRow)
            AddMoreInformationData(vRow.a_vEquipEffects.Count + 1, G_Text.Get("text_key_weight"), $"{G_Calculator.GetRuneWeight(strPK, iID, 0):N3}");
    }
}
