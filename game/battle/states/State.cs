namespace Skill;

/// <summary>What befalls one who fights: it lives in a buff of his sheet, as long as that, and has a say in every hit.</summary>
public abstract partial class State(float time, bool abs)
{
    public Entity? entity;
    /// <summary>Below 0: until it is removed.</summary>
    public float stateTime = time;
    public bool isAbsolute = abs;

    public abstract Name StateName { get; }
    /// <summary>Refused and removed by immunity.</summary>
    public abstract bool IsBadState { get; }
    public virtual void StartState() { }
    public virtual void AddCount(int count) { }
    public virtual int GetCount() => 0;
    public virtual void EndState() { }
    public virtual double HitState(BattleBullet.Info bulletInfo) => 1;
    public virtual bool ClickState() => false;

    /// <summary>Heard only when no state of this kind was there already.</summary>
    protected void Sound(Single.Sound.SFX sfx)
    {
        if (entity!.GetStateBuff(StateName)?.BuffState == this) Single.Sound.PlaySfx(sfx, entity.Position, .2f);
    }

    protected void Show(BuffEffect.Name name, float height, float time) =>
        Single.Effect.SetEntityBuff(name, entity!, new(0, height, 0), time);

    protected void Hide(BuffEffect.Name name) => Single.Effect.RemoveBuff(name, entity!.Trans);
    protected void ShowCount() => entity?.UpdateBuffIcon(EntityHUD.IconInfo.GetStateIcon(StateName, GetCount()));
}
