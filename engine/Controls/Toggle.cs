namespace Engine;

/// <summary>On or off; each click turns it round.</summary>
public class Toggle : Button
{
    bool on;

    public Action<bool>? Changed { get; set; }
    public bool On { get => on; set { if (on == value) return; Set(value); Changed?.Invoke(value); } }

    protected override bool Gives => false;

    /// <summary>Without telling anybody.</summary>
    public void Set(bool value) { on = value; Turned(); }

    public override void Invoke()
    {
        if (Enabled) On = !On;
        base.Invoke();
    }

    /// <summary>Time to look like it.</summary>
    protected virtual void Turned() { }
}
