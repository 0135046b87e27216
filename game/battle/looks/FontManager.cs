using System.Numerics;
using static BattleFont;

namespace Single.Manager;

/// <summary>The numbers of a fight: each hit its own on a good machine, a sum on a weak one, none on the weakest.</summary>
public sealed class FontManager(GameManager fight)
{
    const float Far = 50;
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
        var up = kind switch
        {
            Name.Heal => 1.5f * Vector3.UnitY,
            Name.Damaged => 3 * Vector3.UnitY,
            _ when entity.IsBig || entity.IsElite => entity.headTrans.Position - entity.Trans.Position, // their faces are where it would stand
            _ => entity.HitLocalPosition + Vector3.UnitY,
        };
        if (Scene.Configure.GraphicsIndex == 1 && kind != Name.Heal)
        {
            if (kind == Name.Damaged) Sum(kind, amount, entity.Trans, up);
            else Sum(Name.Total, amount, entity.Trans, up + Vector3.UnitY);
            return;
        }

        foreach (var other in fonts) if (!other.isTotal && other.Over(entity.Trans)) other.PushUp();
        float wide = kind == Name.Damaged ? 3 : .2f; // many small blows at once rain down beside each other
        var scatter = new Vector3((random.NextSingle() - .5f) * wide, (random.NextSingle() - .5f) * .2f, 0);
        string word = kind switch { Name.Miss => "Miss", Name.Guard => "Block", _ => "" };
        bool signed = isElement && word == "" && kind != Name.Damaged;
        fonts.Take().Init(kind, amount, word, entity.Trans, up + scatter, total: false, signed);
    }

    /// <summary>One for each target: it looks like the blow that began it.</summary>
    void Sum(Name kind, double amount, Transform target, Vector3 up)
    {
        foreach (var total in fonts) if (total.isTotal && total.Over(target)) { total.Add(amount); return; }
        fonts.Take().Init(kind, amount, "", target, up, total: true);
    }
}
