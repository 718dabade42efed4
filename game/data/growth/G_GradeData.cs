/*
 * Takes a grade's looks and base enchant cost from its row once, at construction; the colour
 * passes through GetBBCodeToTextColor, while name and frame are kept as the cells have them.
 */
namespace Lanternfall;

/// <summary>The name, colour and frame of a grade.</summary>
public sealed class G_GradeData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public string a_strName { get; } = vRow.Text("NAME");
    public bool a_bIsUse { get; } = vRow.GetBOOL("IS_USE");
    public string a_strColor { get; } = vRow.GetBBCodeToTextColor("COLOR");
    public string a_strSpriteFrameName { get; } = vRow.Text("SPRITE_FRAME_NAME");
    public int a_iEnchantBaseCost { get; } = vRow.GetINT("ENCHANT_COST");
}
