using GameCamera;
using Monster;

namespace Game;

/// <summary>The ghost in its booth takes whatever one has for fifty seconds. Each segment of its health that breaks is a point.</summary>
public sealed partial class ProofManager : SideManager
{
    const string Ghost = "None_BoxGhost";
    /// <summary>Whoever is here has the booth well in view.</summary>
    static readonly Vector3 offset = new(0, 0, -1.3f), booth = offset + 3 * Vector3.UnitX;

    MonsterEntity? bossEntity;
    double[] bossHpList = [];
    double bossLoseHp;
    BattleUI? scoreBoard;
    ProofRankUI? ranking;

    public int gameScore { get; private set; }
    public override GameManager.Game BattleType => GameManager.Game.Proof;

    /// <summary>More than a record asks for. One that is just reached can be claimed too, but doesn't call.</summary>
    public static bool IsOnReward() => Data.ProofRewardIndex + 1 < Logic.contentsProofRecordInfoList.Length
        && Data.ProofBestStep > Logic.contentsProofRecordInfoList[Data.ProofRewardIndex + 1].score;

    protected override void SetBattleField() => (PlayerField, BattleField) = (new(-10, -3, 8, 6), new(-30, -10, 60, 20));

    protected override void SetGame()
    {
        SetMonsterPrefab(Ghost);
        SetPlayer(offset - 20 * Vector3.UnitX, false);
        BattleCamera.SetPosition(new(0, 0, 4));
        StartStep(null);
        scoreBoard = BossHUD.SetBattleUI(BattleUI.UI.ScoreBoard);
        scoreBoard?.SetText(Word.GetScore(0));
        if (!Single.Manager.RankManager.isProofFirst)
            ranking = safeArea.Add(new Control { Size = Design, Pin = Pin.Right | Pin.Top }).Add(new ProofRankUI(new(Design.X - 520, 320, 490, 0)));
        player!.SetMove(offset + .6f * Vector3.UnitX, () => { Acts("Open"); SetDelayAction(1.5f, Surprise); });
        base.SetGame();
    }

    /// <summary>He looks into the box.</summary>
    void Surprise()
    {
        Sound.PlaySfx(Sound.SFX.Boom_Dark);
        bossEntity!.AppearAnimation(null, null);
        ShakeCamera(.3f, 1);
        StartGame(true, false);
        player!.StartPlayer(true);
        Acts("Hit");
        player.DoMove(offset - 3 * Vector3.UnitX, .5f, 0, null);
    }

    /// <summary>The mage does nothing else until it is over.</summary>
    void Acts(string clip)
    {
        player!.entityStep = Entity.Step.Action;
        player.SetAnimation(clip, 1, null, null);
    }

    public override void StartStep(string? id)
    {
        base.StartStep(id);
        Field.ClearCount = 1;
        double[] rows = [.. Logic.contentsProofInfoList.Select(row => GetMonsterStat(row.stage).defMaxHp)];
        double all = rows.Sum();
        bossEntity = SpawnMonster(Ghost, booth);
        bossEntity.elementType = GetGameElement(BattleType);
        SetMonster(bossEntity, new(all, 0), Field, true);
        bossEntity.SetTargetDirection(offset - 20 * Vector3.UnitX);
        bossLoseHp = 0;
        bossHpList = [.. rows.Select(row => row * (bossEntity.entityStat.DefMaxHp / all))]; // as many as he has in the end
        BossHUD.SetMaxHp(bossHpList);
        BattleCamera.SetTargetPosition(new(0, 0, 2));
    }

    /// <summary>The clock waits for the first blow.</summary>
    protected override void TimeCountDown() { if (bossLoseHp > 0) base.TimeCountDown(); }

    protected override void _DamageMonster(Entity entity, string? attackerName, double damage)
    {
        base._DamageMonster(entity, attackerName, damage);
        if (entity != bossEntity || damage <= 0 || !IsGame) return;
        bossLoseHp += damage;
        BossHUD.DoDamageHp(bossLoseHp);
        int score = bossHpList.Length - (int)Math.Ceiling(BossHUD.GetDamageHpValue(bossLoseHp, bossHpList));
        if (score == gameScore) return;
        gameScore = score;
        scoreBoard?.SetText(Word.GetScore(score));
        ranking?.SetScore(score);
    }

    // ---- its ends: a score is a win
    protected override void GameClear(FieldInfo field)
    {
        if (field.IsBattle || !IsGame) return;
        Cheer(field);
        GameEnd();
    }

    protected override void _FailStage()
    {
        if (!IsGame) return;
        if (gameScore < 1) { base._FailStage(); Single.Manager.RankManager.GetProofRank(false, null); return; }
        EndBattle(Field);
        Book();
        bossEntity!.isHitAble = false;
        Sound.PlayBattleUI(Sound.UI.UI_Win);
        VictoryEffect(null);
        if (player!.isAlive) player.SetVictoryPose();
        GameEnd();
    }

    protected override void Book()
    {
        Scene.Battle.UseTicket(BattleType, 1);
        Data.ProofBestStep = Math.Max(Data.ProofBestStep, gameScore);
        Cloud.SetSaveTime(.5f);
        Single.Manager.RankManager.SetProofRank(false, () => Single.Manager.RankManager.GetProofRank(false, null));
    }

    void GameEnd()
    {
        IsGame = false;
        Real.Run(this, Popup.Barred([2], ContentsRetryCheck));
    }
}
