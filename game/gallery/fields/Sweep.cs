/*
 * Lets G_Calculator work out the loot of a swept dungeon, adds mounts to it and shows the whole
 * list in the result popup, with the challenge menu hidden. With the word menu, the challenge menu
 * stays visible and no result is opened.
 */
namespace Lanternfall.Gallery;

/// <summary>What a sweep brings home, and the three ways out of a field.</summary>
sealed class Sweep : PlayerScene
{
    protected override void Fill()
    {
        List<G_UILootInfoClass>? vLoots = [];
        G_Calculator.SweepDungeon(G_StageData.GetFirstDungeonStageID(GT_FieldSubType.Dungeon_KingsArsenal), 3, ref vLoots);
        // The last nine equipment rows in table order join the list as mounts, two of each.
        vLoots!.AddRange(Rows<G_EquipmentData>().TakeLast(9).Select(v =>
            new G_UILootInfoClass { a_eType = GT_FieldLootType.Item, a_iSubType = (int)GT_ProbTargetType.Mount, a_iID = v.a_iID, a_iAmount = 2 }));
        var vMenu = Open<G_UIPopupChallengeMenu>(G_Constant.m_strUIChallengeMenuPopup);
        if (!With.Contains("menu"))
        {
            vMenu.Object.SetActive(false);
            Open<G_Mirt_UIPopupBatchSweepResult>(G_Constant.m_strMirtBatchSweepResultPopup).ResetPopup(null, vLoots);
        }
        Pause(1);
    }
}
