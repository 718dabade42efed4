/*
 * Plays the skill bar, the preset tabs and the ride button in the running game. The constructor
 * fills the presets and waits for enemies, so a test starts in a fight with automatic skills off.
 * Touches go through the same handlers as in the game, and their effect is read from the hero's
 * list of used skills or from the user data. Waiting times decide most results, so the order and
 * length of the runs matter.
 */
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The bar of the running game, with other skills in each preset; the last slot is still locked.</summary>
public class SkillBarTests : PlayedGame
{
    const int m_iFirstSkill = 1001;

    static G_UISkillSystemCtrl Bar => Scene.m_vSkillSystemUI;
    static List<G_UISkillSlotCtrl> Slots => Bar.Object.GetComponentsBelow<G_UISkillSlotCtrl>();
    /// <summary>
    /// A skill that isn't in the list is ready, which reads as 0.
    /// </summary>
    static float CoolTime(int iSkill) => Hero.m_vSkillUseList.FindLast(v => v.m_iID == iSkill)?.m_fCoolTime ?? 0;

    public SkillBarTests()
    {
        // Five presets get six skills each: the first holds 1001 to 1006, the second 1007 to 1012.
        // An ID therefore tells its preset and slot.
        for (int i = 0; i < 30; i++)
            Player.a_vUserSkillEquippedData.m_dicPresetList[i / 6][i % 6] = m_iFirstSkill + i;
        // One level below what the sixth slot needs. Adding 5 relies on the variables of the slots
        // following each other in the enum.
        Player.a_vUserAccountData.m_iLevel = (int)G_GlobalDataMGR.a_instance.GetGlobalVariable(GT_GlobalVariable.SKILL_SLOT_1_OPEN_ACCOUNT_LEVEL + 5) - 1;
        Player.a_vUserLocalData.m_bSkillAutoState = false;
        Assert.True(Host.RunUntil(() => Field.m_vEnemyList.Count > 0, 10));
        Host.Run(2.5);
    }

    [Fact]
    public void A_touched_skill_cools_down_and_makes_the_others_wait_for_a_second()
    {
        Assert.Empty(Hero.m_vSkillUseList);
        Slots[3].OnBtnSelect(); // A boost needs no target.
        Assert.Equal(30, CoolTime(m_iFirstSkill + 3));
        Assert.Equal([1f, 1f, 1f], new[] { 0, 1, 4 }.Select(i => CoolTime(m_iFirstSkill + i)));
        Host.Run(0.9);
        // Too early by 0.1 s, so the touch is ignored; a cast would have set the cooldown to 9.
        Slots[1].OnBtnSelect();
        Assert.InRange(CoolTime(m_iFirstSkill + 1), 0, 0.2f);
        Assert.NotEmpty(Hero.m_vBuffList);
        Host.Run(0.2);
        Slots[1].OnBtnSelect();
        Slots[5].OnBtnSelect(); // Locked.
        Assert.Equal(9, CoolTime(m_iFirstSkill + 1));
        Assert.Equal(0, CoolTime(m_iFirstSkill + 5));
    }

    [Fact]
    public void An_hour_that_comes_twice_blocks_neither_skills_nor_presets()
    {
        var vTabs = Bar.Object.GetComponentBelow<G_UITabGroupCtrl>()!;
        Slots[3].OnBtnSelect();
        Host.Run(1.1);
        // The clock goes back an hour during the absence. A wait measured against that clock would
        // now last an hour longer and refuse the touch.
        Host.Leave(TimeSpan.FromHours(-1));
        Slots[1].OnBtnSelect();
        Assert.Equal(9, CoolTime(m_iFirstSkill + 1));
        // Tabs count from 1 but the stored presets from 0, so tab 2 selects preset 1.
        vTabs.OnButtonTouched(2);
        Host.Run(5.1);
        Host.Leave(TimeSpan.FromHours(-1));
        vTabs.OnButtonTouched(3);
        Assert.Equal(2, Player.a_vUserSkillEquippedData.m_iSelectedPresetID);
    }

