namespace Engine.Sound;

/// <summary>Small noises that only songs need: they beat time with them. Written like effects.</summary>
static class Percussion
{
    static readonly SoundBook book = new("""
        anvil loud -26 vary .2 room .12
          sine .45 pitch 1170 fall 52
          sine .3 pitch 2790 loud .4 fall 52
          noise .015 band 2600 loud .5
        tindrum loud -22 vary .3 room .1
          noise .11 band 2100 q .7 fall 50
          tri .13 pitch 330>250 loud .8
          noise .18 high 3500 loud .15 fall 45
        pot loud -25 vary .4 room .1
          sine .2 pitch 640 fall 48
          sine .15 pitch 1230 loud .55 fall 48
          sine .09 pitch 1890 loud .3
          noise .02 band 1700 loud .6
        cowbell loud -26 vary .2 room .06
          pulse .15 pitch 562 band 1400 q 1.5 fall 48
          pulse .15 pitch 845 band 1400 q 1.5 fall 48
        cup loud -26 vary .6 room .08
          sine .08 pitch 1950
          sine .05 pitch 3550 loud .35
        gourd loud -27 vary .3 room .05
          noise .16 band 3300 q 1.2 tremble 42,.95 attack .02 fall 14
        seeds loud -28 vary .5 room .04
          noise .1 band 5000 q .9 tremble 70,.6 attack .028 fall 30
        tick loud -28 vary .15 room .08
          noise .01 band 4000 q 1.5
          sine .03 pitch 2700 loud .45
        tock loud -28 vary .15 room .08
          noise .012 band 2500 q 1.5
          sine .035 pitch 1850 loud .5
        sleigh loud -28 vary .3 room .12
          noise .15 high 6200 tremble 30,.8 attack .004 fall 36
          sine .07 pitch 4650 loud .12
        drop loud -25 vary 1.5 room .25
          sine .08 pitch 480>1250 attack .003 fall 30
        jar loud -22 vary .4 room .08
          sine .28 pitch 150>95 fall 48
          sine .1 pitch 300>520 loud .45 attack .006
        log loud -22 vary .3 room .12
          sine .16 pitch 330>300 fall 52
          sine .06 pitch 815 loud .3
          noise .012 band 900 loud .6
        lowlog loud -22 vary .3 room .12
          sine .2 pitch 218>196 fall 52
          sine .07 pitch 540 loud .3
          noise .014 band 700 loud .6
        conga loud -22 vary .3 room .06
          sine .24 pitch 205>182 fall 50
          noise .02 band 800 loud .5
        bongo loud -24 vary .3 room .06
          sine .13 pitch 355>318 fall 48
          noise .014 band 1300 loud .5
        claves loud -27 vary .1 room .12
          sine .07 pitch 2380 fall 45
        castanet loud -27 vary .4 room .08
          noise .02 band 2300 q 2 times 2 every .032 loud .6>1
          sine .03 pitch 1600 loud .5 at .032
        stomp loud -21 vary .3 room .06
          sine .14 pitch 104>62 fall 45
          noise .07 low 850 loud .7
        heart loud -22 room .05
          sine .2 pitch 80>52 times 2 every .21 loud 1>.7
        chalk loud -28 vary .5 room .05
          noise .028 band 3600 q 1.6
          noise .012 band 1200 loud .7
        chuff loud -27 vary .3 room .05
          noise .13 band 1050>650 q .7 attack .02 fall 32
        snap loud -27 vary .3 room .14
          noise .011 band 2500 q 2
          noise .07 band 1700 q 3 fall 50
        shells loud -28 vary .8 room .1
          sine .03 pitch 2900 times 6 every .022 scatter 4 loud .5>1>.3
          noise .012 band 4800 times 5 every .025 scatter 3 loud .5
        hammer loud -22 vary .2 room .1
          sine .12 pitch 200>140 fall 48
          noise .025 low 2600 loud .7
          sine .2 pitch 1560 loud .16 fall 45
        """);

    /// <summary>The takes of a noise, or nothing where it is not one of these.</summary>
    public static float[][]? Takes(string name)
    {
        lock (book) return book.Has(name) ? book.Drum(name) : null;
    }
}
