/*
 * Estimates attack, health and attack speed from the balance tables and the player's progress.
 * Power gathers the bonuses as percentages, lets Product multiply them into one factor each for
 * damage and ward, and applies those to the flat values of level and gear. Counter, Compound,
 * Guess and DarkLevel supply percentages or levels for what is not a plain lookup.
 */
using Util.Static;

namespace Balance.Pace;

/// <summary>A model of the stat sheet: what the tables grant for what the player has.</summary>
sealed partial class Player
{
    /// <summary>
    /// The tables are read once for the type. The strings are column headers and must match those
    /// in the tables exactly.
    /// </summary>
    static readonly Counter
        Awakening = new("SkillAwakeInfo", "횟수", "피해 증가량(%)"),
        GemDamage = new("DiaDamageInfo", "다이아 사용량", "보석 피해"),
        BingoDamage = new("BingoDamageInfo", "티켓 사용량", "빙고 피해"),
        DragonDamage = new("SummonStatInfo", "일반 돌파 횟수", "돌파 가호(%)"),
        StageWard = new("StageHpInfo", "스테이지", "스테이지 가호"),
        Collections = new("CollectionDamageInfo", "컬렉션 갯수", "컬렉션 피해(%)");

    /// <summary>
    /// TrialDamage, TrialWard and RuinStones are added up over the steps reached; the damage
    /// columns for bond, pets, dark stone, destiny and transcendence are read at one index.
    /// </summary>
    static readonly double[]
        BondDamage = Rules.Column("InteractInfo", "교감 피해 증가(%)"),
        TrialDamage = Rules.Column("ContentsAtkInfo", "피해 증가"), TrialWard = Rules.Column("ContentsHpInfo", "HP 증가"),
        PetDamage = Rules.Column("ContentsBossInfo", "펫 소환 효과"),
        DarkDamage = Rules.Column("DarkInfo", "다크스톤 피해 증가(%)"),
        Destiny = Rules.Column("DestinyInfo", "운명 피해"),
        TranscendDamage = Rules.Column("EquipTranscendInfo", "초월 피해"),
        RuinStones = Rules.Column("ContentsRuinsInfo", "영혼석"), RuinStages = Rules.Column("ContentsRuinsInfo", "기준 스테이지"),
        DarkPoints = Rules.Column("DarkInfo", "필요 경험치"), DarkStones = Rules.Column("DarkInfo", "강화 비용");
    static readonly int[] BroochSlots = [1, 30, 70, 125, 240, 400], DarkSlots = [1, 3, 5, 10, 15, 20, 25, 30, 35, 40, 50, 60, 70, 80, 90, 100, 110];

    public (double Attack, double Hp, double Speed) Power()
    {
        int spells = Math.Max(0, Spell) * 2 + Math.Max(0, Element), grades = dragons.Values.Sum(dragon => dragon.Grade);
        // Whole-number division: one engraving for each 200 stages past 360, so Best 559 gives 0,
        // 560 gives 1 and 760 gives 2.
        int dark = DarkLevel(), engraved = Math.Max(0, (Best - 360) / 40) / 5;
        // Levels below zero mean nothing gained yet; they must not reach the arrays as an index. A
        // Spell of -1 makes owned 0, a Spell of 3 makes it 40.
        double bond = Bond < 0 ? 0 : BondDamage[Bond], owned = 10 * (Spell + 1), transcended = Transcended < 0 ? 0 : TranscendDamage[Transcended];

        double damage = Product(
            Awakening.Worth(spells), bond, TrialDamage.Take(steps[Mode.Atk]).Sum(), GemDamage.Worth(gemsSpent), DragonDamage.Worth(grades),
            BingoDamage.Worth(ballsUsed), Pets == 0 ? 0 : PetDamage[Pets - 1], owned, Guess((Best - 200) / 60, 5), DarkDamage[dark],
            Compound(.08, DarkSlots.Count(slot => dark >= slot)), Destiny[engraved], Guess((Best - 460) / 40, 5),
            Compound(.05, (Best - 460) / 100), Compound(.06, Pets), transcended);
        // Here owned is passed twice and so multiplies twice: 40 percent gives 1.4 * 1.4 = 1.96.
        double ward = Product(
            TrialWard.Take(steps[Mode.Hp]).Sum(), bond, StageWard.Worth(Best + 1), owned, owned, DragonDamage.Worth(grades),
            Compound(.08, BroochSlots.Count(slot => Brooch >= slot)), Destiny[engraved], Guess((Best - 460) / 40, 5),
            Compound(.05, (Best - 460) / 50), transcended);

        // Chance times extra damage, as an average instead of a roll. With 100 points and 30 from
        // the brooch: 30 * 80 / 10000 = .24, so attack grows by 24 percent. The chance is full at
        // 380 points.
        double critical = Math.Min(100, 5 + points * .25) * (50 + Rules.BroochCritical[Brooch]) / 1e4;
        double weapon = Rules.Weapon[worn[Weapon]] * Math.Pow(Rules.Upgrade, upgrades[Weapon]) * (1 + points * .5 / 100);
        double armor = Rules.Armor[worn[Armor]] * Math.Pow(Rules.Upgrade, upgrades[Armor]);
        return (
            damage * (200 + Rules.LevelAttack[Level] + weapon) * (1 + critical),
            ward * (1500 + Rules.LevelHp[Level] + armor),
            Math.Min(3.2, 1.8 * (1 + (Rules.Hat[worn[Hat]] + points * .25) / 100)));
    }

    /// <summary>
    /// Each percentage is a factor of its own: 10 and 20 give 1.32, not 1.3. A zero changes
    /// nothing.
    /// </summary>
    static double Product(params ReadOnlySpan<double> percents)
    {
        double all = 1;
        foreach (double percent in percents) all *= 1 + percent / 100;
        return all;
    }

    /// <summary>
    /// Gives a percentage back, as Product expects: .08 three times is about 25.97. Negative times
    /// count as 0, so callers may pass stages not yet reached.
    /// </summary>
    static double Compound(double each, int times) => 100 * (Math.Pow(1 + each, Math.Max(0, times)) - 1);

    /// <summary>Where the model knows no counter: so many levels by now, worth this each and more from the tenth.</summary>
    static double Guess(int level, double worth) => level <= 0 ? 0 : worth * level * Curves.Milestone(level);

    /// <summary>All soul stones of the ruins that such a player has cleared go into the dark stone.</summary>
    int DarkLevel()
    {
        double stones = 0;
        // Stops at the first ruin beyond his stage, so the table must be sorted by stage.
        for (int i = 0; i < RuinStages.Length && RuinStages[i] <= Best + 1; i++) stones += RuinStones[i];
        // The condition itself pays for each level. With 100 stones and costs of 30, 50 and 40, 70
        // and then 20 are left, the third fails, and the level is 2.
        int level = 0;
        while (level < DarkStones.Length - 1 && (stones -= DarkPoints[level] * DarkStones[level]) >= 0) level++;
        return level;
    }
}

/// <summary>A bonus whose levels follow something that is counted.</summary>
sealed class Counter(string table, string counted, string worth)
{
    readonly (double From, double Worth)[] levels =
        [.. CsvReader.Read(table).Where(row => !row[counted].IsEmpty).Select(row => ((double)row[counted], (double)row[worth]))];

    public double Worth(double count)
    {
        double now = 0;
        // The last row that fits wins, so rows must ascend. With thresholds 10, 50 and 100, a
        // count of 60 gets the worth at 50, and 9 gets 0.
        foreach (var (from, worth) in levels) if (count >= from) now = worth;
        return now;
    }
}
