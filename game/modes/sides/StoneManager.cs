using GameCamera;
using Monster;
using static Single.Sound.SFX;

namespace Game;

/// <summary>A tree that is shaken. The great one behind it feels that, and drops its stones.</summary>
public sealed partial class StoneManager : SideManager
{
    const string Tree = "Nature_StoneTree";
    const double BetweenShowers = 1.5;
    /// <summary>Percent of health at which it rains.</summary>
    static readonly float[] showers = [80, 30];
    static readonly Vector3 enemyPos = new(6, 0, 0);

    MonsterEntity? tree;
    BattleObject? bigTree;
    int stoneIndex;
    double stoneTime;

    public override GameManager.Game BattleType => GameManager.Game.Stone;

    protected override void SetBattleField() => (PlayerField, BattleField) = (new(-10, -6, 26, 9), new(-30, -15, 60, 30));

    protected override void SetGame()
    {
        SetMonsterPrefab(Tree);
        Drop.SetObjectPrefab(Drop.DropName.Stone);
        SetPlayer(new(-20, 0, 0), false);
        BattleCamera.SetTargetPosition(new(0, 0, 4));
        BattleCamera.SetPosition(new(0, 0, 4));
        StartStep(null);
        player!.SetMove(new(-4, 0, 0), Begin);
        base.SetGame();
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Field.ClearCount = 1;
        tree = Put(Tree, enemyPos);
        BattleCamera.SetTargetPosition(new(0, 0, 2));
    }

    /// <summary>It comes up behind the small one.</summary>
    void Begin()
    {
        Sound.PlaySfx(Boom_Etc2);
        bigTree = Figures.Add(new BattleObject("Nature_StoneTree_Great"));
        bigTree.Trans.Position = enemyPos + 7 * Vector3.UnitZ;
        bigTree.Settle();
        bigTree.rig.SetIdleAnimation("Idle", 1);
        bigTree.rig.SetAnimation("Appear", 1);
        ShakeCamera(1, 1);
        player!.AddState(new Skill.Stun(2, false));
        SetDelayAction(2, () => StartGame(false, true));
    }

    protected override void GameUpdate()
    {
        base.GameUpdate();
        if (stoneTime > 0) stoneTime -= GameSpeed * World.StepSeconds;
        if (IsGame && stoneIndex < showers.Length && stoneTime <= 0 && tree!.HpPercent <= showers[stoneIndex]) StartDrop();
    }

    void StartDrop()
    {
        Sound.PlaySfx(Boom_Etc);
        stoneTime = BetweenShowers;
        stoneIndex++;
        bigTree?.rig.SetAnimation("Hit", 1);
        ShakeCamera(.5f, 1);
        Battle.Run(this, Shower());
    }

    /// <summary>Only to look at: what they are worth is paid at the end.</summary>
    IEnumerable<Wait> Shower()
    {
        for (int step = 0; step < 30; step++)
        {
            for (int i = 0; i < 3; i++)
                Drop.SetObject(Field, Drop.DropName.Stone, enemyPos + 30 * Vector3.UnitY, enemyPos + new Vector3(Dice.Range(-24f, 12f), 0, Dice.Range(-8f, 4f)),
                    1, 5, null, true);
            yield return Wait.Turn;
        }
    }

    protected override void GameClear(FieldInfo field)
    {
        if (field.IsBattle) return;
        StartDrop();
        base.GameClear(field);
    }

    protected override void _FailStage()
    {
        bool fails = IsGame;
        base._FailStage();
        if (fails) Drop.AllMoveObject(enemyPos + 50 * Vector3.UnitY, 1);
    }
}
