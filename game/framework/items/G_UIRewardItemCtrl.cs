/*
 * Fills a cell with a reward, a currency and its balance, or equipment given by its row. Both
 * reward overloads go through SetReward for the shared parts and then add their own: the class of
 * an artifact that a currency buys, or the colour of the rarity. The class has to come after
 * SetReward, which hides the grade of a currency.
 */
namespace Lanternfall;

/// <summary>What the player receives, or would: also a product's content and a currency with its balance.</summary>
public class G_UIRewardItemCtrl : G_UIItemCellCtrl
{
    protected SceneObject? m_vGradeObj;

    /// <summary>In the place of the grade where that is a word, which needs the whole width.</summary>
    protected Label? m_vLabel_class;

    protected override SceneObject? GradeBadge => m_vGradeObj;

    public void ResetCtrl(int iDepth, G_UIRewardInfoClass vData)
    {
        SetReward(iDepth, vData);
        string strClass = "";
        // A currency that buys an artifact shows the artifact's class.
        if (vData.a_eType == GT_RewardType.Currency && G_ArtifactData.GetArtifactIDByCurrencyType((GT_CurrencyType)vData.a_iValue) is > 0 and var iArtifactID
            && Row<G_ArtifactData>(iArtifactID) is { } vArtifact)
        {
            string strColor = G_Calculator.GetClassColor(vArtifact.a_eClass);
            strClass = LightenCode(G_Text.Get(vArtifact.a_strClassNameTextKey), strColor);
            // Brings back the frame that SetReward hid, now in the class colour; the grade text
            // stays empty because m_vLabel_class holds the word.
            SetGrade("", strColor);
        }
        // Runs with an empty text too, so that the class of an earlier reward doesn't stay.
        Write(m_vLabel_class, strClass);
    }

    public void ResetCtrl(int iDepth, G_RewardData vData)
    {
        var vLook = SetReward(iDepth, new G_UIRewardInfoClass(vData));
        if (vLook is { a_eRarity: not GT_Rarity.None } && m_vLabel_rarity != null)
            m_vLabel_rarity.Color = BBCodeToColor32(G_Calculator.GetRarityColor(vLook.a_eRarity));
    }

    G_ItemLook? SetReward(int iDepth, G_UIRewardInfoClass vData)
    {
        SetDepth(iDepth);
        var vLook = vData.a_eType switch
        {
            GT_RewardType.Item => G_ItemLook.OfItem(vData.a_eDetailType, vData.a_iValue),
            GT_RewardType.Currency => G_ItemLook.OfCurrency((GT_CurrencyType)vData.a_iValue),
            GT_RewardType.Skill => G_ItemLook.OfSkill(vData.a_iValue),
            GT_RewardType.RemoveAD => new G_ItemLook("PRODUCT_ICON_REMOVE_AD"),
            _ => null,
        };
        // Null, from a missing row or another type, clears the tooltip but keeps the former
        // picture.
        SetIcon(vLook);
        if (vData.a_eType is GT_RewardType.Currency or GT_RewardType.RemoveAD)
            HideGrade();
        else
            SetGrade(vLook?.a_eGrade ?? GT_Grade.None);
        SetRarity(vLook?.a_eRarity ?? GT_Rarity.None);
        // Amounts are written even when zero; only the removal of ads goes without one.
        if (vData.a_eType == GT_RewardType.RemoveAD)
            HideCount();
        else
            SetCount(vData.a_iAmount);
        return vLook;
    }

    /// <summary>A currency with what the player has of it.</summary>
    public void ResetCtrl(int iDepth, GT_CurrencyType eCurrencyType)
    {
        SetDepth(iDepth);
        if (G_ItemLook.OfCurrency(eCurrencyType) is not { } vLook)
            return;
        SetIcon(vLook);
        HideGrade();
        SetRarity(GT_Rarity.None);
        // Read once: a later change of the balance shows only after another call.
        SetCount(Player.a_vUserCurrencyData.GetCurrency(eCurrencyType));
    }

    public void ResetCtrl(int iDepth, G_EquipmentData vEquipmentBase)
    {
        SetDepth(iDepth);
        // The copy takes the grade and rarity out of the tooltip alone; the cell itself still
        // shows them.
        var vLook = G_ItemLook.OfEquipment(vEquipmentBase) with { a_bGradeInTooltip = false };
        SetIcon(vLook);
        SetGrade(vLook.a_eGrade);
        SetRarity(vLook.a_eRarity);
        HideCount();
    }
}
