using System.Text.Json.Nodes;

namespace Lanternfall;

public class G_UserAccountData : IServerDocument
{
    public int m_iLevel;
    /// <summary>Experience within the level, as decimal digits.</summary>
    public string m_strExp = "0";
    public DateTime m_vLastAccessTime;
    public string m_strInDate = "";

    public G_UserAccountData() => Clear();

    public int a_iLevel { get => m_iLevel; set => m_iLevel = value; }
    public string a_strExp { get => m_strExp; set => m_strExp = value; }
    public DateTime a_vLastAccessTime { get => m_vLastAccessTime; set => m_vLastAccessTime = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    public void Clear()
    {
        m_iLevel = 1;
        m_strExp = "0";
        // Long ago, so that the next refresh counts a new day, week and month.
        m_vLastAccessTime = DateTime.MinValue.AddDays(1);
        m_strInDate = "";
    }

    public BigInteger GetExp() => BigInteger.Parse(m_strExp);

    /// <summary>True when at least one level was gained. The device copy follows within 2 s.</summary>
    public bool AddEXP(BigInteger iAmount)
    {
        bool bLevelUp = TakeExp(GetExp() + iAmount);
        Player.a_bFlag_UserSaveByKillMonster = true;
        Server.FLAG_UPDATE_USER_ACCOUNT_DATA_DB = true;
        return bLevelUp;
    }

    public void SetEXP(BigInteger iAmount)
    {
        TakeExp(iAmount);
        Player.SaveUserAccountData();
        Server.FLAG_UPDATE_USER_ACCOUNT_DATA_DB = true;
    }

    bool TakeExp(BigInteger iExp)
    {
        int iBefore = m_iLevel;
        // A level without a row, or one that asks for nothing, is the last: experience piles up there.
        while (Row<G_ExpAccountData>(m_iLevel) is { } vRow
               && vRow.a_iExp > 0 && iExp >= vRow.a_iExp)
        {
            m_iLevel++;
            iExp -= vRow.a_iExp;
        }
        m_strExp = iExp.ToString();
        return m_iLevel > iBefore;
    }

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserAccountData;
    void IServerDocument.Save() => Player.SaveUserAccountData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumn_AccountExp] = m_strExp;
        vRow[G_Constant.m_strColumn_LastAccessTime] = G_ServerText.ToStamp(m_vLastAccessTime);
        vRow[G_Constant.m_strColumn_AccountLevel] = m_iLevel;
    }

    public void ReadDocument(JsonNode vRow)
    {
        if (G_ServerText.TryInt(vRow.Text(G_Constant.m_strColumn_AccountLevel) ?? "1", out int iLevel) && iLevel >= 1)
            m_iLevel = iLevel;
        // Anything but digits would make every later gain of experience fail.
        string strExp = vRow.Text(G_Constant.m_strColumn_AccountExp) ?? "0";
        if (strExp.Length > 0 && strExp.All(char.IsAsciiDigit))
            m_strExp = strExp;
        vRow.Read(G_Constant.m_strColumn_LastAccessTime, ref m_vLastAccessTime);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
    }
}
