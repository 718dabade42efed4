namespace Lanternfall;

/// <summary>
/// What happens to the player, in the game's own words. Records, rules and the server's client tell it here, at the
/// moment it happens, and know no screen. The scene that is open listens, and says what follows from it on the screen.
/// Without a listener, as in most tests, nothing follows.
/// </summary>
public sealed class G_News
{
    static readonly G_News m_vUnheard = new();
    static G_News m_vHeard = m_vUnheard;
    static G_UISceneBase? m_vListener;

    /// <summary>Reached as <c>News</c> from everywhere.</summary>
    public static G_News a_vCurrent => m_vListener != null ? m_vHeard : m_vUnheard;

    /// <summary>From now on until it is destroyed or another scene listens.</summary>
    public static void Listen(G_UISceneBase vScene, G_News vNews) => (m_vListener, m_vHeard) = (vScene, vNews);

    // The hero and his purse.

    /// <summary>With the screens whose currency bars show the new value.</summary>
    public Action<GT_UIContentsType, GT_CurrencyType> CurrencyChanged { get; init; } = delegate { };
    public Action ExpGained { get; init; } = delegate { };
    /// <summary>With whether it is celebrated.</summary>
    public Action<bool> LevelGained { get; init; } = delegate { };
    /// <summary>Something has made the hero stronger or weaker: his battle power is to be worked out anew.</summary>
    public Action BattlePowerChanged { get; init; } = delegate { };

    /// <summary>A piece of gear has dropped, a new one or a copy: its id.</summary>
    public Action<int> GearFound { get; init; } = delegate { };

    // Missions and the quests of the guide.

    public Action<G_MissionData, G_MissionProgressData> MissionCounted { get; init; } = delegate { };
    public Action<GT_MissionType> GuideQuestCounted { get; init; } = delegate { };
    public Action GuideQuestClaimed { get; init; } = delegate { };
    /// <summary>What the fight has brought since the last time lies on the device.</summary>
    public Action FightSaved { get; init; } = delegate { };

    // Boosts of ads.

    public Action BoostTimeChanged { get; init; } = delegate { };
    public Action BoostExpChanged { get; init; } = delegate { };
    /// <summary>The boost with this id can be levelled up.</summary>
    public Action<int> BoostFull { get; init; } = delegate { };
    public Action AdsRemoved { get; init; } = delegate { };

    // What the player gets.

    public Action<List<G_UIRewardInfoClass>?> Rewarded { get; init; } = delegate { };
    public Action<GT_GlobalResultCode> RewardFailed { get; init; } = delegate { };
    /// <summary>A product of this name was paid with the store's points.</summary>
    public Action<string, List<G_UIRewardInfoClass>?> RewardedForPoints { get; init; } = delegate { };
    /// <summary>For so many minutes away. The action runs when the player has seen it.</summary>
    public Action<Action?, int, List<G_UIOfflineRewardInfoClass>> RewardedForTimeAway { get; init; } = delegate { };
    /// <summary>One of the best of its kind came out of a summon: the tab, and the id of the thing.</summary>
    public Action<GT_SpawnTabType, int> BestSummoned { get; init; } = delegate { };

    /// <summary>A new day, week or month: what was sold out can be bought again, and events begin and end.</summary>
    public Action CalendarTurned { get; init; } = delegate { };

    // Between game and server. Each wait begins with true and ends with false.

    public Action<bool> ServerAwaited { get; init; } = delegate { };
    public Action<bool> SaveAwaited { get; init; } = delegate { };
    public Action<bool> LogoutAwaited { get; init; } = delegate { };
    /// <summary>The signed-in player's records are being fetched.</summary>
    public Action RecordsAwaited { get; init; } = delegate { };
    /// <summary>The game ends as soon as everything is saved.</summary>
    public Action Leaving { get; init; } = delegate { };

    /// <summary>There is something to tell: the text's key.</summary>
    public Action<string> Told { get; init; } = delegate { };
}
