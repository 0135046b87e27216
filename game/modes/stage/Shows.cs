namespace Game;

/// <summary>The campaign by itself, with a player who has got so far. Nothing of it is kept.</summary>
public static partial class Shows
{
    const int Places = 9;
    static IEnumerable<string> Chapters => Enumerable.Range(1, Places).Select(chapter => $"Chapter{chapter}");
    static int FirstStage(string chapter) => GameManager.GetChapterInfo(chapter[^1] - '1').minStage;

    [Show(nameof(Chapters))]
    public static Node Campaign(string name) => new Visit(() => Data.StageIndex = FirstStage(name));

    /// <summary>The last boss of a place, as soon as it can come: short chapters have none, and he waits in the next one there.</summary>
    [Show(nameof(Chapters))]
    public static Node Boss(string name) => new Visit(() => Data.StageIndex = Logic.chapterInfoList
        .Where((row, chapter) => chapter % Places == name[^1] - '1' && (row.maxStage + 1) % StageManager.StagesToFinalBoss == 0).First().maxStage, SkipCrowd);

    static void SkipCrowd()
    {
        if (Stage.bossMode) return;
        Sweep();
        App.Globals.After(.2, SkipCrowd);
    }

    public sealed class Visit(Action given, Action? then = null) : Node, IPokes, IBegins
    {
        /// <summary>He looks around first; then it opens.</summary>
        const double Opens = 1.5;
        public double Begins => then == null ? 0 : Opens + .5;
        /// <summary>Gives the tables back what a visit has changed in them.</summary>
        public static Action? Lent { get; set; }
        /// <summary>Where he is.</summary>
        public Load.SceneName At { get; init; } = Load.SceneName.Stage;
        /// <summary>He is as strong and as far as he says himself.</summary>
        public bool Own { get; init; }

        protected override void Enter()
        {
            App.End(); // before its player is made: a start drops the last one
            Data.Forget();
            Storage.UseNew();
            if (!Logic.Ready) Logic.Load();
            Return();
            Cloud.CloudStart = Cloud.CloudActive = true;
            Data.InitLocalData();
            Data.ActivateData();
            Dice.Seed(1); // the same film each time
            (Data.IsStart, Data.TutorialIndex) = (true, Logic.TutorialMissionList.Count);
            Cloud.NickName = "Lumi";
            for (int i = 0; i < Data.loginCheckAddReceiveList.Count; i++) Data.loginCheckAddReceiveList[i] = true; // no presents before the picture
            given();
            if (!Own) { Data.BestStageIndex = Data.StageIndex - 1; Harden(); }
            Logic.UpdateLogic();
            App.Start(World!, At);
            if (then != null) App.Globals.After(Opens, then);
        }

        /// <summary>Mortal, as all who play, but so that he stands a crowd of his stage for a while: its blows are to be seen.</summary>
        void Harden()
        {
            var (stats, born) = (Logic.defaultPlayerStat, Logic.defaultPlayerStat[Logic.StatName.DefHp]);
            Lent += () => stats[Logic.StatName.DefHp] = born;
            stats[Logic.StatName.DefHp] = born with { value = 500 * GameManager.GetMonsterStat(Data.StageIndex).defAtk };
        }

        protected override void Leave()
        {
            Return();
            (Desk.Practice, Service.IsConnected, Cloud.ChatEnable) = (false, false, false);
            (Cloud.AdminIndex, Cloud.Uid) = (0, "");
        }

        static void Return() { Lent?.Invoke(); Lent = null; }

        public IEnumerable<Poke> Pokes =>
        [
            new("Strong", () => { var mage = GameManager.GetPlayerCharacter()!; mage.entityStat.DefAtk *= 100; mage.UpdateStat(); }),
            new("Zoom", () => Data.StageZoomIndex = (Data.StageZoomIndex + 1) % 3),
            new("Fast", () => GameManager.SetGameSpeed(GameManager.GameSpeed < 2 ? 2 : 1)),
        ];
    }
}
