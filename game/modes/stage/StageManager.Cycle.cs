using GameCamera;

namespace Game;

/// <summary>What comes after a wave, after a boss, after a fall.</summary>
public partial class StageManager
{
    protected override void ClearField()
    {
        player!.SetPosition(Vector3.Zero, player.AttackDirection);
        BattleCamera.SetCameraOffset(default);
        BattleCamera.SetPosition(Vector3.Zero);
        Scenery.Camera.Closing = 0;
        foreach (var dragon in Field.summonEntityList) dragon.Position = Vector3.Zero;
        base.ClearField();
    }

    protected override void GameClear(FieldInfo field)
    {
        if (field.IsBattle || inTransition) return;
        if (player!.bossPet == null) Drop.AllSweepObject(field, player, player.hitTrans);
        if (!bossMode)
        {
            GameStep++;
            player.HealHp(20);
            StartStep(null);
            gameUI?.DoStep(GameStep, .5f);
        }
        else
        {
            bossMode = false;
            GameStep = 0;
            if (player.bossPet is { } pet) Drop.AllSweepObject(field, pet, pet.Trans);
            if (Data.AutoStageIndex <= 0) Again(); else Onward();
        }
        player.ResetState(false);
    }

    protected override void Book()
    {
        if (!bossMode || Data.BestStageIndex >= Data.StageIndex) return;
        Scene.Mission.AddCount(Scene.Mission.Name.StageClear, Data.StageIndex - Data.BestStageIndex);
        Data.BestStageIndex = Data.StageIndex;
        Logic.UpdateLogic();
        App.Globals.Run(TellOpened());
        Single.Manager.TimeManager.SetDelayTime(Single.Manager.TimeManager.DelayType.SetStageRank, Scene.Rank.StageUpdateSeconds);
        Cloud.SetSaveTime(120);
        if ((Data.BestStageIndex + 1) % StagesToFinalBoss == 0)
            Util.Static.PlayLog.LogEvent(Util.Static.PlayLog.Event.StageClear, Data.BestStageIndex + 1);
    }

    /// <summary>Not over his fall. Whoever has left by then reads it in the next fight.</summary>
    static IEnumerable<Wait> TellOpened()
    {
        yield return Wait.Until(() => IsGame && !IsWon);
        FirstOpenCheck(OpenType.Stage);
    }

    /// <summary>The same stage, from the other side.</summary>
    void Again()
    {
        fieldFlip = !fieldFlip;
        player!.HealHp(100);
        StartStep(null);
        UpdateUI();
        CheckTutorial(); // he may have grown enough to go on
    }

    /// <summary>One further, or with leaps the last of the next five.</summary>
    static int NextStage => Math.Min(Data.AutoStageIndex == 2 ? (Data.StageIndex + 1) / 5 * 5 + 4 : Data.StageIndex + 1, MaxStage);

    void Onward()
    {
        inTransition = true;
        Data.StageIndex = NextStage;
        Sound.PlayUI(Sound.UI.UI_StageWin);
        _SetGameSpeed(1);
        Effect.SetEffect(BattleEffect.Name.None_Portal, player!.Position);
        SetDelayAction(.5f, () => VictoryEffect(null)); // first the fall is seen
        player.SetIdleAnimation();
        SetDelayAction(.5f, player.SetVictoryPose);
        SetDelayAction(2, () => FadeOut(.5f, () =>
        {
            ClearField();
            UpdateBGM();
            SetStageData();
            FadeIn(.5f, () => _SetGameSpeed(SpeedOf(Data.gameSpeedIndex)));
            StartStep(null);
            UpdateUI();
            CheckTutorial(); // there may be a faster way on now
        }));
    }

    /// <summary>The chosen speed as a factor.</summary>
    public static float SpeedOf(int index) => index switch { 0 => .5f, 2 => 2, _ => 1 };

    /// <summary>Once, whatever ended it: the clock, the fall, or both in the same moment.</summary>
    protected override void _FailStage()
    {
        if (!IsGame || inTransition) return;
        inTransition = true;
        bossMode = false;
        BossHUD.CloseHUD();
        Lose();
        bool leapt = Data.StageIndex > Data.BestStageIndex + 1;
        string fell = leapt ? Word.GetSentence(Word.Sentence.Popup_LeapTooFar) : Advice;
        Data.AutoStageIndex = 0; // now: what the player presses from here on holds
        RestsSince = leapt ? 0 : Strength; // the next stage alone is worth a try at once
        UpdateUI();
        Data.StageIndex = Math.Max(0, Math.Min(Data.BestStageIndex, Data.StageIndex)); // now, too: he may leave before it is dark
        Real.After(this, 1, () => FadeOut(1, () =>
        {
            GameStep = 0;
            Drop.DestroyObject();
            UpdateBGM();
            SetStageData();
            ClearField();
            StartStep(null);
            UpdateUI();
            CheckTutorial(); // the way on has to be switched on again
            SetDelayAction(1, () => FadeIn(.5f, () => Popup.SystemPopUp(fell, 5))); // he may have been in a menu
        }));
    }

    protected override void _AutoStage(bool isFast)
    {
        Data.AutoStageIndex = (Data.AutoStageIndex + 1) % (isFast ? 3 : 2);
        RestsSince = Strength;
        TellAuto();
        UpdateUI();
        CheckTutorial();
    }

    static void TellAuto() => Popup.SystemPopUp(Word.GetSentence(Data.AutoStageIndex switch
    {
        2 => Word.Sentence.Popup_FastAutoStageDis,
        1 => Word.Sentence.Popup_AutoStageDis,
        _ => Word.Sentence.Popup_UnAutoStageDis,
    }), 3);
}
