public partial class GameUI
{
    const int Steps = 3;
    static readonly Area plate = new(980, 24, 740, 92);

    readonly Control road;
    readonly White stageText, timeText;
    readonly Picture stageElementIcon;
    readonly Knob autoButton, fastAutoButton;
    readonly Bar stepProcess;
    readonly List<StepIcon> stepIconList = [];

    /// <summary>The campaign shows its steps and the way to other stages; every other fight its time and the way out.</summary>
    public GameUI(bool isStage)
    {
        (Size, Pin) = (Canvas.Design, Pin.All);
        (isTimeActive, isGageActive) = (!isStage, isStage);

        road = Dock(Pin.Top);
        road.Add(new Glass(plate) { Solid = false });
        stageElementIcon = road.Add(new Picture { Area = new(984, 22, 92, 92), Active = false });
        var name = plate;
        name.CutLeft(84); // the sign
        name.CutRight(isStage ? 4 : 130); // the time
        stageText = road.Add(new White(name, "", 46, Side.Centre));
        timeText = road.Add(new White(plate.In(34, 0), "", 46, Side.Right, Theme.Bright) { Active = false });

        stepProcess = road.Add(new Bar(new(1090, 134, 540, 24), "gold") { Active = isStage });
        for (int i = 0; i < Steps && isStage; i++) stepIconList.Add(road.Add(new StepIcon(1090 + i * 270, 146, i)));

        var ways = Dock(Pin.Top);
        autoButton = ways.Add(new Knob(1786, 70, 92, Deed.Plain, "Sign/up", Word.Label.Battle_Advance)
        {
            Name = "Auto", Tap = Button_AutoButton, Tells = isStage ? TellAdvance : null, // it loses its name later
        });
        fastAutoButton = ways.Add(new Knob(1786, 206, 92, Deed.Plain, "Sign/fast", Word.Label.Battle_Fast)
        {
            Name = "FastAuto", Tap = Button_AutoFastButton,
        });
        if (isStage)
            ways.Add(new Knob(1912, 70, 92, Deed.Plain, "Sign/map", Word.Label.Menu_Stage) { Name = "Stages", Tap = Button_MoveButton })
                .Add(new RedDot(RedDot.Type.Stage_Stat, 82, 10, 30));
        else Dock(Pin.Top | Pin.Right).Add(new Knob(2872, 196, 104, Deed.Warn, "Sign/back", Word.Name.Exit) { Name = "Leave", Tap = Button_ExitButton });
    }

    static void TellAdvance(Vector2 pixel, Control knob) =>
        Popup.ActiveInfoPopup(Assets.Sprite("Sign/up"), Word.GetLabel(Word.Label.Battle_Advance), "", Word.GetSentence(Word.Sentence.Popup_AutoStageDis), pixel, knob);

    Control Dock(Pin pin) => Add(new Control { Size = Canvas.Design, Pin = pin });

    /// <summary>One of the steps along the bar; the last is the boss.</summary>
    sealed class StepIcon : Picture
    {
        public StepIcon(float x, float y, int index)
        {
            Area = new(x - 27, y - 27, 54, 54);
            if (index == Steps - 1) Add(new Picture { Piece = "Menu/Leader", Area = new Area(0, -3, 54, 54).Inner(38, 38) });
            else Add(new White(new(0, -2, 54, 54), $"{index + 1}", 32, Side.Centre, rim: "#8a3c10"));
            IsReached = false;
        }

        public bool IsReached { get => Piece == "round-yes"; set => Piece = value ? "round-yes" : "round-plain"; }
    }
}
