/*
 * Checks the running game as a whole: damage numbers, kept records, sound, absence, the back key,
 * entry to other contents and the cameras. Each case gets a game of its own from PlayedGame and
 * then acts on the singletons directly or through the host's input and clock. Records live in the
 * host's store, so the tests of a return flush it first and then load again.
 */
using System.Numerics;
using Lanternfall.Engine;
using Lanternfall.Gallery;
using Xunit;

namespace Lanternfall.Tests.Game;

public class GameSceneTests : PlayedGame
{
    static G_GameMGR Game => G_GameMGR.a_instance;

    static int Messages => SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<G_UIMessageBoxCtrl>().Count();

    [Fact]
    public void Numbers_of_one_blow_never_crowd_the_screen()
    {
        Assert.True(Host.RunUntil(() => Field.m_vEnemyList.Count > 0, 10));
        var vTarget = Field.m_vEnemyList[0];
        // Sixty hits in a single call are more than may be shown, so the 41 below proves a limit
        // and not only that numbers appear.
        var vTypes = Enumerable.Repeat(GT_AttackDamageType.Normal, 60).ToList();
        Scene.ShowDamage(vTypes, [.. vTypes.Select(_ => BigInteger.One)], vTarget);
        Assert.Equal(41, Shown());
        // Each gives itself back.
        Player.a_vUserOptionData.a_bDamageState = false;
        Host.Run(10);
        Assert.Equal(0, Shown());
        Scene.ShowDamage(vTypes, [.. vTypes.Select(_ => BigInteger.One)], vTarget);
        // With the option off, the same call that gave 41 numbers before gives none.
        Assert.Equal(0, Shown());

        // A number whose X is 1000 or more counts as put away, even though its object is still in
        // the scene.
        static int Shown() => SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<G_UIDamageCtrl>().Count(v => v.Object.Position.X < 1000);
    }

    [Fact]
    public void Numbers_over_a_crowd_cover_none_of_the_others()
    {
        G_UnitBase? vTarget = null;
        // The condition also stores the enemy it finds, so the target is set once the assertion
        // holds.
        Assert.True(Host.RunUntil(() => (vTarget = Field.m_vEnemyList.Find(v => MathF.Abs(v.Object.Position.X - Field.m_vCharUnit!.Object.Position.X) < 3)) != null, 10));
        for (int i = 0; i < 6; i++)
            Scene.ShowDamage([GT_AttackDamageType.Normal], [12345], vTarget!);
        Host.Frame();
        // 12345 is written as 12.34A, which tells these six labels from the other texts on the
        // screen.
        var vLabels = SceneObject.FindComponent<ScreenRoot>()!.Object.GetComponentsBelow<Label>().Where(v => v.Text == "12.34A").ToArray();
        Assert.Equal(6, vLabels.Length);
        // Compares each label with those before it, 15 pairs for six labels. A pair passes when it
        // is far enough apart in one direction; both aren't needed.
        foreach (var (iLabel, vLabel) in vLabels.Index())
            foreach (var vOther in vLabels[..iLabel])
                Assert.True(MathF.Abs(vLabel.Object.Position.X - vOther.Object.Position.X) > 0.2f || MathF.Abs(vLabel.Object.Position.Y - vOther.Object.Position.Y) > 0.07f);
    }

