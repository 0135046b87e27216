using Util.Static;

namespace Balance.Pace;

sealed partial class Player
{
    const double SecondsARow = 8;
    const int GiftRow = 7;

    readonly record struct Errand(string Mission, int Goal, string Reward, int Count);
    static readonly Errand[] Guide =
        [.. CsvReader.Read("TutorialInfo").Select(row => new Errand(row["임무 키"], row["임무 카운트"], row["보상"], row["보상 값"]))];
    public static readonly int GuideEnd = Array.FindIndex(Guide, row => row.Mission == "EndGuide");
    static readonly int[] OptionSlots = [1, 5, 10, 20, 30, 40];

    int row, counted;
    double rowSince = .5, hands = 24;

    /// <summary>When each row of the guide was done, and how long it had stood there.</summary>
    public readonly List<(double Time, double Minutes)> GuideRows = [];
    public int GuideRow => row;
    public static string GuideMission(int row) => Guide[row].Mission;

    string? Mission => row < Guide.Length ? Guide[row].Mission : null;
    bool GuideDone => row > GuideEnd;
    bool GuideWantsDragons => Guide.Skip(row + 1).Take(2).Any(next => next.Mission == "DrawSummon");

    /// <summary>A screen opens when the first mission of its kind comes up.</summary>
    bool IsOpen(string mission) => row >= Array.FindIndex(Guide, row => row.Mission == mission);

    void FollowGuide()
    {
        while (row < Guide.Length && hands > 0 && Progress(Guide[row]) >= Guide[row].Goal)
        {
            Receive(Guide[row]);
            if (row == GiftRow) { Gems += 10000; Eggs += 10; }
            if (row == GuideEnd + 1) Morning();                  // the day missions of the first day
            GuideRows.Add((Time, Time - rowSince));
            row++;
            counted = 0;
            rowSince = Time;
            Spend();
            hands -= SecondsARow;
        }
    }

    /// <summary>Does what the mission asks for, as far as that can be done by hand, and says how far it is.</summary>
    int Progress(Errand errand)
    {
        switch (errand.Mission)
        {
            case "NextStage": advances = true; return 1;
            case "AddSkill": return Spell + 1;
            case "EnemyKill": return counted;
            case "WeaponDraw":
                if (counted < errand.Goal) DrawPieces(errand.Goal - counted, Weapon);
                return counted;
            case "DrawSummon":
                int eggs = Math.Min(Eggs, errand.Goal - counted);
                if (eggs > 0) { Eggs -= eggs; DrawDragons(eggs); }
                else if (counted < errand.Goal && Gems >= GemsADragon) { Gems -= GemsADragon; gemsSpent += GemsADragon; DrawDragons(1); }
                return counted;
            case "PartySummon": return dragons.Count;
            case "PartyAllSummon": return team.Length / 4;
            case "AcceFirstGrade" or "AcceGrade": return Brooch;
            case "GetAcceOption":
                int rolls = Math.Min(Dice, OptionSlots.Count(slot => Brooch >= slot) - options);
                options += rolls;
                Dice -= rolls;
                return options;
            case "UseAbilityPoint": return points = (int)Rules.Points[Level];
            case "ClearTower": return steps[Mode.Tower];
            case "ClearGold": return steps[Mode.Gold];
            case "ClearStone": return steps[Mode.Stone];
            case "ClearCoin": return steps[Mode.Coin];
            case "ClearAtkDungeon": return steps[Mode.Atk];
            case "ClearHpDungeon": return steps[Mode.Hp];
            case "WeaponUpgrade": return Upgrades;
            case "InteractLevelUp": return (Bond = Math.Max(0, Bond)) + 1;
            case "GetElementSkill": return (Element = Math.Max(0, Element)) + 1;
            case "SkillLevelUp": return Spell > 0 ? 3 : 0;
            case "DayMissionClear": return Time - rowSince > 20 ? errand.Goal : 0;
            case "UpgradeSummon": return dragons.Values.Max(dragon => dragon.Grade);
            default: return errand.Goal;
        }
    }

    void Receive(Errand errand)
    {
        switch (errand.Reward)
        {
            case "Dia": Gems += errand.Count; break;
            case "SummonToken": Eggs += errand.Count; break;
            case "OptionToken": Dice += errand.Count; break;
            case "CombineEquipTicket": pieces[random.Next(4)][11] += errand.Count; break;
            case "Fire_Golila": AddDragons(Gorilla, errand.Count); break;
            case "WeaponJ": pieces[Weapon][0] += errand.Count; break;
            case "WeaponG": pieces[Weapon][3] += errand.Count; break;
            case var other: throw new InvalidOperationException($"The guide pays {other}, which the simulation doesn't know");
        }
    }
}
