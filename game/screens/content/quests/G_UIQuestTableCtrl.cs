namespace Lanternfall;

/// <summary>The quests of every day, of the week, or those that never end.</summary>
public class G_UIQuestTableCtrl : G_UIBase
{
    readonly OrderedDictionary<int, G_UIQuestItemCtrl> m_dicQuestItems = [];
    protected GT_MissionSubCategory m_eQuestSubcategory;

    public Table a_vTable => GetComponent<Table>()!;

    public void ResetCtrl()
    {
        UpdateAll();
        G_UIMissionRowCtrl.AddRows(m_dicQuestItems, m_eQuestSubcategory, G_Constant.m_strMirtQuestItemCtrl, Object);
    }

    public void UpdateAll()
    {
        foreach (var vRow in m_dicQuestItems.Values)
            vRow.UpdateUserData();
    }

    public void UpdateQuestElement(int iMissionID)
    {
        if (m_dicQuestItems.TryGetValue(iMissionID, out var vRow))
            vRow.UpdateUserData();
    }

    public bool PossibleAllReward() => m_dicQuestItems.Values.Any(v => v.a_eState == GT_MissionStateType.Complete);

    /// <summary>Claims all that is done. Equal rewards are added up in the list, which is filled anew.</summary>
    /// <returns>The first reason why a reward could not be given.</returns>
    public GT_GlobalResultCode AllReward(ref List<G_UIRewardInfoClass>? vTotal)
    {
        (vTotal ??= []).Clear();
        var eResult = GT_GlobalResultCode.SUCCESS;
        foreach (var vRow in m_dicQuestItems.Values)
        {
            if (vRow.Claim(out var vRewards) is { } eCode && eResult == GT_GlobalResultCode.SUCCESS)
                eResult = eCode;
            foreach (var vReward in vRewards)
                G_Calculator.AddUIRewardInfoClassList(vReward.a_eType, vReward.a_eDetailType, vReward.a_iValue, vReward.a_iAmount, ref vTotal);
        }
        return eResult;
    }
}
