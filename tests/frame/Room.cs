using Scene;
using Single.Manager;

namespace Tests.Frame;

/// <summary>A running game with three empty menu screens, of which nobody knows more than that they open and close.</summary>
public sealed class Room : IDisposable
{
    static readonly Load.SceneName[] names = [Load.SceneName.Growth, Load.SceneName.Shop, Load.SceneName.Bingo];

    readonly Dictionary<Load.SceneName, Func<CanvasUI>> before = new(Scenes.All);
    public Play Game { get; }

    public Room()
    {
        foreach (var name in names) Scenes.All[name] = () => new Screen(name);
        Game = Play.New();
        Game.Run(seconds: 1.2); // its darkness has gone
    }

    public Screen? this[Load.SceneName name] => App.Scenes.Children.OfType<Screen>().SingleOrDefault(s => s.sceneName == name);

    public Room Open(params Load.SceneName[] all)
    {
        foreach (var name in all)
        {
            CanvasUI.AddScene(name);
            Game.Run(seconds: .3);
        }
        return this;
    }

    public void Dispose()
    {
        Game.Dispose();
        foreach (var name in names) Scenes.All.Remove(name);
        foreach (var (name, make) in before) Scenes.All[name] = make;
    }

    public sealed class Screen(Load.SceneName name) : SceneUI
    {
        public int Updates;
        public override Load.SceneName sceneName => name;
        public override void UpdateScene() { base.UpdateScene(); Updates++; }
        public void Point(Control dusk, Control at) { tutorialPanel = dusk; ActiveTutorialPanel(at); }
    }
}
