using Scene;
using Single;
using static Single.Item;

namespace Pace;

/// <summary>What grows by gold, dice and stones.</summary>
sealed partial class Player
{
    /// <summary>All that came in turns into power, in the order in which the screens open.</summary>
    void Spend()
    {
        OpenBoxes();
        ClaimMissions();
        UseTickets();
        if (IsOpen(Tutorial.Mission.AcceFirstGrade)) RaiseBrooch();
        if (IsOpen(Tutorial.Mission.SetEquip)) { Wear(); Forge(); }
        if (IsOpen(Tutorial.Mission.UseAbilityPoint)) SpendPoints();
        if (IsOpen(Tutorial.Mission.WeaponDraw) && Data.TutorialIndex > GiftRow) SpendGems();
        SpendPieces();
        RaiseDragons();
        if (GuideDone) { PlayBingo(); RaiseLate(); RollOptions(); }
        foreach (var bonus in Data.StatLevelDictionary.Keys) Data.StatLevelDictionary[bonus] = Logic.GetStatNextLevel(bonus);
        Logic.UpdateLogic();
    }

    void SpendGems()
    {
        double gems = Count(Name.Dia) - (GuideDone ? 0 : 400);
        // weapon and armor count for more than hat and shoes
        var slot = Dice.Range(0, 6) switch { 0 or 1 => Equipment.Equip.Weapon, 2 or 3 => Equipment.Equip.Armor, 4 => Equipment.Equip.Hat, _ => Equipment.Equip.Shoes };
        if (gems >= 10 * GemsADraw) DrawPieces((int)gems / GemsADraw, slot);
    }

    void RaiseBrooch()
    {
        while (Data.AcceLevel + 1 < Logic.MaxAcceLevel)
        {
            var row = Logic.GetAcceInfo(Data.AcceLevel);
            if (!Pay(Name.Gold, 100 * row.upgradeCost + row.levelUpCost)) return;
            Data.AcceLevel++;
            Did(Mission.Name.AcceUpgrade, 100);
        }
    }

    /// <summary>Half into attack, the rest into speed and luck.</summary>
    static void SpendPoints()
    {
        int points = Logic.GetStatPoint(Data.PlayerLevel);
        Data.abilityDictionary[Logic.StatName.Wisdom] = points - points / 4 * 2;
        Data.abilityDictionary[Logic.StatName.Agility] = Data.abilityDictionary[Logic.StatName.Luck] = points / 4;
    }

    void RaiseDragons()
    {
        foreach (var dragon in Data.SummonDictionary.Values)
            while (dragon.count >= 0 && dragon.level < Logic.GetMaxSummonLevel(dragon.summonName)
                && Logic.GetSummonSkillInfo(dragon.summonName, dragon.level + 1)!.upgradeCount is var copies && dragon.count >= copies)
            {
                dragon.count -= copies;
                dragon.level++;
                Did(Mission.Name.SummonGradeUp, 1);
            }
        if (IsOpen(Tutorial.Mission.PartySummon))
            Data.PartyDictionary[Party.Game.Stage1].summonList =
                [.. Data.SummonDictionary.Values.Where(dragon => dragon.count >= 0).OrderByDescending(dragon => dragon.level).Take(4).Select(dragon => dragon.summonName)];
        if (Count(Name.SummonToken) is > 0 and var eggs && Data.TutorialIndex > GiftRow + 2 && !GuideWantsDragons && Pay(Name.SummonToken, eggs)) DrawDragons((int)eggs);
    }
}
