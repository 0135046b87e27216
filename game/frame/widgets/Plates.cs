/// <summary>What things lie on. It covers what is behind it.</summary>
public class Plate : Picture
{
    readonly float pad;

    public Plate(Area area, string piece, float pad = 24)
    {
        (Area, Piece) = (area, piece);
        (this.pad, Solid) = (pad, true);
    }

    /// <summary>The room inside, for its children.</summary>
    public Area Room => Inside.In(pad);
}

/// <summary>The large one of a screen. In a taller window it grows down.</summary>
public class Sheet : Plate
{
    public Sheet(Area area, float pad = 44) : base(area, "sheet", pad) => Pin = Pin.Left | Pin.Tall;
}

/// <summary>One of several things upon a sheet: plain, or "card-chosen", "card-ready", "card-done".</summary>
public class Card(Area area, string piece = "card", float pad = 24) : Plate(area, piece, pad);

/// <summary>Sunken into a sheet: it holds slots and pictures.</summary>
public class Well(Area area, float pad = 28) : Plate(area, "well", pad);

/// <summary>Over the battle; "glass-soft" is lighter.</summary>
public class Glass(Area area, string piece = "glass", float pad = 24) : Plate(area, piece, pad);

/// <summary>What stands where there is nothing yet: a faint picture, and the reason. With a rim it stands on colour.</summary>
public class Nothing : Control
{
    public Nothing(Area area, string picture, Words why, Ink? rim = null)
    {
        Area = area;
        Add(new Picture { Sprite = Resource.GetLarge(picture), Alpha = .55f, Area = Inside.Inner(330, 330).Moved(0, -70) });
        Add(new Caption(Inside.Inner(area.W, 130).Moved(0, 190), why, 50, ink: rim == null ? Theme.Soft : Theme.White, rim: rim));
    }
}
