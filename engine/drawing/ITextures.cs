namespace Lanternfall.Engine;

/// <summary>Where the pages of an atlas are kept.</summary>
internal interface ITextures
{
    /// <param name="pixels">Four bytes each, blue first, with their opacity multiplied in, rows from the top; none for a texture that is filled later.</param>
    uint MakeTexture(int width, int height, ReadOnlySpan<byte> pixels, bool repeat);
    void Update(uint texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels);

    /// <summary>Leaves nothing of what it held.</summary>
    void Wipe(uint texture);
    void DeleteTexture(uint texture);
}
