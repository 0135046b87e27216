using System.Numerics;
using System.Text;
using Engine;

namespace Desktop;

/// <summary>
/// One shader for all formulas, in five sizes by how many textures a call needs: a software rasteriser reads every texture that
/// the shader could choose.
/// </summary>
unsafe partial class Renderer
{
    readonly record struct Ready(uint Name, int Screen);

    readonly Dictionary<int, Ready> programs = [];

    const string Corners = """
        #version 330 core
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec2 spot;
        layout(location = 2) in vec4 colour;
        layout(location = 3) in vec4 second;
        layout(location = 4) in uvec4 how;
        uniform vec2 screen;
        out vec2 at;
        out vec4 ink;
        out vec4 more;
        flat out uint slot;
        flat out uint formula;
        flat out vec4 stain;
        void main()
        {
            gl_Position = vec4((place.x / screen.x * 2.0 - 1.0) * place.z, (1.0 - place.y / screen.y * 2.0) * place.z, 0.0, place.z);
            at = spot; ink = colour; more = second; slot = how.x; formula = how.y;
            stain = vec4(float(how.z >> 5u) / 7.0, float(how.z >> 2u & 7u) / 7.0, float(how.z & 3u) / 3.0, float(how.w) / 255.0);
        }
        """;

    const string Fragments = """
        #version 330 core
        uniform sampler2D papers[COUNT];
        uniform vec2 screen;
        in vec2 at;
        in vec4 ink;
        in vec4 more;
        flat in uint slot;
        flat in uint formula;
        flat in vec4 stain;
        out vec4 seen;

        vec4 read(vec2 at)
        {
        READ
        }

        float chance(vec2 at) { return fract(sin(dot(at, vec2(12.99, 78.23))) * 43758.5); }

        float cloud(vec2 at)
        {
            vec2 cell = floor(at), way = fract(at);
            way *= way * (3.0 - 2.0 * way);
            return mix(mix(chance(cell), chance(cell + vec2(1, 0)), way.x), mix(chance(cell + vec2(0, 1)), chance(cell + 1.0), way.x), way.y);
        }

        // by the place on the screen: what lies behind a part burns with it. How far it has come at a corner is worked out in Actor.Burn,
        // which counts from -1.3 to 1.3
        vec4 burn(vec4 c)
        {
            vec2 spot = mat2(0.8, 0.6, -0.6, 0.8) * gl_FragCoord.xy / screen.y * 56.0;
            float left = 0.55 * cloud(spot) + 0.45 * cloud(mat2(1.2, 1.9, -1.9, 1.2) * spot) + 1.3 - more.g * 2.6;
            float glow = 1.0 - smoothstep(0.0, 0.2, left);
            c = mix(c, c.a * vec4(1.0, 0.62 + 0.35 * glow, 0.16 + 0.6 * glow * glow, 1.0 - 0.5 * glow), smoothstep(0.0, 0.5, glow));
            return c * smoothstep(0.0, 0.06, left);
        }

        vec4 picture(vec4 t)
        {
            vec4 c = t * vec4(ink.rgb * ink.a, ink.a);
            c.rgb = mix(c.rgb, vec3(dot(c.rgb, vec3(0.3, 0.6, 0.1))), more.b);
            c.rgb = mix(c.rgb, stain.rgb * c.a, stain.a);
            c.rgb = mix(c.rgb, vec3(c.a), more.r);
            if (more.g > 0.0) c = burn(c);
            return vec4(c.rgb, c.a * (1.0 - more.a));
        }

        void main()
        {
            if (formula == 3u) { seen = vec4(ink.rgb * ink.a, ink.a); return; }
            vec4 t = read(at);
            if (formula == 0u) seen = picture(t);
            else if (formula == 1u) seen = vec4(ink.rgb * t.a + (more.rgb - ink.rgb) * t.rgb, t.a * (1.0 - more.a)) * ink.a;
            else seen = vec4(ink.rgb, 1.0) * ink.a * t.r + vec4(more.rgb, 1.0) * more.a * t.a * (1.0 - (ink.a > 0.0 ? t.r : 0.0));
        }
        """;

    Vector2 told;
    int current = -1;

    void Use(int textures, Vector2 screen)
    {
        int size = textures <= 1 ? 1 : (int)BitOperations.RoundUpToPowerOf2((uint)textures);
        if (size == current && screen == told) return;
        if (!programs.TryGetValue(size, out var program)) programs[size] = program = Build(size);
        Gl.UseProgram(program.Name);
        Gl.Uniform2f(program.Screen, screen.X, screen.Y);
        (current, told) = (size, screen);
    }

    /// <summary>Frames between two shaders that nobody has asked for yet.</summary>
    const int Apart = 8;

    /// <summary>The next size that is missing: a screen that needs it shall not wait for the driver's compiler.</summary>
    void BuildAhead()
    {
        int size = 1;
        while (size <= Batch.Room && programs.ContainsKey(size)) size *= 2;
        if (size > Batch.Room) return;
        programs[size] = Build(size);
        current = -1;
    }

    static Ready Build(int textures)
    {
        // a little sharper than the rule asks for: ink stays ink in a small window
        const string take = "return texture(papers[{0}], at, -0.7);";
        var read = new StringBuilder();
        for (int i = 0; i < textures - 1; i++) read.AppendLine($"if (slot == {i}u) {string.Format(take, i)}");
        read.AppendFormat(take, textures - 1);

        uint name = Gl.CreateProgram();
        Compile(name, Gl.VertexShader, Corners);
        Compile(name, Gl.FragmentShader, Fragments.Replace("COUNT", textures.ToString()).Replace("READ", read.ToString()));
        Gl.LinkProgram(name);
        int fine; Gl.GetProgramiv(name, Gl.LinkStatus, &fine);
        if (fine == 0) throw new Trouble("The graphics driver refuses the shader: " + Report(name, Gl.GetProgramInfoLog));

        Gl.UseProgram(name);
        int* units = stackalloc int[textures];
        for (int i = 0; i < textures; i++) units[i] = i;
        Gl.Uniform1iv(Place(name, "papers"), textures, units);
        return new(name, Place(name, "screen"));
    }

    static void Compile(uint program, uint kind, string text)
    {
        uint shader = Gl.CreateShader(kind);
        var bytes = Encoding.ASCII.GetBytes(text);
        int length = bytes.Length, fine;
        fixed (byte* first = bytes) { byte* start = first; Gl.ShaderSource(shader, 1, &start, &length); }
        Gl.CompileShader(shader);
        Gl.GetShaderiv(shader, Gl.CompileStatus, &fine);
        if (fine == 0) throw new Trouble("The graphics driver refuses the shader: " + Report(shader, Gl.GetShaderInfoLog));
        Gl.AttachShader(program, shader);
        Gl.DeleteShader(shader);
    }

    static int Place(uint program, string uniform)
    {
        fixed (byte* name = Encoding.ASCII.GetBytes(uniform + "\0")) return Gl.GetUniformLocation(program, name);
    }

    static string Report(uint name, delegate* unmanaged<uint, int, int*, byte*, void> ask)
    {
        var text = new byte[2000]; int length;
        fixed (byte* first = text) ask(name, text.Length, &length, first);
        return Encoding.ASCII.GetString(text, 0, length).ReplaceLineEndings(" ");
    }
}
