/*
 * Fills a popup with one skill's name, icon, levels, cooldown and effects. ResetPopup does all the
 * work from the skill's ID: the figures come from the player's owned record and G_Calculator,
 * while the icon and the effect tables are left to their own controls.
 */
namespace Lanternfall;

/// <summary>A skill to read about.</summary>
public class G_UIPopupSkillDetail : G_PopupBase
{
    protected Label m_vLabel_skillname;
    protected G_UISkillListItemCtrl m_vSkillIconCtrl;
    protected G_UISkillDetailInfoCtrl m_vUISkillDetailInfoCtrl;
    protected Label m_vLabel_enchant_value;
    protected Label m_vLabel_overlevel_value;
    protected Label m_vLabel_useinfo_value;

    public override void ResetPopup(int iID, Action<string>? vOnClose)
    {
        base.ResetPopup(iID, vOnClose);
        var vOwned = Player.a_vUserSkillOwnedData.m_dicHasSkillList.GetValueOrDefault(iID);
        if (vOwned is null)
            EditorLog($"G_UIPopupSkillDetail :: ResetPopup :: Not found user skill data id : {iID}");
        // A skill without an owned record is still shown, at level 1 and overlevel 0; the log
        // entry above doesn't stop the popup.
        int iLevel = vOwned?.m_iLevel ?? 1, iOverlevel = vOwned?.m_iOverLevel ?? 0;
        m_vLabel_skillname.Text = G_Text.Get(Row<G_SkillData>(iID)?.a_strNameKey ?? "");
        m_vSkillIconCtrl.ResetCtrl(iID, GT_UIListItemType.Representative, null);
        m_vLabel_enchant_value.Text = $"{iLevel} / {G_Calculator.GetSkillMaxLevel(iID, iOverlevel)}";
        m_vLabel_overlevel_value.Text = $"{iOverlevel} / {G_Calculator.GetSkillMaxOverLevel(iID)}";
        ResetUILabelText(m_vLabel_useinfo_value, "text_key_cooltime_info", G_Calculator.GetSkillCoolTime(iID));
        m_vUISkillDetailInfoCtrl.ResetCtrl(iID);
    }
}
