namespace Engine.Sound;

/// <summary>Air blown over an edge at 1000 Hz. Read faster or slower it follows the pitch of a flute.</summary>
static class Breath
{
    public static readonly float[] Second = Blow();

    static float[] Blow()
    {
        var air = new float[Pitch.Rate];
        var chance = new Chance(1);
        var filter = new Filter();
        filter.Tune(1000, 1.5f);
        for (int i = 0; i < air.Length; i++)
        {
            filter.Step(chance.Swing());
            air[i] = filter.Band;
        }
        return air;
    }
}
