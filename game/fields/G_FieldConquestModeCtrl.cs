namespace Lanternfall;

public partial class G_FieldConquestModeCtrl : G_FieldModeBaseCtrl;
