namespace Lanternfall;

public partial class G_UIGameSceneCtrl : G_UISceneBase
{
    public bool a_bBatterySaveModeState => false;

    public void ShowTooltip(G_TooltipInfoClass vData, Vector3 vPosition) { }
    public void HideTooltip() { }
    public void ShowCurrencyTooltip(GT_CurrencyType eType, float x, float y, float z) { }
    public void HideCurrencyTooltip() { }
    public void ShowPublicRewardPopup(Action? vOnClose, List<G_UIRewardInfoClass>? vRewardList, string strTitle) { }
    public void ShowRecommendMountingResult(Action? vOnClose, IReadOnlyDictionary<GT_EquipmentType, int>? vList) { }
}
