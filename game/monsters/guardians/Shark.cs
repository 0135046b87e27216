using Skill;
using static Blows;
using UI = BattleUI.UI;

namespace Monster.Boss;

/// <summary>He freezes the mage: out of the ice, and out of the circle, before he bites.</summary>
public sealed class Shark(string figure) : BossContentsEnemy(figure)
{
    const float Whirl = 10, Circle = 8;
    const int Knocks = 5;

    public override float SkillMaxTime => 5;
    protected override LastGame Last => new(Rule.BossSkillDis3, 5, Lamps: 1, Late.Nothing);

    protected override void NormalAttack(string eventName) =>
        Strike(Twice with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.Water_LiquidExplosion) });

    protected override void SkillAttack(string eventName) => GameManager.Now!.Battle.Run(this, CloseIn(AtTarget));

    /// <summary>Four whirlwinds meet where the target stood.</summary>
    IEnumerable<Wait> CloseIn(Vector3 at)
    {
        Sound(Sfx.Cast_Wind3, at);
        Single.Effect.SetCircleZone(at, Whirl, 1);
        var winds = new Held<BattleEffect>[4];
        for (int i = 0; i < winds.Length; i++) winds[i] = Show(Fx.Water_Tornado_Small, From(i, 0), .36f);
        for (float time = 0; time < 1; time += Turn)
        {
            for (int i = 0; i < winds.Length; i++) if (winds[i].Now is { } wind) wind.Position = From(i, time);
            yield return Wait.Turn;
        }
        Strike(Blow(at, Whirl, 2, true) with { arriveAction = Lands(Sfx.Boom_Wind2, Fx.Water_DropExplosion, 2) });
        Shake(.3f, 1);

        Vector3 From(int i, float time) => at + GameManager.LerpCirclePos(IsFlip, Whirl * (1 - time), i / 4f);
    }

    protected override IEnumerable<Wait> Play()
    {
        Plays("Active");
        yield return Moment("Sound");
        Sound(Sfx.Cast_Water8, Position);

        yield return Moment("Attack");
        var at = AtTarget;
        Position = at - 2 * Facing;
        Sound(Sfx.Cast_Water7, Position);
        Single.Sound.PlaySfx(Sfx.Boom_Ice);
        Show(Fx.Water_IceBigExplosion, Mage.hitTrans.Position);
        Shake(.2f, 1);
        Mage.AddState(new Freeze(-1, true));
        Single.Effect.SetCircleZone(at, Circle, EndMaxTime);
        var ice = Open(UI.FastTouch);
        int knocks = 0;
        ice?.SetSlider(0, Knocks);
        ice?.SetFloatTouch(_ =>
        {
            if (++knocks > Knocks) return;
            ice.SetSlider(knocks, Knocks);
            if (knocks < Knocks) return;
            Single.Sound.PlaySfx(Sfx.Impact_Sound10);
            Mage.RemoveState(State.Name.Freeze, true);
        });
        Begin();

        yield return Moment("Attack1");
        Single.Sound.PlaySfx(Sfx.Boom_Sound);
        Single.Effect.SetSign(Fx.Water_IceCrystalExplosion, at);
        Shake(.3f, 1);
        bool away = !BattleBullet.InRange(at, Mage, Circle);
        Mark(away);
        Fells(at, Circle);
        if (away) MageWins(); else MageLoses();
    }
}
