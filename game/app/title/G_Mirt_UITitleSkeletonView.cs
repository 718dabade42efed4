namespace Lanternfall;

/// <summary>The living picture of the title, drawn where the widget behind it lies.</summary>
public class G_Mirt_UITitleSkeletonView : G_UISkeletonViewCtrl;
