using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>Textures, one shader and one vertex buffer: all that the game asks of OpenGL.</summary>
internal sealed unsafe class GraphicsCard : ITextures, IDisposable
{
    // Vertices of one call are numbered with 16 bits.
    const int MostQuads = 16384;

    const int Float = 0x1406, UnsignedByte = 0x1401;
    const int MagFilter = 0x2800, MinFilter = 0x2801, WrapS = 0x2802, WrapT = 0x2803;
    const int Linear = 0x2601, Repeat = 0x2901, ClampToEdge = 0x812F;

    const string VertexShader = """
        #version 330
        layout(location = 0) in vec2 at;
        layout(location = 1) in vec2 texel;
        layout(location = 2) in vec4 tint;
        layout(location = 3) in vec4 look;
        uniform vec2 target;
        out vec2 texelAt;
        out vec4 tintAt;
        out vec2 lookAt;
        void main()
        {
            texelAt = texel;
            tintAt = tint;
            lookAt = look.xy;
            gl_Position = vec4(2.0 * at.x / target.x - 1.0, 1.0 - 2.0 * at.y / target.y, 0.0, 1.0);
        }
        """;

    const string FragmentShader = """
        #version 330
        in vec2 texelAt;
        in vec4 tintAt;
        in vec2 lookAt;
        uniform sampler2D page;
        out vec4 color;
        void main()
        {
            vec4 own = SAMPLE;
            vec3 shade = mix(own.rgb, own.aaa, lookAt.x);
            shade = mix(shade, vec3(dot(shade, vec3(0.299, 0.587, 0.114))), lookAt.y);
            color = vec4(shade, own.a) * tintAt;
        }
        """;

    /// <summary>For what lies pixel on pixel.</summary>
    const string Plain = "texture(page, texelAt)";

    /// <summary>The mean of four places within the pixel: for what is turned and was drawn larger than it is shown.</summary>
    const string Fine = "(texture(page, texelAt + a + b) + texture(page, texelAt + a - b) + texture(page, texelAt - a + b) + texture(page, texelAt - a - b)) * 0.25";

    sealed class Shader
    {
        public readonly uint Program;
        readonly int target;

        public Shader(string sample)
        {
            string fragment = FragmentShader.Replace("vec4 own", "vec2 a = dFdx(texelAt) * 0.25, b = dFdy(texelAt) * 0.25;\n    vec4 own").Replace("SAMPLE", sample);
            using var vertexCode = VertexShader.ToUtf8Buffer();
            using var fragmentCode = fragment.ToUtf8Buffer();
            Program = Rlgl.LoadShaderCode(vertexCode.AsPointer(), fragmentCode.AsPointer());
            using var name = "target".ToUtf8Buffer();
            target = Rlgl.GetLocationUniform(Program, name.AsPointer());
        }

        public void Use(int width, int height)
        {
            var size = new Vector2(width, height);
            Rlgl.EnableShader(Program);
            Rlgl.SetUniform(target, &size, (int)ShaderUniformDataType.Vec2, 1);
        }
    }

    readonly Shader plain = new(Plain), fine = new(Fine);
    readonly uint vertexArray, vertexBuffer, indexBuffer;

    public GraphicsCard()
    {
        vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(vertexArray);
        vertexBuffer = Rlgl.LoadVertexBuffer(null, MostQuads * 4 * sizeof(Vertex), true);
        SetAttribute(0, 2, Float, false, 0);
        SetAttribute(1, 2, Float, false, 8);
        SetAttribute(2, 4, UnsignedByte, true, 16);
        SetAttribute(3, 4, UnsignedByte, true, 20);
        var indices = new ushort[MostQuads * 6];
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
        fixed (ushort* start = indices)
            indexBuffer = Rlgl.LoadVertexBufferElement(start, indices.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    static void SetAttribute(uint index, int count, int type, bool normalized, int offset)
    {
        Rlgl.SetVertexAttribute(index, count, type, normalized, sizeof(Vertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }

    public uint MakeTexture(int width, int height, ReadOnlySpan<byte> pixels, bool repeat)
    {
        fixed (byte* start = pixels)
        {
            uint texture = Rlgl.LoadTexture(start, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
            Smooth(texture, repeat);
            return texture;
        }
    }

    static void Smooth(uint texture, bool repeat)
    {
        Rlgl.TextureParameters(texture, MagFilter, Linear);
        Rlgl.TextureParameters(texture, MinFilter, Linear);
        Rlgl.TextureParameters(texture, WrapS, repeat ? Repeat : ClampToEdge);
        Rlgl.TextureParameters(texture, WrapT, ClampToEdge);
    }

    public void Update(uint texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* start = pixels)
            Rlgl.UpdateTexture(texture, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, start);
    }

    public void DeleteTexture(uint texture) => Rlgl.UnloadTexture(texture);

    /// <summary>A texture that can be drawn into, see <see cref="Draw"/>.</summary>
    public (uint Frame, uint Texture) MakeTarget(int width, int height)
    {
        uint texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        Smooth(texture, repeat: false);
        uint frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        return (frame, texture);
    }

    public void DeleteTarget((uint Frame, uint Texture) what)
    {
        Rlgl.UnloadFramebuffer(what.Frame);
        Rlgl.UnloadTexture(what.Texture);
    }

    /// <param name="frame">Of a target of that size; 0 is the window.</param>
    /// <param name="area">The part of the target that is drawn to, in pixels from its lower left corner.</param>
    public void Draw(QuadBuffer quads, uint frame, (int X, int Y, int Width, int Height) area)
    {
        // What the library itself has gathered comes first.
        Rlgl.DrawRenderBatchActive();
        if (frame != 0)
        {
            Rlgl.EnableFramebuffer(frame);
            Rlgl.ClearColor(0, 0, 0, 0);
            Rlgl.ClearScreenBuffers();
        }
        Rlgl.Viewport(area.X, area.Y, area.Width, area.Height);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(vertexArray);
        for (int first = 0; first < quads.Count; first += MostQuads)
            Draw(quads, first, Math.Min(MostQuads, quads.Count - first), area);
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        if (frame != 0)
            Rlgl.DisableFramebuffer();
    }

    void Draw(QuadBuffer quads, int first, int count, (int X, int Y, int Width, int Height) area)
    {
        fixed (Vertex* start = quads.Vertices)
            Rlgl.UpdateVertexBuffer(vertexBuffer, start + first * 4, count * 4 * sizeof(Vertex), 0);
        Shader? used = null;
        foreach (ref readonly var run in quads.Runs)
        {
            int from = Math.Max(run.First, first), end = Math.Min(run.First + run.Count, first + count);
            if (from >= end)
                continue;
            if (run.Clip.Width == 0)
                Rlgl.DisableScissorTest();
            else
            {
                Rlgl.EnableScissorTest();
                Rlgl.Scissor(area.X + run.Clip.X, area.Y + area.Height - run.Clip.Y - run.Clip.Height, run.Clip.Width, run.Clip.Height);
            }
            if (used != (run.Fine ? fine : plain))
                (used = run.Fine ? fine : plain).Use(area.Width, area.Height);
            Rlgl.EnableTexture(run.Texture);
            Rlgl.DrawVertexArrayElements((from - first) * 6, (end - from) * 6, null);
        }
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(vertexArray);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
        Rlgl.UnloadShaderProgram(plain.Program);
        Rlgl.UnloadShaderProgram(fine.Program);
    }
}
