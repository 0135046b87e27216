using Controller;
using Skill;
using static Single.Word.Label;

namespace Scene;

public partial class CharacterSkill
{
    Tabs? tabs;
    Control? list, detail;
    Button? deed;
    PracticeYard? yard;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Skill, Button_CloseScene));
        var side = room.CutLeft(336, 0);
        var awake = on.Add(new Button(side.CutBottom(128).Inner(300, 128).Moved(-18, 0), Deed.Plain, Skill_Awake, "Menu/Star", 38) { Name = "Awake", Tap = OpenAwake });
        Live(() => awake.IsDot = StatInfoPanel.IsStatActive(Logic.BuffStat.Awake));
        Tab[] kinds = [new("Menu/Skill", Skill_Active), new("Skill/Passive/Defense", Skill_Passive), new("Skill/Special/BigBang", Skill_Special)];
        var sheet = on.Add(new Sheet(room.CutLeft(room.W * .465f, 30)));
        tabs = on.Add(new Tabs(side.In(0, 18), kinds, (int)skillMenu, Button_SelectMenu, 132, 24) { Name = "Tabs" });
        Live(() =>
        {
            tabs.SetDot((int)Menu.Active, skillMenu != Menu.Active && RedDot.RedDotCheck(RedDot.Type.Skill_Active));
            tabs.SetDot((int)Menu.Passive, skillMenu != Menu.Passive && RedDot.RedDotCheck(RedDot.Type.Skill_Passive));
            tabs.SetDot((int)Menu.Special, skillMenu != Menu.Special && RedDot.RedDotCheck(RedDot.Type.Skill_Special));
        });
        list = sheet.Add(new Control { Name = "List", Area = sheet.Room });
        LayList();

        var frame = on.Add(new Sheet(room.CutTop(MathF.Min(590, room.H * .48f), 26), Vista.Mat));
        yard = frame.Add(new PracticeYard(frame.Room));
        detail = on.Add(new Sheet(room) { Name = "Detail" });
        LayDetail();
    }

    void LayList() => Fill(list!, () =>
    {
        int count = Trick.CountOf(skillMenu);
        foreach (var (row, i) in list!.Inside.Rows(count, count > 5 ? 14 : 20).Select((row, i) => (row, i)))
            list.Add(new Row(row, new(skillMenu, i), this) { Name = $"{i}", Tap = () => Button_SelectSkill(i) });
    });

    /// <summary>A skill with its level, and whether it goes along.</summary>
    sealed class Row : CardButton
    {
        public Row(Area area, Trick skill, CharacterSkill screen) : base(area, pad: 20)
        {
            var room = Room;
            float small = MathF.Min(1, room.H / 150);
            var icon = Add(new Picture { Area = room.CutLeft(room.H, 28) });
            if (skill.Menu == Menu.Active) Add(new Picture { Sprite = Resource.GetElementIcon(ActiveSkill.GetSkillElement(skill.Spell)), Area = room.CutRight(96, 20).Inner(96, 96) });
            var taken = Add(new Tag(Word.Name.InEquip, room.Right, room.MidY, 34, true, Side.Right));
            room.CutRight(taken.Width, 20);
            var name = Add(new Caption(room.CutTop(66 * small, 4), "", 46 * small, Side.Left));
            var level = Add(new Text(room.CutTop(44 * small, 8 * small), "", MathF.Max(30, 36 * small), ink: Theme.Soft));
            var bar = Add(new Bar(room.CutTop(24 * small, 0).CutLeft(MathF.Min(430, room.W)), "violet", paper: true));
            var dot = Add(new Dot(Width - 12, 8));
            screen.Live(() =>
            {
                (icon.Sprite, icon.Alpha) = (skill.Icon, skill.IsLearned ? 1 : .55f);
                name.Text = skill.Title;
                level.Text = skill.IsLearned ? Word.GetLevel(skill.Level) : Word.GetLabel(Skill_NotLearned);
                bar.ShareTo((skill.Level + 1f) / skill.Levels);
                dot.Active = skill.IsOpen || screen.IsStronger(skill);
                taken.Active = skill.Menu == Menu.Active && skill.Spell == screen.tempPartySkill;
                Chosen = skill.Index == skillIndex;
            });
        }
    }

    void LayDetail() => Fill(detail!, () =>
    {
        var skill = Chosen;
        var room = ((Sheet)detail!).Room;
        var foot = room.CutBottom(128, 16);
        deed = detail.Add(new Button(foot.CutRight(MathF.Min(500, foot.W * .42f), 24), Deed.Yes, skill.IsLearned ? Upgrade : Skill_Learn, skill.IsLearned ? "Sign/up" : "", 50)
        {
            Name = "Grow", Tap = skill.IsLearned ? OpenGrowth : Button_Grow,
        });
        if (skill.IsLearned && skill.Menu == Menu.Active)
        {
            var choose = detail.Add(new Button(foot.CutRight(MathF.Min(330, foot.W * .5f), 24), Deed.No, Choose, em: 44) { Name = "Choose", Tap = Button_PartySkill });
            Live(() =>
            {
                choose.Off(Word.Name.InEquip, skill.Spell == tempPartySkill);
                choose.IsDot = IsStronger(skill);
            });
        }
        if (skill.Menu == Menu.Special) { if (!skill.IsFull) detail.Add(new Lines(foot, Word.GetSpecialSkillOpenDis(skill.Instinct, skill.Level + 1), 34, ink: Theme.Soft, middle: true)); }
        else Live(detail.Add(new PieceCost(foot, skill.Cost)).UpdatePanel);
        Live(() =>
        {
            deed!.IsDot = skill.IsOpen;
            deed.Deed = skill.IsOpen ? Deed.Yes : Deed.No;
            deed.Off(WhyNot(skill), skill.IsLearned ? skill.IsFull : !skill.IsOpen); // what the next level brings can be read before it can be paid
        });
        var info = detail.Add(new SkillInfoUI(room, 42));
        skill.Show(info, Math.Max(0, skill.Level));
        info.IsLock = !skill.IsLearned;
    });

    static Words WhyNot(Trick skill) => skill.IsFull ? Word.Sentence.Popup_NoFurther
        : skill.Menu == Menu.Special ? Word.GetSpecialSkillOpenDis(skill.Instinct, skill.Level + 1) : Equipment.RefusalOf(skill.Cost) ?? Word.Sentence.Popup_NoEquip;

    void Cast() => yard?.Cast(Chosen.Spell, Math.Max(0, Chosen.Level));

    void Celebrate(bool learns)
    {
        if (list?.Find<Control>($"{skillIndex}") is not { } row) return;
        row.Add(new SkeletonControllerUI("UpgradeFlash") { Area = new(row.Height / 2, row.Height / 2, 0, 0), Zoom = 1.4f }).Burn(learns ? "Effect" : "Effect3");
        row.Punch(.04f, .2);
    }

    // ---- what the next level brings
    void OpenGrowth()
    {
        Click();
        var skill = Chosen;
        var window = new NextLevel(Button_Grow, (info, next) => skill.Show(info, skill.Level + next), 980);
        window.Yes.Off(WhyNot(skill), !skill.IsOpen);
        if (skill.Menu == Menu.Special) window.Add(new Lines(window.Price, Word.GetSpecialSkillOpenDis(skill.Instinct, skill.Level + 1), 38, Side.Centre, Theme.Soft, middle: true));
        else window.Add(new PieceCost(window.Price, skill.Cost, centred: true));
        AppearPopup(window);
    }

    /// <summary>All levels together open lasting damage, milestone by milestone.</summary>
    void OpenAwake()
    {
        Click();
        const float cell = 270, gap = 22;
        var rows = Logic.awakeLevelAtkList;
        int total = Logic.TotalSkillCount, reached = rows.TakeWhile(row => row.count <= total).Count();
        var window = new Dialog(Skill_Awake, 1900, 900) { Name = "Awakening" };
        window.Add(new Text(window.Room.CutTop(60, 14), Word.GetTotalAwakeCount(total), 50, loud: true));
        window.Add(new StatInfoPanel(window.Room.CutTop(150, 30), Logic.BuffStat.Awake, UpdateScene));

        var scroll = window.Add(new Scroll { Area = window.Room, Across = true });
        scroll.Inner.Size = new(rows.Count * (cell + gap) - gap, window.Room.H);
        float step = cell + gap, full = scroll.Inner.Width - cell;
        scroll.Inner.Add(new Bar(new(cell / 2, 38, full, 36), "gold", rows.Count < 2 ? 1 : Math.Clamp((reached - .5f) / (rows.Count - 1), 0, 1), paper: true));
        for (int i = 0; i < rows.Count; i++)
        {
            bool open = i < reached;
            var mark = scroll.Inner.Add(new Picture { Piece = open ? "round-yes" : "round-off", Area = new(i * step + cell / 2 - 56, 0, 112, 112) });
            mark.Add(new White(new(0, -6, 112, 112), $"{rows[i].count}", 42, Side.Centre, rim: open ? "#8a3c10" : "#7a6a92"));
            var card = scroll.Inner.Add(new Card(new(i * step, 130, cell, window.Room.H - 160), open ? "card-ready" : "card-done", 16));
            var room = card.Room;
            card.Add(new Text(room.CutBottom(90, 0), $"+{Tool.NumberToString((float)rows[i].value, -1)}%", 54, Side.Centre, open ? Theme.Good : Theme.Soft, true));
            card.Add(new Lines(room, Word.GetStatName(Logic.StatName.AwakeDamage), 34, Side.Centre, open ? Theme.Ink : Theme.Soft, true, true));
        }
        AppearPopup(window);
        scroll.Offset = Math.Max(0, reached - 3) * step;
    }
}
