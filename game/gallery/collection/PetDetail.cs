namespace Lanternfall.Gallery;

/// <summary>One pet, out of its stall.</summary>
sealed class PetDetail : CollectionScene
{
    protected override void Play()
    {
        OpenPets();
        Step("touch a pet", () => Pets.OnTouchedListItem(AllPets[10]));
        Pause(0.5f);
    }
}
