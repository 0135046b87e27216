/// <summary>A place to click that is no goal for the keyboard, such as the whole screen.</summary>
public class Unfocused : Engine.Button
{
    public override bool TakesFocus => false;
    protected override bool Gives => false;
}

/// <summary>Dusk between a panel and all below it. A click beside the panel is a click on it; the keyboard never comes to it.</summary>
public class Veil : Unfocused
{
    public Veil(Ink? ink = null)
    {
        (Size, Pin, Active) = (Canvas.Design, Pin.All, false);
        Add(new Fill { Size = Size, Pin = Pin.All, Ink = ink ?? Theme.Veil });
    }
}
