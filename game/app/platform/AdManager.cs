/*
 * Loads a rewarded ad ahead of time and passes its outcome to a single pending callback. Init
 * hooks the service's events, which then drive the loading: a hidden or undisplayable ad starts
 * the next load, a failed load a delayed one. ShowRewardAD stores the callback, and Answer
 * consumes it on failure, on reward, or at once when no ad is ready. Before Init, a request gets
 * NoFill.
 */
using Lanternfall;

namespace BaseClient.Advertisement;

/// <summary>Keeps one rewarded ad loaded, shows it on request and answers whoever asked last.</summary>
public class AdManager : G_Manager<AdManager>
{
    const int m_iMostDoublings = 6;

    readonly string adUnitId = GameSettings.AdUnit;
    int retryAttempt;
    Action<AdState>? m_vLastAdCallBack;
    IAdService? m_vAds;

    public void Init()
    {
        var vAds = Host.Current.Services.Ads;
        // Handlers are added only for a new service, so a repeated Init doesn't make each event
        // run twice.
        if (vAds != m_vAds)
        {
            m_vAds = vAds;
            vAds.Initialized += LoadRewardedAd;
            vAds.Loaded += () => retryAttempt = 0;
            vAds.LoadFailed += OnRewardedAdLoadFailedEvent;
            vAds.DisplayFailed += OnRewardedAdFailedToDisplayEvent;
            vAds.Clicked += () => G_PluginMGR.a_instance.AttributionAdClickEvent();
            vAds.Hidden += OnRewardedAdHiddenEvent;
            vAds.RewardReceived += OnRewardedAdReceivedRewardEvent;
        }
        (vAds.SdkKey, vAds.UserId) = (GameSettings.AdSdkKey, Host.Current.Device.UniqueId);
        vAds.Start();
        StartRoutine(LoadAdFirst());
    }

    IEnumerator LoadAdFirst()
    {
        for (int i = 0; i < 10; i++)
            yield return Wait.EndOfFrame;
        LoadRewardedAd();
    }

    void LoadRewardedAd() => m_vAds?.Load(adUnitId);

    /// <summary>A later request takes the place of one that is still unanswered.</summary>
    public void ShowRewardAD(Action<AdState> vCallBack)
    {
        ShowWaiting(true);
        m_vLastAdCallBack = vCallBack;
        if (m_vAds?.IsReady(adUnitId) == true)
        {
            m_vAds.Show(adUnitId);
            return;
        }
        LoadRewardedAd();
        Answer(AdState.NoFill);
    }

    /// <summary>Ends the waiting screen and tells whoever asked for the ad.</summary>
    void Answer(AdState eState)
    {
        var vCallBack = m_vLastAdCallBack;
        // Cleared before the call, so that a callback may ask for another ad without losing its
        // new request.
        m_vLastAdCallBack = null;
        ShowWaiting(false);
        vCallBack?.Invoke(eState);
    }

    void OnRewardedAdLoadFailedEvent()
    {
        retryAttempt++;
        // The wait doubles with each failure in a row: 2, 4, 8 seconds, up to 64 from the sixth
        // on; a successful load starts it over.
        StartRoutine(LoadLater(1 << Math.Min(m_iMostDoublings, retryAttempt)));
        if (m_vLastAdCallBack is not null)
            Answer(AdState.Failed);
    }

    IEnumerator LoadLater(float fSeconds)
    {
        yield return Wait.Seconds(fSeconds);
        LoadRewardedAd();
    }

    void OnRewardedAdFailedToDisplayEvent()
    {
        LoadRewardedAd();
        if (m_vLastAdCallBack is not null)
            Answer(AdState.Failed);
    }

    // Who closes an ad too early gets no answer.
    void OnRewardedAdHiddenEvent()
    {
        // The callback stays stored, so a reward reported after closing is still answered.
        LoadRewardedAd();
        ShowWaiting(false);
    }

    void OnRewardedAdReceivedRewardEvent()
    {
        if (m_vLastAdCallBack is null)
            return;
        Answer(AdState.Success);
        G_PluginMGR.a_instance.FirebaseRewardAdComplete();
        G_PluginMGR.a_instance.AttributionAdWatchedEvent();
    }

    static void ShowWaiting(bool bState) => G_GameMGR.a_vGameSceneCtrl?.OnShowAdWaiting(bState);
}
