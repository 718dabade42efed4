/*
 * Follows a normal stage from the road through the boss to the next stage or to defeat, together
 * with what the HUD shows of it. Some tests let the fight run by itself and wait for a state with
 * RunUntil; others hand the HUD a gauge, a clock or kills directly and read its widgets. Call is
 * the button that summons the boss, open when it isn't disabled.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class NormalStageTests : HudTest
{
    static G_UIButtonDisableCtrl Call => Part<G_UIButtonDisableCtrl>(Hud, "m_vButton_boss_summon");

    [Fact]
    public void With_the_boss_called_by_itself_the_road_goes_on_untouched()
    {
        // The stage data comes only after some running, and its ID is needed to recognize the next
        // stage, which is one higher.
        Assert.True(Host.RunUntil(() => Mode.a_vCurrentStageData is not null, 10));
        int iFirst = Mode.a_vCurrentStageData!.a_iID;
        Assert.True(Host.RunUntil(() => Seen(Hud, "m_vBossInfoGroup"), 90), "no boss");
        Assert.True(Host.RunUntil(Hud.GetActiveStateResultView, 90), "no result");
        Assert.True(Host.RunUntil(() => Mode.a_vCurrentStageData is { } vStage && vStage.a_iID == iFirst + 1, 10), "no next stage");
        Assert.Equal((false, false), (Hud.GetActiveStateResultView(), Seen(Hud, "m_vBossInfoGroup")));
    }

    /// <summary>
    /// With a maximum of 0 the gauge stays empty, and 12 of 10 fills it to 1 and no further. A full
    /// gauge either opens the button or, with automatic summoning, starts the fight and leaves the
    /// button disabled.
    /// </summary>
    [Theory]
    [InlineData(5, 0, true, 0, false, false)]
    [InlineData(5, 10, true, 0.5, false, false)]
    [InlineData(12, 10, false, 1, true, false)]
    [InlineData(12, 10, true, 1, false, true)]
    public void A_full_gauge_opens_the_call_or_makes_it(float fCurrent, float fMax, bool bAuto, float fFill, bool bOpen, bool bFight)
    {
        Host.Run(3);
        Player.a_vUserLocalData.m_bAutoSummonBoss = bAuto;
        Hud.UpdateBossChallengePoint(fCurrent, fMax);
        Assert.Equal((fFill, bOpen, bFight), (Part<Sprite>(Hud, "m_vBossCoolTime").FillAmount, !Call.a_bDisable, Mode.m_bBossFight));
    }

    [Fact]
    public void A_full_gauge_goes_on_inviting_after_a_popup()
    {
        Player.a_vUserLocalData.m_bAutoSummonBoss = false;
        var vInvitation = Part<G_PlayParticle>(Hud, "m_vBossSummonFX").Object.GetComponentBelow<Particles>()!;
        Assert.True(Host.RunUntil(() => vInvitation.Playing, 60));
        // Switching the camera state off and on again plays the part of the popup; the particles
        // must be running afterwards without a new change of the gauge.
        Hero.UpdateCameraState(false);
        Hero.UpdateCameraState(true);
        Assert.True(vInvitation.Playing);
    }

    [Fact]
    public void A_new_field_ends_buffs_on_the_panel_too()
    {
        // A buff shows as an active toggle button on the panel, so one is enough.
        static bool Shown() => Scene.m_vAccountSystemUI.Object.GetComponentBelow<G_Mirt_UIMainBuffCtrl>()!.Object.GetComponentsBelow<G_UIToggleButtonCtrl>().Any();
        Host.Run(3);
        Hero.ApplyBuff(G_GlobalDataMGR.a_instance.GetTableData(GT_DataTable.Buff)!.GetTable().Values.OfType<G_BuffData>().First(v => v.a_eType == GT_BuffType.Increase_Attack));
        Assert.True(Shown());
        Field.ResetField();
        Assert.False(Shown());
    }

    [Fact]
    public void Who_leaves_the_boss_loses_the_stage_and_is_asked_before()
    {
        Host.Run(3);
        Hud.OnTouchedSurrenderBoss();
        // Without a boss there is nothing to give up, so no question comes.
        Assert.Null(SceneObject.FindComponent<G_UIMessageBoxCtrl>());
        Hud.OnTouchedSummonBoss();
        Host.Run(8);
        Hud.OnTouchedSurrenderBoss();
        SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnConfirm();
        Assert.True(Host.RunUntil(() => Seen(Hud, "m_vFailedResultView"), 3));
    }

    [Fact]
    public void The_camera_starts_over_from_a_place_that_only_conquests_have()
    {
        // One press from position 2 leads back to the first camera.
        Player.a_vUserOptionData.m_iCamPosition = 2;
        Hud.OnTouchedCamPosition();
        Assert.Equal("cam 1", Text(Hud, "m_vLabel_cam_position"));
    }

    [Fact]
    public void The_last_second_of_a_fight_stays_on_its_clock()
    {
        // The label cuts 75.5 seconds to 01:15, while the bar keeps the fraction. At 0 only the
        // bar moves and the label keeps its last text.
        Hud.UpdateBossRemainTime(75.5f, 90);
        Assert.Equal(("01:15", 75.5f / 90), (Text(Hud, "m_vBossRemainTimeLabel"), Part<ProgressBar>(Hud, "m_vBossRemainTimeProgress").Value));
        Hud.UpdateBossRemainTime(0, 90);
        Assert.Equal(("01:15", 0), (Text(Hud, "m_vBossRemainTimeLabel"), Part<ProgressBar>(Hud, "m_vBossRemainTimeProgress").Value));
    }

    [Fact]
    public void What_a_minute_yields_is_reckoned_from_the_seconds_so_far()
    {
        // Before the first wave.
        var vGold = new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = (int)GT_CurrencyType.Gold, a_iAmount = BigInteger.Pow(10, 400) };
        Hud.CountKill([vGold, new() { a_eType = GT_FieldLootType.Exp, a_iAmount = 7 }]);
        // A kill without loot still counts as a kill. Two kills in one second make 120 a minute,
        // and the one gold drop is multiplied by 60. Its amount of 10 to the power of 400 is
        // beyond a double, so the reckoning has to stay with whole numbers.
        Hud.CountKill(null);
        Host.Run(1.02);
        string Expected(string strKey, object vValue) => string.Format(G_Text.Get(strKey), vValue);
        Assert.Equal(Expected("text_key_kill_per_min", 120), Text(Hud, "m_vKillPerMinLabel"));
        Assert.Equal(Expected("text_key_gold_per_min", G_Calculator.GetLargeValue(60 * vGold.a_iAmount)), Text(Hud, "m_vGoldPerMinLabel"));
    }
}
