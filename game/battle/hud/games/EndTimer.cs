namespace Util.Battle;

/// <summary>The time of a game burns down like a fuse.</summary>
public sealed class EndTimer : BattleUI
{
    readonly Bar timeSlider;
    readonly White timeText;
    readonly Control spark;

    public EndTimer()
    {
        Area = new(10, 134, 980, 50);
        var room = Inside;
        timeText = Add(new White(room.CutRight(120, 10), "", 44, Side.Right, Theme.Bright));
        timeSlider = Add(new Bar(room.Inner(room.W, 26), "gold", 1));
        spark = Add(new Control { Area = new(0, room.MidY, 0, 0) });
        spark.Add(new Glow(0, 0, 56, "#ffb03a", 1));
        spark.Add(new Picture { Piece = "Sign/star", Area = new(-20, -20, 40, 40) });
    }

    public override void SetSlider(float value, float maxValue)
    {
        float left = maxValue > 0 ? Math.Clamp(1 - value / maxValue, 0, 1) : 0;
        timeSlider.Share = left;
        spark.X = timeSlider.X + 4 + (timeSlider.Width - 8) * left;
        TimeText.Write(timeText, Math.Max(0, maxValue - value));
    }
}
