using System.Numerics;

namespace Tests.Engines;

public class BatchTests
{
    static readonly Vector2 screen = new(800, 600);

    /// <summary>Forty pictures in turn, and more corners than sixteen bits can count.</summary>
    static Texture[] Fill(Batch batch, int quads)
    {
        var textures = Enumerable.Range(0, 40).Select(i => new Texture($"{i}", 8, 8)).ToArray();
        batch.Start(screen);
        for (int i = 0; i < quads; i++)
            batch.Picture(textures[i / 100 % 40], new(0, 0, 8, 8), Matrix3x2.Identity, i, 0, 1, 1, Ink.White);
        batch.Finish();
        return textures;
    }

    [Fact]
    public void Every_corner_finds_its_picture_whatever_the_calls_are()
    {
        var batch = new Batch();
        const int quads = 40_000;
        var textures = Fill(batch, quads);
        int seen = 0;
        for (int c = 0; c < batch.Calls.Length; c++)
        {
            var call = batch.Calls[c];
            Assert.InRange(call.Textures, 1, Batch.Slots);
            foreach (ushort index in batch.Indices.Slice(call.First, call.Count))
            {
                var corner = batch.Vertices[batch.Bases[c] + index];
                int quad = (batch.Bases[c] + index) / 4;
                Assert.Same(textures[quad / 100 % 40], batch.Textures[call.FirstTexture + corner.Slot]);
                seen++;
            }
        }
        Assert.Equal(quads * 6, seen);
    }

    [Fact]
    public void A_still_picture_is_known_again_and_the_least_change_is_noticed()
    {
        Batch first = new(), second = new();
        var texture = new Texture("one", 8, 8);
        void Draw(Batch batch, float x, Vector4? clip = null)
        {
            batch.Start(screen);
            if (clip is { } to) batch.Clip(to);
            batch.Picture(texture, new(0, 0, 8, 8), Matrix3x2.Identity, x, 0, 5, 5, Ink.White);
            batch.Finish();
        }

        Draw(first, 1);
        Draw(second, 1);
        Assert.True(first.Same(second));
        Draw(second, 1.01f);
        Assert.False(first.Same(second));
        Draw(second, 1, new(0, 0, 3, 3));
        Assert.False(first.Same(second));
    }
}
