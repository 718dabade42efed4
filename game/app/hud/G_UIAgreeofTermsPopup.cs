namespace Lanternfall;

public partial class G_UIAgreeofTermsPopup : G_UIBase
{
}
