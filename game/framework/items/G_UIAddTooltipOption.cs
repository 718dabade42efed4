namespace Lanternfall;

/// <summary>A cell that shows a tooltip while it is held.</summary>
public abstract class G_UIAddTooltipOption : G_UIBase
{
    protected readonly G_TooltipInfoClass m_vTooltipInfo = new();

    /// <summary>World units between the cell and its tooltip, towards the middle of the screen.</summary>
    const float m_fTooltipOffset = 0.8f;

    public void ShowTooltip()
    {
        if (m_vTooltipInfo.a_strTitleKey.Length == 0)
            return;
        var vPosition = Object.Position;
        vPosition.X += vPosition.X < 0 ? m_fTooltipOffset : -m_fTooltipOffset;
        G_GameMGR.a_vGameSceneCtrl?.ShowTooltip(m_vTooltipInfo, vPosition);
    }

    public void HideToolTip() => G_GameMGR.a_vGameSceneCtrl?.HideTooltip();
}
