public partial class PlayerUI
{
    readonly White playerNameText, playerServerText;
    readonly Engine.Button pen;
    readonly Dot playerNameDot;
    readonly Tag playerLevelText;
    readonly Picture playerSkinIcon;
    readonly Bar playerExpSlider, playerHpSlider;

    public PlayerUI()
    {
        (Size, Pin) = (Canvas.Design, Pin.Left | Pin.Top);
        Add(new Glass(new(32, 28, 690, 150)) { Solid = false });
        Add(new Picture { Piece = "slot-S", Area = new(26, 20, 166, 166) });
        playerSkinIcon = Add(new Picture { Area = new Area(26, 18, 166, 166).Inner(134, 134) });
        playerLevelText = Add(new Tag("1", 109, 182, 38, true, Side.Centre));

        playerNameText = Add(new White(new(216, 32, 300, 60), "", 42));
        pen = Add(new Engine.Button { Name = "Rename", Area = new(0, 32, 60, 60), Tap = Button_NickName });
        pen.Add(new Picture { Piece = "Sign/pen", Area = pen.Inside.Inner(34, 34), Alpha = .8f });
        playerNameDot = pen.Add(new Dot(50, 10, 28));
        playerServerText = Add(new White(new(520, 32, 180, 60), "", 28, Side.Right, Theme.Faint, thick: .12f));

        playerHpSlider = Add(new Bar(new(212, 92, 488, 40), "green", 1, em: 29));
        playerExpSlider = Add(new Bar(new(212, 140, 488, 24), "gold", em: 24));
        (playerExpSlider.Label.Side, playerExpSlider.Label.RimSize) = (Side.Right, .2f);
    }
}
