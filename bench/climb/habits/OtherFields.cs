/*
 * Settles dungeon, wing and conquest stages by arithmetic. Wins turns a stage's crowd and boss
 * into seconds and compares them with the time limit; rewards, tickets, progress and missions are
 * then booked directly. Visit returns after the first thing that succeeds, so a caller has to call
 * again to go on. Climb goes up a ladder of stages and falls back on the stage below when the next
 * is too hard, while Challenge turns damage into a score. Conquest changes the worn weapon for its
 * reckoning and has to put the old one back.
 */
namespace Lanternfall.Bench;

/// <summary>
/// Dungeons, the conquest and the trials, fought on paper: whoever could do the damage within the time has won. Tickets,
/// conditions and loot follow the rules.
/// </summary>
/// <param name="gates">Also the trials of wings and the conquest, which are won once.</param>
sealed class OtherFields(bool gates) : Habit
{
    /// <summary>A blow hits several of a crowd; on the way from one crowd to the next nobody is hit.</summary>
    const double CrowdHit = 3, SecondsBetween = 1, EntranceSeconds = 3;

    static G_UserContentsStageData Progress => Book.User.a_vUserContentsStageData;

    sealed record Ladder(GT_FieldSubType Type, GT_UIContentsType Contents, Func<int> Get, Action<int> Set, GT_MissionType Clear, GT_MissionType First);

    /// <summary>
    /// The lambdas reach through Progress on each call, so this static table follows whatever user
    /// Book holds at that moment.
    /// </summary>
    static readonly Ladder[] ladders =
    [
        new(GT_FieldSubType.Dungeon_KingsArsenal, GT_UIContentsType.Base_Dungeon_1, () => Progress.m_iKingsArsenalStageID, id => Progress.m_iKingsArsenalStageID = id,
            GT_MissionType.Clear_NormalDungeon_1, GT_MissionType.Clear_NormalDungeon_1_First),
        new(GT_FieldSubType.Dungeon_SagesForest, GT_UIContentsType.Base_Dungeon_2, () => Progress.m_iSagesTowerStageID, id => Progress.m_iSagesTowerStageID = id,
            GT_MissionType.Clear_NormalDungeon_2, GT_MissionType.Clear_NormalDungeon_2_First),
        new(GT_FieldSubType.Dungeon_FallenAngelsCemetery, GT_UIContentsType.Base_Dungeon_3, () => Progress.m_iArchangelsTowerStageID, id => Progress.m_iArchangelsTowerStageID = id,
            GT_MissionType.Clear_NormalDungeon_3, GT_MissionType.Clear_NormalDungeon_3_First),
        new(GT_FieldSubType.Dungeon_TempleDestiny, GT_UIContentsType.Special_Dungeon_2, () => Progress.m_iTempleDestinyStageID, id => Progress.m_iTempleDestinyStageID = id,
            GT_MissionType.Clear_SpecialDungeon_2, GT_MissionType.Clear_SpecialDungeon_2_First),
    ];

    public override bool Visit()
    {
        foreach (var ladder in ladders)
            if (Book.IsOpen(ladder.Contents) && G_Calculator.CheckDungeonTicket(ladder.Type) && Climb(ladder))
                return true;
        // && binds tighter than ||, so gates holds back only the wing trial and the conquest.
        return Challenge(GT_FieldSubType.Dungeon_TreasureHouse, GT_UIContentsType.Special_Dungeon_1) || Challenge(GT_FieldSubType.Dungeon_HallOfTrials, GT_UIContentsType.Special_Dungeon_3)
            || gates && (WingTrial() || Conquest());
    }

    /// <summary>
    /// The saved id is the stage to try next, which makes reached - 1 the one last cleared. Visit
    /// has checked for a ticket before.
    /// </summary>
    static bool Climb(Ladder ladder)
    {
        int reached = ladder.Get(), last = G_StageData.GetFinalStageID(ladder.Type);
        if (Row<G_StageData>(reached) is { } next && Wins(next))
        {
            Win(ladder, next);
            // With the last stage won the id stays where it is: at reached = last, Math.Min(last +
            // 1, last) gives last, and the next call fights it again.
            ladder.Set(Math.Min(reached + 1, last));
            return true;
        }
        // Without a row below there is nothing to repeat, and no ticket is spent.
        var cleared = Row<G_StageData>(reached - 1);
        if (cleared is null)
            return false;
        List<G_UILootInfoClass>? loot = [];
        var tickets = Book.Balance(G_Calculator.GetEnterTicketType(ladder.Type));
        if (!G_Calculator.SweepDungeon(cleared.a_iID, tickets, ref loot))
        {
            // The temple has to be played each time.
            Win(ladder, cleared);
            return true;
        }
        // A sweep spends the whole balance at once and is reported with that number: 3 tickets
        // count as 3 clears.
        Book.Pay(G_Calculator.GetEnterTicketType(ladder.Type), tickets);
        Tell(ladder, (int)tickets, cleared.a_iID);
        return true;
    }

    /// <summary>
    /// Needs a ticket at hand, as the answer of Pay isn't looked at. A goal of 20 gives the normal
    /// reward 20 times and the clear reward once.
    /// </summary>
    static void Win(Ladder ladder, G_StageData stage)
    {
        List<G_UILootInfoClass>? loot = [];
        for (int kill = 0; kill < stage.a_iGoalPoint; kill++)
            G_Calculator.ApplyReward(stage.a_iNormalReward, ref loot);
        G_Calculator.ApplyReward(stage.a_iClearReward, ref loot);
        Book.Pay(G_Calculator.GetEnterTicketType(ladder.Type), 1);
        Tell(ladder, 1, stage.a_iID);
    }

