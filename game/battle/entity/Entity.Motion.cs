/// <summary>What else moves who fights: a push and a jump.</summary>
public abstract partial class Entity
{
    public enum JumpStep { None, Start, Air, End }

    double forceMoveTime, jumpMaxTime, jumpAirTime, jumpTime;
    Vector3 forceMovePosition;
    float forceMoveRange, forceMoveSpeed, jumpStartHeight, jumpHeight;
    public JumpStep jumpStep { get; private set; }

    /// <summary>How high the figure is above its place.</summary>
    public float Height { get; set { field = value; Place(); } }

    /// <summary>Where the figure stands beside its place, in x and z: a crowd that wants to the same spot is still many.</summary>
    public Vector2 Stand { get; protected set { field = value; Place(); } }

    /// <summary>How far the figure has left that for a blow.</summary>
    protected Vector3 Leap { get; set { field = value; Place(); } }

    void Place() => rigController.trans.Local = new Vector3(Stand.X, Height, Stand.Y) + Leap;

    public override Vector3 Foot => Trans.Position + new Vector3(Stand.X, 0, Stand.Y);

    public override float GetStiffSpeed() => CheckState(Skill.State.Name.Freeze) ? 0 : base.GetStiffSpeed();

    /// <summary>Below 0: as long as it is frozen.</summary>
    public override void SetStiff(float time)
    {
        if (entityStat.currentHp <= 0 || !isAlive) EndStiff();
        else if (time >= 0) base.SetStiff(time);
        else if (CheckStateTime(Skill.State.Name.Freeze) is > 0 and var frozen) Freeze(frozen);
    }

    public virtual void SetStun() { entityStep = Step.Stun; rigController.StartIdleAnimation(); }

    protected override void Carried(double seconds) { base.Carried(seconds); Jump(seconds); }

    public override void Halt()
    {
        base.Halt();
        CancelForceMove();
        CancelJump();
    }

    /// <summary>Driven to a distance from a point: out to it, or in.</summary>
    public void SetForceMove(Vector3 pos, float speed, float time, float range)
    {
        if (IsBig) return;
        (forceMovePosition, forceMoveRange) = (pos, range);
        (forceMoveSpeed, forceMoveTime) = (speed, time);
    }

    public void CancelForceMove() => forceMoveTime = 0;

    void Driven(double time)
    {
        if (forceMoveTime <= 0) return;
        forceMoveTime -= time;
        var away = Position - forceMovePosition;
        away = away.Length() < 1e-5f ? Vector3.Zero : Vector3.Normalize(away);
        Position = global::Move.Towards(Position, forceMovePosition + forceMoveRange * away, forceMoveSpeed * (float)time);
    }

    public void DoJump(float posY, float time, float airTime)
    {
        jumpStartHeight = Height;
        jumpHeight = jumpStartHeight + posY;
        jumpMaxTime = jumpTime = time;
        (jumpAirTime, jumpStep) = (airTime, JumpStep.Start);
    }

    public void CancelJump()
    {
        jumpTime = 0;
        jumpStep = JumpStep.None;
        Height = 0;
    }

    void Jump(double time)
    {
        if (jumpStep == JumpStep.None) return;
        Tool.RunsOut(ref jumpTime, time);
        switch (jumpStep)
        {
            case JumpStep.Start:
                Height = jumpStartHeight + (jumpHeight - jumpStartHeight) * Eased(jumpTime / jumpMaxTime);
                if (jumpTime > 0) break;
                (jumpStep, jumpTime) = jumpAirTime > 0 ? (JumpStep.Air, jumpTime + jumpAirTime) : (JumpStep.End, jumpTime + jumpMaxTime);
                break;
            case JumpStep.Air:
                Height = jumpHeight;
                if (jumpTime <= 0) (jumpStep, jumpTime) = (JumpStep.End, jumpTime + jumpMaxTime);
                break;
            case JumpStep.End:
                Height = jumpHeight * Eased((jumpMaxTime - jumpTime) / jumpMaxTime);
                if (jumpTime <= 0) jumpStep = JumpStep.None;
                break;
        }
    }
}
