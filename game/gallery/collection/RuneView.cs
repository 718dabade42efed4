/*
 * Fills the player's bag with runes, puts some of them into sockets and shows the rune view in the
 * state that With asks for. The runes are made first and then split by kind into cores and parts,
 * because sockets and the chosen rune are picked by position in these lists. The view is reset
 * only after all this, and the steps then touch it.
 */
namespace Lanternfall.Gallery;

/// <summary>
/// Runes in their lantern. <c>--with core</c> holds a core over its sockets, <c>many</c> takes many apart, <c>limit</c>
/// stands at a level cap, <c>nothing</c> has nothing chosen, <c>full</c> fills the bag.
/// </summary>
sealed class RuneView : PlayerScene
{
    static G_UserEquipmentData Owned => Player.a_vUserEquipmentData;
    static G_UserGrowthData Growth => Player.a_vUserGrowthData;

    protected override void Fill()
    {
        var vRows = Rows<G_ExtragearData>().OrderByDescending(v => v.a_eGrade).ToList();
        // Read once before the loop, which itself adds runes to the bag.
        int iCount = With == "full" ? Owned.FreeRunes : 40;
        // Rows repeat when there are fewer of them than runes. Levels lie between 1 and 10, so
        // rune 7 gets 1 + 49 % 10 = 10; every ninth rune, from 0 on, has an overlevel of 1.
        for (int i = 0; i < iCount; i++)
            Add(vRows[i % vRows.Count], $"rune {i}", 1 + i * 7 % 10, i % 9 == 0 ? 1 : 0);
        List<string> KeysOf(GT_ExtragearType eType) =>
            [.. Owned.m_vExtras.Where(v => Row<G_ExtragearData>(v.m_iID)!.a_eExtragearType == eType).Select(v => v.m_strPK)];
        var (vCores, vParts) = (KeysOf(GT_ExtragearType.Core), KeysOf(GT_ExtragearType.Parts));
        // Cores 0 and 2 are placed and core 1 is left for the core case, so at least three must
        // exist.
        Growth.UpdateCoreRune(0, vCores[0]);
        Growth.UpdateCoreRune(1, vCores[2]);
        foreach (string strPK in vParts.Where((_, i) => i % 3 == 0).Take(5))
            Growth.InsertPartsRune(0, strPK);
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Kit_Extra, 1284, GT_UIContentsType.None, null, false);
        Player.a_vUserCurrencyData.UpdateCurrency(GT_CurrencyType.Circuit_OverLevel, 340, GT_UIContentsType.None, null, false);

        var vView = Show("""
            <Popup style="screen"><Group style="screenContent"><Use template="Prefebs/UI/Renewal Component/ui_growth_rune_view"/></Group></Popup>
            """).GetComponentBelow<G_Mirt_UIGrowthRuneView>()!;
        vView.ResetCtrl();
        string strChosen = With switch { "core" => vCores[1], "limit" => vParts.First(v => G_Calculator.FindRune(v) is ({ m_iLevel: 10 }, _)), _ => vParts[0] };
        if (With != "nothing")
            Step("choose a rune", () => vView.OnTouchedInvenItem(strChosen));
        switch (With)
        {
            case "core":
                Step("look for a socket", vView.OnTouchedEquip);
                break;
            case "many":
                Step("choose many", vView.OpenBatchDecomposition);
                // The placed parts reach up to index 12 at most, so the last six are spare from 19
                // parts on.
                Step("spare ones", () => vParts.TakeLast(6).ToList().ForEach(vView.OnTouchedInvenItem));
                break;
        }
    }

    static void Add(G_ExtragearData vRow, string strPK, int iLevel, int iOverlevel) =>
        Owned.CreateRune(strPK, vRow.a_iID, iLevel, iOverlevel, 10 + 4 * iOverlevel, 1, strPK.EndsWith('7'));
}
