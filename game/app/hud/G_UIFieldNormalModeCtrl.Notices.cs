/*
 * Switches the notice objects of the main screen on and off from the player's data, the server's
 * attendance state and the ad state. Nothing here polls: callers run the update method that fits
 * what has changed. Each works out a bool and hands it to Show, or to ShowDots where several
 * objects share one state. Only the mail dot can get its answer later, through a server routine.
 */
namespace Lanternfall;

// Red dots. Each is asked anew when what it stands for may have changed, and keeps its state until then.
public partial class G_UIFieldNormalModeCtrl
{
    protected SceneObject? m_vMailNotice;
    protected SceneObject?[] m_arrayQuestNotice = [];
    protected SceneObject?[] m_arrayPassNotice = [];
    protected SceneObject? m_vMenuNotice;
    protected SceneObject? m_vEquipmentNotice;
    protected SceneObject? m_vSkillNotice;
    protected SceneObject? m_vSupportUnitNotice;
    protected SceneObject? m_vSpawnNotice;
    protected SceneObject? m_vFirstAttendanceNotice;
    protected SceneObject? m_vAttendanceNotice;
    protected SceneObject? m_vEventNotice;

    static void ShowDots(SceneObject?[] arrayDots, bool bState)
    {
        foreach (var vDot in arrayDots)
            Show(vDot, bState);
    }

    /// <param name="bReload">Asks the server; until it answers the dot stays as it is.</param>
    public void UpdateMailNotice(bool bReload)
    {
        // Without a dot to show there is no reason to start a request to the server.
        if (m_vMailNotice == null)
            return;
        if (bReload)
            G_GameMGR.a_instance.StartRoutine(Server.GetIsNewMail(bNew => Show(m_vMailNotice, bNew)));
        else
            Show(m_vMailNotice, Player.a_vUserMailBoxData.GetMailListCount() > 0);
    }

    public void UpdateQuestNotice() => ShowDots(m_arrayQuestNotice, Player.a_vUserMissionData.GetIsClearMissionExist());

    /// <summary>Some summoning that is open may be had for an ad again.</summary>
    public void UpdateSpawnNotice()
    {
        if (m_vSpawnNotice == null)
            return;
        // The ad check comes first, so without a possible ad no tab is looked at. The enum range
        // keeps tabs outside Weapon to SupportUnit from lighting the dot, and one free tab is
        // enough.
        Show(m_vSpawnNotice, G_RewardedAd.a_bPossible && Enum.GetValues<GT_SpawnTabType>().Any(eTab => eTab is >= GT_SpawnTabType.Weapon and <= GT_SpawnTabType.SupportUnit && IsFree(eTab)));

        static bool IsFree(GT_SpawnTabType eTab)
        {
            // If the call leaves this value untouched, the earliest possible date counts as
            // already due. An empty lock text means that the content is open.
            var vNext = DateTime.MinValue;
            Player.a_vUserADData.GetSpawnADTime(eTab, ref vNext);
            return vNext <= Server.a_vServerTime && G_Calculator.IsContentsLock(G_SummonKind.ContentsOf(eTab)).Length == 0;
        }
    }

    /// <summary>The presents of the day and of the first week.</summary>
    public void UpdateMenuNotice()
    {
        bool bFirst = !Server.IsAttendance(GT_AttendanceType.First);
        Show(m_vAttendanceNotice, !Server.IsAttendance(GT_AttendanceType.Normal));
        Show(m_vFirstAttendanceNotice, bFirst);
        // The dot on the menu follows the first-week present alone; an unclaimed daily present
        // lights only its own dot.
        Show(m_vMenuNotice, bFirst);
    }

    public void UpdatePassNotice() => ShowDots(m_arrayPassNotice, Player.a_vUserShopData.GetPassNoticeState());

    public void UpdateEventNotice() => Show(m_vEventNotice, G_Calculator.GetEventPassNoticeState() || G_Calculator.GetEventStageClearNoticeState());

    public void UpdateEquipmentNotice() => Show(m_vEquipmentNotice, Player.a_vUserLocalData.m_bNewEquipmentGainNotice);
    public void UpdateSupportUnitNotice() => Show(m_vSupportUnitNotice, Player.a_vUserLocalData.m_bNewSupportUnitGainNotice);
    public void UpdateSkillNotice() => Show(m_vSkillNotice, Player.a_vUserLocalData.m_bNewSkillGainNotice);
}
