/*
 * Shows the effects of a costume at a given level, under a title that fits their kind.
 */
namespace Lanternfall;

public class G_UICostumeHoldingEffectTableCtrl : G_UIEffectInfoTableCtrl
{
    protected Label m_vLabel_stat_title;

    public override void ResetCtrl(int iID, int iLevel)
    {
        if (Row<G_CostumeData>(iID) is not { } vRow)
        {
            EditorLog($"G_UICostumeHoldingEffectTableCtrl :: ResetCtrl :: No CostumeBaseData By ID : {iID}");
            return;
        }
        // Some costumes give something only as long as the whole wardrobe grows.
        bool bHolding = vRow.a_vHoldingEffects.Count > 0;
        // Holding effects win: a costume that has both kinds shows only these, and the costume
        // effects appear when the holding list is empty.
        m_vLabel_stat_title.Text = G_Text.Get(bHolding ? "text_key_title_holding_effect" : "text_key_title_costume_effect");
        SetEffectData(bHolding ? vRow.a_vHoldingEffects : vRow.a_vCostumeEffects, iLevel);
        base.ResetCtrl(iID, iLevel);
    }
}
