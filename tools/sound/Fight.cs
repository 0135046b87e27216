using Engine;
using Engine.Sound;
using Game;
using Single;

namespace Listen;

/// <summary>
/// The campaign itself, a minute long, with a mage who is a match for it and casts. The same film each time, so that music and
/// effects can be heard apart.
/// </summary>
sealed class Fight
{
    const int Seconds = 60, Samples = 2 * Pitch.Rate / 50;
    /// <summary>Blows that one of the crowd takes, and a boss.</summary>
    const int Blows = 3, BossBlows = 40;

    readonly List<(string Name, int Step)> played = [];

    public float[] Sound { get; } = new float[Seconds * 50 * Samples];
    /// <summary>What was started, how often, and how loud it usually was with all that played beside it.</summary>
    public IEnumerable<(string Name, int Times, float Loud)> Played =>
        from one in played
        group Loudness.Peak(Sound.AsSpan(one.Step * Samples)[..Math.Min(20 * Samples, Sound.Length - one.Step * Samples)]) by one.Name into same
        orderby same.Count() descending
        select (same.Key, same.Count(), same.Order().ElementAt(same.Count() / 2));

    /// <param name="stage">from 0, fifty a chapter</param>
    /// <param name="silent">the groups that are left out</param>
    public Fight(int stage, params string[] silent)
    {
        var world = new World();
        int step = 0;
        world.Mixer.Started += source => played.Add((source.Clip!.Name, step));
        world.Root.Add(new Shows.Visit(() => Equip(stage)));
        for (; step < Seconds * 50; step++)
        {
            world.Advance(World.StepSeconds);
            if (step % 50 == 0) Train(step > Seconds * 25);
            foreach (string bus in silent) world.Mixer[bus].Decibels = Bus.Silence;
            world.Mixer.Read(Sound.AsSpan(step * Samples, Samples));
        }
        App.End();
    }

    static void Equip(int stage)
    {
        (Data.StageIndex, Data.AutoStageIndex, Data.IsAutoSkill) = (stage, 1, true);
        var party = Data.PartyDictionary[Scene.Party.Game.Stage1];
        party.activeSkill = Skill.ActiveSkill.Name.Fire;
        Data.SkillActiveDictionary[party.activeSkill] = 0;
    }

    /// <summary>He stays as strong as it takes. After half a minute the crowd goes, so that the boss comes, falls, and the next stage begins.</summary>
    static void Train(bool late)
    {
        var fight = StageManager._stageManager;
        if (fight?.player is not { } mage || fight.Field.monsterList is not [var first, ..] crowd) return;
        mage.entityStat.DefAtk = first.entityStat.DefMaxHp / (fight.bossMode ? BossBlows : Blows);
        mage.UpdateStat();
        if (late && !fight.bossMode) foreach (var monster in crowd.ToArray()) monster.EntityKill(mage);
    }
}
