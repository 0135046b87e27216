namespace Engine.Sound;

public static class Orchestra
{
    static readonly Instrument[] all =
    [
        new("musicbox") { Ratios = [1, 2, 3.01f, 6.27f, 11.2f], Level = Of(1, .10f, .05f, .16f, .05f), Breath = .1f,
            Ring = 2.6f, Dull = 1.6f, Release = .5f, Gain = 1.05f },
        new("celesta") { Ratios = [1, 2, 4.01f, 8.9f], Level = Of(1, .12f, .26f, .05f), Breath = .1f, Ring = 2.4f,
            Dull = 1.2f, Release = .25f, Gain = 1.1f },
        new("glocken") { Ratios = [1, 2.76f, 5.4f, 8.93f], Level = Of(1, .3f, .16f, .08f), Ring = 3.4f, Dull = .9f,
            Release = .7f, Gain = .9f },
        new("marimba") { Ratios = [1, 3.93f, 9.3f], Level = Of(1, .24f, .08f), Breath = .3f, Ring = .9f, Dull = 1.8f,
            Release = .3f, Gain = 1.5f },
        new("harp") { Ratios = Instrument.Harmonics(14, .00012f), Level = Plucked(.36f, .11f), Breath = .12f,
            Ring = 3.2f, Dull = .28f, Release = .5f, Roll = .022f },
        new("lute") { Ratios = Instrument.Harmonics(16, .0001f), Level = Plucked(.17f, .07f), Breath = .22f,
            Ring = 1.9f, Dull = .35f, Release = .12f, Roll = .014f, Gain = 1.2f },
        new("pizz") { Ratios = Instrument.Harmonics(10, .0002f), Level = Plucked(.28f, .2f), Breath = .3f, Ring = .75f,
            Dull = .6f, Release = .1f, Gain = 1.7f },
        new("bass") { Ratios = Instrument.Harmonics(12, .00005f), Level = Plucked(.3f, .24f), Breath = .12f, Ring = 3f,
            Dull = .5f, Release = .07f, Gain = 1.25f },
        new("flute") { Level = Of(1, .5f, .3f, .14f, .09f, .05f, .03f), Slide = .25f, Attack = .035f, Release = .06f,
            Late = .22f, Vibrato = 11, Breath = .09f, Touch = .5f, Gain = .7f },
        new("ocarina") { Level = Of(1, .09f, .17f, .04f, .05f, .01f, .02f), Slide = .4f, Attack = .022f, Release = .05f,
            Late = .1f, Vibrato = 9, Breath = .07f, Gain = .68f },
        new("reed") { Level = (n, hz) => (n % 2 == 1 ? 1 : .22f) / n * MathF.Exp(-hz / 6500), Slide = .3f,
            Attack = .03f, Release = .06f, Late = .12f, Vibrato = 7, Touch = .3f, Gain = .7f },
        new("horn") { Level = (n, hz) => MathF.Exp(-.34f * (n - 1)) * MathF.Exp(-hz / 4500), Slide = .25f,
            Attack = .05f, Release = .09f, Late = .16f, Vibrato = 4, Touch = .5f, Gain = .68f },
        new("strings") { Ratios = Instrument.Harmonics(16),
            Level = (n, hz) => MathF.Pow(n, -.95f) * MathF.Exp(-hz / 9000), Attack = .11f, Release = .22f,
            Late = .08f, Vibrato = 5, Wide = 14, Touch = .2f, Gain = .62f },
        new("violins") { Ratios = Instrument.Harmonics(16),
            Level = (n, hz) => MathF.Pow(n, -.95f) * MathF.Exp(-hz / 9000), Slide = .4f, Attack = .045f,
            Release = .12f, Late = .05f, Vibrato = 8, Wide = 8, Touch = .25f, Gain = .62f },
        new("bows") { Ratios = Instrument.Harmonics(14), Level = (n, hz) => MathF.Pow(n, -1f) * MathF.Exp(-hz / 7500),
            Attack = .014f, Release = .07f, Wide = 8, Touch = .3f, Gain = .62f },
        new("pad") { Ratios = Instrument.Harmonics(6), Level = (n, hz) => MathF.Pow(n, -1.9f) * MathF.Exp(-hz / 2600),
            Attack = .4f, Release = .6f, Wide = 18, Gain = .62f },
        new("choir") { Ratios = Instrument.Harmonics(14), Level = Sung(640, 1120, 2700), Attack = .2f, Release = .35f,
            Vibrato = 8, Wide = 16, Gain = .62f },
        new("piano") { Ratios = Instrument.Harmonics(11, .0002f),
            Level = (n, hz) => MathF.Exp(-.45f * (n - 1)) * MathF.Exp(-hz / 5000), Breath = .2f, Ring = 5.5f,
            Dull = .4f, Attack = .004f, Release = .16f, Touch = .35f, Roll = .006f },
        new("ukulele") { Ratios = Instrument.Harmonics(9, .0002f), Level = Plucked(.24f, .24f), Breath = .25f,
            Ring = 1f, Dull = .5f, Release = .1f, Roll = .013f, Gain = 1.35f },
        new("banjo") { Ratios = Instrument.Harmonics(14, .0001f), Level = Plucked(.11f, .1f), Breath = .3f, Ring = .75f,
            Dull = .22f, Release = .08f, Roll = .01f, Gain = 1.35f },
        new("koto") { Ratios = Instrument.Harmonics(14, .0003f), Level = Plucked(.12f, .1f), Breath = .18f, Ring = 1.9f,
            Dull = .3f, Release = .4f, Roll = .022f, Gain = 1.15f },
        new("dulcimer") { Ratios = Instrument.Harmonics(10, .0003f), Level = Plucked(.15f, .12f), Breath = .12f,
            Ring = 2.6f, Dull = .25f, Release = .5f, Gain = 1.05f },
        new("vibes") { Ratios = [1, 3.98f, 10.1f], Level = Of(1, .14f, .03f), Ring = 4.6f, Dull = .9f, Attack = .002f, Release = .3f },
        new("kalimba") { Ratios = [1, 2, 6.1f, 15.2f], Level = Of(1, .06f, .1f, .03f), Breath = .28f, Ring = 1.5f,
            Dull = 1.4f, Release = .35f, Gain = 1.25f },
        new("xylophone") { Ratios = [1, 3, 6.1f, 10], Level = Of(1, .34f, .12f, .05f), Breath = .32f, Ring = .5f,
            Dull = 1, Release = .2f, Gain = 1.6f },
        new("steelpan") { Ratios = [1, 2, 3, 4.02f, 5.1f], Level = Of(1, .5f, .16f, .1f, .04f), Attack = .003f,
            Ring = 1.3f, Dull = .7f, Release = .25f, Gain = 1.2f },
        new("cups") { Ratios = [1, 2.63f, 4.5f, 7.2f], Level = Of(1, .42f, .22f, .1f), Breath = .12f, Ring = .55f,
            Dull = .6f, Release = .25f, Gain = 1.4f },
        new("jars") { Ratios = [1, 2.9f], Level = Of(1, .12f), Breath = .5f, Attack = .004f, Ring = .5f, Dull = 1.5f,
            Release = .15f, Gain = 1.6f },
        new("whistle") { Level = Of(1, .05f, .02f), Slide = 2, Attack = .045f, Release = .07f, Vibrato = 15,
            Breath = .12f, Gain = .64f },
        new("recorder") { Level = Of(1, .22f, .42f, .08f, .14f, .04f, .05f), Attack = .014f, Release = .045f,
            Late = .1f, Vibrato = 3, Breath = .12f, Gain = .66f },
        new("bamboo") { Level = Of(1, .45f, .16f, .08f, .03f), Slide = 1, Attack = .055f, Release = .1f, Late = .3f,
            Vibrato = 20, Breath = .22f, Touch = .4f, Gain = .66f },
        new("bottle") { Level = Of(1, .07f, .03f), Slide = .4f, Attack = .03f, Release = .05f, Vibrato = 3,
            Breath = .35f, Gain = .66f },
        new("glass") { Level = Of(1, .06f, .05f), Attack = .12f, Release = .4f, Vibrato = 5, Wide = 6, Gain = .6f },
        new("songsaw") { Level = Of(1, .03f), Slide = 2.5f, Attack = .1f, Release = .2f, Vibrato = 26, Gain = .62f },
        new("trumpet") { Level = (n, hz) => MathF.Exp(-.23f * (n - 1)) * MathF.Exp(-hz / 5000), Slide = .25f,
            Attack = .025f, Release = .06f, Late = .2f, Vibrato = 7, Touch = .7f, Gain = .62f },
        new("tuba") { Ratios = Instrument.Harmonics(8), Level = (n, _) => MathF.Exp(-.55f * (n - 1)), Attack = .035f,
            Release = .07f, Late = .1f, Vibrato = 2, Touch = .5f, Gain = .75f },
        new("bassoon") { Level = Sung(470, 1150, 2400), Attack = .022f, Release = .05f, Late = .1f, Vibrato = 5,
            Touch = .3f, Gain = .68f },
        new("cello") { Level = (n, hz) => MathF.Exp(-hz / 3800) / n, Slide = .8f, Attack = .06f, Release = .12f,
            Late = .1f, Vibrato = 9, Touch = .3f, Gain = .66f },
        new("fiddle") { Ratios = Instrument.Harmonics(14),
            Level = (n, hz) => MathF.Pow(n, -.95f) * MathF.Exp(-hz / 6500), Slide = .7f, Attack = .03f,
            Release = .06f, Late = .06f, Vibrato = 9, Touch = .3f, Gain = .6f },
        new("accordion") { Ratios = Instrument.Harmonics(8),
            Level = (n, hz) => MathF.Pow(n, -.9f) * MathF.Exp(-hz / 4500), Attack = .03f, Release = .05f, Wide = 11, Gain = .56f },
        new("organ") { Ratios = [1, 2, 3, 4, 6, 8], Level = Of(1, .7f, .3f, .4f, .12f, .12f), Attack = .01f,
            Release = .035f, Vibrato = 5, Breath = .06f, Gain = .6f },
    ];

    public static Instrument? Find(string name) => all.FirstOrDefault(i => i.Name == name);

    static Func<int, float, float> Of(params float[] levels) => (n, _) => n <= levels.Length ? levels[n - 1] : 0;

    static Func<int, float, float> Plucked(float place, float soft) =>
        (n, _) => Math.Abs(MathF.Sin(n * MathF.PI * place)) / n * MathF.Exp(-soft * (n - 1));

    static Func<int, float, float> Sung(params float[] formants) => (n, hz) =>
    {
        float level = .04f;
        for (int i = 0; i < formants.Length; i++)
        {
            float off = (hz - formants[i]) / (110 + 60 * i);
            level += 1 / ((1 + i * 1.4f) * (1 + off * off));
        }
        return level / MathF.Sqrt(n);
    };
}
