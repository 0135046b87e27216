using static Blows;

namespace Monster.Boss;

/// <summary>Three waves of fire cross the whole stage, and each leaves one spot alone.</summary>
public sealed class Lava(string figure) : BossContentsEnemy(figure)
{
    const float Safe = 1.8f, Body = .5f;
    const int Meteors = 15, Waves = 3;

    public override float SkillMaxTime => 9;
    protected override LastGame Last => new(Rule.BossSkillDis2, 9, Waves, Late.BossFalls);

    protected override void NormalAttack(string eventName)
    {
        Sound(Sfx.Impact_Sound2, AtTarget);
        Strike(Twice);
    }

    protected override void SkillAttack(string eventName) { Single.Sound.PlaySfx(Sfx.Voice_Sound); Run(Shower()); }

    IEnumerable<Wait> Shower()
    {
        const float reach = 4.5f, falls = .5f;
        for (int i = 0; i < Meteors; i++)
        {
            var at = GameManager.RectangleRandomPos(new(AtTarget.X - 10, 0, 0), Vector3.UnitX, 20, 10);
            Show(Fx.Fire_Meteor, at);
            Single.Effect.SetCircleZone(at, reach, falls);
            Throw(Shot.None, Blow(at, reach, 4, true) with { arriveAction = Lands(Sfx.Impact_Sound2) + (_ => Shake(.2f, .5f)) }, at, new MoveTimeLine(at, falls));
            yield return .3;
        }
    }

    protected override IEnumerable<Wait> Play()
    {
        var field = GameManager.GetBattleField();
        Begin();
        SetFlip(true);
        Plays("Active");
        yield return Moment("Move");
        DoMove(new(field.X + 3, 0, 0), .3f, 0, () => SetFlip(false));

        for (int i = 0; i < Waves; i++)
        {
            yield return Moment("Warning");
            Single.Effect.SetRectangleZone(new(field.X - 10, 0, 0), new(field.Right + 10, 0, 0), 10, 2);
            yield return .9;
            var spot = Spot(field);
            var shield = Sign(Fx.Fire_Shield, spot);
            var halo = Sign(Fx.Water_SafeZone, spot, 0);
            var ring = Run(Follow(spot, halo));
            yield return Moment(i == 0 ? "Attack" : $"Attack{i}");
            ring.Stop();
            halo.Now?.DestroyEffect();
            Send(spot, shield);
        }
    }

    /// <summary>A few steps away, also in depth.</summary>
    Vector3 Spot(Area field)
    {
        float x = AtTarget.X, away = x > 5 && Tool.IsSuccessAction(50) ? -9 : 9;
        return new(MathF.Min(x + away, field.Right), 0, Dice.Range(-5f, 5f));
    }

    /// <summary>A ring shows that he stands right.</summary>
    IEnumerable<Wait> Follow(Vector3 spot, Held<BattleEffect> ring)
    {
        for (bool inside = false; ; )
        {
            if (BattleBullet.InRange(spot, Mage, Safe) != inside)
            {
                inside = !inside;
                ring.Now?.SetScale(inside ? Safe + Body : 0);
                if (inside) Single.Sound.PlayBattleUI(Single.Sound.UI.UI_Decide);
            }
            yield return Wait.Turn;
        }
    }

    /// <summary>Each wave minds the spot that it was sent with.</summary>
    void Send(Vector3 spot, Held<BattleEffect> shield)
    {
        Sound(Sfx.Boom_Fire6, Position);
        Single.Effect.SetSign(Fx.Fire_EarthShatter, GetLocalAttackPos(5, 0, 0));
        Shake(.5f, 1);
        Throw(Shot.None, this.GetBulletInfo(this.GetTarget(Position + 50 * Vector3.UnitX), null) with { hitRange = 10, hitAction = Judge },
            Position, new MoveTimeLine(Position, .5f), pierces: true);

        void Judge(Entity struck, BattleBullet? wave)
        {
            bool safe = BattleBullet.InRange(spot, struck, Safe);
            if (struck == Mage) { Mark(safe); shield.Now?.DestroyEffect(); }
            if (!safe) Fell(struck);
        }
    }
}
