using GameCamera;
using static Blows;

namespace Monster.Boss;

/// <summary>
/// The moon: everybody holds still while it is seen, and then it rains light. Whoever dodges that until the time is over finds her dazed.
/// What is shown meanwhile goes by real time, as the fight's own stands still.
/// </summary>
public sealed partial class GiantWolf
{
    const int Volleys = 25, Aimed = 5;
    static readonly Vector3 sky = new(0, 176, 0), hill = new(2.5f, 0, 0);

    BattleObject? moon, streaks;

    protected override float EndHp => .05f;
    protected override float EndMaxTime => 4;

    /// <summary>Rushes past while the picture rises.</summary>
    sealed class Streaks : BattleObject
    {
        public Streaks() : base("Light_GiantWolf_Move") => rig.SetColor("#b4aee8"); // clouds of the night

        public override void Act(double seconds)
        {
            Trans.Position = BattleCamera.GetPosition();
            base.Act(seconds);
        }
    }

    static BattleObject Show(BattleObject thing, string clip, Action<string>? heard = null)
    {
        if (thing.Parent == null) GameManager.Now!.Figures.Add(thing);
        thing.Active = true;
        thing.Settle();
        thing.rig.SetAnimation(clip, 1, heard);
        return thing;
    }

    protected override void EndSkillAction()
    {
        base.EndSkillAction();
        SetAnimation("Skill1", 1, EndSkillAttack, null);
    }

    void EndSkillAttack(string eventName)
    {
        if (eventName == "Sound") { Howl(Sfx.Voice_Scream7); Shake(.5f, .5f); }
        if (eventName != "Attack") return;
        BattleCamera.SetTargetPosition(sky);
        Howl(Sfx.Etc_Sound3);
        streaks = Show(streaks ?? new Streaks(), "animation");
        GameManager.Meanwhile(this, .5, ShowMoon);
    }

    void ShowMoon()
    {
        if (!IsBattle) return;
        endStep = EndStep.Time;
        GameManager.SetGameSpeed(0);
        BattleCamera.SetPosition(sky); // behind the clouds nobody sees the rest of the way
        streaks!.Active = false;
        moon ??= new("Light_GiantWolf_Moon");
        (moon.Trans.Size, moon.Trans.Position) = (2.2f, sky - 6 * Vector3.UnitY); // big as a house
        Show(moon, "1", _ => Howl(Sfx.Cast_Sound));
        GameManager.Meanwhile(this, 2.1, () => BattleCamera.SetTargetPosition(hill));
        GameManager.Meanwhile(this, 2.5, () =>
        {
            moon.Active = false;
            GameManager.SetGameSpeed(1);
            BattleCamera.SetPosition(hill);
            GameManager.Now!.Battle.Run(this, Rain());
        });
    }

    IEnumerable<Wait> Rain()
    {
        for (int i = 0; i < Volleys && IsBattle; i++)
        {
            Fall(GameManager.RectRandomPos(GameManager.GetPlayerField(), 0));
            if (i % Aimed == 0 && TargetEntity != null) Fall(AtTarget);
            yield return .1;
        }
    }

    void Fall(Vector3 end)
    {
        var from = GameManager.CircleRandomPos(sky, 10, 0);
        Single.Effect.SetCircleZone(end, 3, 1);
        Throw(BattleBullet.Name.Light_LaserMissile, Blow(end, 3, 7, true) with
        {
            arriveAction = at => { Howl(Sfx.Impact_Sound5); Blows.Show(Fx.Light_NovaLightning, at); Shake(.05f, .3f); },
        }, from, new MoveTimeLine(from, 1));
    }

    protected override void EndSkillTime()
    {
        base.EndSkillTime();
        SetHpPer(EndHp);
        isHitAble = true;
        AddState(new Skill.Stun(-1, false));
        TargetEntity?.SetSkillEnable(true);
        GameManager.SetPlayerMoveMode(false);
        GameManager.ResetPlayerCoolTime();
    }
}
