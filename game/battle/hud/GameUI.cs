/// <summary>The top bar of a fight: where it is, the time, again by itself. First shape.</summary>
public partial class GameUI : Control
{
    public void SetStage(string stage) { }
    public void SetElement(Entity.ElementType element) { }
    public void SetStartTime(float time) { }
    public void SetTime(float time) { }
    public void UnActiveTime() { }
    public void DoStep(int step, float time) { }
    public bool AutoEnable { set { } }
    public bool AutoActive { set { } }
    public bool FastAutoEnable { set { } }
    public bool FastAutoActive { set { } }
}
