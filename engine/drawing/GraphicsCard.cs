using Silk.NET.OpenGL;

namespace Lanternfall.Engine;

/// <summary>
/// What can be drawn into. Without depth, which machines that have no graphics card draw much faster. Like all textures it has
/// its first row at the top; only the window has it at the bottom.
/// </summary>
/// <param name="Y">Rows of the window below it.</param>
internal readonly record struct Target(uint Frame, uint Texture, int Width, int Height, int Y = 0)
{
    public static Target Window(int width, int height, int y = 0) => new(0, 0, width, height, y);
    public bool IsWindow => Frame == 0;
}

/// <summary>Textures, few shaders and one vertex buffer: all that the game asks of OpenGL.</summary>
internal sealed unsafe class GraphicsCard : ITextures, IDisposable
{
    // Vertices of one call are numbered with 16 bits.
    const int MostQuads = 16384;

    /// <summary>Mesa works on half as many batches at once.</summary>
    const int MostHeld = 128;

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
    const string Fine = Mean + "color = own * tintAt;";
    const string FineToned = Mean + Tone;

    const string Mean = """
        vec2 aside = (dFdx(texelAt) - dFdy(texelAt) * target.z) * 0.25;
        vec4 own = (texture(page, texelAt + aside) + texture(page, texelAt - aside)) * 0.5;
        """;

    const string Tone = """
        vec3 shade = mix(own.rgb, own.aaa, lookAt.x);
        shade = mix(shade, vec3(dot(shade, vec3(0.299, 0.587, 0.114))), lookAt.y);
        color = vec4(shade, own.a) * tintAt;
        """;

    sealed class Shader
    {
        readonly GL gl;
        readonly int target;
        public readonly uint Program;

        public Shader(GL gl, string code)
        {
            this.gl = gl;
            Program = gl.CreateProgram();
            uint vertex = Compile(ShaderType.VertexShader, VertexShader), fragment = Compile(ShaderType.FragmentShader, FragmentShader.Replace("CODE", code));
            gl.LinkProgram(Program);
            if (gl.GetProgram(Program, ProgramPropertyARB.LinkStatus) == 0)
                Log.Error($"Shader: {gl.GetProgramInfoLog(Program)}");
            gl.DeleteShader(vertex);
            gl.DeleteShader(fragment);
            target = gl.GetUniformLocation(Program, "target");
        }

        uint Compile(ShaderType type, string code)
        {
            uint shader = gl.CreateShader(type);
            gl.ShaderSource(shader, code);
            gl.CompileShader(shader);
            gl.AttachShader(Program, shader);
            return shader;
        }

        public void Use(in Target on)
        {
            gl.UseProgram(Program);
            // The third number turns the picture the right way up.
            gl.Uniform3(target, on.Width, on.Height, on.IsWindow ? -1f : 1f);
        }
    }

    readonly GL gl;
    readonly Shader copied, tinted, toned, fine, fineToned;
    readonly uint vertexArray, vertexBuffer, indexBuffer;

    /// <summary>Null where a graphics card draws.</summary>
    readonly Queue<nint>? held;

