namespace Lanternfall;

/// <summary>What the hero has gathered while the game was closed. It is the player's already.</summary>
public class G_UIPopupOfflineReward : G_PopupBase
{
    protected Panel? m_vPanel;
    protected Grid? m_vUIGrid;
    protected Label? m_vLabel_minute;

    /// <param name="iUnits">Of time, as many as were credited.</param>
    public void ResetPopup(List<G_UIOfflineRewardInfoClass>? vRewardList, int iUnits, Action? vOnClose)
    {
        ResetPopup(vOnClose);
        if (m_vPanel == null || m_vUIGrid == null || vRewardList is null)
            return;
        DeleteAllChildInGrid(m_vUIGrid);
        foreach (var vReward in vRewardList)
        {
            var vCell = CreateUI<G_UILootItemCtrl>(G_Constant.m_strMirtBatterySaveModeLootItemCtrl, m_vUIGrid.Object);
            if (vCell != null)
                vCell.ResetCtrl(m_vPanel.Depth, vReward);
        }
        ResetUILabelText(m_vLabel_minute, "text_key_offline_reward_min", iUnits,
            (int)Variable(GT_GlobalVariable.OFFLINE_REWARD_SAVE_MAX_TIME_M));
    }

    public override void OnBtnClose()
    {
        base.OnBtnClose();
        Object.Destroy();
    }
}
