/*
 * Plays the main menu as a finger and a back key would and looks at which panels, popups and
 * tooltips are active afterwards. Entry finds a menu item by its text key and Touch presses it
 * through the pointer, so whatever covers an item takes the touch instead. Tests that are not
 * about touching call the HUD's handlers directly. Most tests first run the host for three seconds
 * so that the HUD stands before it is used.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class MainMenuTests : HudTest
{
    /// <summary>
    /// The text key sits on the label, while the thing to touch is the label's parent. First throws
    /// if no label has the key, so a renamed key fails here and not later at a touch.
    /// </summary>
    static SceneObject Entry(string strTextKey) => Hud.Object.GetComponentsBelow<G_UILocalize>(inactiveToo: true).First(v => v.GetLocalizeKey() == strTextKey).Object.Parent!;

    /// <summary>Where a player would touch; what lies on top gets it.</summary>
    void Touch(SceneObject vThing)
    {
        // A frame goes by before the position is read, so that what the test has just changed can
        // take its place on the screen.
        Host.Frame();
        var vPlace = vThing.Position;
        (Host.Input.Pointer, Host.Input.Pressed) = (new System.Numerics.Vector2(vPlace.X, vPlace.Y) * ScreenSpace.UnitsPerWorld, true);
        // Press and release each need a frame of their own. Were Pressed set and cleared within
        // one frame, the game would never see the touch.
        Host.Frame();
        Host.Input.Pressed = false;
        Host.Frame();
    }

    [Fact]
    public void A_locked_entry_says_what_opens_it_and_opens_when_that_has_come()
    {
        Host.Run(3);
        // Still locked, so the touch leaves only a toast and no popup is created.
        Touch(Entry("text_key_menu_artifact"));
        Assert.Null(Hud.a_vMirtPopupArtifact);
        // The level is read from the table, so the test keeps its meaning when the table is
        // balanced anew.
        int iOpening = Row<G_ContentsOpenData>((int)GT_UIContentsType.Artifact)!.a_iOpenConditionValue;
        Assert.Contains($"{iOpening}", SceneObject.FindComponent<G_UIToastMessgeCtrl>()!.Object.GetComponentBelow<Label>()!.Text);
        Player.a_vUserAccountData.m_iLevel = iOpening;
        // The level was written straight into the account data, so the HUD has to be told before
        // it opens the entry.
        Hud.ProcessLevelup();
        Host.Run(0.3);
        Touch(Entry("text_key_menu_artifact"));
        Assert.True(Hud.a_vMirtPopupArtifact!.Object.ActiveInHierarchy);
    }

    [Fact]
    public void A_new_player_is_led_to_the_first_level_up()
    {
        Host.Run(3);
        var vGuide = Scene.m_vAccountSystemUI.m_vGuideQuestInfoCtrl!;
        Assert.Equal((1, GT_MissionStateType.Process), (vGuide.a_vData!.a_iOrder, vGuide.a_vCurrentQuest!.State));
        // Only active objects are searched here, so a pointer inside a closed menu doesn't count.
        bool Points() => Hud.Object.GetComponentsBelow<Sprite>().Any(v => v.Picture == "pointer");
        // The hand points at the entry that leads there.
        Assert.True(Points());
        var vHand = Assert.Single(Hud.Object.GetComponentsBelow<G_Mirt_UIGuideHelperCtrl>());
        // The hand hangs below the entry it points at, so its parent is what the player is meant
        // to touch.
        Touch(vHand.Object.Parent!);
        var vPopup = Hud.a_vMirtPopupGrowth!;
        Assert.True(vPopup.Object.ActiveInHierarchy);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, 100_000);
        int iBefore = vGuide.a_vCurrentQuest.a_iValue;
        // One touch may not be enough for the target, so the button is pressed until the quest
        // leaves Process. The limit of ten ends the loop if touches have no effect, and the state
        // check below then fails.
        for (int i = 0; i < 10 && vGuide.a_vCurrentQuest!.State == GT_MissionStateType.Process; i++)
            Touch(vPopup.Object.GetComponentsBelow<G_UIHoldBtnCtrl>().First().Object);
        Assert.Equal(GT_MissionStateType.Complete, vGuide.a_vCurrentQuest!.State);
        vPopup.OnBtnClose();
        Host.Run(0.5);
        // Only the reward is left to take.
        Assert.False(Points());
        // Touching the finished quest takes its reward, and the guide goes on from order 1 to
        // order 2.
        Touch(Part<Widget>(vGuide, "m_vOpenGroup").Object);
        Assert.Equal(2, vGuide.a_vData!.a_iOrder);
    }

    [Theory]
    [InlineData("m_vMiniMenu_challenge"), InlineData("m_vOpenMenuGroup"), InlineData("m_vMainView"), InlineData("m_vCharacterDetailInfoView"), InlineData("m_vSaveUI")]
    public void The_back_key_closes_a_panel_beside_the_fight_before_it_asks_to_leave(string strPanel)
    {
        Host.Run(3);
        // Each panel name is paired with the call that opens it; the default arm serves
        // m_vCharacterDetailInfoView. A new row without an arm of its own would open that panel
        // and then fail on the wrong one.
        Action vOpen = strPanel switch
        {
            "m_vMiniMenu_challenge" => Hud.OnTouchedChallenge,
            "m_vOpenMenuGroup" => Hud.OnBtnMenuOpen,
            "m_vMainView" => Hud.ShowQuestMenu,
            "m_vSaveUI" => () => Scene.m_vBatterySaveModeSystem.ChangeBatterySaveModeState(true),
            _ => Scene.m_vAccountSystemUI.OnBtnCharacterDetailInfo,
        };
        vOpen();
        Host.Frame();
        // The search starts at the screen root because these panels don't all belong to the HUD,
        // and it takes in inactive ones.
        var vPanel = SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<Widget>(inactiveToo: true).First(v => v.Name == strPanel).Object;
        Assert.True(vPanel.ActiveInHierarchy);
        Host.Input.BackNow = true;
        Host.Frame();
        Host.Frame();
        // One press may close the panel and do no more. A message box here would mean that the
        // same press had also reached the question about leaving.
        Assert.Equal((false, null), (vPanel.ActiveInHierarchy, SceneObject.FindComponent<G_UIMessageBoxCtrl>()));
    }

    [Fact]
    public void The_quest_list_goes_when_it_leads_to_a_screen()
    {
        Host.Run(3);
        Hud.ShowQuestMenu();
        Host.Frame();
        var vQuest = SceneObject.FindComponent<G_UIQuestItemCtrl>()!;
        // For this quest the button leads to the growth popup. The list item has to be inactive
        // afterwards, or the list would lie over the screen it led to.
        vQuest.TouchedReward();
        Assert.Equal((true, false), (Hud.a_vMirtPopupGrowth!.Object.ActiveInHierarchy, vQuest.Object.ActiveInHierarchy));
    }

    [Fact]
    public void Who_would_write_a_review_hears_that_no_store_has_the_game()
    {
        Host.Run(3);
        Hud.OnShowReviewRequest();
        // Confirming must end in the toast that there is no page.
        SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnConfirm();
        Assert.Equal(G_Text.Get("text_key_no_page"), SceneObject.FindComponent<G_UIToastMessgeCtrl>()!.Object.GetComponentBelow<Label>()!.Text);
    }

    [Theory]
    [InlineData("gold"), InlineData("a stat"), InlineData("breakthroughs")]
    public void The_back_key_closes_an_explanation_before_what_it_lies_on(string strExplained)
    {
        // Tooltips are counted by their picture among active sprites and compared with the number
        // from before the touch, so one that was already there does no harm.
        static int Tooltips() => SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<Sprite>().Count(v => v.Picture == "tooltip");
        void GoBack()
        {
            Host.Input.BackNow = true;
            Host.Frame();
            Host.Frame();
        }
        Host.Run(3);
        // This is what the explanation lies on: the HUD itself for gold, otherwise the popup
        // opened below.
        Component vBelow = Hud;
        if (strExplained == "a stat")
        {
            Hud.ShowGrowthPopup(null, GT_UIShortcutType.None);
            vBelow = Hud.a_vMirtPopupGrowth!;
        }
        else if (strExplained == "breakthroughs")
        {
            Hud.ShowEquipmentPopup(null);
            vBelow = Hud.a_vMirtPopupEquipment!;
        }
        Host.Run(0.5);
        int iBefore = Tooltips();
        Touch(strExplained switch
        {
            "a stat" => vBelow.Object.GetComponentBelow<G_UIStatHintCtrl>()!.Object,
            "breakthroughs" => vBelow.Object.GetComponentBelow<G_Mirt_UIOverlevelEffectCtrl>()!.Object,
            _ => vBelow.Object.GetComponentBelow<G_UICurrencyCtrl>()!.Object.GetComponentBelow<TouchArea>()!.Object,
        });
        Assert.Equal(iBefore + 1, Tooltips());
        GoBack();
        // The first press takes away only the tooltip. What lay below stays active and nobody is
        // asked about leaving.
        Assert.Equal((iBefore, true, null), (Tooltips(), vBelow.IsActive, SceneObject.FindComponent<G_UIMessageBoxCtrl>()));
        GoBack();
        // The second press reaches what lay below. For gold that is the HUD, which stays active
        // and asks about leaving, giving (true, true); a popup closes without a question, giving
        // (false, false).
        Assert.Equal((vBelow == Hud, vBelow == Hud), (vBelow.IsActive, SceneObject.FindComponent<G_UIMessageBoxCtrl>() != null));
    }

    [Fact]
    public void One_menu_at_a_time_stands_above_the_bar()
    {
        Host.Run(3);
        Touch(Entry("text_key_menu_challenge"));
        Assert.Equal((true, false), (Seen(Hud, "m_vMiniMenu_challenge"), Seen(Hud, "m_vOpenMenuGroup")));
        Touch(Entry("text_key_menu_more"));
        Assert.Equal((false, true), (Seen(Hud, "m_vMiniMenu_challenge"), Seen(Hud, "m_vOpenMenuGroup")));
        // Touching the same entry again closes its menu, while touching the other one above
        // swapped the two.
        Touch(Entry("text_key_menu_more"));
        Assert.Equal((false, false), (Seen(Hud, "m_vMiniMenu_challenge"), Seen(Hud, "m_vOpenMenuGroup")));
    }

    [Fact]
    public void What_was_open_before_speaks_the_new_language_too()
    {
        // These are kept as actions because they are run twice, once in English and once after the
        // change. The second round meets screens that were already built, which is where old texts
        // could linger.
        Action[] arrayScreens =
        [
            () => Hud.ShowQuestMenu(), () => Hud.ShowGrowthPopup(null, GT_UIShortcutType.Growth_Costume), () => Hud.ShowPassPopup(null),
            () => Hud.ShowEventStageClear(303), () => Scene.OnShowADBuffPopup(), () => Scene.m_vBatterySaveModeSystem.ChangeBatterySaveModeState(true),
        ];
        // This proves that the search finds English words at all; without it the empty result at
        // the end could mean nothing. It also opens each screen once before the language changes.
        Assert.NotEmpty(arrayScreens.SelectMany(EnglishWords));
        Hud.ShowSelectLanguagePopup();
        Hud.a_vMirtPopupSelectLanguage!.OnTouchedTabButton(1);
        Host.Run(0.5);
        Hud.a_vMirtPopupSelectLanguage.OnBtnClose();
        Host.Run(0.5);
        Assert.Empty(arrayScreens.SelectMany(EnglishWords));

        // Opens one screen, gathers the English texts it brought with it, and closes it again.
        // SelectMany runs this only while the assertion reads the results, so the screens open at
        // that moment and one after the other.
        List<string> EnglishWords(Action vShow)
        {
            // Texts that stood there before are left out, so only those the screen adds are
            // judged.
            var vBefore = Labels().Select(v => v.Text).ToHashSet();
            vShow();
            Host.Run(0.5);
            // A text counts as English with more than two small ASCII letters: "Shop" has three
            // and counts, "Max" has two and "x 5" one, so they don't. The name Mirabel is exempt.
            var vWords = Labels().Select(v => v.Text ?? "").Where(v => !vBefore.Contains(v) && v != "Mirabel" && v.Count(char.IsAsciiLetterLower) > 2).ToList();
            // Each screen has to be gone before the next one opens, or its texts would be taken
            // for old ones. The quest menu and the battery saver are closed by calls of their own.
            foreach (var vPopup in Scene.Object.Scene.Roots.SelectMany(v => v.GetComponentsBelow<G_PopupBase>()))
                vPopup.OnBtnClose();
            Scene.m_vSideMenuSystemUI!.CloseMenu();
            Scene.m_vBatterySaveModeSystem.ChangeBatterySaveModeState(false);
            Host.Run(0.5);
            return vWords;
        }

        static IEnumerable<Label> Labels() => Scene.Object.Scene.Roots.SelectMany(v => v.GetComponentsBelow<Label>());
    }

    /// <summary>Those whose template isn't there open nothing.</summary>
    [Theory]
    [InlineData("growth", "growth")]
    [InlineData("equipment", "equipment")]
    [InlineData("skill", "skill")]
    [InlineData("pet", "pet")]
    [InlineData("wing", "wing")]
    [InlineData("artifact", "artifact")]
    [InlineData("summon", "summon")]
    [InlineData("package", "package_shop")]
    [InlineData("shop", "shop")]
    [InlineData("pass", "pass")]
    [InlineData("stage", "stage_select", "challenge")]
    [InlineData("dungeon", "dungeon_select", "challenge")]
    [InlineData("trial", "dungeon_select", "challenge")]
    [InlineData("ranking", "ranking", "more")]
    [InlineData("notice", "notice", "more")]
    [InlineData("purse", "currency_info", "more")]
    [InlineData("option", "option", "more")]
    [InlineData("hottime", "hottime_info_gb", "more")]
    public void Each_entry_opens_its_screen(string strEntry, string strPopup, string? strMenu = null)
    {
        Host.Run(3);
        // A high level and the last normal stage meet the conditions of the entries. Both are
        // written straight into the data, so UpdateContentsLock has to follow before anything is
        // touched.
        Player.a_vUserAccountData.m_iLevel = 100;
        Player.a_vUserContentsStageData.m_iNormalStageID = Rows<G_StageData>().Last(v => v.a_eSubType == GT_FieldSubType.Stage_Normal).a_iID;
        Hud.UpdateContentsLock();
        // Entries with a menu name lie inside the challenge or the more menu and can't be reached
        // until that is open.
        if (strMenu is not null)
            Touch(Entry("text_key_menu_" + strMenu));
        Touch(Entry("text_key_menu_" + strEntry));
        string strTemplate = "ui_popup_" + strPopup;
        // The expected value comes from the templates themselves: with a template the popup of
        // that name must be there, without one it must not. Dungeon and trial share the same
        // popup.
        Assert.Equal(Templates.Exists("Prefebs/UI/Renewal Popup/" + strTemplate), Hud.Object.GetComponentsBelow<G_PopupBase>().Exists(v => v.Name == strTemplate));
    }
}
