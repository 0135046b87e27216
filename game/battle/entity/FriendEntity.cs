/// <summary>An ally on the player's side that is no mage: it picks the nearest monster and fights in its own way.</summary>
public abstract partial class FriendEntity(string figure) : Fighter(figure)
{
    public new enum Name { RuinStone, Archer, NumOf }

    float normalRate = 1;

    public abstract string EntityName { get; }
    public override string RankName => EntityName;
    public override float NormalDamageRate => normalRate * base.NormalDamageRate;

    public void InitFriend(ElementType element) { elementType = element; TotalSkillMaxTime = SkillMaxTime; }

    public virtual void SetFriend(GameManager.FieldInfo field, bool isBattle)
    {
        TakeField(field, isBattle);
        StandReady();
    }

    public override void AppearAnimation(Action<string>? eventAction, Action? endAction)
    {
        entityStep = Step.Action;
        base.AppearAnimation(eventAction, endAction);
    }

    public virtual void SetElement(ElementType element) => elementType = element;
    public virtual void SetNormalRate(float rate) => normalRate = rate;
    public virtual void UpdateDefaultStat(Single.Stat stat) { entityStat = stat; UpdateStat(); }

    /// <summary>Always the nearest.</summary>
    protected override Entity? Opponent => SetTarget() ? TargetEntity : null;

    // ---- its end
    public override float EntityHit(BattleBullet.Info bulletInfo) => 1;

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        isAlive = false;
        ResetBuff();
        EndStiff();
        Gone();
    }

    public void EntityDestroy()
    {
        isAlive = false;
        Gone();
        Active = false;
    }

    void Gone()
    {
        shadow = false;
        Single.Effect.ClearBuff(Trans);
        GameManager.FriendDestroy(this);
    }
}
