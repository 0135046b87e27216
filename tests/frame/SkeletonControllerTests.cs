using Controller;
using static Controller.SkeletonController;

namespace Tests.Frame;

public class SkeletonControllerTests
{
    readonly SkeletonController rig = new(Engines.ActorTests.Boxer());

    void Run(double seconds, float gameSpeed = 1) { for (int i = 0; i < Math.Round(seconds / .02); i++) rig.Step(.02, gameSpeed); }

    [Fact]
    public void After_a_blow_it_returns_to_its_idle_loop()
    {
        int idles = 0, ends = 0;
        rig.SetIdleAnimation(AniName.Idle, 1, () => idles++);
        rig.SetAnimation("Attack", 1, null, () => ends++);
        rig.AddAnimation("Attack", 2, endAction: () => ends++);
        Run(1.2);
        Assert.Equal(("Attack", 2f, 0, 1), (rig.AnimationName, rig.animationSpeed, idles, ends));
        Run(.62);
        Assert.Equal(("Idle", 1f, 1, 2), (rig.AnimationName, rig.animationSpeed, idles, ends));
    }

    [Fact]
    public void A_light_that_has_burnt_is_gone()
    {
        var world = new World();
        var light = new SkeletonControllerUI("StatFlash");
        world.Root.Add(new Canvas { Children = [light] });
        light.Burn("Idle");
        world.Advance(.1);
        Assert.False(light.Destroyed);
        for (int i = 0; i < 50; i++) world.Advance(.1);
        Assert.True(light.Destroyed);
    }

    [Fact]
    public void Attacks_last_as_long_as_their_rate_says()
    {
        rig.SetAttackAnimation("Attack", 2);
        Assert.Equal(2.4f, rig.GetSpeed(), 1e-5f);
        rig.SetAttackMonsterAnimation(AniName.Attack, .5f);
        Assert.Equal(1, rig.GetSpeed());
    }

    [Fact]
    public void A_loop_keeps_its_speed_and_a_clip_that_is_missing_changes_nothing()
    {
        rig.SetLoopAnimation("Idle", 1);
        rig.SetLoopAnimation("Idle", 3);
        rig.SetAnimation("Nothing", 5);
        Assert.Equal(("Idle", 1f), (rig.AnimationName, rig.animationSpeed));
        Assert.Equal("Dead", GetAniName((AniName)7));
    }

    [Fact]
    public void Hit_stop_follows_the_games_speed_and_holds_a_fade()
    {
        rig.SetFadeColor(Ink.White, Ink.Black, 1);
        rig.SetStiff(.5f);
        rig.SetTimeScale(1);
        Run(.48);
        Assert.True(rig.animationRevision);
        Run(1);
        Assert.NotEqual(Ink.Black, rig.GetColor());
        Run(.02);
        Assert.Equal(Ink.Black, rig.GetColor());

        rig.SetStiff(.2f);
        Run(.1, gameSpeed: 2);
        Assert.False(rig.animationRevision);
    }

    [Fact]
    public void A_new_colour_stops_only_the_last_fade()
    {
        rig.SetFadeColor(Ink.White, Ink.Black, 1);
        rig.SetFadeColor(Ink.White, "#ff0000", 1);
        rig.SetColor("#00ff00");
        Run(1);
        Assert.Equal(Ink.Black, rig.GetColor());
        rig.SetFadeColor("#ff0000", "#ff0000", 0);
        Run(.1);
        Assert.Equal(Ink.Black, rig.GetColor());
    }
}
