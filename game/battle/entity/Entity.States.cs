using Util.Custom;

/// <summary>Buffs and states on it.</summary>
public abstract partial class Entity
{
    public bool CheckState(Skill.State.Name state) => entityStat.CheckState(state);
    public Buff? GetStateBuff(Skill.State.Name state) => entityStat.GetStateBuff(state);
    public float CheckStateTime(Skill.State.Name state) => entityStat.CheckStateTime(state);
    public int BadStateCount() => entityStat.BadStateCount();

    public void UpdateStat() => entityStat.UpdateStat();

    /// <summary>Where their icons are: over its head, if it has something there.</summary>
    protected virtual StateHUD? StateIcons => Overhead?.stateGrid;

    public virtual Buff? AddBuff(Buff buff, params EntityHUD.IconInfo[] icon)
    {
        var added = entityStat.AddCheck(buff) ? entityStat.InsertBuff(buff) : null;
        StateIcons?.SetBuff(added, icon);
        return added;
    }

    public bool RemoveBuff(Buff? buff, bool isAbs)
    {
        bool removed = entityStat.RemoveBuff(buff, isAbs);
        if (removed) StateIcons?.RemoveBuff(buff!);
        return removed;
    }

    public void UpdateBuffIcon(EntityHUD.IconInfo info) => StateIcons?.UpdateIcon(info);
    public virtual void ResetBuff() { entityStat.ResetBuff(); StateIcons?.ClearBuff(); }

    public virtual void AddState(Skill.State state)
    {
        float time = state.stateTime < 0 ? Buff.Endless : state.stateTime;
        var buff = Buff.GetSimpleBuff(StateToBuffName(state.StateName), time, state.IsBadState, state.isAbsolute);
        buff.BuffState = state;
        if (AddBuff(buff, EntityHUD.IconInfo.GetStateIcon(state.StateName, state.GetCount())) == null) return;
        state.entity = this;
        state.StartState();
    }

    public void RemoveState(Skill.State.Name state, bool isAbs)
    {
        if (GetStateBuff(state) is { } buff) RemoveBuff(buff, isAbs);
    }

    /// <summary>None for one that is no buff.</summary>
    public static Buff.BuffName StateToBuffName(Skill.State.Name state) =>
        Tool.TryToEnum($"State_{Names.Of(state)}", out Buff.BuffName name) ? name : Buff.BuffName.None;
}
