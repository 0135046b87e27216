/// <summary>Acts once in each step of a fight.</summary>
public interface IActor { void Act(); }
