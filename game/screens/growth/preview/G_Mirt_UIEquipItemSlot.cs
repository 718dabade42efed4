/*
 * Draws one item from its table row and the player's record of it. ResetCtrl picks the table by
 * equipment type, then sets levels, icon, grade and rarity, and tells the caller by its result
 * whether there was anything to draw. The row gives the look, the record just the levels, so an
 * item that the player doesn't own still gets its picture. Labels and sprites that the template
 * lacks are passed over.
 */
namespace Lanternfall;

/// <summary>The picture of a worn thing: a piece of equipment, wings, a pet or a costume.</summary>
public class G_Mirt_UIEquipItemSlot : G_UIBase
{
    GT_EquipmentType m_eEquipmentType;
    int m_iItemID;
    G_ItemData? m_vBaseData;

    protected Label? m_vLabel_grade;
    protected Label? m_vLabel_level;
    protected Label? m_vLabel_rarity;
    protected Label? m_vLabel_overlevel;
    protected SceneObject? m_vObject_rarity;
    protected Sprite? m_vSprite_Icon;
    protected Sprite? m_vSprite_GradeBack;
    protected Sprite? m_vSprite_border_grade;

    /// <summary>A further mark, such as the leader's among pets.</summary>
    protected SceneObject? m_vObject_sub;

    public G_ItemData? a_vBaseData => m_vBaseData;

    public override void Initialize() => m_vBaseData = null;

    /// <summary>False for nothing, or for what the tables don't have.</summary>
    public bool ResetCtrl(GT_EquipmentType eType, int iID)
    {
        // Type and ID are stored first because FindOwned reads them from the fields.
        m_eEquipmentType = eType;
        m_iItemID = iID;
        // The first case is a range, so the kinds of equipment must stay together between Weapon
        // and Neckless in GT_EquipmentType. A kind outside of it needs a case of its own to have
        // its row looked up.
        m_vBaseData = eType switch
        {
            >= GT_EquipmentType.Weapon and <= GT_EquipmentType.Neckless => Row<G_EquipmentData>(iID),
            GT_EquipmentType.Wing => Row<G_WingData>(iID),
            GT_EquipmentType.SupportUnit => Row<G_SupportUnitData>(iID),
            GT_EquipmentType.Costume => Row<G_CostumeData>(iID),
            _ => m_vBaseData,
        };
        // Leaves before any label or sprite is touched, so the old picture stays until the caller
        // hides the object.
        if (m_vBaseData is null)
            return false;
        SetLevels(FindOwned());
        SetIcon(m_vBaseData);
        SetGrade(m_vBaseData.a_eGrade);
        // Rarity exists just on equipment rows; wings, pets and costumes fail the cast and pass
        // None.
        ShowRarity((m_vBaseData as G_EquipmentData)?.a_eRarity ?? GT_Rarity.None, m_vLabel_rarity, m_vObject_rarity);
        return true;
    }

    /// <summary>Costumes have a record, but no level to speak of.</summary>
    G_EquipmentBase? FindOwned() => m_eEquipmentType switch
    {
        GT_EquipmentType.Wing => Player.a_vUserEquipmentData.m_dicWings.GetValueOrDefault(m_iItemID),
        GT_EquipmentType.SupportUnit => Player.a_vUserEquipmentData.m_dicSupportUnits.GetValueOrDefault(m_iItemID),
        GT_EquipmentType.Costume => null,
        _ => Player.a_vUserEquipmentData.m_dicMounts.GetValueOrDefault(m_iItemID),
    };

    void SetLevels(G_EquipmentBase? vOwned)
    {
        if (m_vLabel_level != null)
        {
            // The pattern also fails for null, so an item without a record and one at level 0 both
            // hide the label. Level 12 shows "Lv.12".
            m_vLabel_level.Object.SetActive(vOwned is { m_iLevel: > 0 });
            m_vLabel_level.Text = $"Lv.{vOwned?.m_iLevel}";
        }
        if (m_vLabel_overlevel != null)
        {
            m_vLabel_overlevel.Object.SetActive(vOwned is { m_iOverLevel: > 0 });
            ResetUILabelText(m_vLabel_overlevel, "text_key_overlevel_title", vOwned?.m_iOverLevel);
        }
    }

    void SetIcon(G_ItemData vRow)
    {
        // Pets use a larger picture under a prefixed name: the key "cat" becomes "BIG_cat".
        // Costumes name their own slot icon.
        if (m_vSprite_Icon != null)
            m_vSprite_Icon.Picture = vRow switch
            {
                G_SupportUnitData => $"BIG_{vRow.a_strSpriteKey}",
                G_CostumeData vCostume => vCostume.GetSlotIconName(),
                _ => vRow.a_strSpriteKey,
            };
    }

    void SetGrade(GT_Grade eGrade)
    {
        // A grade without a table row leaves the back as it was, while border and label are still
        // set from the grade itself.
        if (Row<G_GradeData>((int)eGrade) is { } vGrade && m_vSprite_GradeBack != null)
            m_vSprite_GradeBack.Picture = vGrade.a_strSpriteFrameName;
        if (m_vSprite_border_grade != null)
            m_vSprite_border_grade.Color = BBCodeToColor32(G_Calculator.GetGradeColorCode(eGrade));
        Write(m_vLabel_grade, GetGradeTextOnFrame(eGrade));
    }

    public void SetIconSubState(bool bOn)
    {
        Show(m_vObject_sub, bOn);
    }
}
