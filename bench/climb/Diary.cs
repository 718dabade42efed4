/*
 * Keeps the record of one Journey and turns it into the printed curve. Look compares the present
 * state with everything seen before and gathers what is new, and Gain ends a pause in the player's
 * progress. Line prints a row about the time since the last row and then starts afresh, so each
 * call changes what the next will show. The static members read the player's present state through
 * Book; among them, Balances sets the currencies beside the sources of the hero's damage.
 */
namespace Lanternfall.Bench;

/// <summary>Writes down how far the player is and what was new.</summary>
sealed class Diary(Journey journey)
{
    static readonly GT_CurrencyType[] coins =
    [
        GT_CurrencyType.Gold, GT_CurrencyType.Ruby, GT_CurrencyType.Aether, GT_CurrencyType.Circuit_Equipment, GT_CurrencyType.Circuit_Skill, GT_CurrencyType.Circuit_SupportUnit,
        GT_CurrencyType.Circuit_OverLevel, GT_CurrencyType.Circuit_Ability, GT_CurrencyType.Circuit_Enchant, GT_CurrencyType.Feather, GT_CurrencyType.Kit_Extra, GT_CurrencyType.Kit_Potential,
        GT_CurrencyType.Talent, GT_CurrencyType.ArtifactPiece, GT_CurrencyType.EventShopTicket1, GT_CurrencyType.Mileage, GT_CurrencyType.Cash, GT_CurrencyType.Advertisement,
    ];

    /// <summary>
    /// Starts with what the player has when the diary is made, so that only later things count as
    /// news. The player's data must be loaded by then.
    /// </summary>
    readonly HashSet<string> known = [.. Open, .. Prizes];
    readonly List<string> news = [];
    /// <summary>
    /// The times are in seconds of the journey, all counted from its start.
    /// </summary>
    int lastNews, longestRoutine, lastGain, lastKills, lastLine;
    BigInteger lastGold;
    (int Stage, int Level) lastMilestone;
    /// <summary>
    /// A share of full life, where 1 is unhurt.
    /// </summary>
    double lowestLife = 1;

    /// <summary>Seconds until the first boss had fallen; 0 before.</summary>
    public int FirstBoss { get; private set; }

    /// <summary>Screens, places and skill slots that have opened.</summary>
    public int Opened { get; private set; }

    /// <summary>The longest times in seconds without anything gained, in the first five minutes, and without anything new.</summary>
    public int LongestPause { get; private set; }
    /// <summary>
    /// Counts the wait that is still going on: with a longest finished wait of 900 s, the last news
    /// at 1500 and the time now 3600, the answer is 2100.
    /// </summary>
    public int LongestRoutine => Math.Max(longestRoutine, journey.Seconds - lastNews);

    public static int Stage => Book.User.a_vUserContentsStageData.m_iNormalStageID;

    /// <summary>Stages behind the player, through all worlds.</summary>
    public static int Stages => Rows<G_StageData>().Count(row => row.a_eSubType == GT_FieldSubType.Stage_Normal && row.a_iID < Stage);

    /// <summary>Counted by the pass that asks for most.</summary>
    public static int Kills => Book.User.a_vUserMissionData.m_dicMissionProgressData.GetValueOrDefault(Counter)?.m_iValue ?? 0;

    /// <summary>
    /// The same monsters may be counted by several pass missions; the one with the highest target
    /// is taken. There must be at least one.
    /// </summary>
    static int Counter => Rows<G_MissionData>()
        .Where(row => row is { a_eCategory: GT_MissionCategory.PassMission, a_eType: GT_MissionType.Kill_Monster }).MaxBy(row => row.a_iTargetValue)!.a_iID;

