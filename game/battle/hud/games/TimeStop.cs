namespace Util.Battle;

/// <summary>A needle runs along a dial: it has to be stopped in the bright band.</summary>
public sealed class TimeStop : BattleUI
{
    static readonly Ink lit = new(110, 0, 0, 0);

    readonly Picture safeRange, pinIcon;
    Action<float>? touchAction;
    float minValue, maxValue, centerValue, now;

    public TimeStop()
    {
        Area = new(20, 220, 960, 64);
        Add(new Picture { Piece = "bar", Area = Inside });
        safeRange = Add(new Picture { Piece = "fill-green", Area = new(0, 8, 0, 48) });
        pinIcon = Add(new Picture { Piece = "Game/Needle", Area = new(0, -34, 96, 96) });
    }

    protected override bool TouchActive => true;
    public override void SetFloatTouch(Action<float>? action) => touchAction = action;

    /// <summary>The band, in shares of the dial.</summary>
    public override void SetRange(float min, float max)
    {
        (minValue, maxValue, centerValue) = (min, max, (min + max) / 2);
        (safeRange.X, safeRange.Width) = (min * Width, (max - min) * Width);
    }

    public bool IsInside => now >= minValue && now <= maxValue;

    public override void SetSlider(float value, float maxValue)
    {
        now = value / maxValue;
        pinIcon.X = now * Width - pinIcon.Width / 2;
        pinIcon.Effect = IsInside ? lit : default;
    }

    /// <summary>Tells how far it was from the middle.</summary>
    protected override void GetTouch() => touchAction?.Invoke(MathF.Abs(centerValue - now));
}
