/*
 * Puts the hero of BattleTest, with 1000 life and an attack of 100, among monsters on the X axis
 * and checks his swings, dashes, buffs, life, skills and wings. Time passes only through Host.Run,
 * Host.RunUntil, Host.Frame and Hits, which runs frames itself while it counts losses of life.
 * Rows supplies the table data that a test needs and has to come before the code that reads it.
 * Tough monsters outlive their test, so the number of hits on them measures whether the hero goes
 * on striking.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public sealed class CharacterTests : BattleTest
{
    /// <summary>
    /// Looked up at each use and among inactive objects too, so the figure is found even while it
    /// is hidden.
    /// </summary>
    Figure Weapon => Hero.Object.GetComponentsBelow<Figure>(inactiveToo: true).Find(v => v.Data == "weapon")!;

    [Fact]
    public void The_combo_deals_one_hit_a_motion_and_begins_anew_after_a_pause()
    {
        var vMonster = Tough(Aggressive(0.8f));
        var vBlows = new List<string>();
        Weapon.Happened += (_, vEvent) =>
        {
            if (vEvent.Name.StartsWith("attack_", StringComparison.Ordinal))
                vBlows.Add(vEvent.Name);
        };
        int iHits = Hits(vMonster, 4);
        Assert.Equal(["attack_1", "attack_2", "attack_3", "attack_1", "attack_2"], vBlows.Take(5));
        // Each attack event must cost the monster life in exactly one frame.
        Assert.Equal(vBlows.Count, iHits);

        vMonster.ForceKill();
        Host.Run(3);
        vBlows.Clear();
        // Placed from where the hero stands now. Without the pause of 3 seconds the combo could go
        // on with a later motion instead of the first.
        Hits(Tough(Aggressive(Hero.Object.Position.X + 0.8f)), 1);
        Assert.Equal("attack_1", vBlows[0]);
    }

    /// <summary>
    /// Each name needs its case in the switch below; one without a case would run the test with no
    /// interruption at all.
    /// </summary>
    public static TheoryData<string> Interruptions => ["range", "forward", "mount", "another mount", "costume", "boss", "time up", "dash", "paused", "new field"];

    [Theory]
    [MemberData(nameof(Interruptions))]
    public void Whatever_cuts_a_swing_short_the_hero_strikes_on(string strWhat)
    {
        Rows(GT_DataTable.SkillShape, """[{"ID": 1, "MOTION_TYPE": 1}, {"ID": 2, "MOTION_TYPE": 0}]""");
        Rows(GT_DataTable.Skill, """[{"ID": 1}, {"ID": 2}]""");
        Rows(GT_DataTable.Costume, """[{"ID": 5, "ATTACHMENT_NAME": "hero_fox"}]""");
        G_SkillData Skill(int iID) => Row<G_SkillData>(iID)!;
        // Before, at and after the hit, which comes 0.39 s into a swing of 0.71 s.
        for (double dMoment = 0.1; dMoment < 0.8; dMoment += 0.12)
        {
            // Six rounds, from 0.10 to 0.70 s in steps of 0.12: three fall before the hit and
            // three after it.
            Enter(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal);
            var vMonster = Tough(Aggressive(Hero.Object.Position.X + 0.8f));
            Host.Run(dMoment);
            switch (strWhat)
            {
                case "range": Hero.StartSkillMotion(Skill(1)); break;
                case "forward": Hero.StartSkillMotion(Skill(2)); break;
                case "mount":
                    Hero.ChangePetRiding(true);
                    Host.Run(1.5);
                    Assert.True(Hits(vMonster, 2) > 0, $"{dMoment}: in the saddle");
                    Hero.ChangePetRiding(false);
                    break;
                case "another mount":
                    Hero.ChangePetRiding(true);
                    // The extra time moves the change of mount to a different point of the swing
                    // in the saddle in each round.
                    Host.Run(1.5 + dMoment);
                    // Row 7 is the lion that BattleTest puts into the table.
                    Player.a_vUserGrowthData.UpdateNEID(GT_EquipmentType.SupportUnit, Player.a_vUserGrowthData.m_iSUPresetID, 0, 7);
                    Hero.UpdateTransformShape();
                    Assert.True(Hits(vMonster, 2) > 0, $"{dMoment}: on the new one");
                    Hero.ChangePetRiding(false);
                    break;
                case "costume":
                    Hero.a_vUserGrowthData!.SetSEID(GT_EquipmentType.Costume, 5);
                    Hero.UpdateCostume();
                    break;
                case "boss":
                    Hero.StartSkillMotion(Skill(1));
                    Hero.SetState(GT_STATE.IDLE, true);
                    // Asked without a frame in between: breaking off the skill motion has to show
                    // the weapon at once.
                    Assert.True(Weapon.Object.ActiveInHierarchy);
                    break;
                case "time up":
                    Hero.StartSkillMotion(Skill(1));
                    Hero.a_bAIUpdate = false;
                    Assert.True(Weapon.Object.ActiveInHierarchy);
                    Hero.a_bAIUpdate = true;
                    break;
                case "dash":
                    // Out of reach, so the hero starts to walk and can dash from there; the skill
                    // then cuts into the dash.
                    vMonster.Object.Position += new Vector3(3, 0, 0);
                    Host.RunUntil(() => Hero.m_eState == GT_STATE.MOVE, 2);
                    Assert.True(Hero.StartDash());
                    Host.Run(0.02);
                    Hero.StartSkillMotion(Skill(1));
                    break;
                case "paused":
                    Hero.SetAIUpdateState(false);
                    Host.Run(0.5);
                    Hero.SetAIUpdateState(true);
                    break;
                case "new field":
                    Field.m_vEnemyList.Clear();
                    Enter(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal);
                    // The same monster returns after the list was emptied, so the hero has to find
                    // it again in the new field.
                    Field.m_vEnemyList.Add(vMonster);
                    break;
            }
            Host.Run(2);
            // A swing lasts 0.71 s, which makes about four hits in 3 seconds. Fewer than 3 means
            // that the hero got stuck, more than 5 that swings overlap.
            Assert.True(Hits(vMonster, 3) is >= 3 and <= 5, $"{strWhat} after {dMoment:0.00} s: {Hero}");
        }
    }

    [Fact]
    public void A_dash_reaches_the_far_enemy_and_leaves_the_speed_as_it_was_or_has_become()
    {
        Tough(Aggressive(2.5f));
        var vFar = Tough(Aggressive(13));
        Host.RunUntil(() => Hero.m_eState == GT_STATE.MOVE, 1);
        Assert.True(Hero.StartDash());
        Assert.True(Host.RunUntil(() => Hero.m_eState == GT_STATE.DASH_MOVE, 1));
        // The speed grows in the middle of the dash. Its end must keep the new value, which gives
        // 9, and not put back the 6 from before.
        Hero.m_vStatus.m_fMoveSpeed = 3;
        Hero.UpdateMoveSpeed();
        Host.Run(0.4);
        Assert.InRange(Hero.Object.Position.X, vFar.Object.Position.X - 2, vFar.Object.Position.X + 2);
        Host.Run(2);
        Assert.Equal(9, Hero.a_fUnitMoveSpeed);
    }

    [Fact]
    public void A_dash_that_is_cut_short_leaves_no_speed_behind()
    {
        Tough(Aggressive(9));
        Host.RunUntil(() => Hero.m_eState == GT_STATE.MOVE, 1);
        Hero.StartDash();
        Assert.True(Host.RunUntil(() => Hero.m_eState == GT_STATE.DASH_MOVE, 1));
        // Forced out of the dash, the hero must walk on at his usual 6 instead of the speed of the
        // dash.
        Hero.SetState(GT_STATE.IDLE, true);
        Host.Run(0.1);
        Assert.Equal((GT_STATE.MOVE, 6f), (Hero.m_eState, Hero.a_fUnitMoveSpeed));
    }

    /// <summary>
    /// From 3 and from -3 the dash ends 7 units away on the other side, at -4 and 4; from 0 it ends
    /// at -1.
    /// </summary>
    [Theory]
    [InlineData(3f, -4f)]
    [InlineData(-3f, 4f)]
    [InlineData(0f, -1f)]
    public void A_dash_without_a_far_enemy_turns_round_before_the_end_of_the_stage(float fX, float fGoal)
    {
        Hero.Object.Position = new(fX, 0, 0);
        Tough(Aggressive(fX + 2.5f));
        Host.RunUntil(() => Hero.m_eState == GT_STATE.MOVE, 1);
        // Put back, because he may have walked a little while the test waited for MOVE.
        Hero.Object.Position = new(fX, 0, 0);
        Hero.StartDash();
        Host.RunUntil(() => Hero.m_eState == GT_STATE.DASH_MOVE, 1);
        Assert.True(Host.RunUntil(() => Hero.m_eState != GT_STATE.DASH_MOVE, 1));
        Assert.Equal(fGoal, Hero.Object.Position.X, 0.2f);
    }

    [Fact]
    public void Only_a_stronger_buff_replaces_one_and_it_ends_by_itself()
    {
        Rows(GT_DataTable.Buff, """[{"ID": 1, "TYPE": 4, "TIME": 1, "VALUE": 2}, {"ID": 2, "TYPE": 4, "TIME": 9, "VALUE": 2}, {"ID": 3, "TYPE": 4, "TIME": 2, "VALUE": 3}]""");
        void Apply(int iID) => Hero.ApplyBuff(Row<G_BuffData>(iID));
        Apply(1);
        Assert.Equal(8, Hero.a_fUnitMoveSpeed);
        // Buff 2 is just as strong as the running one and is refused although it would last 9
        // seconds.
        Apply(2);
        Host.Run(0.5);
        Apply(3);
        Assert.Equal(9, Hero.a_fUnitMoveSpeed);
        Assert.Single(Hero.m_vBuffList);
        // Buff 3 came with a time of 2 seconds: it is still there after 1.9 and gone after 2.1,
        // and the speed returns from 9 to 6. Had buff 2 been taken, the list would not be empty.
        Host.Run(1.9);
        Assert.Single(Hero.m_vBuffList);
        Host.Run(0.2);
        Assert.Empty(Hero.m_vBuffList);
        Assert.Equal(6, Hero.a_fUnitMoveSpeed);
    }

    [Fact]
    public void Monsters_hurt_in_one_region_only_and_life_comes_back_in_portions()
    {
        var vMonster = Tough(Aggressive(0.8f));
        vMonster.m_iAttack = 50;
        Assert.True(Hits(Hero, 2) > 0);
        // From here on the monster's blows must do no harm, so life can only change through
        // recovery.
        Player.a_eServerIndex = GT_ServerIndex.Global;
        Hero.m_vStatus.m_dRecovery = 30;
        Hero.m_iHP = 500;
        Assert.Equal(0, Hits(Hero, 2.9));
        Host.Run(3.1);
        // About 6 seconds have passed, enough for one or two portions of 30.
        Assert.InRange(Hero.m_iHP, 530, 560);
        Hero.m_iHP = 990;
        Host.Run(3.1);
        // A portion of 30 would lead from 990 to 1020, but life stops at its maximum.
        Assert.Equal(1000, Hero.m_iHP);
    }

    [Fact]
    public void Life_that_grows_during_a_fight_counts_in_it()
    {
        Rows(GT_DataTable.BaseStat, """[{"ID": 1, "TYPE": 102, "STAT_VALUE": 1000, "STAT_GROW_VALUE": 1000}]""");
        Player.a_vUserStatData.CheckAndCreateFirstData();
        Enter(GT_FieldType.Stage, GT_FieldSubType.Stage_Normal);
        Hero.Hit(500);
        Player.a_vUserStatData.m_dicBaseStatData[GT_BaseStatType.Base_HP] = 3;
        Hero.m_vStatus.m_vBaseStatus.UpdateStatus();
        // At level 3 the stat gives 1000 + 2 * 1000 = 3000. The share of life is kept: 500 of 1000
        // becomes 1500 of 3000, and the heal then fills up to the new maximum.
        Assert.Equal(1500, Hero.m_iHP);
        Hero.NotifyHealActive(0);
        Assert.Equal(3000, Hero.m_iHP);
    }

    [Fact]
    public void A_debuff_that_comes_twice_weakens_once_and_passes()
    {
        Rows(GT_DataTable.Debuff, """[{"ID": 1, "TYPE": 1, "TIME": 1, "VALUE": 0.25}]""");
        for (int i = 0; i < 2; i++)
            Hero.ApplyDebuff(Row<G_DebuffData>(1));
        // Two debuffs of 0.25 do not add up to 0.5.
        Assert.Equal(0.25f, Hero.m_vStatus.m_vDebuffStatus[GT_BaseStatType.Base_Increase_Attack]);
        Host.Run(1.1);
        Assert.Equal(0, Hero.m_vStatus.m_vDebuffStatus[GT_BaseStatType.Base_Increase_Attack]);
    }

    [Fact]
    public void Who_falls_while_mounting_stays_down()
    {
        Hero.ChangePetRiding(true);
        // Mounting is still under way here; the deadly hit takes all 1000 life, and neither the
        // end of mounting nor a skill motion may bring the hero back.
        Host.Run(0.3);
        Hero.Hit(1000);
        Host.Run(2);
        Hero.StartSkillMotion(null);
        Assert.Equal((GT_STATE.DIE, false), (Hero.m_eState, Hero.m_bAlive));
    }

    [Fact]
    public void A_skill_wounds_once_at_its_level_and_shows_each_hit()
    {
        Rows(GT_DataTable.Skill, """[{"ID": 1, "SHAPE_ID": 1}]""");
        Rows(GT_DataTable.SkillShape, """[{"ID": 1}]""");
        Rows(GT_DataTable.SkillLevel, """[{"ID": 1, "DAMAGE": 1, "DAMAGE_GROW_VALUE": 1, "HIT_COUNT": 3, "MAX_TARGET_COUNT": 2}]""");
        Player.a_vUserSkillOwnedData.UpdateSkillData(1, 10, 0, 1);
        // All three stand on one spot, so only their order in the list decides who is struck.
        var (vDead, vNear, vFar) = (Aggressive(6), Aggressive(6), Aggressive(6));
        vDead.ForceKill();
        vNear.m_iHP = vFar.m_iHP = 1_000_000;
        var vSkill = new SceneObject("skill").AddComponent<G_SkillBase>();
        vSkill.ResetSkill(Hero, Row<G_SkillData>(1)!, Row<G_SkillShapeData>(1)!,
            Row<G_SkillLevelData>(1)!, null);
        Hero.NotifySkillHit(vSkill, [vDead, vNear, vFar]);
        // Level 10 gives 1 + 9 * 1 = 10 times the attack of 100, about 1000 with some spread. The
        // three hits share this damage; they do not triple it.
        Assert.InRange(1_000_000 - (int)vNear.m_iHP, 890, 1110);
        // The dead monster takes up one of the two places for targets, so the third in the list is
        // spared.
        Assert.Equal(1_000_000, vFar.m_iHP);
    }

    /// <summary>
    /// An event or pet without a pose of its own must leave the anchor as it was or at least not
    /// give it the pose of another.
    /// </summary>
    [Theory]
    [InlineData("attack_wing_1", "PET_01", true, false)]
    [InlineData("attack_wing_9", "PET_01", false, false)]
    [InlineData("attack_wing_9", "PET_02", false, true)]
    [InlineData("attack_wing_1", "PET_03", true, false)]
    [InlineData("jump", "PET_01", false, false)]
    public void Wings_hold_on_in_the_poses_that_there_are(string strEvent, string strPet, bool bOnFoot, bool bHorse)
    {
        G_GameMGR.a_instance.a_eGameMode = GT_FieldType.Stage;
        var vAnchor = new SceneObject("anchor");
        G_ModifyObjectTransform.SetWingPosNormalCharacter_ATTACK(vAnchor, GT_Direction.Right, strEvent);
        Assert.Equal(bOnFoot ? new Vector3(0, 0.59f, 0.64f) : default, vAnchor.LocalPosition);
        // Reset, so that the second check does not see what the first call has set.
        vAnchor.LocalPosition = default;
        G_ModifyObjectTransform.SetWingPosPetRiding_ATTACK(vAnchor, GT_Direction.Right, strPet, strEvent);
        Assert.Equal(bHorse, vAnchor.LocalPosition == new Vector3(-0.02f, 1.22f, 0.33f));
    }
}
