namespace Lanternfall;

/// <summary>An owned item. The first copy is the item, further ones are material.</summary>
public class G_EquipmentBase
{
    public int m_iCount;

    public int GetMaterialCount() => Math.Max(0, m_iCount - 1);
}

public class G_EquipmentMount : G_EquipmentBase;

public class G_EquipmentSupportUnit : G_EquipmentBase;
