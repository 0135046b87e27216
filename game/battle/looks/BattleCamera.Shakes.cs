namespace GameCamera;

/// <summary>The strongest shake shows, for as long as the longest lasts.</summary>
public sealed partial class BattleCamera
{
    readonly List<(double Time, int Power)> shakeList = [];
    double tweenTime;

    public static void ShakeCamera(float duration, float strength) => instance?._ShakeCamera(duration, strength);

    void _ShakeCamera(float duration, float strength)
    {
        int power = (int)MathF.Round(strength * 100);
        for (int i = shakeList.Count - 1; i >= 0; i--)
        {
            var (time, strong) = shakeList[i];
            if (strong == power) { shakeList[i] = (Math.Max(time, duration), power); return; }
            if (time >= duration && strong >= power) return;
        }
        shakeList.Add((duration, power));
    }

    /// <summary>One circle a second, swelling five times on the way.</summary>
    void Tremble()
    {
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
