using static Blows;

namespace Skill;

/// <summary>A leap into the crowd and one turn with the broom: whoever is no boss is gone.</summary>
public sealed class Sweep(CharacterEntity master, int level) : SpecialSkill(master, level)
{
    const float Near = 15, Crowd = 30, Reach = 10;

    public override Name SkillName => Name.Sweep;
    protected override float FirstWait => .5f;

    public override void TimeCheck(float deltaTime) { base.TimeCheck(deltaTime); Cool(deltaTime); }

    public override bool MoveCheck(float distance)
    {
        if (distance > Near || !Ready || !Sweepable) return false;
        ActiveSkill();
        return true;
    }

    bool Sweepable
    {
        get
        {
            bool any = false;
            foreach (var foe in new GameManager.Foes(Master.Field, friends: false))
                if (Tool.IsInRange(foe.Position, Master.Position, Crowd))
                {
                    if (foe is Monster.MonsterEntity { IsBoss: true }) return false;
                    any = true;
                }
            return any;
        }
    }

    public override void ActiveSkill()
    {
        base.ActiveSkill();
        Master.IsActiveEnable = false; // meanwhile nothing else is cast
        SkillManager.CheckSkillTrigger(Master);
        float speed = Master.SkillSpeed;
        Master.SetAnimation("Passive", speed, moment =>
        {
            if (moment == "Move") Leap(speed);
            else if (moment == "Attack") Turn(.3f / speed);
        }, () => Master.IsActiveEnable = true);
    }

    void Leap(float speed)
    {
        Sound(Sfx.Action_Sound, Master.Position);
        Show(Fx.None_BodySlam, Master.Position);
        Master.DoJump(6, .2f / speed, .13f / speed);
        Master.DoMove(GameManager.MonsterMedianPos(Master, Crowd), .2f / speed, 0, null);
    }

    void Turn(float seconds)
    {
        Sound(Sfx.Cast_Wind, Master.Position);
        bool left = Master.IsFlip;
        var info = Master.GetBulletInfo(Master.GetTarget(Master.Position), null) with
        {
            BlowsFrom = Master.Position, hitRange = Reach, hitAction = (struck, _) => struck.EntitySweep(Master, Master.Position),
        };
        double turned = 0;
        Throw(Shot.None, info, Master.GetLocalAttackPos(Reach, 0, 0), new MoveNone(seconds), new UpdateType((shot, passed) =>
        {
            turned += passed / seconds;
            shot.Position = Master.Position + GameManager.LerpCirclePos(left, Reach, (float)turned);
        }, new PierceType()), Show(left ? Fx.None_Cleaning_Flip : Fx.None_Cleaning, Master.Position));
    }
}
