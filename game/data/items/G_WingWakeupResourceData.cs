namespace Lanternfall;

/// <summary>Copies of an item, a pet or a skill that waking a wing consumes.</summary>
public sealed class G_WingWakeupResourceData(GT_WingWakeupResourceType eType, int iID, int iCount)
{
    public GT_WingWakeupResourceType a_eResourceType { get; } = eType;
    public int a_iResourceID { get; } = iID;
    public int a_iResourceCount { get; } = iCount;
}
