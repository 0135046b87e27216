using System.Numerics;

namespace Engine;

/// <summary>Shows where the keyboard is.</summary>
static class Ring
{
    static readonly Sprite edge = Assets.Sprite("ring"), round = Assets.Sprite("round-ring");

    public static void Draw(in Brush brush, Vector2 size, float corner) =>
        (corner * 2 >= size.X ? round : edge).Draw(brush, new(0, 0, size.X, size.Y), Ink.White);
}
