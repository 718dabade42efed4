namespace Lanternfall;

/// <summary>Asks for an upload at most every two seconds. A new one asks at once.</summary>
public struct G_UploadRequest
{
    DateTime m_vLastServerSaveTime;

    public void Ask()
    {
        if ((Time.UtcNow - m_vLastServerSaveTime).TotalSeconds < 2)
            return;
        m_vLastServerSaveTime = Time.UtcNow;
        G_DuvoBackendMGR.a_instance.a_bSaveFlag = true;
    }
}
