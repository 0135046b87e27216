using static Entity;

namespace Single;

/// <summary>The buffs on a sheet: how they come, tick, age and go.</summary>
public partial class Stat
{
    /// <summary>A buff of this time or more never runs out.</summary>
    public const float Forever = 9990;

    /// <summary>In order of arrival; a merged one keeps its place. Always copies: what a caller offers stays his.</summary>
    public readonly List<Buff> buffList = [];

    /// <summary>Once a step while the owner lives.</summary>
    public void UpdateBuff(double time)
    {
        // a tick or an ending may clear the whole list
        for (int i = buffList.Count - 1; i >= 0; i--)
        {
            if (i >= buffList.Count) continue;
            var buff = buffList[i];
            if (buff.tickMaxTime > 0 && Tool.RunsOut(ref buff.tickTime, time))
            {
                CheckTick(buff);
                buff.tickTime += buff.tickMaxTime;
            }
            if (buff.buffTime < Forever && Tool.RunsOut(ref buff.buffTime, time)) End(buff);
        }
    }

    void End(Buff buff) { if (master != null) master.RemoveBuff(buff, true); else RemoveBuff(buff, true); }

    public void CheckTick(Buff buff) { if (buff.tickHealPer > 0) master?.HealHp(buff.tickHealPer); }

    /// <summary>A bad buff finds no place on one who is immune.</summary>
    public bool AddCheck(Buff buff) => !buff.isBadBuff || !CheckState(Skill.State.Name.Immune);

    /// <summary>Stores a copy, or lets the buff of the same name live longer; returns the stored one.</summary>
    public Buff InsertBuff(Buff buff)
    {
        var copy = buff.Copy();
        if (copy.buffName != Buff.BuffName.None && buffList.Find(b => b.buffName == copy.buffName) is { } old)
        {
            if (old.BuffState?.entity == master) old.BuffState?.AddCount(copy.BuffState?.GetCount() ?? 0);
            old.buffTime = Math.Max(old.buffTime, copy.buffTime);
            return old;
        }
        buffList.Add(copy);
        UpdateStat();
        return copy;
    }

    public bool RemoveBuff(Buff? buff, bool isAbs)
    {
        if (buff == null || buff.isAbsolute && !isAbs || !buffList.Contains(buff)) return false;
        var state = buff.BuffState;
        buff.BuffState = null; // first, so that a state ends once only
        buffList.Remove(buff);
        if (state?.entity == master) state?.EndState(); // a copy that an ally shares isn't his to end
        UpdateStat();
        return true;
    }

    public bool RemoveBuff(Buff.BuffName buffName, bool isAbs) => RemoveBuff(buffList.Find(b => b.buffName == buffName), isAbs);

    public void ResetBuff()
    {
        while (buffList.Count > 0) RemoveBuff(buffList[^1], true);
        UpdateStat();
    }

    public Buff? GetStateBuff(Skill.State.Name state)
    {
        foreach (var buff in buffList) if (buff.BuffState?.StateName == state) return buff;
        return null;
    }

    public bool CheckState(Skill.State.Name state) => GetStateBuff(state) != null;
    public float CheckStateTime(Skill.State.Name state) => (float)(GetStateBuff(state)?.buffTime ?? -1);
    public int BadStateCount() => buffList.Count(b => b.isBadBuff);

    /// <summary>What the states make of a hit: a factor. A shield pays for it with a charge.</summary>
    public double HitState(BattleBullet.Info bulletInfo)
    {
        double rate = 1;
        for (int i = buffList.Count - 1; i >= 0; i--)
            if (i < buffList.Count && buffList[i].BuffState is { } state) rate *= state.HitState(bulletInfo);
        return rate;
    }

    public bool ClickState()
    {
        bool any = false;
        for (int i = buffList.Count - 1; i >= 0; i--) any |= buffList[i].BuffState?.ClickState() ?? false;
        return any;
    }
}
