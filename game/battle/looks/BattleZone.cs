using Engine.Effects;

/// <summary>A mark on the ground: here it will strike, and then.</summary>
public sealed partial class BattleZone : Look
{
    public new enum Name { Circle, SafeCircle, Square }

    double left, fades;
    /// <summary>Seconds until the blow.</summary>
    public float Due => (float)(left - fades);

    /// <summary>One second of its animation fills the time; in what is left the blow falls, and it fades.</summary>
    public void InitZone(Name name, Vector3 pos, float time, float size, float turn = 0, float slim = 1)
    {
        base.Name = Names.Of(name);
        Play(Library.Marks.GetValueOrDefault(base.Name), pos with { Y = 0 }, size);
        (sparks.Turn, sparks.Slim) = (turn, slim);
        SetTimeScale(GameManager.GameSpeed / MathF.Max(time, .01f));
        left = time * (sparks.Recipe?.Length ?? 1);
        fades = left - time;
    }

    /// <summary>A strip turns towards a point.</summary>
    public void Aim(Vector3 to) => sparks.Turn = MathF.Atan2(to.Z - Position.Z, to.X - Position.X);

    protected override bool Ended(double seconds) => (left -= seconds) <= 0;
}
