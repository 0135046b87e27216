using static Blows;

namespace Skill;

/// <summary>
/// The field goes dark, and fire and water rain on it. The drops are only to be seen: half of the damage falls in thirty parts on everybody,
/// the other half in fifteen strikes. It waits for so many attacks, counted when it is over.
/// </summary>
public sealed class BigBang(CharacterEntity master, int level) : SpecialSkill(master, level)
{
    const int Volleys = 30, Bolts = 15, Drops = 4;
    /// <summary>It rains so far to both sides of the mage: what lies beyond isn't seen.</summary>
    const float Seen = 18;
    /// <summary>The last one may still strike when the next begins.</summary>
    readonly List<Routine> storm = [];

    public override Name SkillName => Name.BigBang;
    protected override float FirstWait => .2f;
    protected override float AtWork => SkillInfo.SkillTime;

    public override void ActiveChangeCheck() => RestartCheck();
    public override void AttackCheck() { if (ActiveTime <= 0 && Spell != null) Cool(1); }

    public override void RemoveCheck()
    {
        if (storm.Count == 0) return;
        foreach (var one in storm) one.Stop();
        storm.Clear();
        GameManager.SetBackColor(Ink.White);
    }

    public override bool SpecialAttackCheck() => Strikes();

    public override void ActiveSkill()
    {
        base.ActiveSkill();
        Sound(Sfx.Cast_Dark4, Master.Position);
        SkillManager.CheckSkillTrigger(Master);
        Master.entityStep = Entity.Step.Skill;
        Master.SetAnimation("Special", Master.SkillSpeed, moment => { if (moment == "Attack") Begin(); }, null);
    }

    void Begin()
    {
        if (Spell == null || GameManager.Now is not { } fight) return;
        if (Master.SpecialSkillList.GetValueOrDefault(SkillName) != this) return; // it was learned anew since he raised his staff: nobody would end this one
        if (ActiveTime <= 0) WaitAnew(); // another spell since then has made it nearly ready
        GameManager.SetBackColor(GameManager.Dusk);
        Strike(Everywhere(Master.Position, 1000000, SpellRate / Volleys * .5f) with { isNormalEffect = false }, new ZoneType(SkillInfo.SkillTime + .5f, Volleys));
        storm.RemoveAll(one => one.Over);
        storm.AddRange([fight.Battle.Run(Master, Rain()), fight.Battle.Run(Master, StrikeDown())]);
        GameManager.SetDelayAction(SkillInfo.SkillTime, () => { if (storm.Count > 0) GameManager.SetBackColor(Ink.White); });
    }

    /// <summary>It begins no fight, and spares those who wait for theirs.</summary>
    BattleBullet.Info Everywhere(Vector3 at, float range, float rate) =>
        Master.BlowAt(at, range, rate) with { elementType = Spell!.SkillElement, isDirect = false };

    IEnumerable<Wait> StrikeDown()
    {
        var recent = new List<Vector3>();
        for (int i = 0; i < Bolts; i++)
        {
            yield return 1;
            var at = GameManager.ComplementRandomPos(Master, 8, 25, recent);
            recent.Add(at);
            if (recent.Count > 2) recent.RemoveAt(0);
            Strike(Everywhere(at, 100, SpellRate / Bolts * .5f));
        }
    }

    IEnumerable<Wait> Rain()
    {
        var from = 30 * Vector3.UnitY - 20 * Master.AttackDirection;
        for (int i = 0; i < Volleys; i++)
        {
            var (field, middle) = (GameManager.GetPlayerField().In(5), Master.Position.X);
            float left = MathF.Max(field.X, middle - Seen), right = MathF.Min(field.Right, middle + Seen);
            for (int drop = 0; drop < Drops; drop++)
                Drop(new(Dice.Range(left, right), 0, Dice.Range(field.Y, field.Bottom)), from, fire: drop % 2 == 0);
            yield return .5;
        }
    }

    void Drop(Vector3 at, Vector3 from, bool fire)
    {
        const float size = .5f; // nobody is struck by it
        var drop = Throw(fire ? Shot.Fire_Drop : Shot.Water_Drop, Master.GetBulletInfo(Master.GetTarget(at), null) with
        {
            arriveAction = point =>
            {
                Single.Sound.PlaySfx(fire ? Sfx.Boom_Fire : Sfx.Boom_Ice3);
                Show(fire ? Fx.Fire_DropExplosion : Fx.Water_DropExplosion, point, size);
                Master.Shake(.3f, .1f);
            },
        }, at + from, new MoveTimeParabola(at + from, fire ? .5f : .3f, 5));
        drop?.SetScale(size);
    }
}
