namespace Engine;

public enum Mood { Rest, Hover, Pressed, Off }

/// <summary>
/// The pieces of a button in its moods, and how far its face goes down when pressed, in units. A mood without a piece of its own is
/// the one at rest, in another light.
/// </summary>
public sealed record Looks(string Rest, string? Hover = null, string? Pressed = null, string? Off = null, float Down = 0)
{
    static readonly Ink lit = new(36, 0, 0, 0), shaded = "#d9cade", dull = "#a99fb5";

    internal void Dress(Picture button, Mood mood)
    {
        string? own = mood switch { Mood.Hover => Hover, Mood.Pressed => Pressed, Mood.Off => Off, _ => Rest };
        button.Piece = own ?? Rest;
        button.Effect = own == null && mood == Mood.Hover ? lit : default;
        button.Tint = own != null ? Ink.White : mood == Mood.Pressed ? shaded : mood == Mood.Off ? dull : Ink.White;
    }
}
