using Single;
using Mode = GameManager.Game;

namespace Game;

/// <summary>A run of each side mode: its first step, and one far on.</summary>
static partial class Shows
{
    static IEnumerable<string> Runs =>
        from mode in Scene.Battle.Halls.Values.SelectMany(doors => doors) where Single.Manager.Scenes.Has(Scene.Battle.Of(mode).Scene)
        from step in (int[])[1, 30] select $"{mode}{step}";

    [Show(nameof(Runs))]
    static Node Run(string name)
    {
        var (mode, step) = (Tool.ToEnum<Mode>(name.TrimEnd('0', '1', '3')), name.EndsWith("30") ? 29 : 0);
        return new Visit(() =>
        {
            Data.contentsDic[mode].step = step;
            Data.StageIndex = Scene.Battle.GetStandardStage(mode, step);
        }) { At = Scene.Battle.Of(mode).Scene };
    }
}
