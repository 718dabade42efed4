/*
 * Keeps a progress count and a last check-in time for each attendance type and converts them to
 * and from one text column. The constructor fills in a detail for each type but None.
 * GetAttendanceData, UpdateAttendanceData and SetAttendanceData add a missing detail through
 * GetOrAdd, while the two methods with Exist in their names leave the dictionary as it is. Reading
 * a document merges into the current details instead of clearing them first. Changing a detail
 * here neither saves nor sends it.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>Days checked in, for each kind of attendance reward. Its document is sent right after each change.</summary>
public class G_UserAttendanceData : IServerDocument
{
    public Dictionary<GT_AttendanceType, G_UserAttendanceDetail> m_dicAttendanceDetails = [];
    public string m_strInDate = "";

    public G_UserAttendanceData() => Clear();

    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    /// <summary>The row id stays.</summary>
    public void Clear()
    {
        // The details are replaced by new objects, so a reference obtained before this call no
        // longer belongs to the record.
        m_dicAttendanceDetails.Clear();
        foreach (var eType in Enum.GetValues<GT_AttendanceType>())
            if (eType != GT_AttendanceType.None)
                m_dicAttendanceDetails.Add(eType, new G_UserAttendanceDetail(eType, 0));
    }

    /// <summary>
    /// For a missing type the caller's variable keeps its old value, so it should be null
    /// beforehand if the caller wants to detect that.
    /// </summary>
    public void GetExistAttendanceData(GT_AttendanceType eType, ref G_UserAttendanceDetail? vRetData) =>
        vRetData = m_dicAttendanceDetails.GetValueOrDefault(eType) ?? vRetData;

    public void GetAttendanceData(GT_AttendanceType eType, ref G_UserAttendanceDetail? vRetData) => vRetData = GetOrAdd(eType);

    G_UserAttendanceDetail GetOrAdd(GT_AttendanceType eType)
    {
        if (!m_dicAttendanceDetails.TryGetValue(eType, out var vDetail))
            m_dicAttendanceDetails.Add(eType, vDetail = new G_UserAttendanceDetail(eType, 0));
        return vDetail;
    }

    /// <summary>True when the kind had no detail yet.</summary>
    public bool UpdateAttendanceData(GT_AttendanceType eType, int iProgress)
    {
        // Must be asked before GetOrAdd, which adds the key and would make the answer false each
        // time.
        bool bNew = !m_dicAttendanceDetails.ContainsKey(eType);
        // The check-in time is not touched; whoever records a check-in sets it on the detail.
        GetOrAdd(eType).m_iProgress = iProgress;
        return bNew;
    }

    /// <summary>
    /// True means that the type was found and updated, the reverse of UpdateAttendanceData, where
    /// true means newly added.
    /// </summary>
    public bool UpdateExistAttendanceData(GT_AttendanceType eType, int iProgress)
    {
        if (!m_dicAttendanceDetails.TryGetValue(eType, out var vDetail))
            return false;
        vDetail.m_iProgress = iProgress;
        return true;
    }

    /// <summary>
    /// The invariant culture writes the month before the day and whole seconds, whatever the
    /// device's language, so fractions of a second are lost in a round trip.
    /// </summary>
    public string GetSendServerData() => G_ServerText.Join(m_dicAttendanceDetails.Values.Select(v =>
        $"{(int)v.m_eType}_{v.m_iProgress}_{v.m_vLastAccessTime.ToString(CultureInfo.InvariantCulture)}"));

    public void SetAttendanceData(string? strData)
    {
        // An entry with any unreadable field is skipped whole, and types absent from the text keep
        // their present values.
        foreach (var arrayFields in G_ServerText.Entries(strData, 3))
            if (G_ServerText.TryInt(arrayFields[0], out int iType) && G_ServerText.TryInt(arrayFields[1], out int iProgress)
                && TryTime(arrayFields[2], out var vTime))
            {
                var vDetail = GetOrAdd((GT_AttendanceType)iType);
                (vDetail.m_iProgress, vDetail.m_vLastAccessTime) = (iProgress, vTime);
            }
    }

    // Rows written by earlier versions follow the country's own date order.
    static bool TryTime(string strTime, out DateTime vTime) =>
        DateTime.TryParse(strTime, CultureInfo.InvariantCulture, out vTime) || DateTime.TryParse(strTime, Host.DeviceCulture, out vTime);

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserAttendanceData;
    void IServerDocument.Save() => Player.SaveUserAttendanceData();

    public void WriteDocument(IDictionary<string, object> vRow) => vRow[G_Constant.m_strColumn_AttendanceData] = GetSendServerData();

    public void ReadDocument(JsonNode vRow)
    {
        SetAttendanceData(vRow.Text(G_Constant.m_strColumn_AttendanceData));
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}

/// <summary>
/// Handed out by reference, so setting a property on it changes the record that is written next.
/// </summary>
public class G_UserAttendanceDetail
{
    public GT_AttendanceType m_eType;
    /// <summary>Days checked in during this cycle.</summary>
    public int m_iProgress;
    /// <summary>Server time of the last check-in; the minimum for never.</summary>
    public DateTime m_vLastAccessTime;

    public G_UserAttendanceDetail() { }

    /// <summary>
    /// Leaving out the time gives DateTime.MinValue, the same value that Clear sets.
    /// </summary>
    public G_UserAttendanceDetail(GT_AttendanceType eType, int iProgress, DateTime vLastAccessTime = default) =>
        (m_eType, m_iProgress, m_vLastAccessTime) = (eType, iProgress, vLastAccessTime);

    public GT_AttendanceType a_eType => m_eType;
    public int a_iProgress { get => m_iProgress; set => m_iProgress = value; }
    public DateTime a_vLastAccessTime { get => m_vLastAccessTime; set => m_vLastAccessTime = value; }

    /// <summary>
    /// Also resets the type, which GetSendServerData writes in place of the dictionary key. Use it
    /// on a detail that is not held by the record.
    /// </summary>
    public void Clear() => (m_eType, m_iProgress, m_vLastAccessTime) = (GT_AttendanceType.None, 0, DateTime.MinValue);
}
