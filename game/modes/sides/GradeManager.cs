using GameCamera;

namespace Game;

/// <summary>The great wolf, alone on her hill.</summary>
public sealed partial class GradeManager : SideManager
{
    const int Segments = 300;
    const float Rested = .4f;
    static readonly Vector3 hill = new(2.5f, 0, 0);

    public override GameManager.Game BattleType => GameManager.Game.Grade;

    protected override void SetBattleField() => (PlayerField, BattleField) = (new(-6, -7, 13, 14), new(-20, -10, 40, 20));

    protected override void SetGame()
    {
        SetMonsterPrefab(Scene.Battle.Of(BattleType).Foe);
        SetPlayer(new(-20, 0, 0), false);
        BattleCamera.SetTargetPosition(new(5, 0, 0));
        BattleCamera.SetPosition(new(5, 0, 0));
        OpenPortal();
        player!.SetMove(new(-5, 0, 0), () => StartStep(null));
        base.SetGame();
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Field.ClearCount = 1;
        var boss = Put(Scene.Battle.Of(BattleType).Foe, new(10, 0, 0));
        BossHUD.SetMaxHp(BossHUD.GetMaxHpArray(boss.entityStat.DefMaxHp, Segments));
        BattleCamera.SetTargetEntity(boss);
        BattleCamera.SetBattleField(Vector3.UnitZ);
        boss.SetSkillCoolRate(Rested);
        boss.SetColor(Ink.Clear);
        boss.DoColor(Ink.White, .3f); // or she would be there from one frame to the next
        boss.AppearAnimation(null, () =>
        {
            StartGame(true, true);
            BattleCamera.SetTargetPosition(hill);
        });
    }
}
