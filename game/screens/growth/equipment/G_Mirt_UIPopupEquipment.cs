namespace Lanternfall;

public partial class G_Mirt_UIPopupEquipment : G_PopupBase
{
    public void UpdateCharacterPreview() { }
    public void UpdateCharacterPreviewBattlePower() { }
    public void UpdateMenuButtonHelper() { }
    public void HideGuideHelper() { }
}
