/// <summary>A mark on the ground: here it will strike. First shape.</summary>
public partial class BattleZone;
