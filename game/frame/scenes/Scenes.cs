using System.Reflection;
using System.Runtime.CompilerServices;

namespace Single.Manager;

/// <summary>Who stands behind each scene's name. A scene that isn't built yet can't be opened: its menu entry is locked.</summary>
public static class Scenes
{
    public static Dictionary<Load.SceneName, Func<CanvasUI>> All { get; } = new()
    {
        [Load.SceneName.Title] = () => new global::Scene.Title(),
        [Load.SceneName.Exit] = () => new global::Scene.Exit(),
        [Load.SceneName.Loading] = () => new global::Scene.Loading(),
        [Load.SceneName.Configure] = () => new global::Scene.Configure(),
        [Load.SceneName.Stage] = () => new global::Game.StageManager(),
    };

    public static bool Has(Load.SceneName scene) => All.ContainsKey(scene);

    public static CanvasUI Make(Load.SceneName scene) =>
        All.TryGetValue(scene, out var make) ? make() : throw new NotSupportedException($"there is no scene '{scene}'");

    static int ready;

    /// <summary>A worker compiles all that screens consist of, before the first of them opens: that frame would be a long one.</summary>
    public static void Ahead()
    {
        if (Interlocked.Exchange(ref ready, 1) == 0) ThreadPool.UnsafeQueueUserWorkItem(static _ => Compile(), null);
    }

    static void Compile()
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var type in typeof(Scenes).Assembly.GetTypes())
        {
            if (type.ContainsGenericParameters || !typeof(Control).IsAssignableFrom(type) && !typeof(Control).IsAssignableFrom(type.DeclaringType))
                continue;
            foreach (var method in type.GetMembers(own).OfType<MethodBase>())
                if (method is { IsAbstract: false, ContainsGenericParameters: false })
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }
}
