using System.Numerics;
using Single;

namespace Tests.Frame;

/// <summary>A child sits at the computer. It presses, drags and types whatever it likes, pulls at the window, and closes the lid.</summary>
public sealed class ChildTests
{
    /// <summary>CHILDREN=500 lets more of them play. Each does the same every time.</summary>
    [Fact]
    public void Whatever_a_child_does_the_game_goes_on()
    {
        int many = int.TryParse(Environment.GetEnvironmentVariable("CHILDREN"), out int asked) ? asked : 15;
        for (int child = 0; child < many; child++)
        {
            var deeds = new Queue<string>();
            try { Sit(new(child), deeds); }
            catch (Exception e) { Assert.Fail($"child {child}: {string.Join(", ", deeds.TakeLast(30))}\n{e}"); }
        }
    }

    static void Sit(Random dice, Queue<string> deeds)
    {
        // every second one sits at the computer of somebody who has all there is
        using var game = Play.New(dice.Next(), dice.Next(2) == 0 ? () => { Core.OddTests.Own(); Item.StampTimes(); } : null);
        Scene.Configure.Terms = true;
        var batch = new Batch();
        for (int i = 0; i < 300; i++)
        {
            var input = game.World.Input;
            int deed = dice.Next(100);
            if (game.World.Ended || deed < 2) { Note("starts anew"); game.World.End(); Enter(game.Restart()); }
            else if (deed < 55)
            {
                Control[] free = [.. Reach(game.World.Root)];
                if (free.Length == 0) continue;
                var one = free[dice.Next(free.Length)];
                Note($"{one.GetType().Name} {one.Name}");
                game.Click(one);
            }
            else if (deed < 65)
            {
                var at = Anywhere();
                Note($"drags from {at}");
                input.Move(at);
                input.Press();
                game.Run(seconds: dice.NextDouble());
                input.Move(Anywhere());
                game.Run(seconds: .1);
                input.Release();
            }
            else if (deed < 80) { var key = Enum.GetValues<Key>()[dice.Next(1, Enum.GetValues<Key>().Length)]; Note($"{key}"); game.Press(key); }
            else if (deed < 83) { Note("types"); input.Type("<size=900>9999999999"); }
            else if (deed < 86) input.Wheel(new(dice.Next(-3, 4), dice.Next(-3, 4)));
            else if (deed < 90) { game.World.Screen = new(dice.Next(300, 3000), dice.Next(300, 2000)); Note($"{game.World.Screen}"); }
            else if (deed < 92) { var language = (Word.Language)dice.Next(Members.Of<Word.Language>().Count()); Note($"{language}"); Word.SetLanguage(language); }
            else if (deed < 93) { var away = TimeSpan.FromHours(dice.Next(-50, 500)); Note($"{away} away"); game.Sleep(away); }
            else game.Run(seconds: 3 * dice.NextDouble());
            if (dice.Next(3) == 0) game.Run(seconds: .4); // else the next deed comes while the last one is still shown
            game.World.Draw(batch);
        }
        game.World.End();
        Enter(game.Restart());

        void Note(string what) => deeds.Enqueue(what);
        Vector2 Anywhere() => game.World.Screen * new Vector2(dice.NextSingle(), dice.NextSingle());
    }

    static IEnumerable<Control> Reach(Node at) => !at.Active ? []
        : at.Children.SelectMany(Reach).Concat(at is Control { TakesFocus: true, IsFree: true } one ? [one] : []);

    /// <summary>Back into the game, also for whoever has signed out.</summary>
    static void Enter(Play game) => game.Title().Until(() =>
    {
        foreach (string way in new[] { "Guest", "Understand", "Yes", "Start" })
            if (game.Find(way) is { IsFree: true }) game.Run(seconds: .3).Click(way);
        return GameManager.Now != null;
    }, atMost: 30);
}
