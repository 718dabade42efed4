namespace Lanternfall.Gallery;

/// <summary>Every effect, again and again, each on a field of its own.</summary>
sealed class Effects : GalleryScene
{
    const int PerLine = 11;

    protected override void Build()
    {
        Show("""<Box color="d9c79f" margin="0"/>""");
        var arrayNames = Particles.All.ToArray();
        float fWidth = 1270f / PerLine, fHeight = 716f / ((arrayNames.Length + PerLine - 1) / PerLine);
        for (int i = 0; i < arrayNames.Length; i++)
        {
            var vCell = Show(Figures.Caption(arrayNames[i], fWidth));
            vCell.LocalPosition = new Vector3((i % PerLine + 0.5f) * fWidth - 635, 358 - (i / PerLine + 1) * fHeight, 0);
            // A skill fills half the screen.
            float fSize = arrayNames[i].StartsWith("skill_", StringComparison.Ordinal) ? 0.13f : 0.3f;
            var vParticles = new SceneObject(arrayNames[i], vCell) { LocalPosition = new Vector3(0, fHeight * 0.4f, 0), LocalScale = new Vector3(fSize) }.AddComponent<Particles>();
            (vParticles.Effect, vParticles.Loop, vParticles.Alone) = (arrayNames[i], true, true);
            vParticles.Play();
        }
        Pause(0.12f);
    }
}
