namespace Lanternfall;

public partial class G_FieldNormalModeCtrl : G_FieldModeBaseCtrl;
