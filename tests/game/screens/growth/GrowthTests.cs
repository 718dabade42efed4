/*
 * Drives the growth, equipment, wing and pet screens by calling the handlers that a touch would
 * call, and compares the player's data and the visible parts afterwards. A test usually sets
 * levels, currencies or items first, opens a screen through the Hud, acts on a button found by
 * type, and checks the result. State has to be set before the opening unless the test is about a
 * screen that follows a change. The last test replaces the chosen handlers with random touches and
 * checks rules that must hold whatever was touched.
 */
using System.Numerics;
using Lanternfall.Engine;
using Lanternfall.Gallery;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The growth and equipment screens over the running game.</summary>
public class GrowthTests : PlayedGame
{
    /// <summary>
    /// Length of one random play. A random test plays twice, so its three cases together ask for 3
    /// x 2 x 2 = 12 minutes by default. A text that is no number throws when the field is
    /// initialised.
    /// </summary>
    static readonly double m_dMinutes = double.Parse(Environment.GetEnvironmentVariable("TOUCH_MINUTES") ?? "2");
    /// <summary>
    /// The second start of the game, made by one test only and otherwise null.
    /// </summary>
    HeadlessHost? m_vNext;

    public override void Dispose()
    {
        base.Dispose();
        // The base class does not know this host, so it has to be ended here.
        m_vNext?.Dispose();
        GC.SuppressFinalize(this);
    }

