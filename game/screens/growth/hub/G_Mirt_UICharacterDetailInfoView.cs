namespace Lanternfall;

/// <summary>All final values of the hero, as the fight uses them, on a sign that hangs from his plate.</summary>
public class G_Mirt_UICharacterDetailInfoView : G_UIBase
{
    readonly List<G_Mirt_UIStatusInfoItemCtrl> m_vItems = [];
    protected ScrollView m_vScrollView;
    protected Table m_vTable;

    public void ResetCtrl() => ResetList();

    /// <summary>The rows are made once; later openings read the values anew.</summary>
    public void ResetList()
    {
        if (m_vItems.Count > 0)
        {
            foreach (var vItem in m_vItems)
                vItem.UpdateStatValue();
            return;
        }
        List<GT_BaseStatType>? vTypes = null;
        G_BaseStatData.GetStatviewList(ref vTypes);
        foreach (var eType in vTypes ?? [])
            if (eType != GT_BaseStatType.None && CreateUI<G_Mirt_UIStatusInfoItemCtrl>(G_Constant.m_strMirtStatusInfoItemCtrl, m_vTable.Object) is { } vItem)
            {
                vItem.ResetCtrl(eType);
                m_vItems.Add(vItem);
            }
        G_GameMGR.a_instance.StartRoutine(ResetScroll(m_vScrollView, vTable: m_vTable));
    }

    public void OnTouchedExit() => DisableObject();
}
