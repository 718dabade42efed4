/*
 * Checks the options popup over the running game: its switches, the music, the coupon input, the
 * linking of a guest and the deletion of an account. The constructor clears the screen and opens
 * the popup, so a test starts with it in front. Tests that need particular server answers insert a
 * HeldLine, whose Instead function either returns an answer of its own or null, which lets the
 * request go on to the server. Results are read from the player's data, from the device's store
 * and from the message box.
 */
using System.Text.Json.Nodes;
using Lanternfall.Bench;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class SettingsTests : SignedInGame
{
    static G_UIFieldNormalModeCtrl Hud => Scene.m_vNormalModeUI;
    static G_Mirt_UIPopupOption Settings => Hud.a_vMirtPopupOption!;

    public SettingsTests()
    {
        Host.Run(1);
        // Closing one attendance book may bring up the next, so this goes on until none is alive;
        // otherwise one could lie over the options.
        while (SceneObject.FindComponent<G_Mirt_UIPopupAttendance>() is { Alive: true } vBook)
        {
            vBook.OnBtnClose();
            Host.Run(0.5);
        }
        Hud.ShowOptionPopup();
        Host.Run(0.5);
    }

    /// <summary>
    /// A name that is not there gives null in spite of the return type, and the test then fails
    /// where the part is first used.
    /// </summary>
    static T Part<T>(string strName) where T : Component => Settings.Object.GetComponentsBelow<T>(inactiveToo: true).Find(v => v.Name == strName)!;

    /// <summary>
    /// A closed box may still be found, so one that is no longer alive counts as none.
    /// </summary>
    static G_UIMessageBoxCtrl? Box => SceneObject.FindComponent<G_UIMessageBoxCtrl>() is { Alive: true } vBox ? vBox : null;

    /// <summary>
    /// Compares the whole text in the current language, and is false when no box is open.
    /// </summary>
    static bool Says(string strKey) => Box is { } vBox && vBox.Object.GetComponentsBelow<Label>().Exists(v => v.Text == G_Text.Get(strKey));

    /// <summary>The device's copy as the next start reads it.</summary>
    G_UserOptionData Stored
    {
        get
        {
            // Changes may still wait in memory. Without the flush an old text could be read.
            Host.Store.Flush();
            return G_RecordCopy.Read<G_UserOptionData>(Host.Store.GetText(G_Constant.m_strSAVE_KEY_UserOptionData));
        }
    }

    /// <summary>
    /// A row names a switch and the fields that it must turn off. The one for skill effects governs
    /// two.
    /// </summary>
    [Theory]
    [InlineData("m_vSetting_BGM", nameof(G_UserOptionData.m_bBGMState))]
    [InlineData("m_vSetting_SE", nameof(G_UserOptionData.m_bSEState))]
    [InlineData("m_vSetting_show_damage", nameof(G_UserOptionData.m_bDamageState))]
    [InlineData("m_vSetting_camera_shake", nameof(G_UserOptionData.m_bCameraShakeState))]
    [InlineData("m_vSetting_auto_save_mode", nameof(G_UserOptionData.m_bAutoBatterySaveState))]
    [InlineData("m_vSetting_push_notification", nameof(G_UserOptionData.m_bEventPushNotiState))]
    [InlineData("m_vSetting_show_skill_effect", nameof(G_UserOptionData.m_bSkillVFXState), nameof(G_UserOptionData.m_bNormalHitVFXState))]
    [InlineData("m_vSetting_show_quest_guide", nameof(G_UserOptionData.m_bShowQuestGuide))]
    public void A_switch_changes_its_own_option_and_the_device_keeps_it(string strSwitch, params string[] arrayOptions)
    {
        var vSwitch = Part<G_UIToggleButtonCtrl>(strSwitch);
        Assert.True(vSwitch.GetState());
        vSwitch.OnTouched();
        // Off lists all options that are off, so this also proves that no other option has
        // changed. It relies on all of them being on at the start.
        Assert.Equal(arrayOptions.Order(), Off(Stored));
        // Opened again, it is still off, and one touch is one change.
        Settings.OnBtnClose();
        Hud.ShowOptionPopup();
        Assert.False(vSwitch.GetState());
        // Were the touch handled twice after the second opening, the option would go on and off
        // again and the list would not be empty.
        vSwitch.OnTouched();
        Assert.Empty(Off(Stored));

        // Only a bool that is false passes the pattern; fields of other types are skipped. Sorting
        // makes the order of declaration irrelevant.
        static IEnumerable<string> Off(G_UserOptionData vOption) =>
            typeof(G_UserOptionData).GetFields().Where(v => v.GetValue(vOption) is false).Select(v => v.Name).Order();
    }

    [Fact]
    public void Music_stops_and_comes_back_at_once()
    {
        // Only speakers whose last sound was music count, so effects that happen to play do not
        // disturb the answer.
        static bool Plays() => G_SoundManager.a_instance.Object.GetComponentsBelow<G_SoundSpeaker>().Exists(v => v.lastAssetId.StartsWith("BGM_") && v.IsPlaying);
        Assert.True(Plays());
        Settings.OnTouchedBGM();
        Assert.False(Plays());
        Settings.OnTouchedBGM();
        Host.Run(0.1);
        Assert.True(Plays());
    }

    [Fact]
    public void A_coupon_gives_once_and_every_answer_empties_the_input()
    {
        var vLine = HeldLine.Insert();
        var vInput = Part<TextInput>("m_vInputFieldCoupon");
        // Nothing has been typed yet, so the touch must not send a request.
        Settings.OnTouchedCoupon();
        Assert.DoesNotContain(vLine.Sent, IsCoupon);

        // Without an answer it stays, and nobody says that it is a bad one.
        vLine.Instead = v => IsCoupon(v) ? new ServerAnswer(0, "") : null;
        vInput.Value = "MOTH";
        Settings.OnTouchedCoupon();
        Host.Run(0.5);
        Assert.Equal((true, "MOTH"), (Says("text_key_loading_failed_connecting_server"), vInput.Value));
        Box!.OnBtnConfirm();
        Host.Run(0.5);

        var iRubies = Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby);
        var vItem = new JsonObject { ["CHART_TYPE"] = 1, ["TYPE"] = (int)GT_CurrencyType.Ruby, ["VALUE"] = 0, ["NAME"] = "", ["amount"] = 70 };
        // The null beside the item checks that an empty entry does not spoil the gift. The item is
        // cloned because a JSON node can have only one parent, and this function may be called
        // more than once.
        vLine.Instead = v => IsCoupon(v) ? new ServerAnswer(200, new JsonObject { ["items"] = new JsonArray(vItem.DeepClone(), null) }.ToJsonString()) : null;
        // Wherever the game ends, the disk has the rubies or the question for them.
        HashSet<string> vWritten = [];
        // Notes at each flush how many rubies have been gained and whether the coupon still stands
        // among the gifts under way. Equal notes fall together in the set. Only two are allowed:
        // "0 True" before the gift and "70 False" after it. "0 False" would be a lost gift, "70
        // True" one that is both paid and still open.
        void Remember() => vWritten.Add($"{Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby) - iRubies} {Host.Store.GetText("GiftsUnderWay").Contains("MOTH")}");
        Host.Store.Flushing += Remember;
        Redeem();
        Host.Store.Flushing -= Remember;
        Assert.Equal(["0 True", "70 False"], vWritten);
        Assert.True(SceneObject.FindComponent<G_UIPublicRewardPopup>() is { Alive: true });

        // The server knows no such coupon.
        vLine.Instead = _ => null;
        Redeem();
        Assert.True(Says("text_key_coupon_error"));
        Assert.Equal(iRubies + 70, Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Ruby));

        static bool IsCoupon(ServerRequest v) => v.Address.Contains("/coupons/");
        void Redeem()
        {
            vInput.Value = "MOTH";
            Settings.OnTouchedCoupon();
            Host.Run(0.5);
            // Holds after a gift as well as after a refusal; only the unanswered request above
            // keeps the text.
            Assert.Equal("", vInput.Value);
        }
    }

    /// <summary>
    /// Identity vouches in both cases, so the server's answer alone decides.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_guest_is_linked_only_when_identity_and_server_agree(bool bAccepted)
    {
        var vLine = HeldLine.Insert();
        vLine.Instead = v => !v.Address.Contains("change-guest") ? null
            : bAccepted ? new ServerAnswer(200, new JsonObject { ["_id"] = Server.m_strUserID }.ToJsonString()) : new ServerAnswer(400, """{"message":"Already registered tokens."}""");
        Host.Services.Identity = new Vouching();
        // Three seconds without an answer leave time to try the login button again: the test looks
        // after one second and then waits three more, by which time the answer is there.
        vLine.Delay = v => v.Address.Contains("change-guest") ? 3 : 0;
        Settings.OnTouchedPlatformLogin();
        Settings.OnTouchedAppleLogin();
        Assert.True(Host.RunUntil(() => vLine.Sent.Exists(v => v.Address.Contains("change-guest")), 5));
        Host.Run(1);
        // Nobody links twice.
        Assert.False(new Finger(Host).Reaches(Settings.Object.GetComponentsBelow<TouchArea>().Find(v => v.OnClick.Exists(c => $"{c}".Contains("AppleLogin")))!));
        Host.Run(3);
        Assert.True(Says(bAccepted ? "text_key_federation_complete" : "text_key_federation_fail"));
        Assert.Equal(bAccepted ? "Firebase_Apple" : "Guest", Player.a_vUserBaseData.m_strPlatform);
        Box!.OnBtnConfirm();
        // The game quits after a successful link only; after a refusal the guest plays on.
        Assert.Equal(bAccepted, Host.Quitting);
    }

    [Fact]
    public void A_deleted_account_leaves_nothing_behind_and_a_refused_one_everything()
    {
        var vLine = HeldLine.Insert();
        // Only the deletion itself is refused. Other requests reach the server as usual.
        vLine.Instead = v => v.Address.Contains("/delete-one") ? new ServerAnswer(500, "") : null;
        Withdraw();
        Assert.True(Says("text_key_withrow_account_fail"));
        Box!.OnBtnConfirm();
        Host.Run(0.5);
        Assert.False(Host.Quitting);
        Assert.Equal("Mirabel", Player.a_vUserBaseData.m_strNickname);

        vLine.Instead = _ => null;
        Withdraw();
        Assert.True(Says("text_key_wirthrow_account_complete"));
        // The next start must not find the server that the deleted account had chosen.
        Assert.False(Host.Store.Has(G_Constant.m_strSAVE_KEY_ServerIndex));
        Box!.OnBtnConfirm();
        Assert.True(Host.Quitting);

        void Withdraw()
        {
            Settings.OnTouchedWithrow();
            Box!.OnBtnConfirm();
            // The first confirmation answers the question whether to delete. The run lets the
            // server's answer arrive and its own box open, which the caller then reads.
            Host.Run(1);
        }
    }

    /// <summary>
    /// Agrees to everything at once, within the call itself, and is its own user. So no test has to
    /// wait for identity, and delays come from the line alone.
    /// </summary>
    sealed class Vouching : IIdentityService, IIdentityUser
    {
        /// <summary>
        /// Subscribers are accepted and forgotten, because the event is never raised here.
        /// </summary>
        public event EventHandler? IdTokenChanged { add { } remove { } }
        public IIdentityUser? CurrentUser => this;
        public void SignInWithGoogle(string googleIdToken, Action<IIdentityUser?> done) => done(this);
        public void SignInWithProvider(string provider, IReadOnlyDictionary<string, string> parameters, Action<IIdentityUser?> done) => done(this);
        public void SignOut() { }
        public void GetIdToken(bool refresh, Action<string?> done) => done("vouched");
    }
}
