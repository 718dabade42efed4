namespace Lanternfall;

public class G_UserEquipmentData
{
    public OrderedDictionary<int, G_EquipmentMount> a_dicMounts { get; } = [];
    public OrderedDictionary<int, G_EquipmentSupportUnit> a_dicSupportUnits { get; } = [];
}
