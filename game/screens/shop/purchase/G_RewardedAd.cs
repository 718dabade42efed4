namespace Lanternfall;

/// <summary>The way to a rewarded ad for all screens that offer one: it tells the player when there is none.</summary>
public static class G_RewardedAd
{
    /// <summary>False where every offer would end in "no ads": nothing should call the player there.</summary>
    public static bool a_bPossible => Host.Current.Services.Ads.Offered || G_Calculator.GetIsADRemoved();

    /// <summary>Why no ad can be watched; null where one can.</summary>
    public static string? a_strObstacle => a_bPossible ? null : "text_key_no_ads";

    /// <summary>What costs an ad costs nothing once the ads are removed.</summary>
    public static bool IsFree(GT_CurrencyType ePrice) => ePrice == GT_CurrencyType.Advertisement && G_Calculator.GetIsADRemoved();

    public static void Watch(Action vOnSuccess) => G_PluginMGR.a_instance.OnShowAdvertisement(eState =>
    {
        if (eState == AdState.Success)
            vOnSuccess();
        else
            Tell(eState);
    });

    static void Tell(AdState eState) => G_GameMGR.a_vGameSceneCtrl?.CreateMessageBox(true, G_Text.Get("text_key_notice"), G_Text.Get(eState switch
    {
        AdState.NoFill => "text_key_not_load_to_show_ad",
        AdState.Canceled => "text_key_show_ad_canceled",
        _ => "text_key_show_ad_error_case",
    }), null, null);
}
