using static Blows;

namespace Monster.Boss;

/// <summary>Two walls of storm cross the stage. Behind them lead two portals, whenever they have the colour of the middle.</summary>
public sealed class Reaper(string figure) : BossContentsEnemy(figure)
{
    const float Bolt = 10, Wall = 10, Door = 2, Beyond = 3;
    /// <summary>So long the portals run before the colour is known, and so many colours they show a second.</summary>
    const float Opens = 2, Pace = 3;
    static readonly Fx[] colours = [Fx.Dark_AuraRingLightning, Fx.Fire_AuraRing, Fx.Nature_AuraRing];
    static readonly float[] crossing = [16, 10];
    Vector3 skillPos;

    public override float SkillMaxTime => 5;
    protected override LastGame Last => new(Rule.BossSkillDis10, 25, crossing.Length, Late.BossFalls);

    protected override void NormalAttack(string eventName) =>
        Strike(Twice with { arriveAction = Lands(Sfx.Skill_Sound4, Fx.Dark_ShadowExplosion) });

    protected override void SkillAction()
    {
        base.SkillAction();
        skillPos = new(AtTarget.X, 0, 0);
        Single.Effect.SetCircleZone(skillPos, Bolt, 1);
    }

    protected override void SkillAttack(string eventName)
    {
        Sound(Sfx.Cast_Thunder3, skillPos);
        Show(Fx.Dark_TopDownLightning, skillPos);
        SetDelayAction(.4f, () => Strike(Blow(skillPos, Bolt, .8f, true) with { arriveAction = null }, new ZoneType(1, 10)));
    }

    protected override IEnumerable<Wait> Play()
    {
        DoMove(default, .3f);
        Bring(new(-8, 0, 0), .5f, 1.7f);
        Plays("Active");
        yield return Moment();
        Begin();
        for (int wall = 0; wall < crossing.Length; wall++)
        {
            Send(crossing[wall], wall % 2 == 0 ? -1 : 1);
            yield return Run(Portals(crossing[wall] - 2));
        }
    }

    /// <summary>Half of the mage's health every tenth of a second: nobody walks through it.</summary>
    void Send(float seconds, int way)
    {
        float edge = GameManager.GetBattleField().W / 2 + 10;
        Vector3 from = new(-way * edge, 0, 0), to = -from, above = 2 * Vector3.UnitY;
        Sound(Sfx.Cast_Dark, from);
        var cloud = Sign(Fx.None_Clouds, from + above);
        Throw(Shot.None, GetTrueBulletInfo(this.GetTarget(to), .5f) with { isSquare = true, hitRange = Wall, arriveAction = _ => Mark(true), endAction = () => cloud.Now?.DestroyEffect() },
            from, new MoveTimeLine(from, seconds), new UpdateType(Follow, new ZoneType(seconds, (int)seconds * 10)));

        void Follow(BattleBullet wall, float passed) { if (cloud.Now is { } seen) seen.Position = wall.Position + above; }
    }

    IEnumerable<Wait> Portals(float seconds)
    {
        var field = GameManager.GetBattleField();
        Vector3 left = new(field.X, 0, 0), right = new(field.Right, 0, 0);
        var plain = Sign(Fx.Dark_AuraRingShadow, default, 2);
        Held<BattleEffect>[] rings = [.. from place in (Vector3[])[left, right] from colour in colours select Sign(colour, place, 0)];
        Held<BattleEffect> middle = default, carried = default;
        int[] order = [0, 1, 2];
        Tool.Shuffle(order);
        int goal = -1;
        for (float time = 0; time < seconds; time += Turn)
        {
            int now = order[(int)(time * Pace) % order.Length];
            for (int i = 0; i < rings.Length; i++) rings[i].Now?.SetScale(i % colours.Length == now ? 1 : 0);
            if (goal < 0 && time >= Opens)
            {
                goal = Dice.Range(0, colours.Length);
                Sound(Sfx.Cast_Light, default);
                plain.Now?.DestroyEffect();
                middle = Sign(colours[goal], default, 2);
                carried = Sign(colours[goal], Mage.Position); // the storm will hide the middle
            }
            if (carried.Now is { } own) own.Position = Mage.Position;
            if (goal >= 0 && !Enters(left, right, now == goal)) Enters(right, left, now == goal);
            yield return Wait.Turn;
        }
        foreach (var ring in rings) ring.Now?.DestroyEffect();
        middle.Now?.DestroyEffect();
        carried.Now?.DestroyEffect();
    }

    /// <summary>Out of the other one, a few steps inside; by the wrong colour back to the middle.</summary>
    bool Enters(Vector3 door, Vector3 other, bool fits)
    {
        if (!BattleBullet.InRange(door, Mage, Door)) return false;
        Single.Sound.PlayBattleUI(fits ? Single.Sound.UI.UI_Decide : Single.Sound.UI.UI_Caution);
        Mage.SetPosition(fits ? other - Beyond * Vector3.UnitX * MathF.Sign(other.X) : default, Mage.AttackDirection);
        return true;
    }
}
