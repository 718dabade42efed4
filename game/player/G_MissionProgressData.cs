namespace Lanternfall;

/// <summary>Process -> Complete (target reached, reward waits) -> End (reward taken).</summary>
public class G_MissionProgressData
{
    public const int m_iMost = 2_000_000_000;

    public int m_iID;
    public int m_iValue;
    /// <summary>GT_MissionStateType.</summary>
    public int m_iState;

    public int a_iID { get => m_iID; set => m_iID = value; }
    public int a_iValue { get => m_iValue; set => m_iValue = value; }
    public int a_iState { get => m_iState; set => m_iState = value; }

    internal GT_MissionStateType State { get => (GT_MissionStateType)m_iState; set => m_iState = (int)value; }

    public void Clear() => m_iID = m_iValue = m_iState = 0;

    /// <summary>Adds to the value or replaces it, up to the most that counts.</summary>
    internal void Count(BigInteger iAmount, bool bAdd)
    {
        // Amounts of more than 32 bits count as the most.
        long iChange = iAmount > int.MaxValue ? m_iMost : iAmount < int.MinValue ? int.MinValue : (long)iAmount;
        m_iValue = (int)Math.Clamp((bAdd ? m_iValue : 0L) + iChange, int.MinValue, m_iMost);
    }

    /// <summary>Sets the state that belongs to the value. A repeat mission keeps counting past its target.</summary>
    internal void Settle(G_MissionData vRow)
    {
        if (m_iValue < vRow.a_iTargetValue || vRow.a_iTargetValue < 1)
        {
            State = GT_MissionStateType.Process;
            return;
        }
        if (vRow.a_eSubCategory != GT_MissionSubCategory.Main_Repeat)
            m_iValue = vRow.a_iTargetValue;
        State = GT_MissionStateType.Complete;
    }

    /// <summary>Recomputes the entry from its row.</summary>
    public void UpdateProgress()
    {
        if (Row<G_MissionData>(m_iID) is not { } vRow
            || State == GT_MissionStateType.End && vRow.a_eSubCategory != GT_MissionSubCategory.Main_Repeat)
            return;
        if (vRow.a_eType == GT_MissionType.Complete_Level_Account)
            m_iValue = Player.a_vUserAccountData.a_iLevel;
        m_iValue = Math.Min(m_iValue, m_iMost);
        Settle(vRow);
    }

    internal string GetSendServerData() => $"{m_iID}_{m_iState}_{m_iValue}";
}
