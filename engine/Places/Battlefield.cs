using System.Numerics;
using Engine.Effects;

namespace Engine;

/// <summary>
/// The picture of a fight: a place, and all that is in it, in its order. It knows no rules: it asks everything in its groups to draw
/// itself. As a child of whoever steps the fight it comes before each step, and keeps where everything was.
/// </summary>
public sealed partial class Battlefield : Node, ILayer, IStep
{
    ISeen[] seen = new ISeen[256];
    float[] depths = new float[256];
    int count;
    double time;

    public Camera Camera { get; private set; } = new();
    /// <summary>A screen looks at a corner of the fight through it, while the fight itself is hidden.</summary>
    public Camera? Beside { get; set; }
    /// <summary>Where somebody looks now.</summary>
    public Vector3 Watched => (Beside ?? Camera).Focus;
    public Place? Place { get; set { field?.Release(); (field = value)?.Keep(); } }
    /// <summary>Nodes whose children are seen, as long as they are switched on.</summary>
    public List<Node> Groups { get; } = [];

    public float Depth { get; set; } = -1;
    public bool Shown => Awake && !Hidden;
    /// <summary>A screen covers it: the fight goes on unseen.</summary>
    public bool Hidden { get; set; }

    public Batch Batch { get; private set; } = null!;
    public Lens Lens => new(Batch, Camera);
    /// <summary>How far the drawn moment lies between the last two steps.</summary>
    public float Between { get; private set; }

    protected override void Leave() => Place?.Release();

    public void Step()
    {
        time += Engine.World.StepSeconds;
        Camera.Settle();
        blaze = float.Lerp(blaze, MathF.Min(fires / Blaze, 1), .1f);
        foreach (var group in Groups)
            for (int i = 0; i < group.Children.Count; i++)
                if (group.Children[i] is { Active: true } and ISeen one) one.Settle();
    }

    public void Draw(Batch batch)
    {
        Between = World!.Between;
        var view = Canvas.View(batch.Screen);
        var before = batch.Clip(new(view.X, view.Y, view.Right, view.Bottom));
        Camera.Aim(view, Between);
        double now = time - (1 - Between) * Engine.World.StepSeconds;
        Place?.Draw(batch, Camera, now);
        Batch = batch;
        if (Place != null && Library.Airs.TryGetValue(Place.Name, out var air)) air.Draw(Lens, Camera.Seen, now);
        DrawSeen(float.PositiveInfinity);
        batch.Clip(before);
    }

    /// <summary>Through the camera beside, in this part of the window: who is there, without the place.</summary>
    public void DrawBeside(Batch batch, Area view)
    {
        const float around = 40;
        if (Beside == null) return;
        var main = Camera;
        (Batch, Between, Camera) = (batch, World!.Between, Beside);
        Camera.Aim(view, Between);
        DrawSeen(around);
        Camera = main;
    }

    void DrawSeen(float around)
    {
        Gather(around);
        DrawPools();
        var whole = Batch.Clip(default);
        for (var pass = Pass.Ground; pass <= Pass.Number; pass++)
        {
            // what lies on the ground doesn't climb the scenery, and stands behind nobody
            Batch.Clip(pass == Pass.Ground ? whole with { Y = MathF.Max(whole.Y, GroundEnds) } : whole);
            Array.Fill(last, float.PositiveInfinity);
            for (int i = 0; i < count; i++) (drawn = seen[i]).Draw(this, pass);
        }
        drawn = null;
    }

    float GroundEnds => Place == null ? 0 : Camera.Project(new(Camera.Seen.X, 0, Place.Edge - Camera.SeenClosing)).Y;

    /// <summary>From far to near; who stands in one line keeps the order of arrival.</summary>
    void Gather(float around)
    {
        (hero, brightest) = (null, 0);
        (count, fires) = (0, 0);
        lit.Clear();
        foreach (var group in Groups)
            for (int i = 0; i < group.Children.Count; i++)
            {
                if (group.Children[i] is not ({ Active: true } and ISeen one) || MathF.Abs(one.Trans.Position.X - Camera.Seen.X) > around) continue;
                if (count == seen.Length) { Array.Resize(ref seen, count * 2); Array.Resize(ref depths, count * 2); }
                depths[count] = count * 1e-5f - At(one.Trans).Z + one.Nearer;
                seen[count++] = one;
                if (one.Light > 0) Light(one);
            }
        if (hero != null) heart = At(hero.Trans);
        for (int i = 0; i < count; i++)
        {
            if (seen[i].Hides is not (> 0 and var wide)) continue;
            fires += wide;
            Reveal(i, wide);
        }
        Array.Sort(depths, seen, 0, count);
    }

    /// <summary>No spell hides the hero or his friends: it burns behind whoever of them it would cover.</summary>
    void Reveal(int spell, float wide)
    {
        var at = At(seen[spell].Trans);
        foreach (int one in lit)
        {
            var apart = Vector3.Abs(At(seen[one].Trans) - at);
            if (apart.X < wide + 1 && apart.Z < 2 * wide) depths[spell] = MathF.Min(depths[spell], depths[one] - 1e-5f);
        }
    }

    /// <summary>Where something is at the drawn moment.</summary>
    public Vector3 At(Transform trans) => Vector3.Lerp(trans.Before, trans.Position, Between);
}
