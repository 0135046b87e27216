using Character;
using Game;
using Scene;
using Single;
using Skill;
using static Single.Item;

namespace Pace;

sealed partial class Player
{
    /// <summary>Walking and waiting between the fights of a cycle.</summary>
    const double Walks = 10, BossLimit = 28, BossTime = 27;
    static readonly double[] Reach = [.2, .3, .4];     // of a crowd, by a spell or dragon of the first, second and third age, as it is around whom the mage strikes

    bool advances;
    double restUntil, elite, ticket;

    /// <summary>When each stage first fell.</summary>
    public readonly List<(int Stage, double Time)> Fallen = [];
    public readonly List<(double Time, double Seconds)> Cycles = [];
    public int Falls { get; private set; }
    /// <summary>How the fights went that were really fought; none where they are a model.</summary>
    public IReadOnlyList<Campaign.Course> Fought => campaign?.Fought ?? [];

    /// <summary>The best that he has learned.</summary>
    static int Spell => Data.SkillActiveDictionary.Values.Max();
    /// <summary>All that he has learned, and who fights beside him.</summary>
    public static string Skills => string.Join(' ',
    [
        .. Data.SkillActiveDictionary.Values, .. Data.SkillPassiveDictionary.Values, .. Data.SkillSpecialDictionary.Values,
        .. Companions.SelectMany(own => new[] { (int)own.summonName, own.level }),
    ]);

    static IEnumerable<Summon.Data> Companions => Data.PartyDictionary[Party.Game.Stage1].summonList.Where(name => name >= 0).Select(name => Data.SummonDictionary[name]);

    /// <summary>What the sheet is worth: attack with its critical hits, and health.</summary>
    public static (double Attack, double Hp) Power()
    {
        var sheet = Logic.playerMainStat;
        double critical = Math.Min(100, sheet.criticalRate) * sheet.criticalDamage / 1e4;
        return (PlayerCharacter.GetTotalAtk(sheet) * (1 + critical), PlayerCharacter.GetTotalHp(sheet));
    }

    /// <summary>Two waves and a boss: how long they take, and whether the player stands at the end.</summary>
    (double Seconds, bool Wins) Meet(int stage)
    {
        if (campaign != null) return campaign.Fight(stage);

        var (attack, hp) = Power();
        var sheet = Logic.playerMainStat;
        double monster = Logic.stageInfoList[stage].monsterHp * (stage <= Best ? .5 : 1);
        var best = Data.SkillActiveDictionary.MaxBy(skill => skill.Value);
        Blow? spell = Logic.GetActiveSkillData(best.Key, best.Value) is { } cast
            ? new(cast.damageRate / 100, Reach[Math.Min(2, best.Value / 4)], cast.skillCount, cast.coolCount) : null;
        Blow[] dragons = [.. Companions.Select(own =>
        {
            var skill = Logic.GetSummonSkillInfo(own.summonName, own.level)!;
            double damage = skill.damageRate / 100 * (1 + Logic.GetSummonAddDamagePer(own.summonName));
            return new Blow(damage, Reach[Math.Min(2, own.level / 2)], skill.skillCount, skill.coolTime);
        }).OrderBy(blow => blow.Damage)];
        double speed = PlayerCharacter.GetTotalAts(sheet);
        var fight = Fight.Measure(attack / monster, sheet.addDamage / monster, speed, Normal(), spell, [.. dragons, .. Talents(spell?.Damage ?? 0, speed)]);

        double boss = fight.Boss * (stage % 50 == 49 ? Fight.LastBoss / Fight.Boss : 1);
        double strike = Logic.stageInfoList[stage].monsterAtk / hp, wave = strike * fight.Alive * .08, duel = strike * boss * 2;
        double cycle = Walks + 2 * fight.Wave + Math.Min(boss, BossLimit);
        if (Talent(SpecialSkill.Name.Sweep) is { } broom) cycle -= fight.Wave * Math.Min(1, cycle / broom.CoolTime);
        return (cycle, boss < BossTime && wave < 1 && 2 * wave - .2 + duel < 1);
    }

    static SpecialSkill.Info? Talent(SpecialSkill.Name name) => Logic.GetSpecialSkillData(name, Data.SkillSpecialDictionary[name]);

