/// <summary>Again by itself: 0 off, 1 the next step, 2 with a jump ahead.</summary>
public abstract partial class GameManager
{
    protected virtual int AutoStageIndex => Scene.Battle.GetAuto(BattleType);

    public static void AutoStage(bool isFast) => _instance?._AutoStage(isFast);
    public static void MoveStage() => _instance?._MoveStage();
    protected virtual void _MoveStage() { }

    /// <summary>Falls back when a setting is no longer allowed.</summary>
    protected void AutoCheck(int step)
    {
        if (AutoStageIndex > 0) Scene.Battle.SetAuto(BattleType, Scene.Battle.PossibleAuto(BattleType, step, AutoStageIndex));
    }

    protected virtual void _AutoStage(bool isFast)
    {
        int next = AutoStageIndex switch
        {
            2 => 0,
            1 when !isFast => 0,
            1 => Scene.Battle.AutoEnable(BattleType, Stage + 1, 2, true) ? 2 : 1,
            _ => Scene.Battle.AutoEnable(BattleType, Stage + 1, 1, true) ? 1 : 0,
        };
        if (next == 2)
            Single.Popup.SystemPopUp(Single.Word.GetAutoJumpDis(Scene.Battle.GetFastAddStep(BattleType) + 1), 3);
        if (next != AutoStageIndex) Scene.Battle.SetAuto(BattleType, next);
        UpdateUI();
    }

    /// <summary>After the result: the same again, or home.</summary>
    protected void ContentsRetryCheck() => Load.MoveGame(AutoStageIndex < 1 ? Game.Stage : BattleType);
}
