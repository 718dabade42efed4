using static Lanternfall.G_Constant;

namespace Lanternfall;

/// <summary>What all broken limits of one kind of things give together, worn or not.</summary>
public class G_Mirt_UIOverlevelEffectCtrl : G_UIBase
{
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

    readonly record struct Kind(string NameKey, int Total, int Most, GT_BaseStatType Korean, GT_BaseStatType Global, float Grow);

    static Kind? Find(GT_UIOverlevelEffectType eType)
    {
        var vTotal = G_GameMGR.a_instance.m_vOverlevelEffectData;
        var vMost = G_GameMGR.a_instance.m_vOverlevelEffectBase;
        return eType switch
        {
            GT_UIOverlevelEffectType.Weapon => new("text_key_equipment_mount_menu_weapon", vTotal.m_iOverlevelWeapon, vMost.m_iMaxWeapon,
                m_eOverlevelEff_StatType_Weapon_KR, m_eOverlevelEff_StatType_Weapon_GB, m_fOverlevelEff_GrowValue_Weapon),
            GT_UIOverlevelEffectType.Helmet => new("text_key_equipment_mount_menu_helmet", vTotal.m_iOverlevelHelmet, vMost.m_iMaxHelmet,
                m_eOverlevelEff_StatType_Helmet_KR, m_eOverlevelEff_StatType_Helmet_GB, m_fOverlevelEff_GrowValue_Helmet),
            GT_UIOverlevelEffectType.Armor => new("text_key_equipment_mount_menu_armor", vTotal.m_iOverlevelArmor, vMost.m_iMaxArmor,
                m_eOverlevelEff_StatType_Armor_KR, m_eOverlevelEff_StatType_Armor_GB, m_fOverlevelEff_GrowValue_Armor),
            GT_UIOverlevelEffectType.Ring => new("text_key_equipment_mount_menu_ring", vTotal.m_iOverlevelRing, vMost.m_iMaxRing,
                m_eOverlevelEff_StatType_Ring_KR, m_eOverlevelEff_StatType_Ring_GB, m_fOverlevelEff_GrowValue_Ring),
            GT_UIOverlevelEffectType.Neckless => new("text_key_equipment_mount_menu_neckless", vTotal.m_iOverlevelNeckless, vMost.m_iMaxNeckless,
                m_eOverlevelEff_StatType_Neckless_KR, m_eOverlevelEff_StatType_Neckless_GB, m_fOverlevelEff_GrowValue_Neckless),
            GT_UIOverlevelEffectType.Skill => new("text_key_skill", vTotal.m_iOverlevelSkill, vMost.m_iMaxSkill,
                m_eOverlevelEff_StatType_Skill_KR, m_eOverlevelEff_StatType_Skill_GB, m_fOverlevelEff_GrowValue_Skill),
            GT_UIOverlevelEffectType.Pet => new("text_key_pet", vTotal.m_iOverlevelPet, vMost.m_iMaxPet,
                m_eOverlevelEff_StatType_Pet_KR, m_eOverlevelEff_StatType_Pet_GB, m_fOverlevelEff_GrowValue_Pet),
            GT_UIOverlevelEffectType.Wing => new("text_key_main_menu_title_wing", vTotal.m_iOverlevelWing, vMost.m_iMaxWing,
                m_eOverlevelEff_StatType_Wing_KR, m_eOverlevelEff_StatType_Wing_GB, m_fOverlevelEff_GrowValue_Wing),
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
        if (m_vParent != null && m_vPanel_detail_view != null)
            m_vPanel_detail_view.Depth = m_vParent.Depth + 10;
    }

    public void ResetCtrl(GT_UIOverlevelEffectType eType)
    {
        Initialize();
        m_eType = eType;
        UpdateUserData();
    }

    public void UpdateUserData()
    {
        if (Find(m_eType) is not { } vKind)
            return;
        ResetUILabelText(m_vLabel_title, "text_key_overlevel_effect_level_info", G_Text.Get(vKind.NameKey), vKind.Total);
        if (m_vSprite_gauge != null)
            m_vSprite_gauge.FillAmount = vKind.Most > 0 ? (float)vKind.Total / vKind.Most : 0;
        Write(m_vLabel_gauge_value, $"{G_Calculator.GetCommaNumberText(vKind.Total)}/{G_Calculator.GetCommaNumberText(vKind.Most)}");

        var eStat = Player.a_eServerIndex == GT_ServerIndex.Global ? vKind.Global : vKind.Korean;
        if (G_Calculator.FindStatRow(eStat) is not { } vRow)
            return;
        if (m_vSprite_stat_icon != null)
        {
            m_vSprite_stat_icon.Picture = vRow.a_strSpriteKey;
            m_vSprite_stat_icon.Object.SetActive(true);
        }
        Write(m_vLabel_stat_title, G_Text.Get(vRow.a_strNameKey));
        Write(m_vLabel_stat_value, G_Calculator.GetStatInputValue(eStat, G_Calculator.GetOverlevelEffectStatValue(vKind.Total, vKind.Grow)));
    }

    public void OnTouchedOpenDetail() => ShowDetail(true);

    public void OnTouchedCloseDetail() => ShowDetail(false);

    void ShowDetail(bool bShow)
    {
        Show(m_vObject_detail_view, bShow);
    }

    public void OnTouchedHelp() => G_GameMGR.a_vGameSceneCtrl?.m_vNormalModeUI.ShowHelpPopup(G_Text.Get("text_key_help_overlevel_effect"));
}
