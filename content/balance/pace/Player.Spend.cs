using Util.Static;

namespace Balance.Pace;

sealed partial class Player
{
    static readonly double[] Copies = [.. Rules.Column("SummonLevelInfo", "필요 갯수").Take(9)];
    static readonly int[][] SpellPrice = [.. CsvReader.Read("SkillActiveInfo").Take(10).Select(row => ((string[])row["장비1"])[1..].Select(int.Parse).ToArray())];
    static readonly double[] BoxLevel = [.. CsvReader.Read("ItemInfo").Where(row => row["사용 조건"].ToString() == "Level").Select(row => (double)row["조건 카운트"])];
    static readonly double[] BoxGems = Rules.Column("LevelBoxInfo", "다이아"), BoxCoins = Rules.Column("LevelBoxInfo", "코인"), BoxBalls = Rules.Column("LevelBoxInfo", "빙고 티켓");
    static readonly double CraftLevel = CsvReader.Read("ContentsOpenInfo").First(row => row["콘텐츠"].ToString() == "Craft")["카운트"];

    int boxes, stagesPaid, levelsPaid;

    /// <summary>All that came in turns into power, in the order in which the screens open.</summary>
    void Spend()
    {
        OpenBoxes();
        if (IsOpen("AcceFirstGrade")) while (Brooch < 600 && Gold > Rules.BroochGold[Brooch]) Gold -= Rules.BroochGold[Brooch++];
        if (IsOpen("SetEquip")) Wear();
        if (IsOpen("UseAbilityPoint")) points = (int)Rules.Points[Level];
        if (IsOpen("WeaponDraw") && row > 7) SpendGems(keep: GuideDone ? 0 : 400);
        if (GuideDone) Craft();
        if (IsOpen("AddSkill")) LearnSpell();
        if (row >= 7) RaiseDragons();
        if (Eggs > 0 && row > 9 && !GuideWantsDragons) { DrawDragons(Eggs); Eggs = 0; }
        if (GuideDone) PlayBingo();
    }

    void OpenBoxes()
    {
        for (; boxes < BoxLevel.Length && Level >= BoxLevel[boxes]; boxes++)
        {
            Gems += BoxGems[boxes];
            Coins += (int)BoxCoins[boxes];
            Balls += (int)BoxBalls[boxes];
        }
        Gems += 5 * (Best + 1 - stagesPaid + Level - levelsPaid);       // repeat missions
        (stagesPaid, levelsPaid) = (Best + 1, Level);
    }

    void Wear()
    {
        for (int slot; upgrades[slot = upgrades[Weapon] <= upgrades[Armor] ? Weapon : Armor] < Rules.UpgradeStones.Length;)
        {
            if (Stones <= Rules.UpgradeStones[upgrades[slot]]) break;
            Stones -= Rules.UpgradeStones[upgrades[slot]++];
        }
        for (int slot = 0; slot < 4; slot++) worn[slot] = Array.FindLastIndex(pieces[slot], copies => copies > 0);
    }

    void SpendGems(int keep)
    {
        int slot = random.Next(6) switch { 0 or 1 => Weapon, 2 or 3 => Armor, 4 => Hat, _ => Shoes };
        if (Gems - keep >= 10 * GemsADraw) DrawPieces((int)(Gems - keep) / GemsADraw, slot);
    }

    /// <summary>Combines what nobody wears, keeps what spells and bonds ask for, crafts and transcends.</summary>
    void Craft()
    {
        for (int slot = 0; slot < 4; slot++)
        {
            var own = pieces[slot];
            for (int index = 0; index < 12; index++)
            {
                int keep = index == 11 ? 6 : slot == Weapon ? 13 : 1, made = (own[index] - keep) / (int)Rules.Combine[index];
                if (made <= 0) continue;
                own[index] -= made * (int)Rules.Combine[index];
                own[index + 1] += made;
            }
            if (Math.Min(upgrades[Weapon], upgrades[Armor]) >= CraftLevel && own[12] + own[13] > 9) own[14] = 1;
            if (own[14] > 0) { own[13] += own[12]; own[12] = 0; }
        }
        while (Transcended < 9 && pieces[Weapon][14] > 0 && pieces[Armor][14] > 0 && Math.Min(pieces[Weapon][13], pieces[Armor][13]) > 4 * (Transcended + 2))
        {
            Transcended++;
            pieces[Weapon][13] -= 4 * (Transcended + 1);
            pieces[Armor][13] -= 4 * (Transcended + 1);
        }
        if (Bond is >= 0 and < 9 && pieces.All(own => own[11] > Bond + 1))
        {
            Bond++;
            foreach (var own in pieces) own[11] -= Bond;
        }
    }

    void LearnSpell()
    {
        if (Spell == 9 || Spell >= 0 && !IsOpen("SkillLevelUp")) return;
        int index = SpellPrice[Spell + 1][0], count = SpellPrice[Spell + 1][1];
        if (pieces[Weapon][index] <= count) return;
        pieces[Weapon][index] -= count;
        Spell++;
    }

    void RaiseDragons()
    {
        foreach (var (dragon, (grade, copies)) in dragons.ToArray())
        {
            var (now, spare) = (grade, copies);
            while (now < 8 && spare >= Copies[now + 1]) spare -= (int)Copies[++now];
            dragons[dragon] = (now, spare);
        }
        if (IsOpen("PartySummon")) team = [.. dragons.Keys.OrderByDescending(dragon => dragons[dragon].Grade).Take(4)];
    }

    void PlayBingo()
    {
        Gems += 52 * Balls;
        ballsUsed += Balls;
        Balls = 0;
    }
}
