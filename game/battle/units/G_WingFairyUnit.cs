namespace Lanternfall;

/// <summary>Follows an anchor at the distance at which it was made.</summary>
public class G_WingFairyUnit : G_UnitBase;
