using Single;

namespace Game;

/// <summary>Any dragon at any age, let loose on a whole wave.</summary>
static partial class Shows
{
    static readonly string[] ages = ["Kid", "Teen", "Adult", "Star"];

    /// <summary>The first four never break their limit.</summary>
    static IEnumerable<string> Dragons =>
        from dragon in Resource.Dragons.Keys from age in ages where age != "Star" || dragon > Summon.Name.Light_DragonPet select $"{dragon}-{age}";

    [Show(nameof(Dragons))]
    static Node Dragon(string name)
    {
        var kind = Tool.ToEnum<Summon.Name>(name[..name.IndexOf('-')]);
        int age = Array.IndexOf(ages, name[(name.IndexOf('-') + 1)..]);
        return new Visit(() =>
        {
            (Data.StageIndex, Data.IsAutoSkill) = (60, true);
            var party = Data.PartyDictionary[Scene.Party.Game.Stage1];
            // some teach the others only when they don't lead
            bool leads = age < 3 || Logic.GetSummonInfo(kind)!.isLeaderSkill;
            (party.summonList, party.leaderIndex) = ([kind], leads ? kind : Summon.Name.None);
            (Data.SummonDictionary[kind].level, Data.SummonDictionary[kind].limitBreak) = (Math.Min(2 * age, 4), age == 3);
        }, Swarm);
    }

    /// <summary>They are tougher than usual, or there would be little to see.</summary>
    static void Swarm()
    {
        foreach (var foe in Stage.Field.monsterList) { foe.entityStat.DefMaxHp *= 200; foe.SetMaxHp(); }
        Stage.player!.ResetCoolTime();
    }
}
