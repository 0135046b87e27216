using System.Collections;
using System.Reflection;
using Single;

namespace Tests;

/// <summary>Every number and every flag of the player's state, by the way to it: whoever adds one needs to tell nobody.</summary>
static class Possessions
{
    const BindingFlags Static = BindingFlags.Public | BindingFlags.Static, Inside = BindingFlags.Public | BindingFlags.Instance;

    public sealed record Cell(string Path, object Value, Action<object> Set);

    public static IEnumerable<Cell> All() =>
        typeof(Data).GetProperties(Static).Where(own => own.CanWrite && own.Name is not (nameof(Data.AppVersion) or nameof(Data.DataVersion) or nameof(Data.gameSpeedIndex)))
            .SelectMany(own => Of(own.Name, own.GetValue(null), value => own.SetValue(null, value)))
            .Concat(typeof(Data).GetFields(Static).SelectMany(own => Of(own.Name, own.GetValue(null), _ => { })));

    /// <summary>Nothing stays as it was.</summary>
    public static void Change() { foreach (var one in All().ToArray()) one.Set(one.Value switch { int many => many + 1, double much => Math.Floor(much) + 1, var flag => !(bool)flag }); }

    static IEnumerable<Cell> Of(string path, object? value, Action<object> set) => value switch
    {
        int or double or bool => [new(path, value, set)],
        IDictionary map => map.Keys.Cast<object>().SelectMany(key => Of($"{path}.{key}", map[key], one => map[key] = one)),
        IList list => Enumerable.Range(0, list.Count).SelectMany(i => Of($"{path}.{i}", list[i], one => list[i] = one)),
        { } thing when thing.GetType() is { IsClass: true } type && type.Assembly == typeof(Data).Assembly =>
            type.GetFields(Inside).SelectMany(own => Of($"{path}.{own.Name}", own.GetValue(thing), one => own.SetValue(thing, one)))
                .Concat(type.GetProperties(Inside).Where(own => own.CanWrite).SelectMany(own => Of($"{path}.{own.Name}", own.GetValue(thing), one => own.SetValue(thing, one)))),
        _ => [],
    };
}
