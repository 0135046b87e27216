using System.Runtime.InteropServices;
using System.Text;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The part of OpenGL 3.3 that the renderer calls, by its own names. Nobody else uses it.</summary>
static unsafe class Gl
{
    public const uint
        Texture2D = 0x0DE1, Texture0 = 0x84C0, MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803,
        MaxLevel = 0x813D, SwizzleR = 0x8E42, SwizzleG = 0x8E43, SwizzleB = 0x8E44, SwizzleA = 0x8E45, Linear = 0x2601, LinearMipmapLinear = 0x2703, ClampToEdge = 0x812F, Repeat = 0x2901,
        Rgba = 0x1908, Rgba8 = 0x8058, Rg = 0x8227, Rg8 = 0x822B, Red = 0x1903, Green = 0x1904, UnpackAlignment = 0x0CF5, UnsignedByte = 0x1401, UnsignedShort = 0x1403, Float = 0x1406, MaxTextureSize = 0x0D33,
        ArrayBuffer = 0x8892, ElementArrayBuffer = 0x8893, StreamDraw = 0x88E0,
        VertexShader = 0x8B31, FragmentShader = 0x8B30, CompileStatus = 0x8B81, LinkStatus = 0x8B82,
        Triangles = 4, Blend = 0x0BE2, ScissorTest = 0x0C11, One = 1, OneMinusSourceAlpha = 0x0303, ColourBuffer = 0x4000,
        RendererName = 0x1F01;

#pragma warning disable CS0649 // Load fills them
    public static delegate* unmanaged<uint, void> Enable, CompileShader, LinkProgram, UseProgram, BindVertexArray, ActiveTexture, Clear, DeleteShader;
    public static delegate* unmanaged<uint, uint, void> BlendFunc, BindBuffer, BindTexture, AttachShader;
    public static delegate* unmanaged<int, int, int, int, void> Viewport, Scissor;
    public static delegate* unmanaged<float, float, float, float, void> ClearColor;
    public static delegate* unmanaged<int, uint*, void> GenBuffers, GenVertexArrays, GenTextures, DeleteTextures;
    public static delegate* unmanaged<uint, nint, void*, uint, void> BufferData;
    public static delegate* unmanaged<uint, nint, nint, void*, void> BufferSubData;
    public static delegate* unmanaged<uint, int, uint, byte, int, nint, void> VertexAttribPointer;
    public static delegate* unmanaged<uint, int, uint, int, nint, void> VertexAttribIPointer;
    public static delegate* unmanaged<uint, void> EnableVertexAttribArray;
    public static delegate* unmanaged<uint, uint> CreateShader;
    public static delegate* unmanaged<uint> CreateProgram;
    public static delegate* unmanaged<void> Flush, Finish;
    public static delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource;
    public static delegate* unmanaged<uint, uint, int*, void> GetShaderiv, GetProgramiv;
    public static delegate* unmanaged<uint, int, int*, byte*, void> GetShaderInfoLog, GetProgramInfoLog;
    public static delegate* unmanaged<uint, byte*, int> GetUniformLocation;
    public static delegate* unmanaged<int, float, float, void> Uniform2f;
    public static delegate* unmanaged<int, int, int*, void> Uniform1iv;
    public static delegate* unmanaged<uint, uint, int, void> TexParameteri;
    public static delegate* unmanaged<uint, int, void> PixelStorei;
    public static delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage2D;
    public static delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexSubImage2D;
    public static delegate* unmanaged<uint, int, uint, nint, int, void> DrawElementsBaseVertex;
    /// <summary>Newer than the rest, and null where it is missing.</summary>
    public static delegate* unmanaged<uint, int, uint, int, int, void> TexStorage2D;
    public static delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels;
    public static delegate* unmanaged<uint, int*, void> GetIntegerv;
    public static delegate* unmanaged<uint, byte*> GetString;

    /// <summary>The context must be current.</summary>
    public static void Load()
    {
        foreach (var field in typeof(Gl).GetFields())
        {
            if (field.IsLiteral) continue;
            fixed (byte* name = Encoding.ASCII.GetBytes("gl" + field.Name + "\0"))
            {
                nint address = SDL_GL_GetProcAddress(name);
                if (address == 0 && field.Name != nameof(TexStorage2D)) throw new Trouble($"The graphics driver has no gl{field.Name}, which OpenGL 3.3 promises.");
                field.SetValue(null, address);
            }
        }
    }

    public static string Text(uint name) => Marshal.PtrToStringUTF8((nint)GetString(name)) ?? "";
}
