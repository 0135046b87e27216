using static Single.Sound.BGM;
using Stat = Single.Logic.StatName;

namespace Scene;

public partial class Battle
{
    /// <summary>A mode of play: its screen, whom one meets there, its music, and what differs from the others.</summary>
    public sealed record ModeInfo(SceneName Scene, string Foe, Single.Sound.BGM Song)
    {
        /// <summary>0: without limit.</summary>
        public float Seconds { get; init; } = 30;
        /// <summary>How many tickets come by themselves, how many a new player has, and how many a clip brings. Where there are none, nothing is kept of the mode.</summary>
        public (int Most, int First, int Clip) Tickets { get; init; }
        /// <summary>The guide sends the player there; whatever it leaves out opens with a stage.</summary>
        public Tutorial.Mission Guide { get; init; } = Tutorial.Mission.None;
        public GameManager.Contents Opens { get; init; } = GameManager.Contents.None;
        /// <summary>What is won nowhere else.</summary>
        public Single.Item.Name Own { get; init; } = Single.Item.Name.None;
        /// <summary>It may begin anew by itself: never, with the pass that removes clips, or always.</summary>
        public Repeat Repeats { get; init; }
        /// <summary>So many steps are left out when it hurries.</summary>
        public int Jumps { get; init; }
        public float View { get; init; } = 1;
        /// <summary>What a win earned is in the cloud within so many seconds.</summary>
        public float SavedWithin { get; init; } = .5f;
        /// <summary>Seconds left at which something of the mode's own happens.</summary>
        public float[] Moments { get; init; } = [];
        /// <summary>What the mage gets while it is played.</summary>
        public Single.Logic.StatInfo[] Stats { get; init; } = [];
    }

    public enum Repeat { Never, WithPass, Always }

    static readonly ModeInfo campaign = new(SceneName.Stage, "", None) { Seconds = 28, Repeats = Repeat.Always };

    static readonly Dictionary<Mode, ModeInfo> modes = new()
    {
        [Mode.Tower] = Daily(SceneName.ContentsTower, "Nature_Golem", BGM_Contents13, Tutorial.Mission.ClearTower),
        [Mode.Gold] = Daily(SceneName.ContentsGold, "Nature_ThiefBoss", BGM_Contents8, Tutorial.Mission.ClearGold),
        [Mode.Stone] = Daily(SceneName.ContentsStone, "Nature_StoneTree", BGM_Contents10, Tutorial.Mission.ClearStone) with { View = 1.3f },
        [Mode.Coin] = Daily(SceneName.ContentsCoin, "Water_Hydra", BGM_Contents2, Tutorial.Mission.ClearCoin) with { Jumps = 1 },
        [Mode.Atk] = Daily(SceneName.ContentsAtk, "Fire_Magma", BGM_Contents5, Tutorial.Mission.ClearAtkDungeon)
            with { Tickets = (3, 50, 3), Moments = [25, 15, 8] },
        [Mode.Hp] = Daily(SceneName.ContentsHp, "Water_IceGolem", BGM_Contents6, Tutorial.Mission.ClearHpDungeon)
            with { Tickets = (3, 50, 3), Moments = [25, 15, 8] },
        [Mode.Boss] = new(SceneName.ContentsBoss, "Dark_Clown", BGM_Contents15)
        {
            Tickets = (1, 1, 1), Opens = GameManager.Contents.Boss, Seconds = 50, Moments = [45, 35, 20, 10], Stats = [new(Stat.AttackRange, 8f)],
        },
        [Mode.Grade] = new(SceneName.ContentsGrade, "Light_GiantWolf", BGM_Contents14)
            { Tickets = (1, 1, 1), Opens = GameManager.Contents.Destiny, Own = Single.Item.Name.EngraveStone, Repeats = Repeat.WithPass, Seconds = 40 },
        [Mode.Ruins] = new(SceneName.ContentsRuins, "Light_Devil1", BGM_Contents)
        {
            Tickets = (1, 1, 1), Opens = GameManager.Contents.DarkStone, Own = Single.Item.Name.SoulStone, Repeats = Repeat.WithPass, Seconds = 40, View = 1.17f,
            Stats = [new(Stat.AttackRange, -4f)],
        },
        [Mode.Proof] = new(SceneName.ContentsProof, "None_BoxGhost", BGM_Contents7) { Tickets = (1, 1, 1), Opens = GameManager.Contents.Proof, Seconds = 50 },
        [Mode.Assault] = new(SceneName.ContentsAssault, "Water_PirateCrab", BGM_Contents16)
            { Tickets = (3, 3, 0), Opens = GameManager.Contents.Lab, Own = Single.Item.Name.LightCrystal, Repeats = Repeat.Always, Moments = [25, 15, 8] },
        [Mode.Treasure] = new(SceneName.ContentsTreasure, "Light_TreasureMummy", BGM_Contents17) { Seconds = 0, View = 1.3f },
    };

    /// <summary>The guide leads there early, and one goes there every day.</summary>
    static ModeInfo Daily(SceneName scene, string foe, Single.Sound.BGM song, Tutorial.Mission guide) =>
        new(scene, foe, song) { Tickets = (5, 50, 3), Guide = guide, Repeats = Repeat.Always, Jumps = 2, SavedWithin = 180 };

    /// <summary>Whatever is no side mode is the campaign.</summary>
    public static ModeInfo Of(Mode mode) => modes.GetValueOrDefault(mode, campaign);
    /// <summary>None: it comes from many places.</summary>
    public static Mode WhereWon(Single.Item.Name item) => item < 0 ? Mode.None : modes.FirstOrDefault(mode => mode.Value.Own == item, new(Mode.None, campaign)).Key;
    public static bool IsBattleContents(Mode mode) => Of(mode).Tickets.Most > 0;
}
