namespace Lanternfall.Gallery;

/// <summary>All pairs in their cases.</summary>
sealed class WingPopup : WingScene;
