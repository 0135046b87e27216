namespace Scene;

/// <summary>Every menu screen that opens on top of the battle: its ground, its music, its currencies.</summary>
public abstract partial class SceneUI : CanvasUI
{
    readonly Dictionary<string, Controller.SkeletonControllerUI> _rigDictionary = [];

    /// <summary>The ground of this part of the game. A page may have one of its own.</summary>
    protected virtual Ground Ground => Ground.Violet;
    Backdrop? backdrop;

    protected SceneUI()
    {
        filling = page = safeArea.Add(new Page(this) { Name = "Page" });
        _ = Panels; // below whatever else a screen puts over itself
    }

    void LayGround()
    {
        if (backdrop?.Ground == Ground) return;
        backdrop?.Destroy();
        backdrop = baseArea.Add(new Backdrop(Ground), 0);
    }

    protected override void Enter()
    {
        Depth = Load.Count;
        Load.AddSceneList(new(sceneName, this));
        ScreenManager.AddCanvas(sceneName, this);
        LayGround();
        Refit();
    }

    protected override void Start()
    {
        base.Start();
        UpdateBGM();
        UpdateMoneyArea();
        Item.OpenMoneyArea();
        Load.AddSceneComplete();
        CheckTutorial();
        After(.2, ShowFocus);
    }

    /// <summary>Whoever came by key sees where he is: on the chosen tab, if there are any.</summary>
    void ShowFocus()
    {
        if (World?.Keys is not { Shows: true } keys || keys.Focus is { IsFree: true }) return;
        var all = keys.Gather().Where(one => one.Above<SceneUI>() == this);
        if ((all.FirstOrDefault(one => one.Parent is Tabs tabs && one.Name == $"{tabs.On}") ?? all.FirstOrDefault()) is { } first) keys.Return(first, true);
    }

    public virtual Sound.BGM SceneBGM => Sound.BGM.BGM_Scene7;
    public override void UpdateBGM() => Sound.PlayBGM(SceneBGM);

    public override void UpdateScene()
    {
        if (Destroyed) return; // an answer from far away may come too late
        if (!CameraOn) return; // it does so when it is seen again, and the currencies are those of whoever lies above
        Refit();
        LayGround();
        LookAnew();
        UpdateMoneyArea();
        Item.OpenMoneyArea();
        CheckTutorial();
    }

    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.Coin, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);

    public override void EndScene()
    {
        StopTimeUpdate();
        ScreenManager.RemoveCanvas(sceneName);
    }

    /// <summary>What Q does here for a tester. False: nothing.</summary>
    protected virtual bool TestKey() => false;
    protected override bool KeyDown(Key key, bool repeats) => key == Key.Q && !repeats && Desk.HasTestKeys && TestKey() || base.KeyDown(key, repeats);

    public void Button_CloseScene() { Sound.PlayUI(Sound.UI.UI_Click); GoCloseScene(null); }

    /// <summary>The screen's one figure of a dragon, moved to where it is wanted now.</summary>
    public Controller.SkeletonControllerUI GetSummonRig(Summon.Name dragon, string skin, Control parent)
    {
        string name = Summon.GetName(dragon);
        if (!_rigDictionary.TryGetValue(name, out var rig) || rig.Destroyed)
        {
            _rigDictionary[name] = rig = new($"Summon/{name}") { Size = parent.Size, Pin = Pin.All };
            rig.SetIdleAnimation("Idle", 1);
            rig.SetLoopAnimation("Idle", 1);
        }
        parent.Add(rig);
        (rig.Area, rig.Active) = (parent.Inside, true);
        rig.SetSkin(skin);
        return rig;
    }

    public void ClearRig() { foreach (var rig in _rigDictionary.Values) rig.Active = false; }
}