    /// <summary>What the great skills add each second: on many, and on one. All but the hammer need a spell.</summary>
    static IEnumerable<Blow> Talents(double spell, double speed)
    {
        if (spell <= 0) yield break;
        double many = 0;
        if (Talent(SpecialSkill.Name.Hammer) is { } hammer) many += hammer.SubRate / 100 * speed * hammer.SkillRate;
        if (Talent(SpecialSkill.Name.Element) is { } orbs) many += orbs.SkillRate / orbs.CoolTime;
        if (Talent(SpecialSkill.Name.BigBang) is { } bang) many += bang.SkillRate / (bang.CoolCount / speed + bang.SkillTime);
        yield return new(Math.Round(many * spell / 100, 2), Reach[0], 1, 1);
        if (Talent(SpecialSkill.Name.Archer) is { } bows)
            yield return new(Math.Round(2 * bows.SkillCount * bows.SkillRate * spell / 100 * bows.SkillTime / (bows.SkillTime + bows.CoolTime), 2), 0, 1, 1);
    }

    /// <summary>Shots at several at once, each going on to the next.</summary>
    static Blow Normal()
    {
        Skill.PassiveSkill.Info? Passive(Skill.PassiveSkill.Name name) => Logic.GetPassiveSkillData(name, Data.SkillPassiveDictionary[name]);
        int shots = Passive(Skill.PassiveSkill.Name.DoubleAttack)?.skillCount ?? 1, bounces = Passive(Skill.PassiveSkill.Name.Bounce)?.skillCount ?? 0;
        return new(1 + (Passive(Skill.PassiveSkill.Name.NormalDamage)?.skillRate ?? 0) / 100, 0, shots * (1 + bounces), 0);
    }

    /// <summary>How long a cycle takes at a stage.</summary>
    public double Seconds(int stage) => Meet(Math.Max(0, stage)).Seconds;

    void Cycle()
    {
        int last = Logic.stageInfoList.Length - 1, front = Math.Min(Best + 1, last), stage = Math.Max(0, Best);
        if (advances && Time >= restUntil) stage = Best < 19 ? front : Math.Min(last, front / 5 * 5 + 4);
        var (seconds, wins) = Meet(stage);
        if (!wins && stage > front) (seconds, wins) = Meet(stage = front);

        Earn(stage, wins ? 220 : 120);
        Mission.AddCount(Mission.Name.Kill, 120);
        UseMaps();
        Cycles.Add((Time, seconds));
        Time += seconds / 60;
        Mission.AddCount(Mission.Name.PlayTime, (int)seconds);
        if (Time - elite > 1) { elite = Time; AddItem(Name.Stone, Logic.GetLastStone(Logic.stageInfoList[stage].stone)); }
        if (Time - ticket > 5) { ticket = Time; AddItem(Name.StageEquipTicket, Logic.stageInfoList[stage].equipTicket); }
        hands = seconds;

        if (!wins)
        {
            Falls++;
            Time += 3 / 60.0;
            restUntil = Time + (Time < 90 ? 2 : 10);
        }
        else if (stage > Best)
        {
            Mission.AddCount(Mission.Name.StageClear, stage - Best);
            Data.BestStageIndex = stage;
            Time += 2.5 / 60;
            Fallen.Add((stage, Time));
        }
    }

    /// <summary>Gold and experience of so many monsters.</summary>
    static void Earn(int stage, double monsters)
    {
        AddItem(Name.Gold, Logic.GetLastGold(monsters * Logic.stageInfoList[stage].gold));
        Logic.AddExp(Logic.GetLastExp(monsters * Logic.stageInfoList[stage].exp));
    }

    /// <summary>An absence pays for 20 hours at most.</summary>
    public void Sleep(double until)
    {
        int seconds = (int)Math.Min(StageManager.MaxOfflineSeconds, (until - Time) * 60);
        if (seconds > 0)
        {
            for (var item = StageManager.OfflineItem.Exp; item < StageManager.OfflineItem.NumOf; item++)
                StageManager.GetOfflineReward(Best, seconds, isDouble: true, item, Data.StageKillCount);
            Mission.AddCount(Mission.Name.Kill, seconds / 60 * StageManager.OfflineKillRate);
            UseMaps();
            advances = true;
        }
        Credit("experience");
        Time = Math.Max(Time, until);
        Spend();
    }

    public void Play(double minutes)
    {
        double end = Time + minutes;
        if (Cycles.Count == 0) FollowGuide();
        for (int cycle = 1; Time < end; cycle++)
        {
            Cycle();
            FollowGuide();
            LookAround();
            if (Time > Life.Evening && cycle % 10 != 0) continue;
            Spend();
            PlayModes();
            FollowGuide();
            LookAround();
        }
    }
}
