namespace Lanternfall;

/// <summary>
/// The enchants of all wings in one container: the form from before each wing had its own. The character
/// counts them through <see cref="G_MirtEnchantStatus"/>.
/// </summary>
public class G_EnchantStatus : G_BaseObjectStatus
{
    public override void UpdateStatus()
    {
        base.UpdateStatus();
        G_AbilityStatus.AddLines(this, Player.a_vUserEquipmentData.m_dicWingEnchantDatas.Values.SelectMany(v => v)).Push(bSpeeds: true);
    }
}
