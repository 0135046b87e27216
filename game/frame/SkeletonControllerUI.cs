namespace Controller;

/// <summary>A figure on a screen: dragons and the mage in menus, chests and results in popups. It moves in real time, whatever the fight does.</summary>
public partial class SkeletonControllerUI : FigureView, IRig
{
    public SkeletonControllerUI(string figure, string? skin = null) : base(figure, skin) => Actor.Completed += this.CheckComplete;

    public (string? Clip, float Speed, Action? Begins) Idle { get; set; }

    public void SetFlip(bool flip) => Mirrored = flip;
}
