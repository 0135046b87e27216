/// <summary>
/// A small game or a counter of a fight, in its upper middle. Whoever sets the task tells it what to show, and hears of the player's
/// clicks. Each kind is made once in a fight.
/// </summary>
public abstract partial class BattleUI : Control
{
    public enum UI { Warning, EndTimer, TimeStop, EnemyCounter, EndCounter, FastTouch, ScoreBoard, RPS, Counter }

    /// <summary>A click anywhere in the fight counts.</summary>
    protected virtual bool TouchActive => false;
    public virtual void UpdateUI(float delta) { }
    public virtual void SetEnable(bool enable) { }
    public virtual void SetText(string title) { }
    public virtual void SetTimer(float time) { }
    public virtual void SetSlider(float value, float maxValue) { }
    public virtual void SetRange(float min, float max) { }
    public virtual void SetCount(int index, bool isOn) { }
    public virtual void SetCount(int index) { }
    public virtual void SetMaxCount(int count) { }
    public virtual void SetFloatTouch(Action<float>? action) { }
    public virtual void SetTouch(Action<int>? action) { }
    protected virtual void GetTouch() { }

    protected override void Enter() { if (TouchActive) { World!.Input.PointerDown += Pressed; World.Input.KeyDown += Pressed; } }
    protected override void Leave() { if (TouchActive) { World!.Input.PointerDown -= Pressed; World.Input.KeyDown -= Pressed; } }

    /// <summary>It takes the keys from the buttons around the fight, not from a screen above it.</summary>
    protected override void Woken(bool awake)
    {
        if (awake && TouchActive && World!.Keys.Focus?.Above<Canvas>() == Above<Canvas>()) World.Keys.Focus = null;
    }

    void Pressed() { if (Awake) Touched(World!.Pointer.Over); }
    /// <summary>Space and Enter are as good as a click, unless something has the focus.</summary>
    void Pressed(Key key, bool repeats)
    {
        if (Awake && !repeats && key is Key.Space or Key.Enter && World!.Keys.Focus == null) Touched(World.Pointer.Meet(Heart));
    }

    /// <summary>Not when it was meant for a screen above the fight.</summary>
    void Touched(Control? met) { if (met == null || met.Above<Canvas>() == Above<Canvas>()) GetTouch(); }

    internal static BattleUI Make(UI kind) => kind switch
    {
        UI.Warning => new Util.Battle.Warning(),
        UI.EndTimer => new Util.Battle.EndTimer(),
        UI.TimeStop => new Util.Battle.TimeStop(),
        UI.EnemyCounter => new Util.Battle.EnemyCounter(),
        UI.EndCounter => new Util.Battle.Counter(),
        UI.FastTouch => new Util.Battle.FastTouch(),
        UI.ScoreBoard => new Util.Battle.ScoreBoard(),
        UI.RPS => new Util.Battle.RPS(),
        _ => new Util.Battle.WaveCounter(),
    };
}
