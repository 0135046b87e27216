namespace Game;

/// <summary>A run of each side mode: its first step, one far on, and how it ends when it is won.</summary>
static partial class Shows
{
    static IEnumerable<Mode> SideModes => Scene.Battle.Halls.Values.SelectMany(doors => doors);
    static IEnumerable<string> Runs => from mode in SideModes from step in mode == Mode.Boss ? [1] : (int[])[1, 30] select $"{mode}{step}"; // there are fourteen guardians
    static IEnumerable<string> Wins => SideModes.Select(mode => $"{mode}");

    [Show(nameof(Runs))]
    static Node Run(string name) => name.EndsWith("30") ? Enter(Tool.ToEnum<Mode>(name[..^2]), 29) : Enter(Tool.ToEnum<Mode>(name[..^1]), 0);

    [Show(nameof(Wins))]
    static Node Won(string name) => Enter(Tool.ToEnum<Mode>(name), 0, () => App.Globals.Run(Win()));

    [Show]
    static Node Treasure() => Enter(Mode.Treasure, 0, () => App.Globals.Run(Win()));

    /// <summary>Who falls there is paid, too.</summary>
    [Show]
    static Node TreasureEnd() => Enter(Mode.Treasure, 0, () => App.Globals.After(3, () => GameManager.GetPlayerCharacter()!.EntityKill(null)));

    static Node Enter(Mode mode, int step, Action? then = null) => new Visit(() =>
    {
        if (Data.contentsDic.TryGetValue(mode, out var own)) own.step = Math.Min(step, Scene.Battle.GetMaxStep(mode));
        Data.StageIndex = Scene.Battle.GetStandardStage(mode, step);
    }, then) { At = Scene.Battle.Of(mode).Scene };

    /// <summary>After a few blows everybody falls, also whoever gets up again.</summary>
    static IEnumerable<Wait> Win()
    {
        while (GameManager.Now is SideManager fight)
        {
            yield return 2;
            if (fight.Field.IsBattle) foreach (var foe in fight.Field.monsterList.ToArray()) if (foe.isHitAble) foe.EntityKill(fight.player);
        }
    }

    static IEnumerable<string> Leaders => from kind in typeof(Monster.Boss.Raider).Assembly.GetTypes() where kind.IsSubclassOf(typeof(Monster.Boss.Raider)) select kind.Name;

    /// <summary>A leader of the raid with his escorts: the groups before him fall at once.</summary>
    [Show(nameof(Leaders))]
    static Node Raid(string name)
    {
        if (!Logic.Ready) Logic.Load();
        int step = Array.FindIndex(Logic.contentsAssaultInfoList, row => new[] { row.boss1, row.boss2, row.boss3 }.Any(key => key.EndsWith(name)));
        return Enter(Mode.Assault, step, () => App.Globals.Run(Reach(name)));
    }

    static IEnumerable<Wait> Reach(string name)
    {
        while (GameManager.Now is AssaultManager fight)
        {
            if (fight.Field.IsBattle)
            {
                if (fight.Field.monsterList.Any(one => one.isAlive && one.GetType().Name == name)) yield break;
                fight.Field.monsterList.Find(one => one.isAlive && one.IsBoss)?.EntityKill(fight.player);
            }
            yield return .1;
        }
    }

    static IEnumerable<string> Guardians => Enum.GetNames<BossPet.Name>().Where(name => Enum.Parse<BossPet.Name>(name) is >= 0 and < BossPet.Name.NumOf);

    /// <summary>A guardian at his last breath: his game begins.</summary>
    [Show(nameof(Guardians))]
    static Node LastGame(string name) => Meet(name, () => { });

    /// <summary>The same, and somebody plays it who knows how, and has some luck.</summary>
    [Show(nameof(Guardians))]
    static Node WonGame(string name) => Meet(name, () =>
    {
        Dice.Seed(4);
        GameManager.GetPlayerCharacter()!.AddState(new Skill.Invincible(-1, true));
        App.Globals.Add(new Gamer());
    });

    static Node Meet(string name, Action plays) => Enter(Mode.Boss, (int)Enum.Parse<BossPet.Name>(name), () =>
    {
        plays();
        Gamer.Ready();
        GameManager.Now!.Field.monsterList[0].EntityKill(GameManager.GetPlayerCharacter());
    });

    /// <summary>How he fights before that.</summary>
    [Show(nameof(Guardians))]
    static Node Guardian(string name) => Enter(Mode.Boss, (int)Enum.Parse<BossPet.Name>(name));
}
