/*
 * Adds type, name and sprite to what G_OwnedData reads, for the concrete items to build on.
 */
namespace Lanternfall;

/// <summary>An item of any kind.</summary>
public abstract class G_ItemData(TableRow vRow) : G_OwnedData(vRow)
{
    public GT_EquipmentType a_eType { get; } = (GT_EquipmentType)vRow.GetINT("TYPE");
    public string a_strNameTextKey { get; } = vRow.Text("NAME_TEXT_KEY");
    public string a_strSpriteKey { get; } = vRow.Text("SPRITE_KEY");
}
