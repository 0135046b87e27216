namespace Engine;

/// <summary>
/// Puts what a static method returns into the gallery: `./play --show` lists it by the method's name. For one entry of each name in a
/// list, name the static member that holds the list; the method then takes the name.
/// <code>
/// [Show] static Node Buttons() => new Row { … };
/// [Show(nameof(All))] static Node Figure(string name) => new Figure(name);
/// </code>
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ShowAttribute(string? names = null) : Attribute
{
    public string? Names { get; } = names;
}

/// <summary>Something to try out on a node in the gallery: a clip, a state, a setting.</summary>
public readonly record struct Poke(string Name, Action Do);

/// <summary>A node that has things to try out says which.</summary>
public interface IPokes { IEnumerable<Poke> Pokes { get; } }

/// <summary>A node that comes to its point after a while says when, in seconds.</summary>
public interface IBegins { double Begins { get; } }
