namespace Lanternfall;

/// <summary>Asks for an upload at most once in so many seconds. A new one asks at once.</summary>
public struct G_UploadRequest(int iPause)
{
    DateTime m_vLastServerSaveTime;

    public void Ask()
    {
        if ((Time.UtcNow - m_vLastServerSaveTime).Duration().TotalSeconds < iPause)
            return;
        m_vLastServerSaveTime = Time.UtcNow;
        G_DuvoBackendMGR.a_instance.a_bSaveFlag = true;
    }
}
