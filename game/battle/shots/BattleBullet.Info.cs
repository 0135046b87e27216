public partial class BattleBullet
{
    /// <summary>
    /// All that is to be said of one attack: whose it is, whom it may hit, how it flies, how much it hurts, and who wants to hear of it.
    /// A value: whoever passes it on keeps his own.
    /// </summary>
    public struct Info
    {
        public Entity.ElementType elementType;
        public Target? targetInfo;
        /// <summary>The attacker; the shot ends with him.</summary>
        public Entity? entity;
        /// <summary>Under this name the damage is ranked.</summary>
        public string? entityName;
        public Damage? damageInfo;
        public Move? moveInfo;
        public bool isSquare;
        /// <summary>0: only the one it arrives at is hit.</summary>
        public float hitRange;
        public int hitCount;
        public float hitDelay;
        public bool isMagic, isTrueElement, isDirect, isTrueDamage;
        /// <summary>Follows from another hit: never misses, and has its own numbers.</summary>
        public bool isAdd;
        public bool isNormalEffect;
        /// <summary>A boss's own, who marks where it will strike. What the place throws in his name isn't.</summary>
        public bool isMarked;

        public Action<List<Entity>, BattleBullet>? startHitAction;
        public Action<Entity, BattleBullet>? firstHitAction;
        /// <summary>Each blow; the later ones of a strike may come when its shot is gone.</summary>
        public Action<Entity, BattleBullet?>? hitAction;
        public Action<Vector3>? arriveAction, checkAction;
        public Action<Entity>? killAction;
        public Action? endAction;

        /// <summary>Whoever falls by it is driven away from there.</summary>
        public Vector3? BlowsFrom;

        static readonly Move still = new MoveLine(0);

        public static Info GetSimpleInfo(Entity.ElementType type, Target target, Entity entity, Damage damage, string? nameString) => new()
        {
            elementType = type, targetInfo = target, entity = entity, damageInfo = damage, entityName = nameString,
            moveInfo = still, hitCount = 1, hitDelay = .1f, isDirect = true, isNormalEffect = true,
        };

        public static Info GetEmptyInfo(Vector3 point) =>
            new() { targetInfo = new TargetGround(Target.Identity.Char, null, point) };

        /// <summary>Tells of one hit, after its damage. A miss is one too.</summary>
        public void Hit(int index, Entity hitEntity, BattleBullet? bullet)
        {
            if (index == 0 && bullet != null && !bullet.IsHitEntity(hitEntity))
                firstHitAction?.Invoke(hitEntity, bullet);
            hitAction?.Invoke(hitEntity, bullet);
        }
    }
}
