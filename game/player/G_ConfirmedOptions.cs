namespace Lanternfall;

/// <summary>A line rolled from the Ability table; wings carry the same lines as enchants.</summary>
public abstract class G_ConfirmedOption
{
    /// <summary>Row of the Ability table; 0 before the first roll.</summary>
    public int m_iBaseID;
    public float m_fValue;
    /// <summary>The player keeps the line through re-rolls.</summary>
    public bool m_bIsLocked;
    public bool m_bIsHighestValue;

    public int a_iBaseID { get => m_iBaseID; set => m_iBaseID = value; }
    public float a_fValue { get => m_fValue; set => m_fValue = value; }
    public bool a_bIsLocked { get => m_bIsLocked; set => m_bIsLocked = value; }
    public bool a_bIsHighestValue => m_bIsHighestValue;

    public void Clear() => (m_iBaseID, m_fValue, m_bIsLocked, m_bIsHighestValue) = (0, 0, false, false);

    /// <summary>Without a row the mark stays as it was.</summary>
    public void SetIsHighestValue()
    {
        if (Row<G_AbilityData>(m_iBaseID) is { } vRow)
            m_bIsHighestValue = m_fValue >= vRow.a_fMaxValue;
    }
}

public class G_ConfirmedAbilityData : G_ConfirmedOption
{
    public G_ConfirmedAbilityData() { }
    public G_ConfirmedAbilityData(int iBaseID, float fValue) => (m_iBaseID, m_fValue) = (iBaseID, fValue);
}

public class G_ConfirmedEnchantData : G_ConfirmedOption
{
    public G_ConfirmedEnchantData() { }
    public G_ConfirmedEnchantData(int iBaseID, float fValue) => (m_iBaseID, m_fValue) = (iBaseID, fValue);
}

/// <summary>The potential of an equipment piece or costume, made out for the screen that re-rolls it.</summary>
public class G_ConfirmedPotentialData
{
    public int m_iPotentialID;
    public float m_fValue;
    /// <summary>It can't be rolled yet.</summary>
    public bool m_bIsLocked = true;
    public bool m_bIsHighestValue;

    public G_ConfirmedPotentialData() { }
    public G_ConfirmedPotentialData(int iPotentialID, float fValue) => (m_iPotentialID, m_fValue) = (iPotentialID, fValue);

    public int a_iPotentialID { get => m_iPotentialID; set => m_iPotentialID = value; }
    public float a_fValue { get => m_fValue; set => m_fValue = value; }
    public bool a_bIsLocked { get => m_bIsLocked; set => m_bIsLocked = value; }
    public bool a_bIsHighestValue { get => m_bIsHighestValue; set => m_bIsHighestValue = value; }

    public void Clear() => (m_iPotentialID, m_fValue, m_bIsLocked, m_bIsHighestValue) = (0, 0, true, false);

    /// <summary>Without a row the mark stays as it was.</summary>
    public void SetIsHighestValue()
    {
        if (Row<G_PotentialData>(m_iPotentialID) is { } vRow)
            m_bIsHighestValue = vRow.GetPotentialMaxValue() <= m_fValue;
    }
}
