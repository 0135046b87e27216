using Character;
using Monster;

/// <summary>Those who wait to be called: monsters, allies, dragons, pets. Who is switched off is free.</summary>
public abstract partial class GameManager
{
    readonly Dictionary<string, List<MonsterEntity>> monsterList = [];
    readonly Dictionary<string, List<FriendEntity>> friendList = [];
    readonly Dictionary<Summon.Name, List<Summon>> summonDictionary = [];
    readonly Dictionary<string, List<BossPet>> petDictionary = [];
    readonly List<OtherCharacter> mageList = [];

    /// <summary>Signs a kind up: only those can be called.</summary>
    public void SetMonsterPrefab(string key) { if (monsterList.TryAdd(key, [])) Figure.Ahead(key); }
    public void SetFriendPrefab(string key) { if (friendList.TryAdd(key, [])) Figure.Ahead(key); }
    public static void AddFriendPrefab(string key) => _instance?.SetFriendPrefab(key);

    /// <summary>One who is switched off, and stays so: two calls in a row give the same.</summary>
    public MonsterEntity GetMonster(string spawn)
    {
        var stat = Single.Logic.monsterSpawnInfoList[spawn];
        return Free(monsterList[spawn], () =>
        {
            var monster = Single.Resource.GetMonsterObject(spawn);
            monster.InitMonster(stat);
            return monster;
        });
    }

    public MonsterEntity SpawnMonster(string spawn, Vector3 pos) => Spawn(GetMonster(spawn), pos);

    public FriendEntity GetFriend(string spawn)
    {
        var element = Single.Logic.friendSpawnInfoList[spawn];
        return Free(friendList[spawn], () =>
        {
            var friend = Single.Resource.GetFriendObject(spawn);
            friend.InitFriend(element);
            return friend;
        });
    }

    public FriendEntity SpawnFriend(string spawn, Vector3 pos) => Spawn(GetFriend(spawn), pos);

    static T Spawn<T>(T entity, Vector3 pos) where T : Entity
    {
        entity.Use++;
        entity.Active = true;
        entity.Halt();
        entity.Trans.Position = pos;
        entity.Settle();
        entity.SetTimeScale(GameSpeed);
        return entity;
    }

    T Free<T>(List<T> pool, Func<T> make) where T : Node
    {
        foreach (var one in pool) if (!one.Active) return one;
        var made = make();
        made.Active = false;
        pool.Add(made);
        return Figures.Add(made);
    }

    T Take<T>(List<T> pool, Func<T> make) where T : Node, IPooled
    {
        var one = Free(pool, make);
        one.Use++;
        one.Active = true;
        return one;
    }

    static List<T> Kind<K, T>(Dictionary<K, List<T>> pools, K key) where K : notnull => pools.TryGetValue(key, out var pool) ? pool : pools[key] = [];

    public Summon GetDragon(Summon.Name kind) => Take(Kind(summonDictionary, kind), Single.Resource.Dragons[kind]);

    public BossPet GetPet(BossPet.Name petIndex, BossPet.Skin petSkin)
    {
        string key = BossPet.GetSkinKey(petSkin, petIndex);
        return Take(Kind(petDictionary, key), () => Single.Resource.GetPetObject(key));
    }

    public OtherCharacter GetOtherCharacter() => Take(mageList, Single.Resource.GetOtherMageObject);

    public static BossPet? CreatePet(FieldInfo field, Vector3 pos, BossPet.Skin petSkin, BossPet.Name petIndex)
    {
        if (petIndex < 0) return null;
        var pet = _instance!.GetPet(petIndex, petSkin);
        pet.InitPet(field, IsStage);
        pet.Position = pos;
        return pet;
    }

    /// <summary>Slots without a dragon are skipped.</summary>
    public static List<Summon> CreateSummon(FieldInfo field, Vector3 pos, List<(Summon.Name name, int level, bool limitBreak)> entries)
    {
        var dragons = new List<Summon>();
        foreach (var (name, level, limitBreak) in entries)
        {
            if (name < 0) continue;
            var dragon = _instance!.GetDragon(name);
            dragon.InitSummon(field, Summon.SummonStat.Of(name, level, limitBreak));
            dragon.Position = pos;
            dragons.Add(dragon);
        }
        return dragons;
    }
}
