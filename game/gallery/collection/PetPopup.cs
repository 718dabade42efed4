namespace Lanternfall.Gallery;

/// <summary>All pets beside those that go along.</summary>
sealed class PetPopup : CollectionScene
{
    protected override void Play()
    {
        OpenPets();
        Check("a stall for each", () => Pets.Object.GetComponentsBelow<G_Mirt_UIPetItem>().Count == AllPets.Count);
    }
}
