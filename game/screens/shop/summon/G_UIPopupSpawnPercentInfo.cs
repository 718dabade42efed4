/*
 * Lists the odds of a summon tab at one level. The lookup goes from tab and level to a summon row,
 * from there to its first reward, and from that to a probability group whose weights become
 * percentages. ResetPopup sets the tab and the levels, then UpdateData redraws title, lines,
 * arrows and scroll; the arrows only change m_iLevel and take the same way.
 */
namespace Lanternfall;

/// <summary>How often each grade comes, for every summon level of equipment and for the present one of skills and pets.</summary>
public class G_UIPopupSpawnPercentInfo : G_PopupBase
{
    GT_SpawnTabType m_eTabType;
    /// <summary>
    /// Used for skills and pets alone. It is ordered so that the lines keep the order in which the
    /// grades first turn up in the group.
    /// </summary>
    readonly OrderedDictionary<GT_Grade, int> m_dicGradePercentInfo = [];
    int m_iLevel, m_iMaxLevel;

    protected Label m_vLabel_spawn_title;
    protected G_UIButtonDisableCtrl[] m_arrayDirections = [];
    protected ScrollView m_vScrollView;
    protected Grid m_vUIGrid;

    public void ResetPopup(GT_SpawnTabType eTab, Action? vOnClose)
    {
        // A callback that is already set stays; a later one does not replace it.
        m_vOnClose ??= vOnClose;
        m_eTabType = eTab;
        // Without saved data for the tab the level stays as it was.
        m_iLevel = Player.a_vUserShopData.m_dicSpawnData.GetValueOrDefault(eTab)?.m_iLevel ?? m_iLevel;
        m_iMaxLevel = G_Calculator.GetSpawnMaxLevel(eTab);
        UpdateData();
    }

    void UpdateData()
    {
        SetTitle();
        SetInfoItems();
        UpdateDirection();
        StartRoutine(ResetScroll(m_vScrollView, m_vUIGrid));
    }

    void SetTitle()
    {
        if (G_SummonKind.IsEquipment(m_eTabType))
            ResetUILabelText(m_vLabel_spawn_title, "text_key_summon_equip_level", G_Text.Get(G_SummonKind.NameKeyOf(m_eTabType)), m_iLevel);
        else
            ResetUILabelText(m_vLabel_spawn_title, m_eTabType == GT_SpawnTabType.Skill ? "text_key_spawn_skill" : "text_key_spawn_supportunit");
    }

    void SetInfoItems()
    {
        // Cleared before the lookups, so a level without data shows an empty list and not the odds
        // of the level before.
        DeleteAllChildInGrid(m_vUIGrid);
        G_SummonData? vSummon = null;
        G_Calculator.GetSpawnDataByLevel(m_eTabType, m_iLevel, ref vSummon);
        // The list pattern fails on null and on an empty list alike, and only the first reward is
        // followed.
        if (vSummon is null || G_Calculator.FindRewards(vSummon.a_iRewardID) is not [var vFirst, ..] || G_Calculator.FindGroup(vFirst.a_iProbGroupID) is not { } vRows)
            return;
        if (G_SummonKind.IsEquipment(m_eTabType))
        {
            foreach (var vRow in vRows)
                AddLine(vRow.a_eItemRarity == GT_Rarity.None
                    ? G_Calculator.GetGradeToText(vRow.a_eItemGrade)
                    : $"{G_Calculator.GetGradeToText(vRow.a_eItemGrade)}({G_Calculator.GetRarityText(vRow.a_eItemRarity)})", vRow.a_iProbValue);
            return;
        }
        m_dicGradePercentInfo.Clear();
        // Rows of one grade are added up: weights of 20,000 and 5,000 give one line of 25,000,
        // shown as 2.5000%.
        foreach (var vRow in vRows)
            m_dicGradePercentInfo[vRow.a_eItemGrade] = m_dicGradePercentInfo.GetValueOrDefault(vRow.a_eItemGrade) + vRow.a_iProbValue;
        foreach (var (eGrade, iWeight) in m_dicGradePercentInfo)
            AddLine(G_Calculator.GetGradeToText(eGrade), iWeight);
    }

    /// <param name="iWeight">Of a million.</param>
    void AddLine(string strTitle, int iWeight)
    {
        if (CreateUI<G_UISpawnPercentInfoItemCtrl>(G_Constant.m_strMirtSpawnPercentInfoItemCtrl, m_vUIGrid.Object) is { } vLine)
            vLine.ResetCtrl(strTitle, iWeight / 10_000f);
    }

    void UpdateDirection()
    {
        // The code below takes index 0 as the way down and index 1 as the way up, so it needs
        // exactly two arrows.
        if (m_arrayDirections.Length != 2)
            return;
        foreach (var vArrow in m_arrayDirections)
            vArrow.Object.SetActive(G_SummonKind.IsEquipment(m_eTabType));
        m_arrayDirections[0].SetDisable(m_iLevel < 2);
        m_arrayDirections[1].SetDisable(m_iLevel >= m_iMaxLevel);
    }

    public void TouchedLeft() => Turn(-1);
    public void TouchedRight() => Turn(1);

    void Turn(int iStep)
    {
        // Keeps the level from 1 to m_iMaxLevel, whatever the arrows show: at level 1 a step of -1
        // would give 0 and is dropped.
        if (m_iLevel + iStep < 1 || m_iLevel + iStep > m_iMaxLevel)
            return;
        m_iLevel += iStep;
        UpdateData();
    }
}
