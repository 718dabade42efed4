/*
 * Runs the game headless against a real local server, cuts it off at random or chosen moments and
 * starts it again from what its disk held. Start builds a new host over the shared disk
 * dictionary, SignIn queues the title's sign-in routine, and Kill marks the store dead before it
 * disposes the host; Check does all three and asserts that the player is whole. The Listener round
 * the server line raises confirmed, which Check holds against the loaded mileage. Clock, disk and
 * server outlive each host, so a later start meets the state that an earlier one left.
 */
using System.Text.Json.Nodes;
using Lanternfall.Engine;
using Lanternfall.GameServer;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>
/// The game is killed again and again while it talks to its server. Each next start must find a whole player, and
/// nothing may be gone that the server had confirmed.
/// </summary>
public sealed class InterruptionTests : IDisposable
{
    /// <summary>
    /// The last folder belongs to the running server; Dispose deletes them all once that server has
    /// stopped.
    /// </summary>
    readonly List<string> folders = [];
    readonly GameClock clock = new();
    LocalServer server;
    /// <summary>
    /// What survives a kill: each SlowDisk is filled from it and writes back into it. Clearing it
    /// makes a device that has forgotten everything.
    /// </summary>
    readonly Dictionary<string, string> disk = [];
    readonly Random random = new(1);
    HeadlessHost host = null!;
    SlowDisk store = null!;
    int confirmed; // the most mileage that the server has said it has

    static G_UserDataMGR Player => G_UserDataMGR.a_instance;
    static G_DuvoBackendMGR Server => G_DuvoBackendMGR.a_instance;

    public InterruptionTests() => server = NewServer();

    /// <summary>One that has never seen anybody.</summary>
    LocalServer NewServer()
    {
        folders.Add(Directory.CreateTempSubdirectory("lanternfall-interrupted").FullName);
        return StartServer();
    }

    /// <summary>
    /// Uses the newest folder, so a restart goes on with the records of the server before it, while
    /// NewServer adds an empty folder first.
    /// </summary>
    LocalServer StartServer() => LocalServer.Start(new ServerOptions { DataFolder = folders[^1], Clock = clock }).GetAwaiter().GetResult();

    void StopServer() => server.Stop().GetAwaiter().GetResult();

