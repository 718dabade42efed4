/*
 * Turns quest and mission progress into two text columns of a server row and reads them back.
 * WriteDocument joins each dictionary into one text; ReadDocument hands the texts to the two
 * setters. The setters update or add entries and never remove one, so progress that the text
 * doesn't name stays as it was.
 */
using System.Text.Json.Nodes;

namespace Lanternfall;

public partial class G_UserMissionData
{
    public string GetSendServerData_GuideQuest() => G_ServerText.Join(m_dicQuestProgressData.Values.Select(v => v.GetSendServerData()));

    public string GetSendServerData_Mission() =>
        G_ServerText.Join(m_dicMissionProgressData.Values.Where(v => !IsExcluded(v.m_iID)).Select(v => v.GetSendServerData()));

    /// <summary>A text with fewer quests than the record has is older than the record: it is left alone.</summary>
    public void SetGuideQuestData(string strData)
    {
        // Counts raw parts, before any is checked: with five quests held, a text of four parts is
        // skipped and one of five is read.
        if (strData is "" or G_ServerText.Empty || strData.Split('^').Length < m_dicQuestProgressData.Count)
            return;
        foreach (var arrayFields in G_ServerText.Entries(strData, 3))
            if (G_ServerText.TryInts(arrayFields, out var v) && Row<G_MissionData>(v[0])?.a_eCategory == GT_MissionCategory.Quest)
            {
                var vEntry = GetOrAdd(m_dicQuestProgressData, v[0]);
                (vEntry.m_iState, vEntry.m_iValue) = (v[1], v[2]);
            }
    }

    public void SetMissionData(string strData)
    {
        foreach (var arrayFields in G_ServerText.Entries(strData, 3))
        {
            // TryInts has to come first, as the other tests use v[0]. Quest rows are refused
            // because SetGuideQuestData keeps them in their own dictionary.
            if (!G_ServerText.TryInts(arrayFields, out var v) || IsExcluded(v[0]) || Row<G_MissionData>(v[0]) is not { } vRow || vRow.a_eCategory == GT_MissionCategory.Quest)
                continue;
            // Has to be asked before GetOrAdd, which adds the entry.
            bool bNew = !m_dicMissionProgressData.ContainsKey(v[0]);
            var vEntry = GetOrAdd(m_dicMissionProgressData, v[0]);
            (vEntry.m_iState, vEntry.m_iValue) = (v[1], v[2]);
            if (bNew)
                vEntry.UpdateProgress();
        }
    }

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserMissionData;
    void IServerDocument.Save() => Player.SaveUserMissionData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumn_MissionData] = GetSendServerData_Mission();
        vRow[G_Constant.m_strColumn_QuestData] = GetSendServerData_GuideQuest();
    }

    public void ReadDocument(JsonNode vRow)
    {
        SetGuideQuestData(vRow.Text(G_Constant.m_strColumn_QuestData) ?? "");
        SetMissionData(vRow.Text(G_Constant.m_strColumn_MissionData) ?? "");
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
