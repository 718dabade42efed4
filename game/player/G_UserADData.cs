using System.Text.Json.Nodes;

namespace Lanternfall;

/// <summary>What rewarded ads have brought: timed buffs, and when each summon tab was last free.</summary>
public class G_UserADData : IServerDocument
{
    static readonly GT_SpawnTabType[] m_arrayTabs = Enum.GetValues<GT_SpawnTabType>().Where(e => e != GT_SpawnTabType.None).ToArray();

    public Dictionary<int, G_AdBuffDetailData> m_dicAdBuffs = [];
    /// <summary>The minimum time for never.</summary>
    public Dictionary<GT_SpawnTabType, DateTime> m_dicSpawnADTime = [];
    public DateTime m_vFreeProductADTime;
    public string m_strInDate = "";

    public G_UserADData() => Clear();

    public DateTime a_vFreeProductADTime { get => m_vFreeProductADTime; set => m_vFreeProductADTime = value; }
    public string a_strInDate { get => m_strInDate; set => m_strInDate = value; }

    public void Clear()
    {
        m_strInDate = "";
        m_dicAdBuffs.Clear();
        m_dicSpawnADTime.Clear();
        AddNewSpawnADTime();
        m_vFreeProductADTime = DateTime.MinValue;
    }

    public void CreateNewSpawnADData() => AddNewSpawnADTime();

    public void AddNewSpawnADTime()
    {
        foreach (var eTab in m_arrayTabs)
            m_dicSpawnADTime.TryAdd(eTab, DateTime.MinValue);
    }

    public void GetAdBuffData(int iBuffID, out G_AdBuffDetailData vRetData)
    {
        if (!m_dicAdBuffs.TryGetValue(iBuffID, out vRetData!))
        {
            m_dicAdBuffs.Add(iBuffID, vRetData = new G_AdBuffDetailData { m_iBuffID = iBuffID });
            vRetData.InitializeExp(0);
        }
    }

    public void SetAdBuffData(int iBuffID, int iLevel, int iCurrentExp, float fRemainTime)
    {
        GetAdBuffData(iBuffID, out var vBuff);
        (vBuff.m_iLevel, vBuff.m_fRemainTime) = (iLevel, fRemainTime);
        vBuff.InitializeExp(iCurrentExp);
    }

    /// <summary>Counts running buffs down; those that run out lose their effect.</summary>
    public void UpdateAdBuffTime(float fTime)
    {
        bool bAny = false;
        foreach (var vBuff in m_dicAdBuffs.Values)
        {
            if (vBuff.m_fRemainTime <= 0)
                continue;
            bAny = true;
            vBuff.m_fRemainTime = Math.Max(vBuff.m_fRemainTime - fTime, 0);
            if (vBuff.m_fRemainTime > 0)
                continue;
            Server.FLAG_UPDATE_USER_AD_DATA_DB = true;
            G_GameFieldMGR.a_vCharStatus?.m_vAdBuffStatus.SubBuffStatus(vBuff.m_iBuffID);
        }
        if (!bAny)
            return;
        Player.SaveUserADData();
        News.BoostTimeChanged();
    }

    /// <summary>A second of experience for each running buff; for all of them once the ads are removed.</summary>
    public void UpdateAdBuffExp()
    {
        bool bAll = G_Calculator.GetIsADRemoved(), bAny = false;
        foreach (var vBuff in m_dicAdBuffs.Values)
            if (vBuff.GetUpdateState() && (bAll || vBuff.m_fRemainTime > 0))
            {
                vBuff.AddExp();
                bAny = true;
                // Its window may never have been open: the dot beside the player is lit from here.
                if (!vBuff.GetUpdateState())
                    News.BoostFull(vBuff.m_iBuffID);
            }
        if (!bAny)
            return;
        Player.SaveUserADData();
        Server.FLAG_UPDATE_USER_AD_DATA_DB = true;
        News.BoostExpChanged();
    }

    public void UpdateAdRemoveState()
    {
        foreach (var vBuff in m_dicAdBuffs.Values)
            vBuff.m_fRemainTime = 0;
    }

    public void GetSpawnADTime(GT_SpawnTabType eTabType, ref DateTime vRetData)
    {
        if (m_dicSpawnADTime.TryGetValue(eTabType, out var vTime))
            vRetData = vTime;
    }

    public void SetSpawnADTime(GT_SpawnTabType eTabType, DateTime vTime)
    {
        if (m_dicSpawnADTime.ContainsKey(eTabType))
            m_dicSpawnADTime[eTabType] = vTime;
    }

