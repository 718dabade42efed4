/*
 * Checks two displays of the hero's strength: the notice of a changed battle power, which must
 * move out of the way of a window, and the detail view, whose texts must follow a boost as it
 * comes and goes.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class BattlePowerTests : HudTest
{
    /// <summary>
    /// Moves one corner and scales the size by the diagonal of the matrix, which is right only for
    /// widgets that aren't rotated.
    /// </summary>
    static Rect OnScreen(Widget vWidget)
    {
        var (vArea, mPlace) = (vWidget.Area, ScreenSpace.PlaceOf(vWidget.Object));
        var vCorner = Vector2.Transform(new Vector2(vArea.X, vArea.Y), mPlace);
        return new Rect(vCorner.X, vCorner.Y, vArea.Width * mPlace.M11, vArea.Height * mPlace.M22);
    }

    [Fact]
    public void A_change_makes_room_for_a_window_that_opens_over_it()
    {
        Scene.OnShowBattlePowerChange(26_340_000, 123_000);
        Host.Run(0.1);
        var vChange = SceneObject.FindComponent<G_UIBattlePowerChangeCtrl>()!.GetComponent<Widget>()!;
        // Taken before the window opens. The first assertion below shows that the window would
        // have covered this place, so the second can't pass by mere luck.
        var vPlace = OnScreen(vChange);
        // No window is higher.
        Scene.ShowOfflineRewardPopup(null, 412, []);
        Host.Run(0.1);
        var vWindow = SceneObject.FindComponent<G_UIPopupOfflineReward>()!.GetComponent<Widget>()!;
        Assert.True(vPlace.Cut(OnScreen(vWindow)) is { Width: > 0, Height: > 0 });
        Assert.False(OnScreen(vChange).Cut(OnScreen(vWindow)) is { Width: > 0, Height: > 0 });
    }

    [Fact]
    public void The_open_sign_with_the_heros_values_follows_what_he_gains_and_loses()
    {
        Scene.m_vAccountSystemUI.OnBtnCharacterDetailInfo();
        // Reads the labels afresh at each call, so the open view is compared without being opened
        // again.
        string[] Values() => [.. SceneObject.FindComponent<G_Mirt_UICharacterDetailInfoView>()!.Object.GetComponentsBelow<Label>().Select(v => v.Text ?? "")];
        string[] arrayBefore = Values();
        var vBoosts = G_GameFieldMGR.a_vCharStatus!.m_vAdBuffStatus;
        var vBoost = G_GlobalDataMGR.a_instance.GetData<G_AdBuffData>(GT_DataTable.AdBuff, 1)!;
        vBoosts.AddBuffStatus(vBoost);
        Assert.NotEqual(arrayBefore, Values());
        vBoosts.SubBuffStatus(vBoost);
        Assert.Equal(arrayBefore, Values());
    }
}
