using Lanternfall.Engine;
using Lanternfall.Gallery;

namespace Lanternfall.Bench;

/// <summary>
/// A new player's time with the game, without a window. What is fought is really played. Of later sittings only some
/// minutes are: the rest is reckoned with the kills that those minutes brought, and the loot is rolled for each of them.
/// </summary>
sealed class Journey : IDisposable
{
    /// <summary>Seconds between two looks of a new player, and of one who knows the game.</summary>
    const int Eager = 3, Calm = 15;

    /// <summary>Seconds of a stretch that is played, and of one that is reckoned after it.</summary>
    const int Played = 180, Reckoned = 900;

    const int EagerSeconds = 3600;

    readonly HeadlessHost host;
    readonly Player player;

    readonly GameWindow? shown;

    public Diary Diary { get; }
    public Visitor Visitor { get; }

    /// <summary>Seconds in front of the game.</summary>
    public int Seconds { get; private set; }

    /// <summary>Global, unless a word asks for the other one.</summary>
    public static GT_ServerIndex Region(string[] words) => words.Contains("kr", StringComparer.OrdinalIgnoreCase) ? GT_ServerIndex.KR : GT_ServerIndex.Global;

    /// <param name="gates">False when somebody else is to win the trials of wings and the conquest.</param>
    /// <param name="window">Shows it.</param>
    /// <param name="pays">The player buys what there is for money.</param>
    /// <param name="ads">He watches every ad that brings something.</param>
    public Journey(GT_ServerIndex region, int seed, bool gates = true, bool window = false, bool pays = false, bool ads = false)
    {
        Book.WatchesAds = ads;
        player = new Player(gates, pays);
        // A morning: the hours of doubled loot come later.
        host = new HeadlessHost(GameFolders.Resources, seed, new DateTime(2026, 1, 5, 8, 0, 0, DateTimeKind.Utc));
        if (window)
            shown = new GameWindow(host);
        G_Managers.Create();
        GameWithoutTitle.Start(region, GameWithoutTitle.TeachFirstSteps);
        if (!host.RunUntil(() => G_GameMGR.a_instance.a_bInitComplete, 30))
            throw new InvalidOperationException("The game does not start.");
        Diary = new Diary(this);
        Visitor = new Visitor(host, seed);
    }

    static G_DuvoBackendMGR Server => G_DuvoBackendMGR.a_instance;

    public void Play(int seconds)
    {
        for (int end = Seconds + seconds; Seconds < end;)
        {
            host.Run(1);
            Seconds++;
            player.Watch();
            if (Seconds % (Seconds < EagerSeconds ? Eager : Calm) == 0 && player.Look())
                Diary.Gain();
            Diary.Look();
        }
    }

    /// <summary>A sitting: played as long as the road goes on, mostly reckoned where it is steep.</summary>
    public void Sit(int minutes)
    {
        for (int end = Seconds + 60 * minutes; Seconds < end;)
        {
            var (stage, kills) = (Diary.Stages, Diary.Kills);
            Play(Math.Min(Played, end - Seconds));
            // Two stages in three minutes: the road itself is the pastime.
            if (Diary.Stages < stage + 2 && Seconds < end)
                Reckon(Math.Min(Reckoned, end - Seconds), (Diary.Kills - kills) / (double)Played);
        }
    }

    void Reckon(int seconds, double killsPerSecond)
    {
        var mode = G_GameFieldMGR.a_instance.m_vFieldNormalCtrl!;
        if (mode.a_vCurrentStageData is not { } stage)
            return;
        int kills = (int)(seconds * killsPerSecond);
        List<G_UILootInfoClass>? loot = null;
        for (int i = 0; i < kills; i++)
            G_Calculator.RollLoot(stage.a_iNormalReward, mode.a_bHotTimeState ? 2 : 1, ref loot);
        Book.Tell(GT_MissionType.Kill_Monster, kills);
        Book.Tell(GT_MissionType.Playtime, seconds / 60);
        Boosts.Burn(seconds);
        Server.m_vServerTime = Server.m_vServerTime.AddSeconds(seconds);
        Seconds += seconds;
        player.LookAround();
        Diary.Look();
    }

    /// <summary>The game is closed for some hours. What waits at the return is taken at once.</summary>
    public void Rest(double hours)
    {
        var before = Server.m_vServerTime;
        Server.m_vServerTime = before.AddHours(hours);
        Server.m_bInitDaily = Server.m_vServerTime.Date > before.Date;
        Server.m_bInitWeekly = Server.m_bInitDaily && Server.m_vServerTime.DayOfWeek == DayOfWeek.Sunday;
        Server.m_bInitMonthly = Server.m_vServerTime.Month != before.Month;
        G_Calculator.ResetPeriodQuest();
        G_Calculator.ResetCurrency();
        G_Calculator.ResetPeriodProduct();
        G_Calculator.ResetPassData();
        // Or the game renews the day once more, with tickets for a second round.
        Book.User.a_vUserAccountData.m_vLastAccessTime = Server.m_vServerTime;
        List<G_UIOfflineRewardInfoClass>? found = [];
        G_Calculator.GetOffLineRewardList(ref found, (int)Math.Min(60 * hours, Book.Number(GT_GlobalVariable.OFFLINE_REWARD_SAVE_MAX_TIME_M)));
        player.LookAround();
        Diary.Look();
    }

    public void Dispose()
    {
        Book.Spent.Clear();
        G_GlobalDataMGR.a_instance.ClearAllData();
        shown?.Dispose();
        host.Dispose();
    }
}
