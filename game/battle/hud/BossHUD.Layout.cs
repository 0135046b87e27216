using Util.Custom;

public sealed partial class BossHUD
{
    /// <summary>Without him the small games move up: what they are about lies below.</summary>
    const float BelowPanel = 256, BelowBar = 132;

    readonly Glass bossPanel;
    readonly Picture bossElementIcon;
    readonly White bossNameText, bossTimeText;
    readonly Control clock;
    readonly SegmentBar hpBar;
    readonly Bar bossSpSlider;
    readonly StateHUD stateGrid;
    readonly Control uiTrans;

    /// <summary>Narrower where ways to go on stay beside it.</summary>
    public BossHUD(bool isNarrow)
    {
        (Size, Pin) = (Canvas.Design, Pin.Top);
        bossPanel = Add(new Glass(new(850, 24, isNarrow ? 870 : 1130, 212), pad: 0) { Solid = false, Active = false });
        var room = bossPanel.Inside;
        bossElementIcon = bossPanel.Add(new Picture { Area = new(12, 2, 100, 100) });
        bossNameText = bossPanel.Add(new White(new(126, 8, room.W - 370, 72), "", 48));
        clock = bossPanel.Add(new Picture { Piece = "Sign/clock", Area = new(room.W - 219, 17, 50, 50) });
        bossTimeText = bossPanel.Add(new White(new(room.W - 166, 8, 140, 72), "", 58, Side.Right, Theme.Bright));

        hpBar = bossPanel.Add(new SegmentBar(new(40, 88, room.W - 80, 58)));
        bossSpSlider = bossPanel.Add(new Bar(new(40, 164, room.W - 80, 24), "violet"));
        stateGrid = bossPanel.Add(new StateHUD(new(24, 220, room.W - 48, 60), 10));
        uiTrans = Add(new Control { Area = new(980, BelowPanel, 1000, 700) });
    }
}
