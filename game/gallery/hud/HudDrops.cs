/*
 * Shows a hero message, falling loot and the level-up effect in quick succession over the running
 * game. Prepare moves the last stage to a later normal one, and the short pauses let the effects
 * overlap.
 */
namespace Lanternfall.Gallery;

/// <summary>Rare drops, a new level and a word of the hero, among monsters that are a little too strong for him.</summary>
sealed class HudDrops : RunningGame
{
    protected override void Prepare() =>
        Player.a_vUserLocalData.m_iLastStageContentsID = G_StageData.GetStageID(GT_FieldSubType.Stage_Normal, 2, 4);

    protected override void Play()
    {
        Step("a word", () => Scene.OnShowCharMessage(G_Text.Get("text_key_char_random_tip_3")));
        Pause(1.6f);
        Step("five drops", () =>
        {
            foreach (var vLoot in Drops())
                Scene.m_vFieldPublicUI.ShowDropInfo(vLoot, null);
        });
        Pause(0.3f);
        Step("level up", () => Scene.m_vFieldPublicUI.OnPlayLevelUpVFX());
        Pause(0.1f);
    }

    /// <summary>
    /// Builds a new list at each call. The gold, 987^20, has 60 digits to strain the number format;
    /// the item entries use the last row of their tables, which must not be empty.
    /// </summary>
    internal static List<G_UILootInfoClass> Drops() =>
    [
        new() { a_eType = GT_FieldLootType.Currency, a_iSubType = (int)GT_CurrencyType.Gold, a_iAmount = BigInteger.Pow(987, 20) },
        new() { a_eType = GT_FieldLootType.Exp, a_iAmount = 1250 },
        new() { a_eType = GT_FieldLootType.Item, a_iSubType = (int)GT_ProbTargetType.Mount, a_iID = Rows<G_EquipmentData>().Last().a_iID, a_iAmount = 1 },
        new() { a_eType = GT_FieldLootType.Item, a_iSubType = (int)GT_ProbTargetType.Extragear, a_iID = Rows<G_ExtragearData>().Last().a_iID, a_iAmount = 1 },
    ];
}
