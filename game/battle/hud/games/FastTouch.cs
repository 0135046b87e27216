namespace Util.Battle;

/// <summary>A block of ice that one knocks open.</summary>
public sealed class FastTouch : BattleUI
{
    readonly Picture ice;
    readonly Bar stunSlider;
    Action<float>? touchAction;

    public FastTouch()
    {
        Area = new(300, 210, 400, 240);
        ice = Add(new Picture { Piece = "Game/Ice", Area = new(95, -10, 210, 210) });
        Add(new Picture { Piece = "finger", Area = new(206, 64, 77, 120) });
        stunSlider = Add(new Bar(new(0, 190, 400, 44), "sky", em: 34));
    }

    protected override bool TouchActive => true;
    public override void SetFloatTouch(Action<float>? action) => touchAction = action;
    protected override void GetTouch()
    {
        Single.Sound.PlaySfx(Sfx.Hit_Monster2);
        ice.Punch(.12f, .12);
        touchAction?.Invoke(1);
    }

    /// <summary>At its goal it is done.</summary>
    public override void SetSlider(float value, float maxValue)
    {
        stunSlider.ShareTo(value / maxValue, .1);
        stunSlider.Text = $"{value:0} / {maxValue:0}";
        if (value >= maxValue) Active = false;
    }
}
