namespace Lanternfall;

/// <summary>The scene's one short note: a new text takes the place of the old at once.</summary>
public class G_UIToastMessgeCtrl : G_UIBase
{
    protected Label? m_vMessageLabel;
    protected Tween? m_vTweenAlpha;

    public void ResetToastMessage(string strText, float fTime)
    {
        Write(m_vMessageLabel, strText);
        if (m_vTweenAlpha == null)
            return;
        m_vTweenAlpha.ResetToStart();
        m_vTweenAlpha.Duration = fTime;
        m_vTweenAlpha.PlayForward();
    }
}
