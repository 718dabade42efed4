/*
 * Checks the pace and the places of the loot lines in the field's public UI, and that a reset also
 * drops those still waiting.
 */
using Xunit;

namespace Lanternfall.Tests.Game.App;

public class FieldPublicTests : HudTest
{
    static List<int> Rows => [.. Scene.m_vFieldPublicUI!.Object.GetComponentsBelow<G_UIFieldLootInfoCtrl>()
        .Select(v => v.Object.LocalPosition).Where(v => v.X is > -300 and < 300).Select(v => (int)v.Y).Order()];

    [Fact]
    public void Drops_come_one_by_one_and_the_oldest_makes_room()
    {
        // Before the first wave has anything to leave.
        for (int i = 0; i < 10; i++)
            Scene.m_vFieldPublicUI!.ShowDropInfo(new G_UILootInfoClass { a_eType = GT_FieldLootType.Exp, a_iAmount = i }, null);
        Host.Run(0.26);
        Assert.Equal([0, 65], Rows);
        Host.Run(0.36);
        // After 0.62 seconds in all, five of the ten are out.
        Assert.Equal([0, 65, 65, 130, 195], Rows);
        Scene.m_vFieldPublicUI!.ResetCtrl();
        // Nothing that was on its way comes back.
        Host.Run(0.3);
        Assert.Empty(Rows);
    }
}
