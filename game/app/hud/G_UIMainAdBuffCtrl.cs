namespace Lanternfall;

/// <summary>The buffs that ads lend, beside the player; nothing where there are no ads.</summary>
public class G_UIMainAdBuffCtrl : G_UIBase
{
    /// <summary>One for each row of the table, in its order; further rows are only in the popup.</summary>
    protected List<G_UIMainAdBuffButtonCtrl> m_arrayAdBuffCtrls = [];

    /// <summary>Its indicators belong to the rows of the table.</summary>
    public bool a_bIsInit { get; set; }

    public void ResetCtrl()
    {
        if (a_bIsInit)
            return;
        Object.SetActive(G_RewardedAd.a_bPossible);
        foreach (var (vCtrl, vRow) in m_arrayAdBuffCtrls.Zip(Rows<G_AdBuffData>()))
            vCtrl.ResetCtrl(vRow.a_iID);
        a_bIsInit = true;
    }

    public void UpdateBuffTime() => m_arrayAdBuffCtrls.ForEach(v => v.UpdateBuffTime());
    public void UpdateBuffLevel(int iBuffID) => Of(iBuffID).ForEach(v => v.UpdateBuffLevel());
    public void UpdateLevelupState(int iBuffID) => Of(iBuffID).ForEach(v => v.UpdateLevelupState());
    public void UpdateBuffState(int iBuffID, bool bActive) => Of(iBuffID).FirstOrDefault()?.UpdateState(bActive);

    List<G_UIMainAdBuffButtonCtrl> Of(int iBuffID) => m_arrayAdBuffCtrls.FindAll(v => v.GetBuffID() == iBuffID);
}
