/*
 * Turns gems and tickets into equipment copies, and copies into progress. Draws and tickets fill
 * the counts, Wear puts on the best grade of each slot, and Forge raises weapon and armor with
 * stones. SpendPieces then buys from the list that Wishes offers and combines the copies no
 * remaining wish needs. A count below zero means a grade was never had, while zero means it is
 * owned without spares.
 */
using Scene;
using Single;
using Single.Manager;
using static Game.StageManager;
using static Scene.Equipment;
using static Single.Item;

namespace Pace;

/// <summary>Equipment: how it comes in, what is worn, and all that is paid with spare copies.</summary>
sealed partial class Player
{
    const int GemsADraw = RandomShop.EquipDrawCost;

    /// <summary>
    /// Counts pieces from GetDraws, so the free ones of each morning are in it as well as those
    /// paid with gems.
    /// </summary>
    public int Draws { get; private set; }

    void DrawPieces(int count, Equip slot)
    {
        // A mission already fulfilled may ask for zero or less; the check below then leaves
        // without paying.
        count = Math.Min(count, GetDivCount(Name.Dia, GemsADraw, 0));
        if (count < 1 || !Pay(Name.Dia, GemsADraw * count)) return;
        GetDraws(count, slot);
    }

    void GetDraws(int count, Equip slot)
    {
        RandomShop.DrawEquip(slot, count);
        Draws += count;
        // The tickets that come with drawing are collected at once; UseTickets later turns each
        // into a PieceL.
        AddItem(Name.CombineEquipTicket, RandomShop.TakeTickets(charm: false));
    }

    /// <summary>Tickets draw by themselves, and don't count as draws.</summary>
    static void UseTickets()
    {
        foreach (var (ticket, chances) in (ReadOnlySpan<(Name, List<double>)>)
        [
            (Name.StageEquipTicket, EquipStageTicketRateList),
            (Name.HighEquipTicket, EquipHighTicketRateList),
            (Name.SpecialEquipTicket, EquipSpecialTicketRateList),
        ])
        {
            for (int i = (int)Count(ticket); i > 0; i--) AddEquip(Tool.GetRandomElement(Slots), Tool.GetRandomListIndex(chances), 1);
            SetItem(ticket, 0);
        }
        for (int i = (int)Count(Name.CombineEquipTicket); i > 0; i--) AddEquip(Tool.GetRandomElement(Slots), PieceL, 1);
        // The upper bound of the dice is exclusive, so this gives PieceU or the grade right after
        // it.
        for (int i = (int)Count(Name.LastEquipTicket); i > 0; i--) AddEquip(Tool.GetRandomElement(Slots), PieceU + Dice.Range(0, 2), 1);
        SetItem(Name.CombineEquipTicket, 0);
        SetItem(Name.LastEquipTicket, 0);
    }

    static void Wear()
    {
        // Zero copies still count as owned, so spending the last spare does not take the grade
        // off.
        foreach (var own in Data.equipDictionary.Values) own.index = own.countList.FindLastIndex(copies => copies >= 0);
    }

    void Forge()
    {
        while (true)
        {
            var (weapon, armor) = (Data.equipAddDictionary[Equip.Weapon], Data.equipAddDictionary[Equip.Armor]);
            // The lower one is raised, the weapon first when they are level. A careless player
            // counts his weapon 15 levels too high: at weapon 10 the armor goes on to 25 before
            // the weapon gets its turn. The handicap is dropped while the guide asks for the
            // weapon.
            var gear = weapon.level + (habit == Habit.Careless && !Tutorial.Asks(Tutorial.Mission.WeaponUpgrade) ? ArmorAhead : 0) <= armor.level ? weapon : armor;
            // One level here stands for ten upgrades, hence ten times the cost and ten counts for
            // the mission.
            if (gear.level >= Logic.MaxEquipLevel - 1 || !Pay(Name.Stone, 10 * Logic.GetEquipCost(gear.level))) return;
            gear.level++;
            Mission.AddCount(Mission.Name.EquipUpgrade, 10);
        }
    }

    // ---- what is paid in pieces

    readonly record struct Wish(InfoData[] Price, Action Grant);

