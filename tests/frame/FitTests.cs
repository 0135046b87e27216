using System.Numerics;
using System.Reflection;
using Single;

namespace Tests.Frame;

/// <summary>Whatever can be opened, in every language, in a small and in a wide window: nothing is cut off, nothing lies on something else.</summary>
public sealed class FitTests : IDisposable
{
    const BindingFlags Any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Vector2[] windows = [new(1280, 720), new(2560, 1080), new(1024, 768)];

    readonly OwnPlayer player = new();
    readonly List<string> found = [];

    public static TheoryData<Word.Language> Languages => [.. Members.Of<Word.Language>()];

    public void Dispose() => player.Dispose();

    [Theory, MemberData(nameof(Languages))]
    public void The_whole_gallery_fits(Word.Language language)
    {
        Word.SetLanguage(language);
        foreach (var (name, make) in Gallery())
            foreach (var window in windows)
            {
                var world = new World { Screen = window };
                Hang(world, make());
                Look(world, seconds: 3.5, name); // panels that come with a foe are at rest
                App.End();
                world.Root.Destroy();
            }
        Assert.Empty(found);
    }

    /// <summary>The longest of each kind is seldom the one in the gallery.</summary>
    [Theory, MemberData(nameof(Languages))]
    public void Whatever_is_said_asked_or_sold_fits(Word.Language language)
    {
        Word.SetLanguage(language);
        var world = new World { Screen = windows[0] };
        world.Root.Add(new Popup());
        world.Advance(.02);

        foreach (var info in Named<Word.Info>("Popup_")) Open(info, () => Popup.CheckPopup(info, null));
        foreach (var sentence in Named<Word.Sentence>("Popup_"))
        {
            Open(sentence, () => Popup.CheckPopup("", Filled(sentence), null));
            Open(sentence, () => Popup.SystemPopUp(Filled(sentence), .4f), seconds: .8);
        }
        foreach (var item in Members.Of<Item.Name>()) Open(item, () => Popup.ActiveItemInfoPopup(item, new(300, 700)));
        foreach (var product in Members.Of<Scene.Shop.ProductItem>()) Open(product, () => Popup.BuyPopup(product, null));
        foreach (var item in Members.Of<Scene.Shop.ShopItem>()) Open(item, () => Popup.BuyPopup(item, null));
        foreach (var content in Members.Of<GameManager.Contents>()) Open(content, () => Popup.UnLockPopUp(Word.ContentsOpenTitle(content)!, "Menu/Shop", Word.ContentsOpenDis(content)));
        Assert.Empty(found);

        void Open(Enum what, Action open, double seconds = .3)
        {
            open();
            Look(world, seconds, $"{what}");
            Popup.CancelPopUp();
            world.Advance(.3);
        }
    }

    void Look(World world, double seconds, string name)
    {
        Play(seconds);
        if (!Eye.Faults(world).Any()) return;
        Play(1); // something may just have been opening
        foreach (string fault in Eye.Faults(world)) found.Add($"{name}, {world.Screen.X} wide: {fault}");

        void Play(double time) { for (; time > 0; time -= World.StepSeconds) world.Advance(World.StepSeconds); }
    }

    static IEnumerable<T> Named<T>(string start) where T : struct, Enum => Members.Of<T>().Where(value => $"{value}".StartsWith(start, StringComparison.Ordinal));
    static string Filled(Word.Sentence sentence) => Word.GetSplitDis(sentence, 1000, 1000);

    /// <summary>All with texts. Of chapters and spells, whose texts are alike, one is enough.</summary>
    internal static IEnumerable<(string Name, Func<Node> Make)> Gallery(Type? without = null)
    {
        foreach (var type in typeof(Theme).Assembly.GetTypes().Where(type => type != without))
            foreach (var method in type.GetMethods(Any).Where(method => method.ReturnType == typeof(Node)))
            {
                if (method.GetCustomAttribute<ShowAttribute>() is not { } show) continue;
                if (show.Names == null) { yield return (method.Name, method.CreateDelegate<Func<Node>>()); continue; }
                var make = method.CreateDelegate<Func<string, Node>>();
                var names = (IEnumerable<string>)type.GetProperty(show.Names, Any)!.GetValue(null)!;
                foreach (string name in show.Names is "Chapters" or "Spells" or "GreatSkills" or "Guardians" ? names.Take(1) : names) yield return ($"{method.Name}/{name}", () => make(name));
            }
    }

    static void Hang(World world, Node shown)
    {
        if (shown is Control control and not Canvas)
        {
            (control.At, control.Pin) = ((Canvas.Design - control.Size) / 2, Pin.Middle);
            control.Scale *= MathF.Min(1, MathF.Min(Canvas.Design.X / control.Width, Canvas.Design.Y / control.Height)); // large boards are seen whole
            shown = new Canvas { Children = [control] };
        }
        world.Root.Add(shown);
    }
}
