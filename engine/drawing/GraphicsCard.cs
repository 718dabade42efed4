using Raylib_cs;

namespace Lanternfall.Engine;

/// <summary>
/// What can be drawn into. Without depth, which machines that have no graphics card draw much faster. Like all textures it has
/// its first row at the top; only the window has it at the bottom.
/// </summary>
internal readonly record struct Target(uint Frame, uint Texture, int Width, int Height)
{
    public static Target Window(int width, int height) => new(0, 0, width, height);
    public bool IsWindow => Frame == 0;
}

/// <summary>Textures, few shaders and one vertex buffer: all that the game asks of OpenGL.</summary>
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
        uniform vec3 target;
        out vec2 texelAt;
        // Otherwise both may come to share a register, which slows down drawing without a graphics card or spoils its colours.
        noperspective out vec4 tintAt;
        out vec2 lookAt;
        void main()
        {
            texelAt = texel;
            tintAt = tint;
            lookAt = look.xy;
            gl_Position = vec4(2.0 * at.x / target.x - 1.0, (2.0 * at.y / target.y - 1.0) * target.z, 0.0, 1.0);
        }
        """;

    const string FragmentShader = """
        #version 330
        in vec2 texelAt;
        noperspective in vec4 tintAt;
        in vec2 lookAt;
        uniform sampler2D page;
        uniform vec3 target;
        out vec4 color;
        void main()
        {
            CODE
        }
        """;

    const string Copied = "color = texture(page, texelAt);";
    const string Tinted = "color = texture(page, texelAt) * tintAt;";
    const string Toned = "vec4 own = texture(page, texelAt);" + Tone;

    const string Fine = """
        vec2 aside = (dFdx(texelAt) - dFdy(texelAt) * target.z) * 0.25;
        vec4 own = (texture(page, texelAt + aside) + texture(page, texelAt - aside)) * 0.5;
        """ + Tone;

    const string Tone = """
        vec3 shade = mix(own.rgb, own.aaa, lookAt.x);
        shade = mix(shade, vec3(dot(shade, vec3(0.299, 0.587, 0.114))), lookAt.y);
        color = vec4(shade, own.a) * tintAt;
        """;

    sealed class Shader
    {
        public readonly uint Program;
        readonly int target;

        public Shader(string code)
        {
            using var vertexCode = VertexShader.ToUtf8Buffer();
            using var fragmentCode = FragmentShader.Replace("CODE", code).ToUtf8Buffer();
            Program = Rlgl.LoadShaderCode(vertexCode.AsPointer(), fragmentCode.AsPointer());
            using var name = "target".ToUtf8Buffer();
            target = Rlgl.GetLocationUniform(Program, name.AsPointer());
        }

        public void Use(in Target on)
        {
            // The third number turns the picture the right way up.
            var size = new Vector3(on.Width, on.Height, on.IsWindow ? -1 : 1);
            Rlgl.EnableShader(Program);
            Rlgl.SetUniform(target, &size, (int)ShaderUniformDataType.Vec3, 1);
        }
    }

    readonly Shader copied = new(Copied), tinted = new(Tinted), toned = new(Toned), fine = new(Fine);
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
            uint texture = OpenGL.MakeTexture(width, height, start);
            Rlgl.TextureParameters(texture, MagFilter, Linear);
            Rlgl.TextureParameters(texture, MinFilter, Linear);
            Rlgl.TextureParameters(texture, WrapS, repeat ? Repeat : ClampToEdge);
            Rlgl.TextureParameters(texture, WrapT, ClampToEdge);
            return texture;
        }
    }

    public void Update(uint texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* start = pixels)
            OpenGL.Update(texture, x, y, width, height, start);
    }

    /// <summary>PERF: a page of 64 MB is emptied where it lies, not overwritten from here.</summary>
    public void Wipe(uint texture)
    {
        uint frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(frame);
        Clear(default);
        Rlgl.UnloadFramebuffer(frame);
    }

    public void DeleteTexture(uint texture) => Rlgl.UnloadTexture(texture);

    public Target MakeTarget(int width, int height, ReadOnlySpan<byte> pixels = default)
    {
        uint texture = MakeTexture(width, height, pixels, repeat: false), frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        return new Target(frame, texture, width, height);
    }

    /// <summary>Harmless for one that was never made.</summary>
    public void DeleteTarget(Target target)
    {
        if (target.Frame == 0)
            return;
        Rlgl.UnloadFramebuffer(target.Frame);
        Rlgl.UnloadTexture(target.Texture);
    }

    /// <param name="ground">What the target shows where nothing is drawn.</param>
    public void Draw(QuadBuffer quads, in Target target, Color ground)
    {
        // What the library itself has gathered comes first.
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableFramebuffer(target.Frame);
        Clear(ground);
        Rlgl.Viewport(0, 0, target.Width, target.Height);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(vertexArray);
        for (int first = 0; first < quads.Count; first += MostQuads)
            Draw(quads, first, Math.Min(MostQuads, quads.Count - first), target);
        Rlgl.EnableColorBlend();
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableFramebuffer();
    }

    void Draw(QuadBuffer quads, int first, int count, in Target target)
    {
        fixed (Vertex* start = quads.Vertices)
            Rlgl.UpdateVertexBuffer(vertexBuffer, start + first * 4, count * 4 * sizeof(Vertex), 0);
        Shader? used = null;
        int batch = 0;
        foreach (ref readonly var run in quads.Runs)
        {
            int from = Math.Max(run.First, first), end = Math.Min(run.First + run.Count, first + count);
            if (from >= end)
                continue;
            if (batch != run.Batch)
            {
                OpenGL.Flush();
                batch = run.Batch;
            }
            if (run.Clip.Width == 0)
                Rlgl.DisableScissorTest();
            else
            {
                Rlgl.EnableScissorTest();
                Rlgl.Scissor(run.Clip.X, target.IsWindow ? target.Height - run.Clip.Y - run.Clip.Height : run.Clip.Y, run.Clip.Width, run.Clip.Height);
            }
            var shader = run.Shading switch { Shading.Solid or Shading.Copied => copied, Shading.Tinted => tinted, Shading.Toned => toned, _ => fine };
            if (used != shader)
                (used = shader).Use(target);
            if (run.Shading == Shading.Solid)
                Rlgl.DisableColorBlend();
            else
                Rlgl.EnableColorBlend();
            Rlgl.EnableTexture(run.Texture);
            Rlgl.DrawVertexArrayElements((from - first) * 6, (end - from) * 6, null);
        }
    }

    static void Clear(Color ground)
    {
        static byte Byte(float share) => (byte)(share * 255 + 0.5f);
        Rlgl.ClearColor(Byte(ground.R), Byte(ground.G), Byte(ground.B), Byte(ground.A));
        OpenGL.ClearColors();
    }

    /// <summary>Copies a picture that is as wide as the window into it.</summary>
    /// <param name="y">Rows below it, and as many above, that show the ground.</param>
    public void Show(in Target picture, int y, Color ground)
    {
        if (y > 0)
            Clear(ground);
        OpenGL.CopyToWindow(picture, 0, y, picture.Width, picture.Height);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(vertexArray);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
        foreach (var shader in (ReadOnlySpan<Shader>)[copied, tinted, toned, fine])
            Rlgl.UnloadShaderProgram(shader.Program);
    }
}
