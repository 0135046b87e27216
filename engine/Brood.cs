using System.Collections;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What lives below a node, in its order. A list to read: it changes as they come and go.</summary>
[CollectionBuilder(typeof(Brood), nameof(Of))]
public readonly struct Brood(List<Node> all) : IReadOnlyList<Node>
{
    public int Count => all.Count;
    public Node this[int index] => all[index];
    public List<Node>.Enumerator GetEnumerator() => all.GetEnumerator();
    IEnumerator<Node> IEnumerable<Node>.GetEnumerator() => all.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => all.GetEnumerator();

    public static Brood Of(ReadOnlySpan<Node> some) => new([.. some]);
}
