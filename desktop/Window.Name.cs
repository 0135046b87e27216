using Engine;
using SDL;
using Single;
using SkiaSharp;
using static SDL.SDL3;

namespace Desktop;

/// <summary>What the system shows of the game: its name in the player's language, and the mage's hat.</summary>
unsafe partial class Window
{
    const int IconSize = 128;

    Word.Language named = Word.Language.None;
    /// <summary>It comes from the disk while the game starts.</summary>
    Task<SKBitmap?>? icon;

    /// <summary>Each turn: the language may change.</summary>
    public void Introduce()
    {
        if (named != Word.language)
        {
            named = Word.language;
            SDL_SetWindowTitle(window, Word.GetLabel(Word.Label.Title_Game));
        }
        if (icon == null)
        {
            var hat = Assets.Sprite("Menu/Mage");
            icon = Task.Run(() => Cut(hat));
        }
        if (icon is not { IsCompletedSuccessfully: true, Result: { } picture }) return;
        icon = Task.FromResult<SKBitmap?>(null);
        var surface = SDL_CreateSurfaceFrom(IconSize, IconSize, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
        picture.Dispose();
    }

    static SKBitmap? Cut(Sprite sprite)
    {
        using var sheet = SKBitmap.Decode(Path.Combine(Assets.Art, sprite.Texture.File));
        if (sheet == null) return null;
        var picture = new SKBitmap(new SKImageInfo(IconSize, IconSize, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var part = new SKBitmap();
        sheet.ExtractSubset(part, SKRectI.Create((int)sprite.X, (int)sprite.Y, (int)sprite.Width, (int)sprite.Height));
        part.ScalePixels(picture, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return picture;
    }
}
