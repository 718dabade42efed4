using Xunit;

namespace Lanternfall.Tests.Game;

public class FieldPublicTests : HudTest
{
    /// <summary>What is written on the shown lines, from the lowest.</summary>
    static string Lines => string.Join(", ", Scene.m_vFieldPublicUI.Object.GetComponentsBelow<G_UIFieldLootInfoCtrl>()
        .Where(v => v.Object.LocalPosition.X is > -300 and < 300).OrderBy(v => v.Object.LocalPosition.Y)
        .Select(v => $"{v.Object.LocalPosition.Y:0}: {Text(v, "m_vLabel_amount")}"));

    static void Drop(int iCurrency, int iAmount) =>
        Scene.m_vFieldPublicUI.ShowDropInfo(new G_UILootInfoClass { a_eType = GT_FieldLootType.Currency, a_iSubType = iCurrency, a_iAmount = iAmount }, null);

    [Fact]
    public void Drops_go_round_four_rows_and_never_more_than_five_are_shown()
    {
        // Before the first wave has anything to leave.
        for (int i = 1; i <= 6; i++)
            Drop(100 + i, i);
        Host.Run(0.26);
        Assert.Equal("0: x 1, 65: x 2", Lines);
        Host.Run(0.3);
        Assert.Equal("0: x 1, 0: x 5, 65: x 2, 130: x 3, 195: x 4", Lines);
        Host.Run(0.1);
        Assert.Equal("0: x 5, 65: x 2, 65: x 6, 130: x 3, 195: x 4", Lines);
        Scene.m_vFieldPublicUI.ResetCtrl();
        // Nothing that was on its way comes back.
        Host.Run(0.3);
        Assert.Empty(Lines);
        Drop(101, 7);
        Host.Run(0.2);
        Assert.Equal("0: x 7", Lines);
    }
}
