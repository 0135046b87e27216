using static Blows;

namespace Monster.Boss;

/// <summary>Two walls of storm cross the stage. A portal leads behind them, whenever it has the colour of the middle.</summary>
public sealed class Reaper(string figure) : BossContentsEnemy(figure)
{
    const float Bolt = 10, Wall = 10, Door = 2;
    /// <summary>So far inside one comes out of a portal, and so far one is thrown back by the wrong colour: the middle lies in the storm by then.</summary>
    const float Beyond = 3, Back = 8;
    /// <summary>So long the storm comes before the colour is known. An open portal shows so many a second: who reads the signs needs time for it.</summary>
    const float Told = 2, Pace = 2;
    /// <summary>So long a sign counts after it has changed: who has read it needs a moment to get there.</summary>
    const float Grace = .4f;
    static readonly (Fx Ring, Element Sign)[] colours =
        [(Fx.Dark_AuraRingLightning, Element.Dark), (Fx.Fire_AuraRing, Element.Fire), (Fx.Nature_AuraRing, Element.Nature)];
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
        Single.Effect.SetCircleZone(skillPos, Bolt, 1, this);
    }

    protected override void SkillAttack(string eventName)
    {
        Sound(Sfx.Cast_Thunder3, skillPos);
        Show(Fx.Dark_TopDownLightning, skillPos);
        Single.Effect.LetGo(this); // it is on its way, and waits in no ice
        GameManager.Later(this, .4, () => Strike(Blow(skillPos, Bolt, .8f, true) with { arriveAction = null }, new ZoneType(1, 10)));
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
            int way = wall % 2 == 0 ? -1 : 1;
            yield return Run(Portals(crossing[wall] - 2, Send(crossing[wall], way), way));
        }
    }

    /// <summary>Half of the mage's health every tenth of a second: nobody walks through it. It rolls on over whom it has felled.</summary>
    Held<BattleBullet> Send(float seconds, int way)
    {
        float edge = GameManager.GetBattleField().W / 2 + 10;
        Vector3 from = new(-way * edge, 0, 0), to = -from, above = 2 * Vector3.UnitY;
        Sound(Sfx.Cast_Dark, from);
        Held<BattleEffect> cloud = Single.Effect.SetSign(Fx.None_Clouds, from + above);
        return Throw(Shot.None, GetTrueBulletInfo(this.GetTarget(to), .5f) with { isSquare = true, hitRange = Wall, arriveAction = _ => Mark(Mage.isAlive), endAction = () => cloud.Now?.DestroyEffect() },
            from, new MoveTimeLine(from, seconds), new UpdateType(Follow, new ZoneType(seconds, (int)seconds * 10)));

        void Follow(BattleBullet wall, float passed) { if (cloud.Now is { } seen) seen.Position = wall.Position + above; }
    }

    /// <summary>A ring on the ground: plain, or in one of the colours, and then the sign of that element hangs so high above it.</summary>
    sealed class Portal(Reaper reaper, Vector3 at, float size, float high)
    {
        readonly Held<BattleEffect> plain = reaper.Sign(Fx.Dark_AuraRingShadow, at, 0);
        readonly Held<BattleEffect>[] rings = [.. colours.Select(colour =>
        {
            var ring = reaper.Sign(colour.Ring, at, 0);
            ring.Now?.SetElement(colour.Sign, high);
            return ring;
        })];

        public Vector3 At => at;

        /// <summary>Below 0: plain.</summary>
        public void Show(int colour)
        {
            plain.Now?.SetScale(colour < 0 ? size : 0);
            for (int i = 0; i < rings.Length; i++) rings[i].Now?.SetScale(i == colour ? size : 0);
        }

        public void Follow(Vector3 who) { foreach (var ring in rings) if (ring.Now is { } seen) seen.Position = who; }

        public void Close() { plain.Now?.DestroyEffect(); foreach (var ring in rings) ring.Now?.DestroyEffect(); }
    }

    IEnumerable<Wait> Portals(float seconds, Held<BattleBullet> storm, int way)
    {
        var field = GameManager.GetBattleField();
        Portal middle = new(this, default, 2, 4.8f), own = new(this, Mage.Position, 1, 4); // the storm will hide the middle
        Portal[] doors = [new(this, new(field.X, 0, 0), 1, 3), new(this, new(field.Right, 0, 0), 1, 3)];
        int[] order = [0, 1, 2];
        Tool.Shuffle(order);
        int goal = -1;
        middle.Show(-1);
        for (float time = 0; time < seconds; time += Turn)
        {
            if (goal < 0 && time >= Told)
            {
                goal = Dice.Range(0, colours.Length);
                Sound(Sfx.Cast_Light, default);
                middle.Show(goal);
                own.Show(goal);
            }
            own.Follow(Mage.Position);
            int now = Shows(time);
            bool fits = now == goal || Shows(time - Grace) == goal;
            for (int i = 0; i < doors.Length; i++)
            {
                // a door opens when it leads behind the storm, not into it
                var exit = Inside(doors[1 - i].At, Beyond);
                bool isOpen = goal >= 0 && storm.Now is { } wall && (wall.Position.X - exit.X) * way > Wall + 1.5f;
                doors[i].Show(isOpen ? now : -1);
                if (!isOpen || !BattleBullet.InRange(doors[i].At, Mage, Door)) continue;
                Single.Sound.PlayBattleUI(fits ? Single.Sound.UI.UI_Decide : Single.Sound.UI.UI_Caution);
                Mage.SetPosition(fits ? exit : Inside(doors[i].At, Back), Mage.AttackDirection);
                if (!fits) Mage.AddState(new Skill.Stun(1, false)); // or he would try until one fits
            }
            yield return Wait.Turn;
        }
        foreach (var portal in doors.Append(middle).Append(own)) portal.Close();

        int Shows(float at) => order[(int)(at * Pace) % order.Length];
    }

    static Vector3 Inside(Vector3 door, float steps) => door - steps * Vector3.UnitX * MathF.Sign(door.X);
}
