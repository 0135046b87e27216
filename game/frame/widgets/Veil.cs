/// <summary>Dusk between a panel and all below it. A click beside the panel is a click on it; the keyboard never comes to it.</summary>
public class Veil : Engine.Button
{
    public Veil(Ink? ink = null)
    {
        (Size, Pin, Active) = (Canvas.Design, Pin.All, false);
        Add(new Fill { Size = Size, Pin = Pin.All, Ink = ink ?? Theme.Veil });
    }

    public override bool TakesFocus => false;
    protected override bool Gives => false;
}
