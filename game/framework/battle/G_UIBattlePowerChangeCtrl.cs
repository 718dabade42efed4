namespace Lanternfall;

/// <summary>The new battle power and by how much it rose or fell.</summary>
public class G_UIBattlePowerChangeCtrl : G_UIBase
{
    protected Label m_vMainLabel;
    protected Label m_vChangeLabel;
    protected Tween? m_vTweenAlpha;

    /// <param name="fTime">Seconds until it has faded.</param>
    public void ResetBattlePower(BigInteger iCurrent, BigInteger iDiff, float fTime)
    {
        bool bRise = iDiff > 0;
        m_vMainLabel.Text = G_Calculator.GetLargeValue(iCurrent);
        m_vChangeLabel.Color = bRise ? new Color(0, 1, 0) : new Color(1, 0, 0);
        m_vChangeLabel.Text = $"{(bRise ? '▲' : '▼')} {G_Calculator.GetLargeValue(BigInteger.Abs(iDiff))}";
        if (m_vTweenAlpha == null)
            return;
        m_vTweenAlpha.Duration = fTime;
        m_vTweenAlpha.Restart();
    }
}
