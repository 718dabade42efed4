namespace Lanternfall.Content;

static class Currencies
{
    public static void Write(Tables tables)
    {
        foreach (var coin in Enum.GetValues<Coin>().Where(coin => coin != Coin.None))
        {
            var ticket = coin > Coin.Ticket_Arena;
            var name = coin.ToString().ToLowerInvariant();
            tables.Add(new CurrencyRow
            {
                ID = (int)coin, NAME_TEXT_ID = "text_key_name_" + name, DESC_TEXT_ID = "text_key_desc_" + name, ICON_SPRITE = "currency_" + name,
                RIFILL_TYPE = ticket ? GT_CurrencyRefillType.Daily : GT_CurrencyRefillType.None, REFILL_AMOUNT = ticket ? 3 : 0, REFILL_MAXIMUM = ticket ? 3 : 0,
                WRITE_TYPE = coin is Coin.Gold or Coin.Aether ? GT_CurrencyWriteType.Alphabet : GT_CurrencyWriteType.Normal,
            });
        }
        foreach (var menu in new[] { Contents.Main, Contents.Growth_Status })
            foreach (var coin in new[] { Coin.Gold, Coin.Ruby, Coin.Aether })
                tables.Add(new CurrencyGroupRow { UI_MENU_TYPE = menu, CURRENCY_TYPE = coin });
    }
}
