namespace Lanternfall;

/// <summary>The leading pet, which roams beside the character until it is ridden.</summary>
public class G_PetUnit : G_UnitBase
{
    /// <param name="iPetID">0 for none.</param>
    public void Init(int iPetID) { }
    public void UpdatePetShape() { }

    /// <summary>False when the character mounts it, true when it gets off.</summary>
    public void SetActive(bool bState) { }
    public int GetPetID() => 0;
}
