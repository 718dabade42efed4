namespace Lanternfall;

public partial class G_Mirt_UISettingPetSlot : G_UIBase
{
}
