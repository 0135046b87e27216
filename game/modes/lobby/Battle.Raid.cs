namespace Scene;

/// <summary>The raid: who leads it, and what was won once comes for a ticket, without a fight.</summary>
public partial class Battle
{
    static global::Game.AssaultManager.Info Raid => (global::Game.AssaultManager.Info)GetStepInfo(Mode.Assault, GetStep(Mode.Assault));

    /// <summary>For each ticket.</summary>
    public static int RaidSweep => Raid.sweepReward;

    void Button_AssaultSweepPopup(Mode mode)
    {
        Click();
        int each = RaidSweep, most = GetTicketCount(mode);
        if (each < 1 || most < 1) return;
        var window = new Dialog(Word.Label.Skip, 1300, 780, closes: true) { Name = "Raid" };
        int times = 1;
        window.Deeds(Word.Name.Confirm, () => { ClosePopup(); Sweep(times); });
        var inside = window.Room;
        var prize = window.Add(new Control { Area = inside.CutTop(230, 20) });
        if (most > 1) window.Add(new Amount(inside.Inner(inside.W, 100), 1, most, 1, many => { times = (int)many; ShowPrize(); }) { Name = "Amount" });
        ShowPrize();
        AppearPopup(window);

        void ShowPrize()
        {
            prize.Clear();
            prize.Add(new ItemUI(prize.Inside.Inner(220, 220), Gift.Of(Item.Name.LightCrystal, each * times).Show()));
            prize.Add(new Text(prize.Inside.In(40, 0), $"<icon=Menu/Key> {times} / {most}", 60, Side.Right, Theme.Price, loud: true));
        }
    }

    void Sweep(int times)
    {
        int tickets = GetTicketCount(Mode.Assault);
        if (times > tickets) { Popup.Refuse(Word.Sentence.Popup_NoTicket); return; }
        SetTicket(Mode.Assault, tickets - times);
        LayMenu();
        Got(.5f, [Gift.Of(Item.Name.LightCrystal, RaidSweep * times).Give()]);
    }

    void LayRaid(Area room)
    {
        var frame = hall!.Add(new Sheet(room, 26));
        var view = frame.Add(new Vista(frame.Room, PlaceOf(Mode.Assault), 40, 14, .75f));
        float size = MathF.Min(view.Height / 1180, view.Width / 1500);
        // the captain in front, in the middle
        foreach (var (who, aside, above, zoom) in ((string, float, float, float)[])[(Raid.boss1, -.3f, .26f, 1.2f), (Raid.boss2, .3f, .26f, 1.2f), (Raid.boss3, 0, .12f, 1.3f)])
            view.Stand(who, null, view.Height * above, size * zoom, view.Width * aside);
        view.Add(new Ribbon(Word.GetName(Tool.ToEnum<Word.Name>($"Battle_Assault_{Raid.backGround + 1}")), view.Width / 2, 24, MathF.Min(760, view.Width), 56));
    }
}
