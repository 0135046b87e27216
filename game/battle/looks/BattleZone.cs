using Engine.Effects;

/// <summary>A mark on the ground: here it will strike, and then the ground answers.</summary>
public sealed partial class BattleZone : Look
{
    public new enum Name { Circle, SafeCircle, Square }

    Recipe? blow;
    /// <summary>Who strikes there: it ends with him, as all that he has thrown does.</summary>
    Entity? by;
    /// <summary>What strikes there is yet to be thrown: while ice holds him, it waits with him.</summary>
    bool held;
    double left, answers;
    /// <summary>Seconds until the blow.</summary>
    public float Due => (float)(left - answers);

    /// <summary>One second of its animation fills the time.</summary>
    public void InitZone(Name name, Vector3 pos, float time, float size, float turn = 0, float slim = 1, Entity? by = null)
    {
        (this.by, held) = (by, true);
        base.Name = Names.Of(name);
        blow = Library.Marks.GetValueOrDefault(base.Name + "_Blow");
        answers = blow?.Length ?? 0;
        left = time + answers;
        Lay(Library.Marks.GetValueOrDefault(base.Name), pos with { Y = 0 }, size, turn, slim);
        pace = 1 / MathF.Max(time, .01f);
    }

    void Lay(Recipe? recipe, Vector3 pos, float size, float turn, float slim)
    {
        Play(recipe, pos, size);
        (sparks.Turn, sparks.Slim) = (turn, slim);
    }

    public override float GetStiffSpeed() => held && by is { IsBattle: true } ? by.GetStiffSpeed() : base.GetStiffSpeed();

    /// <summary>What he has thrown flies on, also when ice holds him: it waits no longer.</summary>
    public void LetGo(Body thrower) { if (by == thrower) held = false; }
    public void CallOff(Body? thrower) { if (held && by == thrower) Active = false; }

    /// <summary>A strip turns towards a point.</summary>
    public void Aim(Vector3 to) => sparks.Turn = MathF.Atan2(to.Z - Position.Z, to.X - Position.X);

    protected override bool Ended(double seconds)
    {
        bool waits = Due > 0;
        if (waits && (by is { isAlive: false } || GameManager.IsWon)) return true;
        left -= seconds;
        if (waits && Due <= 0)
        {
            if (GameManager.Now is not { Field.IsBattle: true }) return true; // nobody is left who would strike
            (by, held) = (null, false); // dust stands in no ice
            Lay(blow, Position, Scale, sparks.Turn, sparks.Slim);
        }
        return left <= 0;
    }
}
