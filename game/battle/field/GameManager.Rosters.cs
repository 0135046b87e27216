/// <summary>Who stands on which field, and what the others hear of his coming and going.</summary>
public abstract partial class GameManager
{
    readonly Dictionary<string, FieldInfo> fieldDictionary = [];

    /// <summary>The field of the signed-in player: every fight uses it.</summary>
    public virtual FieldInfo Field => _GetField(null);
    public static FieldInfo? GetField(string? id) => _instance?._GetField(id);

    public FieldInfo _GetField(string? id)
    {
        id ??= Single.Cloud.Uid;
        if (!fieldDictionary.ContainsKey(id)) SetFieldInfo(id);
        return fieldDictionary[id];
    }

    public void SetFieldInfo(string id) => fieldDictionary[id] = new() { FieldId = id };

    public static List<Monster.MonsterEntity> FindMonsterList(FieldInfo? field)
    {
        var list = new List<Monster.MonsterEntity>();
        foreach (var foe in new Foes(field, friends: false)) list.Add((Monster.MonsterEntity)foe);
        return list;
    }

    public static List<Monster.MonsterEntity> FindMonsterList(FieldInfo? field, Vector3 point, float range)
    {
        var list = new List<Monster.MonsterEntity>();
        foreach (var foe in new Foes(field, friends: false))
            if (Tool.IsInRange(foe.Position, point, range)) list.Add((Monster.MonsterEntity)foe);
        return list;
    }

    public static List<Entity> FindFriendList(FieldInfo? field)
    {
        var list = new List<Entity>();
        foreach (var friend in new Foes(field, friends: true)) list.Add(friend);
        return list;
    }

    // ---- coming
    public Monster.MonsterEntity SetMonster(Monster.MonsterEntity monster, MonsterStat entityStat, FieldInfo field, bool isBattle)
    {
        monster.SetMonster(field, entityStat, IsStage, isBattle);
        field.monsterList.Add(monster);
        SummonMonsterSpawnCheck(monster, field);
        return monster;
    }

    public static void AddMonster(Monster.MonsterEntity monster, MonsterStat entityStat, FieldInfo field, bool isBattle) =>
        _instance?.SetMonster(monster, entityStat, field, isBattle);

    public FriendEntity SetFriend(FriendEntity entity, FieldInfo field, bool isBattle)
    {
        entity.SetFriend(field, isBattle);
        field.friendList.Add(entity);
        return entity;
    }

    public static FriendEntity? AddFriend(string entity, Vector3 pos, FieldInfo field) =>
        _instance is { } manager ? manager.SetFriend(manager.SpawnFriend(entity, pos), field, true) : null;

    // ---- going
    public static void MonsterDown(Monster.MonsterEntity monster)
    {
        _instance?._MonsterDown(monster);
        Single.SaveMode.AddKill(1);
    }

    protected virtual void _MonsterDown(Monster.MonsterEntity monster)
    {
        var field = monster.Field!;
        field.monsterList.Remove(monster);
        field.ClearCount--;
        SummonMonsterKillCheck(monster, field);
        if (field is { IsBattle: false, IsOver: false }) StartBattle(field);
        ClearCheckSoon(field, monster.Falls);
    }

    /// <summary>Who is alive decides, not a count.</summary>
    void ClearCheckSoon(FieldInfo field, double wait = 0)
    {
        if (field.ClearCheckTime <= 0 || wait > 0) field.ClearCheckTime = Math.Max(wait, ClearWait);
        if (!field.IsBattle || field.IsWon || !IsCleared(field)) return;
        field.IsWon = true;
        Book();
    }

    public static void MonsterDestroy(Monster.MonsterEntity monster) => _instance?._MonsterDestroy(monster);
    protected void _MonsterDestroy(Monster.MonsterEntity monster)
    {
        if (monster.Field is not { } field) return;
        field.monsterList.Remove(monster);
        if (field.IsBattle) ClearCheckSoon(field);
    }
    public static void FriendDestroy(FriendEntity entity) { if (IsGame) _instance?._FriendDestroy(entity); }
    protected virtual void _FriendDown(FriendEntity entity) => entity.Field?.friendList.Remove(entity);
    protected virtual void _FriendDestroy(FriendEntity entity) => entity.Field?.friendList.Remove(entity);

    // ---- what the dragons hear
    public static void SummonMonsterSpawnCheck(Monster.MonsterEntity monster, FieldInfo field)
    {
        foreach (var dragon in field.summonEntityList) dragon.MonsterSpawnCheck(monster);
    }

    public static void SummonMonsterKillCheck(Monster.MonsterEntity monster, FieldInfo field)
    {
        foreach (var dragon in field.summonEntityList) dragon.MonsterKillCheck(monster);
    }

    public static void SummonMonsterBuffCheck(Entity.Buff buff, FieldInfo field)
    {
        foreach (var dragon in field.summonEntityList) dragon.MonsterBuffCheck(buff);
    }

    public static void SummonSkillCheck(ref BattleBullet.Info info, FieldInfo field)
    {
        foreach (var dragon in field.summonEntityList) dragon.SummonSkillCheck(ref info);
    }

    public static float SummonMonsterHitCheck(Monster.MonsterEntity monster, FieldInfo field)
    {
        float rate = 1;
        foreach (var dragon in field.summonEntityList) rate *= dragon.MonsterHitCheck(monster);
        return rate;
    }
}
