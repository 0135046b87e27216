using System.Numerics;
using Single;
using Single.Manager;

namespace Tests.Live;

/// <summary>
/// Somebody who can't read: he clicks where a finger points, then where a dot promises something, one after the other, and answers what
/// asks. Asked how many, he takes all that he can pay; asked for a name, he has one. His twin sees no dots and takes what is proposed:
/// all that he needs must come from fingers.
/// </summary>
sealed class Follower(Play game, bool dots = true)
{
    /// <summary>Seconds until he opens the same screen again, how often he presses one thing there, and answers that he gives as the keyboard suggests.</summary>
    const int Again = 90, Often = 30, Patience = 4;
    /// <summary>Seconds until he has found the next thing to click, or presses the same once more.</summary>
    const double Search = 1.5, More = .5;

    readonly Random random = new(1);
    readonly Dictionary<string, int> pressed = [];
    readonly Dictionary<string, double> seen = [];
    double clock, breath;
    int asked, row;
    bool took;
    Control? chosen;

    /// <summary>Since the guide last had something new for him. Then he looks everywhere again.</summary>
    public List<string> Did { get; } = [];

    static CanvasUI? Top => App.Scenes.Children.OfType<CanvasUI>().LastOrDefault(screen => screen.CameraOn);
    static bool IsAsked => Popup.IsActive || Top?.OnPopup == true;
    static bool IsHome => Load.Count == 1 && !IsAsked;

    /// <summary>A click, and how many seconds it took him to get on.</summary>
    public double Live()
    {
        breath = Search;
        Look();
        game.Run(seconds: breath);
        clock += breath;
        return breath;
    }

    void Look()
    {
        if (Popup.IsBlocked || Load.IsMoving) return;
        if (row != Tutorial.Index)
        {
            row = Tutorial.Index;
            Did.Clear();
            seen.Clear();
        }
        if (!IsAsked) (asked, took) = (0, false);
        if (IsHome) pressed.Clear();
        if (game.Find("GuideHint") != null) game.Click(game.World.Screen / 2); // it ends wherever one clicks
        else if (game.Find("Line") is { } line) game.Click(line); // a story goes on wherever one clicks
        else if (Pointed(App.World.Root) is { } thing && !(Load.Count == 1 && Lately(thing))) Click(thing);
        else if (dots && game.Find<Amount>("Amount") is { Slide: { Share: < .99f } slide }) game.Click(Vector2.Transform(slide.Span * new Vector2(.995f, .5f), slide.Pixels));
        else if (IsAsked && game.Find<Entry>("Entry") is { Text: "" }) game.World.Input.Type("Mimi");
        else if (IsAsked) Answer();
        else if (dots && game.Find("GuideStrip") is MissionStrip { IsDone: true, IsFree: true } done) Click(done);
        else if (Dotted(App.World.Root) is { } promise) Click(promise);
        else if (Load.Count > 1 && (dots || !Tutorial.IsDone)) game.Press(Key.Escape); // to a reward a finger leads
    }

    void Click(Control thing)
    {
        seen[thing.Name] = clock;
        if (thing is not (Button or Round)) (chosen, pressed["Grow"]) = (thing, 0); // another skill to learn
        if ((pressed[thing.Name] = pressed.GetValueOrDefault(thing.Name) + 1) > 1) breath = More;
        Did.Add(thing.Name);
        game.Click(thing);
    }

    /// <summary>He takes what a dot promises, and goes. Who gets nowhere with Enter leaves, or presses anything.</summary>
    void Answer()
    {
        if (Dotted(App.World.Root) is { } promise) { Click(promise); (took, asked) = (true, 0); }
        else if (took) { game.Press(Key.Escape); took = false; }
        else if (++asked < Patience) game.Press(Key.Enter);
        else if (asked % 3 == 0) game.Press(Key.Escape);
        else if (Free(App.World.Root).ToArray() is { Length: > 0 } all) game.Click(all[random.Next(all.Length)]);
    }

    static IEnumerable<Engine.Button> Free(Node node) => !node.Active ? []
        : node.Children.SelectMany(Free).Concat(node is Engine.Button { IsFree: true, Enabled: true } button ? [button] : []);

    bool Lately(Control thing) => clock - seen.GetValueOrDefault(thing.Name, -Again) < Again;

    static Control? Pointed(Node node) => !node.Active ? null : node is Finger { Target: { IsFree: true } target } ? target
        : node.Children.Select(Pointed).FirstOrDefault(found => found != null);

    /// <summary>What lies before him comes first, then what another tab promises; at home, where he hasn't been for the longest time.</summary>
    Control? Dotted(Node node) => !dots ? null : Free(node).Where(button => button.Children.Any(IsDot) && !IsDull(button))
        .OrderBy(button => button.Parent is not (Tabs or Segments)).ThenByDescending(button => IsHome ? seen.GetValueOrDefault(button.Name) : 0).LastOrDefault();

    bool IsDull(Control thing) => IsHome ? Lately(thing) : IsChosen(thing) || pressed.GetValueOrDefault(thing.Name) >= Often;
    /// <summary>A screen that was laid anew has another one in its place.</summary>
    bool IsChosen(Control thing) => thing.Name == chosen?.Name && thing.Parent?.Name == chosen.Parent?.Name;
    static bool IsDot(Node node) => node is Dot { Active: true } || node is RedDot { Active: true } && node.Children.Any(IsDot);
}
