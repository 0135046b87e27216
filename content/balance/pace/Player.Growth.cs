/*
 * Turns what the player holds into power, in one pass through Spend after each night and between
 * cycles. Each step works on the game's own Data, and Credit then books the change in strength
 * since the last booking under the name of a currency. A step moved past its Credit would
 * therefore count for another currency. Many steps wait until OpenCheck, Minds or the end of the
 * guide lets them run.
 */
using Scene;
using Single;
using Single.Manager;
using static Game.StageManager;
using static Single.Item;
using Kind = Tutorial.Mission;

namespace Pace;

/// <summary>What grows by gold, dice and stones.</summary>
sealed partial class Player
{
    /// <summary>All that came in turns into power, in the order in which the screens open.</summary>
    void Spend()
    {
        // Sets the base for the first Credit; without it, whatever changed between two passes
        // would count as tickets.
        strength = Strength();
        LookUp();
        OpenBoxes();
        ClaimMissions();
        UseTickets();
        if (OpenCheck(Load.SceneName.Equipment)) Wear();
        Credit("tickets");
        if (OpenCheck(Load.SceneName.Growth) && Minds(Kind.AcceFirstGrade, Kind.AcceGrade)) RaiseBrooch();
        Credit("gold");
        if (OpenCheck(Load.SceneName.Equipment) && Minds(Kind.WeaponUpgrade)) Forge();
        Credit("whetstones");
        if (OpenCheck(Load.SceneName.Mage) && Minds(Kind.UseAbilityPoint)) SpendPoints();
        Credit("experience");
        if (OpenCheck(Load.SceneName.RandomShop) && Reached(Kind.PartyAllSummon) && Minds()) SpendGems();
        // Worn again before the booking, so that what changes after the gems are spent counts for
        // gems.
        if (OpenCheck(Load.SceneName.Equipment)) Wear();
        Credit("gems");
        if (Minds(Kind.AddSkill, Kind.SkillLevelUp, Kind.GetElementSkill, Kind.InteractLevelUp)) SpendPieces();
        OpenSpecials();
        Credit("pieces");
        RaiseDragons();
        if (!Tutorial.IsGuide) SpendTheRest();
        foreach (var bonus in Data.StatLevelDictionary.Keys) Claim(bonus);
        Credit("gems");
        Logic.UpdateLogic();
    }

    void SpendTheRest()
    {
        PlayBingo();
        Claim(Logic.BuffStat.Bingo);
        Credit("bingo");
        Shopping();
        UseTickets();
        Wear();
        SpendPieces();
        Credit("coins");
        RaiseLate();
        Credit("late");
        RollOptions();
        Credit("dice");
    }

    static void Claim(Logic.BuffStat bonus) => Data.StatLevelDictionary[bonus] = Logic.GetStatNextLevel(bonus);

    void SpendGems()
    {
        // the guide has paid for what it asks for now
        int asked = Tutorial.Asks(Kind.WeaponDraw) ? Tutorial.GetTutorialInfoCount(Kind.WeaponDraw) - Tutorial.ClearCount : 0;
        // Only what lies above the reserve may go: in the guide, with 900 gems and 10 draws still
        // asked for, 900 - 400 - 200 leaves 300, enough for 15 draws. Less than 200 buys nothing.
        double gems = Count(Name.Dia) - (Tutorial.IsGuide ? 400 : 0) - GemsADraw * asked;
        // weapon and armor count for more than hat and shoes
        var slot = Tool.GetRandomElement((Equipment.Equip[])[Equipment.Equip.Weapon, Equipment.Equip.Weapon, Equipment.Equip.Armor, Equipment.Equip.Armor, Equipment.Equip.Hat, Equipment.Equip.Shoes]);
        if (habit == Habit.Careless && !Tutorial.IsGuide) SpendGemsOnDragons();
        else if (gems >= 10 * GemsADraw) DrawPieces((int)gems / GemsADraw, slot);
    }

    void RaiseBrooch()
    {
        while (Data.AcceLevel + 1 < Logic.MaxAcceLevel)
        {
            var row = Logic.GetAcceInfo(Data.AcceLevel);
            // One payment covers a whole level, its 100 upgrades and the rise: costs of 5 and 200
            // make 700 gold. The first level that can't be paid ends the loop.
            if (!Pay(Name.Gold, 100 * row.upgradeCost + row.levelUpCost)) return;
            Data.AcceLevel++;
            Mission.AddCount(Mission.Name.AcceUpgrade, 100);
        }
    }

    /// <summary>Half into attack, the rest into speed and luck.</summary>
    void SpendPoints()
    {
        // Shared out anew from the total each time, not added. Of 103 points, agility and luck get
        // 25 each and wisdom 53; a careless player gives those two 51 each and wisdom 1.
        int points = Logic.GetStatPoint(Data.PlayerLevel), others = habit == Habit.Careless ? points / 2 : points / 4;
        Data.abilityDictionary[Logic.StatName.Wisdom] = points - 2 * others;
        Data.abilityDictionary[Logic.StatName.Agility] = Data.abilityDictionary[Logic.StatName.Luck] = others;
    }

    void RaiseDragons()
    {
        foreach (var dragon in Data.SummonDictionary.Values)
            while (SummonInfo.IsUpgradeEnable(dragon.summonName))
            {
                // Must come before the level rises, since the price is looked up for the level
                // after the present one.
                dragon.count -= SummonInfo.GetUpgradeCount(dragon.summonName, dragon.level + 1);
                dragon.level++;
                Mission.AddCount(Mission.Name.SummonGradeUp, 1);
            }
        if (OpenCheck(Load.SceneName.SummonInfo))
        {
            // A count below 0 marks a dragon that isn't owned; 0 is owned, with no copy to spare.
            var owned = Data.SummonDictionary.Values.Where(dragon => dragon.count >= 0).OrderByDescending(dragon => dragon.level);
            var team = Data.PartyDictionary[Party.Game.Stage1];
            team.summonList = [.. owned.Take(4).Select(dragon => dragon.summonName)];
            team.leaderIndex = team.summonList.FirstOrDefault(Summon.Name.None);
        }
        if (!Reached(Kind.AcceFirstGrade) || GuideWantsDragons) return;
        // All eggs go at once, after the team was chosen, so a new dragon joins it in the next
        // pass at the earliest.
        if (Count(Name.SummonToken) is > 0 and var eggs && Pay(Name.SummonToken, eggs)) RandomShop.DrawSummon(1, (int)eggs);
    }

    /// <summary>Talents come by themselves with progress elsewhere.</summary>
    static void OpenSpecials()
    {
        foreach (var skill in Logic.skillSpecialInfoList.Keys)
            while (Skill.SpecialSkill.IsOpenSkill(skill, Data.SkillSpecialDictionary[skill] + 1)) Data.SkillSpecialDictionary[skill]++;
        // A best level below 0 means that no spell is learned, and the party's choice stays as it
        // is.
        var (best, level) = Data.SkillActiveDictionary.MaxBy(skill => skill.Value);
        if (level >= 0) Data.PartyDictionary[Party.Game.Stage1].activeSkill = best;
    }
}
