namespace Lanternfall;

// The red dots of the passes: is a reward waiting?
public partial class G_UserShopData
{
    public bool GetPassNoticeState(int iPassID) =>
        Row<G_PassData>(iPassID) is { } vPass && HasReward(vPass);

    public bool GetPassNoticeState() => Rows<G_PassData>().Any(HasReward);

    /// <summary>Shows one marker for each category with a reward waiting.</summary>
    public void SetPassNoticeCategory(ref SceneObject?[] arrayMarkers)
    {
        foreach (var vMarker in arrayMarkers)
            if (vMarker != null)
                vMarker.SetActive(false);
        foreach (var vPass in Rows<G_PassData>())
        {
            int iIndex = (int)vPass.a_eCategory - 1;
            if (HasReward(vPass) && (uint)iIndex < arrayMarkers.Length && arrayMarkers[iIndex] is var vMarker && vMarker != null)
                vMarker.SetActive(true);
        }
    }

    /// <summary>Every level is taken, the paid ones too when the pass is bought.</summary>
    internal bool IsThrough(G_PassData vPass, G_UserPassData vOwn) =>
        vOwn.m_iNormalRewardLevel >= vPass.a_iLevelCount && (!IsBought(vPass.a_iProductID) || vOwn.m_iSpecialRewardLevel >= vPass.a_iLevelCount);

    bool HasReward(G_PassData vPass)
    {
        var vNow = Server.a_vServerTime;
        if (G_Calculator.HasPeriod(vPass.a_vStartTime, vPass.a_vEndTime) && !(vPass.a_vStartTime < vNow && vNow < vPass.a_vEndTime) || !m_dicPassData.TryGetValue(vPass.a_iID, out var vOwn))
            return false;

        bool bPaid = IsBought(vPass.a_iProductID);
        return HasReachedLevel(vPass, v => vOwn.m_iNormalRewardLevel < v.a_iLevel || bPaid && vOwn.m_iSpecialRewardLevel < v.a_iLevel);
    }

    /// <summary>Some level of the free track is reached and still open.</summary>
    internal static bool HasReachedLevel(G_PassData vPass, Func<G_PassProductData, bool> vIsOpen)
    {
        int iProgress = GetProgress(vPass);
        List<int>? vLevels = null;
        G_PassProductData.GetProductIDList(vPass.a_iProductGroupID, GT_PassRewardType.Free, ref vLevels);
        foreach (int iID in vLevels ?? [])
            if (Row<G_PassProductData>(iID) is { } vRow && IsReached(vPass, vRow, iProgress) && vIsOpen(vRow))
                return true;
        return false;
    }

    internal static bool IsReached(G_PassData vPass, G_PassProductData vLevel) => IsReached(vPass, vLevel, GetProgress(vPass));

    // Stage progress names the stage that comes next: the target itself isn't cleared yet.
    static bool IsReached(G_PassData vPass, G_PassProductData vLevel, int iProgress) =>
        vPass.a_eType == GT_PassType.Stage ? vLevel.a_iTargetValue < iProgress : vLevel.a_iTargetValue <= iProgress;

    /// <summary>The stage that comes next, or how often something was done.</summary>
    internal static int GetProgress(G_PassData vPass)
    {
        if (vPass.a_eType == GT_PassType.Stage)
            return Player.a_vUserContentsStageData.a_iNormalStageID;
        return Player.a_vUserMissionData.m_dicMissionProgressData.GetValueOrDefault(vPass.a_iMissionID)?.m_iValue ?? 0;
    }
}
