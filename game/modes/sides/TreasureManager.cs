using GameCamera;
using Monster;
using Mission = Scene.Mission;

namespace Game;

/// <summary>
/// The caravan road: wave after wave, without a clock, for as many maps as one has brought. A chest trots along and gathers a light from
/// each who falls. It is opened at the end, whether the mage got through or not.
/// </summary>
public sealed partial class TreasureManager : SideManager
{
    const int TicketStep = 100, WaveCount = 30, Places = 61;
    const float StepDistance = 40, RingDistance = 2.4f;
    static readonly string[][] normals = [["Light_TreasureConch", "Light_TreasureDolphin"], ["Light_TreasureRay", "Light_TreasureSpirit"]];
    static readonly string[] bosses = ["Light_TreasureDevil", "Light_TreasureMummy"];
    static readonly Vector3 beside = new(-6, 0, -2);

    /// <summary>What the waves of one map take, most of it on the way.</summary>
    public static readonly TimeSpan Lasts = TimeSpan.FromMinutes(4);
    /// <summary>Maps that the next hunt uses up.</summary>
    public static int TicketCount { get; set; } = 1;

    int maxStep, battleStep, battleStage, rewardStage, killNormalCount, killBossCount, level;
    bool isClear;
    BattleUI? counter;
    OtherEntity? extraEntity;

    public override GameManager.Game BattleType => GameManager.Game.Treasure;
    public override float CameraSizeRate => isClear ? .5f : base.CameraSizeRate;
    protected override void TimeCountDown() { }

    protected override void SetBattleField() => (BattleField, PlayerField) = (new(-1e5f, -10, 2e5f, 20), new(-40, -10, 60, 20));
    /// <summary>Nobody walks back.</summary>
    protected override void UpdateBattleField() => PlayerField = PlayerField with { X = player!.Position.X };

    protected override void SetGame()
    {
        maxStep = TicketCount * TicketStep;
        (rewardStage, battleStage) = (Math.Max(0, Data.BestStageIndex), Math.Max(0, Data.BestStageIndex - Tuning.OffsetStage));
        foreach (string key in normals.SelectMany(theme => theme).Concat(bosses)) SetMonsterPrefab(key);
        counter = BossHUD.SetBattleUI(BattleUI.UI.Counter);

        ArriveMage(-30, false, () =>
        {
            StartGame(true, false);
            player!.StartPlayer(false);
        });
        BattleCamera.SetPosition(player!.Position);
        extraEntity = Figures.Add(new OtherEntity("CompanionChest", "Idle1"));
        extraEntity.SetPosition(player.Position + beside, Vector3.UnitX);
        extraEntity.SetOtherEntity(player, Field, beside);
        extraEntity.Active = true;
        StartStep(null);
        base.SetGame();
    }

    // ---- waves
    public override void StartStep(string? id)
    {
        base.StartStep(id);
        counter?.SetText($"{battleStep + 1} / {Word.GetWave(maxStep)}");
        UpdateBattleField();
        var place = new Vector3(player!.Position.X + StepDistance, 0, 0);
        SetDelayAction(.15f, () => { if (battleStep % 2 == 1) SpawnBoss(place); else SpawnWave(place); });
    }

    int Theme => battleStep / 2 % 2;

    MonsterEntity Add(string key, Vector3 place)
    {
        var one = Put(key, place, GetMonsterStat(battleStage));
        one.SetFlip(true);
        one.ShowFade();
        return one;
    }

    void SpawnBoss(Vector3 place)
    {
        Field.ClearCount = 1;
        var boss = Add(bosses[Theme], place);
        boss.AddDownAction(() =>
        {
            killBossCount++;
            for (int i = 0; i < 20; i++) Light(boss, Shot.Water_LaserMissile, new MoveGuide(new(Dice.Range(-3f, 3f), 1, 0), 25, 270, .2f));
        });
    }

    void SpawnWave(Vector3 centre)
    {
        Field.ClearCount = WaveCount;
        var places = GetFieldPositionList(centre, Places, false, RingDistance)!;
        Tool.Shuffle(places);
        for (int i = 0; i < WaveCount; i++)
        {
            var one = Add(Tool.GetRandomElement(normals[Theme]), places[i]);
            one.AddDownAction(() =>
            {
                killNormalCount++;
                Light(one, Shot.Light_LaserMissile, new MoveTimeParabola(one.hitTrans.Position, Dice.Range(.8f, 1.2f), Dice.Range(6f, 10f)), .5f);
            });
        }
    }

    /// <summary>What the chest gathers.</summary>
    void Light(MonsterEntity from, Shot light, Move way, float size = 1) =>
        Blows.Throw(light, from.GetBulletInfo(from.GetTarget(extraEntity!.hitTrans), null), from.hitTrans.Position, way)?.SetScale(size);

    protected override void _MonsterDown(MonsterEntity monster)
    {
        Mission.AddCount(Mission.Name.Kill, 1);
        base._MonsterDown(monster);
    }

    // ---- its ends
    protected override void GameClear(FieldInfo field)
    {
        if (field.IsBattle) return;
        if (IsLast) { Cheer(field); GameEnd(); return; }
        battleStep++;
        player!.HealHp(Tuning.Heal);
        StartStep(null);
        StartBattle(field);
    }

    protected override void _FailStage()
    {
        if (!IsGame) return;
        IsGame = false;
        EndBattle(Field);
        Pay();
        GameEnd();
    }

    protected override bool IsLast => battleStep + 1 >= maxStep;
    protected override void Book() { if (IsLast) Pay(); }

    void Pay()
    {
        Popup.CancelPopUp(); // he may just be asked whether he wants to lose it all
        level = Data.PlayerLevel;
        rewards = GetReward(rewardStage, killNormalCount, killBossCount, TicketCount);
        Item.UseItem(Item.Name.TreasureMap, TicketCount);
        Cloud.SetSaveTime(.5f);
    }

    void GameEnd()
    {
        isClear = true;
        Sound.PlaySfx(Sound.SFX.Cast_Light);
        if (counter != null) counter.Active = false; // it would lie over the chest
        BattleCamera.SetCameraOffset(2.5f * Vector3.UnitZ);
        BattleCamera.SetTargetEntity(extraEntity!);
        Real.Run(this, Popup.Barred(Open(), () => ShowRewards(ContentsRetryCheck)));
    }

    IEnumerable<Wait> Open()
    {
        yield return 1;
        bool open = false;
        extraEntity!.SetAnimation("Open", 1, moment =>
        {
            if (moment == "Sound") Sound.PlaySfx(Sound.SFX.Hit_Guard);
            else if (moment == "Sound1") Sound.PlayBattleUI(Sound.UI.UI_GradeUpSound);
        }, () => open = true);
        yield return Wait.Until(() => open);
    }

    protected override Control? Crown => Risen.Since(level);

    /// <summary>It costs no map, and brings nothing.</summary>
    protected override void GoExitStage()
    {
        if (IsPaid) base.GoExitStage();
        else Popup.CheckPopup(Word.GetName(Word.Name.Exit), Word.GetSentence(Word.Sentence.Popup_ExitTreasure), () => base.GoExitStage(), loses: true, Word.Name.Exit);
    }
}