    /// <summary>Everything that could be had next, the dearest to the player first.</summary>
    IEnumerable<Wish> Wishes()
    {
        // Each track offers just its next level, so the list has to be built again after a
        // purchase to show the one behind it.
        if (OpenCheck(Load.SceneName.Skill))
            foreach (var (skill, levels) in Logic.skillActiveInfoList)
                if (Data.SkillActiveDictionary[skill] is var level && level + 1 < levels.Count && (Spell < 0 || Reached(Tutorial.Mission.SkillLevelUp)))
                    yield return new(levels[level + 1].equip, () => Learn(Data.SkillActiveDictionary, skill));
        if (Tutorial.IsGuide) yield break;

        if (Data.InteractLevel + 1 < Logic.MaxInteractLevel)
            yield return new(Logic.GetInteractInfo(Data.InteractLevel + 1).equip, () => Data.InteractLevel++);
        foreach (var (skill, levels) in Logic.skillPassiveInfoList)
            if (Data.SkillPassiveDictionary[skill] is var level && level + 1 < levels.Count)
                yield return new(levels[level + 1].equip, () => Learn(Data.SkillPassiveDictionary, skill));
        // Collection levels start at 0 for nothing bought, so the next price stands at the level
        // itself, not at level + 1 as with the spells and traits above.
        if (OpenCheck(Load.SceneName.Collection))
            foreach (var (name, levels) in Logic.collectionDictionary)
                if (Collection.IsCollectionOpen(name) && Data.collectionDictionary[name] is var level && level < levels.Length)
                    yield return new(levels[level].equip, () => Data.collectionDictionary[name]++);
        if (IsCraftOpen)
            foreach (var slot in Slots)
                if (GetCount(slot, PieceW) < 0) yield return new(CraftCost(slot), () => AddEquip(slot, PieceW, 1));
        if (IsTranscendOpen)
            foreach (var (slot, steps) in Logic.equipTranscendDictionary)
                if (Data.equipAddDictionary[slot] is var gear && gear.transcend + 1 < steps.Length)
                    yield return new(steps[gear.transcend + 1].transcendCost, () => gear.transcend++);
        // Stones or copies are not enough here: the tools that DrawTool improves must also reach a
        // total level.
        if (Data.LabLevel + 1 < Logic.MaxLabLevel && Logic.TotalLabToolLevel >= Logic.LabLevelInfoList[Data.LabLevel + 1].TotalLevel)
            yield return new(Logic.LabLevelInfoList[Data.LabLevel + 1].EquipCost, () => Data.LabLevel++);
    }

    static void Learn<T>(Dictionary<T, int> skills, T skill) where T : notnull
    {
        skills[skill]++;
        Mission.AddCount(Mission.Name.SkillLevelUp, 1);
    }

    /// <summary>Buys what can be bought, and combines whatever no open wish waits for.</summary>
    void SpendPieces()
    {
        Wish[] open;
        // Counting with Buy does the buying, in the order of the list. The last round bought
        // nothing, so what remains in open is exactly the wishes he could not pay, and the
        // combining below relies on that.
        do open = [.. Wishes()]; while (open.Count(Buy) > 0);
        if (Tutorial.IsGuide) return;

        // Grades go upward, so what is made from one can be combined further in the same pass.
        foreach (var slot in Slots)
            for (int index = 0; index < (habit == Habit.Careless ? PieceL : PieceU); index++) // the button for all stops there
            {
                var waiting = open.SelectMany(wish => wish.Price).Where(price => price.type == slot && price.index == index);
                // Keeps enough for the largest single price, not for the sum of all; without a
                // waiting wish it is 0.
                int kept = habit == Habit.Careless ? 0 : waiting.Select(price => price.count).DefaultIfEmpty().Max();
                // With 23 copies, 4 kept and 5 to a combination, 3 are made from 15 and 8 stay. A
                // grade never had gives zero or less and is skipped.
                int size = Logic.equipDictionary[slot][index].combineCount, made = (GetCount(slot, index) - kept) / size;
                if (made <= 0) continue;
                AddEquip(slot, index, -made * size);
                for (int i = 0; i < made; i++) AddEquip(slot, index == PieceL ? PieceU + Dice.Range(0, 2) : index + 1, 1);
                Mission.AddCount(Mission.Name.EquipCombine, made);
            }
    }

    static bool Buy(Wish wish)
    {
        // Every price is checked before any is taken, so a wish is never paid in part.
        if (!wish.Price.All(price => GetCount(price.type, price.index) >= price.count)) return false;
        foreach (var price in wish.Price) AddEquip(price.type, price.index, -price.count);
        wish.Grant();
        return true;
    }
}
