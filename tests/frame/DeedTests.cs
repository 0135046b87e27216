using System.Text.Json;
using System.Text.RegularExpressions;
using Single;
using Single.Manager;
using Campaign = Game.StageManager;
using Rules = Scene.Battle;

namespace Tests.Frame;

/// <summary>What is pressed, won and reached, and what of the player's saved state changes by it.</summary>
public sealed class DeedTests : IDisposable
{
    readonly OwnPlayer player = new();
    readonly SortedSet<string> lines = new(StringComparer.Ordinal), forgotten = new(StringComparer.Ordinal);

    public void Dispose() => player.Dispose();

    /// <summary>Every screen of the gallery, every button that can be pressed there; a question is answered with yes.</summary>
    [Fact]
    public void Each_button_does_what_is_written()
    {
        Written.NeedsClips();
        foreach (var (name, make) in FitTests.Gallery(without: typeof(global::Game.Shows)).Concat(Alone))
        {
            var pressed = new HashSet<string>();
            while (make() is global::Game.Shows.Visit { At: Load.SceneName.Stage } visit && Press(visit, pressed)) { }
        }
        Assert.True(forgotten.Count == 0, string.Join("\n", forgotten));
        Written.Holds("frame/deeds.txt", lines);
    }

    /// <summary>The gallery shows these without a game around them.</summary>
    static IEnumerable<(string, Func<Node>)> Alone =>
    [
        .. from draw in Members.Of<Scene.RandomShop.Menu>() select Visit(Load.SceneName.RandomShop, () => Scene.RandomShop.randomMenu = draw),
        .. from screen in (Load.SceneName[])[Load.SceneName.Configure, Load.SceneName.Mission, Load.SceneName.LoginCheck] select Visit(screen),
    ];

    static (string, Func<Node>) Visit(Load.SceneName screen, Action? given = null) =>
        ($"{screen}", () => new global::Game.Shows.Visit(() => { Data.StageIndex = 1900; given?.Invoke(); }, () => CanvasUI.AddScene(screen)));

    /// <summary>One after the other, until one leads elsewhere, or to a part of the screen that hides the rest. True: there may be more.</summary>
    bool Press(Node visit, HashSet<string> pressed)
    {
        int before = pressed.Count;
        var world = new World();
        world.Root.Add(visit);
        Run(3);
        try
        {
            if (Top is not Scene.SceneUI screen) return false;
            bool window = screen.OnPopup; // what lies below it can't be reached
            foreach (var item in Members.Of<Item.Name>()) Item.SetItem(item, Math.Max(1e6, Item.GetItemCount(item)));
            foreach (var slot in Data.equipDictionary.Values)
                for (int piece = 0; piece < slot.countList.Count; piece++) if (slot.countList[piece] >= 0) slot.countList[piece] = Math.Max(50, slot.countList[piece]);
            Unpack(); // what was there already belongs to no deed
            screen.UpdateScene();
            while (Next(Buttons(screen, "").Where(button => window == button.Path.StartsWith("/Dialogs")).ToArray()) is { Button: { } button, Path: var path })
            {
                Dice.Seed(1);
                screen.StopTimeUpdate(); // what a deed forgets, the next second would put right
                Note($"{screen.sceneName}{path}", () =>
                {
                    button.Invoke();
                    for (int i = 0; i == 0 || Popup.IsBlocked && i < 10; i++) Run(.5); // also until a show is over
                    for (int i = 0; i < 2 && !window && (screen.OnPopup || Popup.IsActive); i++)
                    {
                        world.Input.Press(Key.Enter);
                        world.Input.Release(Key.Enter);
                        Run(1);
                    }
                    Unpack();
                });
                if (Top == screen && screen is not Scene.RandomShop) Compare($"{screen.sceneName}{path}", screen); // a draw covers it
                if (window || Top != screen) return true;
                for (int i = 0; i < 3 && screen.OnPopup; i++) { screen.ClosePopup(); Run(.2); }
                Popup.CancelPopUp();
                Run(.2);
            }
            return pressed.Count > before;
        }
        finally
        {
            App.End();
            world.Root.Destroy();
        }

        // deeds first, as the screen was found; then what chooses something else; then what turns the page: that one has deeds of its own
        (string Path, Engine.Button? Button) Next((string Path, Engine.Button Button)[] all)
        {
            string page = string.Join(' ', all.Select(one => one.Button.Above<Segments>()?.On).Distinct());
            return all.OrderBy(one => one.Button.Above<Segments>() != null ? 2 : one.Button is global::Button ? 0 : 1)
                .FirstOrDefault(one => pressed.Add(one.Button.Above<Segments>() != null ? one.Path : one.Path + page));
        }

        void Run(double seconds)
        {
            for (; seconds > 0; seconds -= .05)
            {
                GameManager.GameSpeed = 0; // the fight below would bring something, too
                world.Advance(.05);
            }
        }
    }

