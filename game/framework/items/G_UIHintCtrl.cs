namespace Lanternfall;

/// <summary>Explains a thing while it is held. After a mere tap it stays until it is read, or until the next touch.</summary>
public abstract class G_UIHintCtrl : G_UIBase
{
    const float m_fReadingTime = 6;

    /// <summary>When it goes by itself; null while a finger holds it.</summary>
    double? m_dEnd;

    public void ShowHint()
    {
        m_dEnd = null;
        EnableObject();
    }

    public void Linger() => m_dEnd = Time.RealNow + m_fReadingTime;

    protected override void OnFrame()
    {
        if (m_dEnd is { } dEnd && (Time.RealNow >= dEnd || Host.Current.Input.PressedNow))
            DisableObject();
    }
}
