namespace Lanternfall.Gallery;

/// <summary>The leader with the hero on its back.</summary>
sealed class PetRidden : CollectionScene
{
    protected override void Play()
    {
        Step("ride", () => Player.a_vUserLocalData.m_iPetPreviewType = 1);
        OpenPets();
    }
}
