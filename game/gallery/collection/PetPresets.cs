/*
 * Touches equip on the pet at index 11, which is owned but not among the two that already go
 * along.
 */
namespace Lanternfall.Gallery;

/// <summary>Who goes along?</summary>
sealed class PetPresets : CollectionScene
{
    protected override void Play()
    {
        OpenPets();
        Step("touch a pet", () => Pets.OnTouchedListItem(AllPets[11]));
        Step("take it along", () => Part<G_Mirt_UIPetDetailView>(Pets).OnTouchedEquip());
        Pause(0.5f);
    }
}