    public void Dispose()
    {
        Kill();
        StopServer();
        GameSettings.ServerAddress = "";
        foreach (string folder in folders)
            Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Without a readable number in the variable there are 6 rounds; the two tests that double it
    /// then run 12.
    /// </summary>
    static int Rounds => int.TryParse(Environment.GetEnvironmentVariable("LANTERNFALL_KILLS"), out int rounds) ? rounds : 6;

    /// <summary>
    /// Each round is a new device with an empty disk, cut off somewhere in its first three seconds.
    /// Check then signs in with the same device and name, and must get a complete player whether
    /// the server had heard of him, had half of him or had nothing.
    /// </summary>
    [Fact]
    public void A_first_sign_in_may_break_off_anywhere()
    {
        for (int round = 0; round < Rounds; round++)
        {
            disk.Clear();
            string device = $"device {round}";
            Start(device);
            SignIn($"Moth{round}");
            host.Run(random.NextDouble() * 3);
            Kill();
            Check(device, $"Moth{round}");
        }
    }

    [Fact]
    public void A_load_or_a_save_may_break_off_anywhere()
    {
        Check("device", "Moth");
        for (int round = 0; round < Rounds * 2; round++)
        {
            Start("device");
            SignIn("Moth");
            host.Run(random.NextDouble());
            // If the load was still going on, the kill hits the load. Otherwise up to 199 frames
            // follow, each with a chance of one in ten to earn, so that the kill falls at varying
            // distances from a save.
            if (Server.a_bFirstUserDataLoadState)
                for (int i = random.Next(200); i > 0; i--)
                {
                    if (random.Next(10) == 0)
                        Earn();
                    host.Frame();
                }
            Kill();
            // Now and then the device loses everything but its id.
            if (random.Next(4) == 0)
                disk.Clear();
            // Where the disk was just emptied, only the server's records are left, so a confirmed
            // save that the server doesn't hold would show here.
            Check("device", "Moth");
        }
    }

    [Fact]
    public void A_letter_that_is_being_received_comes_once_wherever_it_breaks_off()
    {
        Check("device", "Moth");
        // An undisturbed run takes in whatever letters already wait, so that they are part of
        // before and not of the count at the end.
        Receive(3);
        int before = Mileage;
        for (int round = 1; round <= Rounds * 2; round++)
        {
            // Receive leaves its game running, so the round ends it before the next letter is put
            // in the server's inbox.
            Kill();
            File.WriteAllText(Path.Combine(folders[^1], "mail-inbox", $"{round}.json"),
                $$"""{"title":{},"content":{},"items":[{"CHART_TYPE":1,"TYPE":{{(int)GT_CurrencyType.Mileage}},"amount":1}]}""");
            Receive(random.NextDouble() * 0.3);
        }
        // The last run isn't cut short and can fetch what the broken ones left. With 6 rounds, 12
        // letters of one mileage each must give exactly before + 12: fewer means one was lost,
        // more means one came twice.
        Kill();
        Receive(3);
        Assert.Equal(before + Rounds * 2, Mileage);

        void Receive(double seconds)
        {
            Start("device");
            SignIn("Moth");
            Assert.True(host.RunUntil(() => Server.a_bFirstUserDataLoadState, 60));
            Server.StartRoutine(Letters());
            host.Run(seconds);
        }

        static System.Collections.IEnumerator Letters()
        {
            yield return Server.TakeUpGifts();
            yield return Server.GetMailList((_, _) => { });
            List<G_UIRewardInfoClass>? rewards = [];
            yield return Server.ReceiveAllMail("", (_, letters) => G_Calculator.ApplyGift(letters, ref rewards));
        }
    }

    [Fact]
    public void What_was_not_sent_before_the_end_is_sent_after_the_next_start()
    {
        Check("device", "Moth");
        Start("device");
        SignIn("Moth");
        Assert.True(host.RunUntil(() => Server.a_bFirstUserDataLoadState, 60));
        // The server forgets who is signed in, as after a restart.
        StopServer();
        Earn();
        host.Run(3);
        // The flush alone isn't enough: SlowDisk may hold a write back for up to three frames, and
        // a kill in that time would drop it. The second that follows lets it land.
        store.Flush();
        host.Run(1);
        Kill();
        // The same folder as before, so the server knows the player but not the mileage earned
        // while it was down; that is only on the device's disk.
        server = StartServer();
        Start("device");
        SignIn("Moth");
        Assert.True(host.RunUntil(() => Server.a_bFirstUserDataLoadState, 60));
        Server.a_bSaveFlag = true;
        host.Run(3);
        Assert.Equal((1, 1, false), (Mileage, confirmed, Server.a_bUnsaved));
    }

    [Fact]
    public void A_guest_whom_the_server_has_lost_keeps_what_he_has_reached()
    {
        Check("device", "Moth");
        Start("device");
        SignIn("Moth");
        Assert.True(host.RunUntil(() => Server.a_bFirstUserDataLoadState, 60));
        Player.a_vUserAccountData.AddEXP(50);
        Earn();
        host.Run(3);
        int level = Player.a_vUserAccountData.m_iLevel;
        Kill();
        StopServer();
        // An empty folder: this server has never seen the guest, while the device still has its
        // disk. The first Check signs him up anew from that, and the second, after the disk is
        // cleared, proves that his progress has reached the new server.
        server = NewServer();
        Check("device", "Moth2");
        disk.Clear();
        Check("device", "Moth2");
        Start("device");
        SignIn("Moth2");
        Assert.True(host.RunUntil(() => Server.a_bFirstUserDataLoadState, 60));
        Assert.Equal((1, level), (Mileage, Player.a_vUserAccountData.m_iLevel));
    }

    /// <summary>Both in one step, as a purchase would: they must never come apart.</summary>
    static void Earn()
    {
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Mileage, 1, GT_UIContentsType.None, null, true);
        // Is given the mileage that the line above has just raised, so the order matters. First
        // throws if the player has no skill, hence a load must be complete before Earn is called.
        Player.a_vUserSkillOwnedData.UpdateSkillData(Player.a_vUserSkillOwnedData.m_dicHasSkillList.Keys.First(), 1, 0, Mileage);
        Player.SaveUserSkillOwnedData();
        Server.FLAG_UPDATE_USER_CURRENCY_DATA_DB = Server.FLAG_UPDATE_USER_SKILL_OWNED_DATA_DB = true;
        Server.a_bSaveFlag = true;
    }

