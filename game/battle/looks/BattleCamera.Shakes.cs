namespace GameCamera;

/// <summary>The strongest shake shows, for as long as the longest lasts.</summary>
public sealed partial class BattleCamera
{
    readonly List<(double Time, int Power)> shakeList = [];
    double tweenTime;

    /// <summary>So long after a shake the next one is no news: it counts half as much as the last, unless it is the stronger blow.</summary>
    const double Fresh = 2;
    /// <summary>From here down nobody sees it.</summary>
    const int Unseen = 4;
    double rests = Fresh;
    float worn, strongest;

    public static void ShakeCamera(float duration, float strength, bool whole) => instance?._ShakeCamera(duration, strength, whole);

    void _ShakeCamera(float duration, float strength, bool whole)
    {
        int power = (int)MathF.Round(100 * (whole ? strength : Worn(strength)));
        if (power <= Unseen) return;
        rests = 0;
        for (int i = shakeList.Count - 1; i >= 0; i--)
        {
            var (time, strong) = shakeList[i];
            if (strong == power) { shakeList[i] = (Math.Max(time, duration), power); return; }
            if (time >= duration && strong >= power) return;
        }
        shakeList.Add((duration, power));
    }

    float Worn(float strength)
    {
        (worn, strongest) = rests >= Fresh || strength > strongest ? (1, strength) : (worn / 2, strongest);
        return worn * strength;
    }

    /// <summary>One circle a second, swelling five times on the way.</summary>
    void Tremble()
    {
        rests += World.StepSeconds;
        if (shakeList.Count == 0 && tweenTime <= 0) return;
        double step = GameManager.GameSpeed * World.StepSeconds;
        int power = 0;
        for (int i = shakeList.Count - 1; i >= 0; i--)
        {
            var (time, strong) = shakeList[i];
            if ((time -= step) <= 0) { shakeList.RemoveAt(i); continue; }
            shakeList[i] = (time, strong);
            power = Math.Max(power, strong);
        }
        tweenTime += step;
        if (power == 0 && tweenTime >= .2) { (tweenTime, Eye.Shift) = (0, default); return; }
        if (tweenTime >= 1) tweenTime--;
        double turn = tweenTime * Math.Tau, swell = Math.Sin(5 * turn) * power * .0025;
        Eye.Shift = new Vector3((float)(Math.Cos(turn) * swell), (float)(Math.Sin(turn) * swell), 0);
    }
}
