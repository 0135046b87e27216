using static Single.Popup;
using static Single.Item;
using Equip = Scene.Equipment.Equip;

/// <summary>Every kind of thing and every mark, for the gallery.</summary>
static partial class Shows
{
    static ItemInfo Piece(Equip slot, int index, int count = -1) => GetEquipUI(slot, index, count);
    static ItemInfo Dragon(Summon.Name name, int level, bool broken = false, bool buff = false) =>
        GetSummonUI(name, level, -1, broken, buff);
    static ItemInfo Thing(Name item, double count = -1, Frame frame = Frame.Item) => GetItemUI(item, count, frame);

    [Show] static Node Slots()
    {
        App.ReadRules().Wait();
        var board = Board();
        var sheet = Box(board, "Grades: J I H, G F E, D C B, A S L, U, W", 40, 40, 1480, 360, out var a);
        var grades = Row(sheet, a, 156,
        [
            Piece(Equip.Weapon, 2, 12), Piece(Equip.Armor, 5, 21), Piece(Equip.Hat, 8, 30), Piece(Equip.Shoes, 11, 39),
            Piece(Equip.Weapon, 12, 1), Piece(Equip.Hat, 14, 1), GetCharmUI(Scene.Charm.Type.Ring, 4, 3), GetCharmUI(Scene.Charm.Type.None, -1, -1),
        ]);
        grades[4].SetEquipAddInfo(62, -1);
        grades[5].SetEquipAddInfo(62, -1);

        sheet = Box(board, "Elements; the star holds the rank", 1550, 40, 810, 360, out a);
        Row(sheet, a, 128,
        [
            Dragon(Summon.Name.Light_Panda, 0), Dragon(Summon.Name.Fire_Rat, 2), Dragon(Summon.Name.Water_Bear, 4, buff: true),
            Dragon(Summon.Name.Dark_Rabbit, 8, broken: true), Dragon(Summon.Name.None, -1),
        ]);

        sheet = Box(board, "Marks", 40, 430, 1480, 360, out a);
        var marks = Row(sheet, a, 156,
        [
            Piece(Equip.Hat, 7), Piece(Equip.Armor, 10), Thing(Name.LevelBox7, 3), Piece(Equip.Weapon, 13, 2),
            Piece(Equip.Shoes, 11, 0), Thing(Name.WaitBox2), Thing(Name.Dia, 500), Dragon(Summon.Name.Fire_Fox, 4),
        ]);
        marks[0].IsSelect = marks[2].IsNew = marks[3].IsLock = marks[4].IsFade = marks[5].IsDot = marks[6].IsDone = true;
        marks[1].SetActiveTitle(Word.Name.InEquip);
        marks[7].SetActiveTitle(Word.Name.Appear);

        sheet = Box(board, "Prices", 1550, 430, 810, 360, out a);
        var prices = Row(sheet, a, 200, [Thing(Name.Dia, 0), Piece(Equip.Weapon, 8, 0), Thing(Name.Gold, 27_500_000_000)]);
        prices[0].SetCountCostText(96, 12);
        prices[1].SetCountCostText(2, 120);

        sheet = Box(board, "Spells, skills and states", 40, 820, 1480, 360, out a);
        var spells = Row(sheet, a, 156,
        [
            GetActiveSkillUI(Skill.ActiveSkill.Name.Water, 5), GetActiveSkillUI(Skill.ActiveSkill.Name.Fire, -1),
            GetPassiveSkillUI(Skill.PassiveSkill.Name.Bounce, 3), GetPassiveSkillUI(Skill.PassiveSkill.Name.Defense, -1),
            GetSpecialSkillUI(Skill.SpecialSkill.Name.BigBang, 0), GetSpecialSkillUI(Skill.SpecialSkill.Name.Sweep, 2),
            GetStateUI(Skill.State.Name.Freeze, 3), GetActiveSkillUI(Skill.ActiveSkill.Name.None, -1),
        ]);
        (spells[5].IsFade, spells[5].FadeFill) = (true, .6f);

        sheet = Box(board, "Looks, pets, inventions, monsters", 1550, 820, 810, 360, out a);
        Row(sheet, a, 128,
        [
            GetCostumeUI(Scene.Mage.Skin.Costume4, 2), GetPetSkinUI(BossPet.Skin.Dino, BossPet.Name.Shark, 0),
            GetBossPetUI(BossPet.Name.Yeti, Frame.Item), GetLabItemUI(3, 1, 4), GetMonsterUI("Nature_Golem", false)!,
        ]);

        sheet = Box(board, "Frames", 40, 1210, 2320, 390, out a);
        Row(sheet, a, 112, [.. Enum.GetValues<Frame>().Select(frame => Thing(Name.Dia, 350, frame))]);
        return board;
    }

    static ItemUI[] Row(Control on, Area a, float size, ItemInfo[] things)
    {
        float gap = things.Length == 1 ? 0 : MathF.Min(40, (a.W - things.Length * size) / (things.Length - 1));
        return [.. things.Select((thing, i) => on.Add(new ItemUI(new(a.X + i * (size + gap), a.MidY - size / 2, size, size), thing)))];
    }
}