    static int Mileage => (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Mileage);

    /// <summary>
    /// Begins a new run of the game on the same disk and server; the previous host must have been
    /// killed. The steps build on each other: the store goes into the host, the managers need the
    /// host, and client data is loaded after the texts.
    /// </summary>
    void Start(string device)
    {
        store = new SlowDisk(disk, this);
        // The clock still reads the old host here, so each start comes a minute after the last one
        // stopped, and the first at 12:01. Only the next line ties the clock to the new host.
        host = new HeadlessHost(GameFolders.Resources, store: store, device: new Device { UniqueId = device }, utcStart: clock.Now.AddMinutes(1));
        clock.Host = host;
        GameSettings.ServerAddress = server.Address.ToString().TrimEnd('/');
        G_Managers.Create();
        Player.LoadUserServerIndexData();
        Player.a_eServerIndex = GT_ServerIndex.Global;
        G_GlobalDataMGR.a_instance.Init();
        host.RunUntil(() => G_GlobalDataMGR.a_instance.a_bLoadTextComplete, 60);
        G_GlobalDataMGR.a_instance.LoadClientData();
        host.RunUntil(() => G_GlobalDataMGR.a_instance.a_bLoadComplete, 60);
        Player.Init();
        // Wraps the line that the managers have just made, so it has to be done again at every
        // start.
        Server.m_vLine = new Listener(Server.m_vLine, this);
    }

    /// <summary>What the title does: in silence when it can, else by the guest's button.</summary>
    static void SignIn(string nickname)
    {
        // Only queues the sign-in; it moves on as the host runs frames, so callers run the host
        // afterwards and may kill it halfway.
        Server.Init();
        Server.StartRoutine(Road());

        System.Collections.IEnumerator Road()
        {
            yield return Server.GetServerStatus(null);
            yield return Server.GetServerTime();
            Server.a_bInitComplete = Server.a_bSyncEnable = true;
            var answer = GT_GameLoginProcess.None;
            yield return Server.TryGuestSilenceLogin(a => answer = a);
            if (answer == GT_GameLoginProcess.Complete)
                yield break;
            bool? isNew = null;
            Server.GuestLogin(n => isNew = n, () => Assert.Fail("The guest was not let in."));
            yield return Wait.Until(() => isNew is not null);
            // Only a guest who is new to the server gets the nickname and a set of records; for
            // one already known the name passed in has no effect.
            if (isNew == true)
            {
                yield return Server.UpdateUserAccountInfo(nickname, code => Assert.Equal(G_DuvoBackendMGR.GT_DuvoServerResultCode.Success, code));
                yield return Server.GetUserBaseData(null);
                var own = Player.a_vUserBaseData;
                yield return Server.CreateNewUserDB(nickname, own.m_strPlatform, own.m_strDeviceToken, () => { });
            }
            Server.a_bLoginState = true;
        }
    }

