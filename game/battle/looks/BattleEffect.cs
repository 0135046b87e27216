using System.Numerics;

/// <summary>A pooled effect that plays once. First shape: it lives and ends; how it looks comes with the pools.</summary>
public partial class BattleEffect : Node, IActor, IPooled
{
    public int Use { get; set; }
    public Transform Trans { get; } = new();
    public Vector3 Position { get => Trans.Position; set => Trans.Position = value; }
    public void SetStiff(float time) { }
    public void Act() { }
}
