/*
 * Declares the rows for account levels, currencies, opening conditions, grades and global
 * variables, as data without logic.
 */
namespace Lanternfall.Content;

[Sheet("Exp", "Account")]
sealed class AccountLevelRow : Row
{
    /// <summary>Experience from this level to the next; 0 only on the last.</summary>
    public BigInteger EXP;
    public Stat ACCOUNT_LEVEL_EFFECT_STAT_TYPE;
    public double ACCOUNT_LEVEL_EFFECT_STAT_VALUE;
}

/// <summary>
/// The row's ID is the number of the Coin: Products looks the row up by the same gift.Id that it
/// casts to Coin. A currency on a shelf needs its name, description and icon, because the shop code
/// reads them without a check for null.
/// </summary>
[Sheet("Value", "Currency")]
sealed class CurrencyRow : Row
{
    public string? NAME_TEXT_ID;
    public string? DESC_TEXT_ID;
    public string? SOURCE_TEXT_ID;
    public string? ICON_SPRITE;
    public int INITIAL_AMOUNT;
    public int MAX_ACOUNT;
    public GT_CurrencyRefillType RIFILL_TYPE;
    public int RIFILL_VALUE;
    public int REFILL_AMOUNT;
    public int REFILL_MAXIMUM;
    public GT_CurrencyFormatType FORMAT_TYPE;
    public GT_CurrencyWriteType WRITE_TYPE = GT_CurrencyWriteType.Normal;
    public int PROB_GROUP_ID;
}

[Sheet("Value", "CurrencyGroup")]
sealed class CurrencyGroupRow : Row
{
    public Contents UI_MENU_TYPE;
    public Coin CURRENCY_TYPE;
}

[Sheet("Value", "ContentsOpen")]
sealed class ContentsOpenRow : Row
{
    public Contents UI_MENU_TYPE;
    public GT_ContentsOpenType OPEN_TYPE;
    public int OPEN_CONDITION_VALUE;
}

[Sheet("Value", "Grade")]
sealed class GradeRow : Row
{
    public string? NAME;
    /// <summary>
    /// True unless a row says otherwise, whereas a plain bool would start as false.
    /// </summary>
    public bool IS_USE = true;
    public string? COLOR;
    public string? SPRITE_FRAME_NAME;
    public int ENCHANT_COST;
}

[Sheet("GlobalVariable", "GlobalVariable")]
sealed class VariableRow : Row
{
    public string? VARIABLE;
    public double VAR_VALUE;
}
