namespace Lanternfall;

/// <summary>A currency, by its GT_CurrencyType.</summary>
public sealed class G_CurrencyData(TableRow vRow) : G_GlobalDataClass(vRow)
{
    public string a_strNameKey { get; } = vRow.Text("NAME_TEXT_ID");
    public string a_strDescKey { get; } = vRow.Text("DESC_TEXT_ID"); // "0" for no tooltip
    public string a_strSourceKey { get; } = vRow.Text("SOURCE_TEXT_ID"); // where it comes from, for who lacks it
    public string a_strIconKey { get; } = vRow.Text("ICON_SPRITE");
    public int a_iInitAmount { get; } = vRow.GetINT("INITIAL_AMOUNT");
    public int a_iMaxAmount { get; } = vRow.GetINT("MAX_ACOUNT");
    public GT_CurrencyRefillType a_eRefillType { get; } = (GT_CurrencyRefillType)vRow.GetINT("RIFILL_TYPE");
    public int a_iRefillValue { get; } = vRow.GetINT("RIFILL_VALUE");
    public int a_iRefillAmount { get; } = vRow.GetINT("REFILL_AMOUNT"); // what a refill sets
    public int a_iRefillMaximum { get; } = vRow.GetINT("REFILL_MAXIMUM"); // only who has less is refilled
    public GT_CurrencyFormatType a_eFormatType { get; } = (GT_CurrencyFormatType)vRow.GetINT("FORMAT_TYPE");
    public GT_CurrencyWriteType a_eWriteType { get; } = (GT_CurrencyWriteType)vRow.GetINT("WRITE_TYPE");
    public int a_iProbGroupID { get; } = vRow.GetINT("PROB_GROUP_ID"); // what a summon coupon draws from
}
