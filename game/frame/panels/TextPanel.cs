/// <summary>A text that can tell how often a skill comes.</summary>
public class TextPanel(Area area, float em = 34, Side side = Side.Left) : Text(area, "", em, side, Theme.Soft)
{
    public void SetText(string text) => Text = text;
    public void SetColor(Ink ink) => Ink = Theme.OnPaper(ink);
    public bool IsGradiant { get => Below != null; set => this.Gradient(value); }
    public void SetCoolCount(int count) => Text = Word.GetCoolCountDis(count);
    public void SetCoolTime(float time) => Text = Word.GetCoolTimeDis(time);
    public void SetCoolTime(float time, float accelTime) => Text = Word.GetCoolTimeDis(time, accelTime);
}
