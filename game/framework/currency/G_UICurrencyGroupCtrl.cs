namespace Lanternfall;

/// <summary>
/// The bar with the currencies that matter to a screen. It hangs from its right end: its own place is 0 for
/// one currency and moves left by one cell for each further one.
/// </summary>
public class G_UICurrencyGroupCtrl : G_UIBase
{
    float m_fInitialPosX;
    readonly Dictionary<GT_CurrencyType, G_UICurrencyCtrl> m_dicCurrencyCtrls = [];

    protected GT_UIContentsType m_eUIMenuType;

    /// <summary>The cell that is copied for each currency.</summary>
    protected SceneObject? m_vCurrencyListItem;
    protected Table? m_vTable;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_fInitialPosX = Object.LocalPosition.X;
    }

    public void ResetCtrl()
    {
        if (m_eUIMenuType == GT_UIContentsType.None || !Object.ActiveInHierarchy || m_vTable == null || m_vCurrencyListItem == null)
            return;
        if (G_CurrencyGroupData.GetCurrencyGroupData(m_eUIMenuType) is not { } vRows)
            return;
        Object.LocalPosition = Vector3.Zero;
        DeleteAllChildInTable(m_vTable);
        m_dicCurrencyCtrls.Clear();
        foreach (var vRow in vRows)
        {
            var vCell = CreateUI(m_vCurrencyListItem, m_vTable.Object);
            var vCtrl = vCell == null ? null : vCell.GetComponent<G_UICurrencyCtrl>();
            if (vCtrl == null)
                continue;
            m_dicCurrencyCtrls[vRow.a_eCurrencyType] = vCtrl;
            vCtrl.ResetCtrl(vRow.a_eCurrencyType);
        }
        ResetPosition();
        StartRoutine(ResetTable());
    }

    public void ChangeUIMenuType(GT_UIContentsType eType)
    {
        m_eUIMenuType = eType;
        ResetCtrl();
    }

    public void ResetPosition()
    {
        var vItem = m_vCurrencyListItem == null ? null : m_vCurrencyListItem.GetComponent<G_UICurrencyCtrl>();
        if (vItem == null || m_vTable == null)
        {
            EditorLog("G_UICurrencyGroupCtrl :: ResetPosition :: m_vCurrencyListItem is null");
            return;
        }
        if (m_dicCurrencyCtrls.Count < 2)
            return;
        float fPitch = vItem.GetObjectSizeWidth() + 2 * m_vTable.Padding.X;
        Object.LocalPosition = new Vector3(m_fInitialPosX - fPitch * (m_dicCurrencyCtrls.Count - 1), Object.LocalPosition.Y, 0);
    }

    /// <summary>Lays out now, and again when the widgets of the new cells have settled.</summary>
    public IEnumerator ResetTable()
    {
        m_vTable!.LayOutNow();
        yield return null;
        m_vTable.LayOutNow();
    }

    /// <summary>The picture of a currency, if the bar has it.</summary>
    public Widget? GetIcon(GT_CurrencyType eType) => m_dicCurrencyCtrls.TryGetValue(eType, out var vCtrl) ? vCtrl.a_vIcon : null;

    public void UpdateCurrencys()
    {
        foreach (var vCtrl in m_dicCurrencyCtrls.Values)
            vCtrl.UpdateCurrency();
    }

    public void UpdateCurrency(GT_CurrencyType eType)
    {
        if (m_dicCurrencyCtrls.TryGetValue(eType, out var vCtrl))
            vCtrl.UpdateCurrency();
    }
}
