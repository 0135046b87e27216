namespace Monster;

/// <summary>
/// Range decides who strikes, also out of the back rows. So that nobody is seen to beat the air, whoever fights with its own hands leaps at
/// its target and back to its place.
/// </summary>
public partial class MonsterEnemy
{
    // shares of the clip: off its feet, there before the blow, on its way home, home
    const float Off = .16f, There = .42f, Leaves = .62f, Home = .96f;
    const float Steep = .3f, Highest = 3;

    bool Bare => Way is { Flies: Flight.None, Arrival: null };

    void Pounce()
    {
        if (!Bare) return;
        if (!isAlive || entityStep != Step.Attack || TargetEntity is not { } target || rigController.trackEntry is not { } blow)
        {
            // knocked out of the air it drops there, or comes home
            if (Leap.LengthSquared() > 1e-4f) Leap *= isAlive ? new Vector3(.8f) : new Vector3(1, .8f, 1);
            return;
        }
        float done = (float)(blow.Time / blow.Clip.Seconds);
        float near = Math.Clamp(done < Leaves ? (done - Off) / (There - Off) : (Home - done) / (Home - Leaves), 0, 1);
        var way = target.Position - Foot;
        way *= MathF.Max(0, 1 - (IsBig ? 3.2f : 2.8f) / way.Length());
        Leap = way * near + MathF.Min(Steep * way.Length(), Highest) * 4 * near * (1 - near) * Vector3.UnitY;
    }
}
