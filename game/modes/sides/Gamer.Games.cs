using Monster.Boss;

namespace Game;

/// <summary>How each game is won.</summary>
public sealed partial class Gamer
{
    readonly List<BattleSlider> seen = [];
    BattleSlider? his;
    double pressed;

    Vector3? Goal() => Boss switch
    {
        Shark => Thaw(),
        Lava => Newest("Fire_Shield")?.Position,
        Yeti => Stop(),
        Goblin => Things.FirstOrDefault()?.Trans.Position,
        Oak => Lure(),
        Doll => Lead(),
        Clown => Things.FirstOrDefault(box => box.rig.AnimationName == "Idle" && box.rig.GetSpeed() > 1.2f)?.Trans.Position,
        Blade => Light(),
        Jelly => Dodge(),
        Reaper => Flee(),
        IceQueen => Besiege(),
        Chimera => Remember(),
        JellyFish => Play(),
        HolyKnight => Follow(),
        _ => null,
    };

    bool Again(double pause)
    {
        if (time < pressed + pause) return false;
        pressed = time;
        return true;
    }

    readonly List<Held<BattleEffect>> known = [];

    /// <summary>Not one that only fades.</summary>
    BattleEffect? Newest(string effect)
    {
        foreach (var one in Seen<BattleEffect>(effect)) if (!known.Contains(one)) known.Add(one);
        return known.Count > 0 ? known[^1].Now : null;
    }

    Vector3? Thaw()
    {
        if (Mage.CheckState(Skill.State.Name.Freeze)) { if (Again(.15)) Click(World!.Screen / 2); return null; }
        return Seen<BattleZone>("Circle").LastOrDefault() is { } circle ? circle.Trans.Position + 10 * Vector3.UnitX * (circle.Trans.Position.X > 0 ? -1 : 1) : null;
    }

    Vector3? Stop()
    {
        if (Widget<TimeStop>() is { IsInside: true } && Again(.3)) World!.Input.Press(Key.Space);
        else World!.Input.Release(Key.Space);
        return null;
    }

    Vector3? Play()
    {
        if (Widget<RPS>() != null && Again(1.5)) World!.Input.Press(Key.Enter);
        else World!.Input.Release(Key.Enter);
        return null;
    }

    /// <summary>On the line behind a totem's back, as long as he aims; then aside.</summary>
    Vector3? Lure()
    {
        if (Nearest(Things) is not { } totem || Seen<BattleZone>("Square").LastOrDefault() is not { } strip) return null;
        if (his != totem && strip.Due > 2.2) his = totem;
        var way = Vector3.Normalize(his!.Trans.Position - Boss.Position);
        var line = Boss.Position + 8 * way;
        return strip.Due > 1 ? line : line + 7 * new Vector3(-way.Z, 0, way.X) * (line.Z > 0 ? -MathF.Sign(way.X) : MathF.Sign(way.X));
    }

    Vector3? Lead()
    {
        var marks = Seen<BattleZone>("Circle").ToArray();
        var jewel = Nearest(Things.Where(jewel => !marks.Any(mark => Vector3.Distance(mark.Trans.Position, jewel.Trans.Position) < 4)));
        return jewel?.Trans.Position;
    }

    /// <summary>A step beside the candle, away from where the next blade falls.</summary>
    Vector3? Light()
    {
        if (Nearest(Things.Where(candle => candle.rig.AnimationName == "Idle")) is not { } candle) return null;
        var at = candle.Trans.Position;
        foreach (var strip in Seen<BattleZone>("Square"))
            if (MathF.Abs(strip.Trans.Position.X - at.X) is > 1 and < 5) at.X += strip.Trans.Position.X > at.X ? -1 : 1;
        return at;
    }

    /// <summary>So long it takes him to read a sign.</summary>
    public double Reads { get; init; } = .25;

    /// <summary>To the nearer door, and through it when he has read there the sign of the middle.</summary>
    Vector3? Flee()
    {
        float side = At.X < 0 ? -1 : 1;
        var signs = Fight!.Effects.Children.OfType<BattleEffect>().Where(one => one is { Active: true, Scale: > 0, Element: not Entity.ElementType.None }).ToArray();
        bool fits = Array.Find(signs, sign => sign.Position.X * side > 19) is { } door && Array.Find(signs, sign => sign.Position == default) is { } middle && door.Element == middle.Element;
        if (fits) Again(1);
        return new Vector3(side * (time > pressed + Reads && time < pressed + Reads + .5 ? 20 : 16.8f), 0, 0);
    }

    static Vector3? Besiege() => (Mage.HpPercent < 50 ? Dodge() : null) ?? (Fight!.Field.monsterList.OfType<Monster.Crystal>().MinBy(crystal => Vector3.Distance(crystal.Position, At)) is { } near
        && Vector3.Distance(near.Position, At) > 4 ? near.Position : null);

    Vector3? Remember()
    {
        foreach (var stone in Things) if (stone.rig.AnimationName == "Meet_1" && !seen.Contains(stone)) seen.Add(stone);
        return seen.Find(stone => stone.Active && stone.rig.AnimationName != "Dead")?.Trans.Position;
    }

    Vector3? Follow()
    {
        his ??= Things.FirstOrDefault(totem => totem.Trans.Position == default);
        return his?.Trans.Position;
    }
}
