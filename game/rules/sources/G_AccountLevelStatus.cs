namespace Lanternfall;

/// <summary>The one stat that the account's present level gives; earlier levels don't add up.</summary>
public class G_AccountLevelStatus : G_BaseObjectStatus
{
    G_StatSet m_vGiven;

    public override void UpdateStatus()
    {
        ResetStatus();
        var vChanged = m_vGiven;
        m_vGiven = default;
        int iLevel = Player.a_vUserAccountData.a_iLevel;
        if (Row<G_ExpAccountData>(iLevel) is { } vRow)
        {
            AddBaseStatus(vRow.a_eAccountLevelEffectStatType, vRow.a_fAccountLevelEffectStatValue);
            m_vGiven.Add(vRow.a_eAccountLevelEffectStatType);
        }
        vChanged.Add(m_vGiven);
        vChanged.Push(bSpeeds: true);
    }
}
