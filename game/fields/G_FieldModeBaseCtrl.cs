namespace Lanternfall;

public abstract partial class G_FieldModeBaseCtrl : G_Object;
