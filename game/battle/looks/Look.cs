using Engine.Effects;

/// <summary>Something pooled that is only there to be seen: an effect that lives in battle time and goes back when it is over.</summary>
public abstract class Look : Node, IActor, IPooled, ISeen
{
    static uint seeds;

    protected readonly Sparks sparks = new();
    double stiffTime;
    /// <summary>How much of its recipe passes in a second of the fight.</summary>
    protected double pace = 1;

    /// <summary>Less in a crowd: fewer sparks, a smaller flash. For the next playing only.</summary>
    public float Detail { get; set; } = 1;

    /// <summary>What rolls through a crowd is seen before it.</summary>
    public float Nearer { get; set; }
    public virtual float Hides => 0;

    public int Use { get; set; }
    public Transform Trans { get; } = new();
    public virtual Vector3 Position { get => Trans.Position; set => Trans.Position = value; }
    public virtual float GetStiffSpeed() => stiffTime > 0 ? 0 : 1;

    /// <summary>It may be missing: then nobody sees it, and all goes on.</summary>
    protected void Play(Recipe? recipe, Vector3 at, float size)
    {
        Trans.Hang(null);
        Trans.Position = at;
        Trans.Settle();
        (stiffTime, Nearer, pace) = (0, 0, 1);
        if (recipe == null) sparks.Clear(); else sparks.Play(recipe, ++seeds, at);
        (sparks.Scale, sparks.Detail, Detail) = (size, Detail, 1);
    }

    public void SetStiff(float time) => stiffTime = Math.Max(0, time);
    public void SetScale(float scale) => sparks.Scale = scale;
    public float Scale => sparks.Scale;

    public void Act(double seconds)
    {
        if (stiffTime > 0) stiffTime -= seconds;
        sparks.Position = Trans.Position;
        sparks.Step(seconds * pace * GetStiffSpeed());
        if (Ended(seconds * GetStiffSpeed())) Active = false;
    }

    protected abstract bool Ended(double seconds);

    public virtual void Draw(Battlefield field, Pass pass)
    {
        if (pass == Pass.Ground) sparks.Draw(field.Lens, true, field.Between);
        else if (pass == Pass.Body) sparks.Draw(field.Lens, false, field.Between);
    }
}
