namespace Skill;

/// <summary>What spells are told in, besides the words that all blows have.</summary>
public abstract partial class ActiveSkill
{
    protected static readonly Vector3 Up = Vector3.UnitY;

    /// <summary>Its whole damage, and the share of each hit.</summary>
    protected float TotalSkillRate => skillInfo.damageRate * .01f;
    protected float SkillRate => TotalSkillRate / skillInfo.skillCount;
    protected int SkillCount => skillInfo.skillCount;
    protected float Seconds => skillInfo.skillTime;

    protected virtual bool FindsFoe => mage.IsTargetEnable;
    /// <summary>The middle of the crowd.</summary>
    protected Vector3 Focus => GameManager.FindMonsterPos(mage, mage.AttackRange + 8);
    protected Vector3 Ahead(Vector3 at) => Direction(mage.Position, at);
    protected static Vector3 Direction(Vector3 from, Vector3 to) =>
        Vector3.Distance(from, to) is > 1e-5f and var far ? (to - from) / far : Vector3.Zero;

    /// <summary>In its own element, at a place and all within reach of it.</summary>
    protected BattleBullet.Info Blow(Vector3 at, float range, float rate) => mage.BlowAt(at, range, rate) with { elementType = SkillElement };
    /// <summary>Hurts nobody: it brings a state, or something to be seen.</summary>
    protected BattleBullet.Info Touch(Vector3 at, float range = 0) => mage.GetBulletInfo(mage.GetTarget(at), null) with { hitRange = range };

    protected void Shake(float seconds, float strength) => mage.Shake(seconds, strength);
    /// <summary>Goes on in the time of the fight, also while the mage stands still.</summary>
    protected void Run(IEnumerable<Wait> script) => GameManager.Now?.Battle.Run(mage, script);

    /// <summary>For a moment those who were struck, and the shot with its picture, stand still.</summary>
    protected static Action<Entity, BattleBullet?> Stops(float seconds, bool shotToo = true) => (struck, shot) =>
    {
        struck.SetStiff(seconds);
        if (shotToo) shot?.SetStiff(seconds);
    };

    /// <summary>A wave over the ground, with pictures that are turned along its way.</summary>
    protected void Wave(BattleBullet.Info info, Vector3 from, Move move, float widens, params ReadOnlySpan<BattleEffect?> seen) =>
        Single.Effect.ShotBullet(Shot.None, info with { moveInfo = move }, Blows.Widening(widens), from, seen);

    protected static BattleEffect? Along(BattleEffect.Name effect, Vector3 from, Vector3 way, float size = 1)
    {
        var seen = Single.Effect.SetLookEffect(effect, from, from + way, size);
        if (seen != null) seen.Nearer = Nearness.Mage;
        return seen;
    }
}
