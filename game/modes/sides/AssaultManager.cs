using GameCamera;
using Monster;

namespace Game;

/// <summary>Three groups wait along the shore. Each has half a minute of its own, and falls with its leader.</summary>
public sealed partial class AssaultManager : SideManager
{
    const int gameMaxStep = 3, LastShield = 20;
    const float Apart = 45, Wide = 40;

    int gameStep;
    /// <summary>The leader first. The later groups only stand there until it is their turn.</summary>
    readonly MonsterEntity[][] monsterList = new MonsterEntity[gameMaxStep][];

    public override GameManager.Game BattleType => GameManager.Game.Assault;
    protected override string Place => Scene.Battle.PlaceOf(BattleType);
    MonsterEntity Leader => monsterList[gameStep][0];

    protected override void SetBattleField() { BattleField = new(-65, -10, 130, 20); UpdateBattleField(); }
    protected override void UpdateBattleField() => PlayerField = new(-65 + Apart * gameStep, -10, Wide, 20);

    protected override void SetGame()
    {
        var row = (Info)Scene.Battle.GetStepInfo(BattleType, Stage);
        string[] leaders = [row.boss1, row.boss2, row.boss3];
        foreach (string key in leaders.Append(row.normal).Distinct()) SetMonsterPrefab(key);
        SetPlayer(new(-60, 0, 0), false);
        for (int step = 0; step < gameMaxStep; step++)
        {
            float x = -35 + Apart * step;
            monsterList[step] = [SpawnMonster(leaders[step], new(x, 0, 0)), .. from z in (float[])[3, 0, -3] select SpawnMonster(row.normal, new(x + 5, 0, z))];
            foreach (var monster in monsterList[step]) monster.SetTargetDirection(player!.Position);
        }
        StartStep(null);
        // past all who wait, back to the mage
        BattleCamera.SetPosition(new(65, 0, 0));
        BattleCamera.SetTargetPosition(new(65, 0, 0));
        SetDelayAction(1, () =>
        {
            BattleCamera.SetMoveSpeedRate(.5f);
            BattleCamera.SetTargetEntity(player!);
            SetDelayAction(2, () =>
            {
                StartGame(false, true);
                BattleCamera.SetMoveSpeedRate(1);
            });
        });
        base.SetGame();
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        foreach (var monster in monsterList[gameStep])
        {
            SetMonster(monster, Strength, Field, true);
            monster.SetTargetDirection(player!.Position);
        }
        if (gameStep == gameMaxStep - 1) Leader.AddState(new Skill.Shield(LastShield, true));
        Field.ClearCount = 1;
    }

    /// <summary>The next fight and its clock begin when the mage is there.</summary>
    protected override void GameUpdate()
    {
        base.GameUpdate();
        if (!IsGame || Field.IsBattle || gameStep >= gameMaxStep || Field.monsterList.Count == 0 || player!.Position.X < PlayerField.X) return;
        StartBattle(Field);
        SetPlayerControlMode(true, true);
    }

    protected override bool IsCleared(FieldInfo field) => !Leader.isAlive;
    protected override bool IsLast => gameStep == gameMaxStep - 1;

    protected override void GameClear(FieldInfo field)
    {
        if (field.IsBattle) return;
        foreach (var monster in monsterList[gameStep]) if (monster.isAlive) monster.EntityKill(player);
        if (++gameStep >= gameMaxStep) { base.GameClear(field); return; }
        UpdateBattleField();
        SetPlayerControlMode(false, true);
        SetDelayAction(1, () => StartStep(null));
    }
}
