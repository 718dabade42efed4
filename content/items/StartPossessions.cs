namespace Lanternfall.Content;

/// <summary>What a new player owns: the things are worn at once.</summary>
static class StartPossessions
{
    public static void Write(Tables tables)
    {
        const int sword = 1010001, coat = 5000001, overLevels = 1;
        tables.Add(new OverLevelRow { OVERLEVEL_GROUP_ID = overLevels, START_LEVEL = 1, MAX_LEVEL = 100 });
        tables.Add(new EquipmentRow
        {
            ID = sword, TYPE = Item.Weapon, GRADE = Grade.C, RARITY = Rarity.Low, NAME_TEXT_KEY = "text_key_name_sword", SPRITE_KEY = "weapon_1", ATTACHMENT_NAME = "sword_1",
            HOLDING_EFFECT = [new(Stat.Base_Increase_Attack, 0.01, 0.001)], EQUIP_EFFECT = [new(Stat.Base_Increase_Attack, 0.1, 0.01)],
            LEVELUP_COST_TYPE = Coin.Circuit_Equipment, LEVELUP_COST_VALUE = 10, LEVELUP_COST_GROW_BASIS_TYPE = Basis.Initial, OVERLEVEL_GROUP_ID = overLevels,
        });
        tables.Add(new CostumeRow
        {
            ID = coat, GRADE = Grade.C, NAME_TEXT_KEY = "text_key_name_costume", SPRITE_KEY = "hero", ATTACHMENT_NAME = "hero",
            HOLDING_EFFECT = [new(Stat.Base_Increase_Attack, 0.05)], OVERLEVEL_GROUP_ID = overLevels,
        });
        tables.Add(new StartPossessionRow { TYPE = GT_StartPossessionType.Item, DETAIL_TYPE = (int)Item.Weapon, ITEM_ID = sword, COUNT = 1 });
        tables.Add(new StartPossessionRow { TYPE = GT_StartPossessionType.Item, DETAIL_TYPE = (int)Item.Costume, ITEM_ID = coat, COUNT = 1 });
        tables.Add(new StartPossessionRow { TYPE = GT_StartPossessionType.Currency, DETAIL_TYPE = (int)Coin.Gold, COUNT = 500 });
    }
}
