namespace Lanternfall;

/// <summary>A cell that shows a tooltip when it is touched.</summary>
public abstract class G_UIAddTooltipOption : G_UIBase
{
    protected readonly G_TooltipInfoClass m_vTooltipInfo = new();

    /// <summary>World units between the cell and its tooltip, towards the middle of the screen.</summary>
    const float m_fTooltipOffset = 0.8f;

    /// <summary>Nothing, and what has no title, leaves the cell without a tooltip.</summary>
    protected void SetTooltip(G_ItemLook? vLook)
    {
        m_vTooltipInfo.Clear();
        if (vLook is null || vLook.a_strTitleKey.Length == 0)
            return;
        m_vTooltipInfo.a_strSpriteKey = vLook.a_strIcon ?? "";
        m_vTooltipInfo.a_strTitleKey = vLook.a_strTitleKey;
        m_vTooltipInfo.a_strDescKey = vLook.a_strDescKey;
        if (!vLook.a_bGradeInTooltip)
            return;
        m_vTooltipInfo.a_eGrade = vLook.a_eGrade;
        m_vTooltipInfo.a_eRarity = vLook.a_eRarity;
    }

    /// <summary>For a place that is empty, and what else has no look of its own.</summary>
    protected void SetTooltip(string strPicture, string strTitleKey, string strDescKey)
    {
        m_vTooltipInfo.Clear();
        (m_vTooltipInfo.a_strSpriteKey, m_vTooltipInfo.a_strTitleKey, m_vTooltipInfo.a_strDescKey) = (strPicture, strTitleKey, strDescKey);
    }

    public void ShowTooltip()
    {
        if (m_vTooltipInfo.a_strTitleKey.Length == 0)
            return;
        var vPosition = Object.Position;
        vPosition.X += vPosition.X < 0 ? m_fTooltipOffset : -m_fTooltipOffset;
        G_GameMGR.a_vGameSceneCtrl?.ShowTooltip(m_vTooltipInfo, vPosition);
    }

    /// <summary>After a tap.</summary>
    public void KeepTooltip()
    {
        ShowTooltip();
        G_GameMGR.a_vGameSceneCtrl?.LingerTooltips();
    }

    public void HideToolTip() => G_GameMGR.a_vGameSceneCtrl?.HideTooltip();
}
