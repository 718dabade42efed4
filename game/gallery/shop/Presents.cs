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
