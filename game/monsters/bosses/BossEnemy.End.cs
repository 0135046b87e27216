using Skill;

namespace Monster;

/// <summary>The last stand of those who have one: unhittable, he sets the player a task against the clock.</summary>
public abstract partial class BossEnemy
{
    public enum EndStep { Normal, Start, Time, End }

    protected EndStep endStep;
    double endTime;
    BattleUI? endTimer;

    /// <summary>Percent of his health at which it begins; below 0 never.</summary>
    protected virtual float EndHp => -1;
    protected virtual float EndMaxTime => 0;
    /// <summary>His task begins: he sets the step to Time when the player may act.</summary>
    protected virtual void EndSkillAction()
    {
        SetEndControl();
        endTime = 0;
        endTimer = BossHUD.SetBattleUI(BattleUI.UI.EndTimer);
        ShowEndTime(true);
    }

    protected void ShowEndTime(bool shown)
    {
        if (endTimer == null) return;
        endTimer.Active = shown;
        endTimer.SetSlider((float)endTime, EndMaxTime);
    }

    protected virtual void SetEndControl() => GameManager.SetPlayerMoveMode(true);
    /// <summary>The time is over.</summary>
    protected virtual void EndSkillTime()
    {
        ShowEndTime(false);
        BossHUD.SetActive(true);
        endStep = EndStep.End;
    }

    void ResetEnd() { (endStep, endTime) = (EndStep.Normal, 0); ShowEndTime(false); }

    void EndTimeUpdate(double seconds)
    {
        if (endStep != EndStep.Time) return;
        endTime += seconds;
        ShowEndTime(true);
        if (endTime >= EndMaxTime) EndSkillTime();
    }

    /// <summary>What would fell him opens his last stand.</summary>
    bool EndsInstead()
    {
        if (EndHp < 0 || endStep != EndStep.Normal) return false;
        StartEndSkill();
        return true;
    }

    public override void DamagedHp(BattleBullet.Info info, double damage)
    {
        if (endStep is EndStep.Start or EndStep.Time) return;
        float left = (float)Math.Round((entityStat.currentHp - damage) / entityStat.DefMaxHp * 100, 1);
        if (endStep == EndStep.Normal && EndHp >= 0 && EndHp >= left) StartEndSkill();
        else base.DamagedHp(info, damage);
    }

    protected virtual void StartEndSkill()
    {
        if (GameManager.GameType == GameManager.Game.Boss) Single.Data.IsBossDown = true;
        Single.Sound.PlaySfx(Single.Sound.SFX.Cast_Dark6);
        if (unseen) Appear(); // he makes no entrance in the middle of it
        SetHpPer(EndHp);
        isHitAble = false;
        (entityStep, endStep) = (Step.Skill, EndStep.Start);
        GameManager.UnActiveTime();
        BossHUD.SetActive(false);
        if (TargetEntity is { } target)
        {
            target.SetSkillEnable(false);
            target.AddState(new Invincible(2, true));
        }
        Halt();
        rigController.StartIdleAnimation();
        entityStep = Step.Skill; // the idle loop has set it to rest
        // in the dusk he gathers his last strength: three heartbeats
        rigController.SetFadeColor(Ink.White, "#4d3590", .4f);
        var heart = rigController.Point("heart");
        foreach (float beat in (ReadOnlySpan<float>)[.5f, 1.4f, 2.3f]) SetDelayAction(beat, () => Single.Effect.SetGatherEffect(elementType, heart, 0));
        SetDelayAction(3, () =>
        {
            Single.Sound.PlayBattleBGM(Single.Sound.BGM.BGM_Contents4);
            rigController.SetColor(Ink.White);
            EndSkillAction();
        });
    }
}
