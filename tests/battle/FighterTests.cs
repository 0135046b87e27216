using Single;

namespace Tests.Battle;

public class FighterTests
{
    /// <summary>A stage that one has won is half as hard from then on.</summary>
    [Theory]
    [InlineData(9, 50)]
    [InlineData(10, 50)]
    [InlineData(11, 100)]
    public void Who_comes_back_has_it_easier(int stage, double hp)
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        (Data.StageIndex, Data.BestStageIndex) = (stage, 10);
        var foe = arena.Add(Resource.GetMonsterObject("Nature_HatRabbit"));
        foe.InitMonster(new());
        foe.SetMonster(arena.Field, new(100, 1), true, true);
        Assert.Equal(hp, foe.entityStat.currentHp);
    }

    /// <summary>A line for each kind: what one of its swings does, and its skill.</summary>
    [Fact]
    public void Whoever_is_in_the_tables_strikes()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        Written.Holds("battle/fighters.txt", Logic.monsterSpawnInfoList.Keys.Select(key => $"{key}: {Fight(key)}"));
    }

    [Theory]
    [InlineData("Dark_Wizard", BattleEffect.Name.Dark_ArcaneBlast_Explosion)]
    [InlineData("Fire_MageWoman", BattleEffect.Name.Fire_Combustion)]
    public void What_falls_wounds_when_it_lands(string key, BattleEffect.Name what)
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        using var arena = new Arena();
        Meet(arena, key);
        var (now, began, hurt) = (0.0, double.NaN, double.NaN);
        arena.Mage.Hurt = (info, _) => { if (info.isMagic) hurt = now; };
        for (; now < 25 && !(now > hurt + 1); now += World.StepSeconds)
        {
            arena.Run(World.StepSeconds);
            if (double.IsNaN(began) && global::GameManager.Now!.Effects.Children.Any(effect => effect.Active && effect.Name == $"{what}")) began = now;
        }
        Assert.Equal(Blows.LandsAfter(what), hurt - began, .05);
    }

    /// <summary>Ice that comes between puts off both, or neither.</summary>
    [Fact]
    public void A_mark_is_due_when_the_blow_falls_there_with_ice_or_without()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        Assert.Equal([], from key in Logic.monsterSpawnInfoList.Keys
                         let late = Late(key, ice: false) where !double.IsNaN(late) && !(Math.Abs(Late(key, ice: true) - late) < .1) select key);

        static double Late(string key, bool ice)
        {
            using var arena = new Arena();
            var one = Meet(arena, key);
            one.SetSkillCoolRate(1);
            var (now, seen, due, struck) = (0.0, double.NaN, double.NaN, double.NaN);
            arena.Mage.Hurt = (_, _) => { if (now > seen && double.IsNaN(struck)) struck = now; };
            for (; now < 15 && !(now > struck + .1); now += World.StepSeconds)
            {
                arena.Run(World.StepSeconds);
                var marks = global::GameManager.Now!.Effects.Children.OfType<BattleZone>().Where(mark => mark.Active).ToArray();
                if (double.IsNaN(seen) && marks.Length > 0)
                {
                    seen = now;
                    if (ice) one.AddState(new Skill.Freeze(1, true));
                }
                if (marks.Any(mark => mark.Due is <= 0 and > -(float)World.StepSeconds)) due = now;
            }
            return struck - due;
        }
    }

    /// <summary>Also when he stands above or below whom he aims at.</summary>
    [Theory, InlineData(-3.9f, false), InlineData(-3.1f, true), InlineData(3.1f, true), InlineData(3.9f, false)]
    public void The_lava_cooks_missile_flies_down_the_middle_of_its_lane(float aside, bool strikes)
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        using var arena = new Arena();
        Meet(arena, "Fire_Magma").Position = new(0, 0, -4.5f);
        BattleZone? lane = null;
        for (int i = 0; lane == null && i < 600; i++)
        {
            arena.Run(World.StepSeconds);
            lane = global::GameManager.Now!.Effects.Children.OfType<BattleZone>().FirstOrDefault(mark => mark.Active);
        }
        var way = System.Numerics.Vector3.Normalize(arena.Mage.Position - lane!.Position);
        arena.Mage.Position += aside * new System.Numerics.Vector3(-way.Z, 0, way.X);
        bool struck = false;
        arena.Mage.Hurt = (info, _) => struck |= info.isMagic;
        arena.Run(2);
        Assert.Equal(strikes, struck);
    }

    static Monster.MonsterEntity Meet(Arena arena, string key)
    {
        (arena.Mage.entityStat.DefMaxHp, arena.Mage.entityStat.currentHp) = (1e12, 1e12);
        var one = arena.Add(Resource.GetMonsterObject(key));
        one.InitMonster(Logic.monsterSpawnInfoList[key]);
        (one.Active, one.Position) = (true, new(2, 0, 0));
        arena.Field.monsterList.Add(one);
        one.SetMonster(arena.Field, new(1e6, 1), false, true);
        return one;
    }

    static string Fight(string key)
    {
        using var arena = new Arena();
        var one = Meet(arena, key);
        var swings = new List<List<string>>();
        double marked = 0; // so long one can run out of its mark before a swing's first blow; unknown where an earlier one still lies there
        arena.Mage.Hurt = (info, _) => Tell(Ear.Told(info));
        arena.Mage.Suffers = state => Tell($"{state.StateName} {state.stateTime:0.#} s");
        arena.Mage.Gets = buff => Tell(Ear.Told(buff));
        void Tell(string what)
        {
            if (swings.Count == 0) return;
            if (marked > 0 && swings[^1].Count == 1) swings[^1].Add($"marked {marked:0.#} s");
            swings[^1].Add(what);
        }
        for (var (i, last, marks) = (0, one.entityStep, false); i < 1500; i++, last = one.entityStep)
        {
            arena.Run(World.StepSeconds);
            if (one.entityStep != last && one.IsAttack)
            {
                swings.Add([$"{one.entityStep}:"]);
                marked = marks ? double.NaN : 0;
            }
            marks = global::GameManager.Now!.Effects.Children.Any(effect => effect is BattleZone { Active: true } mark && mark.Position != arena.Mage.Position);
            arena.Mage.Position = new(i * 1e-5f, 0, 0); // what goes with him is no mark yet
            if (marks || marked > 0) marked += World.StepSeconds;
        }
        var (evades, guards) = (one.entityStat.DefEvasion, one.entityStat.DefGuardRate);
        return string.Join(" | ", swings.SkipLast(1).Select(Short).Distinct().Order()) + (evades > 0 ? $" | evades {evades} %" : "") + (guards > 0 ? $" | guards {guards} %" : "");
    }

    /// <summary>Equal blows in a row are counted.</summary>
    static string Short(List<string> swing)
    {
        var told = new List<string> { swing[0] };
        for (int i = 1, same = 1; i < swing.Count; i++, same++)
            if (i + 1 == swing.Count || swing[i + 1] != swing[i]) { told.Add(same > 1 ? $"{same} x {swing[i]}," : swing[i] + ","); same = 0; }
        return string.Join(" ", told).TrimEnd(',');
    }
}
