namespace Lanternfall;

/// <summary>
/// Boosts that the player switches on by watching an ad. Each is in here at most once; a rebuild of the
/// character leaves them alone.
/// </summary>
public class G_AdBuffStatus : G_BaseObjectStatus
{
    // What each applied buff added: its level may have risen by the time it ends.
    readonly Dictionary<int, float> m_vApplyBuffId = [];

    static int GetLevel(G_AdBuffData vBuff)
    {
        Player.a_vUserADData.GetAdBuffData(vBuff.a_iID, out var vRecord);
        return vRecord.m_iLevel;
    }

    public void AddBuffStatus(G_AdBuffData? vBuff)
    {
        if (vBuff is null || m_vApplyBuffId.ContainsKey(vBuff.a_iID))
            return;
        float fValue = G_Calculator.GetEffectStatValue(GetLevel(vBuff), vBuff.a_fValue, vBuff.a_fLevelupGrowValue);
        m_vApplyBuffId.Add(vBuff.a_iID, fValue);
        AddEffectStatus(1, vBuff.a_eType, fValue, 0);
        G_StatSet.Of(vBuff.a_eType).Push(bSpeeds: false);
        News.BattlePowerChanged();
    }

    public void SubBuffStatus(G_AdBuffData? vBuff)
    {
        if (Remove(vBuff))
            News.BattlePowerChanged();
    }

    public void SubBuffStatus(int iBuffID) => SubBuffStatus(Row<G_AdBuffData>(iBuffID));

    /// <summary>Takes off a running buff that has just levelled up, so that it can be added at its new level.</summary>
    public bool SubBeforeBuffStatus(G_AdBuffData? vBuff) => vBuff is not null && GetLevel(vBuff) > 1 && Remove(vBuff);

    bool Remove(G_AdBuffData? vBuff)
    {
        if (vBuff is null || !m_vApplyBuffId.Remove(vBuff.a_iID, out float fValue))
            return false;
        SubEffectStatus(1, vBuff.a_eType, fValue, 0);
        G_StatSet.Of(vBuff.a_eType).Push(bSpeeds: false);
        return true;
    }
}
