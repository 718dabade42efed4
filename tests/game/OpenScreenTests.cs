/*
 * Opens the game's screens and the views behind their buttons and checks what they show. FindViews
 * searches a screen by touching what can be touched, and returns ways: the places to touch one
 * after another, which Open walks again from the start. The main test opens a view for a poor
 * player, tells news such as money or a level, reads what is shown, opens it anew and reads again;
 * a difference means that the open view had kept old values. The other looks in the same views for
 * grey buttons that explain nothing. Both collect what they find and fail once, with the whole
 * list.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Lanternfall.Bench;
using Lanternfall.Engine;
using Lanternfall.Gallery;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The fight goes on under open screens. None may keep what was true when it was opened.</summary>
public class OpenScreenTests : HudTest
{
    /// <summary>Touches behind the opening: a tab or a thing, and what its details open.</summary>
    const int m_iDepth = 2;

    /// <summary>
    /// Times run on between two readings and are cut out, such as "2h" or "12:05". The second
    /// pattern takes the numbers out of a place, so that ten rows with the same fault make one line
    /// of the report.
    /// </summary>
    static readonly Regex m_vClock = new(@"\d+ ?[dhm]\b|\d+:\d\d"), m_vPlace = new(@"\[\d+\]");

    /// <summary>They leave the screen, or turn by themselves.</summary>
    static readonly string[] m_arrayShunned = ["Close", "EnterStage", "Exit", "Help", "Goto", "Preset", "OnTouchedSpawn", "shortcut", "banner", "page_dot"];

    /// <summary>
    /// The name is what a report calls the screen. Its action only opens it; Open closes what was
    /// there before.
    /// </summary>
    static readonly Dictionary<string, Action> m_dicScreens = new()
    {
        ["growth"] = () => Hud.ShowGrowthPopup(null, GT_UIShortcutType.Growth_Status),
        ["equipment"] = () => Hud.ShowEquipmentPopup(null),
        ["skills"] = () => Hud.ShowSkillPopup(null, GT_UIShortcutType.Skill),
        ["pets"] = () => Hud.ShowSupportUnitPopup(null),
        ["wings"] = () => Hud.ShowWingPopup(null, GT_UIShortcutType.None),
        ["artifacts"] = () => Hud.ShowArtifactPopup(),
        ["summon"] = () => Hud.ShowSummonPopup(GT_UIShortcutType.Spawn_Pet),
        ["shop"] = () => Hud.ShowShopPopup(null, GT_UIShortcutType.None),
        ["packages"] = () => Hud.ShowPackageShopPopup(null, GT_UIShortcutType.Package_Shop_Limit),
        ["festival"] = () => Hud.ShowEventExchangePopup(Rows<G_BannerData>().First(v => v.a_eShortcutType == GT_UIShortcutType.Event_Exchange_Shop).a_iID),
        ["pass"] = () => Hud.ShowPassPopup(null),
        ["stages"] = () => Hud.ShowStagePopup(null, GT_UIShortcutType.None),
        ["dungeons"] = () => Hud.ShowDungeonPopup(null, GT_UIShortcutType.None),
        ["currencies"] = () => Hud.ShowCurrencyInfoPopup(),
        ["quests"] = () => Hud.ShowQuestMenu(),
    };

    /// <summary>From monsters, and from the offer that opens over everything after a lost fight.</summary>
    static readonly GT_CurrencyType[] m_arrayDrops =
    [
        GT_CurrencyType.Gold, GT_CurrencyType.Aether, GT_CurrencyType.Circuit_Equipment, GT_CurrencyType.Circuit_Skill, GT_CurrencyType.Circuit_SupportUnit,
        GT_CurrencyType.Circuit_OverLevel, GT_CurrencyType.Feather, GT_CurrencyType.EventShopTicket1,
        GT_CurrencyType.Ruby, GT_CurrencyType.Talent, GT_CurrencyType.Kit_Potential,
    ];

    /// <summary>
    /// Each changes the player and then tells of it the way the game does. A screen that listens
    /// has to be up to date afterwards.
    /// </summary>
    static readonly Dictionary<string, Action> m_dicNews = new()
    {
        ["money"] = () =>
        {
            // Enough of each to pay for anything, so buttons and red prices have to change.
            foreach (var eType in m_arrayDrops)
                Player.a_vUserCurrencyData.UpdateCurrency(eType, BigInteger.Pow(10, 50), GT_UIContentsType.All, null, true);
        },
        ["gear"] = () =>
        {
            foreach (var vRow in Rows<G_EquipmentData>())
                Player.FindItem(GT_ProbTargetType.Mount, vRow.a_iID, 7);
        },
        ["a level"] = () =>
        {
            Player.a_vUserAccountData.m_iLevel = 300;
            Player.ShowLevelUp();
        },
        ["a stage"] = () =>
        {
            Player.a_vUserContentsStageData.m_iNormalStageID = Road.ElementAt(120).a_iID;
            Hud.OnStageOpened();
        },
    };

    static IEnumerable<G_StageData> Road => Rows<G_StageData>().Where(v => v.a_eSubType == GT_FieldSubType.Stage_Normal);

    readonly Finger m_vFinger;

    public OpenScreenTests() => m_vFinger = new Finger(Host);

    protected override void Start()
    {
        G_Managers.Create();
        GameWithoutTitle.Start(GT_ServerIndex.Global, () => GrownPlayer.Grow(0.3f));
    }

    [Fact]
    public void An_open_screen_shows_what_it_would_if_it_were_opened_now()
    {
        // A sorted set, because several rows of a list often give the same line once their numbers
        // are gone.
        var vStale = new SortedSet<string>();
        foreach (var (strScreen, arrayWay) in FindViews())
            foreach (var (strNews, vTell) in m_dicNews)
            {
                Dictionary<string, string> dicShown, dicNow;
                int iMinute;
                do
                {
                    iMinute = Player.a_vUserLocalData.a_iPlayTime;
                    // Back to poor and low before each piece of news; what the last one gave would
                    // hide the change.
                    Be(1, 0);
                    Open(strScreen, arrayWay);
                    vTell();
                    // Gives the screen time to take in the news; it is then compared with one
                    // freshly opened for the same player.
                    Host.Run(0.2);
                    dicShown = Read();
                    Open(strScreen, arrayWay);
                    dicNow = Read();
                }
                // Quests count the minutes of play, too.
                while (Player.a_vUserLocalData.a_iPlayTime != iMinute);
                // The keys of both readings are joined, so a part that only one of them has counts
                // as a difference, too.
                foreach (string strPlace in dicShown.Keys.Union(dicNow.Keys).Where(v => dicShown.GetValueOrDefault(v) != dicNow.GetValueOrDefault(v)))
                    vStale.Add($"{strScreen}, {strNews}: {m_vPlace.Replace(strPlace, "")}");
            }
        Assert.True(vStale.Count == 0, string.Join('\n', vStale));
    }

    /// <summary>Arrows at the end of a row explain themselves; what bears a word owes one.</summary>
    [Fact]
    public void Every_grey_button_with_a_word_on_it_tells_why_it_rests()
    {
        var vSilent = new SortedSet<string>();
        // Without this count the test would also pass if no grey button had been found at all.
        int iResting = 0;
        foreach (var (strScreen, arrayWay) in FindViews())
        {
            Be(1, 0);
            Open(strScreen, arrayWay);
            // A label of one letter is an arrow or a sign and owes nothing; from two letters on it
            // counts as a word.
            foreach (var vButton in Parts<G_UIButtonDisableCtrl>().Where(v => v.a_bDisable && v.Object.GetComponentsBelow<Label>().Any(l => l.Text is { Length: > 1 })))
            {
                iResting++;
                // A button that rests can explain itself only if a touch area on the same object
                // still takes the touch.
                if (!vButton.Object.Components.OfType<TouchArea>().Any(v => v.Enabled))
                    vSilent.Add($"{strScreen}: {m_vPlace.Replace(PlaceOf(vButton), "")}");
            }
        }
        Assert.True(iResting > 0 && vSilent.Count == 0, string.Join('\n', vSilent));
    }

    /// <summary>A poor player who has come so far.</summary>
    static void Be(int iLevel, int iStage)
    {
        foreach (var eType in m_arrayDrops)
            Player.a_vUserCurrencyData.SetCurrency(eType, 0);
        Player.a_vUserAccountData.m_iLevel = iLevel;
        Player.a_vUserContentsStageData.m_iNormalStageID = Road.ElementAt(iStage).a_iID;
        // The level and the stage are set directly, so the HUD has to be told to lock or open its
        // contents anew.
        Hud.UpdateContentsLock();
    }

    /// <summary>All views of all screens, while nothing happens but what the test tells.</summary>
    IEnumerable<(string Screen, string[] Way)> FindViews()
    {
        // The game first gets time to settle, then the field is switched off so that no fight
        // changes what is read. The screens themselves are searched one at a time, as the caller
        // asks for them; its Be in between does no harm, as each search sets its own player.
        Host.Run(3);
        Field.Object.SetActive(false);
        Player.a_vUserOptionData.m_bAutoBatterySaveState = false;
        return m_dicScreens.Keys.SelectMany(FindViews, (strScreen, arrayWay) => (strScreen, arrayWay));
    }

    /// <summary>The screen itself, and what touches lead to that change nothing of the player's.</summary>
    List<string[]> FindViews(string strScreen)
    {
        // Searches breadth first, beginning with the empty way, which is the screen as it opens.
        // Shorter ways are tried before longer ones, so a view is kept with the shortest way to
        // it.
        var (vViews, vSeen, vWays) = (new List<string[]>(), new HashSet<string>(), new Queue<string[]>([[]]));
        while (vWays.TryDequeue(out var arrayWay))
        {
            // A strong player here, so that locks hide as few views as possible.
            Be(300, 120);
            string strBefore = Records;
            Open(strScreen, arrayWay);
            // A way is dropped if its touches spent or changed something, or if its layout has
            // been seen. The empty way is excused from the first, since opening alone may write to
            // the records.
            if (arrayWay.Length > 0 && Records != strBefore || !vSeen.Add(Layout))
                continue;
            vViews.Add(arrayWay);
            // Tabs are told apart by their place, so each one is tried. Other areas count as the
            // same if they have the same call and name: of a list's rows only the first is
            // touched.
            if (arrayWay.Length < m_iDepth)
                foreach (var vArea in Parts<TouchArea>().Where(v => v.Enabled && m_vFinger.Reaches(v) && !m_arrayShunned.Any($"{v.OnClick.FirstOrDefault()} {v.Object.Path}".Contains))
                    .DistinctBy(v => v.Object.GetComponent<G_UITabButtonCtrl>() != null ? PlaceOf(v) : $"{v.OnClick.FirstOrDefault()} {v.Name}"))
                    vWays.Enqueue([.. arrayWay, PlaceOf(vArea)]);
        }
        return vViews;
    }

    /// <summary>What kinds of parts are there, and which tabs are open.</summary>
    static string Layout => string.Join(' ', Parts<G_UIBase>().Select(v => v is G_UITabGroupCtrl vTabs ? $"{v.Name}{vTabs.a_vOpenTab?.GetIndex()}" : v.GetType().Name).Distinct().Order());

    /// <summary>
    /// Written out as text, the records can be compared before and after a touch without knowing
    /// their fields.
    /// </summary>
    static string Records => string.Concat(new object[]
    {
        Player.a_vUserCurrencyData, Player.a_vUserGrowthData, Player.a_vUserEquipmentData, Player.a_vUserSkillEquippedData, Player.a_vUserStatData, Player.a_vUserAbilityData,
    }.Select(G_RecordCopy.Write));

    /// <summary>Anew, whatever is open.</summary>
    void Open(string strScreen, string[] arrayWay)
    {
        Scene.m_vSideMenuSystemUI!.CloseMenu();
        // Closing one window may uncover or open another, so it starts over each time. The limit
        // of 20 keeps a window that won't close from hanging the test.
        for (int i = 0; i < 20 && Windows.FirstOrDefault() is { } vWindow; i++)
        {
            // A popup goes through its own close button, with all that belongs to it. A message
            // box is removed without an answer, so nothing it asks about happens.
            if (vWindow is G_PopupBase vPopup)
                vPopup.OnBtnClose();
            else
                vWindow.Object.Destroy();
            Host.Run(0.04);
        }
        m_dicScreens[strScreen]();
        Host.Run(0.2);
        foreach (string strPlace in arrayWay)
        {
            // A place that isn't there for the poor player is passed over. Both openings that are
            // compared take the same way, so they can still be held against each other.
            Parts<TouchArea>().FirstOrDefault(v => PlaceOf(v) == strPlace)?.Touch();
            Host.Run(0.2);
        }
    }

    static IEnumerable<G_UIBase> Windows => Scene.Object.Scene.Roots.SelectMany(v => v.GetComponentsBelow<G_UIBase>()).Where(v => v is G_PopupBase or G_UIMessageBoxCtrl);

    /// <summary>
    /// The side menu is searched along with the windows. One window can lie inside another, and
    /// Distinct keeps its parts from being counted twice. The array fixes the list before the
    /// search goes through it.
    /// </summary>
    static IEnumerable<T> Parts<T>() where T : Component => Windows.Append(Scene.m_vSideMenuSystemUI!).ToArray().SelectMany(v => v.Object.GetComponentsBelow<T>()).Distinct();

    /// <summary>
    /// Names the way down from the root, with a number for siblings of the same name: the second
    /// visible "Row" is "/Row[1]". Hidden siblings aren't counted, so a reused row that is switched
    /// off shifts nothing.
    /// </summary>
    static string PlaceOf(Component vPart)
    {
        string strPlace = "";
        for (var vAt = vPart.Object; vAt.Parent is { } vParent; vAt = vParent)
            strPlace = $"/{vAt.Name}[{vParent.Children.Where(v => v.ActiveSelf).TakeWhile(v => v != vAt).Count(v => v.Name == vAt.Name)}]{strPlace}";
        return strPlace;
    }

    static Dictionary<string, string> Read()
    {
        // The key holds the type as well, since a label and a touch area can share an object. A
        // disabled touch area gives no entry and so differs from an enabled one.
        Dictionary<string, string> dicRead = [];
        foreach (var vPart in Parts<Component>())
            if (vPart switch
                {
                    Label v => m_vClock.Replace(v.Text ?? "", ""),
                    Sprite v => $"{v.Picture} {v.Material}",
                    G_UIButtonDisableCtrl v => $"rests: {v.a_bDisable}",
                    TouchArea { Enabled: true } => "touchable",
                    _ => null,
                } is { } strShown && PlaceOf(vPart) is var strPlace && !m_arrayShunned.Any(strPlace.Contains))
                dicRead[$"{strPlace} {vPart.GetType().Name}"] = strShown;
        return dicRead;
    }
}
