namespace Util.Battle;

/// <summary>The rule of a game, on a strip of paper. With a timer it goes by itself.</summary>
public sealed class Warning : BattleUI, IFrame
{
    readonly Lines titleText;
    double remainTime;

    public Warning()
    {
        Area = new(0, 0, 1000, 116);
        var paper = Add(new Card(Inside, "card-chosen", 12) { Solid = false });
        titleText = paper.Add(new Lines(paper.Room.In(20, 0), "", 36, Side.Centre, loud: true, middle: true));
    }

    public override void SetText(string title)
    {
        Single.Sound.PlaySfx(Single.Sound.SFX.Etc_Sound7);
        titleText.Text = title;
    }

    public override void SetTimer(float time) => remainTime = time;
    void IFrame.Frame(double seconds) { if (remainTime > 0 && (remainTime -= seconds) <= 0) Active = false; }
}
