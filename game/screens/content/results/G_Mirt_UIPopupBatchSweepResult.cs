namespace Lanternfall;

/// <summary>Everything that a sweep has brought home. Made for one showing: it destroys itself when closed.</summary>
public class G_Mirt_UIPopupBatchSweepResult : G_PopupBase
{
    protected Panel m_vPanel;
    protected Table m_vTable;
    protected G_PlayParticle m_vOpenVFX;

    public void ResetPopup(Action? vOnClose, List<G_UILootInfoClass> vLootList)
    {
        ResetPopup(vOnClose);
        m_vOpenVFX.PlayParticle();
        foreach (var vLoot in vLootList)
            if (CreateUI<G_UILootItemCtrl>(G_Constant.m_strMirtLootItemCtrl, m_vTable.Object) is { } vCell)
                vCell.ResetCtrl(m_vPanel.Depth, vLoot);
        m_vTable.LayOutNow();
    }

    public override void OnBtnClose() => AnswerAndGo(base.OnBtnClose);
}
