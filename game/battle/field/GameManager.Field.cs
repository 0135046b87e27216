public abstract partial class GameManager
{
    /// <summary>A place where one player's side fights: who stands on it, and how the fight goes.</summary>
    public partial class FieldInfo
    {
        public string FieldId = "";
        public bool IsBattle;
        /// <summary>The last foe lies there, and whoever came with him fights on for a moment.</summary>
        public bool IsWon;
        /// <summary>Cleared or lost: until the next step nothing begins it again.</summary>
        public bool IsOver;
        /// <summary>Foes left of this step, as shown; whether it is cleared is decided by the list.</summary>
        public int ClearCount;
        public double ClearCheckTime;
        public BossPet? bossPetEntity;
        public readonly List<Summon> summonEntityList = [];
        public readonly List<Monster.MonsterEntity> monsterList = [];
        public readonly List<Entity> friendList = [];
        public readonly List<Etc.DropObject> dropList = [];

        public bool IsClear { get { foreach (var monster in monsterList) if (monster.isAlive) return false; return true; } }
    }

    /// <summary>Those of one side who live and can be hit, in order, without making a list. The field must not change meanwhile.</summary>
    public readonly ref struct Foes(FieldInfo? field, bool friends)
    {
        public Enumerator GetEnumerator() => new(field, friends);

        public ref struct Enumerator(FieldInfo? field, bool friends)
        {
            int at = -1;
            public Entity Current { get; private set; } = null!;

            public bool MoveNext()
            {
                if (field == null) return false;
                while (++at < (friends ? field.friendList.Count : field.monsterList.Count))
                {
                    Current = friends ? field.friendList[at] : field.monsterList[at];
                    if (Current.isAlive && Current.isHitAble) return true;
                }
                return false;
            }
        }
    }
}
