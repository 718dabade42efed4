namespace Lanternfall.Gallery;

/// <summary>Every figure there is, side by side.</summary>
sealed class Figures : GalleryScene
{
    const int PerLine = 16;

    /// <summary>Drawn only on others, or as large as the screen.</summary>
    static readonly string[] m_arrayLeftOut = ["weapon", "dust", "title"];

    readonly List<Figure> m_listFigures = [];

    protected override void Build()
    {
        var arrayNames = Host.Current.Resources.Folders.Select(f => Path.Combine(f, "figures")).Where(Directory.Exists)
            .SelectMany(f => Directory.EnumerateFiles(f, "*.json")).Select(f => Path.GetFileNameWithoutExtension(f)!)
            .Except(m_arrayLeftOut).Order(StringComparer.Ordinal).ToArray();
        Show("""<Box color="8d93ba" margin="0"/>""");
        float fWidth = 1260f / PerLine, fHeight = 714f / ((arrayNames.Length + PerLine - 1) / PerLine);
        for (int i = 0; i < arrayNames.Length; i++)
            Place(arrayNames[i], new Vector3((i % PerLine + 0.5f) * fWidth - 630, 357 - (i / PerLine + 1) * fHeight, 0), fWidth, fHeight);
        foreach (var strMotion in new[] { "idle", "run", "atk", "die" })
        {
            Step(strMotion, () => PlayAll(strMotion));
            Pause(1);
        }
        Step("idle", () => PlayAll("idle"));
        Pause(0.3f);
    }

    /// <summary>A name in small letters, smaller still where there is no room.</summary>
    internal static string Caption(string strName, float fWidth)
    {
        float fSize = MathF.Min(12, 12 * (fWidth - 6) / Fonts.Width(strName, FontFace.Numbers, 12));
        return FormattableString.Invariant($"""<Group><Label style="small" text="{strName}" fontSize="{fSize:0.0}" shift="0 8"/></Group>""");
    }

    void Place(string strName, Vector3 vPlace, float fWidth, float fHeight)
    {
        var vCell = Show(Caption(strName, fWidth));
        vCell.LocalPosition = vPlace;
        var vFigure = new SceneObject(strName, vCell) { LocalPosition = new Vector3(0, 20, 0) }.AddComponent<Figure>();
        vFigure.Data = strName;
        // Bosses are four times as high as the smallest.
        vFigure.Object.LocalScale = new Vector3(MathF.Min(fWidth / vFigure.Size.X, (fHeight - 24) / vFigure.Size.Y));
        m_listFigures.Add(vFigure);
        vFigure.Play(0, "idle", true);
    }

    /// <summary>Heroes and mounts have several attacks.</summary>
    void PlayAll(string strMotion)
    {
        foreach (var vFigure in m_listFigures)
            if (vFigure.Has(strMotion))
                vFigure.Play(0, strMotion, strMotion != "die");
            else if (vFigure.Has(strMotion + "_1"))
                vFigure.Play(0, strMotion + "_1", true);
    }
}
