/*
 * Turns drawn Probability rows into grants. Both public overloads bring their draws into pairs of
 * row ID and times and pass them to GiveDrawn, which has GiveTarget choose the kind of reward and
 * hand items and skills to GiveItem and GiveSkill. The GT_Grant that comes back decides whether
 * the result is listed, whether the run stops with an error, and whether the new battle power is
 * announced at the end. Rows granted before an error stay granted.
 */
namespace Lanternfall;

// What summons draw: rows of the Probability table.
public partial class G_UserDataMGR
{
    /// <summary>Grants one row for each id, in the order of the draws.</summary>
    public GT_GlobalResultCode OnGiveRewardByProbability(ref List<int> vRetData) =>
        GiveDrawn(vRetData.Select(iID => (iID, 1)), null);

    /// <summary>
    /// Grants each row as often as it was drawn; on request the game manager's list then tells what came of it.
    /// </summary>
    public GT_GlobalResultCode OnGiveRewardByProbability(ref OrderedDictionary<int, int> vRetData, bool bReturnUIRewardClass)
    {
        List<G_UIRewardInfoClass>? vResults = null;
        if (bReturnUIRewardClass)
        {
            // The game manager's own list is emptied and refilled, so whoever still holds it from
            // an earlier reward sees the new contents. Without the request it is left untouched.
            vResults = G_GameMGR.a_instance.a_vCommonRewardInfoList ??= [];
            vResults.Clear();
        }
        return GiveDrawn(vRetData.Select(v => (v.Key, v.Value)), vResults);
    }

    GT_GlobalResultCode GiveDrawn(IEnumerable<(int ID, int Times)> vDraws, List<G_UIRewardInfoClass>? vResults)
    {
        bool bAnyNew = false;
        foreach (var (iID, iTimes) in vDraws)
        {
            // A missing row, or one without target or count, is a draw that wins nothing: it is
            // skipped and the run still succeeds.
            if (Row<G_ProbabilityData>(iID) is not { } vRow || vRow.a_iTargetTypeOrID == 0 || vRow.a_iCount == 0)
                continue;
            // Repeated draws are granted in one go: a row with count 5, drawn 3 times, gives 15
            // and makes one call to the list.
            var eGrant = GiveTarget(vRow, vRow.a_iCount * iTimes, vResults);
            if (CodeOf(eGrant) is var eCode && eCode != GT_GlobalResultCode.SUCCESS)
                return eCode;
            bAnyNew |= eGrant == GT_Grant.New;
        }
        // Announced once after the loop, however many of the draws were new.
        if (bAnyNew)
            News.BattlePowerChanged();
        return GT_GlobalResultCode.SUCCESS;
    }

    GT_Grant GiveTarget(G_ProbabilityData vRow, BigInteger iAmount, List<G_UIRewardInfoClass>? vResults)
    {
        int iTarget = vRow.a_iTargetTypeOrID;
        switch (vRow.a_eTargetType)
        {
            case GT_ProbTargetType.Exp:
                // AddEXP tells whether a level was gained. Experience counts as added but is not
                // put into the list.
                if (a_vUserAccountData.AddEXP(iAmount))
                    ShowLevelUp();
                return GT_Grant.Added;
            case GT_ProbTargetType.Currency:
                return GiveCurrency((GT_CurrencyType)iTarget, iAmount, vResults);
            case GT_ProbTargetType.Artifact:
                if (Row<G_ArtifactData>(iTarget) is not { } vArtifact)
                    return GT_Grant.NoRow;
                // An artifact is paid out as the currency that it costs, so the list shows that
                // currency and not the artifact. If the currency has no row, nothing is given and
                // the run goes on.
                return Row<G_CurrencyData>((int)vArtifact.a_eCostType) is null
                    ? GT_Grant.Skipped
                    : GiveCurrency(vArtifact.a_eCostType, iAmount, vResults);
            case GT_ProbTargetType.Skill:
                return List(GiveSkill(iTarget, iAmount), GT_RewardType.Skill, GT_EquipmentType.None, iTarget, iAmount, vResults);
            // Reached only by what the cases above don't take; a kind for which KindOf gives null
            // falls through to Skipped.
            case var eType when KindOf(eType, iTarget) is { } eKind:
                return List(GiveItem(eKind, iTarget, iAmount), GT_RewardType.Item, eKind, iTarget, iAmount, vResults);
            default:
                return GT_Grant.Skipped;
        }
    }

    /// <summary>Null for what is no item.</summary>
    static GT_EquipmentType? KindOf(GT_ProbTargetType eType, int iID) => eType switch
    {
        // An unknown piece counts as a weapon here: granting it then reports the missing row.
        GT_ProbTargetType.Mount => Row<G_EquipmentData>(iID)?.a_eType ?? GT_EquipmentType.Weapon,
        GT_ProbTargetType.Extragear => GT_EquipmentType.Extra,
        GT_ProbTargetType.Wing => GT_EquipmentType.Wing,
        GT_ProbTargetType.SupportUnit => GT_EquipmentType.SupportUnit,
        GT_ProbTargetType.Costume => GT_EquipmentType.Costume,
        _ => null,
    };

    GT_Grant GiveCurrency(GT_CurrencyType eCurrency, BigInteger iAmount, List<G_UIRewardInfoClass>? vResults)
    {
        a_vUserCurrencyData.UpdateCurrency(eCurrency, iAmount, GT_UIContentsType.All, null, true);
        return List(GT_Grant.Added, GT_RewardType.Currency, GT_EquipmentType.None, (int)eCurrency, iAmount, vResults);
    }

    static GT_Grant List(GT_Grant eGrant, GT_RewardType eType, GT_EquipmentType eKind, int iID, BigInteger iAmount, List<G_UIRewardInfoClass>? vResults)
    {
        // An owned wing or costume comes back as Skipped, so it never appears as won.
        if (eGrant is GT_Grant.Added or GT_Grant.New)
            G_Calculator.AddUIRewardInfoClassList(eType, eKind, iID, iAmount, ref vResults);
        return eGrant;
    }

    /// <summary>Tells everybody whom an account level concerns.</summary>
    internal void ShowLevelUp(bool bEffect = true)
    {
        int iLevel = a_vUserAccountData.a_iLevel;
        News.LevelGained(bEffect);
        // With bAdd false the level is reported as the value reached, not as an amount to add.
        a_vUserMissionData.Report(GT_MissionType.Complete_Level_Account, iLevel, bAdd: false);
        if (G_GameFieldMGR.a_vCharStatus is { } vStatus)
        {
            // The status takes in the new level before the battle power is announced, so listeners
            // don't see the old one.
            vStatus.m_vAccountLevelStatus.UpdateStatus();
            News.BattlePowerChanged();
        }
    }
}
