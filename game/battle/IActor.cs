/// <summary>Acts once in each step of a fight. Its seconds are those of the battle: the game speed stretches them.</summary>
public interface IActor { void Act(double seconds); }
