/*
 * Checks the shared button controls: hold buttons, resting buttons, toggles, tab groups, page dots
 * and the lock over closed contents. Each test builds a control from inline markup or a named
 * template, registers a callback through its reset or initialize method where one is needed, and
 * then touches it or advances host time. The hold tests share three counters, which the callbacks
 * of HoldButton fill and the assertions read. Numbering differs between the calls: tabs report
 * themselves from 1, while tab lookup and page dots count from 0.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class ButtonTests : ScreenTest
{
    /// <summary>
    /// Single steps from a short press, steps repeated while holding, and reports that a hold is
    /// over.
    /// </summary>
    int m_iSteps, m_iRepeats, m_iComplete;

    G_UIHoldBtnCtrl HoldButton()
    {
        var vButton = Show<G_UIHoldBtnCtrl>("""<Button style="primary hold"/>""");
        // The callback receives true for a repeated step and false for a single one; the discard
        // only turns the conditional expression into a statement.
        vButton.ResetBtn(b => _ = b ? m_iRepeats++ : m_iSteps++, () => m_iComplete++);
        return vButton;
    }

    // One fixed step is 0.02 s: repeats come every second one.
    [Theory]
    [InlineData(0.1, 1, 0, 0)]
    [InlineData(0.68, 1, 0, 0)]
    [InlineData(0.72, 0, 0, 1)]
    [InlineData(0.74, 0, 1, 1)]
    [InlineData(1, 0, 7, 1)]
    public void Holding_a_button_repeats_its_step_and_reports_once(double fSeconds, int iSteps, int iRepeats, int iComplete)
    {
        // A release at 0.68 s is still a tap and gives one step without a completion. At 0.72 s
        // the hold has begun, so the tap is lost and the completion comes instead. The first
        // repeat falls by 0.74 s and another follows each 0.04 s, which makes 7 by 1 s.
        var vButton = HoldButton();
        Host.Input.Pointer = default;
        Host.Input.Pressed = true;
        Host.Run(fSeconds);
        Host.Input.Pressed = false;
        // The release is noticed in a frame, so one has to pass before the counters are read.
        Host.Frame();
        Assert.Equal((iSteps, iRepeats, iComplete), (m_iSteps, m_iRepeats, m_iComplete));
        // A second release after the real one must neither step nor complete again.
        vButton.OnBtnRelease();
        Host.Run(1);
        Assert.Equal((iSteps, iRepeats, iComplete), (m_iSteps, m_iRepeats, m_iComplete));
    }

    [Fact]
    public void A_window_that_closes_under_the_finger_spends_nothing_afterwards()
    {
        var vButton = HoldButton();
        vButton.OnBtnPress();
        Host.Run(1);
        int iRepeats = m_iRepeats;
        Screen.SetActive(false);
        // Closing the window completes the hold at once, with no host time in between.
        Assert.Equal(1, m_iComplete);
        Host.Run(1);
        // Reopening must not resume the old hold, so both counters have to stay where the closing
        // left them.
        Screen.SetActive(true);
        Host.Run(1);
        Assert.Equal((iRepeats, 1), (m_iRepeats, m_iComplete));
    }

    [Fact]
    public void A_game_that_ends_under_the_finger_completes_what_was_held_while_somebody_can_save_it()
    {
        var vManager = new SceneObject("Manager");
        Scenes.Keep(vManager);
        bool bSaved = false;
        // The second ResetBtn has to replace the callbacks set by HoldButton, or bSaved would stay
        // false. The completion must come during Dispose, while the kept manager still compares as
        // not null.
        HoldButton().ResetBtn(_ => { }, () => bSaved = vManager != null);
        Host.Input.Pressed = true;
        Host.Run(1);
        Host.Dispose();
        Assert.True(bSaved);
    }

    [Fact]
    public void A_button_that_rests_is_grey_and_deaf_until_it_is_back()
    {
        int iTouched = 0;
        var vDisable = Show<G_UIButtonDisableCtrl>("""<Button style="primary canRest"><Label text="Buy"/></Button>""");
        vDisable.GetComponent<TouchArea>()!.Clicked += () => iTouched++;
        // Resting comes first, so the touch made then must be swallowed and the one after the
        // return counted: one in total. The grey look is a material on both the picture and the
        // caption, removed again on return.
        foreach (bool bRest in new[] { true, false })
        {
            vDisable.SetDisable(bRest);
            vDisable.GetComponent<TouchArea>()!.Touch();
            Assert.Equal(bRest, vDisable.GetComponent<Sprite>()!.Material is not null);
            Assert.Equal(bRest, vDisable.Object.Child(0).GetComponent<Label>()!.Material is not null);
        }
        Assert.Equal(1, iTouched);
    }

    [Fact]
    public void A_toggle_keeps_the_first_who_listens()
    {
        var vHeard = new List<string>();
        var vToggle = Show<G_UIToggleButtonCtrl>("""<Touch style="toggle"/>""");
        vToggle.ResetCtrl(() => vHeard.Add($"first {vToggle.GetState()}"));
        // Ignored, because the toggle already has a listener.
        vToggle.ResetCtrl(() => vHeard.Add("second"));
        vToggle.GetComponent<TouchArea>()!.Touch();
        Assert.Equal(["first True"], vHeard);
        // One touch turns the toggle on, which hides its first child and shows its second.
        Assert.Equal([false, true], vToggle.Object.Children.Select(c => c.ActiveSelf));
    }

    /// <summary>
    /// Tabs count from 1, so 2 opens the middle one. A number beyond the last, such as 9, closes
    /// them all but is still told to the listener.
    /// </summary>
    [Theory]
    [InlineData(2, "off on off")]
    [InlineData(9, "off off off")]
    public void A_tab_group_opens_one_tab_and_tells_its_number(int iTab, string strTabs)
    {
        int iTold = 0;
        var vGroup = Show<G_UITabGroupCtrl>("""
            <Group style="tabs">
              <Button name="m_vButtons[]" style="tabButton"><Label name="m_vLabel_title" text="A"/></Button>
              <Button name="m_vButtons[]" style="tabButton"><Label name="m_vLabel_title" text="B"/></Button>
              <Button name="m_vButtons[]" style="tabButton"><Label name="m_vLabel_title" text="C"/></Button>
            </Group>
            """);
        vGroup.ResetCtrl(i => iTold = i);
        vGroup.ResetCtrl(_ => Assert.Fail("the first who listens stays"));
        vGroup.OnButtonTouched(iTab);
        Assert.Equal(iTab, iTold);
        var vTabs = vGroup.Object.Children;
        Assert.Equal(strTabs, string.Join(' ', vTabs.Select(t => t.FindChild("m_vActive")!.ActiveSelf ? "on" : "off")));
        // The open tab is also recognised by its caption, which starts with a white colour tag.
        Assert.Equal(strTabs, string.Join(' ', vTabs.Select(t => t.GetComponentBelow<Label>()!.Text!.StartsWith("[FFFFFF]") ? "on" : "off")));
    }

    [Fact]
    public void Tabs_keep_caption_and_colour_when_filled_unseen_and_when_the_language_changes()
    {
        // With an empty text table the localized caption has the same text in both languages, so a
        // difference can only come from lost colour or caption.
        Write("TableDatas/LocalizeText.json", "{}");
        var vGroup = Show<G_UITabGroupCtrl>("""
            <Group style="tabs" active="false">
              <Button name="m_vButtons[]" style="tabButton"><Label name="m_vLabel_title" text="Plain"/></Button>
              <Button name="m_vButtons[]" style="tabButton"><Label name="m_vLabel_title" component="G_UILocalize" m_strLocalizeKey="text_key_ok"/></Button>
            </Group>
            """);
        vGroup.ResetCtrl(null);
        vGroup.SetButtonTouched(2);
        // Hidden labels are included, because the captions are first read while the group is
        // inactive.
        string Captions() => string.Join(' ', vGroup.Object.GetComponentsBelow<Label>(inactiveToo: true).Select(l => l.Text));
        string strUnseen = Captions();
        vGroup.Object.SetActive(true);
        Assert.Equal((strUnseen, true, true), (Captions(), strUnseen.Contains("]Plain["), strUnseen.Contains("[FFFFFF]")));
        Player.a_eSystemLanguage = Player.a_eSystemLanguage == SystemLanguage.Korean ? SystemLanguage.English : SystemLanguage.Korean;
        // Switching off and on after the language change lets the localized label write its text
        // anew, which must not drop the colour tag.
        vGroup.Object.SetActive(false);
        vGroup.Object.SetActive(true);
        Assert.Equal(strUnseen, Captions());
    }

    [Fact]
    public void Added_tabs_serve_when_the_template_has_none()
    {
        Write("Prefebs/tab.xml", """<Button style="tabButton"><Label name="m_vLabel_title"/></Button>""");
        var vGroup = Show<G_UITabGroupCtrl>("""<Group style="tabs"><Table name="m_vTable"/></Group>""");
        int iTold = 0;
        vGroup.InitializeCustomAdd(i => iTold = i);
        // Added and looked up by an index from 0, yet the second tab reports itself as 2.
        vGroup.AddTabButton(0, "Prefebs/tab", "first");
        vGroup.AddTabButton(1, "Prefebs/tab", "second");
        G_UITabButtonCtrl? vSecond = null, vMissing = null;
        vGroup.GetButton(1, ref vSecond);
        // There is no third tab, so the reference passed in has to stay null.
        vGroup.GetButton(2, ref vMissing);
        vSecond!.OnTouched();
        Assert.Equal((2, 2, 2), (iTold, vGroup.GetButtonCount(), vSecond.GetIndex()));
        Assert.Null(vMissing);
    }

    [Fact]
    public void Page_dots_are_made_anew_and_one_is_lit()
    {
        var vDots = Show<G_Mirt_UIPageDotCtrl>("""<Group component="G_Mirt_UIPageDotCtrl"><Table name="m_vTable"/></Group>""");
        vDots.ResetCtrl([1, 2, 3, 4], 1);
        vDots.SetCurrentPage(3);
        // Replaces four dots, one of them lit, by three; neither old dots nor the old lit state
        // may remain.
        vDots.ResetCtrl([1, 2, 3], 1);
        List<G_UIToggleButtonCtrl> Dots() => vDots.Object.GetComponentsBelow<G_UIToggleButtonCtrl>();
        Assert.Equal([false, false, false], Dots().Select(d => d.GetState()));
        vDots.SetCurrentPage(1);
        vDots.SetCurrentPage(2);
        Assert.Equal([false, false, true], Dots().Select(d => d.GetState()));
        // A page without a dot puts out the lit one and lights none.
        vDots.SetCurrentPage(8);
        Assert.Equal([false, false, false], Dots().Select(d => d.GetState()));
    }

    /// <summary>
    /// A level opens the content once it is reached: 29 of 30 is locked, 30 is open. A stage has to
    /// be passed, so standing on 5 is still locked and 6 opens it. Stage 6 has another SUB_TYPE,
    /// and even 99 does not open it.
    /// </summary>
    [Theory]
    [InlineData("AccountLevel", 30, 29, 0, true)]
    [InlineData("AccountLevel", 30, 30, 0, false)]
    [InlineData("Stage", 5, 1, 5, true)]
    [InlineData("Stage", 5, 1, 6, false)]
    [InlineData("Stage", 6, 1, 99, true)]
    [InlineData("GuideQuest", 70, 1, 0, false)]
    [InlineData("None", 0, 99, 99, true)]
    public void A_content_opens_when_its_condition_is_met(string strType, int iCondition, int iLevel, int iStage, bool bLocked)
    {
        // With two dollar signs single braces are plain JSON and double ones insert a value.
        Rows(GT_DataTable.ContentsOpen, $$"""[{"ID": 401, "OPEN_TYPE": {{(int)Enum.Parse<GT_ContentsOpenType>(strType)}}, "OPEN_CONDITION_VALUE": {{iCondition}}}]""");
        Rows(GT_DataTable.Stage, """[{"ID": 5, "SUB_TYPE": 101}, {"ID": 6, "SUB_TYPE": 102}]""");
        Player.a_vUserAccountData.a_iLevel = iLevel;
        Player.a_vUserContentsStageData.a_iNormalStageID = iStage;
        var vLock = Open<G_Mirt_UIContentsLockCtrl>("contents_lock");
        vLock.SetUIContentsType(GT_UIContentsType.Skill);
        vLock.ResetCtrl();
        Assert.Equal((bLocked, bLocked), (vLock.a_bIsLocked, vLock.Object.ActiveSelf));
        // The table has no row for this type, so the control must unlock again whatever the first
        // result was.
        vLock.SetUIContentsType(GT_UIContentsType.Arena);
        vLock.ResetCtrl();
        Assert.False(vLock.Object.ActiveSelf);
    }
}
