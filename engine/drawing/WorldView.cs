namespace Lanternfall.Engine;

/// <summary>Draws the world flat, as its cameras see it.</summary>
internal sealed class WorldView(ITextures textures)
{
    public void Draw(SceneTree tree, DrawList list) => _ = textures;
}
