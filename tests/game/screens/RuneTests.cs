/*
 * Creates runes straight in the player's data and works the rune view as a player would, with the
 * hero's attack, the loaded presets and the kits as evidence. A test gives runes, calls ResetCtrl
 * so that the view knows them, and then loads. Parts go into the lantern at once, while a core
 * waits for a touch on a socket. Preset buttons count from 1 but the dictionary of loaded parts
 * from 0.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

/// <summary>The rune tab over a running fight. Without cores the lantern holds 30; parts weigh 8 in grade C, 10 in B.</summary>
public class RuneTests : HudTest
{
    readonly G_Mirt_UIGrowthRuneView m_vView;

    public RuneTests()
    {
        Assert.True(Host.RunUntil(() => Field.m_vCharUnit is not null && Scene != null, 10));
        // Runes that the player starts with would get in the way where a test compares the whole
        // inventory.
        Player.a_vUserEquipmentData.m_vExtras.Clear();
        // The view is built from its template directly under the HUD, without the popup that
        // usually holds it.
        m_vView = Templates.Create(Templates.Find("ui_growth_rune_view")!, Hud.Object)!.GetComponent<G_Mirt_UIGrowthRuneView>()!;
    }

    static G_UserGrowthData Growth => Player.a_vUserGrowthData;

    /// <summary>
    /// Keys are made of type, grade and a running number, such as "Parts B 0". A second call with
    /// the same type and grade would repeat them, so a test asks for each pair once.
    /// </summary>
    static string[] Give(GT_Grade eGrade, GT_ExtragearType eType, int iCount)
    {
        var vRow = G_GlobalDataMGR.a_instance.GetTableData(GT_DataTable.ExtraGear)!.GetTable().Values.OfType<G_ExtragearData>().First(v => v.a_eGrade == eGrade && v.a_eExtragearType == eType);
        string[] arrayKeys = [.. Enumerable.Range(0, iCount).Select(i => $"{eType} {eGrade} {i}")];
        foreach (string strPK in arrayKeys)
            Player.a_vUserEquipmentData.CreateRune(strPK, vRow.a_iID);
        return arrayKeys;
    }

    /// <summary>
    /// For parts this is the whole way into the lantern. For a core it only makes the choice, and
    /// OnTouchedCoreExtraItemCtrl has to name the socket.
    /// </summary>
    void Load(params string[] arrayKeys)
    {
        foreach (string strPK in arrayKeys)
        {
            m_vView.OnTouchedInvenItem(strPK);
            m_vView.OnTouchedEquip();
        }
    }

    /// <summary>
    /// Throws when no message box is open, so it also proves that the game has asked.
    /// </summary>
    static void Confirm() => SceneObject.FindComponent<G_UIMessageBoxCtrl>()!.OnBtnConfirm();

    static void Earn(GT_CurrencyType eType, int iAmount) => Player.a_vUserCurrencyData.SetCurrency(eType, iAmount);

    static BigInteger Kits => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Kit_Extra);

    [Fact]
    public void The_hero_feels_at_once_what_the_lantern_holds()
    {
        var arrayKeys = Give(GT_Grade.B, GT_ExtragearType.Parts, 1);
        m_vView.ResetCtrl();
        double dBefore = Hero.m_vStatus.a_dAttack;
        Load(arrayKeys);
        double dLoaded = Hero.m_vStatus.a_dAttack;
        Assert.True(dLoaded > dBefore);
        // The second preset is empty, so the attack must drop to exactly the value from before,
        // and return in full with the first.
        m_vView.OnTouchedPresetButton(2);
        Assert.Equal(dBefore, Hero.m_vStatus.a_dAttack);
        m_vView.OnTouchedPresetButton(1);
        Assert.Equal(dLoaded, Hero.m_vStatus.a_dAttack);
        m_vView.OnTouchedRelease();
        Assert.Equal(dBefore, Hero.m_vStatus.a_dAttack);
    }

    [Fact]
    public void A_full_lantern_takes_nothing_more_and_loses_an_overloaded_preset_alone()
    {
        var arrayKeys = Give(GT_Grade.B, GT_ExtragearType.Parts, 4);
        var arrayCores = Give(GT_Grade.C, GT_ExtragearType.Core, 2);
        m_vView.ResetCtrl();
        // The fourth part would bring the weight to 40 and is turned away.
        Load(arrayKeys);
        // Three weigh exactly 30.
        Assert.Equal(arrayKeys[..3], Growth.m_dicPartsRunes[0]);

        Load(arrayCores[0]);
        // The core makes room for more than 30, which the heavier parts need further down.
        m_vView.OnTouchedCoreExtraItemCtrl(0);
        m_vView.OnTouchedPresetButton(2);
        Load(arrayKeys[..3]);
        // The first part sits in both presets and grows heavier in both. The level is written
        // directly, so nothing takes the part out beforehand.
        Player.a_vUserEquipmentData.UpdateRuneLevel(arrayKeys[0], 10);
        // The second core is of the same grade and carries as much, so it may replace the first
        // even under this load.
        Load(arrayCores[1]);
        m_vView.OnTouchedCoreExtraItemCtrl(0);
        Assert.Equal(arrayCores[1], Growth.GetCoreRunePK(0));
        // Without a core the limit is 30 again, and both presets are too heavy.
        Growth.ClearLoadCoreRune();
        m_vView.OnTouchedPresetButton(1);
        // Only the preset that was opened is emptied; the other keeps its three parts.
        Assert.Equal((0, 3), (Growth.m_dicPartsRunes[0].Count, Growth.m_dicPartsRunes[1].Count));
    }

    [Fact]
    public void A_core_gives_way_only_to_one_that_carries_as_much()
    {
        var (strStrong, strWeak) = (Give(GT_Grade.B, GT_ExtragearType.Core, 1)[0], Give(GT_Grade.C, GT_ExtragearType.Core, 1)[0]);
        m_vView.ResetCtrl();
        Load(strStrong);
        m_vView.OnTouchedCoreExtraItemCtrl(0);
        Load(strWeak);
        // The weaker core is refused where the stronger one sits.
        m_vView.OnTouchedCoreExtraItemCtrl(0);
        Assert.Equal(strStrong, Growth.GetCoreRunePK(0));
        // There is no new Load here: the refused core is still chosen and goes into the free
        // socket.
        m_vView.OnTouchedCoreExtraItemCtrl(1);
        Assert.Equal((strStrong, strWeak), (Growth.GetCoreRunePK(0), Growth.GetCoreRunePK(1)));
    }

    /// <summary>The glass stays in reach while a core looks for its socket, and a part in a socket would break the lantern.</summary>
    [Fact]
    public void A_part_never_lands_in_a_socket()
    {
        var (strPart, strCore) = (Give(GT_Grade.C, GT_ExtragearType.Parts, 1)[0], Give(GT_Grade.C, GT_ExtragearType.Core, 1)[0]);
        m_vView.ResetCtrl();
        Load(strPart, strCore);
        // The touch on a loaded part comes while the core still waits for its socket, so the next
        // touch on a socket could take the part for the core.
        m_vView.OnTouchedPartsLoadItem(strPart);
        m_vView.OnTouchedCoreExtraItemCtrl(0);
        Assert.Equal("", Growth.GetCoreRunePK(0));
    }

    [Fact]
    public void A_rune_that_would_grow_too_heavy_leaves_the_presets_first()
    {
        var arrayKeys = Give(GT_Grade.B, GT_ExtragearType.Parts, 3);
        Earn(GT_CurrencyType.Kit_Extra, 1000);
        m_vView.ResetCtrl();
        m_vView.OnTouchedPresetButton(2);
        // Three parts of 10 fill the second preset to its limit of 30, so any growth in weight is
        // too much.
        Load(arrayKeys);
        m_vView.OnTouchedPresetButton(1);
        m_vView.OnTouchedInvenItem(arrayKeys[1]);
        var vButton = Part<G_UIHoldBtnCtrl>(m_vView, "m_vButton_enhance");
        vButton.OnBtnInvoke(false);
        // The first touch only asks; nothing is paid before the answer.
        Assert.Equal(1000, Kits);
        Confirm();
        // Only the rune that would grow leaves the preset, and the others keep their order.
        Assert.Equal([arrayKeys[0], arrayKeys[2]], Growth.m_dicPartsRunes[1]);
        vButton.OnBtnInvoke(false);
        // The second touch pays 8 kits and lifts the rune from level 1 to 2.
        Assert.Equal((2, 992), (G_Calculator.FindRune(arrayKeys[1])!.Value.Rune.m_iLevel, (int)Kits));
    }

    [Fact]
    public void At_its_cap_a_rune_breaks_through_to_a_higher_one()
    {
        string strPK = Give(GT_Grade.B, GT_ExtragearType.Parts, 1)[0];
        // One level below the cap of 10, with far more kits than needed, so that only the cap can
        // stop the hold.
        Player.a_vUserEquipmentData.UpdateRuneLevel(strPK, 9);
        Earn(GT_CurrencyType.Kit_Extra, 100_000);
        Earn(GT_CurrencyType.Circuit_OverLevel, 25);
        m_vView.ResetCtrl();
        m_vView.OnTouchedInvenItem(strPK);
        Part<G_UIHoldBtnCtrl>(m_vView, "m_vButton_enhance").OnBtnPress();
        Host.Run(2);
        var vRune = G_Calculator.FindRune(strPK)!.Value.Rune;
        Assert.Equal(10, vRune.m_iLevel);
        m_vView.OnTouchedOverlevel();
        // The cap rises from 10 by 3 to 7, hence a range. The step costs 20 of the 25 circuits.
        Assert.InRange(vRune.m_iMaxLevel, 13, 17);
        Assert.Equal((1, 5), (vRune.m_iOverLevel, (int)Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Circuit_OverLevel)));
    }

    [Fact]
    public void Many_are_taken_apart_at_once_but_none_that_is_locked_or_at_work()
    {
        var arrayKeys = Give(GT_Grade.C, GT_ExtragearType.Parts, 5);
        // Of the five parts the first is locked and the second loaded in a preset, which leaves
        // three to take apart. The part of grade B isn't of the chosen grade.
        Player.a_vUserEquipmentData.UpdateRuneLockState(arrayKeys[0], true);
        Growth.InsertPartsRune(3, arrayKeys[1]);
        string strOther = Give(GT_Grade.B, GT_ExtragearType.Parts, 1)[0];
        Earn(GT_CurrencyType.Kit_Extra, 0);
        m_vView.ResetCtrl();
        m_vView.OpenBatchDecomposition();
        m_vView.Object.GetComponentsBelow<G_UIToggleButtonCtrl>(inactiveToo: true).First(v => v.Name.StartsWith("m_vButton_grade_switchs")).OnTouched();
        m_vView.OnTouchedDecomposeGrade();
        // What is chosen stays marked whichever preset glows.
        m_vView.OnTouchedPresetButton(2);
        Assert.Equal(3, m_vView.Object.GetComponentsBelow<Widget>().Count(v => v.Name == "m_vObject_selected"));
        // Each of the three brings 5 kits, and the label must announce what is paid out below.
        Assert.Equal("15", Text(m_vView, "m_vLabel_gain_rune_piece_count"));
        m_vView.OnTouchedApplyBatchDecomposition();
        Confirm();
        Assert.Equal([arrayKeys[0], arrayKeys[1], strOther], Player.a_vUserEquipmentData.m_vExtras.Select(v => v.m_strPK));
        Assert.Equal(15, Kits);
    }
}
