/*
 * Fills a group scaled to two thirds with health bars and damage numbers, then stops the time so
 * that the numbers stay where they are. Hit lays out one row with a number for each kind of
 * damage, and Number opens, places and starts a single one, for the rows as well as for the attack
 * of three hits.
 */
namespace Lanternfall.Gallery;

/// <summary>What floats over a fight, at the size it has there.</summary>
sealed class BattleNumbers : PlayerScene
{
    protected override void Fill()
    {
        var vOver = Show("""<Group scale="0.667 0.667 1" size="1920 1080"/>""");
        float x = -600;
        // x is raised before it is used, so the bars stand at -360, -120, 120 and 360, from full
        // to empty.
        foreach (float fLife in new[] { 1, 0.6f, 0.04f, 0 })
        {
            var vBar = Open<G_UIHpBarCtrl>("ui_item_hp_bar", vOver);
            vBar.Object.LocalPosition = new Vector3(x += 240, 480, 0);
            vBar.UpdateHpBar(fLife);
        }
        string[] arrayStyle = [G_Constant.m_strUIDamageFontCtrl, G_Constant.m_strUIDamageCtrl2, G_Constant.m_strUIDamageCtrl3];
        for (int i = 0; i < arrayStyle.Length; i++)
        {
            // Fresh variables in each round, because the step's lambda keeps them; the rows lie at
            // 100, -100 and -300.
            var (strTemplate, fY) = (arrayStyle[i], 100 - 200 * i);
            Step($"four kinds of hits, style {i + 1}", () => Hit(strTemplate, vOver, fY));
        }
        Step("an attack of three hits", () =>
        {
            // Place and amount are the same for all three, so the order i is what tells them
            // apart.
            for (int i = 0; i < 3; i++)
                Number(G_Constant.m_strUIDamageFontCtrl, vOver, new Vector3(640, -100, 0), 640_110, GT_AttackDamageType.Normal, i);
        });
        Pause(0.1f);
        Step("stop the time", () => Time.Scale = 0);
    }

    void Hit(string strTemplate, SceneObject vOver, float fY)
    {
        // Place and damage both grow with the enum's value: 1 gives x = -570 and 207² = 42,849, 2
        // gives x = -240 and 207⁴ = 1,836,036,801.
        for (var eType = GT_AttackDamageType.Normal; eType <= GT_AttackDamageType.HyperCritical; eType++)
            Number(strTemplate, vOver, new Vector3(-900 + 330 * (int)eType, fY, 0), BigInteger.Pow(207, (int)eType * 2), eType, 0);
    }

    void Number(string strTemplate, SceneObject vOver, Vector3 vPlace, BigInteger iDamage, GT_AttackDamageType eType, int iOrder)
    {
        var vNumber = Open<G_UIDamageCtrl>(strTemplate, vOver);
        vNumber.Object.LocalPosition = vPlace;
        // The number gets its own removal as a callback, so nobody here has to keep track of it.
        vNumber.ResetUI(iDamage, eType, iOrder, 0, () => vNumber.DestroySelf());
    }
}
