/*
 * Takes one active skill through its screen: choosing, placing in a slot, levelling, breaking the
 * limit and melting copies, and checks the records, the buttons and the bar in the fight. The
 * constructor raises the account to level 300, which opens the slots, and picks the skill. Tests
 * then use Own to write its record, Open to show its detail view and Place to put it into a slot.
 * Own has to come before Open, which touches the skill in the list.
 */
using Xunit;

namespace Lanternfall.Tests.Game;

public class SkillScreenTests : HudTest
{
    static G_Mirt_UIPopupSkill Popup => Hud.a_vMirtPopupSkill!;
    /// <summary>
    /// Null as long as no skill is chosen in the tab that is shown.
    /// </summary>
    static G_Mirt_UISkillDetail Detail => Popup.Object.GetComponentBelow<G_Mirt_UISkillDetail>()!;
    static G_Mirt_UIPopupSkillSetting Presets => Hud.a_vMirtPopupSkillSetting!;
    /// <summary>
    /// Ids in the order of the slots, with 0 for an empty one; hidden slots are included so that
    /// positions stay fixed.
    /// </summary>
    static List<int> Bar => [.. Scene.m_vSkillSystemUI.Object.GetComponentsBelow<G_UISkillSlotCtrl>(inactiveToo: true).Select(v => v.a_vSkillData?.a_iID ?? 0)];

    readonly int m_iSkill;

    public SkillScreenTests()
    {
        Player.a_vUserAccountData.m_iLevel = 300;
        List<int>? vSkills = null;
        G_SkillData.GetSkillApplyTypeList(GT_SkillApplyType.Active, ref vSkills);
        m_iSkill = vSkills![0];
        Host.Run(3);
    }

    /// <summary>
    /// Writes the record past the game's own way of giving, so the hero's values aren't worked out
    /// again. The returned object is the live one, and tests read later changes from it.
    /// </summary>
    G_UserSkillData Own(int iLevel, int iStep, int iCount)
    {
        Player.a_vUserSkillOwnedData.m_dicHasSkillList[m_iSkill] = new G_UserSkillData(m_iSkill, iLevel, iStep, iCount);
        return Player.a_vUserSkillOwnedData.m_dicHasSkillList[m_iSkill];
    }

    void Open()
    {
        Hud.ShowSkillPopup(null, GT_UIShortcutType.Skill);
        Popup.OnTouchedListItem(m_iSkill);
        Host.Run(0.1);
    }

    void Place(int iSlot)
    {
        Detail.OnTouchedEquip();
        // Single allows one match, so the prefix of the name leaves out other slot controls that
        // carry the same number.
        Presets.OnTouchedSkillSlot(Presets.Object.GetComponentsBelow<G_Mirt_UISkillSlot>().Single(v => v.GetSlotNumber() == iSlot && v.Name.StartsWith("m_array")));
        Presets.OnBtnClose();
    }

    [Fact]
    public void A_touch_on_a_carried_skill_opens_it_from_the_other_tab_too()
    {
        Own(1, 0, 1);
        var vCarried = Player.a_vUserSkillEquippedData;
        vCarried.SetPreset(vCarried.m_iSelectedPresetID, 2, m_iSkill);
        Open();
        // Changing the tab drops the choice, which is why Detail is null until a carried skill is
        // touched.
        Popup.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched((int)G_Mirt_UIPopupSkill.GT_Mirt_UIPopupTab.Passive);
        Assert.Null(Detail);
        // A weapon isn't listed here.
        Popup.Object.GetComponentBelow<G_Mirt_UIEquipInfoSlot>()!.OnTouched();
        Assert.Null(Detail);
        Part<G_Mirt_UIEquipSkillSlot>(Popup, "m_arraySkillSlots[2]").OnTouched();
        Assert.Equal(G_Text.Get(Row<G_SkillData>(m_iSkill)!.a_strNameKey), Text(Detail!, "m_vLabel_name"));
    }

