using Single;

static class Offs
{
    /// <summary>Off, and why: a click on it says so. Said in a `Live`, with `when`, it is always right.</summary>
    public static void Off(this Engine.Button button, Words why, bool when = true)
    {
        button.Refuse = when ? () => Popup.SystemPopUp(why.ToString(), 3) : null;
        button.Enabled = !when;
    }
}
