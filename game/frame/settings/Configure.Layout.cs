using static Single.Word.Label;

namespace Scene;

public partial class Configure
{
    /// <summary>The least: they grow into the room that there is.</summary>
    const float Tall = 140;

    Control? content;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Configure, Button_CloseScene));
        var side = room.CutLeft(336, 0).In(0, 18);
        on.Add(new Sheet(room));
        Tab[] tabs = [new("Menu/Configure", Setting_Game), new("Menu/Mage", Setting_Account)];
        on.Add(new Tabs(side, tabs, (int)menuIndex, Button_SetMenu, 140, 26) { Name = "Tabs" });
        content = on.Add(new Control { Name = "Content", Area = room });
        LayMenu();
    }

    void LayMenu() => Fill(content!, () =>
    {
        var room = content!.Inside.In(52);
        if (menuIndex == Menu.Game) GamePage(content, room); else AccountPage(content, room);
    });

    void GamePage(Control on, Area right)
    {
        var left = on.Add(new Strip { Name = "Left", Area = right.CutLeft(right.W / 2 - 30, 60), Down = true });
        float wide = left.Width;
        left.Add(Language(wide));
        left.Add(Heading(wide, Setting_Sound));
        // nobody speaks any other language
        foreach (var sound in Loudness.All)
            if (sound.Name != Setting_Voice || Word.language == Word.Language.Korean) Live(left.Add(new Volume(wide, sound)).Show);
        left.Add(Heading(wide, Setting_Picture, 100));
        left.Add(Choice(wide, Setting_Quality, [Setting_Low, Setting_Medium, Setting_High], GraphicsIndex, Button_Graphic));
        left.Add(Choice(wide, Setting_Frame, ["30", "60", "120", "300"], MaxFrameIndex, Button_Frame));

        var other = on.Add(new Strip { Name = "Right", Area = right, Down = true });
        other.Add(Heading(wide, Setting_Battle));
        other.Add(SwitchRow(wide, Setting_Shake, () => Data.IsScreenShake, yes => Data.IsScreenShake = yes));
        var numbers = other.Add(SwitchRow(wide, Setting_Damage, () => Data.IsDamageFont, yes => Data.IsDamageFont = yes));
        Live(() => numbers.Active = GraphicsIndex > 0); // the weakest shows none anyway
        other.Add(SwitchRow(wide, Setting_Fly, () => Data.IsKillBlowAway, yes => Data.IsKillBlowAway = yes));
        var missions = other.Add(SwitchRow(wide, Setting_Mission, () => Data.IsHideMissions, yes => Data.IsHideMissions = yes));
        Live(() => missions.Active = Tutorial.CanHide);
        var skills = other.Add(new Card(new(0, 0, wide, 244), pad: 36) { Grows = true });
        var room = skills.Room;
        skills.Add(new Caption(room.CutTop(56, 16), Setting_Skill, 40, Side.Left) { Pin = Pin.Left });
        skills.Add(new Segments(room.Inner(room.W, 100), [All, Menu_Mage, Menu_Dragons], Data.AutoIndex, Button_Auto, 38) { Name = "Auto", Pin = Pin.Left });
    }

    /// <summary>First of all: whoever can't read the rest finds it by its own name.</summary>
    CardButton Language(float wide)
    {
        var row = new CardButton(new(0, 0, wide, Tall), pad: 0) { Name = $"{Setting_Language}", Grows = true, Tap = () => { Click(); OpenLanguages(); } };
        var room = row.Inside.In(40, 16);
        row.Add(new Picture { Piece = "Menu/Collection", Area = room.CutLeft(92, 26).Inner(92, 92), Pin = Pin.Left });
        row.Add(new Picture { Piece = "Sign/+next", Area = room.CutRight(44, 20).Inner(44, 44), Alpha = .6f, Pin = Pin.Left });
        row.Add(new Text(room.CutRight(400, 24), Word.GetLanguageName(Word.language), 44, Side.Right, Theme.Price, loud: true) { Pin = Pin.Left });
        row.Add(new Caption(room, Setting_Language, 40, Side.Left) { Pin = Pin.Left });
        return row;
    }

    static Text Heading(float wide, Words words, float tall = 64) => new(new(0, 0, wide, tall), words, 50, loud: true);

    /// <summary>A row: its name, and room for what one sets.</summary>
    static Card Row(float wide, Word.Label name, float share, out Area room, float tall = Tall)
    {
        var card = new Card(new(0, 0, wide, tall)) { Name = $"{name}", Grows = true };
        room = card.Inside.In(40, 16);
        card.Add(new Caption(room.CutLeft(room.W * share, 24), name, 40, Side.Left) { Pin = Pin.Left });
        return card;
    }

    static Card Choice(float wide, Word.Label name, Words[] of, int chosen, Action<int> changed)
    {
        var row = Row(wide, name, .4f, out var room);
        row.Add(new Segments(room.Inner(room.W, 94), of, chosen, changed, 38) { Name = "Choice", Pin = Pin.Left });
        return row;
    }

    Card SwitchRow(float wide, Word.Label name, Func<bool> on, Action<bool> changed, float tall = 174)
    {
        var row = Row(wide, name, .78f, out var room, tall);
        var knob = row.Add(new Switch(room.Right - 132, room.MidY - 34, on(), yes => { Click(); changed(yes); }) { Name = "Switch", Pin = Pin.Left });
        Live(() => { if (knob.On != on()) knob.Set(on()); });
        return row;
    }

    /// <summary>A sound's row: muted or not, how loud, and that as a number.</summary>
    sealed class Volume : Card
    {
        readonly Loudness sound;
        readonly Round heard, muted;
        readonly Slide slide;
        readonly Text number;

        public Volume(float wide, Loudness sound) : base(new(0, 0, wide, Tall))
        {
            (Name, Grows, this.sound) = ($"{sound.Name}", true, sound);
            var room = Inside.In(40, 16);
            Add(new Caption(room.CutLeft(room.W * .24f, 24), sound.Name, 40, Side.Left) { Pin = Pin.Left });
            var speaker = room.CutLeft(90, 50);
            heard = Add(new Round(speaker, Deed.No, "Sign/sound") { Name = "Mute", Pin = Pin.Left, Tap = ToggleMute });
            muted = Add(new Round(speaker, Deed.Plain, "Sign/mute") { Name = "Unmute", Pin = Pin.Left, Tap = ToggleMute, Looks = new("round-off", "round-plain-hover") });
            (heard.Partner, muted.Partner) = (muted, heard);
            number = Add(new Text(room.CutRight(50, 50), "", 44, Side.Right, loud: true) { Pin = Pin.Left });
            slide = Add(new Slide(room) { Name = "Slide", Pin = Pin.Left, Most = 10, Step = 1 });
            slide.Changed = step => { Slider_SetVolume(sound, (int)step); Show(); };
        }

        void ToggleMute() { Button_SetMute(sound); Show(); }

        public void Show()
        {
            slide.Set(sound.Chosen);
            (heard.Active, muted.Active) = (!sound.Mute, sound.Mute);
            (number.Text, slide.Colour) = ($"{sound.Chosen}", sound.Mute ? "violet" : "coral");
        }
    }
}
