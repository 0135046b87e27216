/// <summary>How a fight begins, is cleared, fails and is left: each once.</summary>
public abstract partial class GameManager
{
    const double ClearWait = .15;
    /// <summary>So many seconds before the end the clock begins to tick.</summary>
    const double Last = 5;
    int skillIndex;

    /// <summary>The step being played.</summary>
    public int Stage { get; protected set; }
    /// <summary>The wave of it.</summary>
    public int GameStep { get; protected set; }
    /// <summary>Battle seconds left; 0 is without limit.</summary>
    public double GameTime { get; protected set; }
    /// <summary>One of the mode's moments has come.</summary>
    protected virtual void StartGameSkill(int index) => Single.Sound.PlaySfx(Single.Sound.SFX.Skill_Sound13);

    protected virtual void StartGame(bool isBattle, bool playerStart)
    {
        IsGame = true;
        if (isBattle) StartBattle(Field);
        if (playerStart) player!.StartPlayer(true);
    }

    protected virtual void StartBattle(FieldInfo field) => field.IsBattle = true;

    /// <summary>A fight may wait for the first direct hit, or the first fall.</summary>
    public static void HitMonster(Monster.MonsterEntity entity, bool isDirect)
    {
        if (isDirect && entity.Field is { IsBattle: false, IsOver: false } field) _instance?.StartBattle(field);
    }

    protected static void EndBattle(FieldInfo field)
    {
        field.IsBattle = field.IsWon = false;
        field.IsOver = true;
        field.ClearCheckTime = 0;
    }

    public virtual void StartStep(string? id)
    {
        ResetGameTime();
        _GetField(id).IsOver = false;
        foreach (var friend in _GetField(id).friendList.ToArray()) SkillManager.CheckBattleStart(friend);
    }

    protected void ResetGameTime()
    {
        GameTime = GameMaxTime;
        gameUI?.SetStartTime(GameMaxTime);
        BossHUD.SetStartTime(GameMaxTime);
    }

    public static void UnActiveTime() => _instance?.SetUnActiveTime();
    protected virtual void SetUnActiveTime() { GameTime = 0; gameUI?.UnActiveTime(); BossHUD.UnActiveTime(); }
    public static double GetGameTime() => _instance?.GameTime ?? 0;

    // ---- each step of a running game
    protected virtual void GameUpdate()
    {
        ClearCheckUpdate();
        if (IsGame && Field.IsBattle) GameTimeUpdate();
    }

    protected virtual void GameTimeUpdate() { TimeCountDown(); UpdateDamageRank(); }

    protected void ClearCheckUpdate()
    {
        var field = Field;
        if (field.ClearCheckTime > 0 && Tool.RunsOut(ref field.ClearCheckTime, GameSpeed * World.StepSeconds))
            ClearCheck(field);
    }

    protected virtual bool IsCleared(FieldInfo field) => field.IsClear;

    public static bool IsWon => _instance is { Field.IsWon: true };

    /// <summary>The step is won, and while everybody still looks at the fall the player may leave: what it brings is his from now on.</summary>
    protected virtual void Book() { }

    protected void ClearCheck(FieldInfo field)
    {
        if (!field.IsWon) return;
        EndBattle(field);
        GameClear(field);
    }

    /// <summary>Once the last foe has fallen it stands still: who is clear can't be late any more.</summary>
    protected virtual void TimeCountDown()
    {
        if (GameTime <= 0 || IsWon) return;
        double before = GameTime;
        GameTime = Math.Max(0, GameTime - GameSpeed * World.StepSeconds);
        if (GameTime is > 0 and < Last && Math.Ceiling(GameTime) < Math.Ceiling(before)) Single.Sound.PlayBattleUI(Single.Sound.UI.UI_Dangerous);
        gameUI?.SetTime((float)GameTime);
        BossHUD.SetTime((float)GameTime);
        if (GameTime <= World.Slack)
        {
            GameTime = 0;
            TimeOver();
        }
        else if (skillIndex < skillTimeList.Length && GameTime <= skillTimeList[skillIndex]) StartGameSkill(skillIndex++);
    }

