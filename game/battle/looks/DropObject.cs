namespace Etc;

/// <summary>A reward that has fallen to the ground. First shape.</summary>
public partial class DropObject : Node, IActor, IPooled
{
    public int Use { get; set; }
    public void Act() { }
}
