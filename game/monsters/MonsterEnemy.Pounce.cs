namespace Monster;

/// <summary>
/// Range decides who strikes, also out of the back rows. So that nobody is seen to beat the air, whoever fights with its own hands leaps at
/// its target and back to its place.
/// </summary>
public partial class MonsterEnemy
{
    // shares of the clip: off its feet, there before the blow, on its way home, home
    const float Off = .16f, There = .42f, Leaves = .62f, Home = .96f;
    const float Steep = .3f, Highest = 3, Lunge = 1.2f;
    /// <summary>Places around him, straight ahead first: more at once would be a heap. They take turns, the others only lunge.</summary>
    static readonly float[] places = [0, -.6f, .6f, -1.2f, 1.2f];
    /// <summary>Its place during a blow, from 1 on.</summary>
    int taken;
    int turn;

    bool Bare => Way is { Flies: Flight.None, Arrival: null };

    void Pounce()
    {
        if (!Bare) return;
        if (!isAlive || entityStep != Step.Attack || TargetEntity is not { } target || rigController.trackEntry is not { } blow)
        {
            // knocked out of the air it drops there, or comes home
            taken = 0;
            if (Leap.LengthSquared() > 1e-4f) Leap *= isAlive ? new Vector3(.8f) : new Vector3(1, .8f, 1);
            return;
        }
        float done = (float)(blow.Time / blow.Clip.Seconds);
        float near = Math.Clamp(done < Leaves ? (done - Off) / (There - Off) : (Home - done) / (Home - Leaves), 0, 1);
        var way = Landing(target.Position) - Foot;
        Leap = way * near + MathF.Min(Steep * way.Length(), Highest) * 4 * near * (1 - near) * Vector3.UnitY;
    }

    Vector3 Landing(Vector3 him)
    {
        if (taken == 0) taken = 1 + FreePlace();
        if (taken > places.Length) return Foot + Lunge * Vector3.Normalize(him - Foot + new Vector3(0, 0, .01f));
        var (sin, cos) = MathF.SinCos(places[taken - 1]);
        return him + (IsBig ? 3.4f : 2.8f) * new Vector3(Foot.X < him.X ? -cos : cos, 0, Deep * sin);
    }

    int FreePlace()
    {
        var crowd = Field!.monsterList;
        if (IsBig) return 0;
        if (++turn % (1 + (crowd.Count - 1) / places.Length) != 0) return places.Length;
        int used = 0, place = 0;
        foreach (var one in crowd) if (one is MonsterEnemy { taken: > 0 } other) used |= 1 << other.taken - 1;
        while (place < places.Length && (used >> place & 1) == 1) place++;
        if (place == places.Length) turn--; // next time
        return place;
    }
}
