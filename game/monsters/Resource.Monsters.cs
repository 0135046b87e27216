using Monster;

namespace Single;

public static partial class Resource
{
    /// <summary>A new one of its kind, such as "Nature_Wolf".</summary>
    public static MonsterEntity GetMonsterObject(string key) =>
        Roster.Find(key) is { } row ? new MonsterEnemy(key, row)
            : Logic.monsterSpawnInfoList.ContainsKey(key) ? new MonsterEnemy(key, Boss) // the bosses' own ways are still to come
            : throw new KeyNotFoundException($"there is no monster '{key}'");

    static readonly Foe Boss = new() { Build = Build.Elites };
}
