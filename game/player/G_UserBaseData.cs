using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>Who the account is. The device token signs a guest in: never log this record.</summary>
public class G_UserBaseData : IServerDocument
{
    public string m_strUserID = "";
    public string m_strNickname = "";
    /// <summary>Name of a GT_PlatformCode member.</summary>
    public string m_strPlatform = "";
    public string m_strDeviceToken = "";
    public string m_strLastVersion = "";
    public string m_strInDate = "";

    public string a_strUUID { get => m_strUserID; set => m_strUserID = value; }
    public string a_strNickname { get => m_strNickname; set => m_strNickname = value; }
    public string a_strPlatform { get => m_strPlatform; set => m_strPlatform = value; }
    public string a_strDeviceToken { get => m_strDeviceToken; set => m_strDeviceToken = value; }
    public string a_strLastVersion { get => m_strLastVersion; set => m_strLastVersion = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    public string GetUUID() => m_strUserID;

    public void Clear() => m_strUserID = m_strNickname = m_strPlatform = m_strDeviceToken = m_strLastVersion = m_strInDate = "";

    string IServerDocument.Collection => "user-base-data";

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow["deviceToken"] = m_strDeviceToken;
        vRow["lastVersion"] = m_strLastVersion;
        vRow["nickname"] = m_strNickname;
        vRow["platform"] = m_strPlatform;
    }

    public void ReadDocument(JsonNode vRow)
    {
        vRow.Read("deviceToken", ref m_strDeviceToken);
        vRow.Read("lastVersion", ref m_strLastVersion);
        vRow.Read("nickname", ref m_strNickname);
        vRow.Read("platform", ref m_strPlatform);
        vRow.Read("_id", ref m_strInDate);
    }
}
