namespace Lanternfall;

public partial class G_FieldWingTrialModeCtrl : G_FieldModeBaseCtrl;
