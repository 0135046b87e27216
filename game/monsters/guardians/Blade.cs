using Skill;
using static Blows;

namespace Monster.Boss;

/// <summary>He puts out the light and turns left into right: four candles have to burn, while his blades come down.</summary>
public sealed class Blade(string figure) : BossContentsEnemy(figure)
{
    const string Candle = "Dark_Blade_Candle";
    const float Wide = 3;
    static readonly float[] candles = [-12, -4, 4, 12];

    int skillIndex;
    bool isSkillHit;
    Vector3 skillPos;

    public override float SkillMaxTime => 4.5f;
    protected override bool BringsDusk => true;
    protected override LastGame Last => new(Rule.BossSkillDis8, 19, candles.Length);
    protected override void SetEffectObject() => SetRigObject(Candle);

    /// <summary>Down with it, and once round.</summary>
    protected override void NormalAction()
    {
        base.NormalAction();
        rigController.AddAnimation("Attack1", rigController.GetSpeed(), _ => NormalAttack("Attack1"));
    }

    protected override void NormalAttack(string eventName) => Strike(Blow(Normal * .5f) with
    {
        isNormalEffect = false, arriveAction = Lands(eventName == "Attack" ? Sfx.Sword_Sound : Sfx.Impact_Sound2, Fx.Dark_Hit, 3),
    });

    /// <summary>A circle, a band or a column: out of it, or he is behind you.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        GameManager.SetBackColor(GameManager.Dusk);
        (skillIndex, skillPos, isSkillHit) = (Dice.Range(0, 3), AtTarget, false);
        var field = GameManager.GetBattleField();
        if (skillIndex == 0) Single.Effect.SetCircleZone(skillPos, 6, .8f, this);
        else if (skillIndex == 1) Single.Effect.SetRectangleZone(skillPos - 8 * Vector3.UnitX, skillPos + 8 * Vector3.UnitX, Wide, .8f, this);
        else Single.Effect.SetRectangleZone(skillPos with { Z = field.Y }, skillPos with { Z = field.Bottom }, Wide, .8f, this);
    }

    protected override void SkillAttack(string eventName)
    {
        if (eventName == "Move")
        {
            var away = AtTarget - skillPos;
            isSkillHit = skillIndex switch
            {
                0 => BattleBullet.InRange(skillPos, TargetEntity!, 6),
                1 => MathF.Abs(away.X) <= 8 && MathF.Abs(away.Z) <= Wide,
                _ => MathF.Abs(away.X) <= Wide,
            };
            Position = AtTarget + (GameManager.IsInField(AtTarget + 5 * Facing, 0) ? 5 : -5) * Facing; // beyond the edge nobody would see him
            Sound(Sfx.Boom_Etc, AtTarget);
            Show(Fx.None_BladeScar, TargetEntity!.hitTrans.Position);
            if (isSkillHit) TargetEntity.AddState(new Stun(3, false));
        }
        else if (eventName == "Attack")
        {
            if (isSkillHit) Strike(Blow(8 / 3f, true) with { hitCount = 3 });
            GameManager.SetBackColor(Ink.White);
        }
    }

    protected override IEnumerable<Wait> Play()
    {
        GameManager.SetBackColor(GameManager.Dusk);
        Plays("Active");
        yield return Played;
        SetHidden(true);
        Mage.AddState(new Reverse(-1, false));
        Bring(default);
        List<BattleSlider> dark = [.. candles.Select(x => Raise(Candle, new(x, 0, 0), "Appear", null))];
        Single.Sound.PlaySfx(Sfx.Action_Sound);
        yield return .5;

        Begin();
        Run(Blades());
        while (dark.Count > 0)
        {
            yield return Choice(dark, 2, seconds: 3);
            Mark(true);
            Chosen!.rig.SetIdleAnimation("Idle2", 1);
            Chosen.rig.SetAnimation("Idle1", 1);
            dark.Remove(Chosen);
        }
        MageWins();
    }

    /// <summary>Beside two of the candles, each second.</summary>
    IEnumerable<Wait> Blades()
    {
        float[] places = [.. candles];
        while (endStep == EndStep.Time)
        {
            Tool.Shuffle(places);
            for (int i = 0; i < 2; i++) Run(Column(places[i] + (Tool.IsSuccessAction(50) ? Wide : -Wide)));
            yield return 1;
        }
    }

    IEnumerable<Wait> Column(float x)
    {
        var field = GameManager.GetBattleField();
        Single.Effect.SetRectangleZone(new(x, 0, field.Y), new(x, 0, field.Bottom), Wide, 1, this);
        float falls = LandsAfter(Fx.Dark_MagicRainHit);
        yield return 1 - falls;
        for (float z = field.Y + 2; z < field.Bottom; z += 4) Single.Effect.SetSign(Fx.Dark_MagicRainHit, new(x, 0, z), .6f);
        yield return falls;
        Sound(Sfx.Impact_Sound16, new(x, 0, 0));
        if (MathF.Abs(AtTarget.X - x) <= Wide) AddAttack(Mage, new DamageTarHp(entityStat, .8f), true);
    }

    protected override IEnumerable<Wait> Punish()
    {
        Mage.AddState(new Stun(5, false));
        Position = Mage.GetLocalAttackPos(-3, 0, 0);
        SetTargetDirection(AtTarget);
        SetHidden(false);
        Plays("Active1");
        yield return Moment();
        Sound(Sfx.Boom_Etc, Position);
        MageLoses();
    }
}
