namespace Lanternfall;

/// <summary>Explains the hours in which stages yield more, and tells how long they still last.</summary>
public class G_Mirt_UIPopupHottimeInfo : G_PopupBase
{
    protected Widget? m_vMainBack;
    protected Label m_vLabel_remain_time;

    /// <summary>Only seen while hot time lasts.</summary>
    protected SceneObject m_vRemainGroup;
    protected G_PlayParticle? m_vHotTimeVFX;

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        HideHottimeRemain();
        if (m_vHotTimeVFX != null)
            m_vHotTimeVFX.ResetRenderQueue(m_vMainBack);
    }

    public void HideHottimeRemain() => m_vRemainGroup.SetActive(false);

    public void UpdateHottimeRemain(string strText)
    {
        m_vRemainGroup.SetActive(true);
        m_vLabel_remain_time.Text = strText;
    }
}
