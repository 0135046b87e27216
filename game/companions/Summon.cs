/// <summary>A companion dragon. First shape.</summary>
public abstract partial class Summon : Node, IActor, IPooled
{
    public int Use { get; set; }
    public abstract void Act();
}
