using System.Reflection;
using Single;
using Single.Manager;

namespace Tests;

/// <summary>What the game's plain static members hold when the program starts: menus that were looked at, settings, doors. The tables stay.</summary>
static class Fresh
{
    static readonly (FieldInfo Field, object? Value)[] all =
    [
        .. from type in typeof(App).Assembly.GetTypes()
           where !type.ContainsGenericParameters && type != typeof(Logic) && type != typeof(Word)
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
           where !field.IsLiteral && !field.IsInitOnly
           where field.FieldType.IsValueType || field.FieldType == typeof(string) || field.FieldType.IsAssignableTo(typeof(Delegate))
               || field.FieldType == typeof(IReadOnlyList<Cloud.Login>)
           select (field, field.GetValue(null)),
    ];

    static readonly KeyValuePair<string, string>[] pages = [.. Scene.Configure.Pages];

    public static void PutBack()
    {
        foreach (var (field, value) in all) field.SetValue(null, value);
        Service.Carrier = Service.Line();
        foreach (var (page, address) in pages) Scene.Configure.Pages[page] = address; // the gallery has some of its own
        foreach (var type in Enum.GetValues<TimeManager.DelayType>()) TimeManager.RemoveDelayTime(type); // rules arm saves also without a game
    }
}
