/*
 * Shows how far one category of things has come in overlevels: a level, a gauge against the
 * highest possible count, and the stat bonus that results. ResetCtrl blanks the widgets, stores
 * the category and fills them. UpdateUserData can then run by itself to bring the numbers of the
 * stored category up to date. The detail panel only opens and closes on touch, and Initialize
 * closes it again.
 */
namespace Lanternfall;

/// <summary>What all broken limits of one kind of things give together, worn or not.</summary>
public class G_Mirt_UIOverlevelEffectCtrl : G_UIBase
{
    /// <summary>
    /// Set by ResetCtrl and read at each refresh, so UpdateUserData shows nothing useful before the
    /// first ResetCtrl.
    /// </summary>
    GT_UIOverlevelEffectType m_eType;

    /// <summary>That of the screen around it.</summary>
    protected Panel? m_vParent;
    protected Label? m_vLabel_title;
    protected SceneObject? m_vObject_detail_view;
    protected Panel? m_vPanel_detail_view;
    protected Sprite? m_vSprite_gauge;
    protected Label? m_vLabel_gauge_value;
    protected Sprite? m_vSprite_stat_icon;
    protected Label? m_vLabel_stat_title;
    protected Label? m_vLabel_stat_value;

    /// <summary>What the things are called, and the most overlevels that all of them could have.</summary>
    static (string NameKey, int Most)? Find(GT_UIOverlevelEffectType eType)
    {
        var vMost = G_GameMGR.a_instance.m_vOverlevelEffectBase;
        // A category without an arm here gives null, and UpdateUserData then leaves the widgets as
        // they are.
        return eType switch
        {
            GT_UIOverlevelEffectType.Weapon => ("text_key_equipment_mount_menu_weapon", vMost.m_iMaxWeapon),
            GT_UIOverlevelEffectType.Helmet => ("text_key_equipment_mount_menu_helmet", vMost.m_iMaxHelmet),
            GT_UIOverlevelEffectType.Armor => ("text_key_equipment_mount_menu_armor", vMost.m_iMaxArmor),
            GT_UIOverlevelEffectType.Ring => ("text_key_equipment_mount_menu_ring", vMost.m_iMaxRing),
            GT_UIOverlevelEffectType.Neckless => ("text_key_equipment_mount_menu_neckless", vMost.m_iMaxNeckless),
            GT_UIOverlevelEffectType.Skill => ("text_key_skill", vMost.m_iMaxSkill),
            GT_UIOverlevelEffectType.Pet => ("text_key_pet", vMost.m_iMaxPet),
            GT_UIOverlevelEffectType.Wing => ("text_key_main_menu_title_wing", vMost.m_iMaxWing),
            _ => null,
        };
    }

    public override void Initialize()
    {
        Write(m_vLabel_title, "");
        Write(m_vLabel_gauge_value, "");
        Write(m_vLabel_stat_title, "");
        Write(m_vLabel_stat_value, "");
        OnTouchedCloseDetail();
        if (m_vSprite_gauge != null)
            m_vSprite_gauge.FillAmount = 0;
        Show(m_vSprite_stat_icon, false);
        // Taken from the parent's depth at this moment; a later change of that depth is followed
        // only at the next Initialize.
        if (m_vParent != null && m_vPanel_detail_view != null)
            m_vPanel_detail_view.Depth = m_vParent.Depth + 10;
    }

    public void ResetCtrl(GT_UIOverlevelEffectType eType)
    {
        // Blanking comes first because UpdateUserData may return early, and the texts of the
        // previous category would then stay.
        Initialize();
        m_eType = eType;
        UpdateUserData();
    }

    public void UpdateUserData()
    {
        if (Find(m_eType) is not var (strNameKey, iMost))
            return;
        var (iLevel, eStat, fGrow) = G_OverlevelEffectStatus.GetEffect(m_eType);
        ResetUILabelText(m_vLabel_title, "text_key_overlevel_effect_level_info", G_Text.Get(strNameKey), iLevel);
        // The cast makes this a float division: 30 of 120 gives 0.25, not 0. A maximum of zero
        // leaves the gauge empty.
        if (m_vSprite_gauge != null)
            m_vSprite_gauge.FillAmount = iMost > 0 ? (float)iLevel / iMost : 0;
        Write(m_vLabel_gauge_value, $"{G_Calculator.GetCommaNumberText(iLevel)}/{G_Calculator.GetCommaNumberText(iMost)}");

        // Level and gauge are written by now. Without a row for the stat, icon and stat labels
        // keep their state, which is blank after ResetCtrl.
        if (G_Calculator.FindStatRow(eStat) is not { } vRow)
            return;
        if (m_vSprite_stat_icon != null)
        {
            m_vSprite_stat_icon.Picture = vRow.a_strSpriteKey;
            m_vSprite_stat_icon.Object.SetActive(true);
        }
        Write(m_vLabel_stat_title, G_Text.Get(vRow.a_strNameKey));
        Write(m_vLabel_stat_value, G_Calculator.GetStatInputValue(eStat, G_Calculator.GetOverlevelEffectStatValue(iLevel, fGrow)));
    }

    public void OnTouchedOpenDetail() => Show(m_vObject_detail_view, true);
    public void OnTouchedCloseDetail() => Show(m_vObject_detail_view, false);

    public void OnTouchedHelp() => Hud?.ShowHelpPopup(G_Text.Get("text_key_help_overlevel_effect"));
}
