namespace Lanternfall;

/// <summary>What the hero has earned while the game was closed.</summary>
public class G_UIPopupOfflineReward : G_PopupBase
{
    public void ResetPopup(List<G_UIOfflineRewardInfoClass> vRewardList, int iMinutes, Action? vOnClose) => ResetPopup(vOnClose);
}
