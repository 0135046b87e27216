/// <summary>Locks a piece, so that nothing uses it up, or frees it again.</summary>
public class LockButton : Button
{
    const string Sign = "Sign/lock";

    public LockButton(Area area, Action tap) : base(area, Deed.Plain, Word.Label.Lock, Sign, 40) => (Name, Tap) = ("Lock", tap);

    public bool Locked
    {
        set
        {
            Deed = value ? Deed.Warn : Deed.Plain;
            Text = ((Words)(value ? Word.Label.Unlock : Word.Label.Lock)).After(Sign).ToString();
        }
    }
}
