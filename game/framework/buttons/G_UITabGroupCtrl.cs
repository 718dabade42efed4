namespace Lanternfall;

/// <summary>
/// Tabs of which one is open. They stand in the template (fixed), or are added one by one. Their numbers
/// count from 1 in callbacks and in <see cref="SetButtonTouched"/>, from 0 in <see cref="GetButton"/> and
/// <see cref="AddTabButton"/>. The first callback that the group gets stays.
/// </summary>
public class G_UITabGroupCtrl : G_UIBase
{
    Action<int>? m_vOnTouchedCallback;
    protected Table? m_vTable;
    protected G_UITabButtonCtrl[]? m_vButtons;
    List<G_UITabButtonCtrl>? m_vButtonList;

    protected Color m_vOnLabelColor = Color.White;
    protected Color m_vOffLabelColor = Color.White;
    protected Color m_vOnOutlineColor = Color.White;
    protected Color m_vOffOutlineColor = Color.White;

    public void ResetCtrl(Action<int>? vOnTouched)
    {
        m_vOnTouchedCallback ??= vOnTouched;
        for (int i = 0; i < m_vButtons?.Length; i++)
        {
            var vButton = m_vButtons[i];
            if (vButton == null)
                continue;
            vButton.ResetCtrl(i + 1, OnButtonTouched);
            vButton.EnableObject();
        }
    }

    /// <summary>Starts over with added tabs; the objects of earlier ones are the table's business.</summary>
    public void InitializeCustomAdd(Action<int>? vOnTouched)
    {
        m_vOnTouchedCallback ??= vOnTouched;
        m_vButtonList = [];
    }

    /// <param name="strButtonTitle">Text key of the caption.</param>
    public void AddTabButton(int iIndex, string strButtonResource, string strButtonTitle)
    {
        if (m_vTable == null || m_vButtonList is null)
            return;
        var vButton = CreateUI<G_UITabButtonCtrl>(strButtonResource, m_vTable.Object);
        if (vButton != null)
        {
            vButton.ResetCtrl(iIndex + 1, OnButtonTouched);
            vButton.SetButtonTitle(G_Text.Get(strButtonTitle));
            m_vButtonList.Add(vButton);
        }
        m_vTable.LayOutNow();
    }

    public G_UITabButtonCtrl? a_vOpenTab { get; private set; }

    IReadOnlyList<G_UITabButtonCtrl> Tabs => m_vButtons is { Length: > 0 } ? m_vButtons : m_vButtonList ?? [];

    /// <summary>Opens a tab and tells the callback, also about a number that no tab has.</summary>
    public void OnButtonTouched(int iSelectedIndex)
    {
        SetButtonTouched(iSelectedIndex);
        m_vOnTouchedCallback?.Invoke(iSelectedIndex);
    }

    public void SetButtonTouched(int iSelectedIndex)
    {
        foreach (var vButton in Tabs)
        {
            if (vButton == null)
                continue;
            bool bOn = vButton.GetIndex() == iSelectedIndex;
            if (bOn)
                a_vOpenTab = vButton;
            vButton.SetOnOff(bOn);
            vButton.SetLabelEffectColor(bOn ? m_vOnOutlineColor : m_vOffOutlineColor);
            vButton.SetLabelColor(bOn ? m_vOnLabelColor : m_vOffLabelColor);
        }
    }

    public void SetAllDisable()
    {
        foreach (var vButton in Tabs)
            if (vButton != null)
                vButton.DisableObject();
    }

    /// <summary>Leaves the reference as it is when there is no such tab.</summary>
    public void GetButton(int iIndex, ref G_UITabButtonCtrl? vButton)
    {
        IReadOnlyList<G_UITabButtonCtrl> vButtons = m_vButtons ?? (IReadOnlyList<G_UITabButtonCtrl>?)m_vButtonList ?? [];
        if (iIndex >= 0 && iIndex < vButtons.Count)
            vButton = vButtons[iIndex];
    }

    public int GetButtonCount() => m_vButtons?.Length ?? m_vButtonList?.Count ?? 0;
}
