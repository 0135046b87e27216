using Controller;
using Skill;
using UI = BattleUI.UI;

namespace Monster;

/// <summary>
/// One of the fourteen guardians. Strength brings him down to his last breath; then he plays a game with the player, and that alone decides.
/// The game is a script: what he does, what the player has to do, and who has won.
/// </summary>
public abstract partial class BossContentsEnemy(string figure) : BossEnemy(figure)
{
    /// <summary>What it means when the time is over.</summary>
    protected enum Late { MageFalls, BossFalls, Nothing }

    /// <summary>Its rule, its time, and a lamp for each attempt.</summary>
    protected readonly record struct LastGame(Word.Sentence Rule, float Seconds, int Lamps = 0, Late Late = Late.MageFalls);

    protected abstract LastGame Last { get; }
    public Word.Sentence Rule => Last.Rule;
    protected abstract IEnumerable<Wait> Play();
    /// <summary>How he fells a mage who was too slow.</summary>
    protected virtual IEnumerable<Wait> Punish() { MageLoses(); yield break; }

    protected override float EndHp => .01f;
    protected override float EndMaxTime => Last.Seconds;

    readonly List<BattleUI> shown = [];
    Routine? game;
    BattleUI? lamps;
    int tried;

    protected override void MoveAction() => Walk(3);
    protected override void NormalAction() => rigController.SetAttackMonsterAnimation(SkeletonController.AniName.Attack, 2, NormalAttack);

    protected override string SkillClip => "Skill";

    /// <summary>What his normal blows have in common.</summary>
    protected BattleBullet.Info Twice => Blow(Normal * .5f) with { hitCount = 2 };

    public override void Act(double seconds)
    {
        if ((!GameManager.IsGame || !isAlive) && shown.Count > 0) Close(); // the mage fell by a stone, or has left; or a tester has felled him
        base.Act(seconds);
    }

    /// <summary>His skill brings dusk, and light again when it falls.</summary>
    protected virtual bool BringsDusk => false;

    /// <summary>A skill that it breaks off gives back no light, and ends no leap.</summary>
    public override void SetStun()
    {
        if (entityStep == Step.Skill)
        {
            if (BringsDusk) GameManager.SetBackColor(Ink.White);
            SetHidden(false);
        }
        base.SetStun();
    }

    protected override void StartEndSkill()
    {
        if (GameManager.GetPlayerCharacter() is { } mage) SetTarget(mage); // his helpers don't play
        GameManager.SetBackColor(Ink.White);
        if (GameManager.GameSpeed > 1) GameManager.SetGameSpeed(1); // hands are no faster than before
        ResetBuff();
        SetHidden(false); // he may have been in the middle of a leap
        base.StartEndSkill();
    }

    /// <summary>Who is frozen in the middle of it would stop his own game.</summary>
    public override Buff? AddBuff(Buff buff, params EntityHUD.IconInfo[] icon) => endStep == EndStep.Normal ? base.AddBuff(buff, icon) : null;

    protected override void EndSkillAction()
    {
        base.EndSkillAction();
        Mage.RemoveState(State.Name.Immune, true); // what the game does to him is part of it
        GameController.SetSkillOn(false);
        GameCamera.BattleCamera.SetControlMode(false); // the whole depth of the stage stays in the picture
        Open(UI.Warning)?.SetText(Word.GetSentence(Last.Rule));
        lamps = Last.Lamps > 0 ? Open(UI.EndCounter) : null;
        lamps?.SetMaxCount(Last.Lamps);
        tried = 0;
        game = Run(Play());
    }

    /// <summary>One of the small games, as long as this one lasts.</summary>
    protected BattleUI? Open(UI kind)
    {
        if (BossHUD.SetBattleUI(kind) is not { } widget) return null;
        widget.Active = true;
        shown.Add(widget);
        return widget;
    }

    /// <summary>From now on the player may act, and the clock runs.</summary>
    protected void Begin() => endStep = EndStep.Time;

    /// <summary>The next lamp: it went well, or it didn't.</summary>
    protected void Mark(bool good)
    {
        Sound.PlayBattleUI(good ? Sound.UI.UI_Decide : Sound.UI.UI_Caution);
        lamps?.SetCount(tried++, good);
    }

    protected override void EndSkillTime()
    {
        base.EndSkillTime();
        BossHUD.SetActive(false); // strength is no matter any more
        if (Last.Late == Late.Nothing) return;
        game?.Stop();
        if (Last.Late == Late.BossFalls) MageWins(); else Run(Punish());
    }

    // ---- who has won
    /// <summary>From here on nothing fells the mage any more.</summary>
    protected void MageWins()
    {
        Close();
        Mage.AddState(new Invincible(-1, true));
        GameCamera.BattleCamera.SetTargetPosition((Position + Mage.Position) / 2); // he is seen to fall
        EntityDown(Mage);
    }

    protected void MageLoses()
    {
        Close();
        Fell(Mage);
    }

    /// <summary>What decided it stays to be seen for a moment, while the clock stands; then somebody falls.</summary>
    protected IEnumerable<Wait> Decided(bool mageWins)
    {
        endStep = EndStep.Start;
        return Single.Popup.Barred([1], mageWins ? MageWins : MageLoses); // nobody leaves what he has won already
    }

    /// <summary>Nobody dodges it. But once he lies on the ground himself, he fells nobody.</summary>
    protected void Fell(Entity one) { if (isAlive) one.EntityKill(this); }

    void Close()
    {
        endStep = EndStep.End;
        ShowEndTime(false);
        SetHidden(false);
        GameManager.SetBackColor(Ink.White);
        Mage.RemoveState(State.Name.Reverse, true);
        Mage.RemoveState(State.Name.Freeze, true);
        foreach (var widget in shown) if (widget != lamps) widget.Active = false;
        shown.Clear();
        ClearSigns();
    }
}
