namespace Lanternfall;

/// <summary>One thing that the character earned while the player was away.</summary>
public class G_UIOfflineRewardInfoClass
{
    public GT_OfflineRewardType a_eType;
    public GT_EquipmentType a_eDetailType;

    /// <summary>The id of an item, or the currency.</summary>
    public int a_iValue;
    public BigInteger a_iAmount;

    public G_UIOfflineRewardInfoClass() { }

    public G_UIOfflineRewardInfoClass(G_OfflineRewardData? vBase)
    {
        if (vBase is null)
            return;
        a_eType = vBase.a_eOfflineRewardType;
        a_eDetailType = vBase.a_eDetailType;
        a_iValue = vBase.a_iValue;
        a_iAmount = vBase.a_iCount;
    }

    public void Clear()
    {
        a_eType = default;
        a_eDetailType = GT_EquipmentType.None;
        a_iValue = 0;
        a_iAmount = 0;
    }
}
