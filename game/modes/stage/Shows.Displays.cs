using UI = BattleUI.UI;

namespace Game;

/// <summary>What a fight shows when something is going on: a boss, states on everybody, the ranking, each small game of a duel.</summary>
static partial class Shows
{
    static readonly Dictionary<string, Action> moments = new()
    {
        ["Boss"] = () => App.Globals.Run(ToBoss()),
        ["Layers"] = () => App.Globals.Run(ToLayers()),
        ["Leader"] = Lead,
        ["States"] = States,
        ["Damage"] = () => Press("Damage"),
        ["Pet"] = () => { Data.BossPetIndex = (int)BossPet.Name.Clown; GameManager.UpdatePlayerBossPet(); App.Globals.Run(ToBoss()); },
        ["Rewards"] = () => { Drop.SetItemDrop(Item.Name.StageEquipTicket, 12, true, false); Drop.SetItemDrop(Item.Name.TreasureMap, 1, true, false); Drop.SetItemDrop(Item.Name.Gold, 120, false, true); Drop.SetItemDrop(Item.Name.Stone, 12, false, false); },
        ["Onward"] = () => App.Globals.Run(Onward()),
        ["NewLand"] = () => App.Globals.Run(ToNewLand()),
        ["Stick"] = Steer,
        ["Victory"] = () => { Sweep(); GameManager.VictoryEffect(null); },
        ["Defeat"] = () => { Data.AutoStageIndex = 1; Stage.player!.EntityKill(null); },
        ["Needle"] = () => { Task(UI.TimeStop, 1, 5.4f)!.SetRange(.56f, .72f); Task(UI.TimeStop, 1, 5.4f)!.SetSlider(.63f, 1); Lamps(3, 2); },
        ["Hands"] = () => { var hands = Task(UI.RPS, 13, 14)!; hands.SetMaxCount(2); hands.SetCount(1); Lamps(3, 2); },
        ["Ice"] = () => { Task(UI.FastTouch, 3, 2.5f)!.SetSlider(3, 5); Lamps(1, 0); },
        ["Crystals"] = () => { Task(UI.EndCounter, 11, 8); Lamps(5, 3); },
        ["Score"] = () => BossHUD.SetBattleUI(UI.ScoreBoard)!.SetText("17"),
        ["Wave"] = () => BossHUD.SetBattleUI(UI.EnemyCounter)!.SetText(Util.Battle.EnemyCounter.GetCountString(41, 100)),
    };

    static IEnumerable<string> Moments => moments.Keys;

    [Show(nameof(Moments))]
    static Node Fight(string name) => new Visit(() => Data.StageIndex = 461, moments[name]);

    static void Sweep()
    {
        for (int i = Stage.Field.monsterList.Count - 1; i >= 0; i--)
            Stage.Field.monsterList[i].EntityKill(Stage.player);
    }

    static IEnumerable<Wait> ToBoss()
    {
        while (!Stage.bossMode)
        {
            Sweep();
            yield return .5;
        }
        var boss = Stage.Field.monsterList[0];
        boss.AddState(new Skill.Mark());
        boss.AddState(new Skill.Shield(3, false));
        boss.SetHpPer(62);
    }

    static void Lead()
    {
        var leader = Stage.SpawnMonster(Stage.chapterData.eliteMonster, Stage.Field.monsterList[0].Position);
        Stage.SetMonster(leader, GameManager.GetMonsterStat(Data.StageIndex), Stage.Field, true);
        Effect.SetEntityBuff(BuffEffect.Name.BossAuraRing, leader, default, -1);
    }

    static void Steer()
    {
        var (input, screen) = (App.World.Input, App.World.Screen);
        input.Move(screen * .3f);
        input.Press();
        input.Move(screen * new System.Numerics.Vector2(.34f, .26f));
    }

    /// <summary>The boss falls, and the next stage comes out of the dark.</summary>
    static IEnumerable<Wait> Onward()
    {
        Data.AutoStageIndex = 1;
        yield return App.Globals.Run(ToBoss());
        Stage.Field.monsterList[0].EntityKill(Stage.player);
    }

    /// <summary>The last boss of a land falls.</summary>
    static IEnumerable<Wait> ToNewLand()
    {
        Data.StageIndex = Stage.chapterData.maxStage;
        yield return App.Globals.Run(Onward());
    }

    /// <summary>As in a duel with a guardian.</summary>
    static IEnumerable<Wait> ToLayers()
    {
        yield return App.Globals.Run(ToBoss());
        var boss = Stage.Field.monsterList[0];
        BossHUD.SetHUD(boss, 6);
        BossHUD.SetMaxHp(BossHUD.GetMaxHpArray(boss.entityStat.DefMaxHp, 3000));
        BossHUD.SetHp(boss.entityStat.DefMaxHp * .6142);
    }

    static void States()
    {
        foreach (var (i, foe) in Stage.Field.monsterList.Index())
        {
            foe.SetHpPer(100 - i * 17 % 90);
            if (i % 3 == 0) foe.AddState(new Skill.Stun(20, false));
            if (i % 4 == 0) foe.AddState(new Skill.Mark());
        }
        Stage.player!.AddState(new Skill.Shield(3, false));
        Stage.player.AddState(new Skill.Fear());
        Stage.player.entityHUD.SetName("Lumi");
    }

    static void Press(string name)
    {
        foreach (var panel in Stage.safeArea.Children) if (panel.Find(name) is Engine.Button button) button.Invoke();
    }

    static BattleUI? Task(UI game, int rule, float left)
    {
        BossHUD.SetBattleUI(UI.Warning)!.SetText(Word.GetSentence(Tool.ToEnum<Word.Sentence>($"BossSkillDis{rule}")));
        BossHUD.SetBattleUI(UI.EndTimer)!.SetSlider(.4f * left, 1.4f * left);
        return BossHUD.SetBattleUI(game);
    }

    static void Lamps(int count, int lit)
    {
        var lamps = BossHUD.SetBattleUI(UI.EndCounter)!;
        lamps.SetMaxCount(count);
        for (int i = 0; i < lit; i++) lamps.SetCount(i, i != 1);
    }
}
