using GameCamera;
using Monster.Friend;

namespace Game;

/// <summary>Imps besiege a milestone, column behind column, and have no eyes for the mage who comes from behind.</summary>
public sealed partial class RuinsManager : SideManager
{
    const int Columns = 8, Weaker = 5;
    const float Front = 17, Second = 14.2f, Gap = 2.8f, Side = 3.2f, Near = 20;
    static readonly string[] imps = ["Light_Devil1", "Light_Devil2", "Light_Devil3"];
    static readonly Vector3 entry = new(-25, 0, 0), stone = new(23, 0, 0);

    BattleUI? enemyCounter;
    int maxCount;
    /// <summary>The mage is there: now the clock runs.</summary>
    bool isStart;

    public override GameManager.Game BattleType => GameManager.Game.Ruins;

    protected override void SetBattleField() => BattleField = PlayerField = new(-30, -10, 60, 20);

    /// <summary>He can't get past the last of them, and they march on.</summary>
    protected override void UpdateBattleField()
    {
        if (Field.monsterList is [.., var last]) PlayerField = PlayerField with { W = last.Position.X - 2 - BattleField.X };
    }

    protected override void GameUpdate() { base.GameUpdate(); UpdateBattleField(); }

    protected override void SetGame()
    {
        foreach (string imp in imps) SetMonsterPrefab(imp);
        SetFriendPrefab(RuinStone.FriendName);
        StartStep(null);
        StartGame(true, false);
        BattleCamera.SetTargetPosition(new(18, 0, 0));
        BattleCamera.SetPosition(new(18, 0, 0));
        base.SetGame();
        SetDelayAction(2, () =>
        {
            BattleCamera.SetMoveSpeedRate(.5f);
            BattleCamera.SetTargetPosition(entry);
            SetDelayAction(.5f, () => ArriveMage(entry.X, false, Begin));
        });
    }

    void Begin()
    {
        isStart = true;
        player!.StartPlayer(true);
        BattleCamera.SetMoveSpeedRate(1);
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        var friendRuin = AddFriend(RuinStone.FriendName, stone, Field)!;
        int stage = Scene.Battle.GetStandardStage(BattleType, Stage);
        for (int column = 0; column <= Columns; column++)
            for (int row = -1; row <= 1; row++)
            {
                // the two kinds behind the first column stand like a chequerboard
                string imp = imps[column == 0 ? 0 : (row + column) % 2 == 0 ? 1 : 2];
                float x = column == 0 ? Front : Second - Gap * column;
                var one = Put(imp, new(x, 0, row * Side), GetMonsterStat(stage - Weaker * column));
                one.SetTarget(friendRuin);
                one.SetTargetDirection(stone);
            }
        maxCount = Field.ClearCount = Field.monsterList.Count;
        enemyCounter = BossHUD.SetBattleUI(BattleUI.UI.EnemyCounter);
        ShowCount();
    }

    void ShowCount() => enemyCounter?.SetText(Util.Battle.EnemyCounter.GetCountString(Field.ClearCount, maxCount));

    protected override void GameTimeUpdate() { if (isStart) base.GameTimeUpdate(); }

    protected override void _MonsterDown(Monster.MonsterEntity monster)
    {
        base._MonsterDown(monster);
        ShowCount();
    }

    protected override Vector3 _FindMonsterPos(Entity entity, float findRange) => MonsterMedianPos(entity, Near);
}
