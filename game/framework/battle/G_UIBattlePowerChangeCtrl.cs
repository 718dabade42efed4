namespace Lanternfall;

/// <summary>The new battle power and by how much it rose or fell. It stands where it covers nothing, whatever opens or closes meanwhile.</summary>
public class G_UIBattlePowerChangeCtrl : G_UIBase
{
    protected Label m_vMainLabel;
    protected Label m_vChangeLabel;
    protected Tween? m_vTweenAlpha;
    (float? Left, float? Top) m_vHome;

    /// <summary>In a screen that shows the battle power too.</summary>
    (float? Left, float? Top)? m_vAbove;

    /// <summary>Between title and currencies of a screen that covers the field.</summary>
    static readonly (float? Left, float? Top) m_vBesideTitle = (510, 10);

    protected override void OnCreated()
    {
        base.OnCreated();
        if (GetComponent<Anchor>() is { } vAnchor)
            m_vHome = (vAnchor.Left, vAnchor.Top);
    }

    /// <summary>Right above a label of a screen that covers the usual place, instead of over whatever stands there.</summary>
    public void ShowAbove(Label vPower)
    {
        if (Object.Parent!.GetComponent<Widget>() is not { } vScreen || GetComponent<Widget>() is not { } vWidget
            || vPower.Object.Parent!.GetComponent<Widget>() is not { } vPlate)
            return;
        var vPlace = GetUIWorldPosition(vPower.Object);
        // It ends with the label, but begins no further left than the plate around that.
        float fLeft = MathF.Max(GetUIWorldPosition(vPlate.Object).X + vPlate.Area.X, vPlace.X + vPower.Area.Right - vWidget.Width);
        m_vAbove = (vScreen.Width / 2 + fLeft, vScreen.Height / 2 - vPlace.Y - 76);
        Place();
    }

    /// <param name="fTime">Seconds until it has faded.</param>
    public void ResetBattlePower(BigInteger iCurrent, BigInteger iDiff, float fTime)
    {
        bool bRise = iDiff > 0;
        m_vMainLabel.Text = G_Calculator.GetLargeValue(iCurrent);
        m_vChangeLabel.Color = bRise ? new Color(0, 1, 0) : new Color(1, 0, 0);
        m_vChangeLabel.Text = $"{(bRise ? '▲' : '▼')} {G_Calculator.GetLargeValue(BigInteger.Abs(iDiff))}";
        m_vAbove = null;
        Place();
        if (m_vTweenAlpha == null)
            return;
        m_vTweenAlpha.Duration = fTime;
        m_vTweenAlpha.Restart();
    }

    protected override void OnFrame()
    {
        if (GetComponent<Widget>() is { Alpha: > 0 })
            Place();
    }

    void Place()
    {
        if (GetComponent<Anchor>() is not { } vAnchor || Object.Parent!.GetComponent<Widget>() is not { } vScreen)
            return;
        (vAnchor.Left, vAnchor.Top) = Host.Current.Input.FrontWindow?.Motion switch
        {
            // Higher than the highest window, and to the left of its title.
            PanelMotion.Window => (vScreen.Width / 2 - 450, 4),
            PanelMotion.Screen => m_vAbove ?? m_vBesideTitle,
            _ => m_vHome,
        };
    }
}