    [Fact]
    public void Automatic_skills_follow_each_other_while_the_hero_fights()
    {
        Bar.Object.GetComponentBelow<G_UIAutoButtonCtrl>()!.OnTouched();
        Assert.True(Player.a_vUserLocalData.m_bSkillAutoState);
        // Lets the first cast pass the check of the distance, as there is none before it.
        double dLast = double.NegativeInfinity;
        int iKnown = 0, iCasts = 0;
        for (int i = 0; i < 1000; i++)
        {
            var eState = Hero.m_eState;
            Host.Frame();
            // A longer list means a cast. The count is taken anew in each frame, because skills
            // leave the list when they have cooled down.
            if (Hero.m_vSkillUseList.Count > iKnown)
            {
                Assert.Equal(iKnown + 1, Hero.m_vSkillUseList.Count);
                Assert.True(Time.Now - dLast > 1.49);
                dLast = Time.Now;
                iCasts++;
            }
            iKnown = Hero.m_vSkillUseList.Count;
        }
        Assert.InRange(iCasts, 4, 13);
    }

    [Fact]
    public void Another_preset_starts_cold_and_stays_for_five_seconds()
    {
        var vTabs = Bar.Object.GetComponentBelow<G_UITabGroupCtrl>()!;
        vTabs.OnButtonTouched(2);
        Assert.Equal(1, Player.a_vUserSkillEquippedData.m_iSelectedPresetID);
        Assert.Equal(m_iFirstSkill + 6, Slots[0].a_vSkillData!.a_iID);
        // The locked sixth slot has no skill data, so only five are compared. Each skill begins
        // with its whole cooldown, which keeps a change of preset from giving free casts.
        Assert.All(Slots.Take(5), v => Assert.Equal(G_GlobalDataMGR.a_instance.GetData<G_SkillLevelData>(GT_DataTable.SkillLevel, v.a_vSkillData!.a_iID)!.a_fCoolTime, CoolTime(v.a_vSkillData.a_iID)));
        Host.Run(4.9);
        vTabs.OnButtonTouched(3);
        Assert.Equal(1, Player.a_vUserSkillEquippedData.m_iSelectedPresetID);
        Host.Run(0.2);
        // The five seconds are over by now, so only the boss fight can refuse the tab.
        Mode.m_bBossFight = true;
        vTabs.OnButtonTouched(3);
        Assert.Equal(1, Player.a_vUserSkillEquippedData.m_iSelectedPresetID);
        Mode.m_bBossFight = false;
        vTabs.OnButtonTouched(3);
        Assert.Equal(2, Player.a_vUserSkillEquippedData.m_iSelectedPresetID);
    }

    [Fact]
    public void A_full_gauge_invites_to_ride_also_after_a_popup()
    {
        var vButton = Scene.m_vSubMenuSystemUI.Object.GetComponentsBelow<G_UIRideButtonCtrl>(inactiveToo: true)[0];
        bool Invites() => vButton.Object.GetComponentsBelow<Sprite>(inactiveToo: true).First(v => v.Name == "m_vSprite_effect").Object.ActiveSelf;
        Player.a_vUserGrowthData.UpdateNEID(GT_EquipmentType.SupportUnit, Player.a_vUserGrowthData.m_iSUPresetID, 0, 4000001);
        Assert.True(Host.RunUntil(() => Invites(), 120));
        // The camera state goes off and on as around a popup, and the invitation must survive it.
        Hero.UpdateCameraState(false);
        Hero.UpdateCameraState(true);
        Assert.True(Invites());
        Scene.m_vSubMenuSystemUI.OnTouchedPetRide();
        Host.Run(1);
        Assert.False(Invites());
    }

    [Fact]
    public void A_gauge_that_was_full_before_anybody_led_is_used_by_itself()
    {
        Player.a_vUserLocalData.m_bSkillAutoState = true;
        // The gauge has to be full before a leader is named; otherwise the ride would start by the
        // ordinary way and prove nothing.
        Assert.True(Host.RunUntil(() => Hero.a_bPossibleRide, 120));
        Host.Run(0.2);
        Hero.UpdateCameraState(false);
        Player.a_vUserGrowthData.UpdateNEID(GT_EquipmentType.SupportUnit, Player.a_vUserGrowthData.m_iSUPresetID, 0, 4000001);
        Hero.UpdateCameraState(true);
        Host.Run(1);
        Assert.Equal(GT_TransformType.Riding, Hero.m_eTransformType);
    }

    [Fact]
    public void A_level_opens_a_slot()
    {
        Assert.Null(Slots[5].a_vSkillData);
        // The level alone doesn't fill the slot: the bar has to process it and then read the
        // skills again.
        Player.a_vUserAccountData.m_iLevel++;
        Bar.ProcessLevelup();
        Bar.UpdateUserSkills(false);
        Assert.NotNull(Slots[5].a_vSkillData);
    }
}
