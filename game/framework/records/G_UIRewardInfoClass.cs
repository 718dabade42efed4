namespace Lanternfall;

/// <summary>One thing that the player receives.</summary>
public class G_UIRewardInfoClass
{
    public GT_RewardType a_eType;

    /// <summary>The kind of an item.</summary>
    public GT_EquipmentType a_eDetailType;

    /// <summary>The id of an item or skill, or the currency.</summary>
    public int a_iValue;
    public BigInteger a_iAmount;

    public G_UIRewardInfoClass() { }

    public G_UIRewardInfoClass(G_RewardData? vRewardBase)
    {
        if (vRewardBase is null)
            return;
        a_eType = vRewardBase.a_eType;
        a_eDetailType = vRewardBase.a_eDetailType;
        a_iValue = vRewardBase.a_iValue;
        a_iAmount = vRewardBase.a_iCount;
    }

    public void Clear()
    {
        a_eType = default;
        a_eDetailType = GT_EquipmentType.None;
        a_iValue = 0;
        a_iAmount = 0;
    }

    public void UpdateApplyCount(int iApplyCount) => a_iAmount *= iApplyCount;
}
