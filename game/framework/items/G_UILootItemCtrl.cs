/*
 * Fills a cell with a drop, taken from a draw table row, a score band, an offline reward, an
 * equipment id or a loot record. Each ResetCtrl finds the G_ItemLook and hands it to the setters
 * of the base class, which show or hide picture, tooltip, grade, count and rarity, as the cell may
 * still hold an earlier thing. AddCount works only after the overload for a loot record, whose
 * amount it raises.
 */
namespace Lanternfall;

/// <summary>What a place may drop, or what has dropped.</summary>
public class G_UILootItemCtrl : G_UIItemCellCtrl
{
    const string m_strGainFormat = "x {0}";

    /// <summary>
    /// Set only when a draw row was found; the other overloads leave it, so it can belong to an
    /// earlier filling.
    /// </summary>
    int m_iProbabilityID;
    G_UILootInfoClass? m_vLootInfo;
    protected SceneObject? m_vObject_grade;

    protected override SceneObject? GradeBadge => m_vObject_grade;

    public int a_iProbabilityID => m_iProbabilityID;
    public G_UILootInfoClass? a_vLootInfo => m_vLootInfo;

    /// <param name="bStageLootInfo">Whether the cell stands in a stage's preview, where currencies show their amount.</param>
    public void ResetCtrl(int iDepth, int iProbabilityID, bool bStageLootInfo)
    {
        SetDepth(iDepth);
        var vRow = Row<G_ProbabilityData>(iProbabilityID);
        if (vRow is null)
        {
            EditorLog("G_UILootItemCtrl :: ResetCtrl :: probability base data is null");
            return;
        }
        m_iProbabilityID = iProbabilityID;
        bool bCurrency = vRow.a_eTargetType == GT_ProbTargetType.Currency;
        var vLook = G_ItemLook.OfTarget(vRow.a_eTargetType, vRow.a_iTargetTypeOrID);
        SetDropIcon(vLook);
        if (bCurrency)
            HideGrade();
        else
            SetGrade(vLook?.a_eGrade ?? GT_Grade.None);
        // Zero hides the label: an amount shows for a currency in a stage's preview, and none for
        // other targets.
        SetCountOrHide(bCurrency && bStageLootInfo ? vRow.a_iCount : 0);
        SetRarity(vLook?.a_eRarity ?? GT_Rarity.None);
    }

    public void ResetCtrl(int iDepth, G_ScoreBand vBand)
    {
        SetDepth(iDepth);
        SetIcon(G_ItemLook.OfCurrency(vBand.a_eCurrencyType));
        HideGrade();
        SetCountOrHide(vBand.a_iCount, m_strGainFormat);
        SetRarity(GT_Rarity.None);
    }

    public void ResetCtrl(int iDepth, G_UIOfflineRewardInfoClass? vRewardData)
    {
        if (vRewardData is null)
            return;
        SetDepth(iDepth);
        var vLook = vRewardData.a_eType switch
        {
            GT_OfflineRewardType.Item => G_ItemLook.OfEquipment(vRewardData.a_iValue),
            GT_OfflineRewardType.Currency => G_ItemLook.OfCurrency((GT_CurrencyType)vRewardData.a_iValue),
            GT_OfflineRewardType.Exp => G_ItemLook.OfExperience(),
            _ => null,
        };
        SetDropIcon(vLook, " (OfflineReward)");
        if (vRewardData.a_eType != GT_OfflineRewardType.Item)
            HideGrade();
        else if (vLook is not null)
            SetGrade(vLook.a_eGrade);
        SetCountOrHide(vRewardData.a_iAmount, m_strGainFormat);
        SetRarity(vLook?.a_eRarity ?? GT_Rarity.None);
    }

    public void ResetCtrl(int iDepth, GT_EquipmentType eEquipmentType, int iItemID)
    {
        SetDepth(iDepth);
        var vLook = eEquipmentType == GT_EquipmentType.Wing ? null : G_ItemLook.OfItem(eEquipmentType, iItemID);
        SetIcon(vLook);
        SetGrade(vLook?.a_eGrade ?? GT_Grade.None);
        HideCount();
        SetRarity(vLook?.a_eRarity ?? GT_Rarity.None);
    }

    /// <summary>Keeps the record itself: <see cref="AddCount"/> adds to it.</summary>
    public void ResetCtrl(int iDepth, G_UILootInfoClass? vLootInfo)
    {
        if (vLootInfo is null)
            return;
        SetDepth(iDepth);
        m_vLootInfo = vLootInfo;
        bool bItem = vLootInfo.a_eType == GT_FieldLootType.Item;
        var vLook = vLootInfo.a_eType switch
        {
            GT_FieldLootType.Currency => G_ItemLook.OfCurrency((GT_CurrencyType)vLootInfo.a_iSubType),
            GT_FieldLootType.Item => G_ItemLook.OfTarget((GT_ProbTargetType)vLootInfo.a_iSubType, vLootInfo.a_iID),
            _ => null,
        };
        SetDropIcon(vLook);
        if (bItem)
            SetGrade(vLook?.a_eGrade ?? GT_Grade.None);
        else
            HideGrade();
        // Experience other than zero leaves the count label as it stands; zero hides it. Three of
        // an item read "x 3", three of a currency "3".
        if (vLootInfo.a_eType != GT_FieldLootType.Exp || vLootInfo.a_iAmount.IsZero)
            SetCountOrHide(vLootInfo.a_iAmount, bItem ? m_strGainFormat : "{0}");
        SetRarity(vLook?.a_eRarity ?? GT_Rarity.None);
    }

    /// <summary>An unknown drop shows an empty cell.</summary>
    void SetDropIcon(G_ItemLook? vLook, string strSource = "")
    {
        if (m_vSprite_icon == null)
            EditorLog($"G_UILootItemCtrl :: SetIcon{strSource} :: m_vSprite_icon is null");
        // SetIcon keeps the old picture when it gets null, so an empty look takes its place: it
        // blanks the picture and, having no title, leaves no tooltip.
        SetIcon(vLook ?? new G_ItemLook(""));
    }

    /// <summary>
    /// Writes the label alone: a later AddCount goes on from the amount in the record, not from
    /// iCount. Zero is written too, not hidden.
    /// </summary>
    public void UpdateCount(int iCount) => SetCount(iCount, m_strGainFormat);

    /// <summary>Takes in a further drop of the same kind.</summary>
    public void AddCount(G_UILootInfoClass vUpdateInfo)
    {
        // The same kind means equal type and subtype. Without a count label the record isn't
        // raised either.
        if (m_vLootInfo is null || m_vLabel_count == null
            || vUpdateInfo.a_eType != m_vLootInfo.a_eType || vUpdateInfo.a_iSubType != m_vLootInfo.a_iSubType)
            return;
        // The caller's record grows with it: 9800 and a further 300 make 10100, which is past
        // m_iFirstLetterCount and so is written with a letter.
        m_vLootInfo.a_iAmount += vUpdateInfo.a_iAmount;
        SetCount(m_vLootInfo.a_iAmount, m_strGainFormat);
    }
}
