namespace Util.Custom;

/// <summary>A row of icons for the buffs and states of somebody: over his head, on the panel of a boss, under a dragon's button.</summary>
public sealed class StateHUD : Control
{
    readonly StateUI[] stateList;
    readonly Side side;

    public StateHUD(Area area, int places, Side side = Side.Left)
    {
        (Area, this.side) = (area, side);
        stateList = new StateUI[places];
        for (int i = 0; i < places; i++) stateList[i] = new();
    }

    /// <summary>What it shows, in order.</summary>
    public IEnumerable<StateUI> Shown => stateList.Where(state => state.Enable);

    public void SetActive(bool active) => Active = active;

    /// <summary>Each frame, or each step: what has run out goes.</summary>
    public void UpdateHUD()
    {
        for (int i = stateList.Length - 1; i >= 0; i--)
            if (stateList[i].Enable) stateList[i].UpdateUI();
    }

    StateUI? Taken(string key)
    {
        foreach (var state in stateList) if (state.Enable && state.Key == key) return state;
        return null;
    }

    StateUI? Free()
    {
        foreach (var state in stateList)
            if (!state.Enable) return state;
        return null;
    }

    /// <summary>What finds no place isn't shown.</summary>
    public void SetBuff(Entity.Buff? buff, EntityHUD.IconInfo[] icons)
    {
        if (buff == null) return;
        foreach (var icon in icons) if (icon.Key != "") (Taken(icon.Key) ?? Free())?.AddState(buff, icon);
    }

    public void UpdateIcon(EntityHUD.IconInfo icon) => Taken(icon.Key)?.UpdateState(icon);

    public void RemoveBuff(Entity.Buff buff)
    {
        foreach (var state in stateList)
            if (state.Enable) state.RemoveState(buff);
    }

    public void RemoveBuff(string iconKey)
    {
        foreach (var state in stateList)
            if (state.Enable && state.Key == iconKey) state.ClearState();
    }

    public void ClearBuff()
    {
        foreach (var state in stateList)
            if (state.Enable) state.ClearState();
    }

    /// <summary>Also without a canvas: over somebody's head.</summary>
    public void Show(in Brush brush)
    {
        int count = 0;
        foreach (var state in stateList) if (state.Enable) count++;
        if (count == 0) return;
        const float gap = 1.08f;
        float cell = Height, spare = Width - (1 + (count - 1) * gap) * cell;
        float x = side switch { Side.Left => 0, Side.Centre => spare / 2, _ => spare };
        foreach (var state in stateList)
        {
            if (!state.Enable) continue;
            state.Draw(brush, new(x, 0, cell, cell));
            x += cell * gap;
        }
    }

    protected override void Draw(in Brush brush, Vector2 size) => Show(brush);
}