    [Theory]
    [InlineData("NoRecord")]
    [InlineData("UserBaseData")]
    public void Who_comes_back_still_has_the_first_skill_and_all_savings(string strUnreadable)
    {
        string strSkills = Player.a_vUserSkillOwnedData.GetSendServerData();
        Assert.NotEqual("", strSkills);
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Mileage, 5, GT_UIContentsType.None, null, true);
        // Must come before the next line, or a pending save could replace the unreadable value
        // with a good one.
        Host.Store.Flush();
        Host.Store.Set(strUnreadable, "?");
        GameWithoutTitle.Start(GT_ServerIndex.Global);
        Host.Run(5);
        // The skills are compared in the form sent to the server. The 5 is exact because the
        // player had no mileage before.
        Assert.Equal((strSkills, 5), (Player.a_vUserSkillOwnedData.GetSendServerData(), (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Mileage)));
    }

    [Fact]
    public void It_sounds_as_the_settings_say_that_the_sign_in_has_left()
    {
        // The flags are static and set before the game begins, so the last assertion shows that
        // the start has left them alone.
        G_SoundManager.muteBGM = G_SoundManager.muteSFX = false;
        GameWithoutTitle.Begin();
        Assert.True(Host.RunUntil(() => Game.a_bInitComplete, 30));
        Assert.Equal((false, false), (G_SoundManager.muteBGM, G_SoundManager.muteSFX));
    }

    [Fact]
    public void Tickets_of_the_running_event_are_still_there_at_the_next_start()
    {
        Host.Run(1);
        var eTicket = G_ProductData.a_vExchangeEventCurrencyData!.a_eCostCurrencyType;
        Player.a_vUserCurrencyData.UpdateCurrency(eTicket, 5, GT_UIContentsType.None, null, true);
        Host.Store.Flush();
        // Loads the records anew, after which the event check runs on them; the tickets must
        // survive both steps.
        Player.Init();
        G_ProductData.CheckExchangeEventCurrencyData();
        Assert.Equal(5, (int)Player.a_vUserCurrencyData.GetCurrency(eTicket));
    }

    /// <summary>
    /// The two cases lie on either side of 600 seconds: 599 brings no message, 601 brings one.
    /// </summary>
    [Theory]
    [InlineData(599, 0)]
    [InlineData(601, 1)]
    public void Who_stays_away_for_long_starts_anew(double fSeconds, int iMessages)
    {
        Host.Run(2);
        Host.Pause(true);
        // The whole absence passes as one long frame within the pause. The frame time is back at
        // 0.02 before the game resumes, so the frame after it adds almost nothing.
        Host.FrameTime = fSeconds;
        Host.Frame();
        Host.FrameTime = 0.02;
        Host.Pause(false);
        Host.Frame();
        Assert.Equal(iMessages, Messages);
    }

    [Fact]
    public void The_back_key_asks_before_it_ends_the_game()
    {
        Host.Run(2);
        // The second answers the question with no.
        foreach (int iMessages in new[] { 1, 0, 1 })
        {
            Host.Input.BackNow = true;
            Host.Frame();
            Host.Frame();
            // The question opens, closes and opens again, and after none of the three presses may
            // the game be quitting.
            Assert.Equal((iMessages, false), (Messages, Host.Quitting));
        }
    }

    [Fact]
    public void Nothing_else_is_entered_during_a_boss_fight_or_a_change_of_field()
    {
        Host.Run(3);
        Assert.True(Game.CheckEntryContents());
        // The test never takes this flag back, so the last check also shows that a boss fight
        // doesn't bar the way once the field has changed.
        Mode.m_bBossFight = true;
        Assert.False(Game.CheckEntryContents());
        Game.StartGameMode(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal, 1, 1);
        Assert.False(Game.CheckEntryContents());
        Host.Run(3);
        Assert.True(Game.CheckEntryContents());
    }

    [Fact]
    public void A_covered_field_is_neither_seen_nor_labelled()
    {
        Scene.UpdateCameraState(false);
        // A mask of 0 selects no layer, so neither camera draws anything.
        Assert.Equal((0, 0), (Scene.m_vMainCamera.Mask, Scene.m_vFieldCamera.Mask));
        Scene.UpdateCameraState(true);
        // Asks for one layer of each camera only, which leaves the rest of the masks free to
        // change.
        Assert.NotEqual(0, Scene.m_vMainCamera.Mask & Layers.Mask("MainObject"));
        Assert.NotEqual(0, Scene.m_vFieldCamera.Mask & Layers.Mask("Field"));
    }
}
