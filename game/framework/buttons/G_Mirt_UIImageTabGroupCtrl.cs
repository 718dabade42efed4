/*
 * Numbers picture tabs from 1 and hands each the same touch handler, which switches the tabs and
 * then tells the owner's callback. Tabs already in m_vButtons are numbered by ResetCtrl. Others
 * are added one by one after InitializeCustomAdd, without which AddTabButton may find no list and
 * give up.
 */
namespace Lanternfall;

/// <summary>Tabs whose captions are pictures. Numbers count as in <see cref="G_UITabGroupCtrl"/>.</summary>
public class G_Mirt_UIImageTabGroupCtrl : G_UIBase
{
    Action<int>? m_vOnTouchedCallback;
    protected Table? m_vTable;
    protected List<G_Mirt_UITabImageButtonCtrl>? m_vButtons;

    public void ResetCtrl(Action<int>? vOnTouched)
    {
        // The first callback stays; a later one is ignored.
        m_vOnTouchedCallback ??= vOnTouched;
        for (int i = 0; i < m_vButtons?.Count; i++)
        {
            if (m_vButtons[i] == null)
                continue;
            m_vButtons[i].ResetCtrl(i + 1, OnButtonTouched);
            m_vButtons[i].EnableObject();
        }
    }

    public void InitializeCustomAdd(Action<int>? vOnTouched)
    {
        m_vOnTouchedCallback ??= vOnTouched;
        m_vButtons = [];
    }

    /// <summary>
    /// The index counts from 0, so 2 is reported as 3 when touched. The out value is null if
    /// nothing was added.
    /// </summary>
    public void AddTabButton(int iIndex, string strButtonResource, out G_Mirt_UITabImageButtonCtrl? vButton)
    {
        vButton = null;
        if (m_vTable == null || m_vButtons is null)
            return;
        vButton = CreateUI<G_Mirt_UITabImageButtonCtrl>(strButtonResource, m_vTable.Object);
        if (vButton == null)
            return;
        vButton.ResetCtrl(iIndex + 1, OnButtonTouched);
        m_vButtons.Add(vButton);
    }

    public void OnButtonTouched(int iSelectedIndex)
    {
        foreach (var vButton in m_vButtons ?? [])
            if (vButton != null)
                vButton.SetOnOff(vButton.GetIndex() == iSelectedIndex);
        m_vOnTouchedCallback?.Invoke(iSelectedIndex);
    }

    public int GetChildCount() => m_vButtons?.Count ?? 0;
}
