/*
 * Holds the account's identity and copies the device token, last version, nickname and platform to
 * and from its server document. The user id takes no part in that exchange and has to be set
 * separately. The row id is read from the document but not written to it. Setting a property
 * neither saves the record nor flags it for upload.
 */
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

    /// <summary>
    /// Blanks the row id and the user id too. A later ReadDocument can restore the row id, but not
    /// the user id.
    /// </summary>
    public void Clear() => m_strUserID = m_strNickname = m_strPlatform = m_strDeviceToken = m_strLastVersion = m_strInDate = "";

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserBaseData;
    void IServerDocument.Save() => Player.SaveUserBaseData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        // The token is now in the row as well, so the row must stay out of logs just like the
        // record.
        vRow[G_Constant.m_strColumn_DeviceToken] = m_strDeviceToken;
        vRow[G_Constant.m_strColumn_LastVersion] = m_strLastVersion;
        vRow[G_Constant.m_strColumn_Nickname] = m_strNickname;
        vRow[G_Constant.m_strColumn_Platform] = m_strPlatform;
    }

    public void ReadDocument(JsonNode vRow)
    {
        vRow.Read(G_Constant.m_strColumn_DeviceToken, ref m_strDeviceToken);
        vRow.Read(G_Constant.m_strColumn_LastVersion, ref m_strLastVersion);
        vRow.Read(G_Constant.m_strColumn_Nickname, ref m_strNickname);
        vRow.Read(G_Constant.m_strColumn_Platform, ref m_strPlatform);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
