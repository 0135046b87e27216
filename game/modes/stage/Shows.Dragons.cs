using Single;
using Skill;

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

    /// <summary>Four at once, a pet and a spell, in the thick of it, in every place: everybody should point at all of them.</summary>
    [Show(nameof(Chapters))]
    static Node Team(string name) => new Visit(() =>
    {
        Learn(ActiveSkill.Name.Fire, 4);
        (Data.StageIndex, Data.BossPetIndex) = (50 * (name[^1] - '1') + 10, (int)BossPet.Name.Clown);
        Summon.Name[] team = [Summon.Name.Dark_Cat, Summon.Name.Fire_Fox, Summon.Name.Light_Panda, Summon.Name.Light_GoldPig];
        var party = Data.PartyDictionary[Scene.Party.Game.Stage1];
        (party.summonList, party.leaderIndex) = ([.. team], team[0]);
        foreach (var dragon in team) Data.SummonDictionary[dragon].level = 4;
    }, Swarm);

    /// <summary>They are tougher than usual, or there would be little to see.</summary>
    static void Swarm()
    {
        foreach (var foe in Stage.Field.monsterList) { foe.entityStat.DefMaxHp *= 200; foe.SetMaxHp(); }
        Stage.player!.ResetCoolTime();
    }
}
