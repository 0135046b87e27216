/*
 * Plays the game in one long go and reports what its frames cost. RunLong goes from the title into
 * the fight, through the menus, past the bosses of eight chapters, and ends with a long fight. A
 * Watch gathers the frames that Play draws until Tell prints them or Forget drops them, so what is
 * played before Forget only warms up and stays out of the report.
 */
using Engine;
using Single;

namespace Desktop;

/// <summary>Plays as a player would, at the pace of a real window: into the game, from chapter to chapter, and on for ten minutes.</summary>
partial class Bench
{
    /// <summary>
    /// GoOn(n) plays from chapter n into n + 1, so the loop in RunLong calls it with 1 to 8.
    /// </summary>
    const int Chapters = 9;

    public int RunLong(Func<World> start)
    {
        renderer.Idle = true;
        Begin(start());
        LookAround();
        for (int chapter = 1; chapter < Chapters; chapter++) GoOn(chapter);
        Fight(600);
        return 0;
    }

    void Begin(World game)
    {
        var watch = new Watch(window, renderer, game);
        watch.Play(6);
        watch.Tell("the title");
        foreach (string name in (string[])["*", "*", "Start", "Skip", "Open", "*", "*"]) { watch.Click(name); watch.Play(4); }
        watch.Tell("from the title into the fight");
    }

    /// <summary>Through one menu after the other: whoever comes back from the last finds the fight's pictures where he left them.</summary>
    void LookAround()
    {
        var watch = new Watch(window, renderer, Stage.Open(Gallery.Find("Campaign/Chapter2")));
        global::Game.StageManager.ExpectHome();
        watch.Play(4);
        watch.Forget();
        foreach (string menu in (string[])["Mage", "Growth", "Equip", "Skill", "Summon", "RandomShop", "Shop", "Event", "Contents"])
        {
            watch.Click(menu);
            watch.Play(3);
            watch.Tell($"into '{menu}'");
            watch.Click("Escape");
            watch.Play(1);
            watch.Tell("and back");
        }
    }

    /// <summary>The last boss of a chapter falls, and the next one begins.</summary>
    void GoOn(int chapter)
    {
        var watch = new Watch(window, renderer, Stage.Open(Gallery.Find($"Boss/Chapter{chapter}")));
        (Data.AutoStageIndex, int last) = (1, Data.StageIndex);
        watch.Play(2);
        watch.Forget();
        long begun = renderer.Now;
        // A turn plays one second, so the next stage has a minute to come. A turn without boss
        // mode, or with no monster on the field, kills nobody and only waits.
        for (int i = 0; i < 60 && Data.StageIndex == last; i++)
        {
            if (global::Game.StageManager._stageManager is { bossMode: true, Field.monsterList: [var boss, ..] } stage) boss.EntityKill(stage.player);
            watch.Play(1);
        }
        // Asked before the next five seconds are played, so that pictures they bring in don't
        // count here.
        Tell($"pictures of chapter {chapter}", $"{renderer.SeenSince(begun) >> 20} MB", "120 MB");
        watch.Play(5);
        watch.Tell($"from chapter {chapter} to {chapter + 1}");
    }

    void Fight(double seconds)
    {
        var watch = new Watch(window, renderer, Stage.Open(Gallery.Find("Campaign/Chapter5")));
        watch.Play(10);
        watch.Forget();
        // What earlier worlds left behind goes first, or its going would hide what the fight
        // gains.
        GC.Collect();
        long before = GC.GetTotalMemory(false), resident = Environment.WorkingSet;
        int young = GC.CollectionCount(0), old = GC.CollectionCount(2);
        var paused = GC.GetTotalPauseDuration();
        watch.Play(seconds);
        watch.Tell($"{seconds / 60:0} minutes of a fight");
        // Read before the forced collection below, which would raise both numbers: a full
        // collection counts for generation 0 too.
        Tell("collections, and of those full ones", $"{GC.CollectionCount(0) - young}, {GC.CollectionCount(2) - old}");
        Tell("their pauses together", $"{(GC.GetTotalPauseDuration() - paused).TotalMilliseconds:0} ms");
        GC.Collect();
        Tell("memory that it has gained", $"{(GC.GetTotalMemory(false) - before) / 1024.0 / 1024:0.0} MB");
        Tell("resident memory that it has gained", $"{Environment.WorkingSet - resident >> 20} MB");
    }
}