    static void Tell(Ladder ladder, int times, int stage)
    {
        Book.Tell(ladder.Clear, times);
        // Carries the stage along and isn't added up, unlike the two counts around it.
        Book.Tell(ladder.First, times, stage, add: false);
        Book.Tell(GT_MissionType.Clear_Dungeon, times);
    }

    /// <summary>
    /// With 20 to kill, health 600 and 100 damage a second, each kill takes 1 + 600 / 300 = 3
    /// seconds, 60 in all. A boss with a_fHP 10 and the same damage adds 3 + 6000 / 100 = 63, so
    /// the limit must be above 123.
    /// </summary>
    static bool Wins(G_StageData stage)
    {
        double seconds = stage.a_iGoalPoint > 0 ? stage.a_iGoalPoint * (SecondsBetween + Strength.Health(stage.a_iLevel) / (CrowdHit * Strength.DamagePerSecond(stage.a_iLevel, boss: false))) : 0;
        // A stage whose boss id has no row is decided by its crowd alone.
        if (Row<G_MonsterData>(stage.a_iBossID) is { } boss)
            seconds += EntranceSeconds + boss.a_fHP * Strength.Health(stage.a_iLevel) / Strength.DamagePerSecond(stage.a_iLevel, boss: true);
        return seconds < stage.a_fTimeLimit;
    }

    /// <summary>A boss that can't fall: the damage of its time, in digits, is the score.</summary>
    static bool Challenge(GT_FieldSubType type, GT_UIContentsType contents)
    {
        // The ticket is paid last, so a closed dungeon or a missing stage costs nothing.
        if (!Book.IsOpen(contents) || Row<G_StageData>(G_StageData.GetFirstDungeonStageID(type)) is not { } stage || !Book.Pay(G_Calculator.GetEnterTicketType(type), 1))
            return false;
        // 30 seconds at 1,000,000 a second are 30,000,000 damage; its logarithm is 7.477, the
        // score 7477.
        int score = (int)(1000 * Math.Log10(stage.a_fTimeLimit * Strength.DamagePerSecond(stage.a_iLevel, boss: true)));
        if (type == GT_FieldSubType.Dungeon_TreasureHouse)
        {
            G_TreasureHouseRankReward? band = null;
            G_TreasureHouseRankReward.GetRankData(score, ref band);
            Book.Receive(band!.a_eCurrencyType, band.a_iCount);
            Book.Tell(GT_MissionType.Play_SpecialDungeon_1);
        }
        else
        {
            G_TestHallRankRewardData? band = null;
            G_TestHallRankRewardData.GetRankData(score, ref band);
            Book.Receive(band!.a_eCurrencyType, band.a_iCount);
        }
        return true;
    }

    static bool WingTrial()
    {
        // The wing's row is read only after both checks have passed, and only then does it have to
        // exist. No ticket is paid here.
        int wing = G_Calculator.GetTestTargetWingID();
        if (!Book.IsOpen(GT_UIContentsType.Wing) || !G_Calculator.GetIsPossibleTestOfWing() || Row<G_StageData>(Row<G_WingData>(wing)!.a_iGetConditionClearStageID) is not { } stage || !Wins(stage))
            return false;
        List<G_UILootInfoClass>? loot = [];
        G_Calculator.ApplyReward(stage.a_iClearReward, ref loot);
        // As on the ladders, what is saved is the id after the stage just won.
        Progress.m_iWingTestStageID = stage.a_iID + 1;
        Book.Tell(GT_MissionType.Clear_Dungeon_Wing_First, 1, stage.a_iID, add: false);
        return true;
    }

    /// <summary>Puts on the weapon that the next stage of the conquest asks for. Null without it.</summary>
    public static G_StageData? DressForConquest()
    {
        // An entry without copies doesn't count as owned. The weapon stays on after the return, so
        // a caller that wants the old one back has to remember it first.
        if (Row<G_StageData>(Progress.m_iConquestStageID) is not { } stage || Book.Owned.m_dicMounts.GetValueOrDefault(stage.a_iEnterConditionEquipItemID) is not { m_iCount: > 0 })
            return null;
        Wear(stage.a_iEnterConditionEquipItemID);
        return stage;
    }

    /// <summary>
    /// The status is updated with the change, because Conquest reckons its strength between two
    /// calls of this.
    /// </summary>
    static void Wear(int weapon)
    {
        Book.Worn.SetSEID(GT_EquipmentType.Weapon, weapon);
        Book.Status.m_vEquipEffectStatus.UpdateMount();
    }

    /// <summary>After the fight the better weapon comes back.</summary>
    static bool Conquest()
    {
        int worn = Book.Worn.GetSEID(GT_EquipmentType.Weapon);
        if (DressForConquest() is not { } stage)
            return false;
        bool won = Wins(stage);
        // Comes before the look at the result, so that a lost fight gives the weapon back too.
        Wear(worn);
        if (!won)
            return false;
        List<G_UILootInfoClass>? loot = [];
        G_Calculator.ApplyReward(stage.a_iClearReward, ref loot);
        G_StageData? current = stage, next = null;
        G_Calculator.GetNextConquestStageData(current, ref next);
        // When no stage follows, the constant for a finished conquest is saved instead of an id.
        Progress.a_iConquestStageID = next?.a_iID ?? G_Constant.m_iAllClearConquestStageID;
        return true;
    }
}
