namespace Lanternfall;

/// <summary>For screens on which much changes in a short time: asks for an upload at most once in so many seconds.</summary>
public sealed class G_UploadRequest(float fPause = G_Constant.m_fContentsForceSaveTimer)
{
    DateTime m_vLast;

    /// <summary>The next upload waits for nothing.</summary>
    public void Reset() => m_vLast = default;

    public void Ask()
    {
        // Either way: a clock that was set back must not end all uploads.
        if ((Time.UtcNow - m_vLast).Duration().TotalSeconds < fPause)
            return;
        m_vLast = Time.UtcNow;
        Server.a_bSaveFlag = true;
    }
}
