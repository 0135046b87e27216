namespace Art;

public static partial class Face
{
    /// <summary>An open eye. The lid cuts it, slanted towards the nose: a little when calm, much when angry.</summary>
    sealed class Ball(float x, float y, float w, float h, Mood mood, float lash)
    {
        readonly float rx = w / 2, ry = h / 2, lid = mood == Mood.Angry ? 0.24f : mood == Mood.Calm ? 0.20f : 0,
            slant = (mood == Mood.Angry ? 0.20f : 0.07f) * h * (lash < 0 ? 1 : -1);

        /// <summary>Where the lid ends at both sides.</summary>
        float Left => y - ry + h * lid - slant;
        float Right => y - ry + h * lid + slant;

        public void Draw(SKCanvas c, SKColor iris, SKColor white, float look)
        {
            var shape = Shape();
            using (var under = Solid(ink))
            {
                under.Style = SKPaintStyle.StrokeAndFill;
                under.StrokeWidth = h * 0.11f;
                under.StrokeJoin = SKStrokeJoin.Round;
                c.DrawPath(shape, under);
            }
            c.Save();
            c.ClipPath(shape, SKClipOperation.Intersect, true);
            using (var ground = new SKPaint())
            {
                ground.Shader = SKShader.CreateLinearGradient(new(x, y - ry), new(x, y + ry * .3f), [SKColor.Parse("#b9b4d8"), white], SKShaderTileMode.Clamp);
                c.DrawRect(shape.Bounds, ground);
            }
            Iris(c, iris, x + look * w, rx * 0.80f, ry * 0.92f);
            c.Restore();
            Lash(c);
        }

        SKPath Shape()
        {
            var ball = Oval(x, y, rx, ry);
            if (lid == 0)
                return ball;
            using var b = new SKPathBuilder();
            b.AddPoly([new(x - rx, Left), new(x + rx, Right), new(x + rx + 3, y + ry + 9), new(x - rx - 3, y + ry + 9)], true);
            return ball.Within(b.Detach());
        }

        void Iris(SKCanvas c, SKColor color, float at, float wide, float tall)
        {
            var shape = Oval(at, y + ry * .04f, wide, tall);
            var dark = Tone.Shift(color, l => l * .38f, k => k * .9f, 300, 30);
            using (var jewel = new SKPaint { IsAntialias = true })
            {
                jewel.Shader = SKShader.CreateLinearGradient(new(at, y - tall), new(at, y + tall), [dark, Tone.Shade(color), color, Tone.Light(color)],
                    [0, .42f, .72f, 1], SKShaderTileMode.Clamp);
                c.DrawPath(shape, jewel);
            }
            using (var rim = Solid(dark))
            {
                rim.Style = SKPaintStyle.Stroke;
                rim.StrokeWidth = h * .05f;
                c.DrawPath(shape, rim);
            }
            using (var pupil = Solid(Tone.Shift(color, l => .16f, k => .07f, 300, 40)))
                c.DrawOval(at, y - ry * .06f, wide * .46f, tall * .50f, pupil);
            using (var star = Solid(Tone.Light(Tone.Light(color)).WithAlpha(210)))
            {
                star.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, h * .025f);
                c.DrawOval(at, y + tall * .66f, wide * .52f, tall * .17f, star);
            }
            using (var shade = Solid(ink.WithAlpha(85))) // of the lid
                c.DrawPath(Oval(x, y - ry * 1.05f, rx * 1.2f, ry * .42f), shade);
            using var shine = Solid(SKColors.White);
            c.DrawPath(Oval(at - wide * .38f, y - tall * .36f, wide * .36f, tall * .27f, -20), shine);
            c.DrawCircle(at + wide * .40f, y + tall * .34f, wide * .17f, shine);
        }

        /// <summary>The edge of the upper lid, thick in the middle.</summary>
        void Lash(SKCanvas c)
        {
            using var fill = Solid(ink);
            if (lid > 0)
                c.DrawPath(Taper($"""
                    {Num(x - rx * 1.15f)},{Num(Left + h * .02f)} {Num(x)},{Num((Left + Right) / 2 - h * .03f)}
                    {Num(x + rx * 1.15f)},{Num(Right + h * .02f)}
                    """, h * .08f, h * .19f, h * .08f), fill);
            else if (lash != 0)
                c.DrawPath(Taper($"""
                    {Num(x - lash * rx * 1.02f)},{Num(y - ry * .25f)} {Num(x - lash * rx * .55f)},{Num(y - ry * .92f)}
                    {Num(x + lash * rx * .35f)},{Num(y - ry * 1.0f)} {Num(x + lash * rx * 1.05f)},{Num(y - ry * .42f)}
                    {Num(x + lash * rx * 1.38f)},{Num(y - ry * .52f)}
                    """, 0.5f, h * .15f, h * .20f, h * .17f, 0.5f), fill);
        }
    }
}
