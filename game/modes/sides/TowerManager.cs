using GameCamera;

namespace Game;

/// <summary>One boss on each landing.</summary>
public sealed partial class TowerManager : SideManager
{
    public override GameManager.Game BattleType => GameManager.Game.Tower;
    string BossName => Logic.contentsTowerInfoList[Stage].bossName;

    protected override void SetBattleField() => BattleField = PlayerField = new(-20, -10, 40, 20);

    protected override void SetGame()
    {
        SetMonsterPrefab(BossName);
        PlaceMage(-10);
        BattleCamera.SetPosition(player!.Position);
        StartStep(null);
        StartGame(false, true);
        base.SetGame();
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Field.ClearCount = 1;
        Put(BossName, new(10, 0, 0));
    }
}
