/// <summary>The player's own panel: name, level, health. First shape.</summary>
public partial class PlayerUI : Control
{
    public void UpdateName() { }
    public void UpdateExp() { }
    public void UpdateSkin() { }
    public void UpdateServer() { }
    public void UpdateHp(Single.Stat playerStat) { }
}
