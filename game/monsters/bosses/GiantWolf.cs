using static Blows;

namespace Monster.Boss;

/// <summary>She bites, slams the ground where one stood, and calls spears from behind her. At her end she howls the fight up to the moon.</summary>
public sealed partial class GiantWolf(string figure) : BossEnemy(figure)
{
    const float Slammed = 5.25f;
    const int Spears = 12;

    int attackCount;
    Vector3 attackPos;

    public override float SkillMaxTime => 9;
    public override float SkillRate => 6;

    public override void SetMonster(GameManager.FieldInfo field, GameManager.MonsterStat stat, bool isStage, bool isBattle)
    {
        base.SetMonster(field, stat, isStage, isBattle);
        attackCount = 0;
    }

    static void Howl(Sfx voice) => Single.Sound.PlaySfx(voice);

    public override void AppearAnimation(Action<string>? eventAction, Action? endAction) => base.AppearAnimation(moment =>
    {
        if (moment == "Shake") { Howl(Sfx.Voice_Scream4); Shake(.3f, .5f); }
        eventAction?.Invoke(moment);
    }, endAction);

    /// <summary>Two bites, a slam, and then as she likes.</summary>
    protected override void NormalAction()
    {
        bool bites = attackCount < 2 || attackCount > 2 && Tool.IsSuccessAction(65);
        attackCount++;
        if (bites) { base.NormalAction(); return; }
        attackPos = AtTarget;
        Single.Effect.SetCircleZone(attackPos, Slammed, 1, this);
        SetAnimation("Attack1", 1, Slam, null);
    }

    protected override void NormalAttack(string eventName)
    {
        if (eventName == "Shake") Shake(.3f, .5f);
        else if (eventName == "Attack") Strike(Blow(Normal * .25f) with { hitCount = 4, arriveAction = Lands(Sfx.Boom_Stone3, Fx.None_BodySlam, 4) });
    }

    void Slam(string eventName)
    {
        if (eventName == "Shake") { Sound(Sfx.Voice_Sound2, Position); Shake(.3f, .5f); }
        if (eventName != "Attack") return;
        Lands(Sfx.Boom_Stone4, Fx.Water_IceDrop_Big)(attackPos);
        Throw(Shot.None, Blow(attackPos, Slammed, Normal * 10) with { arriveAction = null }, attackPos, new MoveTimeLine(attackPos, .15f));
    }

    protected override string SkillClip => "Skill";
    protected override void SkillAction()
    {
        base.SkillAction();
        Howl(Sfx.Voice_Scream5);
    }

    protected override void SkillAttack(string eventName) => Run(Volley());

    IEnumerable<Wait> Volley()
    {
        Howl(Sfx.Skill_Sound12);
        for (int i = 0; i < Spears; i++)
        {
            var from = GameManager.CircleRandomPos(Position - Facing * 30, 15, 3) + Dice.Range(2f, 5f) * Vector3.UnitY;
            Throw(Shot.Light_Spear, Blow(from + Facing * 100, 10, SkillRate / Spears, true) with { arriveAction = null }, from, new MoveTimeLine(from, .5f), pierces: true);
            yield return .05;
        }
    }
}
