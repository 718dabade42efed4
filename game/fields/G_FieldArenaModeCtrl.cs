namespace Lanternfall;

public partial class G_FieldArenaModeCtrl : G_FieldModeBaseCtrl;
