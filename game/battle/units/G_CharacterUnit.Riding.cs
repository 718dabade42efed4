namespace Lanternfall;

public partial class G_CharacterUnit
{
    public void AddRidePoint() { }
    public void ChangePetRiding(bool bRide) { }

    /// <summary>False, without any change, unless the character is walking.</summary>
    public bool StartDash() => false;
}
