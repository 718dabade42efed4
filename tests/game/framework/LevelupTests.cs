/*
 * Holds a level-up button down against a real player and checks what a hold, a tap, an empty purse
 * and a level limit do to level and gold. The class is itself the ILevelup that G_LevelupCtrl
 * drives: the controller asks it for cost and limit, calls LevelUp, and reports through ShowLevel,
 * ShowRefusal and EndSteps, which merely count or note. xUnit builds a new instance for each case,
 * so the counters start afresh.
 */
using System.Numerics;
using Xunit;

namespace Lanternfall.Tests.Game;

public class LevelupTests : ScreenTest, ILevelup
{
    const GT_BaseStatType m_eStat = GT_BaseStatType.Base_Attack;

    readonly G_UIHoldBtnCtrl m_vButton;
    readonly List<string> m_vEnds = [];
    bool m_bPoorEndsHold = true;
    int m_iMax = 1000, m_iRefused, m_iShown;

    public LevelupTests()
    {
        Rows(GT_DataTable.BaseStat, """[{"ID":1,"TYPE":101}]""");
        Player.a_vUserStatData.CheckAndCreateFirstData();
        m_vButton = Show<G_UIHoldBtnCtrl>("""<Button style="primary hold"/>""");
        new G_LevelupCtrl(this).Bind(m_vButton);
    }

    static int Level { get => Player.a_vUserStatData.GetBaseStatValue(m_eStat); set => Player.a_vUserStatData.SetBaseStatValue(m_eStat, value); }
    static BigInteger Gold => Player.a_vUserCurrencyData.GetCurrency(GT_CurrencyType.Gold);

    (GT_CurrencyType Type, BigInteger Amount) ILevelup.a_vCost => (GT_CurrencyType.Gold, 10);
    bool ILevelup.a_bMaxLevel => Level >= m_iMax;
    GT_UIContentsType ILevelup.a_eReleaseContents => GT_UIContentsType.All;
    bool ILevelup.a_bPoorEndsHold => m_bPoorEndsHold;

    bool ILevelup.LevelUp()
    {
        Level++;
        return true;
    }

    void ILevelup.SaveLevel() => Player.SaveUserStatData();
    void ILevelup.ShowLevel(bool bSuccess) => m_iShown++;
    void ILevelup.ShowRefusal() => m_iRefused++;
    void ILevelup.EndSteps(bool bHeld, bool bSuccess) => m_vEnds.Add($"held {bHeld}, success {bSuccess}");

    static void Earn(int iGold) => Player.a_vUserCurrencyData.SetCurrency(GT_CurrencyType.Gold, iGold);

    void Hold(double dSeconds)
    {
        m_vButton.OnBtnPress();
        Host.Run(dSeconds);
    }

    [Fact]
    public void A_kill_in_the_middle_of_a_hold_leaves_price_and_level_together()
    {
        // The price is 10 a step and the level starts at 1, so level 30 must leave 100000 - 10 *
        // 29 = 99710 gold. Level and balance have to survive the restart as a pair.
        Earn(100_000);
        Hold(2);
        int iLevel = Level;
        Assert.InRange(iLevel, 20, 60);
        // Loot saves the balance; then the game is gone, with no release.
        Player.SaveUserCurrencyData();
        Restart();
        Assert.Equal((iLevel, 100_000 - 10 * (iLevel - 1)), (Level, Gold));
    }

    [Theory]
    [InlineData(true, 4, 1)]
    [InlineData(false, 6, 2)]
    public void Without_money_a_hold_ends_or_waits_for_more(bool bEnds, int iLevel, int iRefusedAtLeast)
    {
        m_bPoorEndsHold = bEnds;
        // 30 gold pays three steps, from level 1 to 4. The 20 that follow lift a waiting hold to
        // 6, while an ended one stays at 4.
        Earn(30);
        Hold(1.5);
        Assert.Equal((4, bEnds), (Level, m_vEnds.Count == 1));
        Earn(20);
        Host.Run(0.5);
        Assert.Equal(iLevel, Level);
        Assert.True(bEnds ? m_iRefused == iRefusedAtLeast : m_iRefused >= iRefusedAtLeast);
        // A hold that ended for lack of money must not report a second end on release.
        m_vButton.OnBtnRelease();
        Assert.Equal(["held True, success True"], m_vEnds);
    }

    [Fact]
    public void The_highest_level_ends_a_hold_and_costs_nothing_more()
    {
        m_iMax = 3;
        Earn(100);
        m_vButton.OnBtnInvoke(false);
        Assert.Equal(["held False, success True"], m_vEnds);
        Hold(2);
        // The tap buys level 2 and the hold level 3, so 20 of 100 gold are gone and two ends are
        // noted.
        Assert.Equal((3, 80, 2, 2), (Level, Gold, m_iShown, m_vEnds.Count));
    }
}
