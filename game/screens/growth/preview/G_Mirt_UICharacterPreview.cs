namespace Lanternfall;

public partial class G_Mirt_UICharacterPreview : G_UISkeletonViewCtrl
{
}