    /// <summary>Whatever looks otherwise once the screen looks anew and the stat sheet is added up had been forgotten by the deed.</summary>
    void Compare(string deed, CanvasUI screen)
    {
        var before = Seen().ToArray();
        screen.UpdateScene();
        Logic.UpdateLogic();
        var after = Seen().ToArray();
        if (!before.SequenceEqual(after)) forgotten.Add($"{deed}: {string.Join(", ", before.Except(after))} → {string.Join(", ", after.Except(before))}");

        IEnumerable<string> Seen() => Read(screen, "").Concat(Members.Of<Logic.StatName>().Select(stat => $"{stat} {Logic.playerMainStat.GetStatObject(stat)}"));

        static IEnumerable<string> Read(Node node, string path)
        {
            if (!node.Active) return [];
            path += $"/{node.Name}";
            return (node is Label label && !Regex.IsMatch(label.Text, @"\d:\d\d") ? [$"{path} {label.Text}"] : node is Dot ? [$"{path} calls"] : Enumerable.Empty<string>()).Concat(node.Children.SelectMany(child => Read(child, path)));
        }
    }

    static void Unpack()
    {
        foreach (var parcel in Data.shopProductList) Scene.Shop.GetProduct(parcel);
        Data.shopProductList.Clear();
    }

    static CanvasUI? Top => App.Scenes.Children.OfType<CanvasUI>().LastOrDefault();

    static IEnumerable<(string Path, Engine.Button Button)> Buttons(Node at, string path)
    {
        foreach (var child in at.Children)
        {
            if (!child.Active || child.Name is "Tabs" or "Back" or "Beside") continue;
            string here = child.Name is "" or "Rect" or "SafeArea" or "OverArea" or "Page" ? path : $"{path}/{child.Name}";
            if (child is Engine.Button { Enabled: true } button && here != path) yield return (here, button);
            foreach (var below in Buttons(child, here)) yield return below;
        }
    }

    // ---- what has changed
    const double Never = 1e6;

