using GameCamera;

namespace Game;

/// <summary>
/// The campaign: two waves and a boss, over and over. It stays on a stage, goes on to the next or jumps ahead, as the player likes it;
/// whoever loses goes back to the best stage he has beaten.
/// </summary>
public partial class StageManager : GameManager
{
    public const int MaxStep = 2, StagesToFinalBoss = 50;

    /// <summary>For testers: the next fight leaves out the waves before its first boss.</summary>
    public static bool BeginsWithBoss { get; set; }

    /// <summary>The running campaign with its home screen.</summary>
    public static StageManager? _stageManager { get; private set; }

    int chapterIndex = -1;
    /// <summary>The player has never seen this land, and nobody has told him its name.</summary>
    bool isNew;
    bool inTransition;
    /// <summary>The boss stands in the field, and the clock runs.</summary>
    public bool bossMode { get; private set; }

    public override GameManager.Game BattleType => GameManager.Game.Stage;
    public override Sound.BGM GameBGM => GetStageBGM(Data.StageIndex);
    /// <summary>As the player likes it.</summary>
    public override float CameraSizeRate => 1 + .3f * Data.StageZoomIndex;
    protected override int AutoStageIndex => Data.AutoStageIndex;

    public ChapterInfo chapterData => GetChapterInfo(chapterIndex);
    public StageInfo stageData => GetStageInfo(Data.StageIndex);

    protected override void Enter() { _stageManager = this; base.Enter(); InitDropTime(); }

    protected override void Leave()
    {
        if (bossMode && Field.IsWon && Data.AutoStageIndex > 0) Data.StageIndex = NextStage; // nobody has to win it again because he went while its boss fell
        if (_stageManager == this) _stageManager = null;
        base.Leave();
    }

    protected override void SetGame()
    {
        GameStep = BeginsWithBoss ? MaxStep : 0;
        BeginsWithBoss = false;
        SetStageData();
        foreach (var drop in Enum.GetValues<Drop.DropName>()) Drop.SetObjectPrefab(drop);
        SetPlayer(Vector3.Zero, !Data.IsStart); // the present stands at the left
        BattleCamera.SetTargetEntity(player!);
        BattleCamera.SetPosition(player!.Position);
        SetDamageRank(player);
        StartStep(null);
        StartGame(false, true);
        base.SetGame();
    }

    protected override void StartGame(bool isBattle, bool playerStart)
    {
        base.StartGame(isBattle, false);
        if (playerStart) player!.StartPlayer(false);
    }

    /// <summary>A blow that lands after the end doesn't begin it again.</summary>
    protected override void StartBattle(FieldInfo field) { if (!inTransition) base.StartBattle(field); }

    public override void StartStep(string? id)
    {
        inTransition = close = false;
        base.StartStep(id);
        Battle.Run(this, SetMonster());
    }

    /// <summary>A new chapter brings its place and its monsters.</summary>
    void SetStageData()
    {
        fieldFlip = Data.StageIndex % 2 == 0;
        int chapter = GetChapterIndex(Data.StageIndex), next = GetChapterIndex(Data.StageIndex + 1);
        if (next != chapter && next < Logic.chapterInfoList.Length) Expect(GetChapterInfo(next));
        if (chapter == chapterIndex) return;
        isNew = chapterIndex >= 0 && Data.StageIndex > Data.BestStageIndex;
        chapterIndex = chapter;
        SetBackground(Background(chapterData));
        foreach (string key in Cast(chapterData)) SetMonsterPrefab(key);
    }

    internal static string Background(ChapterInfo chapter) => $"Stage_{chapter.elementType}_{chapter.bgIndex}";

    /// <summary>What a fight shows whatever its chapter: effects, banners, and a picture of each sheet. Whoever closes a menu finds them there.</summary>
    public static void ExpectHome()
    {
        Engine.Effects.Library.Ahead();
        foreach (string picture in (string[])["Item/Gold", "Skill/Active/None", "Menu/Mage"]) Assets.Keep(Assets.Sprite(picture).Texture);
        // menus and presents begin with these
        foreach (string picture in (string[])["Item/SoulStone", "Icon/None", "Frame/Costume1", "Equipment/Icon/Weapon/Weapon_1"]) Assets.Soon.Enqueue(Assets.Sprite(picture).Texture);
        Figure.Keep("Mage");
        foreach (string banner in (string[])["Clear", "Defeat", "RewardWindow", "RewardSlot"]) Figure.Ahead(banner);
        if (!Data.IsStart) Figure.Ahead("StartChest");
        // the choice of stages shows all lands
        ThreadPool.UnsafeQueueUserWorkItem(static _ =>
        {
            foreach (var chapter in Logic.chapterInfoList) Engine.Place.Of(Background(chapter));
        }, null);
    }

    /// <summary>The player will come here soon: after the last boss of a chapter, or from the title.</summary>
    public static void Expect(ChapterInfo chapter)
    {
        Engine.Place.Ahead(Background(chapter));
        foreach (string key in Cast(chapter)) Figure.Ahead(key);
    }

    /// <summary>All who may appear in a chapter.</summary>
    static IEnumerable<string> Cast(ChapterInfo chapter) =>
        [GoldMonster(chapter), .. chapter.normalMonsters, chapter.eliteMonster, .. chapter.subBossMonsters, chapter.bossMonster];

    static string GoldMonster(ChapterInfo chapter) => $"{chapter.elementType}_Treasure";
    public string GoldMonsterName => GoldMonster(chapterData);

    static readonly Sound.BGM[] songs =
    [
        Sound.BGM.BGM_Stage4, Sound.BGM.BGM_Stage5, Sound.BGM.BGM_Contents9,
        Sound.BGM.BGM_Stage6, Sound.BGM.BGM_Stage7, Sound.BGM.BGM_Stage9,
        Sound.BGM.BGM_Stage12, Sound.BGM.BGM_Stage11, Sound.BGM.BGM_Stage10,
    ];

    public static Sound.BGM GetStageBGM(int stage)
    {
        int song = GetChapterInfo(GetChapterIndex(stage)).Place;
        return song >= 0 && song < songs.Length ? songs[song] : Sound.BGM.None;
    }

    protected override void GameUpdate()
    {
        LookAtBoss();
        if (isNew && CameraOn && !bossMode && !inTransition && FadeLevel < .5f) { isNew = false; gameUI?.Herald(); }
        base.GameUpdate();
    }

    /// <summary>The clock runs for a boss only.</summary>
    protected override void GameTimeUpdate() { if (bossMode) base.GameTimeUpdate(); else UpdateDamageRank(); }

    protected override void _MonsterDown(Monster.MonsterEntity monster)
    {
        Scene.Mission.AddCount(Scene.Mission.Name.Kill, 1);
        base._MonsterDown(monster);
    }
}
