using System.Reflection;
using System.Runtime.Loader;

namespace Tests;

/// <summary>
/// The game's services are static. Whatever is made here has its own ones: so several games run beside each other, as on several computers.
/// Each place is made once, as it reads all tables anew, and only for things of one kind: others may leave screens of their own there.
/// </summary>
static class Apart
{
    sealed class Place() : AssemblyLoadContext("a computer of its own")
    {
        protected override Assembly? Load(AssemblyName name) =>
            name.Name is "Tests" or "Game" or "Engine" ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll")) : null;
    }

    static readonly Dictionary<(Type, int), Place> places = [];

    public static dynamic Make<T>(int number, params object[] with)
    {
        if (!places.TryGetValue((typeof(T), number), out var place)) places[(typeof(T), number)] = place = new();
        return Activator.CreateInstance(place.LoadFromAssemblyName(new("Tests")).GetType(typeof(T).FullName!)!, with)!;
    }
}
