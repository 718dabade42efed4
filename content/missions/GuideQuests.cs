namespace Lanternfall.Content;

/// <summary>
/// The chain that teaches the game, one thing at a time and each when it opens. Only what the guide panel can count may
/// stand here: an event that reports nothing would end the chain.
/// </summary>
static class GuideQuests
{
    /// <summary>Claiming the quest of this order offers to show the guide's pointers, the other one asks for a review.</summary>
    const int OfferPointers = 10, AskForReview = 153;

    /// <summary>From about this stage on a day's way is four or five stages.</summary>
    const int SteepRoad = 128;

    static readonly Text name = new("등불지기의 길", "Lamplighter's Way", "灯守の心得", "點燈人須知", "点灯人须知", "Jalan Lentera");

    public static void Write(Tables tables)
    {
        var order = 0;
        var (cleared, pieces) = (0, 0);

        // World 1: strike, grow, dress. What a quest takes, the one before it gives, also to those who have just spent all
        // they had on the thing they got: three more levels for a thing at level 8.
        Do(Mission.Complete_Level_Base_Attack, 5, Gift.Of(Coin.Gold, 500));
        Do(Mission.Kill_Monster, 10, Gift.Of(Coin.Ruby, 100));
        Clear(1, Gift.Of(Coin.Ruby, 200));
        Do(Mission.Complete_Level_Base_HP, 5, Gift.Of(Coin.Gold, 1000));
        Open(Contents.Summons, Gift.Of(Coin.Ruby, 300));
        Do(Mission.Spawn_MountItem, 10, Gift.Of(Coin.Ruby, 100));
        Do(Mission.Equipped_Mount_Item, 1, Gift.Of(Coin.Circuit_Equipment, 1000));
        Do(Mission.Levelup_MountItem, 3, Gift.Of(Coin.Ruby, 100));
        Open(Contents.Skill, Gift.Of(Coin.Ruby, 300));
        Do(Mission.Spawn_Skill, 10, Gift.Of(Coin.Ruby, 100));
        Do(Mission.Equipped_Skill, 1, Gift.Of(Coin.Circuit_Skill, 1000));
        Do(Mission.Levelup_Skill, 3, Gift.Of(Coin.Ruby, 100));
        Do(Mission.Complete_Level_Base_Attack, 30, Gift.Of(Coin.Gold, 5000));
        Open(Contents.Growth_Property, Gift.Of(Coin.Aether, 300));
        Do(Mission.Complete_Level_Property_Increase_Attack, 3, Gift.Of(Coin.Aether, 500));
        Do(Mission.Levelup_PropertyStatus, 10, Gift.Of(Coin.Ruby, 200));
        Do(Mission.Complete_Level_Account, 5, Gift.Of(Coin.Ruby, 300));
        Clear(9, Gift.Of(Coin.Ruby, 600));
        Do(Mission.Spawn_MountItem, 20, Gift.Of(Coin.Circuit_Equipment, 300));
        Do(Mission.Compose_MountItem, 1, Gift.Of(Coin.Ruby, 200));
        Do(Mission.Complete_Level_Base_Defense, 20, Gift.Of(Coin.Gold, 10_000));
        Open(Contents.Base_Dungeon_1, Gift.Of(Coin.Ruby, 500));
        Do(Mission.Clear_NormalDungeon_1_First, 1, Gift.Of(Coin.Circuit_Equipment, 500), Stages.Id(Mode.Dungeon_KingsArsenal, 0, 1));
        Do(Mission.Levelup_MountItem, 8, Gift.Of(Coin.Circuit_OverLevel, 100));
        Do(Mission.Overlevelup_MountItem, 1, Gift.Of(Coin.Ruby, 300));
        Do(Mission.Complete_Level_Base_CriticalRate, 10, Gift.Of(Coin.Ruby, 200));
        Clear(15, Gift.Of(Coin.Ruby, 900));
        Do(Mission.Spawn, 30, Gift.Of(Coin.Ruby, 300));
        Open(Contents.SupportUnit, Gift.Of(Coin.Ruby, 400));
        Do(Mission.Spawn_SupportUnit, 10, Gift.Of(Coin.Circuit_SupportUnit, 100));
        Do(Mission.Equip_Leader_Pet, 1, Gift.Of(Coin.Ruby, 100));
        Do(Mission.Ride_SupportUnit, 1, Gift.Of(Coin.Circuit_SupportUnit, 700));
        Do(Mission.Levelup_SupportUnit, 3, Gift.Of(Coin.Ruby, 200));
        Clear(20, Gift.Of(Coin.Ruby, 1000));

        // World 2: talents, wings and two more back doors.
        Open(Contents.Growth_Ability, Gift.Of(Coin.Circuit_Ability, 50));
        Do(Mission.Reset_Ability, 3, Gift.Of(Coin.Circuit_Ability, 50));
        Do(Mission.Complete_Level_Base_Attack, 80, Gift.Of(Coin.Gold, 20_000));
        Open(Contents.Wing, Gift.Of(Coin.Feather, 100));
        Do(Mission.Clear_Dungeon_Wing_First, 1, Gift.Of(Coin.Feather, 100), Stages.Id(Mode.Wing_Trial, 0, 1));
        Do(Mission.Equipped_Wing, 1, Gift.Of(Coin.Feather, 100));
        Do(Mission.Levelup_Wing, 3, Gift.Of(Coin.Feather, 50));
        Do(Mission.Levelup_WingStatus, 5, Gift.Of(Coin.Circuit_Enchant, 50));
        Do(Mission.Enchant_Wing, 1, Gift.Of(Coin.Ruby, 300));
        Open(Contents.Base_Dungeon_2, Gift.Of(Coin.Circuit_Skill, 1000));
        Do(Mission.Clear_NormalDungeon_2_First, 1, Gift.Of(Coin.Circuit_Skill, 1000), Stages.Id(Mode.Dungeon_SagesForest, 0, 1));
        Do(Mission.Levelup_Skill, 8, Gift.Of(Coin.Circuit_OverLevel, 150));
        Do(Mission.Overlevelup_Skill, 1, Gift.Of(Coin.Ruby, 300));
        Open(Contents.Base_Dungeon_3, Gift.Of(Coin.Ruby, 500));
        Do(Mission.Clear_NormalDungeon_3_First, 1, Gift.Of(Coin.Circuit_Ability, 50), Stages.Id(Mode.Dungeon_FallenAngelsCemetery, 0, 1));

        // World 3: the next door takes ten minutes, so the way there has stops of its own. Then the dragon, what his medals buy, and out into the world.
        Do(Mission.Spawn, 30, Gift.Of(Coin.Circuit_Equipment, 1000));
        Do(Mission.Levelup_MountItem, 10, Gift.Of(Coin.Ruby, 300));
        Do(Mission.Kill_Monster, 300, Gift.Of(Coin.Ruby, 300));
        Do(Mission.Levelup_BaseStatus, 50, Gift.Of(Coin.Ruby, 300));
        Open(Contents.Special_Dungeon_2, Gift.Of(Coin.Kit_Extra, 50));
        Do(Mission.Clear_SpecialDungeon_2_First, 1, Gift.Of(Coin.Kit_Extra, 50), Stages.Id(Mode.Dungeon_TempleDestiny, 0, 1));
        Do(Mission.Equipped_Extragear, 1, Gift.Of(Coin.Kit_Extra, 100));
        Do(Mission.Levelup_Extragear, 3, Gift.Of(Coin.Ruby, 300));
        Do(Mission.Complete_Level_Property_AttackSpeed, 5, Gift.Of(Coin.Aether, 2000));
        Do(Mission.Levelup_PropertyStatus, 10, Gift.Of(Coin.Ruby, 300));
        // Whoever was with the dragon before he was asked may have used up the day's tickets.
        Open(Contents.Special_Dungeon_1, Gift.Of(Coin.Ticket_TreasureHouse, 1));
        Do(Mission.Play_SpecialDungeon_1, 1, Gift.Of(Coin.Ruby, 900));
        Do(Mission.Complete_Level_Property_Increase_Gain_GoldAmount, 5, Gift.Of(Coin.Gold, 50_000));
        Clear(50, Gift.Of(Coin.Ruby, 900));
        Do(Mission.Compose_MountItem, 5, Gift.Of(Coin.Aether, 3000));
        Open(Contents.Artifact, [Gift.Of(Coin.Talent, 500), Gift.Of(Coin.Ruby, 300)]);
        Clear(55, Gift.Of(Coin.Ruby, 500));
        Clear(58, Gift.Of(Coin.Ruby, 500));
        Clear(60, Gift.Of(Coin.Ruby, 1000));

        // From here on the road itself is the teacher. Between two of its goals stand two habits of some minutes; the first
        // brings what the second takes.
        (Mission Mission, int Target, Coin Coin, int Amount)[] habits =
        [
            (Mission.Kill_Monster, 300, Coin.Circuit_Skill, 1000), (Mission.Levelup_Skill, 5, Coin.Ruby, 100),
            (Mission.Levelup_BaseStatus, 50, Coin.Ruby, 300), (Mission.Spawn_MountItem, 10, Coin.Circuit_Equipment, 1000),
            (Mission.Levelup_MountItem, 10, Coin.Circuit_Ability, 180), (Mission.Reset_Ability, 3, Coin.Aether, 10_000),
            (Mission.Levelup_PropertyStatus, 20, Coin.Ruby, 300), (Mission.Spawn_Skill, 10, Coin.Circuit_OverLevel, 50),
            (Mission.Compose_MountItem, 2, Coin.Circuit_Enchant, 100), (Mission.Enchant_Wing, 2, Coin.Ruby, 100),
            (Mission.Kill_Monster, 500, Coin.Circuit_SupportUnit, 500), (Mission.Levelup_SupportUnit, 3, Coin.Ruby, 100),
        ];
        var suit = Gift.Of(Item.Costume, Costumes.Id("hero_fox"));
        var (habit, presents) = (0, 0);
        for (var stage = 64; stage <= Worlds.Count * Curve.StagesPerWorld; stage += stage < SteepRoad ? 4 : 2)
        {
            // Artifacts, costumes and the last dungeon once opened where these levels stand: who was on his way there finds their
            // gifts here. Nobody gets the suit twice.
            if (stage == 80)
                Do(Mission.Complete_Level_Account, 35, Gift.Of(Coin.Talent, 500));
            else if (stage == 92)
                Open(Contents.Special_Dungeon_3, [Gift.Of(Coin.ArtifactPiece, 50), suit]);
            else if (stage == 104)
                Do(Mission.Complete_Level_Account, 58, Gift.Of(Coin.ArtifactPiece, 50));
            else if (stage > SteepRoad)
                GrowUp(stage);
            for (var i = 0; i < 2; i++, habit++)
            {
                var (mission, target, coin, amount) = habits[habit % habits.Length];
                var gift = Gift.Of(coin, amount * (1 + habit / habits.Length / 3));
                // In the place of a habit: one quest more would send all players behind it back by one.
                if (stage == 68 && i == 0)
                    Open(Contents.Growth_Costume, [suit, gift]);
                else
                    Do(mission, target, [.. i == 1 ? Outfit(stage) : [], gift]);
            }
            Clear(stage, Gift.Of(Coin.Mileage, 10));
        }
        if (order < AskForReview || AskForReview < OfferPointers)
            throw new ContentFault("The chain is too short for its two landmarks");

        void Open(Contents contents, Gift[] rewards)
        {
            var (stage, level) = Openings.Of(contents);
            if (stage is { } last)
                Clear(last, rewards);
            else
                Do(Mission.Complete_Level_Account, level, rewards);
        }

        // Summons go into weapons and skills first. From world 3 to the steep road the guide clothes the rest of the hero: one
        // piece after the other, each round a step better.
        Gift[] Outfit(int stage)
        {
            if (stage <= 2 * Curve.StagesPerWorld || stage > SteepRoad)
                return [];
            var (round, place) = Math.DivRem(pieces++, Equipment.Kinds.Length - 1);
            var kind = Equipment.Kinds[1 + place];
            var (grade, rarity) = Equipment.At(Equipment.Step(Grade.A, Rarity.Highest) + round);
            return Gift.Of(kind, Equipment.Id(kind, grade, rarity));
        }

        // Every day on the steep road brings something to keep: one piece of gear after the other, each round two steps better.
        void GrowUp(int stage)
        {
            var kind = Equipment.Kinds[presents % Equipment.Kinds.Length];
            var (grade, rarity) = Equipment.At(Math.Min(Equipment.Step(Grade.S_Plus, Rarity.High) + presents / Equipment.Kinds.Length * 2, Equipment.Step(Grade.LR_Plus, Rarity.Highest)));
            var present = Gift.Of(kind, Equipment.Id(kind, grade, rarity));
            presents++;
            if (Curve.AccountLevel(stage) is var level && level <= AccountLevels.Highest)
                Do(Mission.Complete_Level_Account, level, present);
            else
                Do(Mission.Kill_Monster, 1000, present);
        }

        void Clear(int stage, Gift[] rewards)
        {
            if (stage <= cleared)
                throw new ContentFault($"The guide goes back from stage {cleared} to {stage}");
            cleared = stage;
            Do(Mission.Clear_FieldStage_First, 1, [.. Outfit(stage), .. rewards], Stages.Road(stage));
        }

        // The panel shows the first of the rewards.
        void Do(Mission mission, int target, Gift[] rewards, int condition = 0)
        {
            order++;
            tables.Add(new MissionRow
            {
                ID = 10_000_000 + 100 * order, ORDER = order, CATEGORY = GT_MissionCategory.Quest, TYPE = mission, SHORTCUT_UI_TYPE = Shortcuts.To(mission),
                NAME_KEY = tables.Texts.Add(TextSheet.Mission, "text_key_name_guide_quest", name), DESC = MissionTexts.Add(tables, mission, target),
                CONDITION_VALUE = condition, TARGET_VALUE = target, REQ_MISSION_ID = order == 1 ? 0 : 10_000_000 + 100 * (order - 1),
                NORMAL_REWARD_ID = Rewards.Add(tables, rewards),
            });
        }
    }
}
