using Mode = GameManager.Game;

namespace Scene;

public partial class Battle
{
    const int FastAuto = 2;

    public static int GetStep(Mode mode) => GetStep(mode, false, 0);

    /// <summary>The next step of a mode, which is also how many are cleared. A run on fast auto begins further ahead.</summary>
    public static int GetStep(Mode mode, bool isTemp, int auto) =>
        Single.Data.contentsDic.TryGetValue(mode, out var saved) ? GetStep(mode, saved.step, isTemp, auto) : 0;

    public static int GetStep(Mode mode, int nowStep, bool isTemp, int auto) =>
        !Single.Data.contentsDic.ContainsKey(mode) ? 0 : isTemp && auto == FastAuto ? nowStep + Of(mode).Jumps : nowStep;
}
