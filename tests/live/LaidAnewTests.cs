using System.Text.RegularExpressions;
using Scene;
using Single;
using Single.Manager;

namespace Tests.Live;

/// <summary>Whatever was clicked: a screen shows what it would show if it were laid anew, as it is when the window changes its shape.</summary>
public partial class LaidAnewTests
{
    static readonly Load.SceneName[] screens =
    [
        Load.SceneName.Mage, Load.SceneName.SummonInfo, Load.SceneName.RandomShop, Load.SceneName.Shop, Load.SceneName.Mission, Load.SceneName.LoginCheck,
        Load.SceneName.Event, Load.SceneName.Jar, Load.SceneName.Collection, Load.SceneName.Growth, Load.SceneName.Skill, Load.SceneName.Contents,
    ];

    /// <summary>Somebody who has played for a month, with much of everything.</summary>
    static Play Open(Load.SceneName scene)
    {
        var game = Play.New(given: () =>
        {
            Data.Take(Cloud.Read(Assets.Text("Day30.json"))!);
            Data.LoadData(null);
            (Data.IsStart, Data.StageIndex) = (true, Data.BestStageIndex);
            foreach (var item in Item.ItemDictionary.Keys) Item.SetItem(item, 100_000);
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(scene);
        return game.Run(seconds: .8);
    }

    static IEnumerable<T> All<T>(Node node) where T : Node =>
        !node.Active ? [] : (node is T one ? [one] : Enumerable.Empty<T>()).Concat(node.Children.ToArray().SelectMany(All<T>));

    static string Way(Node? node) => node == null ? "" : node.Name == "" ? Way(node.Parent) : $"{node.Parent?.Name}/{node.Name}";

    /// <summary>Its words, without the numbers that go on by themselves, its dots, and which buttons are off.</summary>
    static HashSet<string> Look(Node screen) => [.. All<Control>(screen).Select(one => one switch
    {
        Label { Text: not "" } label => $"{Way(one)}: {Number().Replace(label.Text, "#")}",
        Engine.Button { Enabled: false } => $"{Way(one)} is off",
        Dot => $"{Way(one)} has a dot",
        _ => "",
    })];

    [GeneratedRegex("[0-9.,:]+[A-Z]?")] private static partial Regex Number();

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void After_each_click_it_looks_as_if_laid_anew(int seed)
    {
        var chance = new Random(seed);
        foreach (var scene in screens)
        {
            using var game = Open(scene);
            var screen = App.Scenes.Children.OfType<SceneUI>().Last();
            for (int step = 0; step < 12; step++)
            {
                Engine.Button[] all = [.. All<Engine.Button>(screen).Where(one => one is { Enabled: true, IsFree: true, Tap: not null } && one.Name != "Back")];
                if (all.Length == 0) break; // a question lies over it that wants an answer
                var clicked = all[chance.Next(all.Length)];
                string way = $"{scene}, {Way(clicked)}";
                clicked.Invoke();
                game.Run(seconds: 1);
                for (int i = 0; i < 6 && All<Dialog>(game.World.Root).Any() | game.Find("DrawShow") != null | game.Find("Completion") != null; i++)
                    game.Run(seconds: 4).Press(Key.Escape).Run(seconds: .8);
                if (App.Scenes.Children.OfType<SceneUI>().LastOrDefault() != screen) break; // it led elsewhere
                game.Run(seconds: 1);
                var shown = Look(screen);
                game.World.Screen = new(1880, 1080);
                game.Run(seconds: .4);
                game.World.Screen = new(1920, 1080);
                game.Run(seconds: .6);
                var anew = Look(screen);
                shown.SymmetricExceptWith(anew);
                Assert.True(shown.Count == 0, $"after {way}: {string.Join(" · ", shown)}");
            }
        }
    }
}
