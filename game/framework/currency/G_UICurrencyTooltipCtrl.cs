namespace Lanternfall;

/// <summary>Name and purpose of a currency, beside its picture.</summary>
public class G_UICurrencyTooltipCtrl : G_UIHintCtrl
{
    protected SceneObject? m_vAnchor;
    protected Label m_vLabel_name;
    protected Label m_vLabel_desc;

    /// <param name="x">World units, as y and z: the screen is 2 high.</param>
    public void ResetCtrl(GT_CurrencyType eType, float x, float y, float z)
    {
        var vCurrency = Row<G_CurrencyData>((int)eType);
        if (vCurrency is null)
            return;
        m_vLabel_name.Text = G_Text.Get(vCurrency.a_strNameKey);
        m_vLabel_desc.Text = G_Text.Get(vCurrency.a_strDescKey);
        Object.Position = new Vector3(x, y, z);
        // On the left half it opens to the right.
        if (m_vAnchor != null)
            m_vAnchor.Position = new Vector3(x < 0 ? x + 0.5f : x, y - 0.2f, z);
    }
}
