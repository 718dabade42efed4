namespace Lanternfall;

/// <summary>The rolled abilities of the selected preset.</summary>
public class G_AbilityStatus : G_BaseObjectStatus
{
    G_StatSet m_vGiven;

    /// <summary>What the lines gave before is computed anew too, or a stat that a roll has replaced would stay with the character.</summary>
    public override void UpdateStatus()
    {
        base.UpdateStatus();
        List<G_ConfirmedAbilityData>? vLines = null;
        Player.a_vUserAbilityData.GetCurrentPresetAbilityDataList(ref vLines);
        var vChanged = m_vGiven;
        m_vGiven = AddLines(this, vLines);
        vChanged.Add(m_vGiven);
        vChanged.Push(bSpeeds: true);
    }

    /// <summary>Adds rolled lines to a container and says which stats they touch.</summary>
    internal static G_StatSet AddLines(G_BaseObjectStatus vStatus, IEnumerable<G_ConfirmedOption>? vLines)
    {
        var vChanged = new G_StatSet();
        foreach (var vLine in vLines ?? [])
            if (Row<G_AbilityData>(vLine.m_iBaseID) is { } vRow)
            {
                vStatus.AddAbilityStatus(vLine.m_iBaseID, vLine.m_fValue);
                vChanged.Add(vRow.a_eStatType);
            }
        return vChanged;
    }
}
