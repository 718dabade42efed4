namespace Lanternfall.Engine;

/// <summary>A widget that shows nothing itself: it gives what lies in it a size to hold on to.</summary>
public class Group : Widget;
