/*
 * Draws one attachment of a letter: icon, tooltip, amount and, for pieces of an artifact, the
 * class. ResetCtrl first turns the chart type and subtype into a look, which serves both icon and
 * tooltip, and leaves the amount to GetAmountText and the class to SetGrade.
 */
namespace Lanternfall;

/// <summary>What lies in a letter.</summary>
public class G_Mirt_UIMailRewardItemCtrl : G_UIAddTooltipOption
{
    /// <summary>From here on with a letter.</summary>
    const int m_iFirstLetterCurrency = 100_000, m_iFirstLetterCount = 10_000;

    protected Vector3 m_vArtifactIconScale = new(0.8f, 0.8f, 1);
    protected Sprite m_vSprite_item_icon;
    protected Label m_vLabel_amount;

    // For pieces of an artifact: its class.
    protected Sprite m_vSprite_grade_back;
    protected SceneObject m_vObject_class;
    protected Label m_vLabel_class;

    public void ResetCtrl(G_UserMailAttachmentData vData)
    {
        // The chart type decides how m_iSubType is read: as a currency, as an equipment type or as
        // the number of a skill. An unknown type gives null, and with it an empty icon.
        var vLook = vData.m_eChartType switch
        {
            GT_MailChartType.Currency => G_ItemLook.OfCurrency((GT_CurrencyType)vData.m_iSubType),
            GT_MailChartType.Item => G_ItemLook.OfItem((GT_EquipmentType)vData.m_iSubType, vData.m_iValue),
            GT_MailChartType.Skill => G_ItemLook.OfSkill(vData.m_iSubType),
            GT_MailChartType.CS => new G_ItemLook("ICON_CS_PRODUCT"),
            _ => null,
        };
        m_vSprite_item_icon.Picture = vLook?.a_strIcon ?? "";
        SetTooltip(vLook);
        m_vLabel_amount.Object.SetActive(vData.m_eChartType != GT_MailChartType.CS);
        m_vLabel_amount.Text = GetAmountText(vData);
        SetGrade(vData);
    }

    /// <summary>
    /// A currency shows its bare amount, even a 1. Other things get an "x" in front, so 3 becomes
    /// x3, while a single one shows nothing. Letters begin at 100,000 for currencies and at 10,000
    /// for the rest.
    /// </summary>
    static string GetAmountText(G_UserMailAttachmentData vData)
    {
        int iAmount = vData.m_iAmount;
        if (vData.m_eChartType == GT_MailChartType.Currency)
            return G_Calculator.GetShortAmount(iAmount, m_iFirstLetterCurrency);
        // Each rune is one of its kind.
        return iAmount == 1 || vData is { m_eChartType: GT_MailChartType.Item, m_iSubType: (int)GT_EquipmentType.Extra } ? "" : $"x{G_Calculator.GetShortAmount(iAmount, m_iFirstLetterCount)}";
    }

    void SetGrade(G_UserMailAttachmentData vData)
    {
        // Pieces of an artifact arrive as a currency, so the artifact is found through the
        // currency type. Other attachments use 0, which is to find no artifact.
        int iArtifactID = vData.m_eChartType == GT_MailChartType.Currency ? G_ArtifactData.GetArtifactIDByCurrencyType((GT_CurrencyType)vData.m_iSubType) : 0;
        var vArtifact = Row<G_ArtifactData>(iArtifactID);
        m_vSprite_grade_back.Object.SetActive(vArtifact is not null);
        m_vObject_class.SetActive(vArtifact is not null);
        // Set in both cases, so a cell filled again with something else returns to full size.
        m_vSprite_item_icon.Object.LocalScale = vArtifact is null ? Vector3.One : m_vArtifactIconScale;
        if (vArtifact is null)
            return;
        m_vSprite_grade_back.Color = BBCodeToColor32(G_Calculator.GetClassColor(vArtifact.a_eClass));
        m_vLabel_class.Text = G_Text.Get(vArtifact.a_strClassNameTextKey);
    }
}
