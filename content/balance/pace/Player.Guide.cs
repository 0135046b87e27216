using Scene;
using Single;
using static Single.Item;
using Kind = Tutorial.Mission;

namespace Pace;

/// <summary>The guide bar, and what it opens.</summary>
sealed partial class Player
{
    const double SecondsARow = 8;
    const int GiftRow = 7, GemsADragon = 2000;

    int counted, dragonDraws;
    double rowSince = .5, hands = 24;

    /// <summary>When each row of the guide was done, and how long it had stood there.</summary>
    public readonly List<(double Time, double Minutes)> GuideRows = [];
    public static int GuideEnd => Logic.TutorialMissionList.FindIndex(row => row.mission == Kind.EndGuide);

    static Kind Now => Data.TutorialIndex < Logic.TutorialMissionList.Count ? Logic.TutorialMissionList[Data.TutorialIndex].mission : Kind.None;
    static bool GuideDone => Data.TutorialIndex > GuideEnd;
    static bool GuideWantsDragons => Logic.TutorialMissionList.Skip(Data.TutorialIndex + 1).Take(2).Any(next => next.mission == Kind.DrawSummon);

    /// <summary>A screen opens when the first mission of its kind comes up.</summary>
    static bool IsOpen(Kind mission) => Data.TutorialIndex >= Logic.TutorialMissionList.FindIndex(row => row.mission == mission);

    void Did(Kind mission, int count) { if (Now == mission) counted += count; }

    void FollowGuide()
    {
        while (Now != Kind.None && hands > 0 && Logic.TutorialMissionList[Data.TutorialIndex] is var row && Progress(row) >= row.missionCount)
        {
            Receive(row.reward, row.rewardCount);
            if (Data.TutorialIndex == GiftRow) { AddItem(Name.Dia, 10000); AddItem(Name.SummonToken, 10); }
            if (Data.TutorialIndex == GuideEnd + 1) Morning();          // the day missions of the first day
            GuideRows.Add((Time, Time - rowSince));
            Data.TutorialIndex++;
            counted = 0;
            rowSince = Time;
            Spend();
            hands -= SecondsARow;
        }
    }

    /// <summary>Does what the mission asks for, as far as that can be done by hand, and says how far it is.</summary>
    int Progress(Tutorial.Info row)
    {
        switch (row.mission)
        {
            case Kind.NextStage: advances = true; return 1;
            case Kind.AddSkill: return Spell + 1;
            case Kind.EnemyKill: return counted;
            case Kind.WeaponDraw:
                if (counted < row.missionCount) DrawPieces(row.missionCount - counted, Equipment.Equip.Weapon);
                return counted;
            case Kind.DrawSummon:
                int eggs = (int)Math.Min(Count(Name.SummonToken), row.missionCount - counted);
                if (eggs > 0 && Pay(Name.SummonToken, eggs)) DrawDragons(eggs);
                else if (counted < row.missionCount && Pay(Name.Dia, GemsADragon)) DrawDragons(1);
                return counted;
            case Kind.PartySummon: return Data.SummonDictionary.Values.Count(dragon => dragon.count >= 0);
            case Kind.PartyAllSummon: return Data.PartyDictionary[Party.Game.Stage1].summonList.Count / 4;
            case Kind.AcceFirstGrade or Kind.AcceGrade: return Data.AcceLevel;
            case Kind.GetAcceOption: RollOptions(); return Data.AcceOption.optionList[0].Count(option => option != Growth.AcceOption.None);
            case Kind.UseAbilityPoint: SpendPoints(); return Logic.GetStatPoint(Data.PlayerLevel);
            case Kind.ClearTower: return Data.contentsDic[GameManager.Game.Tower].step;
            case Kind.ClearGold: return Data.contentsDic[GameManager.Game.Gold].step;
            case Kind.ClearStone: return Data.contentsDic[GameManager.Game.Stone].step;
            case Kind.ClearCoin: return Data.contentsDic[GameManager.Game.Coin].step;
            case Kind.ClearAtkDungeon: return Data.contentsDic[GameManager.Game.Atk].step;
            case Kind.ClearHpDungeon: return Data.contentsDic[GameManager.Game.Hp].step;
            case Kind.WeaponUpgrade: return Data.equipAddDictionary.Values.Sum(gear => gear.level);
            case Kind.InteractLevelUp: return (Data.InteractLevel = Math.Max(0, Data.InteractLevel)) + 1;
            case Kind.SkillLevelUp: return Data.SkillActiveDictionary.Values.Count(level => level > 0);
            case Kind.DayMissionClear: return Time - rowSince > 20 ? row.missionCount : 0;
            case Kind.UpgradeSummon: return Data.SummonDictionary.Values.Max(dragon => dragon.level);
            default: return row.missionCount;
        }
    }

    static void Receive(Tutorial.Reward reward, int count)
    {
        switch (reward)
        {
            case Tutorial.Reward.WeaponJ: AddPieces(Equipment.Equip.Weapon, 0, count); break;
            case Tutorial.Reward.WeaponG: AddPieces(Equipment.Equip.Weapon, 3, count); break;
            case Tutorial.Reward.Fire_Golila: Data.SummonDictionary[Summon.Name.Fire_Golila].count += count; break;
            default: AddItem(Enum.Parse<Name>($"{reward}"), count); break;
        }
    }

    /// <summary>The first four are always four different ones, the second always the gorilla.</summary>
    void DrawDragons(int count)
    {
        for (int i = 0; i < count; i++)
        {
            var box = Logic.GetElementSummonList(Tool.GetRandomDictionaryIndex(Logic.summonRandomInfoList[1]));
            var dragon = dragonDraws++ switch
            {
                0 => Tool.GetRandomElement(Logic.summonNameList.Where(Logic.IsChaosSummon).ToArray()),
                1 => Summon.Name.Fire_Golila,
                2 or 3 => Tool.GetRandomElement(Logic.summonNameList.Where(name => !Logic.IsChaosSummon(name) && Data.SummonDictionary[name].count < 0).ToArray()),
                _ => Tool.GetRandomElement(box),
            };
            Data.SummonDictionary[dragon].count++;
            AddItem(Name.Coin, 120);
        }
        Did(Kind.DrawSummon, count);
        Did(Mission.Name.SummonDraw, count);
    }
}
