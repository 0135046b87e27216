using Monster;

namespace Game;

/// <summary>
/// Plays the last game of a guardian with keys and clicks, by nothing but what is to be seen. The gallery shows him, and the tests let him win.
/// </summary>
public sealed partial class Gamer : Node, IFrame
{
    const float There = .35f;
    static readonly (Key Key, Vector3 Way)[] keys = [(Key.D, Vector3.UnitX), (Key.A, -Vector3.UnitX), (Key.W, Vector3.UnitZ), (Key.S, -Vector3.UnitZ)];

    static GameManager? Fight => GameManager.Now;
    static Entity Mage => GameManager.GetPlayerCharacter()!;
    static MonsterEntity Boss => Fight!.Field.monsterList[0];
    static Vector3 At => Mage.Position;
    double time;

    /// <summary>As quick as one who has got that far.</summary>
    public static void Ready() { Mage.entityStat.DefAts = 3; Mage.UpdateStat(); }

    void IFrame.Frame(double seconds)
    {
        time += seconds;
        bool plays = GameManager.IsGame && Fight is BossManager { Field: { IsBattle: true, monsterList.Count: > 0 } } && !Boss.isHitAble;
        Walk(plays ? Goal() : null);
    }

    protected override void Leave() => Walk(null);

    /// <summary>Holds the keys that lead there.</summary>
    void Walk(Vector3? goal)
    {
        var way = goal is { } to ? to - At : default;
        if (way != default && Mage.CheckState(Skill.State.Name.Reverse)) way = -way;
        var input = World!.Input;
        foreach (var (key, side) in keys)
        {
            bool holds = Vector3.Dot(way, side) > There;
            if (holds && !input.IsDown(key)) input.Press(key);
            else if (!holds && input.IsDown(key)) input.Release(key);
        }
    }

    void Click(Vector2 pixel)
    {
        World!.Input.Move(pixel);
        World.Input.Press();
        World.Input.Release();
    }

    // ---- what he sees
    static IEnumerable<T> Seen<T>(string name) where T : Node => Fight!.Effects.Children.OfType<T>().Where(one => one.Active && ((Node)one).Name == name);
    static IEnumerable<BattleSlider> Things => Fight!.Effects.Children.OfType<BattleSlider>().Where(thing => thing.Active && thing.rig.AnimationName != "Dead");
    static T? Widget<T>() where T : BattleUI => Fight!.Front<T>("") is { Active: true } widget ? widget : null;
    static BattleSlider? Nearest(IEnumerable<BattleSlider> things) => things.MinBy(thing => Vector3.Distance(thing.Trans.Position, At));

    /// <summary>Where he won't be when it falls, if he runs there now; null when he may stay.</summary>
    static Vector3? Dodge()
    {
        var marks = Seen<BattleZone>("Circle").Select(mark => (mark.Trans.Position, Reach: mark.Scale + .7f, mark.Due)).Where(mark => mark.Due > -.05f).ToArray();
        var field = GameManager.GetPlayerField();
        Vector3? best = null;
        float least = Cost(default);
        if (least < 1) return null;
        for (int i = 0; i < 8; i++)
        {
            var way = GameManager.LerpCirclePos(false, 1, i / 8f);
            if (Cost(way) is var cost && cost < least) (least, best) = (cost, At + 4 * way);
        }
        return best;

        float Cost(Vector3 way)
        {
            float cost = .01f * (At + 4 * way).Length();
            foreach (var (at, reach, time) in marks)
            {
                var then = At + 12 * Math.Max(0, time) * way;
                then = new(Math.Clamp(then.X, field.X, field.Right), 0, Math.Clamp(then.Z, field.Y, field.Bottom));
                float inside = reach - Vector3.Distance(then, at);
                if (inside > 0) cost += reach > 5 ? 20 + inside : 4 + inside;
            }
            return cost;
        }
    }
}
