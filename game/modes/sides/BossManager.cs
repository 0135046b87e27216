using Monster;

namespace Game;

/// <summary>A guardian on the old stage. While his time runs, magic rains on it; when he is at his last breath, his game alone decides.</summary>
public sealed partial class BossManager : SideManager
{
    const float Primed = .4f;
    const int Layers = 3000;
    /// <summary>In his last game the player needs to see more of the stage.</summary>
    const float Wide = 1.3f;

    MonsterEntity boss = null!;

    public override GameManager.Game BattleType => GameManager.Game.Boss;
    string BossName => Scene.Battle.GetFoe(BattleType, Stage);

    public override float ViewRate => barrages == null && !close ? Wide : base.ViewRate;

    /// <summary>No strength wins his last game: its rule stood there for seconds only.</summary>
    protected override string Advice => barrages == null && boss is BossContentsEnemy guardian ? Word.GetLastGame(guardian.Rule) : base.Advice;

    protected override void SetBattleField() => BattleField = PlayerField = new(-20, -10, 40, 20);

    protected override void SetGame()
    {
        SetMonsterPrefab(BossName);
        PlaceMage(-20);
        StartStep(null);
        StartGame(true, true);
        base.SetGame();
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Field.ClearCount = 1;
        boss = Put(BossName, new(5, 0, 0));
        boss.SetSkillCoolRate(Primed);
        BossHUD.SetMaxHp(BossHUD.GetMaxHpArray(boss.entityStat.DefMaxHp, Layers));
        boss.ShowFade(); // his entrance comes when the mage does
    }
}