    /// <summary>Screens, places and skill slots that the player has.</summary>
    static IEnumerable<string> Open
    {
        get
        {
            foreach (var contents in Rows<G_ContentsOpenData>())
                if (Book.IsOpen(contents.a_eMenuType))
                    yield return contents.a_eMenuType.ToString();
            // The text changes with the world, so each world is news once, when it is first
            // reached.
            yield return $"world {Stage / 100 % 100}";
            yield return $"skill slot {Enumerable.Range(0, G_Constant.m_iSkillSlotMaxCount).Count(G_Calculator.IsLockedSkillSlot)}";
        }
    }

    /// <summary>Things that are better than all before: costumes, wings and the best of each kind.</summary>
    static IEnumerable<string> Prizes
    {
        get
        {
            // Starts at 2, so the first costume isn't news. Every number up to the count is
            // listed, so two gained at once are both reported.
            for (int costume = 2; costume <= Book.Owned.m_dicCostumes.Count; costume++)
                yield return $"costume {costume}";
            for (int wing = 1; wing <= Book.Owned.m_dicWings.Count; wing++)
                yield return $"wings {wing}";
            // Grade decides, and rarity only between equal grades. A piece that isn't the best of
            // its type leaves the text as it was and so makes no news.
            foreach (var best in Book.Owned.m_dicMounts.Keys.Select(id => Row<G_EquipmentData>(id)!).GroupBy(row => row.a_eType, (_, rows) => rows.MaxBy(row => (row.a_eGrade, row.a_eRarity))!))
                yield return $"{best.a_eType} {best.a_eGrade} {best.a_eRarity}";
            // The pattern also guards Max, which has nothing to pick from in an empty collection.
            if (Book.User.a_vUserSkillOwnedData.m_dicHasSkillList.Keys is { Count: > 0 } skills)
                yield return $"skill {skills.Max(id => Row<G_SkillData>(id)!.a_eGrade)}";
            if (Book.Owned.m_dicSupportUnits.Keys is { Count: > 0 } pets)
                yield return $"pet {pets.Max(id => Row<G_SupportUnitData>(id)!.a_eGrade)}";
        }
    }

    public void Gain()
    {
        // A pause counts if it ends within the first 300 seconds: gains at 40 and 52 make one of
        // 12. Later gains only move the mark.
        if (journey.Seconds <= 300)
            LongestPause = Math.Max(LongestPause, journey.Seconds - lastGain);
        lastGain = journey.Seconds;
    }

    public void Look()
    {
        if (G_GameFieldMGR.a_vCharUnit is { } hero)
            lowestLife = Math.Min(lowestLife, Numbers.Share(hero.m_iHP, hero.m_iInitHp));
        // A change of stage or account level counts as a gain, even if nobody has called Gain for
        // it.
        var milestone = (Stage, Book.User.a_vUserAccountData.a_iLevel);
        if (milestone != lastMilestone)
            Gain();
        lastMilestone = milestone;
        // Set once, at the first look that finds a stage behind the player, so it is as exact as
        // Look is frequent.
        if (FirstBoss == 0 && Stages > 0)
            FirstBoss = journey.Seconds;
        foreach (string name in Open)
            if (known.Add(name))
            {
                news.Add(name);
                Opened++;
                // Of several things that open at the same moment, the first ends the wait and the
                // others add one of 0.
                longestRoutine = Math.Max(longestRoutine, journey.Seconds - lastNews);
                lastNews = journey.Seconds;
            }
        // Add both filters and remembers. Prizes appear in the news but don't count as opened, nor
        // do they end the wait for something new.
        news.AddRange(Prizes.Where(known.Add));
    }

    /// <summary>
    /// The widths must match those in Line, column by column.
    /// </summary>
    public static string Head => $"{"time",7}{"stage",8}{"account",9}{"power",10}{"life",6}{"kills/min",11}{"gold/min",11}{"guide",7}  new";

