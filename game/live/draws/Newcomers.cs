using Dragon = Summon.Name;

namespace Scene;

/// <summary>Dragons that are new step out, whole and with name and element: one after the other, many all together. A press goes on.</summary>
sealed class Newcomers : Engine.Button
{
    const int MostAlone = 3, MostInRow = 5;
    /// <summary>By then the flash has gone, and they stand clear.</summary>
    const double Flash = .9;
    /// <summary>So long one looks at so many, and reads their names.</summary>
    static double Stays(int dragons) => Math.Min(6, 1.5 + .5 * dragons);

    readonly Queue<Dragon[]> groups;
    readonly Action then;
    Control? stage;
    Routine? going;

    public Newcomers(IEnumerable<Dragon> dragons, Action then)
    {
        (Name, Size, Pin) = ("Newcomers", Canvas.Design, Pin.All);
        (Tap, this.then) = (Next, then);
        Dragon[] all = [.. dragons.Where(dragon => dragon != Dragon.None)];
        groups = new(all.Chunk(all.Length > MostAlone ? all.Length : 1));
    }

    /// <summary>Over everything, where they didn't come out of a drawn egg.</summary>
    public static void Greet(Dragon[] dragons, Action then)
    {
        if (dragons.Length == 0) { then(); return; }
        var scene = new Control { Size = Canvas.Design, Pin = Pin.All };
        scene.Add(new Control { Size = Canvas.Design, Pin = Pin.Middle }).Add(new Rays(1480, 620, 1300, "#ffe08a", .4f));
        scene.Add(new Newcomers(dragons, () => { Popup._ClosePopUp(); then(); }));
        Popup.OpenPopup(scene);
        Popup.SetCloseEnable(false);
    }

    protected override void Start()
    {
        World!.Keys.Focus = this;
        Next();
    }

    protected override bool Gives => false;

    void Next()
    {
        going?.Stop();
        stage?.Destroy();
        if (!groups.TryDequeue(out var next)) { Destroy(); then(); return; }
        stage = Add(new Control { Name = "Guests", Size = Canvas.Design, Pin = Pin.Middle });
        int rows = next.Length > MostInRow ? 2 : 1, inRow = (next.Length + rows - 1) / rows;
        float size = next.Length == 1 ? 1.25f : rows == 1 ? .8f : .7f;
        foreach (var (i, dragon) in next.Index())
        {
            int row = i / inRow, beside = Math.Min(inRow, next.Length - row * inRow);
            string name = $"<icon={Resource.GetElementIcon(Logic.GetSummonElement(dragon)).Name}> {Word.GetSummonName(dragon)}";
            stage.Add(new Spotlight(1480 + (i % inRow - (beside - 1) / 2f) * 540, rows == 1 ? 620 : 430 + row * 560,
                new($"Summon/{dragon}", Summon.GetSkinName(dragon, 0, false), 3.5f, "Idle", "Idle", "Upgrade"), name) { Scale = new(size) }).Appear(next.Length == 1);
        }
        Sound.PlayUI(Sound.UI.UI_GradeUpSound);
        going = After(Flash + Stays(next.Length), Next);
    }
}
