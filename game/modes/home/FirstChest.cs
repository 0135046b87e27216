/// <summary>A chest beside the first fight that can hardly wait to be opened.</summary>
sealed class FirstChest : Veil
{
    readonly Controller.SkeletonControllerUI startRig;
    readonly Control asking;
    readonly Rays rays;
    readonly Button button;
    readonly Finger finger;

    public FirstChest(Action open) : base(Ink.Clear)
    {
        (Name, Active, Tap) = ("FirstChest", true, open);
        var middle = Add(new Control { Size = Canvas.Design, Pin = Pin.Middle });
        rays = middle.Add(new Rays(640, 740, 1250, alpha: .5f));
        startRig = middle.Add(new Controller.SkeletonControllerUI("StartChest") { Area = new(640, 1000, 0, 0), Zoom = 2.6f });
        startRig.SetLoopAnimation("Idle", 1);
        asking = middle.Add(new Control { Size = Canvas.Design });
        asking.Add(new Ribbon(Word.Label.Start_Chest, 640, 130, 1200, 66));
        button = asking.Add(new Button(new(340, 1090, 600, 160), Deed.Yes, Word.Label.Open, em: 72) { Name = "Open", Tap = open });
        button.Add(new Dot(624, 12));
        finger = asking.Add(new Finger());
    }

    protected override void Start()
    {
        finger.PointAt(button);
        World!.Keys.Focus = button;
    }

    /// <summary>The lid flies open; what happens then comes with the clip.</summary>
    public void Open(Action next)
    {
        (Enabled, asking.Active) = (false, false);
        Sound.PlaySfx(Sound.SFX.Cast_Light2);
        bool done = false;
        startRig.SetAnimation("Idle1", 1, name =>
        {
            if (name == "Attack") rays.ScaleTo(1.5f, .3);
            else if (name == "Sound") Sound.PlayUI(Sound.UI.UI_GradeUpSound);
            else if (name == "End") Once();
        }, Once);
        if (startRig.AnimationName == "") Once(); // its picture is missing

        void Once()
        {
            if (done) return;
            done = true;
            next();
        }
    }
}
