namespace Lanternfall.Content;

/// <summary>A first week that nobody forgets and a fortnight that goes round and round.</summary>
static class Attendance
{
    public const int Days = 14;

    public static void Write(Tables tables)
    {
        Gift[] firstWeek =
        [
            Gift.Of(Coin.Ruby, 1000), Gift.Of(Item.Weapon, Equipment.Id(Item.Weapon, Grade.A, Rarity.Low)), Gift.Of(Item.SupportUnit, Pets.Id("lion_forest")),
            Gift.Of(Coin.Circuit_OverLevel, 200), Gift.Of(Coin.Ruby, 3000), Gift.Of(Coin.Kit_Potential, 200), Gift.Of(Item.Costume, Costumes.Id("hero_cat")),
        ];
        // The first reward of a day in the long track must be a currency: only those have a picture there.
        Gift[] week =
        [
            Gift.Of(Coin.Ruby, 200), Gift.Of(Coin.Circuit_OverLevel, 30), Gift.Of(Coin.Kit_Extra, 50), Gift.Of(Coin.Ruby, 300),
            Gift.Of(Coin.Circuit_Ability, 50), Gift.Of(Coin.Feather, 100), Gift.Of(Coin.Ruby, 1000),
        ];
        for (var day = 1; day <= firstWeek.Length; day++)
            Add(GT_AttendanceType.First, day, firstWeek[day - 1]);
        for (var day = 1; day <= Days; day++)
        {
            var gift = week[(day - 1) % week.Length];
            Add(GT_AttendanceType.Normal, day, gift with { Count = gift.Count * (day > week.Length ? 2 : 1) });
        }

        void Add(GT_AttendanceType type, int day, Gift gift) => tables.Add(new AttendanceRow { TYPE = type, DAY = day, REWARD_ID = Rewards.Add(tables, gift) });
    }
}
