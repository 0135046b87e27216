using System.Reflection;
using System.Runtime.Loader;

namespace Tests;

/// <summary>
/// The game's services are static. Whatever is made here has its own ones: so several games run beside each other, as on several computers.
/// Each place is made once, as it reads all tables anew.
/// </summary>
static class Apart
{
    sealed class Place() : AssemblyLoadContext("a computer of its own")
    {
        protected override Assembly? Load(AssemblyName name) =>
            name.Name is "Tests" or "Game" or "Engine" ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll")) : null;
    }

    static readonly Place[] places = [new(), new(), new()];

    public static dynamic Make<T>(int place, params object[] with) =>
        Activator.CreateInstance(places[place].LoadFromAssemblyName(new("Tests")).GetType(typeof(T).FullName!)!, with)!;
}
