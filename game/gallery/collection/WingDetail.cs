namespace Lanternfall.Gallery;

/// <summary>One pair; <c>--with trial</c> shows one that is still to be won, <c>last</c> one that may wake up, <c>awake</c> one that has.</summary>
sealed class WingDetail : WingScene
{
    protected override void Look() =>
        Step("touch a pair", () => Wings.OnTouchedListItem(AllWings[With switch { "trial" => 7, "last" => 1, "awake" => 0, _ => 6 }]));
}
