using static BattleFont;

namespace Single.Manager;

/// <summary>The numbers of a fight: each hit its own on a good machine, a sum on a weak one, none on the weakest.</summary>
public sealed class FontManager(GameManager fight)
{
    const float Far = 50;
    /// <summary>Numbers so far from each other lie side by side.</summary>
    const float Wide = 4;
    readonly EffectManager.Group<BattleFont> fonts = new(fight.Effects, () => new());
    readonly Random random = new(2);

    public static void SetFont(Name kind, double amount, Entity entity, bool isElement)
    {
        if (SaveMode.IsSaveMode || !Data.IsDamageFont || Scene.Configure.GraphicsIndex <= 0) return;
        GameManager.Now?.FontManager.Show(kind, amount, entity, isElement);
    }

    void Show(Name kind, double amount, Entity entity, bool isElement)
    {
        if (!Tool.IsInRange(entity.Position, fight.Scenery.Camera.Focus, Far)) return;
        if (kind == Name.Damaged)
        {
            if (amount >= 1) Suffer(amount, entity); // a shield has taken it
            return;
        }
        var up = kind switch
        {
            Name.Heal => 1.5f * Vector3.UnitY,
            _ when entity.IsBig || entity.IsElite => Beside(entity),
            _ => entity.HitLocalPosition + Vector3.UnitY,
        };
        if (Scene.Configure.GraphicsIndex == 1 && kind != Name.Heal)
        {
            Sum(Name.Total, amount, entity.Trans, up + Vector3.UnitY);
            return;
        }

        bool small = !entity.IsBig && !entity.IsElite && kind != Name.Heal;
        foreach (var other in fonts)
        {
            if (other.isTotal || !other.Over(entity.Trans)) continue;
            if (small) other.MakeWay(); else other.PushUp();
        }
        var scatter = new Vector3(random.NextSingle() - .5f, random.NextSingle() - .5f, 0) * .2f;
        string word = kind switch { Name.Miss => "Miss", Name.Guard => "Block", _ => "" };
        bool signed = isElement && word == "";
        fonts.Take().Init(kind, amount, word, entity.Trans, up + scatter, total: false, signed, small);
        if (small) Fit();
    }

    /// <summary>When a whole crowd is hit at once, each number fits over its monster: or nobody would see who fights.</summary>
    void Fit()
    {
        int many = 0;
        foreach (var one in fonts) if (one.IsSmall) many++;
        float size = Math.Clamp(1.1f - many * .01f, .58f, 1);
        foreach (var one in fonts) if (one.IsSmall) one.Size = MathF.Min(one.Size, size);
    }

    /// <summary>Where a large one was hit, but on the side of who hits him: his face and his bar stay free.</summary>
    static Vector3 Beside(Entity entity) => entity.HitLocalPosition + new Vector3(entity.AttackDirection.X * Half(entity) * .8f, .6f, 0);

    static float Half(Body one) => one.Extent.X / 2;

    /// <summary>What one of the player's side loses stands in a lane behind his head: blow upon blow is one number that grows.</summary>
    void Suffer(double amount, Entity entity)
    {
        foreach (var other in fonts) if (other.Kind == Name.Damaged && other.Over(entity.Trans) && other.Joins) { other.Add(amount); return; }
        var number = fonts.Take();
        number.Init(Name.Damaged, amount, "", entity.Trans, Lane(entity), total: false);
        // he may have moved since the last one: they make way for where it stands now
        float lift = 0;
        foreach (var other in fonts) if (Above(other)) lift = MathF.Max(lift, number.Line - Higher(other));
        foreach (var other in fonts)
        {
            if (!Above(other)) continue;
            other.Trans.Position += lift * Vector3.UnitY;
            other.Trans.Settle(); // at once: the new one stands there already
        }

        bool Above(BattleFont other) => other != number && other.Kind == Name.Damaged && other.Over(entity.Trans) &&
            MathF.Abs(other.Trans.Position.X - number.Trans.Position.X) < Wide;
        float Higher(BattleFont other)
        {
            var apart = other.Trans.Position - number.Trans.Position;
            return apart.Y + apart.Z / 2; // what is farther away stands higher on the screen
        }
    }

    static Vector3 Lane(Entity entity)
    {
        float HeadOf(Body one) => one.rigController.Point("Head").Position.Y - entity.Trans.Position.Y;
        var lane = new Vector3(-2.7f * entity.AttackDirection.X, HeadOf(entity) * .75f, 0);
        if (entity.Field is not { } field) return lane;
        foreach (var friend in field.summonEntityList)
        {
            var apart = friend.rigController.trans.Position - entity.Position - lane;
            if (friend.Light > 0 && MathF.Abs(apart.X) < 1.2f + Half(friend) && MathF.Abs(apart.Z) < 3) lane.Y = MathF.Max(lane.Y, HeadOf(friend) + 1);
        }
        return lane;
    }

    /// <summary>One for each target: it looks like the blow that began it.</summary>
    void Sum(Name kind, double amount, Transform target, Vector3 up)
    {
        foreach (var total in fonts) if (total.isTotal && total.Over(target)) { total.Add(amount); return; }
        fonts.Take().Init(kind, amount, "", target, up, total: true);
    }
}
