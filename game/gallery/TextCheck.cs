namespace Lanternfall.Gallery;

/// <summary>Plays the gallery in one language, each scene in a window of another shape, and names the texts that are larger than their room.</summary>
static class TextCheck
{
    /// <summary>Width over height: an old screen, a usual one, a very wide one.</summary>
    static readonly float[] arrayShape = [4f / 3, 16f / 9, 21f / 9];

    /// <returns>What the process answers: 1 when there is such a text.</returns>
    public static int Run(string strLanguage, string? strScene)
    {
        var vFaults = new SortedSet<string>(StringComparer.Ordinal);
        // Languages begin with another shape, so that each scene meets all of them.
        int iFirst = strLanguage.Sum(c => c);
        foreach (var (i, vType) in GalleryScene.All.Index())
            if (strScene is null || vType.Name.Equals(strScene, StringComparison.OrdinalIgnoreCase))
                Play(vType.Name, new ShapedDevice(strLanguage, arrayShape[(i + iFirst) % arrayShape.Length]), vFaults);
        foreach (string strFault in vFaults)
            Console.WriteLine(strFault);
        return vFaults.Count > 0 ? 1 : 0;
    }

    static void Play(string strScene, Device vDevice, SortedSet<string> vFaults)
    {
        using var vHost = new HeadlessHost(GameFolders.Resources, device: vDevice);
        G_Managers.Create();
        var vScene = GalleryScene.Make(strScene);
        if (!vScene.FitsItsTexts)
            return;
        vScene.Start();
        vHost.Run(0.1);
        Look();
        foreach (var vStep in vScene.Steps)
        {
            vStep.Action?.Invoke();
            vHost.Run(vStep.Seconds);
            Look();
        }

        void Look()
        {
            foreach (var vLabel in Scenes.Loaded.SelectMany(v => v.Roots).SelectMany(v => v.GetComponentsBelow<Label>()))
                // Players and the town crier write as much as they like.
                if (vLabel is { Literal: false, TooLong: true })
                    vFaults.Add($"{strScene}, {vDevice.Language}, {vDevice.Aspect:0.00}: {vLabel.Object}: \"{vLabel.Text}\"");
        }
    }

    sealed class ShapedDevice(string strLanguage, float fAspect) : Device
    {
        public override string Language { get; set; } = strLanguage;
        public override float Aspect => fAspect;
    }
}
