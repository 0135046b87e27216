using static BattleFont;

namespace Single.Manager;

/// <summary>The numbers of a fight: each hit its own on a good machine, a sum on a weak one, none on the weakest.</summary>
public sealed class FontManager(GameManager fight)
{
    const float Far = 50;
    /// <summary>Numbers so far from each other lie side by side.</summary>
    const float Wide = 4;
    /// <summary>Between the numbers of a crowd one sees who is struck.</summary>
    static readonly Vector2 Face = new(.2f, .5f);
    readonly EffectManager.Group<BattleFont> fonts = new(fight.Effects, () => new());
    readonly Random random = new(2);

    public static void SetFont(Name kind, double amount, Entity entity, bool isElement)
    {
        if (SaveMode.IsSaveMode || !Data.IsDamageFont || Scene.Configure.GraphicsIndex <= 0) return;
        GameManager.Now?.FontManager.Show(kind, amount, entity, isElement);
    }

    void Show(Name kind, double amount, Entity entity, bool isElement)
    {
        if (!Tool.IsInRange(entity.Position, fight.Scenery.Watched, Far)) return;
        if (kind == Name.Damaged)
        {
            if (amount >= 1) Suffer(amount, entity); // a shield has taken it
            return;
        }
        if (kind == Name.Heal && amount < 1) return; // he was whole
        var up = kind switch
        {
            Name.Heal when !entity.IsBig && !entity.IsElite => (entity.Extent.Y + .3f) * Vector3.UnitY,
            _ when entity.IsBig || entity.IsElite => Beside(entity),
            _ => entity.HitLocalPosition + Vector3.UnitY,
        };
        if (amount < 1 && kind != Name.Miss) kind = Name.Guard; // a shield has taken it
        if (Scene.Configure.GraphicsIndex == 1 && kind != Name.Heal)
        {
            SetTotalFont(Name.Total, amount, entity.Trans, up + Vector3.UnitY);
            return;
        }

        bool small = !entity.IsBig && !entity.IsElite && kind != Name.Heal;
        var scatter = new Vector3(random.NextSingle() - .5f, random.NextSingle() - .5f, 0) * .2f;
        string word = kind switch { Name.Miss => "Miss", Name.Guard => "Block", _ => "" };
        if (small && Covered(entity, entity.Trans.Position + up, 0) > 0) return; // a friend's face is worth more than one number of sixty
        if (small)
            foreach (var other in fonts) if (!other.isTotal && other.Over(entity.Trans)) other.MakeWay();
        var number = fonts.Take();
        number.Init(kind, amount, word, entity.Trans, up + scatter, total: false, isElement && word == "", small);
        if (small) KeepOff(number); else Pile(number, entity, .82f);
    }

    /// <summary>Sixty numbers on each other can't be read: each of a crowd's has its room, and the greater one stays.</summary>
    void KeepOff(BattleFont number)
    {
        foreach (var other in fonts)
            if (Touches(other) && other.IsClear && !Gives(other)) { number.Active = false; return; }
        foreach (var other in fonts) if (Touches(other) && Gives(other)) other.MakeWay();

        bool Gives(BattleFont other) => other.IsSmall && (!other.IsClear || other.Line < number.Line);
        bool Touches(BattleFont other)
        {
            if (other == number) return false;
            Vector3 a = other.Trans.Position, b = number.Trans.Position;
            var room = (other.Room + number.Room) / 2 + Face;
            return MathF.Abs(a.X - b.X) < room.X && MathF.Abs(Seen(a) - Seen(b)) < room.Y;
        }
    }

    /// <summary>Behind a large one's back: his face stays free, and so does whoever strikes him.</summary>
    static Vector3 Beside(Entity entity) => entity.HitLocalPosition + new Vector3(-entity.AttackDirection.X * Half(entity) * .8f, .6f, 0);

    static float Half(Body one) => one.Extent.X / 2;
    /// <summary>What is farther away stands higher on the screen.</summary>
    static float Seen(Vector3 at) => at.Y + at.Z / 2;

    /// <summary>What one of the player's side loses stands in a lane behind his head: blow upon blow is one number that grows.</summary>
    void Suffer(double amount, Entity entity)
    {
        foreach (var other in fonts) if (other.Kind == Name.Damaged && other.Over(entity.Trans) && other.Joins) { other.Add(amount); return; }
        var number = fonts.Take();
        number.Init(Name.Damaged, amount, "", entity.Trans, Lane(entity), total: false);
        Pile(number, entity, 1);
    }

    /// <summary>The newest stands where the blow fell, and lifts those before it, each `shrinks` times as large as the next: none lies on another.</summary>
    void Pile(BattleFont number, Entity entity, float shrinks)
    {
        float lowest = number.Line;
        foreach (var other in fonts) if (Above(other)) lowest = MathF.Min(lowest, Higher(other));
        if (lowest >= number.Line) return;
        foreach (var other in fonts)
        {
            if (!Above(other)) continue;
            float high = Higher(other);
            other.Trans.Position += (number.Line + shrinks * (high - lowest) - high) * Vector3.UnitY;
            other.Trans.Settle(); // at once: the new one stands there already
            other.Size *= shrinks;
        }

        // he may have moved since the last one: they make way for where it stands now
        bool Above(BattleFont other) => other != number && !other.isTotal && (other.Kind == Name.Damaged) == (number.Kind == Name.Damaged) &&
            other.Over(entity.Trans) && MathF.Abs(other.Trans.Position.X - number.Trans.Position.X) < Wide;
        float Higher(BattleFont other) => Seen(other.Trans.Position) - Seen(number.Trans.Position);
    }

    /// <summary>Over whoever stands there.</summary>
    static Vector3 Lane(Entity entity)
    {
        var lane = new Vector3(-2.7f * entity.AttackDirection.X, .75f * (entity.rigController.Point("Head").Position.Y - entity.Trans.Position.Y), 0);
        lane.Y += Covered(entity, entity.Trans.Position + lane, Wide / 2);
        return lane;
    }

    /// <summary>How far above a point the highest head is of those friends who are seen there, or so near beside it.</summary>
    static float Covered(Entity struck, Vector3 at, float beside)
    {
        float most = 0;
        if (struck.Field is not { } field) return most;
        foreach (var friend in field.friendList) if (friend != struck) Look(friend);
        foreach (var dragon in field.summonEntityList) Look(dragon);
        return most;

        void Look(Body friend)
        {
            var apart = friend.rigController.trans.Position - at;
            float feet = Seen(apart);
            if (friend.Light > 0 && MathF.Abs(apart.X) < beside + Half(friend) && feet < beside / 2) most = MathF.Max(most, feet + friend.Extent.Y);
        }
    }

    /// <summary>One for each target: it looks like the blow that began it.</summary>
    void SetTotalFont(Name kind, double amount, Transform target, Vector3 up)
    {
        foreach (var total in fonts) if (total.isTotal && total.Over(target)) { total.Add(amount); return; }
        fonts.Take().Init(kind, amount, "", target, up, total: true);
    }
}