    void Check(string device, string nickname)
    {
        Start(device);
        SignIn(nickname);
        Assert.True(host.RunUntil(() => Server.a_bFirstUserDataLoadState, 60), "The player's records don't come.");
        host.Run(0.1);
        Assert.Equal(nickname, Player.a_vUserBaseData.m_strNickname);
        Assert.NotEmpty(Player.a_vUserEquipmentData.m_dicMounts);
        Assert.NotEmpty(Player.a_vUserSkillOwnedData.m_dicHasSkillList);
        Assert.True(Mileage >= confirmed, $"{Mileage} of {confirmed} are left.");
        Assert.Equal("", store.GetText(G_UserDataMGR.m_strSignInUnfinished));
        Kill();
    }

    void Kill()
    {
        if (store is null)
            return;
        // Must come before the host is disposed: writes still waiting then give up, as they would
        // on a device that lost power. A second Kill on the same run happens, since Dispose calls
        // it after Check has.
        store.Dead = true;
        host.Dispose();
    }

    /// <summary>
    /// Gives the server the game's simulated time, so that both agree on the hour even when frames
    /// run faster than real time. Before the first start it stands at a fixed noon.
    /// </summary>
    sealed class GameClock : TimeProvider
    {
        public HeadlessHost? Host { get; set; }
        public DateTime Now => Host?.UtcNow ?? new DateTime(2026, 1, 7, 12, 0, 0, DateTimeKind.Utc);
        public override DateTimeOffset GetUtcNow() => new(Now);
    }

    /// <summary>Has what was flushed a few frames later.</summary>
    sealed class SlowDisk : Store
    {
        readonly Dictionary<string, string> disk;
        readonly InterruptionTests test;
        Task written = Task.CompletedTask;

        public bool Dead { get; set; }
        public override Task Written => written;

        public SlowDisk(Dictionary<string, string> disk, InterruptionTests test)
        {
            (this.disk, this.test) = (disk, test);
            foreach (var (key, value) in disk)
                Values[key] = value;
        }

        protected override void Write(bool wait)
        {
            // Copied at once, so changes made while the write waits don't slip into it.
            var snapshot = Values.ToArray();
            var done = new TaskCompletionSource();
            written = done.Task;
            // A waiting write lands within the call; others take 0 to 3 frames. With 2, Later
            // posts itself to the main thread twice and writes when the count is 0.
            Later(wait ? 0 : test.random.Next(4));

            void Later(int frames)
            {
                if (Dead)
                    return;
                if (frames > 0)
                {
                    test.host.OnMainThread(() => Later(frames - 1));
                    return;
                }
                // The old content goes and the snapshot comes in one step, so a kill leaves the
                // disk with one whole state, and removed keys stay removed.
                disk.Clear();
                foreach (var (key, value) in snapshot)
                    disk[key] = value;
                done.SetResult();
            }
        }
    }

    /// <summary>Notes what the server confirms. A request that was under way when the game died may have arrived or not.</summary>
    sealed class Listener(IServerLine line, InterruptionTests test) : IServerLine
    {
        /// <summary>
        /// Reads the amount from the body that was sent, once the server has answered it with 200.
        /// Entries are split at '^' and their number and amount at '*': if Mileage were 7,
        /// "1*500^7*3" would give 3, and a body without it gives 0. Max keeps a lower amount from
        /// undoing an earlier confirmation.
        /// </summary>
        public void Send(ServerRequest request, Action<ServerAnswer> answered) => line.Send(request, answer =>
        {
            if (answer.Status == 200 && request.Post && request.Address.Contains("user-currency-data"))
                test.confirmed = Math.Max(test.confirmed, JsonNode.Parse(request.Body)!["currencyData"]!.GetValue<string>().Split('^')
                    .Select(entry => entry.Split('*')).Where(entry => entry[0] == $"{(int)GT_CurrencyType.Mileage}").Select(entry => int.Parse(entry[1])).FirstOrDefault());
            answered(answer);
        });
    }
}