    // ---- its ends
    protected virtual void GameClear(FieldInfo field)
    {
        if (field.IsBattle) return;
        Single.Sound.PlayBattleUI(Single.Sound.UI.UI_Win);
        Single.Sound.PlayVictoryVoice();
        VictoryEffect(null);
        player!.AddState(new Skill.Invincible(-1, false));
        player.SetVictoryPose();
        _SetGameSpeed(1);
        for (int i = field.monsterList.Count - 1; i >= 0; i--)
            if (i < field.monsterList.Count) field.monsterList[i].EntityKill(player);
    }

    /// <summary>Takes away what is left of a step.</summary>
    protected virtual void ClearField()
    {
        var field = Field;
        field.IsBattle = lost = false;
        for (int i = field.monsterList.Count - 1; i >= 0; i--)
            if (i < field.monsterList.Count) field.monsterList[i].EntityDestroy();
        Single.Effect.ClearBullet(field);
        player!.ResetState(true);
    }

    protected void TimeOver() => FailStage();
    public static void FailStage() => _instance?._FailStage();

    /// <summary>What helps whoever has just been beaten.</summary>
    protected virtual string Advice => RedDot.GetFellAt(Title, IsLate);
    /// <summary>Nobody fell: the clock has ended it.</summary>
    protected bool IsLate => GameTime <= 0 && player is { isAlive: true };

    protected virtual void _FailStage()
    {
        if (!IsGame) return;
        IsGame = false;
        Lose();
        if (AutoStageIndex == 2) Scene.Battle.SetAuto(BattleType, 1); else Scene.Battle.Lose(BattleType);
        Single.Cloud.SetSaveTime(180);
        string fell = Advice;
        Real.After(this, 1, () =>
        {
            MoveScene(Load.SceneName.Stage);
            App.Globals.After(.5, () => Popup.SystemPopUp(fell, 5)); // by then it is dark
        });
    }

    /// <summary>Whoever still stands has won: no late blow takes that from him.</summary>
    protected void Lose()
    {
        EndBattle(Field);
        foreach (var monster in Field.monsterList) monster.isHitAble = false;
        lost = true;
        Real.After(this, player is { isAlive: true } ? 0 : .4, FailEffect); // first the fall is seen, if somebody falls
    }

    protected bool leaving { get; private set; }
    /// <summary>It will be gone in a moment: nothing may open on it any more.</summary>
    public static bool IsLeaving => _instance is { leaving: true };

    /// <summary>Leaves the fight for another base scene: once, whoever asks first.</summary>
    public static void MoveScene(Load.SceneName game)
    {
        if (_instance is not { leaving: false } manager || Load.IsMoving) return;
        manager.leaving = true;
        IsGame = false;
        Single.Drop.DestroyObject();
        manager.CancelFade();
        Single.Popup.FadeOut(.5f, () => Load.MoveScene(game));
    }

    public static void ExitStage() => _instance?.GoExitStage();

    protected virtual void GoExitStage()
    {
        Single.Sound.PlayUI(Single.Sound.UI.UI_Defeat);
        MoveScene(Load.SceneName.Stage);
    }

    // ---- speed
    public static void SetGameSpeed(float speed) => _instance?._SetGameSpeed(speed);

    const float Slowly = .25f;
    double slowLeft;
    float speedAfter;

    /// <summary>So many real seconds a great moment lasts longer.</summary>
    public static void SlowDown(double seconds)
    {
        if (_instance is not { slowLeft: <= 0 } fight) return;
        fight.speedAfter = GameSpeed;
        fight._SetGameSpeed(Slowly);
        fight.slowLeft = seconds;
    }

    void SlowUpdate()
    {
        if (slowLeft > 0 && Tool.RunsOut(ref slowLeft, World.StepSeconds)) _SetGameSpeed(speedAfter);
    }

    protected void _SetGameSpeed(float speed)
    {
        if (slowLeft > 0) { speedAfter = speed; return; }
        GameSpeed = speed;
        foreach (var field in fieldDictionary.Values)
        {
            foreach (var friend in field.friendList) friend.SetTimeScale(speed);
            foreach (var monster in field.monsterList) monster.SetTimeScale(speed);
        }
    }
}