    /// <summary>A line of the curve, with the rates since the last one.</summary>
    public string Line(string time)
    {
        Book.Status.UpdateBattlePower();
        int kills = Kills;
        // Counts what was earned, not the balance, so that purchases don't lower the rate.
        var gold = Book.Earned(GT_CurrencyType.Gold);
        // At least one second, so that two lines at the same moment don't divide by zero. 1200
        // kills in 300 seconds give 240 a minute.
        double minutes = Math.Max(journey.Seconds - lastLine, 1) / 60.0;
        string line = $"{time,7}{Place,8}{Book.User.a_vUserAccountData.a_iLevel,9}{G_Calculator.GetLargeValue(Book.Status.a_iBattlePower),10}{lowestLife,6:0%}"
            + $"{(kills - lastKills) / minutes,11:0}{G_Calculator.GetLargeValue(new BigInteger((double)(gold - lastGold) / minutes)),11}{GuideQuests.Order,7}  {string.Join(", ", news)}";
        (lastKills, lastGold, lastLine) = (kills, gold, journey.Seconds);
        lowestLife = 1;
        news.Clear();
        return line;
    }

    /// <summary>
    /// Takes the ID apart by its decimal digits: 10512 would read 5-12.
    /// </summary>
    public static string Place => $"{Stage / 100 % 100}-{Stage % 100}";

    public static int Worlds => G_StageData.GetFinalStageID(GT_FieldSubType.Stage_Normal) / 100 % 100;

    /// <summary>What came in and what of it is left, beside what makes the hero strong.</summary>
    public static IEnumerable<string> Balances
    {
        get
        {
            // Both are finished before the first row is written, since they may differ in length;
            // the shorter one is filled up with blanks. A purse row is 54 wide, which leaves a gap
            // of four.
            var (purse, sources) = (Purse().ToArray(), Sources().ToArray());
            for (int i = 0; i < Math.Max(purse.Length, sources.Length); i++)
                yield return $"{purse.ElementAtOrDefault(i),-58}{sources.ElementAtOrDefault(i)}";
        }
    }

    static IEnumerable<string> Purse()
    {
        yield return $"{"",-22}{"came in",12}{"left",12}";
        // Coins that never came in are left out, which also keeps the share from dividing by zero.
        // 300 left of 1200 earned print as 25%.
        foreach (var coin in coins)
            if (Book.Earned(coin) is var earned && earned > 0)
                yield return $"{coin,-22}{G_Calculator.GetLargeValue(earned),12}{G_Calculator.GetLargeValue(Book.Balance(coin)),12}{(double)Book.Balance(coin) / (double)earned,8:0%}";
    }

    /// <summary>By how much each source multiplies the hero's damage: the hero is measured without it.</summary>
    static IEnumerable<string> Sources()
    {
        yield return "the hero's damage is multiplied by";
        var status = Book.Status;
        (string Name, G_StatValues Values)[] sources =
        [
            ("account level", status.m_vAccountLevelStatus), ("traits (aether)", status.m_vPropertyStatus), ("talents", status.m_vAbilityStatus), ("things owned", status.m_vHoldingEffectStatus),
            ("things worn", status.m_vEquipEffectStatus), ("caps broken", status.m_vOverlevelEffectStatus), ("wing stats", status.m_vWingStatus), ("enchants", status.m_vEnchantStatus),
            ("costumes", status.m_vCostumeEffectStatus), ("potentials", status.m_vPotentialStatus), ("artifacts", status.m_vArtifactStatus),
        ];
        // The hero with everything, as the measure for all rows.
        double all = Strength.DamagePerSecond(Strength.RoadLevel, boss: true);
        foreach (var (name, values) in sources)
        {
            // Empties one source and works out every stat again, so that the totals no longer
            // contain it.
            values.Clear();
            foreach (var stat in Enum.GetValues<GT_BaseStatType>())
                status.UpdateStatus(stat);
            double without = Strength.DamagePerSecond(Strength.RoadLevel, boss: true);
            // Brings the emptied source back before the next one is taken away, so that each is
            // missing alone, and before the yield, so that the hero is whole whenever the caller
            // has control. 300 with a source and 200 without it print as 1.50.
            status.UpdateAllStatus();
            yield return $"{name,-22}{all / without,12:0.00}";
        }
    }
}
