/*
 * Checks the flying damage numbers, the life bar and the battle power notice. Show imitates the
 * pool that owns the numbers: it takes one from the stack or opens a new one, and the end callback
 * puts it back. m_vShown holds the numbers in use, so a double display or a double return fails at
 * the moment it happens. Tests end a number early through OnNotifyDamageTweenEnd or let host time
 * finish it.
 */
using System.Numerics;
using Lanternfall.Engine;
using Xunit;

namespace Lanternfall.Tests.Game;

public class DamageTests : ScreenTest
{
    readonly Stack<G_UIDamageCtrl> m_vPool = [];
    readonly HashSet<G_UIDamageCtrl> m_vShown = [];
    int m_iMade;

    void Show(BigInteger iDamage, GT_AttackDamageType eType, int iOrder)
    {
        if (!m_vPool.TryPop(out var vNumber))
        {
            vNumber = Open<G_UIDamageCtrl>(G_Constant.m_strUIDamageFontCtrl);
            m_iMade++;
        }
        vNumber.EnableObject();
        Assert.True(m_vShown.Add(vNumber), "a number is shown twice at once");
        // The callback is the way back into the pool; it hides the number before pushing it, and
        // the next Show enables it again.
        vNumber.ResetUI(iDamage, eType, iOrder, 0, () =>
        {
            Assert.True(m_vShown.Remove(vNumber), "a number came back twice");
            vNumber.DisableObject();
            m_vPool.Push(vNumber);
        });
    }

    [Fact]
    public void Two_thousand_numbers_in_ten_seconds_share_a_few_objects()
    {
        for (int i = 0; i < 2000; i++)
        {
            Show(i, (GT_AttackDamageType)(i % 4 + 1), i % 3);
            // The oldest must give way in a crowd, and its own end may still be under way.
            if (m_vShown.Count > G_Constant.m_iDamageLabelPoolingLimitCount)
            {
                var vOldest = m_vShown.First();
                vOldest.OnNotifyDamageTweenEnd();
                // The second call must do nothing, or the callback would fail on a number already
                // returned.
                vOldest.OnNotifyDamageTweenEnd();
            }
            // Four numbers per step of 0.02 s make 500 steps, which is ten seconds for 2000
            // numbers.
            if (i % 4 == 3)
                Host.Run(0.02);
        }
        Host.Run(2);
        Assert.Empty(m_vShown);
        // One number is retired as soon as the limit is exceeded, so at most limit + 1 are in use
        // together and no more need to be made.
        Assert.Equal(G_Constant.m_iDamageLabelPoolingLimitCount + 1, m_iMade);
        Assert.Equal(m_iMade, Screen.ChildCount);
        Assert.Empty(Said);
    }

    [Fact]
    public void A_number_that_gives_way_in_its_first_moment_is_no_larger_afterwards()
    {
        Show(10, GT_AttackDamageType.HyperCritical, 0);
        Host.Frame();
        m_vShown.Single().OnNotifyDamageTweenEnd();
        // Takes the same object from the pool. Growth of the critical hit broken off after one
        // frame must not carry over, so the scale has to settle at 1.
        Show(10, GT_AttackDamageType.Normal, 0);
        Host.Run(0.5);
        Assert.Equal(1, m_vShown.Single().Object.GetComponentsBelow<Label>().Single().Object.WorldScale.X * ScreenSpace.UnitsPerWorld, 0.001f);
    }

    [Fact]
    public void The_hits_of_an_attack_come_one_after_the_other_each_higher()
    {
        for (int i = 0; i < 3; i++)
            Show(10 + i, GT_AttackDamageType.Normal, i);
        var vSeen = new List<(int Frame, string Text, float Height)>();
        for (int iFrame = 0; iFrame < 15; iFrame++)
        {
            // Notes the frame and height at which each text is first found; a hit still waiting
            // for its turn must not have a visible label yet.
            foreach (var vNumber in m_vShown)
                foreach (var vLabel in vNumber.Object.GetComponentsBelow<Label>())
                    if (vSeen.All(s => s.Text != vLabel.Text))
                        vSeen.Add((iFrame, vLabel.Text!, vNumber.Object.Child(0).LocalPosition.Y));
            Host.Frame();
        }
        // Each hit in the order starts 5 frames later and 70 units higher: 40, 110, 180.
        Assert.Equal([(0, "10", 40f), (5, "11", 110f), (10, "12", 180f)], vSeen);
    }

    [Fact]
    public void A_life_bar_returns_to_its_pool_once()
    {
        int iReturned = 0;
        var vBar = Open<G_UIHpBarCtrl>("ui_item_hp_bar");
        vBar.InitBar(() => iReturned++);
        vBar.NotifyDie();
        vBar.NotifyDie();
        Assert.Equal(1, iReturned);
    }

    /// <summary>
    /// No change counts as a loss, and a loss is written without its minus sign because the arrow
    /// shows it.
    /// </summary>
    [Theory]
    [InlineData(1200, "▲ 1.20A", "00FF00")]
    [InlineData(0, "▼ 0", "FF0000")]
    [InlineData(-5, "▼ 5", "FF0000")]
    public void A_change_of_battle_power_is_green_or_red(int iChange, string strText, string strColor)
    {
        var vPower = Open<G_UIBattlePowerChangeCtrl>("battle_power_change");
        vPower.ResetBattlePower(1, iChange, 1);
        var vLabel = LabelOf(vPower, "m_vChangeLabel");
        Assert.Equal((strText, strColor), (vLabel.Text, vLabel.Color.ToHex()));
    }
}
