/// <summary>What is seen of a shot. First shape: nothing yet.</summary>
public partial class BattleBullet
{
    // settings of each kind
    public bool isSprite { get; init; }
    public bool isRotate { get; init; } = true;
    public float destroyMaxTime { get; init; }

    /// <summary>How fast what is seen of it moves on.</summary>
    void Look(float speed) { }
}
