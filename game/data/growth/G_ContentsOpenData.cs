namespace Lanternfall;

/// <summary>What opens a content, by its GT_UIContentsType. A content without a row is open.</summary>
public sealed class G_ContentsOpenData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public GT_UIContentsType a_eMenuType { get; } = (GT_UIContentsType)vRow.GetINT("UI_MENU_TYPE");
    public GT_ContentsOpenType a_eOpenType { get; } = (GT_ContentsOpenType)vRow.GetINT("OPEN_TYPE");
    // an account level, a stage or a guide quest
    public int a_iOpenConditionValue { get; } = vRow.GetINT("OPEN_CONDITION_VALUE");
}
