using Controller;

namespace Character;

/// <summary>The player's own mage.</summary>
public sealed partial class PlayerCharacter : CharacterEntity
{
    const double IdleVoiceMaxTime = 12;

    /// <summary>Asked for by the player: the spell, and the place of a dragon.</summary>
    public bool skillReservation { get; private set; }
    public int summonSkillIndex { get; private set; } = -1;
    double idleVoiceTime;

    /// <summary>The joystick leads it; with moveMode it also stands still when the stick is let go.</summary>
    public bool controlMode, moveMode;
    public Vector3 controlDir;

    public PlayerCharacter() => entityHUD.InitCharacterHUD(this);

    static bool Casts(Auto by) => Data.IsAutoSkill && ((Auto)Data.AutoIndex == Auto.All || (Auto)Data.AutoIndex == by);

    public override void Act(double seconds)
    {
        base.Act(seconds);
        if (!isAlive || !IsBattle) return;

        if (idleVoiceTime > 0 && (idleVoiceTime -= seconds) <= 0)
        {
            idleVoiceTime = IdleVoiceMaxTime;
            Sound.PlayIdleVoice();
            SetTalkEffect();
        }
        if (summonList.Count > 0 && GetSkillEnable(true) && IsSummonEnable()) LetDragonCast();
    }

    /// <summary>One a step. A dragon that was asked for goes first, and holds up the others until it is ready.</summary>
    void LetDragonCast()
    {
        if (summonSkillIndex >= 0)
        {
            if (!SummonSkillCheck(summonSkillIndex)) return;
            summonSkillIndex = -1;
            GameController.UpdateController(this);
        }
        else if (Casts(Auto.Summon))
            for (int i = 0; i < summonList.Count; i++)
                if (SummonSkillCheck(i)) { GameController.UpdateController(this); return; }
    }

    protected override void AttackAction()
    {
        SetTargetDirection(targetEntity!.Position);
        if (GetSkillEnable(true))
        {
            if (SkillManager.CheckAttack(this)) return;
            if ((skillReservation || Casts(Auto.Mage)) && CheckSkill())
            {
                skillReservation = false;
                Cast(ActiveSkill!);
                GameController.UpdateController(this);
                return;
            }
            if (SkillManager.CheckNormalAttack(this)) return;
        }
        NormalAttackCheck();
    }

    protected override void BattleMove(double seconds)
    {
        if (controlMode && entityStep != Step.Action)
        {
            if (controlDir != Vector3.Zero)
            {
                Steer(CheckState(Skill.State.Name.Reverse) ? -controlDir : controlDir, seconds);
                return;
            }
            if (moveMode && !IsAction) { Rest(); return; }
        }
        base.BattleMove(seconds);
    }

    /// <summary>It walks out of a normal attack; during a spell it slides.</summary>
    void Steer(Vector3 way, double seconds)
    {
        var goal = Position + way;
        if (entityStep != Step.Skill) { SetTargetDirection(goal); Walk(); }
        var field = GameManager.GetPlayerField();
        Go(new(Math.Clamp(goal.X, field.X, field.Right), goal.Y, Math.Clamp(goal.Z, field.Y, field.Bottom)), seconds);
    }

    public void StartPlayer(bool isControlView)
    {
        GameController.UpdatePlayer();
        GameManager.SetPlayerControlMode(true, isControlView);
    }

    public void DragonSkill(int index) => summonSkillIndex = summonSkillIndex == index ? -1 : index;
    public void CharacterSkill() => skillReservation = !skillReservation;
    public void JoyStickMove(Vector3 dir) => controlDir = dir;
    public void JoyStickEnd() => controlDir = Vector3.Zero;

    public override void StartEntity(bool isRestart)
    {
        base.StartEntity(isRestart);
        if (GameManager.IsPlayerNoDie) AddState(new Skill.Invincible(-1, false));
    }

    public override Buff? AddBuff(Buff buff, params EntityHUD.IconInfo[] icon)
    {
        if (!entityStat.AddCheck(buff)) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_ImmuneDebuff), 3);
        return base.AddBuff(buff, icon);
    }

    /// <summary>No late blow takes from him what he has won.</summary>
    public override void DamagedHp(BattleBullet.Info info, double damage) { if (!GameManager.IsWon) base.DamagedHp(info, damage); }
    public override void SetHp(double hp) { base.SetHp(hp); GameManager.UpdateCharacterHp(); }
    public override void SetMaxHp() { base.SetMaxHp(); GameManager.UpdateCharacterHp(); }

    public override void EntityDown(Entity? attackEntity)
    {
        base.EntityDown(attackEntity);
        Sound.PlayDownVoice();
        GameManager.FailStage();
    }

    public override void SetSummonList(List<(Summon.Name, int, bool)> list, Summon.Name summonIndex)
    {
        base.SetSummonList(list, summonIndex);
        summonSkillIndex = -1;
    }

    public void SetIdleVoice(Skill.ActiveSkill? skill)
    {
        idleVoiceTime = 10;
        Sound.SetIdleVoice(GameManager.IsStage, skill?.SkillElement ?? ElementType.None);
    }

    public void SetTalkEffect()
    {
        if (Sound.CheckSound(true, false) && Scene.Configure.VoiceVolumeIndex >= 1)
            Effect.SetEntityBuff(BuffEffect.Name.Talk, this, new(-2, 2, 0), -1);
    }
}
