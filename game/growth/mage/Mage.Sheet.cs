using Character;
using static Single.Logic;
using static Single.Logic.StatName;

namespace Scene;

/// <summary>All that the mage is worth, in the order in which one number follows from the next.</summary>
public partial class Mage
{
    /// <summary>A stat, or a total that only the fight knows; with a cap it says how far it goes.</summary>
    readonly record struct Line(StatName Stat, Func<PlayerStat, string>? Value = null, Func<PlayerStat, bool>? Full = null)
    {
        public static implicit operator Line(StatName stat) => new(stat);
        public string Of(PlayerStat sheet) => Value?.Invoke(sheet) ?? Word.GetStatTotal(Stat, sheet.GetStatObject(Stat));
        public Ink InkOf(PlayerStat sheet, Ink below) => Full?.Invoke(sheet) == true ? Resource.GetColor(Resource.CustomColor.OrangeRed) : below;
    }

    static readonly (Word.Label Title, Line[] Lines)[] groups =
    [
        (Word.Label.Mage_Defence, [Total(Hp, PlayerCharacter.GetTotalHp), DefHp, DefArmorHp, PerArmorHp, Total(Defence, PlayerCharacter.GetTotalDefence)]),
        (Word.Label.Mage_Attack,
        [
            Total(Atk, PlayerCharacter.GetTotalAtk), DefAtk, DefWeaponAtk, PerWeaponAtk, Total(StatName.Damage, PlayerCharacter.GetTotalDamageUp),
            Capped(AtkSpeed, PlayerCharacter.GetAts, PlayerStat.MaxAts), DefAtkSpeed, PerAtkSpeed,
            new(Speed, sheet => GetStatString((Number)PlayerCharacter.GetSpeed(sheet))), DefSpeed, PerSpeed,
            CriticalRate, CriticalDamage, CrushRate, CrushDamage, EliteDamage, SkillSpeed, SummonAccel,
            Capped(GuardRate, sheet => sheet.guardRate, PlayerStat.MaxGuard), Capped(Resistance, sheet => sheet.resistance, PlayerStat.MaxResistance),
            Capped(Evasion, sheet => sheet.evasion, PlayerStat.MaxEvasion), Accuracy, AddDamage,
        ]),
        (Word.Label.Mage_Gain, [ExpRate, GoldRate, StoneRate]),
        (Word.Label.Mage_Attack,
        [
            Total(StatName.Damage, PlayerCharacter.GetTotalDamageUp), AllDamage, PotentialDamage, AwakeDamage, DarkStoneDamage, BossDamage, CheerDamage,
            InteractDamage, TranscendDamage, DungeonDamage, DestinyDamage, DiaDamage, SummonDamage, CollectionDamage, BingoDamage, RankDamage,
            FireDamage, LightDamage, DarkDamage, CostumeDamage, LabDamage, InventionDamage, CharmDamage, AdventDamage,
        ]),
        (Word.Label.Mage_Defence,
        [
            Total(Defence, PlayerCharacter.GetTotalDefence), AcceDef, TranscendDef, DungeonDef, DestinyDef, SummonDef, StageDef, InteractDef,
            WaterDef, NatureDef, RankDef, CostumeDef, LabDef, InventionDef, CharmDef,
        ]),
    ];

    static Line Total(StatName stat, Func<PlayerStat, double> value) => new(stat, sheet => Word.GetStatTotal(stat, (Number)value(sheet)));
    static Line Capped(StatName stat, Func<PlayerStat, float> value, float most) =>
        new(stat, sheet => $"{GetStatString((Number)value(sheet))} / {GetStatString((Number)most)}", sheet => value(sheet) >= most);

    readonly List<(Line Line, Gain Row)> rows = [];

    void LaySheet(Control on, Area room)
    {
        const float heading = 70, row = 62;
        var scroll = on.Add(new Scroll { Name = "Sheet", Area = room with { W = room.W - 30 } });
        float wide = scroll.Width, y = 0;
        rows.Clear();
        foreach (var (title, lines) in groups)
        {
            scroll.Inner.Add(new Picture { Piece = "tab", Area = new(0, y, wide, heading - 8) }).Add(new White(new(28, 0, wide - 56, heading - 8), title, 34));
            y += heading;
            foreach (var line in lines)
            {
                rows.Add((line, scroll.Inner.Add(new Gain(new(22, y, wide - 44, row), Word.GetStatName(line.Stat), em: 36))));
                y += row;
            }
            y += 10;
        }
        scroll.Inner.Size = new(wide, y);
        Live(ShowSheet);
    }

    void ShowSheet()
    {
        var (now, then) = (playerMainStat, Preview());
        foreach (var (line, row) in rows)
        {
            string value = line.Of(now), after = line.Of(then);
            (row.Value.Ink, row.Next.Ink) = (line.InkOf(now, Theme.Ink), line.InkOf(then, Theme.Good));
            row.Set(value, after != value ? after : null);
        }
    }
}
