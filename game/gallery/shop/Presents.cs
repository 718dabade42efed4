/*
 * Scenes for what the game hands out or sells beside the shop: stamps, offline rewards, parcels,
 * mail, events, passes and ad buffs. Those that need special records write them in Prepare, before
 * the game starts, and Play then drives the popups through Scene and Hud. StampBook and FirstWeek
 * open nothing themselves but count on the attendance popup being there already. FirstPurchase
 * needs no running game and just opens its banner.
 */
namespace Lanternfall.Gallery;

/// <summary>The stamp book, as it opens each day.</summary>
sealed class StampBook : AmongOthers
{
    protected override void Play() => Check("today waits for its stamp", () => SceneObject.FindComponent<G_Mirt_UIPopupAttendance>() is { Alive: true });
}

sealed class FirstWeek : AmongOthers
{
    protected override void Play()
    {
        // The stamp book must be open by now, because the search result is used without a null
        // test.
        Step("leave the stamp book", () => SceneObject.FindComponent<G_Mirt_UIPopupAttendance>()!.OnBtnClose());
        Pause(0.4f);
    }
}

sealed class OfflineReward : RunningGame
{
    protected override void Play()
    {
        Step("come home", () =>
        {
            List<G_UIOfflineRewardInfoClass>? vRewards = [];
            // The list and the popup get the same 412, so that what is shown fits together.
            G_Calculator.GetOffLineRewardList(ref vRewards, 412);
            Scene.ShowOfflineRewardPopup(null, 412, vRewards!);
        });
        Pause(0.4f);
    }
}

sealed class StoreParcel : RunningGame
{
    protected override void Play()
    {
        Step("a parcel", () => Scene.ShowPlayPointsPopup(null, 1, "Lamplighter's Bundle",
            [new() { a_eType = GT_RewardType.Currency, a_iValue = (int)GT_CurrencyType.Ruby, a_iAmount = 3000 }]));
        Pause(0.4f);
    }
}

/// <summary>Letters of each kind.</summary>
sealed class Mail : AmongOthers
{
    protected override void Play()
    {
        // Closed first, so that the presents do not lie over the mail.
        Step("leave the presents", ClosePresents);
        Step("open the mail", () => Hud.ShowMailMenu());
        Pause(0.6f);
    }
}

sealed class Events : AmongOthers
{
    protected override void Play()
    {
        Step("leave the presents", ClosePresents);
        Step("open the events", () => Hud.ShowEventMenu());
        Pause(0.6f);
    }
}

/// <summary><c>--with bought</c> after the purchase of the first one.</summary>
sealed class Pass : RunningGame
{
    protected override void Prepare()
    {
        // Runs before the game starts, so the game comes up with the grown player and the KR
        // server index already set.
        GrownPlayer.Grow(0.3f);
        Player.a_eServerIndex = GT_ServerIndex.KR;
    }

    protected override void Play()
    {
        Step("open the passes", () => Hud.ShowPassPopup(null));
        Pause(0.5f);
        // Payment for the first pass comes before taking all, so that the rewards are then claimed
        // with the pass bought. Without "bought" the same claim runs unpaid.
        if (With == "bought")
            Step("pay", () => G_ProductSale.HandOverLate(Row<G_ProductData>(Rows<G_PassData>().First().a_iProductID)!));
        Step("take all", () => Hud.a_vUIPopupPass!.TouchedReceiveAll());
        // The reward popup may be missing, in which case nothing is closed.
        Step("leave the rewards", () => SceneObject.FindComponent<G_UIPublicRewardPopup>()?.OnBtnClose());
        Pause(0.4f);
    }
}

/// <summary>One lantern burns, one is full.</summary>
sealed class LanternFilms : RunningGame
{
    protected override void Prepare()
    {
        // The first two buffs get different records, so the table needs at least two rows.
        var vBuffs = Rows<G_AdBuffData>().ToArray();
        Player.a_vUserADData.SetAdBuffData(vBuffs[0].a_iID, 4, 32, 1450);
        Player.a_vUserADData.SetAdBuffData(vBuffs[1].a_iID, 2, 10, 0);
    }

    protected override void Play()
    {
        Step("open the films", () => Scene.OnShowADBuffPopup());
        Pause(1.2f);
        // Index 1 is the second entry, which must have been built during the pause before.
        Step("raise one", () => SceneObject.FindComponent<G_Mirt_UIPopupADBuff>()!.Object.GetComponentsBelow<G_Mirt_UIAdBuffItemCtrl>()[1].TouchedLevelup());
        Pause(0.2f);
    }
}

sealed class FirstPurchase : PlayerScene
{
    protected override void Fill() => Open<G_Mirt_UIFirstPurchaseBanner>("banner_first_purchase").ResetCtrl();
}
