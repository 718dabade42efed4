/*
 * Adds up the wake-up effects of the woken wings in the player's record and pushes the stats
 * concerned once, after the last wing.
 */
namespace Lanternfall;

/// <summary>What woken wings give, worn or not. It doesn't grow with their level.</summary>
public class G_WakeupEffectStatus : G_BaseObjectStatus
{
    public override void UpdateStatus() => UpdateWing();

    public void UpdateWing()
    {
        // The effects are added below, so without this a second call would count them twice.
        Clear();
        var vChanged = new G_StatSet();
        foreach (var vWing in Player.a_vUserEquipmentData.m_dicWings.Values)
            if (vWing is { m_iCount: >= 0, m_bIsWakeup: true } && Row<G_WingData>(vWing.m_iID) is { } vRow)
            {
                AddBaseStatus(vRow.a_eWakeupEffectStatType, vRow.a_fWakeupEffectValue);
                vChanged.Add(vRow.a_eWakeupEffectStatType);
            }
        vChanged.Push(bSpeeds: true);
    }
}
