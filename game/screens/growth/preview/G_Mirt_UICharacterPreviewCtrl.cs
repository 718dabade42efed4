/*
 * Fills the panel around the hero's figure. ResetCtrl draws everything once; the other update
 * methods redraw one part each, so a screen can call just the one whose data changed. Labels,
 * figure and help button are optional and are passed over when the template lacks them. The help
 * button depends on m_eCurrentUI, which UpdateButtonHelp sets and ResetCtrl leaves alone.
 */
namespace Lanternfall;

/// <summary>The hero between all that he wears, with his name, level and battle power.</summary>
public class G_Mirt_UICharacterPreviewCtrl : G_UIBase
{
    GT_UIContentsType m_eCurrentUI;

    protected Label? m_vLabel_account_level;
    protected Label? m_vLabel_nickname;

    // A screen may say here which ranking it belongs to: the template does.
    protected Label? m_vLabel_ranking_title;
    protected Label? m_vLabel_rank_value;
    protected Label? m_vLabel_battle_power;
    protected G_Mirt_UIEquipInfoSlot[] m_arrayEquipSlots = [];
    protected G_Mirt_UICharacterPreview? m_vCharacterPreview;
    protected SceneObject? m_vButton_help;

    public void ResetCtrl()
    {
        UpdatePreview();
        UpdateEquipSlots(true);
        Write(m_vLabel_nickname, Player.a_vUserBaseData.m_strNickname);
        UpdateAccountLevel();
        UpdateBattlePower();
    }

    public void UpdatePreview()
    {
        if (m_vCharacterPreview != null)
            m_vCharacterPreview.ResetCtrl(true);
    }

    public void UpdateEquipSlots(bool bInitialize)
    {
        // The array may have gaps, so each entry is tested.
        foreach (var vSlot in m_arrayEquipSlots)
            if (vSlot != null)
                vSlot.ResetCtrl();
    }

    public void UpdateAccountLevel()
    {
        Write(m_vLabel_account_level, $"Lv.{Player.a_vUserAccountData.m_iLevel}");
    }

    public void UpdateBattlePower()
    {
        // Without a hero on the field the label keeps its last text.
        if (m_vLabel_battle_power == null || G_GameFieldMGR.a_vCharStatus is not { } vStatus)
            return;
        m_vLabel_battle_power.Text = G_Calculator.GetLargeValue(vStatus.a_iBattlePower);
        // Called after the new text is set, with the label as the place above which the change
        // appears.
        G_GameMGR.a_vGameSceneCtrl?.ShowBattlePowerChangeAbove(m_vLabel_battle_power);
    }

    /// <summary>Only what is drawn by luck needs an explanation.</summary>
    public void UpdateButtonHelp(GT_UIContentsType eContents)
    {
        // Must be stored before the next line, since HelpKey is worked out from it at each read.
        m_eCurrentUI = eContents;
        Show(m_vButton_help, HelpKey.Length > 0);
    }

    /// <summary>The Korean help also tells the odds.</summary>
    string HelpKey => (m_eCurrentUI, Player.a_eServerIndex == GT_ServerIndex.KR) switch
    {
        (GT_UIContentsType.Equipment, true) => "text_key_help_potential_equipment_kr",
        (GT_UIContentsType.Equipment, _) => "text_key_help_potential_equipment_gb",
        (GT_UIContentsType.Growth_Costume, true) => "text_key_help_potential_costume_kr",
        (GT_UIContentsType.Growth_Costume, _) => "text_key_help_potential_costume_gb",
        (GT_UIContentsType.Growth_Ability, true) => "text_key_help_ability_kr",
        (GT_UIContentsType.Growth_Ability, _) => "text_key_help_ability_gb",
        _ => "",
    };

    public void OnTouchedHelp()
    {
        // The key is worked out again at the touch, so the text belongs to the contents last given
        // to UpdateButtonHelp. A key without text opens nothing.
        if (G_Text.Get(HelpKey) is { Length: > 0 } strText)
            Hud?.ShowHelpPopup(strText);
    }
}
