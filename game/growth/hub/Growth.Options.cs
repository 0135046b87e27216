namespace Scene;

public partial class Growth
{
    OptionDialog? rolling;

    /// <summary>In its open window the guide shows the way to the first option.</summary>
    Control? OptionWanted => rolling is { Destroyed: false } && Tutorial.Asks(Tutorial.Mission.GetAcceOption) ? rolling.Answer : null;

    /// <summary>All slots of a treasure, those too that its next levels open.</summary>
    Control LayOptions(Control on, Area room, int columns, OptionHolder holder, int[] opens, Func<int> level, Func<int, string> need, Func<int> set)
    {
        var all = on.Add(new Control { Name = "Slots", Area = room });
        foreach (var (cell, slot) in all.Inside.Grid(columns, (opens.Length + columns - 1) / columns, 14, 12).Take(opens.Length).Select((cell, i) => (cell, i)))
        {
            var panel = all.Add(new OptionPanel(cell) { Name = $"Slot{slot}", Tap = () => Button_OptionPopup(set(), slot) });
            var dot = panel.Add(new Dot(cell.W - 12, 8));
            panel.SetLockText(need(opens[slot]));
            Live(() =>
            {
                bool open = level() >= opens[slot];
                var option = holder[set(), slot];
                panel.IsLock = !open;
                panel.IsHigh = open && holder.IsHigh(option);
                panel.SetStat(holder.Stat(set(), slot, option));
                panel.Off($"<icon=Sign/lock> {need(opens[slot])}", !open);
                dot.Active = slot == CalledPlace(holder, set(), opens, level()); // the set that is shown will be in use
            });
        }
        return all;
    }

    void Button_OptionPopup(int set, int place)
    {
        Click();
        Now.Throw(set, place);
    }

    void OpenOption(int set, int place)
    {
        Open(rolling = new OptionDialog(this, OptionHolder.Of(MainMenu)!, set, place));
        rolling.Hold();
    }

    /// <summary>The program ended while dice lay there: their question comes first.</summary>
    void AskAgain()
    {
        if (Data.ThrownOption is not { } thrown) return;
        if (thrown.Tab == MainMenu) Now.Throw(thrown.Set, thrown.Place); else Data.ThrownOption = null; // its tab is shut by now
    }
}
