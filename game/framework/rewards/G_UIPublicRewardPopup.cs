namespace Lanternfall;

/// <summary>Shows what the player has just received. Made for one showing: it destroys itself when closed.</summary>
public class G_UIPublicRewardPopup : G_PopupBase
{
    protected Panel? m_vPanel;
    protected Label m_vLabel_title;
    protected Table? m_vTable;
    protected G_PlayParticle? m_vOpenVFX;

    /// <param name="strTitle">Empty for the common title.</param>
    public void ResetPopup(Action? vOnClose, List<G_UIRewardInfoClass>? vRewardList, string strTitle) =>
        Show(vOnClose, strTitle.Length > 0 ? strTitle : G_Text.Get("text_key_title_reward_items"), vRewardList,
            static (vCell, iDepth, vReward) => vCell.ResetCtrl(iDepth, vReward));

    /// <summary>What the recommended equipment has put on.</summary>
    /// <param name="vList">Equipment ids by kind.</param>
    public void ResetPopup(Action? vOnClose, IReadOnlyDictionary<GT_EquipmentType, int>? vList) =>
        Show(vOnClose, G_Text.Get("text_key_recommended_mounting_result"),
            vList?.Values.Select(static iID => Row<G_EquipmentData>(iID)),
            static (vCell, iDepth, vRow) => vCell.ResetCtrl(iDepth, vRow));

    void Show<T>(Action? vOnClose, string strTitle, IEnumerable<T?>? vThings, Action<G_UIRewardItemCtrl, int, T> vFill) where T : class
    {
        base.ResetPopup(vOnClose);
        m_vLabel_title.Text = strTitle;
        if (m_vPanel == null || m_vTable == null || vThings is null)
            return;
        // Several may be open, as after a coupon: each lies above the cells of those before.
        m_vPanel.Depth += 10 * (Object.Parent!.Children.Count(static v => v.GetComponent<G_UIPublicRewardPopup>() != null) - 1);
        Play(m_vOpenVFX);
        foreach (var vThing in vThings)
        {
            if (vThing == null)
                continue;
            var vCell = CreateUI<G_UIRewardItemCtrl>(G_Constant.m_strMirtRewardItemCtrl, m_vTable.Object);
            if (vCell != null)
                vFill(vCell, m_vPanel.Depth, vThing);
        }
        m_vTable.LayOutNow();
    }

    public override void OnBtnClose() => AnswerAndGo(base.OnBtnClose);
}
