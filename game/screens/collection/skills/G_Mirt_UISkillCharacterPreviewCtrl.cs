namespace Lanternfall;

public partial class G_Mirt_UISkillCharacterPreviewCtrl : G_UIBase
{
}
