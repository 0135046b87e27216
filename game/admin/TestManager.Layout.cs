using static Single.Word.Label;

namespace Single.Manager;

/// <summary>Small and dense: it covers as little as it can of what is tested, and can be dragged away.</summary>
public sealed partial class TestManager
{
    const int Columns = 4, Lines = 5;
    const float Line = 84, Gap = 12, Pad = 36;
    static readonly Words[] menus = [Menu_Bag, Setting_Battle, Menu_Growth, Setting_Game];

    readonly Round mainButton;
    readonly Movable testMainPanel;
    readonly Segments tabs;
    readonly Control testGrid, ready, testFieldPanel;
    readonly Caption name;
    readonly Field field;
    readonly Tag sign;
    readonly List<(Row Row, Button Button)> testButtonList = [];

    public TestManager()
    {
        (Name, Depth) = ("Test", 960); // over the screens and their panels, under questions
        sign = Add(new Tag(Rule.Test_Borrowed, 1820, Design.Y - 19, 25, warm: true, Side.Right) { Name = "Borrowed", Pin = Pin.Bottom, Active = false });
        mainButton = Add(new Round(new(744, 22, 84, 84), Deed.Plain, "Sign/star") { Name = "TestButton", Tap = Button_OpenMenu });

        testMainPanel = Add(new Movable { Name = "TestPanel", Piece = "sheet", Size = new(1480, 2 * Pad + (Lines + 2) * (Line + Gap) + Line - Gap), Active = false });
        var room = testMainPanel.Inside.In(Pad);
        var head = room.CutTop(Line, Gap);
        testMainPanel.Add(new Round(head.CutRight(Line, Gap), Deed.Warn, "Sign/close") { Name = "CloseTest", Tap = CloseMenu });
        tabs = testMainPanel.Add(new Segments(head, menus, 0, menu => Button_SelectMenu((Menu)menu)) { Name = "TestMenus" });

        var foot = room.CutBottom(Line, Gap);
        ready = testMainPanel.Add(new Control { Name = "Ready", Area = foot });
        foreach (var (cell, (label, act)) in ready.Inside.Columns(Ready.Length, Gap).Zip(Ready))
            ready.Add(new Button(cell, Deed.Yes, label, em: 34) { Name = $"{label}", Tap = () => Button_Ready(act) });

        testFieldPanel = testMainPanel.Add(new Control { Name = "TestField", Area = foot, Active = false });
        var line = testFieldPanel.Inside;
        name = testFieldPanel.Add(new Caption(line.CutLeft(400, 20), "", 34, Side.Right));
        testFieldPanel.Add(new Button(line.CutRight(220, Gap), Deed.Yes, Word.Name.Confirm, em: 34) { Name = "ConfirmTest", Tap = Button_Confirm });
        field = testFieldPanel.Add(new Field(line) { Name = "Number" });
        field.Entry.Sent = _ => Button_Confirm();
        field.Entry.Changed = _ => field.Wrong = "";
        testGrid = testMainPanel.Add(new Control { Name = "Cases", Area = room });
    }

    void LayCases()
    {
        World?.Hold();
        testGrid.Clear();
        testButtonList.Clear();
        foreach (var (cell, row) in testGrid.Inside.Grid(Columns, Lines, Gap, Gap).Zip(Rows[testMenu]))
            testButtonList.Add((row, testGrid.Add(new Button(cell, Deed.Plain, row.Name, em: 30) { Name = $"{row.Case}", Tap = () => Button_SelectTest(row) })));
        ShowCases();
    }

    /// <summary>What asks for a number is blue, what is on shines.</summary>
    void ShowCases()
    {
        foreach (var (row, button) in testButtonList)
            (button.Deed, button.Text) = (row.Case == Case.DataReset ? Deed.Warn : row.IsOn?.Invoke() == true ? Deed.Yes : row.Asks != null ? Deed.No : Deed.Plain, $"{row.Name}");
    }

    void OpenFieldPanel()
    {
        (ready.Active, testFieldPanel.Active) = (false, true);
        var row = Of(caseIndex);
        (name.Text, field.Text) = ($"{row.Name}", "");
        (field.Wrong, field.Entry.Hint) = ("", RangeOf(row));
        World!.Keys.Focus = field.Entry;
    }

    void Button_CloseFieldPanel() => (ready.Active, testFieldPanel.Active) = (true, false);

    static string RangeOf(Row row) =>
        row.Asks?.Invoke() is { } limits ? Word.GetSplitDis(Rule.Test_Between, Short(limits.Least), Short(limits.Most)) : "";
    static string Short(double n) => n < 1e6 ? Tool.NumberToString(n) : Tool.UnitToString(n, false);
}
