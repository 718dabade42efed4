/*
 * Shows one region as current, selectable or disabled, with a scene object for each look, and
 * hands a touch to the callback given in ResetCtrl. The server list calls ResetCtrl first and
 * SetState last.
 */
namespace Lanternfall;

/// <summary>One region: lit where the player is at home.</summary>
public class G_Mirt_UIServerListItemCtrl : G_UIBase
{
    GT_ServerIndex m_eServerIndex = GT_ServerIndex.None;
    Action<GT_ServerIndex>? m_vTouchedCallback;

    protected SceneObject m_vObject_on;
    protected SceneObject m_vObject_off;
    protected SceneObject m_vObject_disable;
    protected Label m_vLabel_server_name;

    public void ResetCtrl(GT_ServerIndex eServerIndex, Action<GT_ServerIndex>? vTouchedCallback)
    {
        (m_eServerIndex, m_vTouchedCallback) = (eServerIndex, vTouchedCallback);
        if (vTouchedCallback is null)
            SetServerDisable();
    }

    public void SetServerName(string strName) => m_vLabel_server_name.Text = strName;

    /// <param name="bCurrent">The player's own region, which can't be chosen again.</param>
    public void SetState(bool bCurrent)
    {
        // Disabled wins: after ResetCtrl without a callback, SetState must not light the item
        // again.
        if (m_vObject_disable.ActiveSelf)
            return;
        m_vObject_disable.SetActive(false);
        m_vObject_on.SetActive(bCurrent);
        m_vObject_off.SetActive(!bCurrent);
    }

    public void SetServerDisable()
    {
        m_vObject_on.SetActive(false);
        m_vObject_off.SetActive(false);
        m_vObject_disable.SetActive(true);
    }

    public void OnTouched()
    {
        // The lit object doubles as the mark of the current region, so touching that one does
        // nothing.
        if (!m_vObject_on.ActiveSelf)
            m_vTouchedCallback?.Invoke(m_eServerIndex);
    }
}
