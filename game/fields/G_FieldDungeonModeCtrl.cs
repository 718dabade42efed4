namespace Lanternfall;

public partial class G_FieldDungeonModeCtrl : G_FieldModeBaseCtrl;
