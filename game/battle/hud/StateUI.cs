namespace Util.Custom;

/// <summary>One place in a row of state icons. It is taken as long as the first buff that came for it lasts.</summary>
public sealed class StateUI
{
    readonly List<Entity.Buff> buffList = [];
    readonly Typeset stateCount = new() { Grain = .5f };
    EntityHUD.IconInfo iconInfo;
    double count;

    /// <summary>It shows something.</summary>
    public bool Enable { get; private set; }
    public string Key => iconInfo.Key;
    /// <summary>The number on it; none while it is empty.</summary>
    public string Count => count > 0 ? $"{count}" : "";
    public float Alpha { get; private set; }

    public void AddState(Entity.Buff buff, EntityHUD.IconInfo icon)
    {
        if (Enable) return;
        (Enable, iconInfo, Alpha) = (true, icon, 1);
        UpdateState(icon);
        buffList.Add(buff);
    }

    public void UpdateState(EntityHUD.IconInfo icon)
    {
        count = icon.Info?.count ?? 0;
        if (count <= 0) return;
        Span<char> text = stackalloc char[24];
        count.TryFormat(text, out int length);
        stateCount.Set(text[..length], new(40, default, true));
    }

    public void RemoveState(Entity.Buff buff) { if (buffList.Remove(buff) && buffList.Count == 0) ClearState(); }
    public void ClearState() { buffList.Clear(); Enable = false; }

    /// <summary>Blinks in its last second, and goes when nothing of it lasts.</summary>
    public void UpdateUI()
    {
        if (buffList.Count == 0) { ClearState(); return; }
        double longest = 0;
        for (int i = buffList.Count - 1; i >= 0; i--)
        {
            if (buffList[i].buffTime <= 0) buffList.RemoveAt(i);
            else longest = Math.Max(longest, buffList[i].buffTime);
        }
        if (longest < 1) Alpha = Math.Round(longest * 2) % 2 == 0 ? 1 : .5f;
        else Alpha = 1; // it was refreshed while it blinked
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
