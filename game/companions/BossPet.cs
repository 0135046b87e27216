/// <summary>Trots behind the mage and gathers what lies about. First shape.</summary>
public partial class BossPet : Node, IActor, IPooled
{
    public int Use { get; set; }
    public void Act() { }
}
