/*
 * Holds the player's last places, switches, counters and chat block list as plain fields, each
 * switch and counter with a property over it. The constructor runs Clear, so a new object and a
 * reset one start with the same values. WriteDocument and ReadDocument carry the server's share
 * and leave the other fields alone. Changes to the block list save themselves through Player; the
 * other setters and AddUsedRuby don't, so their callers must.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>
/// Where the player last was and how the switches stood. Stays on the device, but for three counters that
/// the server keeps too: last quit time, minutes played, rubies spent.
/// </summary>
public class G_UserLocalData : IServerDocument
{
    /// <summary>Above this the ruby counter stands still.</summary>
    public const int m_iMostUsedRuby = 1_999_999_999;

    /// <summary>
    /// True after Clear, until someone sets it to false.
    /// </summary>
    public bool m_bFirstStart;
    /// <summary>
    /// This and the other last places and levels go back to 0 in Clear.
    /// </summary>
    public int m_iLastStageContentsID;
    public int m_iLastConquestContentsID;
    public int m_iLastKingsArsenalLevel;
    public int m_iLastSagesForestLevel;
    public int m_iLastArchangelsTempleLevel;
    public int m_iLastTempleDestinyLevel;
    public bool m_bSkillAutoState;
    public bool m_bRidePetState;
    public bool m_bNewEquipmentGainNotice;
    public bool m_bNewSkillGainNotice;
    public bool m_bNewSupportUnitGainNotice;
    /// <summary>UTC; offline rewards count from here.</summary>
    public DateTime m_vLastQuitTime;
    /// <summary>
    /// Starts at DateTime.MinValue, so any real time counts as later.
    /// </summary>
    public DateTime m_vLastNoticeShowTime;
    /// <summary>Minutes.</summary>
    public int m_iPlayTime;
    /// <summary>
    /// Raised by AddUsedRuby, which guards the upper mark. It is sent to the server as text.
    /// </summary>
    public int m_iUsedRuby;
    public bool m_bAutoSummonBoss;
    public bool m_bAutoSummonState;
    public bool m_bExceptOverlevelCount;
    /// <summary>
    /// Id of the server's row, filled by ReadDocument and emptied by Clear.
    /// </summary>
    public string m_strInDate = "";
    public int m_iPetPreviewType;
    public bool m_bRemoveAdState;
    /// <summary>Nicknames whose chat lines are hidden.</summary>
    public List<string>? m_vChatBlockList = [];

    public G_UserLocalData() => Clear();

    /// <summary>
    /// The properties pass straight through to their fields: no range check, no saving. Setting
    /// a_iUsedRuby therefore goes past the mark that AddUsedRuby keeps.
    /// </summary>
    public bool a_bFirstStart { get => m_bFirstStart; set => m_bFirstStart = value; }
    public int a_iLastStageContentsID { get => m_iLastStageContentsID; set => m_iLastStageContentsID = value; }
    public int a_iLastConquestContentsID { get => m_iLastConquestContentsID; set => m_iLastConquestContentsID = value; }
    public int a_iLastKingsArsenalLevel { get => m_iLastKingsArsenalLevel; set => m_iLastKingsArsenalLevel = value; }
    public int a_iLastSagesForestLevel { get => m_iLastSagesForestLevel; set => m_iLastSagesForestLevel = value; }
    public int a_iLastArchangelsTempleLevel { get => m_iLastArchangelsTempleLevel; set => m_iLastArchangelsTempleLevel = value; }
    public int a_iLastTempleDestinyLevel { get => m_iLastTempleDestinyLevel; set => m_iLastTempleDestinyLevel = value; }
    public bool a_bSkillAutoState { get => m_bSkillAutoState; set => m_bSkillAutoState = value; }
    public bool a_bRidePetState { get => m_bRidePetState; set => m_bRidePetState = value; }
    public bool a_bNewEquipmentGainNotice { get => m_bNewEquipmentGainNotice; set => m_bNewEquipmentGainNotice = value; }
    public bool a_bNewSkillGainNotice { get => m_bNewSkillGainNotice; set => m_bNewSkillGainNotice = value; }
    public bool a_bNewSupportUnitGainNotice { get => m_bNewSupportUnitGainNotice; set => m_bNewSupportUnitGainNotice = value; }
    public DateTime a_vLastQuitTime { get => m_vLastQuitTime; set => m_vLastQuitTime = value; }
    public DateTime a_vLastNoticeShowTime { get => m_vLastNoticeShowTime; set => m_vLastNoticeShowTime = value; }
    public int a_iPlayTime { get => m_iPlayTime; set => m_iPlayTime = value; }
    public int a_iUsedRuby { get => m_iUsedRuby; set => m_iUsedRuby = value; }
    public bool a_bAutoSummonBoss { get => m_bAutoSummonBoss; set => m_bAutoSummonBoss = value; }
    public bool a_bAutoSummonState { get => m_bAutoSummonState; set => m_bAutoSummonState = value; }
    public bool a_bExceptOverlevelCount { get => m_bExceptOverlevelCount; set => m_bExceptOverlevelCount = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }
    public int a_iPetPreviewType { get => m_iPetPreviewType; set => m_iPetPreviewType = value; }
    public bool a_bRemoveAdState { get => m_bRemoveAdState; set => m_bRemoveAdState = value; }

    public void Clear()
    {
        // These two switches start on; the others below start off.
        m_bFirstStart = m_bSkillAutoState = true;
        m_iLastStageContentsID = m_iLastConquestContentsID = 0;
        m_iLastKingsArsenalLevel = m_iLastSagesForestLevel = m_iLastArchangelsTempleLevel = m_iLastTempleDestinyLevel = 0;
        m_bRidePetState = m_bNewEquipmentGainNotice = m_bNewSkillGainNotice = m_bNewSupportUnitGainNotice = false;
        // Time away is measured from the reset. With DateTime.MinValue here it would come out as
        // some two thousand years.
        m_vLastQuitTime = Time.UtcNow;
        m_vLastNoticeShowTime = DateTime.MinValue;
        m_iPlayTime = m_iUsedRuby = 0;
        m_bAutoSummonBoss = m_bAutoSummonState = m_bExceptOverlevelCount = m_bRemoveAdState = false;
        m_strInDate = "";
        m_iPetPreviewType = 0;
        // Empties the list in place, so whoever got it from GetChatBlockList sees it empty too. A
        // null list stays null.
        m_vChatBlockList?.Clear();
    }

    /// <summary>Counts spent rubies up to the mark where the counter stops; true when it counted.</summary>
    public bool AddUsedRuby(int iAmount)
    {
        // The mark is tested before adding, so the last addition may go beyond it: 1,999,999,990
        // and 20 give 2,000,000,010, and the next call returns false. At exactly the mark it still
        // counts.
        if (m_iUsedRuby > m_iMostUsedRuby)
            return false;
        m_iUsedRuby = Numbers.Add(m_iUsedRuby, iAmount);
        return true;
    }

    public int GetChatBlockListCount() => m_vChatBlockList?.Count ?? 0;

    /// <summary>
    /// Gives the list itself, or null. Names added or removed directly on it aren't saved, so
    /// changes belong in the two methods below.
    /// </summary>
    public void GetChatBlockList(out List<string>? vRetData) => vRetData = m_vChatBlockList;

    /// <summary>
    /// The comparison is exact, so Ann and ann are different names. The ref argument is only read.
    /// </summary>
    public bool CheckExistBlockList(ref string strUserNick) => m_vChatBlockList?.Contains(strUserNick) == true;

    /// <summary>False only when there is no list.</summary>
    public bool AddChatBlockList(ref string strUserNick)
    {
        if (m_vChatBlockList is null)
            return false;
        // A name already listed is not added again and costs no save, yet the answer is still
        // true.
        if (!m_vChatBlockList.Contains(strUserNick))
        {
            m_vChatBlockList.Add(strUserNick);
            Player.SaveUserLocalData();
        }
        return true;
    }

    public void RemoveChatBlockList(ref string strUserNick)
    {
        if (m_vChatBlockList is null)
            return;
        m_vChatBlockList.Remove(strUserNick);
        // Saves even when the name wasn't in the list.
        Player.SaveUserLocalData();
    }

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserInstanceData;
    void IServerDocument.Save() => Player.SaveUserLocalData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        // The time travels as a stamp made by G_ServerText, not as a DateTime.
        vRow[G_Constant.m_strColumn_LastQuitTime] = G_ServerText.ToStamp(m_vLastQuitTime);
        vRow[G_Constant.m_strColumn_PlayTime] = m_iPlayTime;
        vRow[G_Constant.m_strColumn_UsedRuby] = m_iUsedRuby.ToString();
    }

    /// <summary>
    /// Overwrites the device's values for the three counters and takes the row's id; nothing is
    /// compared, so an older row can set a counter back.
    /// </summary>
    public void ReadDocument(JsonNode vRow)
    {
        vRow.Read(G_Constant.m_strColumn_LastQuitTime, ref m_vLastQuitTime);
        vRow.Read(G_Constant.m_strColumn_PlayTime, ref m_iPlayTime);
        vRow.Read(G_Constant.m_strColumn_UsedRuby, ref m_iUsedRuby);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
