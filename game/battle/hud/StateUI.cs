namespace Util.Custom;

/// <summary>One place in a row of state icons. It is taken as long as the first buff that came for it lasts.</summary>
public sealed class StateUI
{
    Entity.Buff? shown;
    readonly Typeset stateCount = new() { Grain = .5f };
    EntityHUD.IconInfo iconInfo;
    double count;

    /// <summary>It shows something.</summary>
    public bool Enable => shown != null;
    public string Key => iconInfo.Key;
    /// <summary>The number on it; none while it is empty.</summary>
    public string Count => count > 0 ? $"{count}" : "";
    public float Alpha { get; private set; }

    public void AddState(Entity.Buff buff, EntityHUD.IconInfo icon)
    {
        if (Enable) return;
        (shown, iconInfo, Alpha) = (buff, icon, 1);
        UpdateState(icon);
    }

    public void UpdateState(EntityHUD.IconInfo icon)
    {
        count = icon.Info?.count ?? 0;
        if (count <= 0) return;
        Span<char> text = stackalloc char[24];
        count.TryFormat(text, out int length);
        stateCount.Set(text[..length], new(40, default, true));
    }

    public void RemoveState(Entity.Buff buff) { if (shown == buff) ClearState(); }
    public void ClearState() => shown = null;

    /// <summary>Blinks in its last second, and goes with it.</summary>
    public void UpdateUI()
    {
        if (shown is not { buffTime: > 0 and var left }) ClearState();
        else Alpha = left >= 1 || Math.Round(left * 2) % 2 == 0 ? 1 : .5f; // it may be refreshed while it blinks
    }

    public void Draw(in Brush brush, Area on)
    {
        var seen = brush with { Alpha = brush.Alpha * Alpha };
        iconInfo.Info?.frame?.Draw(seen, on, Ink.White);
        iconInfo.Info?.icon?.Draw(seen, on.Inner(on.W * .8f, on.H * .8f), Ink.White);
        if (count <= 0) return;
        // at the lower right corner, a little out of it
        float size = on.W / 70, right = on.Right + on.W * .1f;
        var corner = Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(right - stateCount.Width * size, on.Bottom - on.H * .16f);
        stateCount.Draw(seen with { Place = corner * seen.Place }, Ink.White, Ink.White, Theme.Rim, .24f);
    }
}
