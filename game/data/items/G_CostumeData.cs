/*
 * Reads a costume's row on top of the columns that G_ItemData and G_OwnedData take, and builds the
 * names of its icons from the inherited sprite key. It keeps no index of its own.
 */
namespace Lanternfall;

/// <summary>A costume: the whole look of the hero.</summary>
public sealed class G_CostumeData(TableRow vRow) : G_ItemData(vRow)
{
    public string a_strDescTextKey { get; } = vRow.Text("DESC_TEXT_ID");
    public string a_strAttachmentName { get; } = vRow.Text("ATTACHMENT_NAME");
    public bool a_bIsAni { get; } = vRow.GetBOOL("IS_ANI");
    public int a_iAniFrame { get; } = vRow.GetINT("ANI_FRAME");
    public GT_UIShortcutType a_eShortcutType { get; } = (GT_UIShortcutType)vRow.GetINT("SHORT_CUT_TYPE");
    public List<G_EffectStatClass> a_vHoldingEffects { get; } = EffectColumns.Holding.Read(vRow);
    public List<G_EffectStatClass> a_vCostumeEffects { get; } = EffectColumns.Costume.Read(vRow);
    /// <summary>
    /// Replaces the 0 that G_OwnedData returns by default.
    /// </summary>
    public override int a_iOverlevelGroupID { get; } = vRow.GetINT("OVERLEVEL_GROUP_ID");
    public int a_iPotentialID { get; } = vRow.GetINT("POTENTIAL_ID");

    /// <summary>The hero's face in it, beside his name.</summary>
    internal string GetFaceIconName() => $"MAIN_{a_strSpriteKey}";

    /// <summary>
    /// Only adds the prefix, without a lookup: the sprite key HERO_1 gives SLOT_HERO_1.
    /// </summary>
    public string GetSlotIconName() => $"SLOT_{a_strSpriteKey}";
}
