using Controller;

/// <summary>What other dragons lend it.</summary>
public abstract partial class Summon
{
    /// <summary>Lifts its damage for a while. Known by its key, and shown at its slot.</summary>
    public sealed record Buff(string buffKey, float buffSkillRatePer = 0)
    {
        public double buffTime = Entity.Buff.Endless;
        public static string GetBuffName(Name kind) => $"Summon_{GetName(kind)}";
    }

    readonly List<Buff> buffList = [];
    float currentSkillRate;

    protected EntityHUD.IconInfo GetBuffIcon() => EntityHUD.IconInfo.GetSummonIcon(SummonName, stat.level, stat.limitBreak);

    /// <summary>One that it has already only lasts longer.</summary>
    public void SetBuff(Buff buff, params EntityHUD.IconInfo[] icon)
    {
        if (buffList.Find(one => one.buffKey == buff.buffKey) is { } old) { old.buffTime = Math.Max(old.buffTime, buff.buffTime); return; }
        buffList.Add(buff with { });
        UpdateRate();
        GameController.SetSummonBuffIcon(this, buff, icon);
    }

    void ResetBuff()
    {
        buffList.Clear();
        UpdateRate();
        GameController.ClearSummonBuffIcon(this);
    }

    void UpdateRate()
    {
        currentSkillRate = stat.skill.GetDamageRate(stat.limitBreak) * .01f;
        foreach (var buff in buffList) currentSkillRate *= 1 + buff.buffSkillRatePer * .01f;
    }

    void Age(double seconds)
    {
        for (int i = buffList.Count - 1; i >= 0; i--)
        {
            var buff = buffList[i];
            if (buff.buffTime >= Single.Stat.Forever || !Tool.RunsOut(ref buff.buffTime, seconds)) continue;
            buffList.RemoveAt(i);
            UpdateRate();
            GameController.RemoveSummonBuffIcon(this, buff.buffKey);
        }
    }
}