    static G_UIFieldNormalModeCtrl Hud => Scene.m_vNormalModeUI;
    /// <summary>
    /// Open the popup before using this; the exclamation mark only hides a null.
    /// </summary>
    static G_Mirt_UIPopupGrowth Growth => Hud.a_vMirtPopupGrowth!;
    static BigInteger Gold => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold);
    static int Attack => Player.a_vUserStatData.GetBaseStatValue(GT_BaseStatType.Base_Attack);

    static void OpenGrowth(GT_UIShortcutType eTab) => Hud.ShowGrowthPopup(null, eTab);
    /// <summary>
    /// Takes the first visible row, whatever tab is open. On the status tab that is the attack, on
    /// the property tab the first property.
    /// </summary>
    static G_Mirt_UIGrowthItem AttackRow => Growth.Object.GetComponentBelow<G_Mirt_UIGrowthItem>()!;
    static G_UIHoldBtnCtrl ButtonOf(Component vView) => vView.Object.GetComponentBelow<G_UIHoldBtnCtrl>()!;

    void Hold(G_UIHoldBtnCtrl vButton, double dSeconds)
    {
        // The button is pressed and not released, so the hold is still going on when this returns.
        vButton.OnBtnPress();
        Host.Run(dSeconds);
    }

    [Fact]
    public void A_window_closed_during_a_hold_keeps_all_levels_and_what_they_cost()
    {
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, 1_000_000);
        OpenGrowth(GT_UIShortcutType.None);
        // Nobody lets go before the host is disposed below, so levels that were gained but not yet
        // saved would be lost here.
        Hold(ButtonOf(AttackRow), 2);
        var (iLevel, iGold) = (Attack, Gold);
        // More than a single touch could give, so the hold did repeat. The range is wide because
        // the exact pace does not matter.
        Assert.InRange(iLevel, 20, 60);
        // Kept from the first host and handed to the second, as a device keeps its data when the
        // game is started again.
        var vStore = Host.Store;
        Host.Dispose();
        // The next start reads what is on the device.
        m_vNext = new HeadlessHost(GameFolders.Resources, store: vStore);
        // Managers come first, then the player, who reads his data from the store.
        G_Managers.Create();
        Player.Init();
        Assert.Equal((iLevel, iGold), (Attack, Gold));
    }

    [Fact]
    public void Ten_levels_at_once_stop_at_the_highest_and_cost_what_they_cost_one_by_one()
    {
        var vRow = Rows<G_StatData>(GT_DataTable.BaseStat).First();
        int iMost = vRow.a_iMaxLevel;
        // Five levels are left while ten are asked for, so the purchase has to be cut short.
        Player.a_vUserStatData.SetBaseStatValue(vRow.a_eType, iMost - 5);
        // Far beyond what a long can hold, and enough for any price here, so only the highest
        // level can stop the purchase.
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, BigInteger.Pow(10, 40));
        OpenGrowth(GT_UIShortcutType.None);
        Growth.OnTouchedEnhanceButton((int)GT_EnhanceUnitType.Enhance_10);
        // Adds the price of each single step. With a highest level of 100 these are 95 to 96 up to
        // 99 to 100, five prices and not ten.
        var iCost = Enumerable.Range(iMost - 5, 5).Aggregate(BigInteger.Zero, (i, iLevel) => i + G_Calculator.GetLevelupCost(vRow, iLevel, iLevel + 1));
        ButtonOf(AttackRow).OnBtnInvoke(false);
        Assert.Equal((iMost, BigInteger.Pow(10, 40) - iCost), (Attack, Gold));
        // A row at its highest level has no visible button left.
        Assert.False(AttackRow.Object.GetComponentsBelow<G_UIHoldBtnCtrl>().Any());
    }

    [Fact]
    public void What_a_level_has_cost_is_gone_from_the_bar_over_the_fight_too()
    {
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Aether, 1000, GT_UIContentsType.All, null, false);
        OpenGrowth(GT_UIShortcutType.Growth_Property);
        ButtonOf(AttackRow).OnBtnInvoke(false);
        Growth.OnBtnClose();
        // Looked for below the Hud and after the popup is closed, so it is the bar over the fight
        // and not one inside the popup.
        var vShown = Hud.Object.GetComponentBelow<G_UICurrencyGroupCtrl>()!.Object.GetComponentsBelow<G_UICurrencyCtrl>().Single(v => v.a_eType == GT_CurrencyType.Aether);
        Assert.Equal(G_Calculator.GetLargeValue(Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Aether)),
            vShown.Object.FindChild("m_vLabel_amount")!.GetComponent<Label>()!.Text);
    }

    [Fact]
    public void A_stat_opens_as_soon_as_the_one_that_it_waits_for_is_high_enough()
    {
        var vLocked = Rows<G_StatData>(GT_DataTable.BaseStat).First(v => v.a_iLockType == GT_BaseStatType.Base_Attack);
        // One level short, so the single touch below is exactly the one that opens the waiting
        // stat.
        Player.a_vUserStatData.SetBaseStatValue(GT_BaseStatType.Base_Attack, vLocked.a_iLockValue - 1);
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, 1_000_000_000);
        OpenGrowth(GT_UIShortcutType.None);
        // Counts visible buttons. A locked row shows none, so the number grows when a row opens.
        int Open() => Growth.Object.GetComponentsBelow<G_UIHoldBtnCtrl>().Count;
        int iBefore = Open();
        ButtonOf(AttackRow).OnBtnInvoke(false);
        Assert.True(Open() > iBefore);
    }

    [Fact]
    public void The_hand_on_a_tab_comes_back_when_the_road_leads_there_again()
    {
        var vGuide = Scene.m_vAccountSystemUI.m_vGuideQuestInfoCtrl!;
        // Reads the quest anew at each call, because clearing one puts another in its place.
        bool LeadsHere() => vGuide.m_vData!.a_eShortcutType == GT_UIShortcutType.Growth_Status;
        int Hands()
        {
            // Opens and closes the popup each time, since the hand is decided on when the tab is
            // opened.
            OpenGrowth(GT_UIShortcutType.None);
            int iHands = Growth.Object.GetComponentsBelow<G_Mirt_UIGuideHelperCtrl>().Count;
            Growth.OnBtnClose();
            return iHands;
        }
        Assert.Equal((true, 1), (LeadsHere(), Hands()));
        // Runs until the road has led elsewhere at least once and then back to this tab. bAway is
        // set after a clear, so a following quest that leads here too does not end the loop. The
        // quests must return to the tab at some point, as nothing else ends it.
        for (bool bAway = false; !bAway || !LeadsHere(); bAway |= !LeadsHere())
            Player.a_vUserMissionData.ClearGuideQuest(vGuide.m_vData!.a_iID);
        Assert.Equal(1, Hands());
    }

    [Fact]
    public void A_held_roll_stops_at_a_good_talent_and_the_next_one_goes_on()
    {
        GrownPlayer.Grow(0.4f);
        OpenGrowth(GT_UIShortcutType.Growth_Ability);
        var vButton = ButtonOf(Growth.Object.GetComponentBelow<G_Mirt_UIGrowthAbilityView>()!);
        // A function and not a value, so that each use sees the list as it is then.
        var vLines = () => Player.a_vUserAbilityData.GetAbilityDataList(1)!;
        bool Good() => vLines().Exists(v => G_Calculator.GetAbilityRarity(v.m_iBaseID) >= GT_Class.Legend);
        vButton.OnBtnPress();
        // Before the first roll the preset may have no list at all, hence the test for null. What
        // comes is chance, so up to 120 seconds are allowed.
        Assert.True(Host.RunUntil(() => Player.a_vUserAbilityData.GetAbilityDataList(1) is not null && Good(), 120));
        Host.Run(1);
        // Copies the ids, so that a later roll cannot change the array that is compared.
        int[] Rolled() => [.. vLines().Select(v => v.m_iBaseID)];
        int[] arrayGood = Rolled();
        Host.Run(1);
        // The button was never released, yet a further second has changed nothing.
        Assert.Equal(arrayGood, Rolled());
        // The hold has ended at the good one; who touches again knows what he does.
        vButton.OnBtnInvoke(false);
        Assert.NotEqual(arrayGood, Rolled());
    }

    [Fact]
    public void A_good_talent_is_pointed_out_anew_when_the_player_comes_back_to_it()
    {
        GrownPlayer.Grow(0.4f);
        int iGood = Rows<G_AbilityData>().First(v => G_Calculator.GetAbilityRarity(v.a_iID) >= GT_Class.Legend).a_iID;
        // A good talent is put in the first place by hand, so the test does not depend on luck.
        Player.a_vUserAbilityData.UpdateAbilityData(1, 0, iGood, 1);
        OpenGrowth(GT_UIShortcutType.Growth_Ability);
        var vView = Growth.Object.GetComponentBelow<G_Mirt_UIGrowthAbilityView>()!;
        // The first touch must stop at the good talent instead of rolling it away. Going to preset
        // 2 and back makes the next touch a first one again. Were the warning remembered, the
        // second round would roll and the talent would be lost.
        for (int i = 0; i < 2; i++)
        {
            ButtonOf(vView).OnBtnInvoke(false);
            vView.OnTouchedPresetButton(2);
            vView.OnTouchedPresetButton(1);
        }
        Assert.Equal(iGood, Player.a_vUserAbilityData.GetAbilityDataList(1)![0].m_iBaseID);
    }

    [Fact]
    public void Talents_in_places_that_an_update_has_closed_neither_stop_a_roll_nor_change_its_price()
    {
        GrownPlayer.Grow(0.4f);
        // The account level just opens the second place, so places 0 and 1 are open and 2 and 3
        // are closed.
        Player.a_vUserAccountData.m_iLevel = (int)G_GlobalDataMGR.a_instance.GetGlobalVariable(GT_GlobalVariable.ABILITY_SLOT_2_OPEN_ACCOUNT_LEVEL);
        // Splits the ids by rarity: true holds those of Legend and above, false the rest. Only
        // place 2, a closed one, gets a good talent below.
        var vRows = Rows<G_AbilityData>().ToLookup(v => G_Calculator.GetAbilityRarity(v.a_iID) >= GT_Class.Legend, v => v.a_iID);
        for (int i = 0; i < 4; i++)
            Player.a_vUserAbilityData.UpdateAbilityData(1, i, vRows[i == 2].First(), -1);
        // One lock lies on an open place and one on a closed place.
        Player.a_vUserAbilityData.UpdateAbilityLockState(1, 0, true);
        Player.a_vUserAbilityData.UpdateAbilityLockState(1, 3, true);
        OpenGrowth(GT_UIShortcutType.Growth_Ability);
        var iBefore = Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Circuit_Ability);
        ButtonOf(Growth.Object.GetComponentBelow<G_Mirt_UIGrowthAbilityView>()!).OnBtnInvoke(false);
        // The -1 given above marks a place that was not rolled. Only place 1 may lose it: 0 is
        // locked, 2 is closed and 3 is both.
        Assert.Equal([true, false, true, true], Player.a_vUserAbilityData.GetAbilityDataList(1)!.Select(v => v.m_fValue == -1));
        // Two places are locked, but the lock on the closed place 3 must not raise the price above
        // two base costs.
        Assert.Equal(2 * (int)G_GlobalDataMGR.a_instance.GetGlobalVariable(GT_GlobalVariable.ABILITY_RESET_COST),
            (int)(iBefore - Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Circuit_Ability)));
    }

    [Fact]
    public void What_was_too_dear_can_be_bought_as_soon_as_the_money_comes_in()
    {
        Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Circuit_Equipment, 0);
        Hud.ShowEquipmentPopup(null);
        Hud.a_vMirtPopupEquipment!.OnTouchedListItem(Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Weapon));
        var vTouch = ButtonOf(Hud.a_vMirtPopupEquipment.Object.GetComponentBelow<G_Mirt_UIMountDetailView>()!).GetComponent<TouchArea>()!;
        Assert.False(vTouch.Enabled);
        // The popup stays open, so the button has to follow the currency by itself.
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Circuit_Equipment, 1000, GT_UIContentsType.All, null, true);
        Assert.True(vTouch.Enabled);

        // Stats stay touchable, but only those shine that can be paid.
        Hud.ShowWingPopup(null, GT_UIShortcutType.Wing_Status);
        // Looks the button up at each call and takes white for payable; any other colour counts as
        // dimmed.
        bool Shines() => Hud.a_vMirtPopupWing!.Object.GetComponentBelow<G_Mirt_UIGrowthItem>()!.Object.GetComponentBelow<G_UIHoldBtnCtrl>()!.GetComponent<Sprite>()!.Color == Color.White;
        Assert.False(Shines());
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Feather, 1000, GT_UIContentsType.All, null, true);
        Assert.True(Shines());
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void Combining_keeps_the_copies_for_breakthroughs_if_asked_to(bool bKeep, int iMade)
    {
        var vRow = Rows<G_EquipmentData>().Last(v => v.a_eType == GT_EquipmentType.Weapon && v.a_iSynthesisGetItemID > 0);
        int iCost = G_Mirt_UIPopupEquipment.SynthesisCost;
        // Enough for two combinations with one copy left over. At a cost of 5 that is 11 copies: 1
        // stays and 2 new ones are made, or with the option on all 11 stay.
        Player.a_vUserEquipmentData.UpdateMountData(vRow.a_iID, 1, 0, 1 + 2 * iCost, 0);
        Player.a_vUserLocalData.m_bExceptOverlevelCount = bKeep;
        Hud.ShowEquipmentPopup(null);
        Hud.a_vMirtPopupEquipment!.OnTouchedBatchSynthesis();
        var dicItems = Player.a_vUserEquipmentData.m_dicMounts;
        // The item that comes out may not be in the dictionary when nothing was made, which counts
        // as 0.
        Assert.Equal((1 + (2 - iMade) * iCost, iMade), (dicItems[vRow.a_iID].m_iCount, dicItems.GetValueOrDefault(vRow.a_iSynthesisGetItemID)?.m_iCount ?? 0));
    }

    [Fact]
    public void The_hero_shows_the_weapon_that_the_player_has_chosen_for_looks()
    {
        GrownPlayer.Grow(0.4f);
        int iFirst = Rows<G_EquipmentData>().First().a_iID;
        Hud.ShowEquipmentPopup(null);
        Hud.a_vMirtPopupEquipment!.OnTouchedListItem(iFirst);
        var vDetail = Hud.a_vMirtPopupEquipment.Object.GetComponentBelow<G_Mirt_UIMountDetailView>()!;
        // The first touch chooses the weapon for looks, the second takes the choice back, which is
        // stored as 0.
        foreach (int iShown in new[] { iFirst, 0 })
        {
            vDetail.Object.GetComponentBelow<G_UIToggleButtonCtrl>()!.OnTouched();
            Assert.Equal(iShown, Player.a_vUserOptionData.m_iWeaponSkinID);
        }
    }

    /// <summary>
    /// The second row is the odd one: a look that is chosen but not owned hides the wings
    /// altogether, and the worn ones do not step in.
    /// </summary>
    [Theory]
    [InlineData(true, true, true)]
    [InlineData(false, true, false)]
    [InlineData(false, false, true)]
    public void A_look_wins_over_what_is_worn_but_wings_must_be_owned(bool bOwnsLook, bool bLook, bool bShown)
    {
        // The first row is worn and owned, the last serves as the look, so the two can be told
        // apart by their attachment names.
        var vWings = Rows<G_WingData>().ToArray();
        Player.a_vUserEquipmentData.UpdateWingData(vWings[0].a_iID, 1, 0, false, 1);
        Player.a_vUserGrowthData.SetSEID(GT_EquipmentType.Wing, vWings[0].a_iID);
        if (bOwnsLook)
            Player.a_vUserEquipmentData.UpdateWingData(vWings[^1].a_iID, 1, 0, true, 1);
        Player.a_vUserOptionData.m_iWingSkinID = bLook ? vWings[^1].a_iID : 0;
        OpenGrowth(GT_UIShortcutType.None);
        // Hidden figures have to be included, because in one case the figure is expected to be
        // switched off.
        var vWing = Growth.Object.GetComponentsBelow<Figure>(inactiveToo: true).Single(v => v.Name == "m_vWingSkeleton");
        Assert.Equal(bShown, vWing.Object.ActiveSelf);
        if (bShown)
            Assert.Contains(bLook ? $"WAKEUP_{vWings[^1].a_strAttachmentName}" : vWings[0].a_strAttachmentName, vWing.Data);
    }

    [Fact]
    public void A_weapon_breaks_through_when_it_stands_at_its_highest_level()
    {
        GrownPlayer.Grow(0.4f);
        int iWeapon = Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Weapon);
        // This is the live record, not a copy, so what the screen does shows up in it.
        var vItem = Player.a_vUserEquipmentData.m_dicMounts[iWeapon];
        int iMost = G_Calculator.GetMountMaxLevel(iWeapon, vItem.m_iOverLevel);
        (vItem.m_iLevel, vItem.m_iCount) = (iMost - 3, 20);
        int iStep = vItem.m_iOverLevel;
        Hud.ShowEquipmentPopup(null);
        Hud.a_vMirtPopupEquipment!.OnTouchedListItem(iWeapon);
        var vDetail = Hud.a_vMirtPopupEquipment.Object.GetComponentBelow<G_Mirt_UIMountDetailView>()!;
        // Only three levels are left, so the hold runs into the limit long before two seconds are
        // over and must stop there.
        Hold(ButtonOf(vDetail), 2);
        Assert.Equal(iMost, vItem.m_iLevel);
        vDetail.OnTouchedOverlevel();
        Assert.Equal(iStep + 1, vItem.m_iOverLevel);
        Assert.True(vItem.m_iCount < 20);
        // Levelling goes on at the same place.
        ButtonOf(vDetail).OnBtnInvoke(false);
        // One more level is possible only because the breakthrough has raised the limit.
        Assert.Equal(iMost + 1, vItem.m_iLevel);
    }

    [Fact]
    public void A_costume_is_framed_only_while_it_is_looked_at()
    {
        OpenGrowth(GT_UIShortcutType.Growth_Costume);
        var vCell = Growth.Object.GetComponentBelow<G_Mirt_UICostumeItem>()!;
        // The frame is hidden until the costume is touched, so the search includes inactive
        // objects.
        var vFrame = vCell.Object.GetComponentsBelow<Widget>(inactiveToo: true).First(v => v.Name == "m_vFocusObj").Object;
        vCell.OnTouched();
        Assert.True(vFrame.ActiveSelf);
        // Leaving the tab and returning must forget the choice, although cell and frame are still
        // the same objects.
        Growth.OnTouchedTabButton((int)GT_UIGrowthTabType.Status);
        Growth.OnTouchedTabButton((int)GT_UIGrowthTabType.Costume);
        Assert.False(vFrame.ActiveSelf);
    }

    [Fact]
    public void What_was_opened_before_speaks_a_newly_chosen_language()
    {
        GrownPlayer.Grow(0.4f);
        (Action Open, Func<G_PopupBase?> Popup)[] arrayScreens =
        [
            (() => OpenGrowth(GT_UIShortcutType.Growth_Costume), () => Hud.a_vMirtPopupGrowth),
            (() =>
            {
                Hud.ShowEquipmentPopup(null);
                Hud.a_vMirtPopupEquipment!.OnTouchedListItem(Player.a_vUserGrowthData.GetSEID(GT_EquipmentType.Weapon));
            }, () => Hud.a_vMirtPopupEquipment),
            (() => Hud.ShowSupportUnitPopup(null), () => Hud.a_vMirtPopupPet),
            (() => Hud.ShowWingPopup(null, GT_UIShortcutType.Wing_Status), () => Hud.a_vMirtPopupWing),
        ];
        // Opens the screens one after the other and collects their visible texts. Texts with a
        // digit are dropped because amounts may differ between two readings, and null is dropped
        // too, as null == false is not true.
        string?[] Read() =>
        [
            .. arrayScreens.SelectMany(v =>
            {
                v.Open();
                Host.Run(0.1);
                var vTexts = v.Popup()!.Object.GetComponentsBelow<Label>().ConvertAll(l => l.Text);
                v.Popup()!.OnBtnClose();
                return vTexts;
            }).Where(v => v?.Any(char.IsDigit) == false),
        ];
        // Only here to create the popups in the old language; the texts themselves are not used.
        Read();
        Player.SaveUserLanguageData(SystemLanguage.Korean);
        var arrayTexts = Read();
        // Removed so that the next reading builds them anew in Korean. Those fresh texts are the
        // measure for the ones that were open before the change.
        foreach (var (_, vPopup) in arrayScreens)
            vPopup()!.Object.Remove();
        Host.Run(0.1);
        Assert.Equal(Read(), arrayTexts);
    }

    /// <summary>
    /// The texts name the stats whose hint is shown, in their order on the screen. In the KR region
    /// no hint is expected, and joining an empty list gives the empty text.
    /// </summary>
    [Theory]
    [InlineData(GT_ServerIndex.Global, GT_UIShortcutType.Growth_Status, "HP, Defense, Recovery")]
    [InlineData(GT_ServerIndex.Global, GT_UIShortcutType.Growth_Property, "HP Bonus, Defense Bonus")]
    [InlineData(GT_ServerIndex.KR, GT_UIShortcutType.Growth_Status, "")]
    [InlineData(GT_ServerIndex.KR, GT_UIShortcutType.Growth_Property, "")]
    public void Where_no_monster_hurts_the_stats_against_it_say_what_is_left_of_them(GT_ServerIndex eRegion, GT_UIShortcutType eTab, string strStats)
    {
        // Set before the opening, since the rows decide then whether they need a hint.
        Player.a_eServerIndex = eRegion;
        OpenGrowth(eTab);
        Host.Run(0.1);
        List<string?> vExplained = [];
        foreach (var vHint in Growth.Object.GetComponentsBelow<G_UIStatHintCtrl>())
        {
            vHint.KeepTooltip();
            var vTexts = SceneObject.FindComponent<G_UITooltipCtrl>()!.Object.GetComponentsBelow<Label>().ConvertAll(v => v.Text);
            // The first label of the tooltip is its heading, the name of the stat.
            vExplained.Add(vTexts[0]);
            Assert.Contains(vTexts, v => v!.Contains("only raises your battle power"));
        }
        Assert.Equal(strStats, string.Join(", ", vExplained));
    }

    /// <summary>
    /// 0 leaves the new player as he is; the other values let him grow first, so that different
    /// parts of the screens can be touched.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.4f)]
    [InlineData(1)]
    public void A_random_finger_breaks_nothing(float fWay)
    {
        if (fWay > 0)
            GrownPlayer.Grow(fWay);
        // In reach of all that is opened by a level.
        Player.a_vUserAccountData.m_iLevel = Math.Max(Player.a_vUserAccountData.m_iLevel, 30);
        using var vFinger = new RandomTouches(Host);
        // The popup is passed as a function because the finger may close it, and the second
        // function opens it again.
        vFinger.Play(m_dMinutes, () => Hud.a_vMirtPopupGrowth, () => OpenGrowth(GT_UIShortcutType.None), CheckItems);
        Hud.a_vMirtPopupGrowth!.OnBtnClose();
        vFinger.Play(m_dMinutes, () => Hud.a_vMirtPopupEquipment, () => Hud.ShowEquipmentPopup(null), CheckItems);

        // Rules that no sequence of touches may break: levels stay between 1 and the limit of
        // their breakthrough step, an item in the dictionary has at least one copy, and what is
        // worn is also owned.
        static void CheckItems()
        {
            foreach (var vItem in Player.a_vUserEquipmentData.m_dicMounts.Values)
            {
                Assert.InRange(vItem.m_iLevel, 1, G_Calculator.GetMountMaxLevel(vItem.m_iID, vItem.m_iOverLevel));
                Assert.InRange(vItem.m_iCount, 1, int.MaxValue);
            }
            // Walks the enum by number, so it depends on the kinds of equipment standing between
            // Weapon and Neckless. An id of 0 means that nothing is worn.
            for (var eType = GT_EquipmentType.Weapon; eType <= GT_EquipmentType.Neckless; eType++)
                if (Player.a_vUserGrowthData.GetSEID(eType) is > 0 and var iWorn)
                    Assert.Contains(iWorn, Player.a_vUserEquipmentData.m_dicMounts.Keys);
        }
    }
}
