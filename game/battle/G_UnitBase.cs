namespace Lanternfall;

public abstract partial class G_UnitBase : G_Object;
