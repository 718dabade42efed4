namespace Lanternfall;

public partial class G_UIPopupSettingPotential : G_PopupBase
{
    public void ResetPopup(GT_EquipmentType eType, int iID, Action? vOnClose) => m_vOnClose = vOnClose ?? m_vOnClose;
    public void UpdateGuideHelper() { }
    public void HideGuideHelper() { }
}
