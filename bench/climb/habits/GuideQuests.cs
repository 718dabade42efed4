/*
 * Walks through the guide's quests in list order and takes their rewards. Visit asks Begin for the
 * first quest that has not ended, publishes its type in Asked, and goes on to the next one as long
 * as rewards can be taken. Other habits read Asked through MaySpend to learn what to save for, so
 * Player visits this one first at each look.
 */
namespace Lanternfall.Bench;

/// <summary>Follows the guide from quest to quest.</summary>
sealed class GuideQuests : Habit
{
    /// <summary>What the running quest asks for: the other habits put it first.</summary>
    public static GT_MissionType Asked { get; private set; }

    /// <summary>The order of the running quest.</summary>
    public static int Order { get; private set; }

    public static int Count => All.Count;

    static List<G_MissionData> All
    {
        get
        {
            List<G_MissionData>? quests = null;
            G_MissionData.GetMissionListByCategory(GT_MissionCategory.Quest, ref quests);
            return quests ?? [];
        }
    }

    /// <summary>What several habits pay with: while the guide waits for one of them, the others save.</summary>
    static readonly Dictionary<GT_MissionType, GT_CurrencyType> saved = new()
    {
        [GT_MissionType.Overlevelup_MountItem] = GT_CurrencyType.Circuit_OverLevel, [GT_MissionType.Overlevelup_Skill] = GT_CurrencyType.Circuit_OverLevel,
        [GT_MissionType.Levelup_Wing] = GT_CurrencyType.Feather, [GT_MissionType.Levelup_WingStatus] = GT_CurrencyType.Feather,
    };

    /// <summary>
    /// While Levelup_Wing is asked, feathers are refused to Levelup_WingStatus, but other coins
    /// stay free. The asked mission itself may always spend.
    /// </summary>
    public static bool MaySpend(GT_CurrencyType coin, GT_MissionType mission) => Asked == mission || saved.GetValueOrDefault(Asked) != coin;

    static G_UserMissionData Missions => Book.User.a_vUserMissionData;

    /// <summary>
    /// Asked and Order are static and would otherwise carry over from an earlier journey.
    /// </summary>
    public GuideQuests() => (Asked, Order) = (GT_MissionType.None, 0);

    public override bool Visit()
    {
        bool any = false;
        // Begin returns null when no quest is left, which ends the loop. It gets on only because
        // ClearGuideQuest ends the quest; one whose reward can't be taken stays complete for a
        // later visit.
        while (Begin() is var (quest, progress))
        {
            (Asked, Order) = (progress.State == GT_MissionStateType.Process ? quest.a_eType : GT_MissionType.None, quest.a_iOrder);
            if (progress.State != GT_MissionStateType.Complete || !Book.Take(quest.a_iNormalRewardID))
                break;
            Missions.ClearGuideQuest(quest.a_iID);
            any = true;
        }
        return any;
    }

    static (G_MissionData Quest, G_MissionProgressData Progress)? Begin()
    {
        // A quest without a record counts as not ended, so the first one never begun is found as
        // well.
        var quest = All.Find(row => Missions.m_dicQuestProgressData.GetValueOrDefault(row.a_iID) is not { State: GT_MissionStateType.End });
        if (quest is null)
            return null;
        if (!Missions.m_dicQuestProgressData.TryGetValue(quest.a_iID, out var progress))
        {
            // The record is in the dictionary before the update, so that the update can find it;
            // the returned progress is that same object and shows the new state.
            Missions.m_dicQuestProgressData.Add(quest.a_iID, progress = new G_MissionProgressData { m_iID = quest.a_iID });
            Missions.UpdateGuideQuest(quest.a_eType, G_Calculator.GetQuestInitialValue(quest.a_eType), 0, false);
        }
        // What the player has passed already counts.
        if (progress.State == GT_MissionStateType.Process && Reached(quest.a_eType) is var reached && quest.a_iConditionValue > 0 && quest.a_iConditionValue < reached)
            Missions.UpdateGuideQuest(quest.a_eType, 1, quest.a_iConditionValue, true);
        return (quest, progress);
    }

    /// <summary>
    /// The stage the player has come to, not the last one cleared: a quest for stage 10 counts as
    /// passed from 11 on. Types without a stage give 0, which never passes a positive condition.
    /// </summary>
    static int Reached(GT_MissionType type)
    {
        var progress = Book.User.a_vUserContentsStageData;
        return type switch
        {
            GT_MissionType.Clear_FieldStage_First => progress.m_iNormalStageID,
            GT_MissionType.Clear_NormalDungeon_1_First => progress.m_iKingsArsenalStageID,
            GT_MissionType.Clear_NormalDungeon_2_First => progress.m_iSagesTowerStageID,
            GT_MissionType.Clear_NormalDungeon_3_First => progress.m_iArchangelsTowerStageID,
            GT_MissionType.Clear_SpecialDungeon_2_First => progress.m_iTempleDestinyStageID,
            GT_MissionType.Clear_Dungeon_Wing_First => progress.m_iWingTestStageID,
            _ => 0,
        };
    }
}
