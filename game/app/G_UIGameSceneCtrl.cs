namespace Lanternfall;

public partial class G_UIGameSceneCtrl : G_UISceneBase
{
    public G_UIFieldNormalModeCtrl? m_vNormalModeUI;
    public G_UIAccountSystemCtrl? m_vAccountSystemUI;
    public G_UIFieldPublicCtrl? m_vFieldPublicUI;
    public G_UISkillSystemCtrl? m_vSkillSystemUI;
    public G_UISideMenuSystemCtrl? m_vSideMenuSystemUI;
    public G_UISubMenuSystemCtrl? m_vSubMenuSystemUI;

    public bool a_bBatterySaveModeState => false;

    /// <summary>How many store-points popups are open; null before the first.</summary>
    public int? a_iPlayPointsPopupCount => null;

    public void ShowTooltip(G_TooltipInfoClass vData, Vector3 vPosition) { }
    public void HideTooltip() { }
    public void ShowCurrencyTooltip(GT_CurrencyType eType, float x, float y, float z) { }
    public void HideCurrencyTooltip() { }
    public void ShowPublicRewardPopup(Action? vOnClose, List<G_UIRewardInfoClass>? vRewardList, string strTitle) { }
    public void ShowRecommendMountingResult(Action? vOnClose, IReadOnlyDictionary<GT_EquipmentType, int>? vList) { }
    public void ShowPlayPointsPopup(Action? vOnClose, int iOrder, string strName, List<G_UIRewardInfoClass>? vRewardList) { }
    public void UpdateADBuffUI_LevelupState(int iBuffID) { }
    public void UpdateADBuffUI_Time() { }
    public void UpdateADBuffUI_Exp() { }
    public void UpdateADBuffUI_RemoveAd() { }
}
