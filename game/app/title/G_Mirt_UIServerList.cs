namespace Lanternfall;

/// <summary>The regions in which an account can live. Devices that don't speak Korean have a list with one.</summary>
public class G_Mirt_UIServerList : G_UIBase
{
    Action<GT_ServerIndex>? m_vOnSelected;

    /// <summary>A touch beside the regions closes the list, once there is one to stay in.</summary>
    protected TouchArea m_vCollider_main_back;
    protected G_Mirt_UIServerListItemCtrl[] m_arrayButtons = [];

    public void ResetCtrl(bool bIsGlobal, Action<GT_ServerIndex>? vOnSelected, bool bInitialServerSelect)
    {
        Server.GetServerList(out var dicServers);
        m_vOnSelected = vOnSelected ?? m_vOnSelected;
        m_vCollider_main_back.Enabled = !bInitialServerSelect;
        Bind(0, GT_ServerIndex.Global);
        if (!bIsGlobal)
            Bind(1, GT_ServerIndex.KR);

        void Bind(int iButton, GT_ServerIndex eRegion)
        {
            if (iButton >= m_arrayButtons.Length || !dicServers.TryGetValue(eRegion, out var vServer))
                return;
            var vButton = m_arrayButtons[iButton];
            vButton.ResetCtrl(eRegion, OnTouchedServerItem);
            vButton.SetServerName(vServer.a_strServerName);
            vButton.SetState(Player.m_eServerIndex == eRegion);
        }
    }

    public void OnTouchedServerItem(GT_ServerIndex eRegion)
    {
        if (eRegion != GT_ServerIndex.None && eRegion != Player.m_eServerIndex)
            m_vOnSelected?.Invoke(eRegion);
    }

    void OnBack()
    {
        if (m_vCollider_main_back.Enabled)
            Close();
    }

    public void Close() => Object.SetActive(false);
}
