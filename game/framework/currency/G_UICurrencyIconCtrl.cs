/*
 * Copies the icon key from the currency's data row to the sprite when ResetCtrl is called; if the
 * row or the sprite is missing, it logs that and leaves the picture alone.
 */
namespace Lanternfall;

/// <summary>The picture of a currency that the template names.</summary>
public class G_UICurrencyIconCtrl : G_UIBase
{
    protected GT_CurrencyType m_eType;
    protected Sprite? m_vSprite_icon;

    public void ResetCtrl()
    {
        var vCurrency = Row<G_CurrencyData>((int)m_eType);
        if (vCurrency is null)
            EditorLog($"{Name} :: G_UICurrencyIconCtrl :: GetCurrencyValue :: Not found Currency Base eType :{m_eType}");
        else if (m_vSprite_icon == null)
            EditorLog($"{Name} :: G_UICurrencyIconCtrl :: GetCurrencyValue :: m_vSprite_icon is null");
        else
            m_vSprite_icon.Picture = vCurrency.a_strIconKey;
    }
}
