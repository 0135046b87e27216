namespace Game;

/// <summary>Four dragons, a pet and a spell in the thick of it, in every place: anybody should point at all of them, and at the mage first.</summary>
static partial class Shows
{
    static readonly Summon.Name[] team = [Summon.Name.Dark_Cat, Summon.Name.Fire_Fox, Summon.Name.Light_Panda, Summon.Name.Light_GoldPig];

    [Show(nameof(Chapters))]
    static Node Thick(string name) => new Visit(() =>
    {
        Learn(Skill.ActiveSkill.Name.Fire, 4);
        (Data.StageIndex, Data.BossPetIndex) = (FirstStage(name) + 10, (int)BossPet.Name.Clown);
    }, () => App.Globals.Run(Together()));

    /// <summary>More than a team ever does at once: all come out again as soon as the last is back.</summary>
    static IEnumerable<Wait> Together()
    {
        Swarm([.. team.Select(dragon => (dragon, 4, false))]);
        while (true)
        {
            foreach (var dragon in Stage.player!.summonList) dragon.SetCoolTimePer(1); // or they would come one by one
            yield return 1;
            yield return Wait.Until(() => Stage.player!.summonList.TrueForAll(dragon => dragon.entityStep != Entity.Step.Attack));
            foreach (var dragon in Stage.player!.summonList) dragon.SkillAction();
        }
    }
}
