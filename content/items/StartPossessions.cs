/*
 * Fills the start possession table with one weapon, one costume, one skill and a purse of coins,
 * one row for each.
 */
namespace Lanternfall.Content;

/// <summary>What a new player owns. The things are worn at once.</summary>
static class StartPossessions
{
    public static void Write(Tables tables)
    {
        Give(Item.Weapon, Equipment.Id(Item.Weapon, Grade.C, Rarity.Low));
        Give(Item.Costume, Costumes.Id("hero"));
        tables.Add(new StartPossessionRow { TYPE = GT_StartPossessionType.Skill, ITEM_ID = Skills.Id("spark_toss"), COUNT = 1 });
        // A currency row names its coin in DETAIL_TYPE and leaves ITEM_ID unset; 500 gold is one
        // row with COUNT 500.
        foreach (var (coin, amount) in new[] { (Coin.Gold, 500), (Coin.Ruby, 300), (Coin.Ticket_Arsenal, 3), (Coin.Ticket_Sages, 3), (Coin.Ticket_FallenAngel, 3), (Coin.Ticket_TreasureHouse, 3), (Coin.Ticket_Destiny, 3), (Coin.Ticket_HallOfTrial, 3) })
            tables.Add(new StartPossessionRow { TYPE = GT_StartPossessionType.Currency, DETAIL_TYPE = (int)coin, COUNT = amount });

        // DETAIL_TYPE holds the item kind here, so its meaning depends on TYPE.
        void Give(Item kind, int id) => tables.Add(new StartPossessionRow { TYPE = GT_StartPossessionType.Item, DETAIL_TYPE = (int)kind, ITEM_ID = id, COUNT = 1 });
    }
}
