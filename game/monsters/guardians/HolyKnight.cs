using static Blows;

namespace Monster.Boss;

/// <summary>He steps into one of three totems, and they change places: who has kept an eye on it finds him.</summary>
public sealed class HolyKnight(string figure) : BossContentsEnemy(figure)
{
    const string Totem = "Light_HolyKnight_Totem";
    const int Swaps = 10;
    static readonly Vector3[] places = [new(-10, 0, 0), new(10, 0, 0), default];

    readonly List<BattleSlider> totems = [];
    /// <summary>The one in the middle.</summary>
    BattleSlider His => totems[2];

    public override float SkillMaxTime => 7;
    public override float SkillRate => 50;
    protected override LastGame Last => new(Rule.BossSkillDis14, 20);
    protected override void SetEffectObject() => SetRigObject(Totem);

    protected override void NormalAttack(string eventName)
    {
        Sound(Sfx.Sword_Sound, Position);
        Strike(Twice);
    }

    protected override string SkillClip => "Attack1";
    protected override void SkillAttack(string eventName) => HealHp(SkillRate);

    protected override IEnumerable<Wait> Play()
    {
        SetFlip(false);
        DoMove(default, .3f);
        yield return .3;
        ResetBuff();
        Idles("Idle1");
        rigController.StartIdleAnimation();
        StandAtEase();
        Bring(new(0, 0, -5), .5f, 1.7f);
        yield return 1;

        totems.Clear();
        foreach (var place in places)
        {
            var totem = GetRigObject(Totem, place, "Idle1");
            totem.rig.SetFadeColor(Ink.Clear, Ink.White, .5f);
            totems.Add(totem);
        }
        DoColor(Ink.Clear, .5f);
        yield return 1;
        SetHidden(true);
        for (int i = 0; i < Swaps; i++) yield return Run(Swap());

        Begin();
        yield return Choice(totems, 3, seconds: 2);
        bool found = Chosen == His;
        Single.Sound.PlayBattleUI(found ? Single.Sound.UI.UI_Decide : Single.Sound.UI.UI_Caution);
        StepOut();
        if (found) MageWins(); else EndSkillTime();
    }

    /// <summary>Two of them, one before the other.</summary>
    IEnumerable<Wait> Swap()
    {
        const float seconds = 1 / 3f, aside = 2.5f;
        int left = Dice.Range(0, 3);
        BattleSlider one = totems[left], other = totems[(left + 1) % 3];
        Vector3 from = one.Trans.Position, to = other.Trans.Position;
        for (float time = 0; time < seconds; time += Turn)
        {
            float way = MathF.Min(1, (time + Turn) / seconds);
            var bow = aside * MathF.Sin(MathF.PI * way) * Vector3.UnitZ;
            one.Trans.Position = way == 1 ? to : Vector3.Lerp(from, to, way) + bow;
            other.Trans.Position = way == 1 ? from : Vector3.Lerp(to, from, way) - bow;
            yield return Wait.Turn;
        }
    }

    void StepOut()
    {
        Position = His.Trans.Position;
        foreach (var totem in totems) totem.Active = false;
        SetHidden(false);
    }

    protected override IEnumerable<Wait> Punish()
    {
        if (His.Active) StepOut();
        Mage.AddState(new Skill.Stun(5, false));
        DoMove(Mage.GetLocalAttackPos(-4, 0, 0), .3f);
        yield return .3;
        SetTargetDirection(AtTarget);
        Plays("Attack2");
        yield return Moment();
        Sound(Sfx.Boom_Sound4, AtTarget);
        Shake(.3f, .5f);
        MageLoses();
    }
}
