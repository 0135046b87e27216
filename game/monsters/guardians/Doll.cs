using static Blows;

namespace Monster.Boss;

/// <summary>Her six spirits follow the mage and burst where they catch him: beside a jewel they break that, too.</summary>
public sealed class Doll(string figure) : BossContentsEnemy(figure)
{
    const string Jewel = "Dark_Doll_Jewel";
    const float Far = 10, Around = 10, Second = 5, Blast = 3;
    const int Spirits = 6;
    Vector3 skillPos;

    public override float SkillMaxTime => 5;
    protected override bool BringsDusk => true;
    protected override LastGame Last => new(Rule.BossSkillDis7, 12, Spirits);
    protected override void SetEffectObject() => SetRigObject(Jewel);

    protected override void NormalAttack(string eventName) =>
        Strike(Twice with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_BloodHit) });

    /// <summary>One cut around her, and one where the target stood half a second ago.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        GameManager.SetBackColor(GameManager.Dusk);
        Show(Fx.Dark_DemonSlash, Position);
        Single.Effect.SetCircleZone(Position, Around, 1, this);
        Chase(Second, 1, follows: .5f, at => skillPos = at);
    }

    protected override void SkillAttack(string eventName)
    {
        Cut(Position, Around, 1);
        Cut(skillPos, Second, .5f);
        GameManager.SetBackColor(Ink.White);
    }

    void Cut(Vector3 at, float range, float size)
    {
        Strike(Blow(at, range, 8, true) with { arriveAction = Lands(Sfx.Boom_Wind11) });
        Single.Effect.SetFlipEffect(Fx.Dark_DemonSwordSlash, at, IsFlip)?.SetScale(size);
    }

    // ----
    readonly List<BattleSlider> jewels = [];
    int bursts;

    protected override IEnumerable<Wait> Play()
    {
        bursts = 0;
        jewels.Clear();
        Plays("Active");
        yield return Moment();
        StepAside();
        Bring(default);
        yield return Moment();
        foreach (var place in Corners(Far)) jewels.Add(Raise(Jewel, place, "Appear", null));
        yield return 2;

        Begin();
        for (int i = 0; i < Spirits; i++)
        {
            Run(Spirit());
            yield return 1.5;
        }
    }

    IEnumerable<Wait> Spirit()
    {
        Vector3? caught = null;
        Sound(Sfx.Cast_Light, Position);
        Throw(Shot.Dark_Monster, this.GetBulletInfo(this.GetTarget(Mage.Trans), null) with { hitRange = 1, hitAction = Catches }, Position, new MoveLine(12), pierces: true);
        yield return Wait.Until(() => caught != null);

        var at = caught!.Value;
        Single.Effect.SetCircleZone(at, Blast, 1);
        yield return 1;
        Sound(Sfx.Impact_Sound16, at);
        Single.Effect.SetSign(Fx.Dark_SparkHit, at + 2 * Vector3.UnitY);
        Shake(.2f, .5f);
        int before = jewels.Count;
        for (int i = jewels.Count - 1; i >= 0; i--)
            if (Tool.IsInRange(jewels[i].Trans.Position, at, Blast + 1)) Break(jewels[i], jewels);
        Mark(jewels.Count < before);
        if (jewels.Count == 0) { MageWins(); yield break; }
        Fells(at, Blast);
        if (++bursts == Spirits) MageLoses();

        void Catches(Entity struck, BattleBullet? spirit)
        {
            caught ??= struck.Position;
            spirit?.DestroyBullet();
        }
    }
}
