using System.Text;

namespace Tests.Engines;

public class ActorTests
{
    /// <summary>Somebody with an arm, who strikes after 0.5 and 1 of 1.2 seconds.</summary>
    public static Figure Boxer(string name = "Boxer") => Figure.Read(name, Encoding.UTF8.GetBytes("""
        {
          "scale": 1,
          "bones": [{ "name": "body", "pivot": [0, -50] }, { "name": "arm", "parent": "body", "pivot": [10, -60] }, { "name": "Hit", "parent": "arm", "pivot": [30, -60] }],
          "skins": { "Default": {} },
          "clips": {
            "Idle": { "frames": 60, "loops": true, "events": [{ "name": "Breath", "frame": 30 }], "tracks": {} },
            "Attack": { "frames": 72, "events": [{ "name": "Attack", "frame": 30 }, { "name": "Attack", "frame": 60 }, { "name": "End", "frame": 72 }], "tracks": { "arm.turn": [0, 0, 30, 90, 72, 90], "all.x": [0, 0, 72, 80] } }
          }
        }
        """));

    [Theory]
    [InlineData(.02), InlineData(1 / 300.0), InlineData(1 / 30.0), InlineData(.7), InlineData(5)]
    public void Every_frame_rate_hears_the_same(double step)
    {
        var heard = new List<string>();
        var actor = new Actor(Boxer());
        var act = actor.Set("Attack");
        (act.Heard, act.Ended) = (heard.Add, () => heard.Add("ended"));
        actor.Queue("Idle", true).Heard = heard.Add;
        for (double at = 0; at < 4.69; at += step) actor.Step(Math.Min(step, 4.69 - at));
        Assert.Equal(["Attack", "Attack", "End", "ended", "Breath", "Breath", "Breath"], heard);
        Assert.Equal(.49, actor.Now!.Time, 1e-6);
    }

    [Fact]
    public void An_event_comes_in_the_step_that_reaches_it()
    {
        var times = new List<double>();
        double now = 0;
        var actor = new Actor(Boxer()) { Speed = 2 };
        actor.Set("Attack").Heard = _ => times.Add(Math.Round(now, 2));
        for (int i = 1; i < 100; i++) { now = i * .02; actor.Step(.02); }
        Assert.Equal([.26, .5, .6], times);
    }

    [Fact]
    public void What_is_replaced_ends_once_and_is_heard_no_more()
    {
        int blows = 0, ends = 0;
        var actor = new Actor(Boxer());
        var act = actor.Set("Attack");
        (act.Heard, act.Ended) = (_ => blows++, () => ends++);
        actor.Step(.6);
        actor.Set("Idle", true);
        for (int i = 0; i < 100; i++) actor.Step(.02);
        Assert.Equal((1, 1), (blows, ends));
    }

    [Fact]
    public void A_missing_clip_ends_all_the_same()
    {
        bool ended = false;
        var actor = new Actor(Boxer());
        actor.Set("Somersault").Ended = () => ended = true;
        actor.Queue("Idle", true);
        for (int i = 0; i < 60; i++) actor.Step(.02);
        Assert.True(ended);
        Assert.Equal("Idle", actor.Now!.Clip.Name);
    }

    [Fact]
    public void Who_wears_what_nobody_knows_is_seen_in_his_first_skin()
    {
        var actor = new Actor(Boxer(), "Cape");
        Assert.Same(actor.Figure.Look, actor.Look);
        actor.Wear("Wings");
        Assert.Same(actor.Figure.Look, actor.Look);
    }

    [Fact]
    public void Points_go_with_the_limbs_that_carry_them()
    {
        var actor = new Actor(Boxer());
        int fist = actor.Figure.Find("Hit");
        Assert.Equal(new(30, -60), actor.At(fist));
        actor.Set("Attack");
        actor.Step(.6);                                     // the arm hangs down, and the whole has gone half its way
        Assert.Equal(50, actor.At(fist).X, 1e-3f);
        Assert.Equal(-40, actor.At(fist).Y, 1e-3f);
    }
}
