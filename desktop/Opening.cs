using System.Numerics;
using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>Films how a dialog opens, just as a player sees it: nothing waits for letters or pictures.</summary>
sealed class Opening(Window window, Renderer renderer, World world)
{
    const int Frames = 6, Columns = 3;
    const double Pace = 1 / 30.0;
    /// <summary>After that it opens whatever is missing.</summary>
    const double Patience = .12;

    readonly Batch batch = new(), alone = new();

    /// <summary>The frames, and what was wrong in one; nothing when no dialog opens at the beginning.</summary>
    public (List<byte[]> Film, string? Wrong)? Take()
    {
        world.Screen = window.Pixels;
        world.Advance(Pace);
        if (Find(world.Root) is not { } dialog) return null;
        var film = new List<byte[]>();
        string? wrong = null;
        bool seen = false;
        for (int i = 0; i < Frames; i++)
        {
            long next = Environment.TickCount64 + (long)(Pace * 1000);
            world.Draw(batch);
            renderer.Fetch(batch);
            renderer.Draw(batch);
            film.Add(Renderer.Read((int)world.Screen.X, (int)world.Screen.Y));
            // only when it comes into sight, and only its own layer: what moves behind it may bring new pictures at any time
            if (!seen && dialog.Alpha > .5f)
            {
                seen = true;
                if (i * Pace < Patience && !HasArrived(dialog)) wrong = $"is seen before all of it is there, in frame {i + 1}";
            }
            Thread.Sleep((int)Math.Max(0, next - Environment.TickCount64)); // what is on its way has the time that it has for a player
            world.Advance(Pace);
        }
        return (film, wrong);
    }

    /// <summary>As large as it will be: while it grows it is stretched.</summary>
    bool HasArrived(Dialog dialog)
    {
        (var grown, dialog.Scale) = (dialog.Scale, Vector2.One);
        alone.Start(world.Screen);
        dialog.Above<ILayer>()!.Draw(alone);
        alone.Finish();
        dialog.Scale = grown;
        return alone.Arrived;
    }

    static Dialog? Find(Node node)
    {
        if (!node.Active) return null;
        foreach (var child in node.Children) if (Find(child) is { } found) return found;
        return node is Dialog { Parent.Name: "Dialogs" } dialog ? dialog : null; // not one that lies on a board
    }

    /// <summary>Side by side, at half their size. On any thread.</summary>
    public static byte[] Strip(List<byte[]> film, Vector2 size, out int width, out int height)
    {
        int wide = (int)size.X / 2, tall = (int)size.Y / 2;
        (width, height) = (wide * Columns, tall * ((film.Count + Columns - 1) / Columns));
        using var strip = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(strip);
        for (int i = 0; i < film.Count; i++)
        {
            using var frame = SKImage.FromPixelCopy(new SKImageInfo((int)size.X, (int)size.Y, SKColorType.Rgba8888, SKAlphaType.Opaque), film[i]);
            canvas.DrawImage(frame, SKRect.Create(i % Columns * wide, i / Columns * tall, wide, tall), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return strip.Bytes;
    }
}