    public string GetSendServerData_BaseAdInfo() => G_ServerText.Join(m_dicSpawnADTime.Select(v =>
        $"{(int)v.Key}_{(v.Value == DateTime.MinValue ? 0 : G_ServerText.ToStamp(v.Value))}"), G_ServerText.Empty);

    public string GetSendServerData_AdBuffInfo() => G_ServerText.Join(m_dicAdBuffs.Values.Select(v =>
        $"{v.m_iBuffID}_{v.m_iLevel}_{v.m_iCurrentExp}_{G_ServerText.Float(v.m_fRemainTime)}"), G_ServerText.Empty);

    string IServerDocument.Collection => G_Constant.m_strDuvoTable_UserAdData;
    void IServerDocument.Save() => Player.SaveUserADData();

    public void WriteDocument(IDictionary<string, object> vRow)
    {
        vRow[G_Constant.m_strColumn_AdBuffInfo] = GetSendServerData_AdBuffInfo();
        vRow[G_Constant.m_strColumn_BaseAdInfo] = GetSendServerData_BaseAdInfo();
    }

    public void ReadDocument(JsonNode vRow)
    {
        string? strTabs = vRow.Text(G_Constant.m_strColumn_BaseAdInfo);
        if (strTabs is not null)
            ReadTabs(strTabs);
        foreach (var arrayFields in G_ServerText.Entries(vRow.Text(G_Constant.m_strColumn_AdBuffInfo), 4))
            if (G_ServerText.TryInts(arrayFields[..3], out var v) && G_ServerText.TryFloat(arrayFields[3], out float fRemainTime))
                SetAdBuffData(v[0], v[1], v[2], fRemainTime);
        vRow.Read(G_Constant.m_strColumn_ID, ref m_strInDate);
        // A document without tabs is replaced by ours, once all else in it has been read.
        if (strTabs?.Contains('^') == false)
            Server.UpdateUserAdData(static _ => { });
    }

    void ReadTabs(string strTabs)
    {
        Clear();
        if (strTabs.Split('^').Length != m_arrayTabs.Length)
            return;
        foreach (var arrayFields in G_ServerText.Entries(strTabs, 2))
            if (G_ServerText.TryInt(arrayFields[0], out int iTab) && G_ServerText.TryLong(arrayFields[1], out long iTime))
                SetSpawnADTime((GT_SpawnTabType)iTab, iTime > 0 ? G_ServerText.ToTime(iTime) : DateTime.MinValue);
    }
}

/// <summary>A timed boost that grows with the time it runs: one point of experience a second.</summary>
public class G_AdBuffDetailData
{
    public int m_iBuffID;
    public int m_iLevel = 1;
    public BigInteger m_iCurrentExp;
    public BigInteger m_iMaxExp;
    /// <summary>Seconds; 0 when it doesn't run.</summary>
    public float m_fRemainTime;

    public int a_iBuffID { get => m_iBuffID; set => m_iBuffID = value; }
    public int a_iLevel { get => m_iLevel; set => m_iLevel = value; }
    public BigInteger a_iCurrentExp { get => m_iCurrentExp; set => m_iCurrentExp = value; }
    public BigInteger a_iMaxExp { get => m_iMaxExp; set => m_iMaxExp = value; }
    public float a_fRemainTime { get => m_fRemainTime; set => m_fRemainTime = value; }

    G_AdBuffData? Row => Row<G_AdBuffData>(m_iBuffID);

    public void Clear() => (m_iBuffID, m_iLevel, m_iCurrentExp, m_iMaxExp, m_fRemainTime) = (0, 1, 0, 0, 0);

    public void InitializeExp(int iCurrentExp)
    {
        m_iCurrentExp = iCurrentExp;
        if (UpdateMaxExp() && m_iCurrentExp >= m_iMaxExp)
            News.BoostFull(m_iBuffID);
    }

    /// <summary>False without a row; the old amount then stays.</summary>
    internal bool UpdateMaxExp()
    {
        if (Row is not { } vRow)
            return false;
        m_iMaxExp = Numbers.ToBig((double)vRow.a_iExp * (Math.Pow(m_iLevel - 1, 2) + 1));
        return true;
    }

    public void AddExp()
    {
        if (GetUpdateState())
            m_iCurrentExp++;
    }

    /// <summary>It can still gain experience.</summary>
    public bool GetUpdateState() => m_iCurrentExp < m_iMaxExp;

    public bool ApplyLevelUp()
    {
        if (Row is not { } vRow || GetUpdateState())
            return false;
        m_iLevel = Math.Min(m_iLevel + 1, vRow.a_iMaxLevel);
        InitializeExp(0);
        return true;
    }

    public bool GetIsMaxLevel() => Row is { } vRow && m_iLevel >= vRow.a_iMaxLevel;
}
