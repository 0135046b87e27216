namespace Game;

/// <summary>A kind of dragon at all its ages, let loose on a whole wave one after the other, the first after a second and a half.</summary>
static partial class Shows
{
    static IEnumerable<string> Dragons => Resource.Dragons.Keys.Select(Summon.GetName);

    [Show(nameof(Dragons))]
    static Node Dragon(string name) => new Visit(() => (Data.StageIndex, Data.IsAutoSkill) = (60, true), () =>
    {
        var kind = Tool.ToEnum<Summon.Name>(name);
        Swarm([(kind, 0, false), (kind, 2, false), (kind, 4, false), (kind, 4, Logic.GetSummonInfo(kind)!.isLimitBreak)]);
    });

    static void Swarm(List<(Summon.Name, int, bool)> dragons)
    {
        // tougher than usual, or there would be little to see
        foreach (var foe in Stage.Field.monsterList) { foe.entityStat.DefMaxHp *= 200; foe.SetMaxHp(); }
        Stage.player!.UpdateSummonList(dragons, Summon.Name.None);
        Stage.player.ResetCoolTime();
    }
}
