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
        rays = middle.Add(new Rays(480, 760, 1150, alpha: .5f));
        startRig = middle.Add(new Controller.SkeletonControllerUI("StartChest") { Area = new(480, 1010, 0, 0), Zoom = 2.2f });
        startRig.SetLoopAnimation("Idle", 1);
        asking = middle.Add(new Control { Size = Canvas.Design });
        asking.Add(new Ribbon(Word.Label.Start_Chest, 480, 220, 900, 54));
        button = asking.Add(new Button(new(210, 1090, 540, 150), Deed.Yes, Word.Label.Open, em: 66) { Name = "Open", Tap = open });
        button.Add(new Dot(526, 12));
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
            else if (name == "Sound")
            {
                Sound.PlayUI(Sound.UI.UI_GradeUpSound);
                Add(new Fill { Size = Canvas.Design, Pin = Pin.All, Ink = "#fff2cc", Alpha = 0 }).FadeTo(.85f, .6, Ease.In); // its light fills the picture
            }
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
