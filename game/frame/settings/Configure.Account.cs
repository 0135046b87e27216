using static Single.Word.Label;

namespace Scene;

/// <summary>Whose adventure it is.</summary>
public partial class Configure
{
    void AccountPage(Control on, Area room)
    {
        Portrait(on, room.CutLeft(700, 50));
        if (Cloud.CanLink && !Data.IsOwnerLinked)
        {
            var link = on.Add(new Card(room.CutTop(270, 24), "card-ready", 34));
            var inside = link.Room;
            link.Add(new Lines(inside.CutTop(56, 16), Word.Sentence.Popup_GuestWarning3, 42, loud: true));
            foreach (var (place, way) in inside.Columns(Cloud.Ways.Count, 24).Zip(Cloud.Ways))
                link.Add(new Button(place, Deed.No, Word.GetLoginName(way), em: 46) { Name = $"{way}", Tap = () => Button_Link(way) });
        }
        if (PushManager.Exist)
        {
            var push = on.Add(SwitchRow(room.W, Setting_Push, Notifies, _ => Button_ChangeNotification(), 126));
            push.At = room.CutTop(126, 24).At;
        }

        var foot = room.CutBottom(116, 24);
        var remove = on.Add(new Button(foot.CutRight(560), Deed.Warn, Word.Info.Popup_RemoveAccount, em: 44) { Name = "RemoveAccount", Tap = OpenRemove });
        Live(() => remove.Off(Word.Sentence.Popup_RemoveNeedsServer, !Cloud.CanRemove));
        on.Add(new Button(foot.CutLeft(400), Deed.Plain, Word.Name.Exit, em: 44) { Name = "Exit", Tap = Button_Exit });
        if (Data.IsOwnerLinked)
            on.Add(new Button(foot, Deed.No, Word.Info.Popup_Logout, em: 44) { Name = "Logout", Tap = Button_Logout });

        var entries = Entries().ToArray();
        int rows = (entries.Length + 2) / 3;
        if (!Service.IsThere) Alone(on, rows == 0 ? room : room.CutTop(room.H * .46f, 22));
        room = room.Inner(MathF.Min(room.W, entries.Length * 700), MathF.Min(room.H, rows * 440));
        foreach (var (cell, (icon, name, open)) in room.Grid(Math.Min(3, entries.Length), rows, 22, 22).Zip(entries))
        {
            var card = on.Add(new Entry(cell, icon, name) { Name = $"{name}" });
            card.Tap = () => { Click(); open(); };
        }
    }

    /// <summary>Where the adventure of somebody lies who plays by himself, and what a server would bring him.</summary>
    static void Alone(Control on, Area at)
    {
        var card = on.Add(new Card(at, pad: 34) { Name = "Alone" });
        var room = card.Room;
        card.Add(new Text(room.CutTop(60, 4), Setting_HereDis, 48, loud: true));
        card.Add(new Text(room.CutTop(50, 20), Setting_ServerDis, 38, ink: Theme.Soft));
        (string Icon, Word.Label Name)[] more = [("Menu/Collection", Setting_Computers), ("Menu/Rank", Menu_Rank), ("Menu/Chat", Menu_Chat)];
        var well = card.Add(new Well(room, 20));
        float size = MathF.Min(330, well.Room.H - 70);
        foreach (var (place, (icon, name)) in well.Room.Inner(room.W - 40, size + 70).Columns(3, 30).Zip(more))
        {
            var inside = place;
            well.Add(new Caption(inside.CutBottom(56, 14), name, 42));
            well.Add(new Picture { Sprite = Resource.GetLarge(icon), Area = inside.Inner(size, size) });
        }
    }

    /// <summary>What lies outside of the game is there as soon as it has an address, and coupons where there is a server.</summary>
    IEnumerable<(string Icon, Word.Label Name, Action Open)> Entries()
    {
        if (Service.IsThere) yield return ("Item/EquipChoiceTicket", Setting_Coupon, () => UseCoupon(""));
        if (TermsURL != "") yield return ("Menu/Mission", Setting_Terms, GoTerm1);
        if (PrivacyURL != "") yield return ("Skill/Passive/Defense", Setting_Privacy, GoTerm2);
        if (HelpURL != "") yield return ("Menu/Chat", Setting_Help, Cloud.HelpDesk);
        if (CommunityURL != "") yield return ("Menu/Party", Setting_Community, () => Browse(CommunityURL));
    }

    /// <summary>A picture above its name, or the name alone.</summary>
    sealed class Entry : CardButton
    {
        public Entry(Area area, string icon, Words name, bool chosen = false) : base(area, chosen, 22)
        {
            var room = Room;
            Add(new Caption(icon == "" ? room : room.CutBottom(56, 8), name, icon == "" ? 50 : 42));
            float size = MathF.Min(220, room.Square.W); // larger it would blur
            Add(new Picture { Piece = icon, Area = room.Inner(size, size) });
        }
    }

    /// <summary>The system may have been told otherwise meanwhile.</summary>
    static bool Notifies()
    {
        if (AppPush == 1 && !PushManager.GetNotificationPermission()) AppPush = 0;
        return AppPush == 1;
    }

    static void Portrait(Control on, Area at)
    {
        var land = on.Add(new Vista(at, "Stage_Nature_0", -10, 24, .7f));
        land.Stand("Mage", $"{(Mage.Skin)Data.CostumeIndex}", 260, 2.25f, -20);
        string server = Host.Now.Name;
        var plate = on.Add(new Glass(at.In(30).CutBottom(server == "" ? 140 : 186), pad: 18));
        var lines = plate.Room;
        if (server != "") plate.Add(new Lines(lines.CutBottom(42, 4), server, 36, Side.Centre, Theme.Faint, rim: Theme.Rim) { Name = "Server" });
        if (Cloud.Uid != "") plate.Add(new White(lines.CutTop(54, 4), Cloud.Uid, 44, Side.Centre) { Name = "Uid" });
        // only the server knows by what he is linked
        Words account = !Data.IsOwnerLinked ? Setting_Guest : Cloud.LoginType.Count > 0 ? Cloud.GetLoginName(Cloud.LoginType) : Title_Offline;
        plate.Add(new White(lines, account, 36, Side.Centre, Theme.Faint, thick: .1f));
    }

    void OpenLanguages()
    {
        var window = new Dialog(Setting_Language, 1600, 960) { Name = "Languages" };
        var all = Enum.GetValues<Word.Language>().Where(language => language is > Word.Language.None and < Word.Language.NumOf);
        foreach (var (cell, language) in window.Room.Grid(2, 4, 30, 24).Zip(all))
        {
            var card = window.Add(new Entry(cell, "", Word.GetLanguageName(language), language == Word.language) { Name = $"{language}" });
            card.Tap = () => Button_ChangeLanguage(language);
        }
        AppearPopup(window);
    }

    void OpenRemove()
    {
        Click();
        var window = new Dialog(Word.Info.Popup_RemoveAccount, 1400, 780) { Name = "Remove", Danger = true };
        var go = window.Deeds(Word.Info.Popup_RemoveAccount, Button_Remove, Word.Name.Cancel);
        go.Off(Word.Sentence.Popup_NeedTick);
        window.Add(new Agreement(window.Room.CutBottom(110, 24), Title_Understand, yes => go.Off(Word.Sentence.Popup_NeedTick, !yes))
        {
            Name = "Understand",
        });
        window.Say(Word.GetWordDis(Word.Info.Popup_RemoveAccount), 40);
        AppearPopup(window);
    }
}
