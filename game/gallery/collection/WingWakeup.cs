namespace Lanternfall.Gallery;

/// <summary>The question before a pair wakes up.</summary>
sealed class WingWakeup : WingScene
{
    protected override void Look()
    {
        Step("touch a pair", () => Wings.OnTouchedListItem(AllWings[1]));
        Step("wake it", () => Wings.Object.GetComponentBelow<G_Mirt_UIWingDetailView>()!.OnTouchedWakeup());
    }
}
