namespace Engine.Sound;

/// <summary>The raw sounds of effects. The first four have a pitch; dust is scattered sparks.</summary>
enum Shape { Sine, Tri, Saw, Pulse, Noise, Rumble, Dust }

struct Wave(Shape shape, uint seed)
{
    Chance chance = new(seed);
    float phase, last;

    /// <param name="turn">share of a cycle per sample; for dust, the chance of a spark</param>
    /// <param name="push">phase that another wave adds</param>
    public float Next(float turn, float push = 0)
    {
        switch (shape)
        {
            case Shape.Noise: return chance.Swing() * .6f;
            case Shape.Rumble: return 5 * (last += (chance.Swing() - last) * .03f);
            case Shape.Dust: return last = last * -.75f + (chance.Next() < turn ? chance.Swing() * 2 : 0);
        }
        phase += turn;
        phase -= MathF.Floor(phase);
        float at = phase + push;
        at -= MathF.Floor(at);
        return shape switch
        {
            Shape.Tri => 1 - 4 * Math.Abs(at - .5f),
            Shape.Saw => 2 * at - 1 - Corner(at, turn),
            Shape.Pulse => (at < .5f ? 1 : -1) + Corner(at, turn) - Corner((at + .5f) % 1, turn),
            _ => MathF.Sin(MathF.Tau * at),
        };
    }

    /// <summary>Rounds the jump of a wave, which would otherwise ring at wrong pitches.</summary>
    static float Corner(float at, float turn)
    {
        if (at < turn) { at /= turn; return at + at - at * at - 1; }
        if (at > 1 - turn) { at = (at - 1) / turn; return at * at + at + at + 1; }
        return 0;
    }
}
