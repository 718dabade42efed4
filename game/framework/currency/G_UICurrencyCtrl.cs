/*
 * Ties one cell to a currency type and keeps its label in step with the player's balance.
 * ResetCtrl takes icon, number style and surrounding text from the currency's data row, then calls
 * UpdateCurrency, which the bar calls again for later changes. Tooltips go through the scene
 * controller, if there is one, at the icon's position.
 */
namespace Lanternfall;

/// <summary>One currency of a bar: its picture and how much of it the player has.</summary>
public class G_UICurrencyCtrl : G_UIBase
{
    /// <summary>What stands around the number, with {0} in its place.</summary>
    string m_strFormat = "";
    GT_CurrencyType m_eType;
    /// <summary>
    /// The amount last written to the label; UpdateCurrency compares with it to tell a gain from a
    /// loss.
    /// </summary>
    BigInteger m_iShown;
    GT_CurrencyWriteType m_eWriteType;

    protected GT_ObjectSizeTarget m_eSizeTarget;
    protected Sprite? m_vSprite_icon;
    protected Label? m_vLabel_amount;

    /// <summary>Plays "gain" when there is more of it.</summary>
    protected Animator? m_vGainAnimator;

    public GT_CurrencyType a_eType => m_eType;
    public GT_CurrencyWriteType a_eWriteType => m_eWriteType;
    public Widget? a_vIcon => m_vSprite_icon;
    public GT_ObjectSizeTarget a_eSizeTarget => m_eSizeTarget;

    public void ResetCtrl(GT_CurrencyType eType)
    {
        // Without a data row the cell keeps its former type, text and picture, and is not enabled.
        var vCurrency = Row<G_CurrencyData>((int)eType);
        if (vCurrency is null)
        {
            EditorLog($"G_UINewCurrencyCtrl :: ResetCtrl :: Not found currency base type : {eType}");
            return;
        }
        m_eType = eType;
        m_eWriteType = vCurrency.a_eWriteType;
        SetFormat(vCurrency.a_eFormatType);
        if (m_vSprite_icon != null)
            m_vSprite_icon.Picture = vCurrency.a_strIconKey;
        UpdateCurrency();
        EnableObject();
    }

    /// <summary>
    /// Only stores the text; the label follows at the next UpdateCurrency. An amount text of 50
    /// becomes "+50" with Plus, while Max has no {0} and so drops the number. A type not listed
    /// keeps the former text.
    /// </summary>
    public void SetFormat(GT_CurrencyFormatType eFormatType) => m_strFormat = eFormatType switch
    {
        GT_CurrencyFormatType.None => "{0}",
        GT_CurrencyFormatType.Normal or GT_CurrencyFormatType.Cross => "x{0}",
        GT_CurrencyFormatType.Plus => "+{0}",
        GT_CurrencyFormatType.Minus => "-{0}",
        GT_CurrencyFormatType.Max => "MAX",
        _ => m_strFormat,
    };

    public void UpdateCurrency()
    {
        if (m_vLabel_amount == null)
            return;
        var iAmount = Player.a_vUserCurrencyData.GetCurrency(m_eType);
        m_vLabel_amount.Text = string.Format(m_strFormat, G_Calculator.GetAmountText(m_eWriteType, iAmount));
        // What is there when the cell comes up is no gain.
        if (iAmount > m_iShown && IsActive && m_vGainAnimator is { Current: null })
            m_vGainAnimator.Play("gain");
        m_iShown = iAmount;
    }

    public void ShowTooltip()
    {
        if (m_vSprite_icon == null)
            return;
        var vPosition = m_vSprite_icon.Object.Position;
        G_GameMGR.a_vGameSceneCtrl?.ShowCurrencyTooltip(m_eType, vPosition.X, vPosition.Y, vPosition.Z);
    }

    /// <summary>After a tap.</summary>
    public void KeepTooltip()
    {
        ShowTooltip();
        G_GameMGR.a_vGameSceneCtrl?.LingerTooltips();
    }

    public void HideTooltip() => G_GameMGR.a_vGameSceneCtrl?.HideCurrencyTooltip();

    /// <summary>
    /// Width in the parent's scale, from which the bar works out its cell pitch: 120 wide at a
    /// scale of 0.5 gives 60. It is 0 when the chosen component is missing.
    /// </summary>
    public float GetObjectSizeWidth()
    {
        float fWidth = 0;
        if (m_eSizeTarget == GT_ObjectSizeTarget.Widget && GetComponent<Widget>() is { } vWidget)
            fWidth = vWidget.Width;
        else if (m_eSizeTarget == GT_ObjectSizeTarget.BoxCollider && GetComponent<TouchArea>() is { } vTouch)
            fWidth = vTouch.Size.X;
        return fWidth * Object.LocalScale.X;
    }
}
