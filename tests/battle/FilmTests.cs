using System.Numerics;
using Single;

namespace Tests.Battle;

/// <summary>What no still shows: how those who fight, the camera and the effects go from one frame to the next.</summary>
public class FilmTests
{
    [Theory]
    [InlineData(.5f)]
    [InlineData(2f)]
    public void Who_walks_through_a_crowd_does_not_spin_and_the_camera_never_sets_out_with_a_jerk(float speed)
    {
        using var game = Play.New(given: () => Data.BossPetIndex = (int)BossPet.Name.Clown, frame: World.StepSeconds);
        game.Run(seconds: .5);
        GameManager.SetGameSpeed(speed);
        Body[] walkers = [game.Mage.bossPet!, .. game.Monsters];
        var turned = walkers.ToDictionary(one => one, one => (one.IsFlip, Steps: 100));
        var (focus, pace) = (game.Stage.Scenery.Camera.Focus, 0f);
        for (int i = 0; i < 600; i++)
        {
            if (i % 100 == 50) foreach (var foe in game.Monsters.Take(6).ToArray()) foe.EntityKill(game.Mage); // coins, everywhere
            game.Run(World.StepSeconds);
            foreach (var one in walkers)
            {
                var (flip, steps) = turned[one];
                bool turns = one.IsFlip != flip;
                if (turns && one.entityStep == Entity.Step.Move) Assert.True(steps * World.StepSeconds * speed > .3, $"{one.Name} spins");
                turned[one] = (one.IsFlip, turns ? 0 : steps + 1);
            }
            float way = Vector3.Distance(focus, focus = game.Stage.Scenery.Camera.Focus);
            Assert.True(i == 0 || way - pace < .15f, $"from {pace} to {way} units a step");
            pace = way;
        }
    }

    sealed class Seen : Look
    {
        public double Shown => sparks.Time;
        public void Show() => Play(Engine.Effects.Library.Marks["Ice"], default, 1);
        protected override bool Ended(double seconds) => false;
    }

    [Fact]
    public void What_is_seen_keeps_pace_with_the_fight_also_when_that_changes()
    {
        using var arena = new Arena();
        var seen = new Seen { Active = true };
        GameManager.Now!.Effects.Add(seen);
        seen.Show();
        foreach (float speed in (float[])[.5f, 2, 0, 1])
        {
            GameManager.SetGameSpeed(speed);
            arena.Run(1);
        }
        Assert.Equal(3.5, seen.Shown, 6);
    }

    [Fact]
    public void Who_is_struck_on_and_on_by_a_spell_does_not_blink()
    {
        using var arena = new Arena();
        var foe = arena.Foe(5);
        int least = 255, most = 0;
        var info = arena.Info(foe) with { elementType = Entity.ElementType.Fire };
        for (int i = 0; i < 150; i++)
        {
            if (i % 12 == 0) foe.ShowBlow(foe.GetDamage(info), info);
            arena.Run(World.StepSeconds);
            int stain = foe.rigController.Actor.Stain.A;
            if (i >= 50) (least, most) = (Math.Min(least, stain), Math.Max(most, stain));
        }
        Assert.InRange(most - least, 0, 12);
        Assert.True(least > 30, "nothing is seen of it");
    }

    [Fact]
    public void The_picture_is_shared_between_the_mage_and_the_crowd_and_who_is_steered_sees_where_he_runs()
    {
        using var game = Play.New();
        game.Until(() => game.Monsters.Count(foe => foe.isAlive) > 30, atMost: 10).Run(seconds: 4);
        float side = MathF.Sign(game.Monsters.Average(foe => foe.Foot.X) - game.Mage.Position.X);
        float Seen(float way) => way * (game.Stage.Scenery.Camera.Focus.X - game.Mage.Position.X);
        Assert.InRange(Seen(side), 4, 9);
        game.Mage.JoyStickMove(new(-side, 0, 0));
        game.Run(seconds: 1.5);
        Assert.True(Seen(-side) > -5, $"he runs out of the picture: {Seen(-side)}");
    }
}
