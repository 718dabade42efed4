/*
 * Loads the real game scene and checks what its controller lays over the screen: failure messages,
 * message boxes, the wait for the server, rewards, currency tooltips and the typeface. The
 * constructor loads the scene, lets it start and looks up the controller and the screen root that
 * the tests share. Time and touches come from the host, so a test sets the input, runs frames and
 * then looks at what is there.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class SceneTests : ScreenTest
{
    readonly G_UIGameSceneCtrl m_vScene;
    readonly ScreenRoot m_vRoot;

    public SceneTests()
    {
        // Without rules the scene would go and load them.
        G_GlobalDataMGR.a_instance.a_bLoadComplete = true;
        Scenes.Load(G_Constant.m_strGameSceneName);
        // The scene needs some frames to come up, and the controller and root are looked up after
        // that. What the start wrote to the log is dropped at the end, so that tests see their own
        // lines.
        Host.Run(0.1);
        m_vScene = G_Object.GetCurrentSceneCtrl<G_UIGameSceneCtrl>()!;
        m_vRoot = SceneObject.FindComponent<ScreenRoot>()!;
        Said.Clear();
    }

    G_UIToastMessgeCtrl Toast => m_vRoot.Object.GetComponentBelow<G_UIToastMessgeCtrl>()!;

    /// <summary>
    /// A repeated message starts its second anew: told at 0 and again at 0.5, it is still visible
    /// at 1.1 and gone at 1.6. Success shows nothing at any time.
    /// </summary>
    [Theory]
    [InlineData(GT_GlobalResultCode.SUCCESS, "")]
    [InlineData(GT_GlobalResultCode.ERROR_BASE_IS_NULL, "text_key_error_not_found_base_data")]
    public void A_failure_is_told_for_a_second(GT_GlobalResultCode eCode, string strText)
    {
        m_vScene.OnShowGlobalResultMessage(eCode);
        Assert.Equal(strText, LabelOf(Toast, "m_vMessageLabel").Text);
        float Alpha() => Toast.Object.Child(0).GetComponent<Widget>()!.Alpha;
        Assert.Equal(strText == "" ? 0 : 1, Alpha());
        Host.Run(0.5);
        m_vScene.OnShowGlobalResultMessage(eCode);
        Host.Run(0.6);
        Assert.Equal(strText == "" ? 0 : 1, Alpha());
        Host.Run(0.5);
        Assert.Equal(0, Alpha());
    }

    [Fact]
    public void The_screen_is_off_for_the_rest_of_the_frame_in_which_the_language_changes()
    {
        // The root goes off within the call and comes back with the next frame.
        m_vScene.OnLanguageChange();
        Assert.False(m_vRoot.Object.ActiveSelf);
        Host.Frame();
        Assert.True(m_vRoot.Object.ActiveInHierarchy);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_second_box_lies_above_the_first_and_both_above_the_wait_for_the_server(bool bWait)
    {
        var vFirst = m_vScene.CreateMessageBox(true, "", "", null, null)!;
        var vSecond = m_vScene.CreateMessageBox(true, "", "", null, null)!;
        // The wait is shown after the boxes, so opening order alone would put it on top of them
        // and the tap would be lost.
        m_vScene.OnShowNetworkWait(bWait);
        Host.Frame();
        // A tap on the button of both reaches the upper one.
        Host.Input.Pointer = new System.Numerics.Vector2(0, -100);
        Host.Input.Pressed = true;
        Host.Frame();
        Host.Input.Pressed = false;
        Host.Frame();
        // A box closes when its button is tapped, so the upper one is gone and the lower one
        // remains.
        Assert.Equal((false, true), (vFirst == null, vSecond == null));
    }

    [Fact]
    public void Rewards_lie_above_the_cells_of_all_that_was_open_before()
    {
        Rows(GT_DataTable.Currency, """[{"ID": 101, "NAME_TEXT_ID": "gold"}]""");
        Open<G_Mirt_UIPopupCurrencyInfo>("ui_popup_currency_info", m_vRoot.Object).ResetPopup(() => { });
        m_vScene.ShowPublicRewardPopup(null, [new() { a_eType = GT_RewardType.Currency, a_iValue = 101 }], "");
        // This second popup has no cells of its own, yet it must keep touches from the first and
        // last cell found, which belong to what was opened earlier.
        m_vScene.ShowPublicRewardPopup(null, [], "");
        Host.Frame();
        var vCells = m_vRoot.Object.GetComponentsBelow<G_UIRewardItemCtrl>();
        foreach (var vCell in new[] { vCells[0], vCells[^1] })
        {
            // The cell's position is in world units and the pointer in screen units, hence the
            // factor.
            Host.Input.Pointer = new System.Numerics.Vector2(vCell.Object.Position.X, vCell.Object.Position.Y) * ScreenSpace.UnitsPerWorld;
            Host.Input.Pressed = true;
            Host.Frame();
            // Looked at while the pointer is still down, because the release would end a press
            // anyway.
            Assert.False(vCell.GetComponent<TouchArea>()!.IsPressed);
            Host.Input.Pressed = false;
            Host.Frame();
        }
    }

    [Fact]
    public void The_scene_explains_a_currency_while_it_is_held_and_after_a_tap_until_it_is_read()
    {
        Rows(GT_DataTable.Currency, """[{"ID": 101}]""");
        bool Shown() => m_vRoot.Object.GetComponentBelow<G_UICurrencyTooltipCtrl>() != null;
        m_vScene.ShowCurrencyTooltip(GT_CurrencyType.Gold, 0, 0, 0);
        Assert.True(Shown());
        // Without LingerTooltips no clock runs: the tooltip stays until HideCurrencyTooltip takes
        // it away at once.
        Host.Run(10);
        Assert.True(Shown());
        m_vScene.HideCurrencyTooltip();
        Assert.False(Shown());

        m_vScene.ShowCurrencyTooltip(GT_CurrencyType.Gold, 0, 0, 0);
        // From here it goes by itself, some time between 5 and 7 seconds later.
        m_vScene.LingerTooltips();
        Host.Run(5);
        Assert.True(Shown());
        Host.Run(2);
        Assert.False(Shown());
    }

    [Theory]
    [InlineData(SystemLanguage.Japanese, "en-US", true)]
    [InlineData(null, "ko-KR", false)]
    [InlineData(null, "zh-CN", true)]
    public void The_typeface_follows_the_stored_language_or_the_device(SystemLanguage? eStored, string strDevice, bool bGlobal)
    {
        (G_UIBase.m_vKorFont, G_UIBase.m_vGlobalFont) = (null, null);
        // The two fonts are static and would otherwise still be set from an earlier case, so they
        // are cleared first.
        Host.Device.Language = strDevice;
        // A stored language wins over the device: Japanese on an en-US device gives the global
        // font with Japanese Han shapes. With nothing stored the device decides, and ko-KR gives
        // the Korean font.
        if (eStored is { } eLanguage)
            Host.Store.Set(G_Constant.m_strSAVE_KEY_Language, (int)eLanguage);
        m_vScene.ResetFont();
        Assert.Equal((!bGlobal, bGlobal), (G_UIBase.m_vKorFont is not null, G_UIBase.m_vGlobalFont is not null));
        Assert.Equal(eStored is SystemLanguage.Japanese ? Han.Japanese : Han.Chinese, Fonts.Han);
    }
}
