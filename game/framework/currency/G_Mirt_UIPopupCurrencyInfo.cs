namespace Lanternfall;

/// <summary>All currencies and tickets that the player can own, each with its amount.</summary>
public class G_Mirt_UIPopupCurrencyInfo : G_PopupBase
{
    readonly Dictionary<GT_CurrencyType, G_UIRewardItemCtrl> m_dicRows = [];
    protected ScrollView? m_vScrollView;
    protected Grid? m_vUIGrid;

    public override void ResetPopup(Action? vOnClose)
    {
        base.ResetPopup(vOnClose);
        if (m_vScrollView == null || m_vUIGrid == null)
        {
            OnBtnClose();
            return;
        }
        DeleteAllChildInGrid(m_vUIGrid);
        foreach (var eType in Enum.GetValues<GT_CurrencyType>())
        {
            if (!IsListed(eType))
                continue;
            var vRow = CreateUI<G_UIRewardItemCtrl>(G_Constant.m_strMirtCurrencyInfoItemCtrl, m_vUIGrid.Object);
            if (vRow == null)
                continue;
            vRow.ResetCtrl(m_vScrollView.Panel.Depth, eType);
            m_dicRows[eType] = vRow;
        }
        // On the manager, so that it outlives the popup's first frame.
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, m_vUIGrid));
    }

    public override void UpdateCurrency(GT_CurrencyType eType)
    {
        base.UpdateCurrency(eType);
        if (m_dicRows.TryGetValue(eType, out var vRow))
            vRow.ResetCtrl(m_vScrollView!.Panel.Depth, eType);
    }

    /// <summary>Left out is what no player holds for itself: prices, coupons, pieces and the currencies of single artifacts.</summary>
    static bool IsListed(GT_CurrencyType eType) => eType switch
    {
        GT_CurrencyType.None or GT_CurrencyType.SkillPiece or GT_CurrencyType.Circuit_SupportUnit or GT_CurrencyType.PetParts => false,
        GT_CurrencyType.Cash or GT_CurrencyType.Advertisement => false,
        >= GT_CurrencyType.EventShopTicket1 and <= GT_CurrencyType.EventShopTicket3 => false,
        >= GT_CurrencyType.SummonCoupon_Skill_Grade_A and <= GT_CurrencyType.SummonCoupon_Pet_Grade_R => false,
        >= GT_CurrencyType.Artifact_Base_1 and <= GT_CurrencyType.Artifact_High_6 => false,
        _ => true,
    };
}