    public GraphicsCard(GL gl)
    {
        this.gl = gl;
        if (gl.GetStringS(StringName.Renderer).Contains("llvmpipe"))
            held = [];
        (copied, tinted, toned, fine, fineToned) = (new(gl, Copied), new(gl, Tinted), new(gl, Toned), new(gl, Fine), new(gl, FineToned));
        vertexArray = gl.GenVertexArray();
        gl.BindVertexArray(vertexArray);
        vertexBuffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(MostQuads * 4 * sizeof(Vertex)), null, BufferUsageARB.DynamicDraw);
        SetAttribute(0, 2, VertexAttribPointerType.Float, 0);
        SetAttribute(1, 2, VertexAttribPointerType.Float, 8);
        SetAttribute(2, 4, VertexAttribPointerType.UnsignedByte, 16);
        SetAttribute(3, 4, VertexAttribPointerType.UnsignedByte, 20);
        var indices = new ushort[MostQuads * 6];
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);
        indexBuffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffer);
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
        // Opacity is multiplied in already.
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
    }

    void SetAttribute(uint index, int count, VertexAttribPointerType type, int offset)
    {
        gl.VertexAttribPointer(index, count, type, normalized: type == VertexAttribPointerType.UnsignedByte, (uint)sizeof(Vertex), (void*)offset);
        gl.EnableVertexAttribArray(index);
    }

    public uint MakeTexture(int width, int height, ReadOnlySpan<byte> pixels, bool repeat)
    {
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        fixed (byte* start = pixels)
            gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba, (uint)width, (uint)height, 0, PixelFormat.Bgra, PixelType.UnsignedByte, start);
        SetParameter(TextureParameterName.TextureMagFilter, GLEnum.Linear);
        SetParameter(TextureParameterName.TextureMinFilter, GLEnum.Linear);
        SetParameter(TextureParameterName.TextureWrapS, repeat ? GLEnum.Repeat : GLEnum.ClampToEdge);
        SetParameter(TextureParameterName.TextureWrapT, GLEnum.ClampToEdge);
        return texture;
    }

    void SetParameter(TextureParameterName name, GLEnum value) => gl.TexParameter(TextureTarget.Texture2D, name, (int)value);

    public void Update(uint texture, int x, int y, int width, int height, ReadOnlySpan<byte> pixels)
    {
        gl.BindTexture(TextureTarget.Texture2D, texture);
        fixed (byte* start = pixels)
            gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, PixelFormat.Bgra, PixelType.UnsignedByte, start);
    }

    /// <summary>PERF: a page of 64 MB is emptied where it lies, not overwritten from here.</summary>
    public void Wipe(uint texture)
    {
        uint frame = MakeFrame(texture);
        Clear(default);
        HoldBatch();
        gl.DeleteFramebuffer(frame);
    }

    public void DeleteTexture(uint texture) => gl.DeleteTexture(texture);

    public Target MakeTarget(int width, int height, ReadOnlySpan<byte> pixels = default)
    {
        uint texture = MakeTexture(width, height, pixels, repeat: false);
        return new Target(MakeFrame(texture), texture, width, height);
    }

    /// <summary>What is drawn from now on lands in the texture.</summary>
    uint MakeFrame(uint texture)
    {
        uint frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
        return frame;
    }

    /// <summary>Harmless for one that was never made.</summary>
    public void DeleteTarget(Target target)
    {
        gl.DeleteFramebuffer(target.Frame);
        gl.DeleteTexture(target.Texture);
    }

    /// <param name="ground">What the target shows where nothing is drawn.</param>
    public void Draw(QuadBuffer quads, in Target target, Color ground)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.Frame);
        gl.Viewport(0, target.Y, (uint)target.Width, (uint)target.Height);
        Clear(ground);
        gl.BindVertexArray(vertexArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertexBuffer);
        for (int first = 0; first < quads.Count; first += MostQuads)
            Draw(quads, first, Math.Min(MostQuads, quads.Count - first), target);
        gl.Disable(EnableCap.ScissorTest);
        HoldBatch();
    }

    void Draw(QuadBuffer quads, int first, int count, in Target target)
    {
        gl.BufferSubData(BufferTargetARB.ArrayBuffer, 0, quads.Vertices.Slice(first * 4, count * 4));
        Shader? used = null;
        int batch = 0;
        foreach (ref readonly var run in quads.Runs)
        {
            int from = Math.Max(run.First, first), end = Math.Min(run.First + run.Count, first + count);
            if (from >= end)
                continue;
            // A graphics card gains nothing by batches, and would be interrupted for each figure that fades.
            if (held is not null && batch != run.Batch)
            {
                gl.Flush();
                HoldBatch();
                batch = run.Batch;
            }
            Switch(EnableCap.ScissorTest, run.Clip.Width != 0);
            if (run.Clip.Width != 0)
                gl.Scissor(run.Clip.X, target.IsWindow ? target.Y + target.Height - run.Clip.Y - run.Clip.Height : run.Clip.Y, (uint)run.Clip.Width, (uint)run.Clip.Height);
            var shader = run.Shading switch { Shading.Solid or Shading.Copied => copied, Shading.Tinted => tinted, Shading.Toned => toned, Shading.Fine => fine, _ => fineToned };
            if (used != shader)
                (used = shader).Use(target);
            Switch(EnableCap.Blend, run.Shading != Shading.Solid);
            gl.BindTexture(TextureTarget.Texture2D, run.Texture);
            gl.DrawElements(PrimitiveType.Triangles, (uint)(end - from) * 6, DrawElementsType.UnsignedShort, (void*)((from - first) * 6 * sizeof(ushort)));
        }
    }

    /// <summary>
    /// To be called after whatever is drawn in one go. Mesa, which draws where there is no graphics card, frees a finished batch
    /// together with its lock, while a thread may still be about to open that: it wrote zeros into memory that was others' by then,
    /// and once in hundreds of hours the game fell. What is held stays.
    /// </summary>
    void HoldBatch()
    {
        if (held is null)
            return;
        held.Enqueue(gl.FenceSync(SyncCondition.SyncGpuCommandsComplete, SyncBehaviorFlags.None));
        if (held.Count > MostHeld)
            gl.DeleteSync(held.Dequeue());
    }

    void Switch(EnableCap ability, bool on)
    {
        if (on)
            gl.Enable(ability);
        else
            gl.Disable(ability);
    }

    void Clear(Color ground)
    {
        gl.ClearColor(ground.R, ground.G, ground.B, ground.A);
        gl.Clear(ClearBufferMask.ColorBufferBit);
    }

    /// <summary>
    /// Copies what has been drawn over a part of the window, whose lower left corner is at x and y.
    /// PERF: a window without a graphics card lies in memory from the top down, as the frame does. To copy rows as they lie
    /// takes a seventh of the work of turning them about.
    /// </summary>
    public void Show(in Target picture, int x, int y, int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, picture.Frame);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.BlitFramebuffer(0, 0, picture.Width, picture.Height, x, y + height, x + width, y, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        HoldBatch();
    }

    /// <summary>What the window shows, before it is shown.</summary>
    public Pixels ReadWindow(int width, int height)
    {
        var picture = new Pixels(width, height, default);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        for (int row = 0; row < height; row++)
            fixed (byte* start = picture.Rows(row, 1))
                gl.ReadPixels(0, height - 1 - row, (uint)width, 1, PixelFormat.Bgra, PixelType.UnsignedByte, start);
        return picture;
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(vertexArray);
        gl.DeleteBuffer(vertexBuffer);
        gl.DeleteBuffer(indexBuffer);
        foreach (var shader in (ReadOnlySpan<Shader>)[copied, tinted, toned, fine, fineToned])
            gl.DeleteProgram(shader.Program);
    }
}
