static class Offs
{
    /// <summary>
    /// Off, and why: a click on it says so. Said in a `Live`, with `when`, it is always right: the click looks anew first, for the fight
    /// below may have earned what was missing.
    /// </summary>
    public static void Off(this Engine.Button button, Words why, bool when = true)
    {
        button.Enabled = !when;
        button.Refuse = when ? Refuse : null;

        void Refuse()
        {
            button.Above<CanvasUI>()?.UpdateScene();
            if (button is { Enabled: true, Destroyed: false }) button.Invoke(); else Popup.Refuse(why);
        }
    }
}
