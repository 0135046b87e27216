/// <summary>Who has dealt how much.</summary>
public abstract partial class GameManager
{
    readonly Dictionary<string, double> damageRankDic = [];
    bool damageRankChange;

    /// <summary>All damage since the fight began, by who dealt it.</summary>
    public IReadOnlyDictionary<string, double> Dealt => damageRankDic;

    public void SetDamageRank(CharacterEntity characterEntity)
    {
        damageRankDic.Clear();
        damageRankDic[CharacterEntity.EntityName] = 0;
        foreach (var dragon in characterEntity.summonList) damageRankDic[dragon.EntityName] = 0;
        foreach (string? name in SkillManager.CheckAddDamageRank(characterEntity))
            if (!string.IsNullOrEmpty(name)) damageRankDic.TryAdd(name, 0);
        DamageRank.StartPanel(characterEntity, [.. damageRankDic.Keys]);
        damageRankChange = false;
    }

    public static void DamageMonster(Entity entity, string? attackerName, double damage) =>
        _instance?._DamageMonster(entity, attackerName, damage);
    protected virtual void _DamageMonster(Entity entity, string? attackerName, double damage) =>
        RecordDamage(attackerName, damage);

    public void RecordDamage(string? attackerName, double damage)
    {
        if (attackerName == null || !damageRankDic.TryGetValue(attackerName, out double sum)) return;
        damageRankDic[attackerName] = sum + damage;
        damageRankChange = true;
    }

    protected void UpdateDamageRank()
    {
        if (!damageRankChange) return;
        DamageRank.UpdatePanel(damageRankDic.Values);
        damageRankChange = false;
    }
}
