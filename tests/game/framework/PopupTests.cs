/*
 * Checks how popups answer their openers, how message boxes close, and which window lies on top
 * and gets the touch. The callbacks write what they are told into the static list m_vTold, which
 * the tests compare with the expected words. Table-driven cases pick an opening and a touch by
 * name from two dictionaries. Input set on the host takes effect in the next frame, so a frame has
 * to run before the result is read.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class PopupTests : ScreenTest
{
    sealed class Popup : G_PopupBase;

    /// <summary>
    /// Static because the lambdas in the static dictionary below write to it. It therefore outlives
    /// a case, and the constructor empties it before the next one.
    /// </summary>
    static readonly List<string> m_vTold = [];

    public PopupTests() => m_vTold.Clear();

    /// <summary>
    /// Each key stands for one overload of ResetPopup. The written parameter types and the cast of
    /// null are what choose the overload, so they cannot be dropped.
    /// </summary>
    static readonly Dictionary<string, Action<G_PopupBase>> m_dicOpening = new()
    {
        ["close"] = p => p.ResetPopup(() => m_vTold.Add("close")),
        ["shortcut"] = p => p.ResetPopup(() => m_vTold.Add("close"), GT_UIShortcutType.Skill),
        ["id"] = p => p.ResetPopup(7, () => m_vTold.Add("close")),
        ["result"] = p => p.ResetPopup(7, (string s) => m_vTold.Add($"result '{s}'")),
        ["item"] = p => p.ResetPopup(GT_EquipmentType.Ring, 7, s => m_vTold.Add($"result '{s}'")),
        ["redirect"] = p => p.ResetPopup((GT_UIType e) => m_vTold.Add($"to {e}")),
        ["nothing"] = p => p.ResetPopup((Action?)null),
    };

    static readonly Dictionary<string, Action<G_PopupBase>> m_dicTouch = new()
    {
        ["close"] = p => p.OnBtnClose(),
        ["confirm"] = p => p.OnBtnConfirm(),
        ["cancel"] = p => p.OnBtnCancel(),
        ["arena"] = p => p.OnBtnCloseRedirect(GT_UIType.Arena),
    };

    /// <summary>
    /// A plain close callback hears nothing of a confirm. A result callback gets an empty text on
    /// close and the name of the button otherwise; a redirect gets None unless a target is given.
    /// In the last case four openings share one popup: the callbacks add up in order, and the null
    /// one wipes out nothing.
    /// </summary>
    [Theory]
    [InlineData("close", "close", "close")]
    [InlineData("close", "confirm", "")]
    [InlineData("shortcut", "close", "close")]
    [InlineData("id", "close", "close")]
    [InlineData("result", "close", "result ''")]
    [InlineData("result", "confirm", "result 'CONFIRM'")]
    [InlineData("item", "cancel", "result 'CANCEL'")]
    [InlineData("redirect", "close", "to None")]
    [InlineData("redirect", "arena", "to Arena")]
    [InlineData("result close redirect nothing", "close", "close, result '', to None")]
    public void A_popup_answers_those_who_opened_it(string strOpenings, string strTouch, string strTold)
    {
        var vPopup = Screen.AddComponent<Popup>();
        foreach (var strOpening in strOpenings.Split(' '))
            m_dicOpening[strOpening](vPopup);
        m_dicTouch[strTouch](vPopup);
        Assert.Equal(strTold, string.Join(", ", m_vTold));
    }

    /// <summary>
    /// The back key counts as the ignore button if bQuitByBack is set; if not, it does nothing and
    /// the box stays.
    /// </summary>
    [Theory]
    [InlineData(true, "confirm", "yes")]
    [InlineData(true, "ignore", "no")]
    [InlineData(true, "back", "no")]
    [InlineData(false, "back", "")]
    public void A_message_box_acts_and_goes(bool bQuitByBack, string strTouch, string strTold)
    {
        var vBox = Open<G_UIMessageBoxCtrl>("ui_popup_message_box");
        vBox.ResetUI(false, "Leave?", "Really?", () => m_vTold.Add("yes"), () => m_vTold.Add("no"), bQuitByBack);
        Host.Frame();
        if (strTouch == "back")
            Host.Input.BackNow = true;
        else
            LabelOf(vBox, $"m_v{(strTouch == "confirm" ? "Confirm" : "Ignore")}Label").Object.Parent!.GetComponent<TouchArea>()!.Touch();
        Host.Frame();
        Assert.Equal(strTold, string.Join(", ", m_vTold));
        // The variable still holds its reference; a destroyed component compares equal to null,
        // which is how the test sees that the box is gone.
        Assert.Equal(strTold == "", vBox != null);
    }

    [Fact]
    public void A_box_that_is_answered_twice_in_a_frame_acts_once_and_goes_although_that_fails()
    {
        var vBox = Open<G_UIMessageBoxCtrl>("ui_popup_message_box");
        // The confirm action throws after noting its call, so the box must go even though its
        // callback fails.
        vBox.ResetUI(false, "", "", () => { m_vTold.Add("yes"); throw new InvalidOperationException("full"); }, () => m_vTold.Add("no"), true);
        Host.Frame();
        LabelOf(vBox, "m_vConfirmLabel").Object.Parent!.GetComponent<TouchArea>()!.Touch();
        // The touch has answered the box already when the frame handles the back key, so the
        // second answer must not reach the ignore action.
        Host.Input.BackNow = true;
        Host.Frame();
        Assert.Equal(["yes"], m_vTold);
        Assert.True(vBox == null);
    }

    [Fact]
    public void A_window_that_opens_again_lies_over_those_opened_since_and_gets_the_touch()
    {
        string strTouched = "";
        SceneObject Window(string strName, string strInside)
        {
            var vWindow = Show<Panel>($"""<Popup style="window" size="400 300">{strInside}</Popup>""").Object;
            vWindow.GetComponentBelow<TouchArea>()!.Clicked += () => strTouched = strName;
            return vWindow;
        }
        // The cells of the second one lie in panels of their own, far above all windows.
        var vKept = Window("kept", """<Touch size="400 300"/>""");
        Window("list", """<Scroll margin="0"><Table columns="1"><Group component="Panel" depth="900" size="400 300"><Touch margin="0"/></Group></Table></Scroll>""");
        Window("last", """<Touch size="400 300"/>""");
        Tap();
        Assert.Equal("last", strTouched);
        // Switching a window off and on counts as opening it again, which must lift it above the
        // two opened later, including the cells with their depth of 900.
        vKept.SetActive(false);
        vKept.SetActive(true);
        Tap();
        Assert.Equal("kept", strTouched);

        // The drawing order has to agree with the touch: the last visible item, drawn on top, must
        // belong to the kept window.
        var vOrder = new ScreenOrder<IScreenItem>(v => v.Depth, visibleOnly: true);
        vOrder.Collect(Host.Tree);
        Assert.Equal(vKept.Name, Enumerable.Range(0, vOrder.Count).Select(i => vOrder[i].Thing).OfType<Component>().Last().Object.GetComponentAbove<Panel>()!.Object.Name);

        void Tap()
        {
            // The default pointer is the point (0, 0), which the windows share. Press and release
            // need a frame each, since a click is made of both.
            Host.Run(0.3);
            Host.Input.Pointer = default;
            foreach (bool bPressed in new[] { true, false })
            {
                Host.Input.Pressed = bPressed;
                Host.Frame();
            }
        }
    }

    [Fact]
    public void A_reward_popup_shows_one_cell_for_each_thing_and_lives_for_one_showing()
    {
        Rows(GT_DataTable.Currency, """[{"ID": 101, "ICON_SPRITE": "currency_gold", "NAME_TEXT_ID": "gold", "DESC_TEXT_ID": "0"}]""");
        var vPopup = Open<G_UIPublicRewardPopup>("ui_popup_public_reward");
        // Three entries, one of them null, must end up as two cells.
        vPopup.ResetPopup(() => m_vTold.Add("close"), [new() { a_eType = GT_RewardType.Currency, a_iValue = 101, a_iAmount = 5 }, null!, new()], "Found");
        Assert.Equal("Found", LabelOf(vPopup, "m_vLabel_title").Text);
        Assert.Equal(2, vPopup.Object.GetComponentsBelow<G_UIRewardItemCtrl>().Count);
        vPopup.OnBtnClose();
        Host.Frame();
        Assert.Equal(["close"], m_vTold);
        // Closing destroys the popup, so a further showing needs a new one.
        Assert.True(vPopup == null);
    }
}