    [Fact]
    public void A_placed_skill_is_cast_in_the_running_fight()
    {
        // ToList takes a copy, because the slots are overwritten during the walk. For [5, 0, 7], 5
        // is found at 0 and cleared, 0 is written over a 0, and 7 is cleared at 2.
        foreach (var vSlots in Player.a_vUserSkillEquippedData.m_dicPresetList.Values)
            vSlots.AsEnumerable().ToList().ForEach(i => vSlots[vSlots.IndexOf(i)] = 0);
        Own(1, 0, 1);
        Open();
        Place(2);
        Assert.Equal([0, 0, m_iSkill, 0, 0, 0], Bar);
        Popup.OnBtnClose();
        Scene.m_vSkillSystemUI.m_bAutoSkill = true;
        float fLeast = float.MaxValue;
        Assert.True(Host.RunUntil(() =>
        {
            // A cast shows as a jump in the cooldown. It falls to, say, 0.5 and then stands at 12,
            // which is more than 2 above the lowest value seen. A skill missing from the list
            // counts as 0.
            float fLeft = Hero.m_vSkillUseList.Find(v => v.m_iID == m_iSkill)?.m_fCoolTime ?? 0;
            fLeast = MathF.Min(fLeast, fLeft);
            return fLeft > fLeast + 2;
        }, 60), "It is never cast.");
    }

    [Fact]
    public void A_skill_can_be_moved_out_of_a_slot_that_an_update_has_closed()
    {
        Own(1, 0, 1);
        // The skill sits in the sixth slot while the account has just the level that opens the
        // fifth.
        Player.a_vUserSkillEquippedData.m_dicPresetList[0] = [0, 0, 0, 0, 0, m_iSkill];
        Player.a_vUserAccountData.m_iLevel = (int)G_GlobalDataMGR.a_instance.GetGlobalVariable(GT_GlobalVariable.SKILL_SLOT_5_OPEN_ACCOUNT_LEVEL);
        Open();
        Place(4);
        Assert.Equal([0, 0, 0, 0, m_iSkill, 0], Bar);
        // From an open one he takes it himself.
        Place(3);
        Assert.Equal([0, 0, 0, 0, m_iSkill, 0], Bar);
    }

    [Fact]
    public void A_slot_takes_a_skill_as_soon_as_the_hero_has_its_level()
    {
        Own(1, 0, 1);
        Player.a_vUserSkillEquippedData.m_dicPresetList[0] = [0, 0, 0, 0, 0, 0];
        // One level short of opening the sixth slot, which has number 5.
        int iLevel = Player.a_vUserAccountData.m_iLevel = (int)G_GlobalDataMGR.a_instance.GetGlobalVariable(GT_GlobalVariable.SKILL_SLOT_6_OPEN_ACCOUNT_LEVEL) - 1;
        Open();
        Detail.OnTouchedEquip();
        var vSlot = Presets.Object.GetComponentsBelow<G_Mirt_UISkillSlot>().Single(v => v.GetSlotNumber() == 5);
        Presets.OnTouchedSkillSlot(vSlot);
        Assert.Equal(0, Bar[5]);
        Player.a_vUserAccountData.m_iLevel = iLevel + 1;
        // The window learns of the new level here. The skill is still chosen, so the same touch
        // now succeeds without choosing it again.
        Hud.ProcessLevelup();
        Presets.OnTouchedSkillSlot(vSlot);
        Assert.Equal(m_iSkill, Player.a_vUserSkillEquippedData.m_dicPresetList[0][5]);
    }

    [Fact]
    public void Another_preset_takes_over_the_bar_but_not_while_it_rests_or_a_boss_is_fought()
    {
        Own(1, 0, 1);
        // Preset 3 belongs to button 4, as buttons count from 1.
        Player.a_vUserSkillEquippedData.SetPreset(3, 0, m_iSkill);
        Open();
        var vPreview = Popup.Object.GetComponentsBelow<G_Mirt_UISkillCharacterPreviewCtrl>(inactiveToo: true).Single();
        vPreview.OnTouchedPresetButton(4);
        Assert.Equal((3, m_iSkill), (Player.a_vUserSkillEquippedData.m_iSelectedPresetID, Bar[0]));
        // Right after a change the presets rest, so this touch does nothing.
        vPreview.OnTouchedPresetButton(1);
        Assert.Equal(3, Player.a_vUserSkillEquippedData.m_iSelectedPresetID);
        // Long enough for the rest to be over, so that the next refusal can only come from the
        // boss fight.
        Host.Run(6);
        Mode.m_bBossFight = true;
        vPreview.OnTouchedPresetButton(1);
        Assert.Equal(3, Player.a_vUserSkillEquippedData.m_iSelectedPresetID);
        Mode.m_bBossFight = false;
        vPreview.OnTouchedPresetButton(1);
        Assert.Equal(0, Player.a_vUserSkillEquippedData.m_iSelectedPresetID);
    }

