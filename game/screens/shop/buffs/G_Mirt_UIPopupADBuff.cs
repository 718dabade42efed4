/*
 * Hands each row its buff and passes the periodic updates of time and experience on to the rows.
 * The first ResetPopup fills them, and m_bIsInit keeps later openings from filling them again
 * here.
 */
namespace Lanternfall;

/// <summary>The buffs that ads lend: watching an ad starts one.</summary>
public class G_Mirt_UIPopupADBuff : G_PopupBase
{
    bool m_bIsInit;

    /// <summary>As many as the template has room for.</summary>
    protected G_Mirt_UIAdBuffItemCtrl[] m_arrayBuffCtrls;
    protected SceneObject? m_vButton_remove_ad;

    public bool a_bIsInit => m_bIsInit;

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        if (!m_bIsInit)
            UpdatePopup();
        m_bIsInit = true;
    }

    public virtual void UpdatePopup()
    {
        bool bAdRemoved = G_Calculator.GetIsADRemoved();
        // Zip stops at the shorter side: with four rows and three buffs, the last row stays
        // unfilled, and its own null checks make the updates skip it.
        foreach (var (vRow, vData) in m_arrayBuffCtrls.Zip(Rows<G_AdBuffData>()))
            vRow.ResetCtrl(bAdRemoved, vData.a_iID);
    }

    public void UpdateAdBuffTime()
    {
        foreach (var vRow in m_arrayBuffCtrls)
            vRow.UpdateTime();
    }

    public void UpdateAdExp()
    {
        foreach (var vRow in m_arrayBuffCtrls)
            vRow.UpdateExp();
    }

    /// <summary>
    /// No row with this buff means no update.
    /// </summary>
    public void UpdateLevelupState(int iBuffID) => Array.Find(m_arrayBuffCtrls, v => v.GetBuffID() == iBuffID)?.UpdateLevelupState();

    public void UpdateRemoveAdButton()
    {
        Show(m_vButton_remove_ad, !G_Calculator.GetIsADRemoved());
    }

    public void TouchedRemoveAD() { }
}
