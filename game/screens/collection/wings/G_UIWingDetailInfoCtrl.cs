namespace Lanternfall;

/// <summary>What a pair of wings gives by being owned, by being worn, and once it is awake.</summary>
public class G_UIWingDetailInfoCtrl : G_UIDetailInfoCtrl
{
    public override void ResetCtrl(int iInitialID)
    {
        if (m_vDetailTable.Length < 3)
        {
            EditorLog("G_UIWingDetailInfoCtrl :: ResetCtrl :: a table is missing");
            return;
        }
        int iLevel = Player.a_vUserEquipmentData.m_dicWings.GetValueOrDefault(iInitialID) is { m_iCount: > 0 } vOwned ? vOwned.m_iLevel : 1;
        foreach (var vTable in m_vDetailTable)
            vTable.GetComponent<G_UIEffectInfoTableCtrl>()?.ResetCtrl(iInitialID, iLevel);
        base.ResetCtrl(iInitialID);
    }
}
