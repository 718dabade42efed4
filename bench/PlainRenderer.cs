/*
 * Replays a picture of the game through SDL's own renderer in a second window. Take comes first:
 * it keeps the picture, converts its tints and copies textures not met before out of the game's
 * OpenGL context. Draw then shows that picture as often as asked. Two contexts live side by side,
 * so the constructor, Take and Draw call game.Use() after their SDL work to return to the game's.
 */
using Lanternfall.Engine;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Lanternfall.Bench;

/// <summary>Draws a picture of the game as a program does that leaves drawing to the library of the window, in a window as large.</summary>
sealed unsafe class PlainRenderer
{
    readonly DesktopWindow game;
    readonly SDL_Renderer* renderer;
    readonly Dictionary<uint, nint> textures = [];
    /// <summary>
    /// Two triangles for each quad: quad 1 gives 4, 5, 6 and 4, 6, 7. The table reaches for 16384
    /// quads, the most that one run may have.
    /// </summary>
    readonly int[] corners = [.. Enumerable.Range(0, 16384).SelectMany(i => (int[])[i * 4, i * 4 + 1, i * 4 + 2, i * 4, i * 4 + 2, i * 4 + 3])];
    QuadBuffer picture = new();
    SDL_FColor[] tints = [];

    public PlainRenderer(DesktopWindow game)
    {
        this.game = game;
        var window = SDL_CreateWindow("Plain renderer", game.Size.Width, game.Size.Height, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        renderer = SDL_CreateRenderer(window, "opengl");
        game.Use();
    }

    /// <summary>Copies all textures that the picture shows.</summary>
    public void Take(QuadBuffer picture)
    {
        this.picture = picture;
        tints = new SDL_FColor[picture.Vertices.Length];
        for (int i = 0; i < tints.Length; i++)
        {
            uint tint = picture.Vertices[i].Tint;
            // Red is the lowest byte and alpha the highest: 0x80FF0000 becomes r 0, g 0, b 1 and a
            // about 0.5.
            tints[i] = new SDL_FColor { r = (byte)tint / 255f, g = (byte)(tint >> 8) / 255f, b = (byte)(tint >> 16) / 255f, a = (tint >> 24) / 255f };
        }
        var gl = game.Graphics;
        foreach (ref readonly var run in picture.Runs)
            if (!textures.ContainsKey(run.Texture))
            {
                gl.BindTexture(TextureTarget.Texture2D, run.Texture);
                gl.GetTexLevelParameter(TextureTarget.Texture2D, 0, GetTextureParameter.TextureWidth, out int width);
                gl.GetTexLevelParameter(TextureTarget.Texture2D, 0, GetTextureParameter.TextureHeight, out int height);
                byte[] pixels = new byte[width * height * 4];
                fixed (byte* start = pixels)
                {
                    gl.GetTexImage(TextureTarget.Texture2D, 0, PixelFormat.Bgra, PixelType.UnsignedByte, start);
                    var texture = SDL_CreateTexture(renderer, SDL_PIXELFORMAT_BGRA32, SDL_TextureAccess.SDL_TEXTUREACCESS_STATIC, width, height);
                    SDL_UpdateTexture(texture, null, (nint)start, width * 4);
                    SDL_SetTextureBlendMode(texture, (SDL_BlendMode)SDL_BLENDMODE_BLEND_PREMULTIPLIED);
                    textures[run.Texture] = (nint)texture;
                }
                // The SDL calls above can leave the renderer's context current, but the next
                // texture has to be read from the game's.
                game.Use();
            }
    }

    public void Draw(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
            SDL_RenderClear(renderer);
            fixed (Vertex* vertices = picture.Vertices)
            fixed (SDL_FColor* colors = tints)
            fixed (int* indices = corners)
                foreach (ref readonly var run in picture.Runs)
                {
                    var first = vertices + run.First * 4;
                    // The vertex pointer starts at the run's first quad, so the indices count from
                    // 0 for each run. Position and texel lie in the same Vertex and advance by its
                    // size; the tints are an array of their own with the same numbering.
                    SDL_RenderGeometryRaw(renderer, (SDL_Texture*)textures[run.Texture], (float*)&first->At, sizeof(Vertex), colors + run.First * 4, sizeof(SDL_FColor),
                        (float*)&first->Texel, sizeof(Vertex), run.Count * 4, (nint)indices, run.Count * 6, sizeof(int));
                }
            SDL_RenderPresent(renderer);
        }
        game.Use();
    }
}
