/*
 * Shows one band of ranks with its first reward. ResetCtrl blanks the row and then fills it as far
 * as the data goes, so a missing band leaves it empty and a reward that isn't a currency leaves
 * only the rank title.
 */
namespace Lanternfall;

public class G_Mirt_UISeasonRewardInfoItemCtrl : G_UIBase
{
    protected Label m_vLabel_rank_title;
    protected Label m_vLabel_reward_value;
    protected Sprite m_vSprite_reward_icon;

    public override void Initialize()
    {
        m_vLabel_rank_title.Text = m_vLabel_reward_value.Text = "";
        m_vSprite_reward_icon.Object.SetActive(false);
    }

    public void ResetCtrl(int iID)
    {
        Initialize();
        if (Row<G_RankRewardData>(iID) is not { } vBand)
            return;
        // Bounds of 0 and 0 stand for all who took part, and must be tested first, or the next
        // case would print "No. 0". Equal bounds such as 1 and 1 give "No. 1"; 4 and 10 give "No.
        // 4 ~ 10".
        m_vLabel_rank_title.Text = (vBand.a_iBeginRank, vBand.a_iEndRank) switch
        {
            (0, 0) => G_Text.Get("text_key_all_entry_members"),
            var (iBegin, iEnd) when iBegin == iEnd => $"No. {iBegin}",
            var (iBegin, iEnd) => $"No. {iBegin} ~ {iEnd}",
        };
        if (GetReward(vBand) is not { } vReward)
            return;
        m_vSprite_reward_icon.Picture = vReward.Icon;
        // Initialize has hidden the icon, so it is shown only once there is a picture for it.
        m_vSprite_reward_icon.Object.SetActive(true);
        m_vLabel_reward_value.Text = vReward.Count;
    }

    /// <summary>The first reward of a band; null when it isn't a currency.</summary>
    internal static (string Icon, string Count)? GetReward(G_RankRewardData vBand) =>
        G_Calculator.FindRewards(vBand.a_iRewardID) is [{ a_eType: GT_RewardType.Currency } vFirst, ..] && Row<G_CurrencyData>(vFirst.a_iValue) is { } vCurrency
            ? (vCurrency.a_strIconKey, $"x {G_Calculator.GetCommaNumberText(vFirst.a_iCount)}") : null;
}
