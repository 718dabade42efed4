namespace Lanternfall.Gallery;

/// <summary>A scene for a new player, on the game's own tables and texts.</summary>
public abstract class PlayerScene : GalleryScene
{
    protected sealed override void Build()
    {
        GameWithoutTitle.LoadTables(GT_ServerIndex.KR);
        Fill();
    }

    protected abstract void Fill();

    /// <summary>What the label of that name says, somewhere below.</summary>
    protected static string? Text(Component vWidget, string strName) =>
        vWidget.Object.GetComponentsBelow<Label>(inactiveToo: true).Find(l => l.Name == strName)?.Text;
}