    [Fact]
    public void A_held_button_levels_up_to_the_limit_and_copies_break_it()
    {
        var vStep = G_Calculator.GetOverlevelStep(Row<G_SkillData>(m_iSkill)!.a_iOverlevelGroupID, 0)!;
        // Three levels below the limit, with the copies that the first step costs and two to
        // spare.
        var vOwned = Own(vStep.a_iMaxLevel - 3, 0, vStep.a_iOverlevelCostObjectCount + 2);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_Skill, System.Numerics.BigInteger.Pow(10, 12));
        // Exactly the price of one step, so a second one can't be paid.
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_OverLevel, vStep.a_iOverlevelCostValue);
        Open();
        Part<G_UIHoldBtnCtrl>(Detail, "m_vButton_enhance").OnBtnPress();
        Host.Run(2);
        // At the limit the button for levels gives way to the one that breaks it.
        Assert.Equal((vStep.a_iMaxLevel, false, true), (vOwned.m_iLevel, Seen(Detail, "m_vButton_enhance"), Seen(Detail, "m_vButton_overlevel")));
        Detail.OnTouchedOverlevel();
        Assert.Equal((1, 2, true), (vOwned.m_iOverLevel, vOwned.m_iCount, Seen(Detail, "m_vButton_enhance")));
        // Changes nothing: the circuits are spent.
        Detail.OnTouchedOverlevel();
        Assert.Equal((1, 2), (vOwned.m_iOverLevel, vOwned.m_iCount));
    }

    [Fact]
    public void A_passive_skill_grows_the_hero_with_its_level_and_is_not_offered_a_slot()
    {
        List<int>? vPassive = null;
        G_SkillData.GetSkillApplyTypeList(GT_SkillApplyType.Passive, ref vPassive);
        // Its first effect must raise health, as that is the value compared below.
        int iSkill = vPassive!.Find(i => Row<G_SkillData>(i)!.a_vHoldingEffects[0].a_eStatType == GT_BaseStatType.Base_Increase_HP);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_Skill, 1_000_000);
        Own(1, 0, 1);
        double dBare = Hero.m_vStatus.m_dHP;
        // Goes the game's own way of giving, unlike Own, so the hero's health is worked out anew.
        Player.GiveStacked(GT_RewardType.Skill, GT_EquipmentType.None, iSkill, 1, null);
        double dOwned = Hero.m_vStatus.m_dHP;
        Open();
        Assert.True(Seen(Detail, "m_vButton_equip"));
        Popup.Object.GetComponentBelow<G_UITabGroupCtrl>()!.OnButtonTouched(2);
        Popup.OnTouchedListItem(iSkill);
        Part<G_UIHoldBtnCtrl>(Detail, "m_vButton_enhance").OnBtnInvoke(false);
        // Owning the skill already raises health, and one more level raises it further.
        Assert.True(dBare < dOwned && dOwned < Hero.m_vStatus.m_dHP);
        Assert.False(Seen(Detail, "m_vButton_equip"));
    }

    [Fact]
    public void Chosen_copies_become_circuits_and_the_last_one_stays()
    {
        var vOwned = Own(1, 0, 6);
        int iGain = Row<G_SkillData>(m_iSkill)!.a_iTeardownGetValue;
        var eCurrency = Row<G_SkillData>(m_iSkill)!.a_eTeardownGetCurrencyType;
        Player.a_vUserCurrencyData.SetCurrency(eCurrency, 0);
        Open();
        Detail.OnTouchedDecomposition();
        var vPot = Hud.a_vUIPopupDecomposition!;
        // Of 6 copies 5 may go, and the pot opens with all 5 chosen, so there is nothing to add.
        Assert.True(Part<G_UIButtonDisableCtrl>(vPot, "m_vButton_plus").a_bDisable);
        // Two fewer leaves 3 to melt and 3 to keep.
        for (int i = 0; i < 2; i++)
            Part<G_UIHoldBtnCtrl>(vPot, "m_vButton_minus").OnBtnInvoke(false);
        vPot.OnTouchedDecompose();
        Assert.Equal((3, 3 * iGain, false), (vOwned.m_iCount, (int)Player.a_vUserCurrencyData.GetCurrency(eCurrency), vPot.Object.ActiveSelf));
        // Now 2 of the 3 are offered, which makes 5 in all. The second touch on the button must
        // bring nothing more.
        Detail.OnTouchedDecomposition();
        vPot.OnTouchedDecompose();
        vPot.OnTouchedDecompose();
        Assert.Equal((1, 5 * iGain), (vOwned.m_iCount, (int)Player.a_vUserCurrencyData.GetCurrency(eCurrency)));
    }
}