    void Note(string what, Action deed)
    {
        TimeManager.ResetDelayTime(TimeManager.DelayType.AutoSave, Never);
        var before = Owned();
        deed();
        var after = Owned();
        string change = string.Join(", ", from name in after.Keys.Union(before.Keys)
            let was = before.GetValueOrDefault(name, "") let now = after.GetValueOrDefault(name, "") where was != now select now == "" ? $"{name} gone" : Told(name, was, now));
        double waits = TimeManager.GetRemainDelayTime(TimeManager.DelayType.AutoSave);
        if (change != "") lines.Add($"{what}: {change}{(waits < Never - 60 ? $"; kept in {waits:0.#} s" : "")}");
    }

    /// <summary>Gold and stones follow the curves of growth: whoever moves those shall find no lines here.</summary>
    static string Told(string name, string was, string now)
    {
        string[] parts = name.Split('.');
        if (parts[0] == "ItemCountData") (name, was) = ($"{(Item.Name)int.Parse(parts[1])}", was == "" ? "0" : was);
        if (parts[0] == "LogData") name = $"{(Data.DataLog)int.Parse(parts[1])}";
        if (!double.TryParse(now, out double to) || !double.TryParse(was, out double from)) return $"{name} = {now}";
        return name is "Gold" or "Stone" ? $"{(to > from ? "more" : "less")} {name}" : $"{name} {to - from:+0.##;-0.##}";
    }

    static Dictionary<string, string> Owned()
    {
        var all = new Dictionary<string, string>();
        foreach (var one in JsonDocument.Parse(Data.ToJson()!).RootElement.EnumerateObject())
            if (one.Name is not ("ItemNewData" or "StoreBookedData" or "TimeData")) Read(one.Name, one.Value);
        return all;

        void Read(string name, JsonElement value)
        {
            if (value.ValueKind == JsonValueKind.Array) foreach (var (i, part) in value.EnumerateArray().Index()) Read($"{name}.{i}", part);
            else if (value.ValueKind == JsonValueKind.Object) foreach (var part in value.EnumerateObject()) Read($"{name}.{part.Name}", part.Value);
            else if (value.ValueKind == JsonValueKind.String && value.GetString() is ['[' or '{', ..] text) Read(name, JsonDocument.Parse(text).RootElement);
            else all[name] = value.ToString();
        }
    }

    /// <summary>What grows with the stages is told in what one of its crowd leaves.</summary>
    static string Told(Enum what, double count, GameManager.StageInfo stage) => $"{what}" switch
    {
        "Exp" => $"Exp of {count / stage.exp:0}", "Gold" => $"Gold of {count / stage.gold:0}", "Stone" => $"Stone of {count / stage.stone:0}", _ => $"{what} +{count:0}",
    };

    /// <summary>The first and the tenth step of each side mode, each mission, a draw of each kind, presents, absences, and whatever falls out of a monster.</summary>
    [Fact]
    public void Each_win_and_each_mission_pays_what_is_written()
    {
        foreach (var mode in Rules.Halls.Values.SelectMany(doors => doors).Where(mode => Logic.StepsOf(mode).Count > 1))
            foreach (int step in (int[])[0, 9])
            {
                Data.contentsDic[mode].step = step;
                Note($"{mode} {step + 1}", () => Rules.Win(mode, step));
                Note($"{mode}, a clip", () => Rules.ChargeTicket(mode));
            }
        Dice.Seed(1);
        lines.Add($"Treasure, stage 1, 100 of the crowd, 10 leaders, 4 maps: {string.Join(", ", global::Game.TreasureManager.GetReward(0, 100, 10, 4).Select(gift => $"{gift.icon?.Name} +{gift.count:0}"))}");
        Note("Draw, gear", () => Scene.RandomShop.DrawEquip(Scene.Equipment.Equip.Weapon, 1));
        Note("Draw, dragon", () => Scene.RandomShop.DrawSummon(0, 1));
        Note("Draw, jewel", () => Scene.RandomShop.DrawCharm(1));
        foreach (var drop in Enum.GetValues<Drop.DropName>()) Note($"{drop}, 10 from a monster", () => Monster.MonsterEntity.Credit(drop, 10, false));
        foreach (var row in Logic.missionDayInfo)
        {
            Data.dayMissionDic[row.mission].count = row.goal;
            Note($"{row.mission}, {row.goal} a day", () => Scene.Mission.GetDayRewards());
        }
        foreach (var (i, row) in Logic.missionRepeatInfo.Index())
        {
            Data.repeatMissionList[i].count = row.goal;
            Note($"{row.mission}, {row.goal} each time", () => Scene.Mission.GetRepeatRewards());
        }
        foreach (var (time, reset) in ((string, Action)[])[("half-day", Data.ResetHalfDayContents), ("day", Data.ResetDailyContents), ("week", Data.ResetWeeklyContents), ("month", Data.ResetMonthlyContents)])
        {
            player.Login();
            Possessions.Change();
            foreach (var mode in Data.contentsDic.Values) mode.step = 5;
            foreach (var product in Members.Of<Store.Name>()) Data.storeBuyDictionary[product] = 1;
            foreach (var ware in Members.Of<Scene.Shop.ShopItem>()) Data.shopBuyDictionary[ware] = 1;
            Note($"A new {time}", reset);
        }
        player.Login();
        Note("Login board, all days", () => { Data.LoginIndex = Logic.loginCheckInfo.Count - 1; LoginCheck.GetRewards(); });
        Data.contentsDic[GameManager.Game.Boss].step = Logic.MaxAchieveIndex;
        while (Scene.Mission.IsAchieveReady) Note($"Trophy {Data.AchieveIndex + 1}", () => Scene.Mission.GetAchieveReward());
        foreach (bool free in (bool[])[true, false])
            for ((Data.JarFree, Data.JarIndex) = (free, 0); Jar.IsRunning;) Note($"Jar, {(free ? "free, " : "")}stage {Data.JarIndex + 1}", () => Jar.GetEndReward());
        foreach (var rows in Logic.TutorialMissionList.GroupBy(row => row.mission))
            Note($"Guide, {rows.Count()} x {rows.Key}", () => { foreach (var row in rows) Gift.Of(row.reward, row.rewardCount).Give(); });
        Data.LoginAddIndex = LoginCheck.AddRewardList.Count - 1;
        foreach (int day in Enumerable.Range(0, LoginCheck.AddRewardList.Count)) Note($"Present of day {day + 1}", () => LoginCheck.GetPresent(day));
        var stage = GameManager.GetStageInfo(49);
        foreach (int hours in (int[])[1, 5])
            lines.Add($"Away for {hours} h at stage 50: {string.Join(", ", from item in Members.Of<Campaign.OfflineItem>()
                let count = Campaign.GetOfflineRewardCount(49, hours * 3600, true, item, 0) where count > 0 select Told(item, count, stage))}");

        using var game = Play.New(given: () => Data.StageKillCount = Campaign.TreasureMapCount).Until(() => GameManager.IsGame);
        var drops = Enum.GetValues<Drop.DropName>();
        game.Mage.AddState(new Skill.Invincible(-1, false));
        game.Mage.entityStat.currentHp = 0;
        game.ToBoss();
        lines.Add($"Two crowds: life +{game.Mage.HpPercent:0} %");
        game.Until(() => drops.All(drop => Drop.Lying(drop) == 0)).Monsters[0].EntityKill(game.Mage);
        lines.Add($"A boss after {Campaign.TreasureMapCount} have fallen: {string.Join(", ", from drop in drops where Drop.Lying(drop) > 0 select Told(drop, Drop.Lying(drop), GameManager.GetStageInfo(0)))}");
        Written.Holds("frame/wins.txt", lines);
    }
}
