namespace Balance;

/// <summary>All tables that follow a rule. The others are written by hand, in CSV.</summary>
public static class Tables
{
    public static IReadOnlyList<Table> All { get; } =
    [
        .. Mage.Tables,
        .. Skills.Tables,
        .. Bonuses.Tables,
        .. Dragons.Tables,
        .. Equipment.Tables,
        .. Growth.Tables,
        .. Laboratory.Tables,
        .. Stages.Tables,
        .. Monsters.Tables,
        .. Modes.Tables,
        .. Items.Tables,
        .. Missions.Tables,
        .. Events.Tables,
    ];
}
