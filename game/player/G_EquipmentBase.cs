namespace Lanternfall;

/// <summary>
/// Something that can be owned in several copies and levelled. Count 0 is a placeholder for what is not
/// owned; copies beyond the first are material.
/// </summary>
public class G_EquipmentBase
{
    public int m_iID;
    public int m_iLevel;
    public int m_iOverLevel;
    public int m_iCount;

    public G_EquipmentBase() => Clear();

    public int a_iID { get => m_iID; set => m_iID = value; }
    public int a_iLevel { get => m_iLevel; set => m_iLevel = value; }
    public int a_iOverLevel { get => m_iOverLevel; set => m_iOverLevel = value; }
    public int a_iCount { get => m_iCount; set => m_iCount = value; }

    public virtual void Clear() => (m_iID, m_iLevel, m_iOverLevel, m_iCount) = (0, 1, 0, 0);

    public virtual string GetServerSendData() => $"{m_iID}_{m_iLevel}_{m_iOverLevel}_{m_iCount}";

    public int GetMaterialCount() => m_iCount >= 2 ? m_iCount - 1 : 0;

    /// <summary>Adds a signed number of copies.</summary>
    internal void AddCount(int iCount) => m_iCount = Numbers.Add(m_iCount, iCount);
}

public abstract class G_EquipmentWithPotential : G_EquipmentBase
{
    /// <summary>0 before the first roll.</summary>
    public float m_fPotentialValue;
    public float a_fPotentialValue { get => m_fPotentialValue; set => m_fPotentialValue = value; }

    public override void Clear()
    {
        base.Clear();
        m_fPotentialValue = 0;
    }

    public override string GetServerSendData() => $"{base.GetServerSendData()}_{G_ServerText.Float(m_fPotentialValue)}";
}

/// <summary>Weapon, helmet, armor, ring or necklace.</summary>
public class G_EquipmentMount : G_EquipmentWithPotential;

public class G_EquipmentCostume : G_EquipmentWithPotential;

public class G_EquipmentWing : G_EquipmentBase
{
    public bool m_bIsWakeup;
    public bool a_bIsWakeup { get => m_bIsWakeup; set => m_bIsWakeup = value; }

    public override void Clear()
    {
        base.Clear();
        m_bIsWakeup = false;
    }

    public override string GetServerSendData() => $"{base.GetServerSendData()}_{G_ServerText.Flag(m_bIsWakeup)}";
}

/// <summary>A pet.</summary>
public class G_EquipmentSupportUnit : G_EquipmentBase;
